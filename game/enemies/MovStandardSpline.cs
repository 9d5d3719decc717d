namespace Shardwake;

/// <summary>One ride along its group's curve, one after the other.</summary>
public sealed class MovStandardSpline : EnemyBehaviour
{
    [Needed] public SplineWalker bezierWalker = null!;
    public float seconds = 4.8f;

    protected override void OnStarted()
    {
        bezierWalker.duration = seconds;
        bezierWalker.end = 0.99f;
        bezierWalker.delay = 0.2f * serialNumber;
        bezierWalker.easesOut = true;
    }
}
