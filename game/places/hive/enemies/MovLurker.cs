namespace Shardwake;

/// <summary>
/// Clings to a wall and looks along a line, towards its node. What crosses the line while it looks is leapt at: it dashes
/// along its line, the ship or not, and digs into the wall at the other end.
/// </summary>
public sealed class MovLurker : EnemyBehaviour
{
    enum State { Lurking, Dashing, Digging }

    const float Sight = 80, PauseBetweenLooks = 0.25f, DashSpeed = 50, CrawlSpeed = 2, Flinching = 5 / Lib.vadDistOverTimeFac;

    /// <summary>Ticks on the screen: one sees it before it leaps.</summary>
    const float BeforeFirstLook = 17;

    /// <summary>By so much of its length its look reaches out in a tick: it is all there before the first one counts.</summary>
    const float GazeRate = 0.08f;

    /// <summary>Ticks: it must have left its own wall before it can meet another, and so long it throws dirt there.</summary>
    const float BlindDash = 8, DigTime = 20, BetweenPuffs = 3, BetweenSprays = 1.4f;

    /// <summary>What can be seen of its look.</summary>
    [Needed] public MeshRenderer gaze = null!;
    [Needed] public PerlinObjectShake objShake = null!;

    /// <summary>So far ahead it feels for a wall.</summary>
    public float probeLength = 1.4f;

    State state;
    float currentSpeed, lifetime, detectIdleTimer, effectTimer, effectDuration, hpLastFrame, gazeLength;
    Vector3 wallImpactPosition, wallImpactWay;
    bool isSeen;

    protected override void OnStarted()
    {
        hpLastFrame = hpManager.enemyHP;
        if (Node(0) is not { } node) return;
        owner.LookAt(node);
        if (node.Y > owner.position.Y) owner.Rotate(new Vector3(0, 0, 180));
        if (node.X > owner.position.X) owner.Rotate(new Vector3(0, 0, 180));
    }

    protected override void OnFrame()
    {
        lifetime += Clock.ticks;
        React();
        switch (state)
        {
            case State.Lurking:
                Look();
                break;
            case State.Dashing when lifetime > BlindDash
                && Physics.Line(owner.position, owner.position + owner.forward * probeLength, Layers.Ground, out var wall):
                (state, effectTimer, effectDuration) = (State.Digging, 0, DigTime);
                (wallImpactPosition, wallImpactWay) = (wall.point, Vector3.Reflect(owner.forward, wall.normal));
                Sound(Sounds.Dig);
                break;
            case State.Digging when effectDuration > 0:
                Puff(HiveEffects.Spray, wallImpactPosition, wallImpactWay, BetweenSprays);
                Clock.CountDown(ref effectDuration);
                break;
        }
        if (state != State.Lurking) currentSpeed = Clock.Toward(currentSpeed, state == State.Dashing ? DashSpeed : CrawlSpeed, 0.25f);
        MoveForward(currentSpeed);
    }

    void Look()
    {
        if (!isSeen && view.CheckPos(owner))
        {
            (isSeen, detectIdleTimer) = (true, BeforeFirstLook);
            Sound(Sounds.Gaze);
        }
        if (isSeen) Clock.Advance(ref gazeLength, GazeRate);
        gaze.owner.localScale = new Vector3(1, 1, gazeLength);
        Puff(HiveEffects.Breath, owner.position, Vector3.UnitY, BetweenPuffs * Rng.Range(1, 1.5f));
        if (!isSeen || !Clock.CountDown(ref detectIdleTimer)) return;
        detectIdleTimer = PauseBetweenLooks;
        if (target == null || !Physics.Ray(owner.position, owner.forward, Sight, 1 << Layers.Player, out _)) return;
        (state, lifetime) = (State.Dashing, 0);
        gaze.enabled = false;
        Sound(Sounds.Screech);
        Pool.Spawn(HiveEffects.Spray, owner.position, Turn.Look(owner.forward, Vector3.UnitY));
    }

    /// <summary>A hit shakes it, and holds it back on its way. It doesn't wake it.</summary>
    void React()
    {
        if (hpManager.enemyHP < hpLastFrame)
        {
            objShake.ObjectShakePreset(owner, ObjectShakes.Faint);
            if (state != State.Lurking) currentSpeed = Flinching;
        }
        hpLastFrame = hpManager.enemyHP;
    }

    void Puff(Template effect, Vector3 at, Vector3 way, float pause)
    {
        if (!Clock.CountDown(ref effectTimer)) return;
        Pool.Spawn(effect, at, Turn.Look(way, Vector3.UnitY));
        effectTimer = pause;
    }
}
