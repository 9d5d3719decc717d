/*
 * Answers touches, overlaps and rays against the triangles of a mesh. Each question goes through
 * Near, which takes a world box into the mesh's own space and lets a tree pick candidates; Place
 * then brings each one into the world, where the exact test runs. Meshes on one thread share the
 * list of candidates, so a result must be used up before the next call of Near.
 */
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Shardwake.Engine;

/// <summary>The triangles of a mesh, hollow and hit from their front: for scenery. Two of them never touch.</summary>
public sealed class MeshCollider(Mesh mesh) : Collider
{
    /// <summary>Lets no ray slip through between two triangles.</summary>
    const float Seam = 1e-4f;

    [ThreadStatic] static List<IDynamicTreeProxy>? found;

    public Mesh mesh { get; set { field = value; resized = true; } } = mesh;

    protected internal override void OnEnabled()
    {
        // sorting takes a while, better now than at the first touch
        Triangles.Of(mesh);
        base.OnEnabled();
    }

    /// <summary>
    /// Nothing to scale here: Place puts each corner through the world matrix, scale included.
    /// </summary>
    private protected override void Size(Vector3 scale) { }

    /// <summary>
    /// Near needs the inverse of the matrix, so an object squashed flat counts as empty.
    /// </summary>
    internal override bool isEmpty => mesh.indices.Length == 0 || !Matrix4x4.Invert(owner.worldMatrix, out _);

    internal override Bounds Box() => mesh.bounds.Transform(Matrix4x4.CreateTranslation(center) * owner.worldMatrix);

    /// <summary>The deepest of the triangles counts.</summary>
    internal override bool Touches(in Shape other, bool flat, out Touch touch)
    {
        touch = default;
        bool any = false;
        var box = other.Box();
        // Also spans where the other shape was before its travel, so that a triangle crossed
        // within the step is a candidate.
        box = box.Grow(box with { center = box.center - other.travel });
        foreach (var triangle in Near(box))
        {
            var at = Place((Triangle)triangle);
            if (at.PassesBy(box) || !at.Touches(other, flat, out var one)) continue;
            if (any && one.escape.LengthSquared() <= touch.escape.LengthSquared()) continue;
            any = true;
            touch = one;
        }
        return any;
    }

    internal override bool Overlaps(in Shape other)
    {
        foreach (var triangle in Near(other.Box()))
            if (Place((Triangle)triangle).Overlaps(other)) return true;
        return false;
    }

    internal override bool Ray(Vector3 origin, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        distance = length;
        normal = default;
        bool any = false;
        var end = origin + direction * length;
        foreach (var triangle in Near(Bounds.Between(Vector3.Min(origin, end), Vector3.Max(origin, end))))
        {
            var at = Place((Triangle)triangle);
            var side = Vector3.Cross(at.second, at.third);
            float against = Vector3.Dot(side, direction);
            // Seen from behind or edge on; leaving here also keeps a zero out of the division
            // below.
            if (against >= 0) continue;
            // With side (0, 0, 1), a triangle at z = 0 and a ray from z = 5 along -z, against is
            // -1 and reach is -5 / -1 = 5.
            float reach = Vector3.Dot(at.place - origin, side) / against;
            if (reach < 0 || reach > distance) continue;
            var inside = origin + direction * reach - at.place;
            if (!at.IsInside(inside, Seam)) continue;
            any = true;
            distance = reach;
            normal = Vector3.Normalize(side);
        }
        return any;
    }

    List<IDynamicTreeProxy> Near(Bounds box)
    {
        found ??= [];
        found.Clear();
        if (!Matrix4x4.Invert(owner.worldMatrix, out var inverse)) return found;
        box = box.Transform(inverse);
        // Place adds the center to each corner, so here it comes off the box.
        Triangles.Of(mesh).Query(found, new JBoundingBox(box.min - center, box.max - center));
        return found;
    }

    Shape Place(Triangle triangle)
    {
        var m = owner.worldMatrix;
        var first = Vector3.Transform(triangle.a + center, m);
        return new Shape
        {
            place = first,
            turn = Quaternion.Identity,
            second = Vector3.Transform(triangle.b + center, m) - first,
            third = Vector3.Transform(triangle.c + center, m) - first,
        };
    }
}
