namespace Shardwake;

/// <summary>A note at the edge of the screen: it slides in, can be read for a while and slides out, also while the game is paused.</summary>
public sealed class SlidingNote : Component
{
    const float SlideSpeed = 1.8f;

    [Needed] public UIRect panel = null!;
    [Needed] public CanvasGroup group = null!;

    /// <summary>Where the panel stands when it is away, and when it can be read.</summary>
    public float compactX, detailedX;

    /// <summary>How long it can be read.</summary>
    public float seconds = 10;

    float timer, prog;

    public void Show() => timer = seconds;

    protected override void OnFrame()
    {
        timer -= Time.Step;
        prog = Math.Clamp(prog + (timer > 0 ? SlideSpeed : -SlideSpeed) * Time.Step, 0, 1);
        panel.position.X = Mathfx.Hermite(compactX, detailedX, prog);
        group.alpha = Mathfx.Hermite(0, 1, prog);
    }
}
