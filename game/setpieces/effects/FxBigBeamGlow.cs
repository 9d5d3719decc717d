namespace Shardwake;

/// <summary>A glow that swells once each time it is set off.</summary>
public sealed class FxBigBeamGlow : Component
{
    [Needed] public Renderer rend = null!;

    /// <summary>Sets it off; clears itself at the end.</summary>
    public bool isActive;
    public float progSpeed = 0.45f, baseScale = 2.046944f, maxAlpha = 1;

    /// <summary>It grows while it goes out.</summary>
    public bool invertAlphaFade;

    float prog;

    protected override void OnCreated() => rend.enabled = false;

    protected override void OnFrame()
    {
        if (!isActive) return;
        float grown = Mathfx.Hermite(0, 1, prog);
        rend.enabled = true;
        Lib.SetAlpha(rend, maxAlpha * (invertAlphaFade ? 1 - grown : grown));
        rend.owner.localScale = new Vector3(baseScale * grown);
        if (Clock.Advance(ref prog, progSpeed)) (isActive, prog, rend.enabled) = (false, 0, false);
    }
}
