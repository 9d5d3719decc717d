namespace Shardwake;

/// <summary>A mouth of the behemoth: dark and narrow, until the wyrm comes or goes through it.</summary>
public sealed class B02_Tube : Component
{
    public const float Resting = 0.4f;
    const float Acting = 0.9f, OpenRate = 0.12f, Breath = 0.04f;

    [Needed] public SceneObject mouth = null!;
    [Needed] public Renderer look = null!;
    [Needed] public Particles pfxSplatter = null!;
    [Needed] public Enm_HP_Manager eyeHpManager = null!;

    /// <summary>From 1: no two breathe alike.</summary>
    public int serialNumber;

    float prog, breath, animSpeedFactor = 1;

    public bool isOpen { get; private set; }

    public void Open()
    {
        isOpen = true;
        pfxSplatter.Play();
    }

    public void Close()
    {
        isOpen = false;
        pfxSplatter.Stop();
    }

    protected override void OnFrame()
    {
        // without the eye they twitch ever faster
        if (eyeHpManager.enemyHP <= 0) animSpeedFactor = MathF.Min(3, animSpeedFactor + 0.05f * Clock.ticks);
        Clock.Advance(ref prog, isOpen ? OpenRate : -OpenRate);
        float pulse = 1 + Breath * Clock.Swing(ref breath, (12 + serialNumber) * animSpeedFactor), wide = Mathfx.Hermite(0.72f, 1.06f, prog);
        mouth.localScale = new Vector3(wide * pulse, wide * pulse, 1);
        look.color = Color.White * Mathfx.Hermite(Resting, Acting, prog);
    }
}
