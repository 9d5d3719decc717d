namespace Shardwake.Engine;

/// <summary>Stands along its object's y axis; the height includes both caps.</summary>
public sealed class CapsuleCollider(float radius, float height) : Collider
{
    public float radius { get; set { field = value; resized = true; } } = radius;
    public float height { get; set { field = value; resized = true; } } = height;

    private protected override void Size(Vector3 scale)
    {
        shape.radius = radius * MathF.Max(scale.X, scale.Z);
        shape.half = new Vector3(0, MathF.Max(0, height / 2 * scale.Y - shape.radius), 0);
    }
}
