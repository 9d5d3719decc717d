namespace Shardwake.Engine;

/// <summary>Chooses the pixels per canvas unit at which something is drawn into the atlas.</summary>
static class Sharpness
{
    /// <summary>
    /// Exact at the size the canvas has on the screen. What is scaled on top of that takes the next of a few steps,
    /// so that a pulsing element doesn't fill the atlas.
    /// </summary>
    public static float Of(float scale, Vector2 area)
    {
        float canvas = area.X / Canvas.Size.X, more = scale / canvas;
        if (more <= 0) return canvas;
        return MathF.Abs(more - 1) < 0.001f ? canvas : canvas * MathF.Pow(2, MathF.Ceiling(Math.Clamp(MathF.Log2(more), -4, 2) * 4) / 4);
    }
}
