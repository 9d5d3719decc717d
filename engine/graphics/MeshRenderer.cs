namespace Shardwake.Engine;

public sealed class MeshRenderer(Mesh mesh) : Renderer
{
    public Mesh mesh = mesh;

    /// <summary>The form that the last picture had of it, finer or coarser.</summary>
    internal Mesh? drawn;

    public override Bounds bounds => mesh.bounds.Transform(owner.worldMatrix);
    internal override Vector3 middle => owner.ToWorld(mesh.bounds.center);
}
