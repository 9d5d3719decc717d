namespace Shardwake;

/// <summary>Hangs at the edge for a moment, then shoots past in a straight line to its place at the group's destination.</summary>
public sealed class MovStormChaserStraight : EnemyBehaviour
{
    public float baseSpeed = 80, currentSpeed = 2;

    /// <summary>Ticks in the picture before it darts off.</summary>
    public float idle = 16;

    protected override void OnStarted()
    {
        var currentTarget = Node(0, isOptional: spawnerScript == null) ?? owner.position - new Vector3(20, 0, 0);
        if (spawnerScript is { spawnAmount: > 1 } group) currentTarget += group.spawnDistance * serialNumber;
        owner.LookAt(currentTarget);
    }

    protected override void OnFrame()
    {
        MoveForward(currentSpeed);
        if (isInside && Clock.CountDown(ref idle)) currentSpeed = Clock.Toward(currentSpeed, baseSpeed, 0.2f);
    }
}
