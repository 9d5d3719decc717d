namespace Shardwake.Engine;

/// <summary>A two-pole filter that stays calm while its frequency moves.</summary>
struct Filter
{
    float damping, a1, a2, a3, first, second;

    /// <param name="resonance">0 is flat, 1 nearly rings by itself.</param>
    public void Tune(float frequency, float resonance = 0.3f)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(frequency, 10, Clip.Rate * 0.45f) / Clip.Rate);
        damping = 2 - 1.95f * Math.Clamp(resonance, 0, 1);
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public float Low(float x)
    {
        Run(x, out _, out float low);
        return low;
    }

    public float High(float x)
    {
        Run(x, out float band, out float low);
        return x - damping * band - low;
    }

    /// <summary>As loud at its frequency as what goes in.</summary>
    public float Band(float x)
    {
        Run(x, out float band, out _);
        return band * damping;
    }

    void Run(float x, out float band, out float low)
    {
        float v = x - second;
        band = a1 * first + a2 * v;
        low = second + a2 * first + a3 * v;
        first = 2 * band - first;
        second = 2 * low - second;
    }
}
