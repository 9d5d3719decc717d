namespace Shardwake.Engine;

/// <summary>A layer of clouds or mist in a sky. A larger scale makes smaller clouds; cover goes from 0 to 1.</summary>
public sealed record SkyClouds(Color color, float scale = 2, float cover = 0.5f)
{
    /// <summary>0 has crisp edges, 1 is mist.</summary>
    public float softness { get; init; } = 0.5f;
    /// <summary>Over 1 they lie flat, as bands.</summary>
    public float flatness { get; init; } = 1;
    /// <summary>How far they are stirred.</summary>
    public float swirl { get; init; } = 0.6f;
}
