namespace Shardwake.Engine;

/// <summary>
/// Keeps the sum under full scale by turning it down just before a peak. It hears one block ahead, so what comes out
/// is one block late and never clipped.
/// </summary>
sealed class Limiter
{
    /// <summary>Single sounds leave room for each other; what they leave over together is given back here.</summary>
    const float Full = 2;

    /// <summary>Between two samples the wave may rise a little higher still.</summary>
    const float Ceiling = 0.85f, Recovery = Mixer.Block / (0.6f * Clip.Rate);

    readonly float[] left = new float[Mixer.Block], right = new float[Mixer.Block];
    float needed = Full;

    /// <summary>What the last block was multiplied with.</summary>
    public float gain { get; private set; } = Full;

    /// <summary>The highest sample of the last block.</summary>
    public volatile float peak;

    /// <summary>Writes the block before this one, left and right in turn.</summary>
    public void Run(Bus sum, Span<float> output)
    {
        float highest = 0;
        for (int i = 0; i < Mixer.Block; i++)
            highest = MathF.Max(highest, MathF.Max(MathF.Abs(sum.left[i]), MathF.Abs(sum.right[i])));
        float neededNext = MathF.Min(Full, Ceiling / (highest + 1e-6f));
        float goal = MathF.Min(MathF.Min(needed, neededNext), gain + Recovery), rise = (goal - gain) / Mixer.Block;
        for (int i = 0; i < Mixer.Block; i++)
        {
            gain += rise;
            output[i * 2] = left[i] * gain;
            output[i * 2 + 1] = right[i] * gain;
        }
        gain = goal;
        peak = highest;
        needed = neededNext;
        sum.left.CopyTo(left, 0);
        sum.right.CopyTo(right, 0);
    }
}
