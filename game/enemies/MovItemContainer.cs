namespace Shardwake;

/// <summary>Carries an item from node to node and waits at the last one. Without nodes it flies straight on.</summary>
public sealed class MovItemContainer : EnemyBehaviour
{
    const float NearEnough = 1;

    /// <summary>Units a second.</summary>
    public float currentSpeed = 2.136f, baseSpeed = 6.675f;
    public float speedFactor = 0.1f, rotationSpeed = 0.15f;

    int currentTargetNode;
    bool endOfPathReached;

    protected override void OnStarted()
    {
        if (Node(0, isOptional: true) is { } first) owner.LookAt(first);
    }

    protected override void OnFrame()
    {
        if (Node(currentTargetNode, isOptional: true) is { } node) HeadFor(node);
        if (endOfPathReached) return;
        currentSpeed += (baseSpeed - currentSpeed) * speedFactor * Time.delta;
        owner.position += owner.forward * (currentSpeed * Time.delta);
    }

    void HeadFor(Vector3 node)
    {
        TurnTowards(node, rotationSpeed);
        if (Vector3.Distance(node, owner.position) >= NearEnough) return;
        endOfPathReached = currentTargetNode == targetNodes.Length - 1;
        if (!endOfPathReached) currentTargetNode++;
    }
}
