namespace Shardwake.Engine;

/// <summary>A picture made at start by drawing code, once, when it is first needed.</summary>
public sealed class Picture(string name, int width, int height, Action<SkiaSharp.SKCanvas> draw)
{
    public readonly string name = name;
    public readonly int width = width, height = height;
    public readonly Action<SkiaSharp.SKCanvas> draw = draw;

    /// <summary>A margin that keeps its size when the interface stretches the picture.</summary>
    public int edge { get; init; }
}
