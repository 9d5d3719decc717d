namespace Shardwake;

/// <summary>Ends the fall's streaks of light when the rail wakes it.</summary>
public sealed class HiveWormholeController : Component
{
    [Needed] public HiveWormhole wormhole = null!;

    protected override void OnEnabled() => wormhole.fxWormholeStatus = -1;
}
