namespace Shardwake.Engine;

/// <summary>A shape that others can touch. It moves, turns and scales with its object; at size 0 it touches nothing.</summary>
public abstract class Collider : Component
{
    /// <summary>Triggers report, solid ones also push bodies apart.</summary>
    public bool isTrigger;

    /// <summary>Where its middle is, in the object's own space.</summary>
    public Vector3 center;

    /// <summary>The body that carries it: on its object or the nearest parent.</summary>
    public Body? body { get; internal set; }

    public abstract Bounds bounds { get; }
}

public sealed class SphereCollider(float radius = 0.5f) : Collider
{
    public float radius = radius;

    public override Bounds bounds => new(owner.ToWorld(center), new Vector3(radius));
}

public sealed class BoxCollider(Vector3 size) : Collider
{
    public BoxCollider(float x, float y, float z) : this(new Vector3(x, y, z)) { }

    public Vector3 size = size;

    public override Bounds bounds => new(owner.ToWorld(center), size / 2);
}

/// <summary>Stands along its object's y axis; the height includes both caps.</summary>
public sealed class CapsuleCollider(float radius, float height) : Collider
{
    public float radius = radius, height = height;

    public override Bounds bounds => new(owner.ToWorld(center), new Vector3(radius, height / 2, radius));
}

/// <summary>The triangles of a mesh, hollow: for scenery that stands still or is moved by code.</summary>
public sealed class MeshCollider(Mesh mesh) : Collider
{
    public Mesh mesh = mesh;

    public override Bounds bounds => mesh.bounds.Transform(owner.worldMatrix);
}
