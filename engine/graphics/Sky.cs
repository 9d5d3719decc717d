namespace Shardwake.Engine;

/// <summary>A sky painted once into a picture, by direction. <see cref="SkyPainter"/> makes most of them.</summary>
public sealed class Sky(string name, Func<Vector3, Color> paint)
{
    public readonly string name = name;
    public readonly Func<Vector3, Color> paint = paint;

    /// <summary>Sharp points of light, which fade where the picture is bright.</summary>
    public int stars { get; init; }
}
