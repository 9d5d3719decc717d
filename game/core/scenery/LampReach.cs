namespace Shardwake;

/// <summary>The light reaches as far as its mark is large.</summary>
public sealed class LampReach : Component
{
    protected override void OnStarted() => owner.Get<PointLight>()!.range = owner.Get<MeshRenderer>()!.bounds.extents.X;
}
