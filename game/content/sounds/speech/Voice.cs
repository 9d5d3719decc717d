using System.Collections.Concurrent;

namespace Shardwake;

/// <summary>Ziri over the radio. She speaks in the rhythm of a text, about as long as it takes to read it.</summary>
public static class Voice
{
    static readonly ConcurrentDictionary<(string, int), Clip> spoken = new();

    /// <param name="language">1 English, 2 German, 3 Japanese.</param>
    public static Clip Speak(string text, int language) => spoken.GetOrAdd((text, language), key =>
    {
        var sounds = Tongue.Of(language).Read(text);
        return new Clip($"\"{text}\"", sounds.Sum(sound => sound.seconds), () => Speech.OverRadio(sounds));
    });
}
