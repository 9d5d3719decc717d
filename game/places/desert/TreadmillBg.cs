namespace Shardwake;

/// <summary>
/// Pictures without end that race past behind the plane of play, the nearer the faster. They close around the screen on
/// one part of the way; there the rail's own speed adds to theirs.
/// </summary>
public sealed class TreadmillBg : Component
{
    const float Ahead = 200 * Lib.vadDistOverTimeFac, UpAndDown = 24 * Lib.vadDistOverTimeFac;

    [Needed] public Renderer[] rends = null!;
    public float bgScrollSpeed;
    public Color tint = Color.White;

    /// <summary>Places of the rail: it begins to close, is closed, begins to open, and is gone.</summary>
    public float closes, closed, opens, open;

    Vector2 dist;
    float prog;

    protected override void OnFrame()
    {
        float x = view.linkedEntCenter!.position.X;
        float alpha = Math.Clamp(MathF.Min((x - closes) / (closed - closes), (open - x) / (open - opens)), 0, 1);
        float sine = Clock.Swing(ref prog, bgScrollSpeed);
        dist += new Vector2(Ahead, UpAndDown * sine) * (bgScrollSpeed * Time.delta);
        foreach (var rend in rends)
        {
            rend.enabled = alpha > 0;
            rend.color = tint.WithAlpha(alpha);
            rend.pictureOffset = new Vector2(dist.X + x, -dist.Y) / rend.surface.pictureSize;
        }
    }
}
