namespace Shardwake;

/// <summary>Hits follow a model that changes its shape.</summary>
public sealed class MeshColliderRefresh : Component
{
    [Needed] public MeshCollider meshColl = null!;
    [Needed] public MeshRenderer model = null!;

    protected override void OnFrame()
    {
        if (meshColl.mesh != model.mesh) meshColl.mesh = model.mesh;
    }
}
