namespace Shardwake.Engine;

/// <summary>How loud samples seem to the ear, roughly: their loudest tenth of a second, with less weight on the bass.</summary>
public static class Loudness
{
    const int Window = Clip.Rate / 10;

    public static float Of(ReadOnlySpan<float> samples)
    {
        var ear = new Ear();
        double loudest = 0, sum = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            float heard = ear.Hear(samples[i]);
            sum += heard * heard;
            if ((i + 1) % (Window / 2) != 0 && i != samples.Length - 1) continue;
            loudest = Math.Max(loudest, sum);
            sum *= 0.5;
        }
        return (float)Math.Sqrt(loudest / Window);
    }

    /// <summary>Brings them to a loudness. Peaks that would leave the range are rounded, which the ear takes for punch.</summary>
    internal static void Set(Span<float> samples, float loudness)
    {
        const float top = 0.9f, hardest = 2.5f;
        float now = Of(samples), peak = 0;
        foreach (float sample in samples) peak = MathF.Max(peak, MathF.Abs(sample));
        if (peak == 0) return;
        float gain = MathF.Min(loudness / now, top * hardest / peak);
        bool tooHigh = peak * gain > top;
        foreach (ref float sample in samples) sample = tooHigh ? top * MathF.Tanh(sample * gain / top) : sample * gain;
    }

    public static float FromDecibels(float decibels) => MathF.Pow(10, decibels / 20);
    public static float ToDecibels(float volume) => 20 * MathF.Log10(volume + 1e-9f);
}
