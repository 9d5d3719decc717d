namespace Shardwake.Engine;

/// <summary>An upright rectangle; y goes up.</summary>
public readonly record struct Rect(Vector2 min, Vector2 max)
{
    public Vector2 center => (min + max) / 2;

    public bool Contains(Vector2 point) =>
        point.X >= min.X && point.X <= max.X && point.Y >= min.Y && point.Y <= max.Y;
}
