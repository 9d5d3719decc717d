namespace Shardwake;

/// <summary>A mouth of the Sleeper: dark and narrow, until the wyrm comes or goes through it. One that rests can spit: it glows first.</summary>
public sealed class B02_Tube : EnemyBehaviour
{
    public const float Resting = 0.4f;
    const float Acting = 0.9f, OpenRate = 0.12f, GlowTicks = 14, PointBlank = 8;

    /// <summary>Brighter than at rest for whoever sees no red, too.</summary>
    static readonly Color hot = new(1.1f, 0.6f, 0.35f);

    [Needed] public SceneObject mouth = null!, gun = null!;
    [Needed] public Renderer look = null!;
    [Needed] public Particles pfxSplatter = null!;

    float prog, glow;
    bool isAboutToSpit;

    public bool isOpen { get; private set; }

    public void Open()
    {
        isOpen = true;
        isAboutToSpit = false;
        pfxSplatter.Play();
    }

    public void Close()
    {
        isOpen = false;
        pfxSplatter.Stop();
    }

    public void Spit()
    {
        if (isOpen) return;
        isAboutToSpit = true;
        Sound(Sounds.Squelch);
    }

    /// <summary>Its last act.</summary>
    public void Bleed()
    {
        isOpen = isAboutToSpit = false;
        pfxSplatter.Play();
    }

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, isOpen ? OpenRate : -OpenRate);
        bool isReady = Clock.Advance(ref glow, isAboutToSpit ? 1 / GlowTicks : -OpenRate);
        float wide = Mathfx.Hermite(0.72f, 1.06f, prog) + 0.14f * glow;
        mouth.localScale = new Vector3(wide, wide, 1);
        look.color = Color.Lerp(Color.White * Mathfx.Hermite(Resting, Acting, prog), hot, glow);
        if (!isAboutToSpit || !isReady) return;
        isAboutToSpit = false;
        if (target is not { } ship || IsNear(PointBlank)) return;
        gun.LookAt(ship.position);
        Fire(Difficulty.Pick(0, 1, 2));
    }
}
