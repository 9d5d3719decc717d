namespace Shardwake.Engine;

/// <summary>A box along the axes of the world.</summary>
public readonly record struct Bounds(Vector3 center, Vector3 extents)
{
    public Vector3 min => center - extents;
    public Vector3 max => center + extents;
    public Vector3 size => extents * 2;

    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    public Bounds Grow(Bounds other) => Between(Vector3.Min(min, other.min), Vector3.Max(max, other.max));

    /// <summary>The box around this one after a move, turn and stretch.</summary>
    public Bounds Transform(in Matrix4x4 m)
    {
        var e = extents;
        return new Bounds(Vector3.Transform(center, m), new Vector3(
            MathF.Abs(m.M11) * e.X + MathF.Abs(m.M21) * e.Y + MathF.Abs(m.M31) * e.Z,
            MathF.Abs(m.M12) * e.X + MathF.Abs(m.M22) * e.Y + MathF.Abs(m.M32) * e.Z,
            MathF.Abs(m.M13) * e.X + MathF.Abs(m.M23) * e.Y + MathF.Abs(m.M33) * e.Z));
    }
}
