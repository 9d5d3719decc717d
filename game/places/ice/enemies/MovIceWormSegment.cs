namespace Shardwake;

/// <summary>A link of a worm: it keeps its distance behind the one before it and drifts to its height, so the body ripples.</summary>
public sealed class MovIceWormSegment : Component
{
    const float Nearest = 60 * Lib.vadDistFac, Furthest = 85 * Lib.vadDistFac, Pull = 3.5f * Lib.vadDistOverTimeFac * Lib.vadTimeFac;

    /// <summary>The link before it, or the head.</summary>
    [Needed] public SceneObject transMyParent = null!;

    protected override void OnFrame()
    {
        if (Time.delta == 0) return;
        var front = transMyParent.position;
        var target = (owner.position + front) / 2;
        target.X = Math.Clamp(target.X, front.X - Furthest, front.X - Nearest);
        owner.position = Vector3.Lerp(owner.position, target, MathF.Min(1, Pull * Time.delta));
        owner.LookAt(front);
    }
}
