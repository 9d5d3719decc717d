using static Shardwake.Clock;

namespace Shardwake;

/// <summary>Rides the curve through its group's nodes, ever faster. From medium on, every second one fires once.</summary>
public sealed class MovSplineGradship : EnemyBehaviour
{
    public const string Idle = "01_SplineGradShip_Idle";

    [Needed] public SplineWalker bezierWalker = null!;
    [Needed] public Animator anim = null!;
    public float nTargetSpeed = 50, nSpeedFactor = 0.015f;

    /// <summary>Ticks on the screen before its shot.</summary>
    public float idleUntilShooting = 15;

    float currentSpeed = 0.1f, nProg, timer;
    bool hasShot;

    protected override void OnStarted()
    {
        timer = idleUntilShooting;
        anim.Play(Idle, (serialNumber + 1f) / groupSize);
    }

    protected override void OnFrame()
    {
        if (isInside && !hasShot && CountDown(ref timer)) Shoot();
        currentSpeed = Mathfx.Coserp(currentSpeed, nTargetSpeed, nProg);
        nProg += nSpeedFactor * ticks;
        if (bezierWalker.enabled) bezierWalker.speed = currentSpeed * Lib.vadDistOverTimeFac;
        else MoveForward(currentSpeed);
    }

    void Shoot()
    {
        hasShot = true;
        if (serialNumber % 2 == 0 && difficulty > 1) Fire();
    }
}
