using static Shardwake.Clock;

namespace Shardwake;

/// <summary>Flies straight on, ever faster. From medium on, every second one of a group fires once.</summary>
public sealed class MovGradshipDefault : EnemyBehaviour
{
    public float baseSpeed = 45, speedFactor = 0.05f;

    /// <summary>Ticks on the screen before its shot.</summary>
    public float idleUntilShooting = 15;

    float currentSpeed = 0.35f, timer;
    bool hasShot;

    protected override void OnStarted() => timer = idleUntilShooting;

    protected override void OnFrame()
    {
        if (isInside && !hasShot && CountDown(ref timer)) Shoot();
        currentSpeed = Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }

    void Shoot()
    {
        hasShot = true;
        if (serialNumber % 2 == 0 && difficulty > 1) Fire();
    }
}
