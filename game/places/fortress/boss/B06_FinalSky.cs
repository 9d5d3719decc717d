namespace Shardwake;

/// <summary>The open sky of the last form: it flashes as it opens, and each wound of the core brings it nearer to dawn.</summary>
public sealed class B06_FinalSky : Component
{
    const float FlashPerTick = 0.15f, Flash = 1.2f;

    /// <summary>Background, clouds and horizon: how brightly each flickers, and how fast.</summary>
    static readonly (float strength, float speed)[] flicker = [(0.05f, 3.2f), (0.1f, 4.5f), (0.2f, 6)];

    [Needed] public AmbientSetupClass startColor = null!, targetColor = null!;
    [Needed] public Renderer[] layers = null!;

    /// <summary>0 violet, 1 dawn.</summary>
    public float skyColorProg;

    readonly PerlinValueRanged perlinValueRanged = new();
    float prog, shown = -1;

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, FlashPerTick);
        float flash = Mathfx.Sinerp(Flash, 0, prog);
        foreach (var (i, layer) in layers.Index())
            Lib.SetAlpha(layer, 0.25f + 0.35f * skyColorProg + flash + perlinValueRanged.Get(64 * i, flicker[i].speed, 0, flicker[i].strength));
        if (skyColorProg == shown) return;
        shown = skyColorProg;
        game.ambientFader.currentAmbientProfile = AmbientSetupClass.Lerp(startColor, targetColor, skyColorProg) with { fadeSpeed = 0.6f, setInstantly = false };
    }
}
