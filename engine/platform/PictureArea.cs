namespace Shardwake.Engine;

/// <summary>The part of a window that shows the game: always 16 to 9, with dark bars where the window has another shape.</summary>
public readonly record struct PictureArea(int x, int y, int width, int height)
{
    /// <summary>Width through height.</summary>
    public const float Aspect = 16f / 9;

    /// <summary>Share of its height that a wide window may leave out: bars of a film need no room there.</summary>
    [ThreadStatic] public static float spare;

    public static PictureArea In(int width, int height)
    {
        int wide = Math.Min(width, (int)MathF.Round(height * Aspect / (1 - spare))), high = (int)MathF.Round(wide / Aspect);
        return new((width - wide) / 2, (height - high) / 2, Math.Max(wide, 1), Math.Max(high, 1));
    }

    /// <summary>Share of the picture that lies above the window, and as much below.</summary>
    public float above => Math.Max(0, -(float)y / height);

    /// <summary>A point of the window as a share of the picture: (0, 0) top left to (1, 1) bottom right.</summary>
    public Vector2 Share(float pointX, float pointY) => new((pointX - x) / width, (pointY - y) / height);
}
