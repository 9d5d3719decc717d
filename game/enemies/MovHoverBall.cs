namespace Shardwake;

/// <summary>
/// Drifts in a slow loop until the ship is near. Then it hunts it, ever faster, and bursts after a while unless it is shot
/// in time. With a way point it glides there first.
/// </summary>
public sealed class MovHoverBall : EnemyBehaviour
{
    enum State { MovingIn, Hovering, Hunting }

    const float TicksToBurst = 40, Gain = 2 * Lib.vadDistOverTimeFac, SpeedFactor = 18;

    [Needed] public SceneObject goHoverBallVisual = null!;
    [Needed] public CharacterMover cCon = null!;
    [Needed] public CreateObject createRetaliator = null!;

    /// <summary>Written distance at which it notices the ship.</summary>
    public float proxDist = 256;

    State state;
    float prog, explosionTimer = TicksToBurst, currentSpeed, swingX, swingY;
    Vector3 startPos, currentTargetPos;

    protected override void OnStarted()
    {
        startPos = owner.position;
        if (Node(0, isOptional: true) != null) currentTargetPos = ArrivalPoint();
        else state = State.Hovering;
    }

    protected override void OnFrame()
    {
        if (state == State.MovingIn) MoveIn();
        if (state == State.Hovering) Hover();
        if (state == State.Hunting) Hunt();
        goHoverBallVisual.Rotate(new Vector3(0, 0, -2 * (currentSpeed + 6) * Clock.ticks));
    }

    void MoveIn()
    {
        if (Clock.Advance(ref prog, 0.06f)) state = State.Hovering;
        owner.position = Mathfx.Sinerp(startPos, currentTargetPos, prog);
    }

    void Hover()
    {
        float x = 6 * Clock.Swing(ref swingX, 9), y = 4 * Clock.Swing(ref swingY, 6);
        owner.position += new Vector3(x, y, 0) * (Lib.vadDistFac * Clock.ticks);
        if (target is not { } ship || Vector3.Distance(ship.position, owner.position) >= proxDist * Lib.vadDistFac) return;
        state = State.Hunting;
        Sound(Sounds.Beep);
    }

    void Hunt()
    {
        if (target is { } ship) TurnTowards(ship.position, 0.25f);
        currentSpeed = MathF.Min(currentSpeed + Gain * Time.delta, Difficulty.Pick(13, 13, 16));
        cCon.Move(owner.forward * (currentSpeed * SpeedFactor * Lib.vadDistOverTimeFac * Time.delta));
        if (!Clock.CountDown(ref explosionTimer)) return;
        createRetaliator.Create();
        enmKill.countForEscapeAchievement = false;
        Crash();
    }
}
