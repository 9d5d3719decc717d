/*
 * Tests boxes against six planes taken from a view and projection matrix. A box fails only when it
 * lies wholly behind one plane, so one near a corner may pass unseen.
 */
namespace Shardwake.Engine;

/// <summary>The part of the world that a camera sees.</summary>
public readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 m)
    {
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42);
        // Near is z alone, since depth in clip space starts at 0.
        Vector4 z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        (left, right, bottom, top, near, far) = (w + x, w - x, w + y, w - y, z, w - z);
    }

    public bool Sees(in Bounds box) =>
        Reaches(left, box) && Reaches(right, box) && Reaches(bottom, box) && Reaches(top, box)
        && Reaches(near, box) && Reaches(far, box);

    static bool Reaches(Vector4 plane, in Bounds box)
    {
        var normal = new Vector3(plane.X, plane.Y, plane.Z);
        return Vector3.Dot(normal, box.center) + Vector3.Dot(Vector3.Abs(normal), box.extents) + plane.W >= 0;
    }
}
