namespace Shardwake;

/// <summary>Shoots past in a straight line to its place at the group's destination, ever faster.</summary>
public sealed class MovStormChaserStraight : EnemyBehaviour
{
    public float baseSpeed = 80, currentSpeed = 10;

    protected override void OnStarted()
    {
        var currentTarget = Node(0, isOptional: spawnerScript == null) ?? owner.position - new Vector3(20, 0, 0);
        if (spawnerScript is { spawnAmount: > 1 } group) currentTarget += group.spawnDistance * serialNumber;
        owner.LookAt(currentTarget);
    }

    protected override void OnFrame()
    {
        MoveForward(currentSpeed);
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, 0.2f);
    }
}
