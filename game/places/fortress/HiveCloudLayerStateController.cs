namespace Shardwake;

/// <summary>Lets the clouds sink when the rail wakes it.</summary>
public sealed class HiveCloudLayerStateController : Component
{
    [Needed] public HiveCloudLayer cloudLayer = null!;

    protected override void OnEnabled() => cloudLayer.cloudLayerStatus = -1;
}
