namespace Shardwake;

/// <summary>
/// The spinning satellite: it circles far away until the sky lets it begin, fires out of the depth, and comes down as a
/// wheel of turrets. When all are lost its jaw opens, and it charges and fires until its core breaks.
/// </summary>
public sealed partial class B01_Main : BossBattle
{
    public const int Circling = 1, Approaching = 2, FiringFromAfar = 5, Descending = 9, Wheel = 10, Disarmed = 11, Swinging = 12,
        Opening = 13, Charging = 20, Firing = 21;

    const float FarScale = 0.7f, CircleRadius = 25, CircleSpeed = 130, MidGroundDistance = 28;

    /// <summary>How far it sways: from afar, and as a wheel.</summary>
    static readonly Vector2 farSway = new(16.05f, 9), wheelSway = new(7.5f, 3.7f);
    static readonly Vector3 circleAxis = new(0.25f, 1, 0.35f);

    [Needed] public SceneObject[] turrets = null!;
    [Needed] public Enm_HP_Manager centerPartHpManager = null!;
    [Needed] public B01_BigBeam beam = null!;
    [Needed] public FxBossWeaponCharge fxBossWeaponCharge = null!;
    [Needed] public Particles pfxScorch = null!;
    [Needed] public PointLight coreLamp = null!;
    [Needed] public Renderer coreLook = null!;
    [Needed] public SceneObject destructionContainer = null!;

    /// <summary>Carries the turrets; while it charges it whirls round its mouth.</summary>
    [Needed] public SceneObject wheel = null!;

    /// <summary>Its hum follows the turning.</summary>
    [Needed] public AudioSource hum = null!;

    /// <summary>Burns who touches it, while it is a wheel.</summary>
    [Needed] public SceneObject rim = null!;

    /// <summary>What it circles in the beginning.</summary>
    public Vector3 spaceStationHotspot = new(14, 6, 95);

    /// <summary>Set by the sky.</summary>
    public bool startBattle;

    /// <summary>The sky stands still while it is set.</summary>
    public bool stopBackground = true;
    public bool openLids;

    /// <summary>Degrees a tick; the turrets fire while it is fast.</summary>
    public float rotateSpeed;

    /// <summary>A turret has fired in this frame: however many do, it sounds once.</summary>
    public bool triggerShotSound;

    readonly PerlinValueRanged perlinValueRanged = new();
    Enm_HP_Manager[] allParts = [];
    PerlinObjectShake objectShake = null!;
    float prog, timer, spin, noiseTimer;
    Vector3 movProg, startPos, startAng;
    int turretsBefore;

    protected override IReadOnlyList<Enm_HP_Manager> parts => allParts;

    /// <summary>It holds on for its beam.</summary>
    protected override bool hasMore => !hasFired;

    static Vector3 rail => entCenter.position;
    int turretsLeft => turrets.Count(turret => turret.active);

    protected override void OnCreated()
    {
        base.OnCreated();
        allParts = [centerPartHpManager, .. turrets.Select(turret => turret.Get<Enm_HP_Manager>()!)];
        objectShake = owner.Get<PerlinObjectShake>()!;
        centerPartHpManager.isInvulnerable = true;
    }

    /// <summary>The music waits until it comes forward.</summary>
    protected override void Begin()
    {
        state = Circling;
        turretsBefore = turretsLeft;
        owner.localScale = new Vector3(FarScale);
        owner.position = spaceStationHotspot + new Vector3(0, 0, CircleRadius);
    }

    protected override void Fight()
    {
        if (hasMore) centerPartHpManager.enemyHP = MathF.Max(1, centerPartHpManager.enemyHP);
        if (!Clock.CountDown(ref timer) && state is not (Descending or FiringFromAfar)) return;
        switch (state)
        {
            case Circling: Circle(); break;
            case Approaching: Approach(); break;
            case FiringFromAfar: FireFromAfar(); break;
            case Descending: Descend(); break;
            case Wheel: Spin(); break;
            case Disarmed: LoseBody(); break;
            case Swinging: Swing(); break;
            case Opening: Open(); break;
            case Charging: ChargeUp(); break;
            case Firing: FireBeam(); break;
        }
    }

    /// <summary>From here on it moves from where it is.</summary>
    void Enter(int next, float pause = 0)
    {
        (state, prog, timer) = (next, 0, pause);
        (startPos, startAng) = (owner.position, owner.eulerAngles);
    }

    void Circle()
    {
        var way = Vector3.Normalize(owner.position - spaceStationHotspot) * CircleRadius;
        owner.position = spaceStationHotspot + Vector3.Transform(way,
            Quaternion.CreateFromAxisAngle(Vector3.Normalize(circleAxis), float.DegreesToRadians(CircleSpeed * Time.delta)));
        owner.Rotate(new Vector3(240 * Time.delta, 0, 0));
        if (!startBattle) return;
        StartMusic();
        Sound(Sounds.WhooshLarge);
        Enter(Approaching);
    }

    void Approach()
    {
        bool isThere = Clock.Advance(ref prog, 0.035f);
        owner.position = Mathfx.Hermite(startPos, rail + new Vector3(0, 0, MidGroundDistance), prog);
        owner.eulerAngles = new(Mathfx.Clerp(startAng.X, 1440, prog), Mathfx.Clerp(startAng.Y, 720, prog), Mathfx.Clerp(startAng.Z, 720, prog));
        owner.localScale = new Vector3(Mathfx.Coserp(FarScale, 1, prog));
        if (!isThere) return;
        stopBackground = false;
        movProg = default;
        Enter(FiringFromAfar);
        attackLeft = ShotDuration;
    }
}
