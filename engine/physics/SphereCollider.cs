namespace Shardwake.Engine;

/// <summary>Stays round: its object's longest side counts.</summary>
public sealed class SphereCollider(float radius = 0.5f) : Collider
{
    public float radius { get; set { field = value; resized = true; } } = radius;

    private protected override void Size(Vector3 scale) => shape.radius = radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
}
