using static Shardwake.Clock;

namespace Shardwake;

/// <summary>Crosses the screen far behind it, turns into the plane of play and comes back.</summary>
public sealed class MovGradShipBg2Fg : EnemyBehaviour
{
    enum State { Behind, Turning, Back }

    const float Depth = 500, FirstGap = 500, Gap = 150, RollStep = 22.5f;

    /// <summary>It comes from the left.</summary>
    public bool reverseDirection;
    public float baseSpeed = 50, speedFactor = 0.1f;

    State state;
    float currentSpeed = 50, prog;
    Vector3 startPos, startAng;

    protected override void OnStarted()
    {
        float gap = (FirstGap + Gap * serialNumber) * Lib.vadDistFac;
        owner.position = new Vector3(
            reverseDirection ? view.BorderLeft - gap : view.BorderRight + gap, owner.position.Y, OnScreen(0, 0, Depth).Z);
        owner.eulerAngles = new Vector3(0, reverseDirection ? 90 : 270, RollStep * serialNumber);
    }

    protected override void OnFrame()
    {
        if (state == State.Behind && HasCrossed()) StartTurn();
        if (state == State.Turning) TurnRound();
        currentSpeed = Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }

    bool HasCrossed() => reverseDirection
        ? owner.position.X > view.BorderRight - 100 * Lib.vadDistFac
        : owner.position.X < view.BorderLeft + 125 * Lib.vadDistFac;

    void StartTurn()
    {
        state = State.Turning;
        baseSpeed = currentSpeed = reverseDirection ? 50 : 40;
        (startPos, startAng) = (owner.position, owner.eulerAngles);
    }

    void TurnRound()
    {
        float turned = MathF.Sin(prog * MathF.PI / 2);
        owner.position = new Vector3(startPos.X, owner.position.Y, Mathfx.Lerp(startPos.Z, entCenter.position.Z, turned));
        owner.eulerAngles = startAng with { Y = startAng.Y + (reverseDirection ? 180 : -180) * turned };
        if (Advance(ref prog, 0.12f)) state = State.Back;
    }
}
