namespace Shardwake;

/// <summary>
/// Crosses the screen far behind it and turns into the plane of play just outside. A light at the edge shows where it
/// gathers strength; then it comes back.
/// </summary>
public abstract class MovBg2Fg : EnemyBehaviour
{
    enum State { Behind, Turning, Gathering, Back }

    const float Depth = 500, FirstGap = 500, RollStep = 22.5f, GainPerTick = 0.1f;

    /// <summary>Nobody can be there.</summary>
    const float Outside = 1;

    /// <summary>Whoever hides so near to where it turns is found.</summary>
    const float Reach = 4;

    const float GlowSize = 4.5f, NoseSize = 0.3f;

    [Needed] public SpriteRenderer glow = null!;

    /// <summary>Nothing touches it before it has turned.</summary>
    [Needed] public Collider coll = null!;

    /// <summary>It comes from the left.</summary>
    public bool reverseDirection;

    /// <summary>Written distance from one of the group to the next.</summary>
    public float gap;

    /// <summary>Written speeds: behind the screen, and back through it to the right or to the left.</summary>
    public float speedBehind, speedRight, speedLeft;

    State state;
    float currentSpeed, prog, light, height;

    /// <summary>Ticks outside, ready to go.</summary>
    float timer = 6;
    Vector3 startPos, startAng;

    /// <summary>Its place in the row, counted from the screen.</summary>
    protected virtual int place => serialNumber;

    protected override void OnStarted()
    {
        coll.enabled = false;
        currentSpeed = speedBehind;
        float outside = (FirstGap + gap * place) * Lib.vadDistFac;
        owner.position = new Vector3(
            reverseDirection ? view.BorderLeft - outside : view.BorderRight + outside, owner.position.Y, OnScreen(0, 0, Depth).Z);
        owner.eulerAngles = new Vector3(0, reverseDirection ? 90 : 270, RollStep * serialNumber);
    }

    protected override void OnFrame()
    {
        switch (state)
        {
            case State.Behind:
                FlyOn();
                if (HasCrossed()) (state, startPos, startAng, height) = (State.Turning, owner.position, owner.eulerAngles, FindHeight());
                break;
            case State.Turning:
                TurnRound();
                break;
            case State.Gathering:
                Gather();
                break;
            case State.Back:
                currentSpeed = Clock.Toward(currentSpeed, reverseDirection ? speedLeft : speedRight, GainPerTick);
                FlyOn();
                if (Physics.Near(owner.position, NoseSize, Layers.Ground).Any(wall => !wall.isTrigger)) Crash();
                break;
        }
        Shine();
    }

    void FlyOn()
    {
        MoveForward(currentSpeed);
        owner.position += Drift();
    }

    float edge => reverseDirection ? view.BorderRight + Outside : view.BorderLeft - Outside;

    /// <summary>A rail that races or climbs would leave it behind.</summary>
    static Vector3 Drift() => view.camAbs - new Vector3(view.entCenterHandler!.camSpeedBase * Time.delta, 0, 0);

    bool HasCrossed() => reverseDirection
        ? owner.position.X > view.BorderRight - 100 * Lib.vadDistFac
        : owner.position.X < view.BorderLeft + 125 * Lib.vadDistFac;

    float FindHeight() => target is { } ship && MathF.Abs(ship.position.X - edge) < Reach ? ship.position.Y : owner.position.Y;

    void TurnRound()
    {
        bool isDone = Clock.Advance(ref prog, 0.12f);
        startPos += Drift();
        height += Drift().Y;
        float turned = MathF.Sin(prog * MathF.PI / 2);
        owner.position = Vector3.Lerp(startPos, new Vector3(edge, height, entCenter.position.Z), turned);
        owner.eulerAngles = startAng with { Y = startAng.Y + (reverseDirection ? 180 : -180) * turned };
        if (isDone) state = State.Gathering;
    }

    void Gather()
    {
        owner.position = (owner.position + Drift()) with { X = edge };
        if (!Clock.CountDown(ref timer)) return;
        // as fast as the screen
        (state, currentSpeed) = (State.Back, (reverseDirection ? -1 : 1) * view.entCenterHandler!.camSpeedBase / Lib.vadDistOverTimeFac);
        coll.enabled = true;
    }

    /// <summary>Brighter until it goes, then out.</summary>
    void Shine()
    {
        Clock.Advance(ref light, state is State.Turning or State.Gathering ? 0.06f : -0.2f);
        (glow.enabled, glow.size) = (light > 0, new(GlowSize * light));
    }
}
