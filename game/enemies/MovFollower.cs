namespace Shardwake;

/// <summary>Hovers and rocks until the ship comes near or shoots at it; then it chases the ship for a while.</summary>
public sealed class MovFollower : EnemyBehaviour
{
    const float SwingPerTick = 6, Bob = 4 * Lib.vadDistFac, Rock = 22.5f, SpinPerTick = 40, BodyRate = 0.3f;

    [Needed] public SceneObject rollAnim = null!;
    [Needed] public FxBigBeamGlow glowFx = null!;
    [Needed] public EnmPush enmPush = null!;

    /// <summary>Written distance at which it notices the ship.</summary>
    public float proxDist = 320;
    public float minFollowTime = 65, maxFollowTime = 85, maxIdleTime = 40;
    public float baseSpeed = 14;
    public string sndGrpFollow = Sounds.Whoosh;

    bool isFollowing;
    float startHp, stateTimer, prog, currentSpeed, swingAngle = 90, spin;
    Quaternion bodyRotation;

    /// <summary>Each stands a bit further out and around, so that a group opens like a fan.</summary>
    protected override void OnStarted()
    {
        startHp = hpManager.enemyHP;
        owner.position += Vector3.Transform(new Vector3(0.22f * serialNumber, 0, 0), Turn.Euler(0, 0, 11 * serialNumber));
        owner.Rotate(new Vector3(0, 0, Rng.Range(0, 360)));
        bodyRotation = owner.rotation;
        enmPush.isActive = true;
    }

    protected override void OnFrame()
    {
        bool mayChange = Clock.CountDown(ref stateTimer);
        if (isFollowing) Follow(mayChange);
        else Idle(mayChange);
        MoveForward(currentSpeed);
        // its body turns some ticks behind its nose
        bodyRotation = Quaternion.Slerp(bodyRotation, owner.rotation, BodyRate * Clock.ticks);
        spin += SpinPerTick * currentSpeed / baseSpeed * Clock.ticks;
        rollAnim.rotation = bodyRotation * Turn.Euler(spin, 0, 0);
    }

    void Idle(bool mayChange)
    {
        currentSpeed = Math.Max(0, currentSpeed - 4 * Clock.ticks);
        float swing = Clock.Swing(ref swingAngle, SwingPerTick) * Clock.ticks;
        owner.position += new Vector3(0, Bob * swing, 0);
        owner.Rotate(new Vector3(0, 0, Rock * swing));

        bool isNear = target is { } ship && Vector3.Distance(ship.position, owner.position) < proxDist * Lib.vadDistFac;
        if (!mayChange || !isNear && hpManager.enemyHP == startHp) return;
        isFollowing = glowFx.isActive = true;
        stateTimer = Rng.Range(minFollowTime, maxFollowTime);
        Sound(sndGrpFollow);
    }

    void Follow(bool mayChange)
    {
        if (target is { } ship) TurnTowards(ship.position, 0.25f);
        Clock.Advance(ref prog, 0.08f);
        currentSpeed = Mathfx.Coserp(0, baseSpeed, prog);
        if (!mayChange) return;
        isFollowing = false;
        stateTimer = maxIdleTime;
    }
}
