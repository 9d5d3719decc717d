namespace Shardwake;

/// <summary>An armed transport: it comes in fast and goes on at its own pace.</summary>
public sealed class MovMCCV : EnemyBehaviour
{
    public float baseSpeed = 15, currentSpeed = 25, speedFactor = 0.05f;

    protected override void OnFrame()
    {
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }
}
