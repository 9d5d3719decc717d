namespace Shardwake.Engine;

/// <summary>A picture made at start by drawing code, once, when it is first needed.</summary>
public sealed class Picture(string name, int width, int height, Action<SkiaSharp.SKCanvas> draw)
{
    public readonly string name = name;
    public readonly int width = width, height = height;
    public readonly Action<SkiaSharp.SKCanvas> draw = draw;

    /// <summary>In the interface, so much on every side keeps its size when the picture is stretched.</summary>
    public int edge { get; init; }
}
