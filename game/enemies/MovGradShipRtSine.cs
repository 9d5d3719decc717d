namespace Shardwake;

/// <summary>Flies straight on in a long wave, and fires once it is seen; on easy only every second one does.</summary>
public sealed class MovGradShipRtSine : EnemyBehaviour
{
    const float DegreesPerTick = 12, ClimbPerTick = 0.244f;

    public float baseSpeed = 10, speedFactor = 0.1f;

    float currentSpeed = 1, wave = 90;

    protected override void OnStarted()
    {
        if (!Difficulty.isEasy || serialNumber % 2 == 0) Fire();
    }

    protected override void OnFrame()
    {
        if (isInside) owner.position += new Vector3(0, Clock.Swing(ref wave, DegreesPerTick) * ClimbPerTick * Clock.ticks, 0);
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }
}
