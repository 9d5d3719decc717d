namespace Shardwake;

/// <summary>
/// Rises over one edge of the screen, crosses it in a long swoop and goes back in strides, weaving all the while. From
/// medium on it fires at each stop.
/// </summary>
public sealed class MovEmerger : EnemyBehaviour
{
    const float Pause = 4, FromEdge = 100 * Lib.vadDistFac, Bank = 35, WeaveX = 15 * Lib.vadDistFac, WeaveY = 30 * Lib.vadDistFac;

    /// <summary>The first swoop ends at the height of its node.</summary>
    public bool nodeControlled = true;

    /// <summary>How far back it goes at once, as written, and its progress on a way in a tick.</summary>
    public float stopEach = 225, moveSpeed = 0.08f, initialTimer = 4;

    bool isPausing;
    float timer, prog, lastY, nextY, sineSweep, sineSweep2;
    Vector3 sineSweepAddVec;

    /// <summary>The side from which it comes.</summary>
    int movDir;

    protected override void OnStarted()
    {
        timer = initialTimer;
        movDir = owner.position.Y > entCenter.position.Y ? 1 : -1;
        (float near, float far) = movDir > 0 ? (view.BorderTop, view.BorderBottom) : (view.BorderBottom, view.BorderTop);
        lastY = near + FromEdge * movDir;
        nextY = nodeControlled && Node(0, isOptional: true) is { } node ? node.Y : far + FromEdge * movDir;
        owner.position = owner.position with { Y = lastY };
        owner.eulerAngles = new Vector3(0, 270, 0);
    }

    protected override void OnFrame()
    {
        owner.position -= sineSweepAddVec;
        bool mayAct = Clock.CountDown(ref timer);
        if (mayAct && isPausing) Decide();
        else if (mayAct) Swoop();
        sineSweepAddVec = new Vector3(WeaveX * Clock.Swing(ref sineSweep2, 18), WeaveY * Clock.Swing(ref sineSweep, 9), 0);
        owner.position += sineSweepAddVec;
    }

    void Swoop()
    {
        bool isThere = Clock.Advance(ref prog, moveSpeed);
        owner.position = owner.position with { Y = Mathfx.Sinerp(lastY, nextY, prog) };
        float roll = Mathfx.Coserp(0, -180, prog) * MathF.PI / 180;
        owner.eulerAngles = owner.eulerAngles with { Z = MathF.Sin(roll) * Bank * movDir };
        if (isThere) (isPausing, timer, prog) = (true, Pause, 0);
    }

    void Decide()
    {
        lastY = nextY;
        nextY += stopEach * Lib.vadDistFac * movDir;
        if (nextY > view.BorderBottom && nextY < view.BorderTop && !Difficulty.isEasy) Fire();
        (isPausing, timer) = (false, Pause);
    }
}
