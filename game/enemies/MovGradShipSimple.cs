namespace Shardwake;

/// <summary>Turns to the first node of its group and flies on past it, ever faster.</summary>
public sealed class MovGradShipSimple : EnemyBehaviour
{
    public float baseSpeed = 10, speedFactor = 0.1f;

    float currentSpeed = 3.5f;

    protected override void OnStarted()
    {
        if (Node(0) is { } goal) owner.LookAt(goal);
    }

    protected override void OnFrame()
    {
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, speedFactor);
        MoveForward(currentSpeed);
    }
}
