/*
 * Answers rays and searches by box or shape from the two sorted lists. Ray asks the movers first
 * and gives the scenery only the length up to a hit there, so the nearer one wins; Near and Around
 * collect from both lists through Gather. Both walks stop at the first entry that starts right of
 * the searched box, and Meets sorts out entries cheaply before an exact test.
 */
namespace Shardwake.Engine;

/// <summary>What is where, found by walking along the lists from their left end.</summary>
public sealed partial class PhysicsWorld
{
    internal bool Ray(Vector3 origin, Vector3 direction, float length, int mask, out RayHit hit)
    {
        hit = default;
        // Written as a negation, the check also turns away a length of NaN.
        if (direction.LengthSquared() < 1e-12f || !(length > 0)) return false;
        direction = Vector3.Normalize(direction);
        RayAgainst(movers, origin, direction, length, mask, ref hit);
        RayAgainst(scenery, origin, direction, hit.collider == null ? length : hit.distance, mask, ref hit);
        return hit.collider != null;
    }

    static void RayAgainst(ColliderList list, Vector3 origin, Vector3 direction, float length, int mask, ref RayHit hit)
    {
        var end = origin + direction * length;
        Vector3 min = Vector3.Min(origin, end), max = Vector3.Max(origin, end);
        foreach (ref readonly var entry in list.all)
        {
            if (entry.min.X > max.X) return;
            if (!Meets(entry, min, max, mask) || entry.collider.isTrigger || entry.collider.isEmpty) continue;
            if (!entry.collider.Ray(origin, direction, length, out float distance, out var normal)) continue;
            // Hits at 8 and then at 3 leave 3, and one at 5 after that is out of reach.
            length = distance;
            hit = new RayHit(entry.collider, origin + direction * distance, normal, distance);
        }
    }

    internal IReadOnlyList<Collider> Near(Shape shape, int mask) => Around(shape.Box(), mask, shape) ?? (IReadOnlyList<Collider>)[];

    /// <summary>All whose boxes meet a box, if there are any; with a shape, only those that reach into it.</summary>
    internal List<Collider>? Around(Bounds box, int mask, Shape? shape = null)
    {
        List<Collider>? found = null;
        Gather(movers, box, mask, shape, ref found);
        Gather(scenery, box, mask, shape, ref found);
        return found;
    }

    static void Gather(ColliderList list, Bounds box, int mask, Shape? shape, ref List<Collider>? found)
    {
        Vector3 min = box.min, max = box.max;
        foreach (ref readonly var entry in list.all)
        {
            if (entry.min.X > max.X) return;
            // Without a shape the box alone decides; triggers count in both cases.
            if (!Meets(entry, min, max, mask) || entry.collider.isEmpty || shape is { } exact && !entry.collider.Overlaps(exact)) continue;
            (found ??= []).Add(entry.collider);
        }
    }

    /// <summary>
    /// The caller has already compared the left edge. Layer 3 needs the bit of value 8 in the mask,
    /// and a collider switched off stays listed until the next Update, hence the look at running.
    /// </summary>
    static bool Meets(in ColliderList.Entry entry, Vector3 min, Vector3 max, int mask) =>
        (mask & 1 << entry.layer) != 0 && entry.collider.running
        && entry.max.X >= min.X && entry.min.Y <= max.Y && entry.max.Y >= min.Y && entry.min.Z <= max.Z && entry.max.Z >= min.Z;
}
