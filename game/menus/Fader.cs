namespace Shardwake;

/// <summary>Fades a group in or out, also while the game is paused; what slides as well comes from aside.</summary>
public sealed class Fader : Component
{
    [Needed] public CanvasGroup group = null!;

    /// <summary>The share of the whole way that it goes in a second.</summary>
    public float speed = 2;

    /// <summary>From start to end by progress: one of <see cref="Mathfx"/>.</summary>
    public Func<float, float, float, float> curve = Mathfx.Hermite;

    /// <summary>0 is clear and 1 is opaque.</summary>
    public float target = 1;

    /// <summary>Where it begins each time it is switched on; empty goes on from where it was.</summary>
    public float? start;

    /// <summary>Stands so far aside while it is clear.</summary>
    public UIRect? panel;
    public Vector2 aside;

    Vector2 home;

    public float progress { get; private set; }
    public bool isThere => progress == target;

    public void FadeTo(float wanted) => target = wanted;

    public void JumpTo(float wanted)
    {
        target = progress = wanted;
        Show();
    }

    protected override void OnCreated() => home = panel?.position ?? default;

    protected override void OnEnabled()
    {
        progress = start ?? progress;
        Show();
    }

    protected override void OnFrame()
    {
        if (isThere) return;
        float step = speed * Time.Step;
        progress += Math.Clamp(target - progress, -step, step);
        Show();
    }

    void Show()
    {
        group.alpha = curve(0, 1, progress);
        panel?.position = home + aside * (1 - group.alpha);
    }
}
