namespace Shardwake;

/// <summary>Lays a curve from the enemy through its group's nodes, and sends a walker along it. Without nodes the walker rests.</summary>
public sealed class Enm_CreateBezierSpline : Component
{
    [Needed] public Enm_HP_Manager hpManager = null!;
    [Needed] public SplineWalker bezierWalker = null!;

    /// <summary>Each member flies a curve of its own, as far from the others as it started.</summary>
    public bool moveRel;

    /// <summary>The curve travels with the camera.</summary>
    public bool childToEntCenter = true;

    protected override void OnCreated() => bezierWalker.enabled = false;

    protected override void OnStarted()
    {
        if (hpManager.parentSpawnerScript is not { targetNodes.Length: > 0 } group) return;
        Vector3 start = owner.position, from = group.owner.position, origin = moveRel ? start : from;
        Vector3[] points = [start, .. group.targetNodes.Select(node => (origin + node.position - from) with { Z = origin.Z })];
        if (childToEntCenter)
        {
            var space = view.linkedEntCenter!;
            bezierWalker.space = space;
            points = [.. points.Select(space.ToLocal)];
        }
        bezierWalker.Restart(new Spline(points), bezierWalker.speed);
        bezierWalker.enabled = true;
    }
}
