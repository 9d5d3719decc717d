namespace Shardwake.Engine;

/// <summary>
/// One part of a sound: a wave whose pitch glides from one height to another, through a filter, under a loudness
/// curve. Times are seconds, heights are hertz (in an instrument: multiples of the note).
/// </summary>
public sealed record Layer(Wave wave, float pitch = 1, float to = 0)
{
    const int Block = 16;

    /// <summary>Seconds until most of the way to the second pitch is done.</summary>
    public float glide = 0.1f;

    public float volume = 1;

    /// <summary>When it begins.</summary>
    public float at;

    public float attack = 0.002f, hold, decay = 0.3f, sustain, release = 0.08f;

    /// <summary>Hertz; the low pass can move to a second place.</summary>
    public float lowPass, lowPassTo, lowPassTime = 0.1f, highPass;
    public float resonance = 0.2f;

    /// <summary>Semitones up and down, and how often a second.</summary>
    public float vibrato, vibratoRate = 5;

    /// <summary>A sine's phase is bent by a second one at a multiple of its pitch: bells, metal, bite.</summary>
    public float bend, bendRatio = 1, bendDecay = 0.3f;

    /// <summary>How many copies sound together, and how many semitones they span.</summary>
    public int copies = 1;
    public float apart = 0.15f;

    /// <summary>How long it sounds when it is held for a time.</summary>
    public float Length(float held) =>
        at + MathF.Min(held + release * 1.5f, sustain > 0 ? float.MaxValue : attack + hold + decay * 1.5f);

    /// <summary>Adds itself to the samples.</summary>
    public void AddTo(Span<float> target, float note, float loudness, float held, uint seed)
    {
        int start = (int)(at * Clip.Rate), end = Math.Min(target.Length, start + (int)((Length(held) - at) * Clip.Rate));
        var waves = new Oscillator[copies];
        var detune = new float[copies];
        for (int i = 0; i < copies; i++)
        {
            // one copy starts at a zero crossing, many start spread out, or they would begin with a bang
            waves[i] = new Oscillator(wave, seed + (uint)i * 77, copies == 1 ? 0 : (i * 0.618f + seed * 0.137f) % 1);
            detune[i] = copies == 1 ? 1 : Semitones(apart * (i / (copies - 1f) - 0.5f));
        }
        var low = new Filter();
        var high = new Filter();
        if (highPass > 0) high.Tune(highPass);
        var bender = new Oscillator(Wave.Sine, 0);
        float gain = volume * loudness * MakeUp() / MathF.Sqrt(copies), level = Curve(0, held);
        for (int from = start; from < end; from += Block)
        {
            float time = (from - start) / (float)Clip.Rate;
            float height = note * (to > 0 ? Glide(pitch, to, time / glide) : pitch);
            if (vibrato > 0) height *= Semitones(vibrato * Oscillator.Sine(time * vibratoRate));
            if (lowPass > 0) low.Tune(lowPassTo > 0 ? Glide(lowPass, lowPassTo, time / lowPassTime) : lowPass, resonance);
            float step = MathF.Min(height / Clip.Rate, 0.45f), bending = bend > 0 ? bend * Fall(time / bendDecay) : 0;
            float next = Curve(time + Block / (float)Clip.Rate, held), rise = (next - level) / Block;
            for (int i = from, stop = Math.Min(from + Block, end); i < stop; i++)
            {
                float by = bending > 0 ? bending * bender.Next(step * bendRatio, 0) : 0, sum = 0;
                for (int c = 0; c < waves.Length; c++) sum += waves[c].Next(step * detune[c], by);
                if (lowPass > 0) sum = low.Low(sum);
                if (highPass > 0) sum = high.High(sum);
                target[i] += sum * level * gain;
                level += rise;
            }
            level = next;
        }
    }

    /// <summary>A filter takes most of a noise away; what is left shall be as loud as a tone.</summary>
    float MakeUp() => (lowPass, wave) switch
    {
        (0, _) => 1,
        (_, Wave.Hiss) => MathF.Sqrt(Clip.Rate / 2 / lowPass),
        (_, Wave.Crackle) => Clip.Rate / 2 / lowPass,
        _ => 1,
    };

    float Curve(float time, float held)
    {
        if (time > held) return Curve(held, held) * Fall((time - held) / release);
        if (time < attack) return time / attack;
        float falling = time - attack - hold;
        return falling <= 0 ? 1 : sustain + (1 - sustain) * Fall(falling / decay);
    }

    /// <summary>From 1 to a hundredth in one unit of time.</summary>
    static float Fall(float time) => MathF.Exp(-4.6f * time);

    static float Glide(float a, float b, float time) => a * MathF.Pow(b / a, 1 - MathF.Exp(-3 * time));

    internal static float Semitones(float count) => MathF.Pow(2, count / 12);
}
