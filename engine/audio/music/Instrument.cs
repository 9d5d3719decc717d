using System.Collections;

namespace Shardwake.Engine;

/// <summary>
/// What a line of a score is played on. Its layers follow the notes; without a lowest note it is a drum, whose layers
/// have a pitch of their own. All are brought to the same loudness; <paramref name="volume"/> is in decibels around that.
/// </summary>
/// <param name="low">The lowest note that chords and numbered notes use.</param>
/// <param name="side">-1 is left, 1 right.</param>
/// <param name="width">Semitones between the left and the right half of the sound.</param>
/// <param name="room">How much goes into the hall.</param>
/// <param name="echo">How much goes into the echo.</param>
/// <param name="gate">The part of a step that a note fills.</param>
/// <param name="drive">Over 1 it is pushed into warm distortion.</param>
/// <param name="accent">How much softer it is between the beats.</param>
/// <param name="yields">How far it steps back for each beat of a drum that leads.</param>
public sealed class Instrument(
    string? low = null, float volume = 0, float side = 0, float width = 0, float room = 0, float echo = 0,
    float gate = 0.95f, float drive = 1, float accent = 0, float yields = 0, bool leads = false) : IEnumerable<Layer>
{
    /// <summary>Seconds between two notes: more would be a hole in every bar of held ones.</summary>
    const float LongestGap = 0.03f;

    /// <summary>Nobody hits a drum twice in the same way: so many blows take turns, each a bit higher than the one before.</summary>
    public const int Blows = 3;
    const float BetweenBlows = 0.25f;

    readonly List<Layer> layers = [];
    readonly Lock measuring = new();
    float level;

    internal int low { get; } = low == null ? 0 : Pitch.Parse(low);
    internal bool isDrum { get; } = low == null;
    internal float volume { get; } = volume;
    internal float side { get; } = side;
    internal float width { get; } = width;
    internal float room { get; } = room;
    internal float echo { get; } = echo;
    internal float accent { get; } = accent;
    internal float yields { get; } = yields;
    internal bool leads { get; } = leads;

    public void Add(Layer layer) => layers.Add(layer);

    /// <summary>One note, or one of the blows of a drum, on one side; it lies in the scratch until that is used again.</summary>
    internal Span<float> Play(int pitch, float seconds, float detune, uint seed, Scratch scratch)
    {
        lock (measuring)
        {
            if (level == 0) level = 0.3f / Loudness.Of(Render(isDrum ? 1 : Pitch.Frequency(low + 6), 0.4f, 1, 1, scratch));
        }
        var samples = isDrum
            ? Render(Layer.Semitones(pitch * BetweenBlows), 10, level, seed + (uint)pitch, scratch)
            : Render(Pitch.Frequency(pitch + detune), MathF.Max(seconds * gate, seconds - LongestGap), level, seed, scratch);
        var rumble = new Filter();
        rumble.Tune(32);
        foreach (ref float sample in samples)
            sample = 0.32f * rumble.High(drive > 1 ? MathF.Tanh(sample * drive) : sample);
        return samples;
    }

    Span<float> Render(float frequency, float held, float loudness, uint seed, Scratch scratch)
    {
        var samples = scratch.Take((int)(layers.Max(layer => layer.Length(held)) * Clip.Rate));
        for (int i = 0; i < layers.Count; i++) layers[i].AddTo(samples, frequency, loudness, held, seed + (uint)i * 13);
        return samples;
    }

    IEnumerator<Layer> IEnumerable<Layer>.GetEnumerator() => layers.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => layers.GetEnumerator();
}
