namespace Shardwake;

/// <summary>The tail of one leap. It goes when its last piece has landed, or bursts piece by piece when the head is gone.</summary>
public sealed class MovFlemSnekTailManager : Component
{
    [Needed] public MovFlemSnekSegment[] goTailParts = null!;

    /// <summary>Written by the head.</summary>
    public MovFlemSnek? movFlemSnekParent;
    public FlemSnekArc arc;

    public bool doKill { get; private set; }

    protected override void OnFrame()
    {
        doKill |= movFlemSnekParent is not { alive: true };
        if (goTailParts.All(part => part.isOver)) Pool.Despawn(owner);
    }
}
