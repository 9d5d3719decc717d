namespace Shardwake;

/// <summary>Melt in motion.</summary>
public static class LavaWaveModels
{
    const int WavesSeen = 4;

    /// <summary>What pours shines by itself, in its own colours.</summary>
    public static readonly Surface Pouring = Surfaces.Melt with { pictureSize = 7 };

    /// <summary>Waves side by side along x; behind the field they lose themselves in the sea.</summary>
    public static readonly Mesh Surface = new MeshBuilder("LavaWave")
        .Paint(Color.White, 0.6f)
        .Ground(LavaWave.Length * WavesSeen, 44, 36 * WavesSeen, 16, (x, z) =>
        {
            float far = Math.Clamp((z - 4) / 16, 0, 1);
            return LavaWave.HeightAt(x) * (1 - 0.8f * far) - 5.5f * far * far;
        })
        .Build();

    /// <summary>From its origin along +z, one unit long.</summary>
    public static readonly Mesh Strand = new MeshBuilder("LavaStrand")
        .Paint(Color.White, 0.9f).Lathe(9, new(0, 0.5f), new(1, 0.5f))
        .Build();
}
