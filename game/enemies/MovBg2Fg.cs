namespace Shardwake;

/// <summary>Crosses the screen far behind it, turns into the plane of play and comes back.</summary>
public abstract class MovBg2Fg : EnemyBehaviour
{
    enum State { Behind, Turning, Back }

    const float Depth = 500, FirstGap = 500, RollStep = 22.5f;

    /// <summary>It comes from the left.</summary>
    public bool reverseDirection;

    /// <summary>Written distance from one of the group to the next.</summary>
    public float gap;

    /// <summary>Written speeds: behind the screen, and back through it to the right or to the left.</summary>
    public float speedBehind, speedRight, speedLeft;

    State state;
    float currentSpeed, prog;
    Vector3 startPos, startAng;

    /// <summary>Its place in the row, counted from the screen.</summary>
    protected virtual int place => serialNumber;

    protected override void OnStarted()
    {
        currentSpeed = speedBehind;
        float outside = (FirstGap + gap * place) * Lib.vadDistFac;
        owner.position = new Vector3(
            reverseDirection ? view.BorderLeft - outside : view.BorderRight + outside, owner.position.Y, OnScreen(0, 0, Depth).Z);
        owner.eulerAngles = new Vector3(0, reverseDirection ? 90 : 270, RollStep * serialNumber);
    }

    protected override void OnFrame()
    {
        if (state == State.Behind && HasCrossed()) StartTurn();
        if (state == State.Turning) TurnRound();
        MoveForward(currentSpeed);
        owner.position += Drift();
    }

    /// <summary>A rail that races would leave it behind.</summary>
    static Vector3 Drift() => new Vector3(view.GetCamScrollSpeed() - view.entCenterHandler!.camSpeedBase, 0, 0) * Time.delta;

    bool HasCrossed() => reverseDirection
        ? owner.position.X > view.BorderRight - 100 * Lib.vadDistFac
        : owner.position.X < view.BorderLeft + 125 * Lib.vadDistFac;

    void StartTurn()
    {
        state = State.Turning;
        currentSpeed = reverseDirection ? speedLeft : speedRight;
        (startPos, startAng) = (owner.position, owner.eulerAngles);
    }

    void TurnRound()
    {
        bool isDone = Clock.Advance(ref prog, 0.12f);
        startPos += Drift();
        float turned = MathF.Sin(prog * MathF.PI / 2);
        owner.position = new Vector3(startPos.X, owner.position.Y, Mathfx.Lerp(startPos.Z, entCenter.position.Z, turned));
        owner.eulerAngles = startAng with { Y = startAng.Y + (reverseDirection ? 180 : -180) * turned };
        if (!isDone) return;
        state = State.Back;
        Arrive();
    }

    /// <summary>It is in the plane of play now.</summary>
    protected virtual void Arrive() { }
}
