namespace Shardwake.Engine;

public enum Wave
{
    Sine, Triangle, Saw, Square,
    /// <summary>White noise; the filters give it its colour.</summary>
    Hiss,
    /// <summary>Single clicks at random, as many a second as the pitch says: debris, sparks, cracking ice.</summary>
    Crackle,
}

/// <summary>One wave running, without the harsh overtones that a naive one would fold back.</summary>
struct Oscillator(Wave wave, uint seed)
{
    uint dice = seed * 2654435761 + 12345;
    float phase;

    public Oscillator(Wave wave, uint seed, float phase) : this(wave, seed) => this.phase = phase;

    /// <param name="step">Cycles a sample.</param>
    /// <param name="bend">Added to the phase, in cycles, by another wave.</param>
    public float Next(float step, float bend)
    {
        phase += step;
        bool wrapped = phase >= 1;
        if (wrapped) phase -= MathF.Floor(phase);
        switch (wave)
        {
            case Wave.Sine: return Sine(phase + bend);
            case Wave.Triangle: return 1 - 4 * MathF.Abs(phase - 0.5f);
            case Wave.Saw: return 2 * phase - 1 - Corner(phase, step);
            case Wave.Square:
                float half = phase + 0.5f;
                if (half >= 1) half--;
                return (phase < 0.5f ? 1 : -1) + Corner(phase, step) - Corner(half, step);
            case Wave.Hiss: return Roll();
            default: return MathF.Abs(Roll()) < step ? Roll() : 0;
        }
    }

    /// <summary>Of a whole turn, good to a thousandth and cheap.</summary>
    public static float Sine(float turns)
    {
        float x = turns - MathF.Floor(turns) - 0.5f;
        float y = x * (8 - 16 * MathF.Abs(x));
        return -(0.225f * (y * MathF.Abs(y) - y) + y);
    }

    /// <summary>Rounds the jump of a saw over two samples.</summary>
    static float Corner(float phase, float step)
    {
        if (phase < step)
        {
            float t = phase / step;
            return 2 * t - t * t - 1;
        }
        if (phase > 1 - step)
        {
            float t = (phase - 1) / step;
            return t * t + 2 * t + 1;
        }
        return 0;
    }

    float Roll()
    {
        dice ^= dice << 13;
        dice ^= dice >> 17;
        dice ^= dice << 5;
        return (int)dice * (1f / int.MaxValue);
    }
}
