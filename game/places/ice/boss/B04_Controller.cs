namespace Shardwake;

/// <summary>
/// A wheel of six armoured segments behind two gates. It whirls, turns one segment to the ship, opens and lets that one
/// attack; only then can it be hurt. What it fires while it whirls follows from who attacked last.
/// </summary>
public sealed partial class B04_Controller : BossBattle
{
    public const int SpinningUp = 10, FullSpeed = 11, SpinningDown = 12, Turning = 21, Attacking = 22;

    const float RampSpeed = 0.04f, TurnSpeed = 0.05f, Wobble = 3, AttackTime = 80, LastSecond = 17;

    [Needed] public B04_Segment[] segment = null!;
    [Needed] public SceneObject goWheelCenter = null!, goWheelFrame = null!;
    [Needed] public B04_BgTube[] bgTubes = null!;
    [Needed] public B04_Gate[] gates = null!;

    /// <summary>Light guns that join in while it slows down and no arcs sweep; they can rest for a whole battle.</summary>
    public Enm_Weapon[] subGuns = [];
    public bool skipSubGunRounds;

    /// <summary>Degrees a tick.</summary>
    public float maxRotateSpeed = 36, minRotateSpeed = 1.5f;

    /// <summary>Ticks at full speed.</summary>
    public float maxSpeedInterval = 20;

    /// <summary>How fast the tube flies past, by how many segments are lost.</summary>
    public float[] bgSpeedPhases = [200, 300, 400, 500, 600, 700];

    public float shakiness = 1.1f, minShakiness = 0.25f;

    readonly PerlinValueRanged perlinValueRanged = new();
    float currentRotateSpeed, myTilt, prog, timer, lastRotation, targetRotation;

    /// <summary>Whose turn it is: the number of a segment.</summary>
    int attacker;

    protected override IReadOnlyList<Enm_HP_Manager> parts => health;

    /// <summary>Nobody is to miss what a segment does.</summary>
    protected override bool hasMore => state == Attacking && rounds == 0;
    Enm_HP_Manager[] health = [];

    public int lostSegments => segment.Count(item => item.isKilled);

    protected override void OnCreated()
    {
        base.OnCreated();
        health = [.. segment.Select(item => item.hpManager)];
        foreach (var part in health) part.isInvulnerable = true;
    }

    protected override void Begin()
    {
        base.Begin();
        Enter(SpinningUp);
    }

    void Enter(int next, float time = 0)
    {
        (state, prog, timer) = (next, 0, time);
        if (next == SpinningUp) Sound(Sounds.SpinUp);
    }

    protected override void Fight()
    {
        int lost = lostSegments;
        foreach (var tube in bgTubes) tube.bgSpeed = bgSpeedPhases[Math.Min(lost, 5)];
        if (lost >= 2) GiveItems(1);
        if (lost >= 4) GiveItems(2);
        bool mayGoOn = Clock.CountDown(ref timer);
        switch (state)
        {
            case SpinningUp:
                FireRailGuns();
                if (Ramp(minRotateSpeed, maxRotateSpeed)) Enter(FullSpeed, maxSpeedInterval);
                break;
            case FullSpeed:
                FireRailGuns();
                FireAtFullSpeed();
                if (mayGoOn) Enter(SpinningDown);
                break;
            case SpinningDown:
                FireRailGuns();
                if (prog == 0 && !skipSubGunRounds) FireSubGuns();
                if (Ramp(maxRotateSpeed, minRotateSpeed)) ChooseNext();
                break;
            case Turning:
                bool isThere = Clock.Advance(ref prog, TurnSpeed);
                myTilt = Mathfx.Lerp(lastRotation, targetRotation, prog);
                if (isThere) Open();
                break;
            case Attacking:
                Clock.Advance(ref prog, 0.07f);
                myTilt = targetRotation + Mathfx.Bounce(prog) * Wobble;
                Attack();
                if (mayGoOn || segment[attacker].isKilled) Close();
                break;
        }
        ShowOpening();
        Spin();
    }

    bool Ramp(float from, float to)
    {
        currentRotateSpeed = Mathfx.Sinerp(from, to, prog);
        return Clock.Advance(ref prog, RampSpeed);
    }

    /// <summary>One after the other; who is lost is passed over.</summary>
    void ChooseNext()
    {
        do attacker = (attacker + 1) % segment.Length;
        while (segment[attacker].isKilled);
        currentRotateSpeed = 0;
        (lastRotation, targetRotation) = (myTilt, attacker * 60);
        Enter(Turning);
        Sound(Sounds.Servo);
    }

    void Open()
    {
        foreach (var gate in gates) gate.execOpen = true;
        Enter(Attacking, AttackTime);
        BeginAttack();
    }

    void Close()
    {
        foreach (var gate in gates) gate.execClose = true;
        railTimer = 0;
        game.ambientFader.currentAmbientProfile = EngineZeroArena.Heated(lostSegments / 5f);
        Enter(SpinningUp);
    }

    /// <summary>Red says that it can be hurt now; white, that the gates are about to shut.</summary>
    void ShowOpening()
    {
        bool isOpen = state == Attacking;
        for (int i = 0; i < segment.Length; i++)
        {
            health[i].isInvulnerable = !isOpen || i != attacker;
            health[i].ignoreZeroHp = i == attacker && hasMore;
            segment[i].Glow(isOpen && i == attacker ? Color.Lerp(Color.White, Paints.Ember, Math.Clamp(timer / LastSecond, 0, 1)) * 0.55f : Color.Black);
        }
    }

    void Spin()
    {
        myTilt = (myTilt + currentRotateSpeed * Clock.ticks) % 360;
        float strength = shakiness * MathF.Max(minShakiness, currentRotateSpeed / maxRotateSpeed) * Lib.vadDistFac;
        float Noise(float place, float speed, float reach) => perlinValueRanged.Get(place, speed, -reach, reach) * strength;
        goWheelCenter.localPosition = goWheelFrame.localPosition = new Vector3(Noise(123, 10, 8), Noise(10, 12, 8), Noise(180, 8, 4));
        goWheelCenter.localEulerAngles = new Vector3(0, 0, myTilt);
    }
}
