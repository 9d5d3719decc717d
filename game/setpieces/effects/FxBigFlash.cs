namespace Shardwake;

/// <summary>Light that fills the view, fast, and goes out slowly.</summary>
public class FxBigFlash : Component
{
    [Needed] public Renderer rendFlash = null!;
    public float maxAlpha = 0.5f;

    /// <summary>Progress a tick.</summary>
    public float timeFactorIn = 0.75f, timeFactorOut = 0.022f;

    bool isFading;
    float prog;

    protected override void OnCreated() => Lib.SetAlpha(rendFlash, 0);

    protected override void OnFrame()
    {
        if (!isFading)
        {
            Lib.SetAlpha(rendFlash, Mathfx.Coserp(0, maxAlpha, prog));
            if (!Clock.Advance(ref prog, timeFactorIn)) return;
            (isFading, prog) = (true, 0);
        }
        // even a fifth of its light still looks bright: sinking slowly at first, it would go out at once
        Lib.SetAlpha(rendFlash, Mathfx.Sinerp(maxAlpha, 0, prog));
        if (Clock.Advance(ref prog, timeFactorOut)) Pool.Despawn(owner);
    }
}
