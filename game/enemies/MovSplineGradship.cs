/*
 * Feeds a rising speed to the spline walker while that is enabled, and otherwise flies straight on
 * at it.
 */
namespace Shardwake;

/// <summary>Rides the curve through its group's nodes, ever faster, and may fire once.</summary>
public sealed class MovSplineGradship : EnemyBehaviour
{
    public const string Idle = "01_SplineGradShip_Idle";

    [Needed] public SplineWalker bezierWalker = null!;
    [Needed] public Animator anim = null!;
    public float nTargetSpeed = 50, nSpeedFactor = 0.015f;
    public float idleUntilShooting = 15;

    float currentSpeed = 0.1f, nProg;

    /// <summary>
    /// Spreads the group over the idle animation: number 0 of 4 starts at 0.25.
    /// </summary>
    protected override void OnStarted() => anim.Play(Idle, (serialNumber + 1f) / groupSize);

    protected override void OnFrame()
    {
        FireOnce(ref idleUntilShooting);
        // Each result is the next start, so the gain compounds; nProg is still 0 in the first
        // frame.
        currentSpeed = Mathfx.Coserp(currentSpeed, nTargetSpeed, nProg);
        nProg += nSpeedFactor * Clock.ticks;
        if (bezierWalker.enabled) bezierWalker.speed = currentSpeed * Lib.vadDistOverTimeFac;
        else MoveForward(currentSpeed);
    }
}
