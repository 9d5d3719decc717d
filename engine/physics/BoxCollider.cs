/*
 * Shapes a collider as a box from half its size, signs dropped, times the object's scale.
 */
namespace Shardwake.Engine;

public sealed class BoxCollider(Vector3 size) : Collider
{
    public BoxCollider(float x, float y, float z) : this(new Vector3(x, y, z)) { }

    public Vector3 size { get; set { field = value; resized = true; } } = size;

    private protected override void Size(Vector3 scale) => shape.half = Vector3.Abs(size) / 2 * scale;
}
