namespace Shardwake;

/// <summary>The words that ask the player to start: they breathe, and blink once he does.</summary>
public sealed class MMTitleStartText : Component
{
    [Needed] public UIText txtStart = null!;

    bool isBlinking;
    float sineProg;

    public void SetBlinking() => isBlinking = true;

    protected override void OnEnabled() => isBlinking = false;

    protected override void OnFrame()
    {
        var (speed, middle, reach) = isBlinking ? (140, 0.5f, 0.5f) : (15, 1, 0.6f);
        txtStart.color = txtStart.color.WithAlpha(Math.Clamp(middle + reach * Clock.Swing(ref sineProg, speed), 0, 1));
    }
}
