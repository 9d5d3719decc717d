namespace Shardwake;

/// <summary>One swift ride along its group's curve, one after the other.</summary>
public sealed class MovStandardSpline : EnemyBehaviour
{
    [Needed] public SplineWalker bezierWalker = null!;

    protected override void OnStarted()
    {
        bezierWalker.duration = 4;
        bezierWalker.end = 0.99f;
        bezierWalker.delay = 0.2f * serialNumber;
        bezierWalker.easesOut = true;
    }
}
