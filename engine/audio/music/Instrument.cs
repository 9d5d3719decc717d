namespace Shardwake.Engine;

/// <summary>
/// What a line of a score is played on: either layers that follow the notes, or a drum that always sounds the same.
/// All are brought to the same loudness; <see cref="volume"/> is in decibels around that.
/// </summary>
public sealed class Instrument
{
    readonly Layer[] layers = [];
    readonly Sound? drum;
    readonly Lazy<float> level;

    /// <param name="low">The lowest note that chords and numbered notes use.</param>
    public Instrument(string low, params Layer[] layers)
    {
        this.low = Pitch.Parse(low);
        this.layers = layers;
        level = new Lazy<float>(Measure);
    }

    public Instrument(Sound drum)
    {
        this.drum = drum;
        level = new Lazy<float>(1);
    }

    internal int low { get; }

    public float volume { get; init; }

    /// <summary>-1 is left, 1 right.</summary>
    public float side { get; init; }

    /// <summary>Semitones between the left and the right half of the sound.</summary>
    public float width { get; init; }

    /// <summary>How much goes into the hall and into the echo.</summary>
    public float room { get; init; }
    public float echo { get; init; }

    /// <summary>The part of a step that a note fills.</summary>
    public float gate { get; init; } = 0.95f;

    /// <summary>How far it steps back for each beat of a drum that leads.</summary>
    public float yields { get; init; }
    public bool leads { get; init; }

    /// <summary>One note, on one side.</summary>
    internal float[] Play(int pitch, float seconds, float detune, uint seed)
    {
        if (drum != null) return drum.clips[0].samples;
        float held = seconds * gate;
        var samples = new float[(int)(layers.Max(layer => layer.Length(held)) * Clip.Rate)];
        for (int i = 0; i < layers.Length; i++)
            layers[i].AddTo(samples, Pitch.Frequency(pitch + detune), level.Value, held, seed + (uint)i * 13);
        return samples;
    }

    float Measure()
    {
        var samples = new float[Clip.Rate / 2];
        foreach (var layer in layers) layer.AddTo(samples, Pitch.Frequency(low + 6), 1, 0.4f, 1);
        return 0.12f / Loudness.Of(samples);
    }
}
