namespace Shardwake.Link;

/// <summary>What happens on a drawing canvas.</summary>
public enum SketchCommand : byte
{
    Stroke = 0, StrokeEnd = 1, Color = 2, PenSize = 3, Erase = 4, Data = 5,
}
