namespace Shardwake;

/// <summary>
/// The keeper, the last boss, in three forms: a mask that climbs and sinks before the ship, the heart that was behind it in
/// a broken armour, and bare light that circles wider the weaker it is.
/// </summary>
public sealed partial class B06_Controller : BossBattle
{
    public const int Mask = 1, Heart = 2, Light = 3;

    /// <summary>The armature's animations.</summary>
    public const string Greeting = "Greeting", Idle = "Idle", Pain = "Pain", OneShot = "OneShot_A", Die = "Die";

    /// <summary>A form ends when so much of its health is left.</summary>
    const float EndOfForm = 100;

    // the first form
    [Needed] public B06_TurretHead turretHead = null!;
    [Needed] public Enm_HP_Manager hpManagerTurretHead = null!;
    [Needed] public BoxCollider collHead = null!;
    [Needed] public SceneObject goTurretArmature = null!;
    [Needed] public SceneObject[] covers = null!;
    [Needed] public Animator animTurretArmature = null!;
    [Needed] public B06_MiniTurret[] miniTurrets = null!;
    [Needed] public OrbSpawner orbSpawnerTurretHead = null!, orbSpawnerTurretHeadBigBonus = null!;

    // the second and the third
    [Needed] public SceneObject goCore = null!;
    [Needed] public Enm_HP_Manager hpManagerCore = null!;
    [Needed] public B06_Core core = null!;
    [Needed] public Collider collCore = null!;
    [Needed] public PerlinObjectShake objectShakeCore = null!;
    [Needed] public Particles pfxSuction = null!;
    [Needed] public B06_FracShell[] fracShells = null!;
    [Needed] public SceneObject goFinalSky = null!, goRing = null!;

    /// <summary>The circle on which it comes, and the light that it leaves there.</summary>
    [Needed] public SceneObject goPath = null!;
    [Needed] public TrailRenderer wake = null!;
    [Needed] public FxBossWeaponCharge pfxCharge = null!;
    [Needed] public B06_SpeedTunnel speedTunnel = null!;

    public string bossBattlePlaylistFinalForm = Playlists.Boss6Light;
    public float secondFormHp = 350, thirdFormHp = 290;
    public int scorePhase1 = 5000, scorePhase2 = 10000, scorePhase3 = 20000;

    public int phase { get; private set; } = Mask;

    readonly PerlinValueRanged perlinValueRanged = new();
    float timer, prog;
    Vector3 oldPos, newPos;

    public override bool breaksLate => true;
    protected override bool hasMore => phase != Light;
    protected override IReadOnlyList<Enm_HP_Manager> parts => phase == Mask ? [hpManagerTurretHead] : [hpManagerCore];

    static Vector3 rail => entCenter.position;

    protected override void Begin()
    {
        base.Begin();
        hpManagerCore.isInvulnerable = true;
        goCore.active = false;
        foreach (var shell in fracShells) shell.owner.active = false;
        Greet();
    }

    protected override void Fight()
    {
        bool mayAct = Clock.CountDown(ref timer);
        switch (phase)
        {
            case Mask: FightAsMask(mayAct); break;
            case Heart: FightAsHeart(mayAct); break;
            case Light: FightAsLight(mayAct); break;
        }
    }

    /// <summary>From here on it moves from where it is to another place.</summary>
    void Enter(int next, float pause = 0, Vector3? from = null, Vector3? to = null)
    {
        (state, timer, prog) = (next, pause, 0);
        (oldPos, newPos) = (from ?? oldPos, to ?? newPos);
    }

    /// <summary>The core has the health of a new form, and the bar is full again.</summary>
    void BeginForm(int next, float health, string name, int radio)
    {
        phase = next;
        hpManagerCore.enemyHP = health * Difficulty.Pick(1, 1.12f, 1.2f);
        core.hits.TakeAsFull();
        FillBar();
        ui.bossName.text = LocalizationManager.instance.GetLocalizedValue(name);
        ui.tppManager.TellStory(radio);
    }

    /// <summary>All vanishes but the light: it is torn into the depth and breaks there.</summary>
    protected override void OnBeaten()
    {
        game.IncreaseScore(scorePhase3, goCore);
        game.SVG_CountEnemiesKilled++; // mask and core are two
        StartRoutine(KillPhase());
    }
}
