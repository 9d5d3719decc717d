namespace Shardwake;

/// <summary>
/// One of four eyes. In its socket it aims and burns where it looks; shot blind it shuts, and recovers. Later it leaves
/// the socket, circles and fires, and in the end throws itself at the ship.
/// </summary>
[Order(Acts.BossParts)]
public sealed partial class B03_Eye : EnemyBehaviour
{
    enum State { Closed, Aiming, Holding, Leaving, Waiting, GoingHome, Circling, LiningUp, Dashing, Gone }

    const float StepSpeed = 0.025f * Lib.vadTimeFac / 60;

    /// <summary>Its guns: one before it, one that aims.</summary>
    const int Ahead = 0, AtShip = 1;

    /// <summary>1 to 4.</summary>
    public int preconfigId;
    [Needed] public Enm_Weapon_Laser wpnLaser = null!;
    [Needed] public B03_EyeLid partnerBossLid = null!;
    [Needed] public OrbSpawner orbSpawner = null!;
    [Needed] public Collider coll = null!;

    /// <summary>Grey while it can't be hurt.</summary>
    [Needed] public MeshRenderer iris = null!;

    /// <summary>Where it goes when it leaves, where it waits, and around what it circles.</summary>
    public Vector3 phase2ExitPos, phase2Home, phase2CircCenter;

    /// <summary>It is blind until somebody clears this.</summary>
    public bool isStunned;

    State state;
    float initialHp, timer, timer2, circAngle, circDist, currentSpeed;
    bool isBurning;
    int beams;

    bool isInSocket => state <= State.Holding;
    public bool isHome => state == State.GoingHome;

    /// <summary>On easy only every other one fires as it circles.</summary>
    bool isArmed => !Difficulty.isEasy || preconfigId % 2 == 1;

    protected override void OnStarted() => initialHp = hpManager.enemyHP;

    // ---- commands ----

    public void Close()
    {
        if (isInSocket) state = State.Closed;
    }

    public void Aim()
    {
        if (!isStunned) state = State.Aiming;
    }

    /// <summary>Its line stands still from now on; the beam follows it.</summary>
    public void FireLaser()
    {
        if (isStunned) return;
        state = State.Holding;
        wpnLaser.StartLaserPresetBoss03();
    }

    public void LeaveSocket()
    {
        wpnLaser.CancelBeam();
        Enter(State.Leaving);
    }

    public void Circle()
    {
        Enter(State.Circling, CircleTime);
        (circAngle, circDist, timer2) = (90 * (preconfigId - 1), 150, FirstShot);
    }

    public void GoHome()
    {
        if (!isInSocket) Enter(State.GoingHome);
    }

    /// <summary>One after the other, each along the line that it shows.</summary>
    public void Dash()
    {
        wpnLaser.ActivateLaser();
        Enter(State.LiningUp, 11 * preconfigId + 4);
    }

    public void Die()
    {
        wpnLaser.CancelBeam();
        coll.enabled = false;
        if (!isInSocket) Pool.Spawn(EffectTemplates.Explosion, owner.position);
        owner.active = isInSocket;
        state = isInSocket ? State.Closed : State.Gone;
    }

    void Enter(State next, float time = 0)
    {
        (state, timer, currentSpeed) = (next, time, 0.1f);
        coll.enabled = hpManager.isInvulnerable = true;
    }

    // ---- what it does ----

    protected override void OnFrame()
    {
        if (isInSocket) StayInSocket();
        else Fly(Clock.CountDown(ref timer));
        iris.mesh = hpManager.isInvulnerable ? ThousandEyeModels.DullIris : ThousandEyeModels.Iris;
    }

    void StayInSocket()
    {
        coll.enabled = partnerBossLid.isOpen;
        if (hpManager.enemyHP <= 1 && state != State.Closed) GoBlind();
        bool isSafe = state == State.Closed || isStunned;
        hpManager.isInvulnerable = isSafe;
        hpManager.enemyHP = isSafe ? initialHp : MathF.Max(1, hpManager.enemyHP);
        if (state == State.Aiming && !wpnLaser.beamIsActive) LookAtShip(10);
        // who only left its line is looked for again, by two of them in turn: four would leave no way out
        if (isBurning && !wpnLaser.beamIsActive && !isSafe && ++beams % 2 == preconfigId % 2) Fire(AtShip);
        isBurning = wpnLaser.beamIsActive;
    }

    void GoBlind()
    {
        (state, isStunned) = (State.Closed, true);
        Sound(Sounds.EyeClose);
        Pool.Spawn(HiveEffects.Hatch, owner.position);
        orbSpawner.active = true;
        partnerBossLid.Close(fast: true);
        wpnLaser.CancelBeam();
    }

    void Glide(Vector3 to, float rate) => owner.position = Clock.Toward(owner.position, to, rate);

    void LookAtShip(float otherwise) => TurnTowards(target?.position ?? owner.position - new Vector3(otherwise, 0, 0), StepSpeed);
}
