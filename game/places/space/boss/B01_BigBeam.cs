namespace Shardwake;

/// <summary>A beam as long as the picture is wide: it swells, holds, and thins out when it is told to.</summary>
public sealed class B01_BigBeam : EnemyBehaviour
{
    const float Thin = 0.01f, Rate = 0.15f, RingSpeed = 38, RingGap = 5, LampIntensity = 4;

    /// <summary>How much of its sweep is over with each tick. It lasts for 30, and thins out while the jaw glides home.</summary>
    public const float SweepPerTick = 0.033f;

    /// <summary>Thickness 1 across the beam; along it they stay as they are.</summary>
    [Needed] public SceneObject shaft = null!;
    [Needed] public Collider burns = null!;

    /// <summary>The glare at its mouth, with its lamp. It follows the charge at once, and goes with the beam.</summary>
    [Needed] public SceneObject flare = null!;
    [Needed] public PointLight lamp = null!;

    /// <summary>Shocks that run along it.</summary>
    public SceneObject[] rings = [];

    float prog, way;
    bool isFading;

    static float fullThickness => Difficulty.Pick(1.6f, 2.4f, 2.8f);

    protected override void OnCreated() => owner.active = false;

    public void Activate()
    {
        (prog, isFading, owner.active) = (0, false, true);
        Show();
    }

    public void FadeOut() => isFading = true;

    protected override void OnFrame()
    {
        if (Time.delta == 0) return;
        Clock.Advance(ref prog, isFading ? -Rate : Rate);
        way = (way + RingSpeed * Time.delta) % RingGap;
        Show();
        if (isFading && prog == 0) owner.active = false;
    }

    void Show()
    {
        float thickness = isFading ? Mathfx.Hermite(Thin, fullThickness, prog) : Mathfx.Sinerp(Thin, fullThickness, prog);
        float flicker = thickness * Rng.Range(0.94f, 1.06f);
        shaft.localScale = new Vector3(flicker, flicker, 1);
        burns.enabled = prog > 0.3f;
        float glare = isFading ? prog : 1;
        flare.localScale = new Vector3(MathF.Max(glare, Thin));
        lamp.intensity = LampIntensity * glare;
        for (int i = 0; i < rings.Length; i++)
        {
            rings[i].localPosition = new Vector3(0, 0, -(i * RingGap + way));
            rings[i].localScale = new Vector3(flicker);
        }
    }
}
