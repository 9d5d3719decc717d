namespace Shardwake;

/// <summary>Melt in motion.</summary>
public static class LavaWaveModels
{
    const int WavesSeen = 4;

    /// <summary>Waves side by side along x; behind the field they lose themselves in the sea.</summary>
    public static readonly Mesh Surface = new MeshBuilder("LavaWave")
        .Paint(Color.White, 0.6f)
        .Ground(LavaWave.Length * WavesSeen, 44, 24 * WavesSeen, 12, (x, z) =>
        {
            float far = Math.Clamp((z - 4) / 16, 0, 1);
            return LavaWave.HeightAt(x) * (1 - 0.8f * far) - 5.5f * far * far;
        })
        .Build();

    /// <summary>From its origin along +z, one unit long: brightest in its middle.</summary>
    public static readonly Mesh Strand = new MeshBuilder("LavaStrand")
        .Each(9, (m, i) => m
            .Paint(Color.Lerp(Color.Hex(0xffb040), Color.Hex(0xe03c0c), MathF.Abs(i - 4) / 4f), 0.95f)
            .Box(new((i - 4) * 0.11f, 0, 0.5f), new(0.11f, 0.5f - 0.1f * MathF.Abs(i - 4), 1)))
        .Build();
}
