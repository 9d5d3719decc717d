namespace Shardwake;

/// <summary>From where the camera sees a screen, and what it looks at; the ship is at 0.</summary>
public readonly record struct MenuView(Vector3 from, Vector3 to)
{
    public static readonly MenuView
        Title = new(new(1.2f, 0.9f, -8.6f), new(-1.1f, 0.35f, 0)),
        Column = new(new(-3.6f, 1.7f, -5.2f), new(-2.5f, 0.95f, 0)),
        Board = new(new(3.2f, 4.8f, -5.2f), new(4.6f, 4.5f, 3));

    /// <summary>Between two views the camera goes round the ship, never through it.</summary>
    public static MenuView Blend(MenuView a, MenuView b, float t) => new(Round(a.from, b.from, t), Vector3.Lerp(a.to, b.to, t));

    static Vector3 Round(Vector3 a, Vector3 b, float t)
    {
        float angle = float.Lerp(MathF.Atan2(a.X, -a.Z), MathF.Atan2(b.X, -b.Z), t);
        float radius = float.Lerp(new Vector2(a.X, a.Z).Length(), new Vector2(b.X, b.Z).Length(), t);
        return new(MathF.Sin(angle) * radius, float.Lerp(a.Y, b.Y, t), -MathF.Cos(angle) * radius);
    }
}
