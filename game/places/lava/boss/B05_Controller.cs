namespace Shardwake;

/// <summary>
/// The Dagger's last fight. It goes through its arts of hunting in turn, and only with its lids open its core can be hit.
/// At half its health the shells fly off and four arms come out.
/// </summary>
public sealed partial class B05_Controller : BossBattle
{
    const float Half = 1 / 2f;

    /// <summary>From an edge of the screen to where it turns round.</summary>
    const float Margin = 200 * Lib.vadDistFac;

    [Needed] public BladeShip_Body body = null!;
    [Needed] public Enm_HP_Manager coreHpManager = null!;
    [Needed] public PerlinObjectShake objShakeGlobal = null!;
    [Needed] public B05_Exhaust exhaustMidPartUpper = null!, exhaustMidPartLower = null!;
    [Needed] public OrbSpawner orbSpawnerMidPartA = null!, orbSpawnerMidPartB = null!;

    /// <summary>Guns of the shells for most attacks, and for the barrage; those of the mid parts and of the tail.</summary>
    [Needed] public Enm_Weapon myWpnShellUpper603 = null!, myWpnShellLower603 = null!, myWpnShellUpper605 = null!, myWpnShellLower606 = null!;
    [Needed] public Enm_Weapon myWpnMidUpper = null!, myWpnMidLower = null!;
    [Needed] public Enm_Weapon[] myWpnTail = null!;

    [Needed] public Animator animMidPartWings = null!;
    [Needed] public B05_Arm[] arms = null!;
    [Needed] public Particles pfxChargeShellUpper = null!, pfxChargeShellLower = null!;

    /// <summary>Blinks at the height at which it is about to ram.</summary>
    [Needed] public SceneObject goWarning = null!;
    [Needed] public Template lentoidPrefab = null!, enemySpawnerTopPrefab = null!, enemySpawnerBottomPrefab = null!;

    /// <summary>Where it feels at home, and from where it comes in.</summary>
    public Vector3 homePosFixed = new(6, 0, 0), initialStartPos = new(26, 16, 0);

    /// <summary>1 with its shells, 3 with its arms.</summary>
    public int phase { get; private set; } = 1;
    public float exhaustScaleTarget = 1.25f;

    float lifetime, prog, timer, oldRoll, newRoll, oldTilt, newTilt;
    int counter, shots;
    Vector3 oldPos, newPos;

    protected override IReadOnlyList<Enm_HP_Manager> parts => [coreHpManager];
    public override bool breaksLate => true;

    static Vector3 center => entCenter.position;

    protected override void Begin()
    {
        base.Begin();
        body.pan = 270;
        body.Hold(open: false);
        LetHit(true);
        Enter(Entering, homePosFixed);
    }

    protected override void Fight()
    {
        lifetime += Clock.ticks;
        Sway();
        bool isDue = Clock.CountDown(ref timer);
        if (phase == 1) Hunt(isDue);
        else FightWithArms(isDue);
        CountHits();
        foreach (var flame in (ReadOnlySpan<B05_Exhaust>)[exhaustMidPartUpper, exhaustMidPartLower]) flame.exhaustLength = exhaustScaleTarget;
        body.exhaustLength = exhaustScaleTarget;
    }

    /// <summary>A slow eight that is carried through all moves.</summary>
    void Sway()
    {
        float slow = lifetime * MathF.PI / 120;
        var step = new Vector3(4 * MathF.Cos(2 * slow), 2 * MathF.Cos(slow), 0) * (Lib.vadDistFac * Clock.ticks);
        owner.position += step;
        oldPos += step;
        newPos += step;
    }

    // ---- moves ----

    /// <summary>The next state begins where it is, and leads to a place. Whatever it does first waits so many ticks.</summary>
    void Enter(int next, Vector3? goal = null, float pause = 0)
    {
        (state, prog, timer) = (next, 0, pause);
        (oldPos, newPos) = (owner.position, goal ?? owner.position);
        (oldRoll, newRoll, oldTilt, newTilt) = (body.roll, body.roll, body.tilt, body.tilt);
    }

    /// <summary>True when it is there.</summary>
    bool Glide(Func<Vector3, Vector3, float, Vector3> ease, float rate)
    {
        bool isThere = Clock.Advance(ref prog, rate);
        owner.position = ease(oldPos, newPos, prog);
        return isThere;
    }

    /// <summary>Somewhere on the right half; each step is higher than the one before, or lower.</summary>
    Vector3 NextDash()
    {
        float way = (100 + 133 * counter++) * Lib.vadDistFac;
        return new(center.X + Rng.Range(200, 500) * Lib.vadDistFac, climbs ? view.BorderBottom + way : view.BorderTop - way, center.Z);
    }

    /// <summary>Its last art with its shells, and the last with its arms.</summary>
    bool hasDashed;
    bool climbs;

    void StartDash(int next)
    {
        hasDashed = true;
        Enter(next, NextDash());
        newRoll = oldRoll + (oldPos.Y < newPos.Y ? 180 : -180);
        Sound(Sounds.Whoosh);
    }

    bool Dash(float rate)
    {
        bool isThere = Glide(Mathfx.Sinerp, rate);
        body.roll = Mathfx.SmootherStep(oldRoll, newRoll, prog);
        return isThere;
    }

    // ---- lid and health ----

    void OpenLid(bool open)
    {
        body.opensLids = open;
        LetHit(open);
    }

    /// <summary>Its core glows only then.</summary>
    void LetHit(bool canBeHit)
    {
        coreHpManager.isInvulnerable = !canBeHit;
        coreHpManager.owner.Get<Renderer>()!.color = Color.White * (canBeHit ? 1 : 0.3f);
    }

    void CountHits()
    {
        if (phase == 1)
        {
            if (FallsTo(Half))
            {
                LoseShells();
                return;
            }
            if (FallsTo(5 / 6f)) Flinch();
            if (FallsTo(2 / 3f))
            {
                Flinch();
                GiveItems(1);
            }
        }
        else if (FallsTo(1 / 3f) || FallsTo(1 / 6f))
        {
            Flinch();
        }
    }

    /// <summary>It shuts until its next attack, unless it has shown them all: whoever is strong is to see them, too.</summary>
    void Flinch()
    {
        if (!hasDashed) OpenLid(false);
        Burst(EffectTemplates.Explosion, CameraShakes.Medium, ObjectShakes.Small);
        game.rumblePresets.RumbleExploMedium();
    }

    void Burst(Template explosion, Shake shake, Shake hullShake)
    {
        orbSpawnerMidPartA.active = orbSpawnerMidPartB.active = true;
        Pool.Spawn(explosion, owner.position);
        Pool.Spawn(EffectTemplates.ShockRing, owner.position);
        Sound(Sounds.ExplosionMedium);
        game.perlinHandler.PerlinShake(shake);
        objShakeGlobal.ObjectShakePreset(owner, hullShake);
    }
}
