using System.Collections.Concurrent;

namespace Shardwake;

/// <summary>The scores: each playlist is the text file of its name beside this one.</summary>
public static class Music
{
    static readonly ConcurrentDictionary<string, Score?> read = new();

    /// <summary>Nothing for an empty or unknown name, which is silence.</summary>
    public static Score? Find(string playlist) => read.GetOrAdd(playlist, Read);

    static Score? Read(string name)
    {
        using var stream = typeof(Music).Assembly.GetManifestResourceStream($"content/music/{name}.txt");
        if (stream == null) return null;
        try
        {
            return Score.Parse(new StreamReader(stream).ReadToEnd(), Instruments.All);
        }
        catch (FormatException fault)
        {
            throw new FormatException($"music/{name}.txt, {fault.Message}", fault);
        }
    }
}
