namespace Shardwake;

/// <summary>Flies straight on, ever faster, and may fire once.</summary>
public sealed class MovGradshipDefault : EnemyBehaviour
{
    public float baseSpeed = 45, speedFactor = 0.05f;
    public float idleUntilShooting = 15;

    float currentSpeed = 0.35f;

    protected override void OnFrame()
    {
        FireOnce(ref idleUntilShooting);
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }
}
