namespace Shardwake.Engine;

/// <summary>A small hall: eight echoes that feed each other, each a little darker than before. Adds itself to left and right.</summary>
sealed class Room
{
    static readonly int[] lengths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];

    readonly float[][] lines = [.. lengths.Select(length => new float[length])];
    readonly float[] dark = new float[8];
    readonly int[] places = new int[8];
    readonly float keep;

    /// <param name="seconds">Until an echo has all but gone.</param>
    public Room(float seconds) => keep = MathF.Exp(-6.9f * 2100 / (seconds * Clip.Rate));

    public void AddTo(ReadOnlySpan<float> input, Span<float> left, Span<float> right)
    {
        Span<float> heard = stackalloc float[8];
        for (int i = 0; i < left.Length; i++)
        {
            float sum = 0, x = i < input.Length ? input[i] : 0;
            for (int n = 0; n < 8; n++)
            {
                dark[n] += 0.45f * (lines[n][places[n]] - dark[n]);
                heard[n] = dark[n];
                sum += dark[n];
            }
            for (int n = 0; n < 8; n++)
            {
                lines[n][places[n]] = x + keep * (heard[n] - sum * 0.25f);
                if (++places[n] == lengths[n]) places[n] = 0;
            }
            left[i] += (heard[0] - heard[2] + heard[4] - heard[6]) * 0.35f;
            right[i] += (heard[1] - heard[3] + heard[5] - heard[7]) * 0.35f;
        }
    }
}
