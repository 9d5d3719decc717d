using System.Collections;

namespace Shardwake.Engine;

/// <summary>
/// A named group of sounds, described by its layers, and how it is played.
/// All are brought to the same loudness; <paramref name="volume"/> is what it is above or below that, in decibels.
/// </summary>
/// <param name="spread">How many semitones higher or lower it may come out each time; its loudness varies as well.</param>
/// <param name="variations">How many different ones are made; worth it where noise gives the character.</param>
/// <param name="limit">How many may play at once: the oldest one gives way.</param>
/// <param name="apart">Frames between two of them: the same sound twice at once is only a hollow one, too many are a buzz.</param>
/// <param name="drive">Over 1 it is pushed into warm distortion.</param>
/// <param name="room">How much of a small hall is heard.</param>
/// <param name="tuned">Written in D, it moves to where the music is at home.</param>
/// <param name="climbs">Tuned, and in a quick series each one is higher than the one before.</param>
/// <param name="loops">Its end runs into its beginning.</param>
public sealed class Sound(
    string name, float length, float volume = 0, float spread = 0.4f, int variations = 1, int limit = 4,
    int apart = 2, float drive = 1, float room = 0, bool tuned = false, bool climbs = false, bool loops = false) : IEnumerable<Layer>
{
    /// <summary>Leaves room for many sounds at once.</summary>
    const float Reference = 0.145f;

    readonly List<Layer> layers = [];
    Clip[]? clipList;

    /// <summary>One that is already made, such as a spoken word.</summary>
    public Sound(string name, Clip clip, float volume = 0) : this(name, clip.length, volume, spread: 0, limit: 1) => clipList = [clip];

    public string name { get; } = name;
    public float spread { get; } = spread;
    public int limit { get; } = limit;
    public int apart { get; } = apart;
    public bool tuned { get; } = tuned || climbs;
    public bool climbs { get; } = climbs;

    /// <summary>What it is played with. A loop has an <see cref="AudioSource"/> of its own, so its clip is already as loud as it should be.</summary>
    public float gain { get; } = loops ? 1 : Loudness.FromDecibels(volume);

    /// <summary>The same for all threads: what one has had made, another plays.</summary>
    public IReadOnlyList<Clip> clips => clipList ?? LazyInitializer.EnsureInitialized(ref clipList, () =>
        [.. Enumerable.Range(1, variations).Select(i => new Clip(name, length, () => Render((uint)i)))]);

    public void Add(Layer layer) => layers.Add(layer);

    float[] Render(uint seed)
    {
        int overlap = loops ? Clip.Rate / 4 : 0;
        var samples = new float[(int)(length * Clip.Rate) + overlap];
        foreach (var layer in layers) layer.AddTo(samples, 1, 1, samples.Length, seed * 31 + (uint)layers.IndexOf(layer));
        Loudness.Set(samples, 0.3f);
        if (drive > 1)
            foreach (ref float sample in samples.AsSpan()) sample = MathF.Tanh(sample * drive);
        if (room > 0)
        {
            var dry = (float[])samples.Clone();
            foreach (ref float sample in dry.AsSpan()) sample *= room;
            new Room(0.9f).AddTo(dry, samples, new float[samples.Length]);
        }
        if (loops) samples = Close(samples, overlap);
        else Finish(samples);
        Loudness.Set(samples, Reference);
        if (loops)
            foreach (ref float sample in samples.AsSpan()) sample *= Loudness.FromDecibels(volume);
        return samples;
    }

    /// <summary>Nothing below hearing, and no click at the end.</summary>
    static void Finish(Span<float> samples)
    {
        var rumble = new Filter();
        rumble.Tune(28);
        int fade = Math.Min(samples.Length / 4, Clip.Rate / 50);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = rumble.High(samples[i]) * MathF.Min(1, (samples.Length - 1 - i) / (float)fade);
    }

    /// <summary>Blends what is left over at the end into the beginning.</summary>
    static float[] Close(float[] samples, int overlap)
    {
        var closed = samples[..^overlap];
        for (int i = 0; i < overlap; i++)
        {
            var (fadeIn, fadeOut) = MathF.SinCos(i / (float)overlap * MathF.PI / 2);
            closed[i] = closed[i] * fadeIn + samples[closed.Length + i] * fadeOut;
        }
        return closed;
    }

    IEnumerator<Layer> IEnumerable<Layer>.GetEnumerator() => layers.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => layers.GetEnumerator();
}
