namespace Shardwake.Engine;

public sealed class MeshRenderer(Mesh mesh) : Renderer
{
    public Mesh mesh = mesh;

    public override Bounds bounds => mesh.bounds.Transform(owner.worldMatrix);
    internal override Vector3 middle => owner.ToWorld(mesh.bounds.center);
}
