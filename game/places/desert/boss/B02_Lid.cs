namespace Shardwake;

/// <summary>Two lids over an eye that lights up between them.</summary>
public sealed class B02_Lid : Component
{
    const float Wide = 62;

    [Needed] public SceneObject upper = null!, lower = null!;
    [Needed] public PointLight eyeLight = null!;
    [Needed] public Renderer glow = null!;

    public bool openEye;

    /// <summary>Its light goes out for good.</summary>
    public bool isBlind;

    /// <summary>Progress a tick, and the light of the open eye.</summary>
    public float rate = 0.15f, lightStrength = 2;

    Color glowColor;
    float prog, life = 1;

    public bool isFullyOpen => prog == 1;

    protected override void OnCreated() => glowColor = glow.color;

    protected override void OnFrame()
    {
        Clock.Advance(ref prog, openEye ? rate : -rate);
        float angle = Mathfx.Hermite(0, Wide, prog);
        upper.localEulerAngles = new Vector3(-angle, 0, 0);
        lower.localEulerAngles = new Vector3(angle, 0, 180);
        if (isBlind) Clock.Advance(ref life, -0.1f);
        eyeLight.intensity = lightStrength * prog * life;
        glow.color = glowColor * (prog * life);
    }
}
