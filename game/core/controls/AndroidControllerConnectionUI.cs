namespace Shardwake;

/// <summary>Slides in when a pad comes or goes and says what steers now, also while the game is paused.</summary>
public sealed class AndroidControllerConnectionUI : Component
{
    const float SlideSpeed = 1.8f, DetailedSeconds = 10;

    [Needed] public UIRect panel = null!;
    [Needed] public CanvasGroup group = null!;
    [Needed] public UIText status = null!, controller = null!;

    /// <summary>Where the panel stands when it is away, and when it can be read.</summary>
    public float compactX, detailedX;

    int padCount;
    float timer, prog;

    protected override void OnFrame()
    {
        if (Input.padCount != padCount) Announce();
        timer -= Time.Step;
        prog = Math.Clamp(prog + (timer > 0 ? SlideSpeed : -SlideSpeed) * Time.Step, 0, 1);
        panel.position.X = Mathfx.Hermite(compactX, detailedX, prog);
        group.alpha = Mathfx.Hermite(0, 1, prog);
    }

    void Announce()
    {
        padCount = Input.padCount;
        timer = DetailedSeconds;
        status.text = LocalizationManager.instance.GetLocalizedValue(padCount > 0 ? "label_pad_found" : "label_pad_none");
        controller.text = Input.padNames;
    }
}
