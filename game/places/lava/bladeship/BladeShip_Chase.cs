namespace Shardwake;

/// <summary>
/// It swoops down behind the ship and holds there. Each marker on the way gives it a new height and three salvos; one
/// lets it open and fire all it has, rolling over towards the ship in between. Then it overtakes.
/// </summary>
public sealed class BladeShip_Chase : BladeShip
{
    enum State { Swooping, Dropping, Holding, Waiting, RollingOver, Firing, FallingBack, Overtaking }

    const float Depth = 750, Step = 128, Wobble = 20;

    /// <summary>Ticks at a new height before it fires from there.</summary>
    const float Breath = 3;

    /// <summary>A gun glows for a second before it fires.</summary>
    const float AimPerTick = 1 / Lib.vadTimeFac, GlowSize = 1.9f;

    [Needed] public Enm_Weapon wpnShellUpper = null!, wpnShellLower = null!, wpnMidUpper = null!, wpnMidLower = null!;

    /// <summary>One at each gun.</summary>
    public SpriteRenderer[] glows = [];

    /// <summary>Written by the markers: where it holds, how it is rolled, and above 0 which attack comes next.</summary>
    public float targetHeight, newTargetRoll;
    public int setAttackState;
    public bool markerPassed;

    /// <summary>Written distance that it keeps behind the middle of the screen: so that its shots need a moment to the ship.</summary>
    public float distFromCenter = 1000;
    public int shotAmountFirstPhase = 3;

    State state;
    float aim, prog, timer = 8, volleyTimer, rollProg, sweepProg, sweepStrength = 1, currentSpeed, rollPrev, yPrev, yCurrent;
    int shotCount;
    Vector3 startPos, targetPos;

    float height => (targetHeight - entCenter.position.Y) / Lib.vadDistFac;

    bool isAiming => state is State.Waiting or State.RollingOver || state == State.Holding && shotCount < shotAmountFirstPhase;

    protected override void OnStarted()
    {
        body.Hold(open: false);
        (startPos, targetPos) = (At(-1850, 0, Depth), At(0, 0, Depth));
        place = startPos;
        Audio.Play(Sounds.Whoosh, entCenter.position - new Vector3(8, 0, 0));
    }

    protected override void OnFrame()
    {
        switch (state)
        {
            case State.Swooping: Swoop(); break;
            case State.Dropping: Drop(); break;
            case State.Holding: Hold(); break;
            case State.Waiting: Wait(); break;
            case State.RollingOver: RollOver(); break;
            case State.Firing: FireVolleys(); break;
            case State.FallingBack: FallBack(); break;
            case State.Overtaking: Overtake(); break;
        }
        place += new Vector3(0, Wobble * Lib.vadDistFac * sweepStrength * Clock.Swing(ref sweepProg, 10), 0);
        ShowAim();
    }

    void ShowAim()
    {
        if (isAiming) Clock.Advance(ref aim, AimPerTick);
        else aim = 0;
        foreach (var glow in glows) (glow.enabled, glow.size) = (aim > 0, new(GlowSize * aim));
    }

    void Swoop()
    {
        bool isThere = Clock.Advance(ref prog, 0.05f);
        place = Mathfx.Sinerp(startPos, targetPos, prog);
        body.roll = Mathfx.Hermite(0, 360, prog);
        if (prog > 0.3f) SayOnce(TppMessage.TPP_MSG_BLADESHIP_CHASE);
        if (!isThere) return;
        (state, prog, startPos, targetPos) = (State.Dropping, 0, place, At(-distFromCenter, height));
        Sound(Sounds.WhooshLarge);
    }

    void Drop()
    {
        bool isThere = Clock.Advance(ref prog, 0.05f);
        place = new Vector3(Mathfx.Coserp(startPos.X, targetPos.X, prog), Mathfx.Lerp(startPos.Y, targetPos.Y, prog), Mathfx.Hermite(startPos.Z, targetPos.Z, prog));
        body.roll = Mathfx.Hermite(360, 0, prog);
        sweepStrength = 1 - prog;
        if (isThere) (state, prog) = (State.Holding, 0);
    }

    /// <summary>Behind the ship, at the height of the last marker.</summary>
    void Hold()
    {
        if (markerPassed) (markerPassed, timer, prog, shotCount, aim) = (false, 4, 0, 0, 0);
        GlideTo(At(-distFromCenter, height), 0.008f);
        if (setAttackState == 1)
        {
            state = State.Waiting;
            body.opensLids = true;
            return;
        }
        if (aim < 1 || !Clock.CountDown(ref timer) || shotCount >= shotAmountFirstPhase) return;
        wpnShellUpper.setActive = wpnShellLower.setActive = true;
        (timer, shotCount) = (4, shotCount + 1);
    }

    void GlideTo(Vector3 goal, float rate)
    {
        float share = Mathfx.Sinerp(0, 1, prog) * Time.delta / Time.Step;
        place = Mathfx.Lerp(place, goal, share);
        body.roll = Mathfx.Lerp(body.roll, newTargetRoll, share);
        Clock.Advance(ref prog, rate);
    }

    void Wait()
    {
        timer += Clock.ticks;
        if (timer < 4) return;
        Sound(Sounds.Whoosh);
        float up = place.Y > Step * Lib.vadDistFac ? -1 : place.Y < -Step * Lib.vadDistFac ? 1 : place.Y <= prey.Y ? 1 : -1;
        (rollPrev, yPrev, yCurrent) = (body.roll, place.Y, place.Y + up * Step * Lib.vadDistFac);
        (state, timer, rollProg) = (State.RollingOver, 0, 0);
    }

    /// <summary>The first time it only holds its breath.</summary>
    void RollOver()
    {
        bool isDone = Clock.Advance(ref rollProg, 0.08f);
        if (setAttackState > 1)
        {
            body.roll = Mathfx.Sinerp(rollPrev, 360, rollProg);
            place = place with { Y = Mathfx.Sinerp(yPrev, yCurrent, rollProg) };
        }
        if (!isDone) return;
        setAttackState++;
        (state, timer, volleyTimer) = (State.Firing, 0, -Breath);
    }

    void FireVolleys()
    {
        volleyTimer += Clock.ticks;
        if (volleyTimer >= 3)
        {
            volleyTimer = 0;
            foreach (var gun in (ReadOnlySpan<Enm_Weapon>)[wpnShellUpper, wpnShellLower, wpnMidUpper, wpnMidLower]) gun.setActive = true;
        }
        timer += Clock.ticks;
        if (timer < 10) return;
        newTargetRoll = 0;
        if (setAttackState < 4) (state, timer) = (State.Waiting, 0);
        else (state, timer, prog) = (State.FallingBack, 25, 0);
    }

    void FallBack()
    {
        body.opensLids = false;
        GlideTo(At(-600, height), 0.0025f);
        if (!Clock.CountDown(ref timer)) return;
        Sound(Sounds.Whoosh);
        state = State.Overtaking;
    }

    void Overtake()
    {
        currentSpeed = Math.Min(90, currentSpeed + 6 * Clock.ticks);
        body.roll += currentSpeed / 3 * Clock.ticks;
        Drift(Vector3.UnitX, currentSpeed);
        if (screenBoundsCheck.enmLeaving) owner.active = false;
    }
}
