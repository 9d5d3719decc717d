/*
 * Wraps points in a convex skin that grows point by point. FirstCorners picks a first tetrahedron;
 * each point then removes the faces it lies above and is joined to the rim of the hole. The
 * finished triangles go to Add, and Close ends the part.
 */
namespace Shardwake.Engine;

public sealed partial class MeshBuilder
{
    /// <summary>The tightest solid around some points, in any order: wings, cockpits, wedges, crystals.</summary>
    public MeshBuilder Hull(params ReadOnlySpan<Vector3> points)
    {
        int start = faces.Count;
        var corners = FirstCorners(points);
        // Grows with the hull, so that rounding does not lift points off faces they lie on.
        float slack = 1e-5f * Vector3.Distance(points[corners[0]], points[corners[1]]);
        List<(int a, int b, int c)> skin =
        [
            (corners[0], corners[1], corners[2]), (corners[0], corners[2], corners[3]),
            (corners[0], corners[3], corners[1]), (corners[1], corners[3], corners[2]),
        ];
        // The fourth corner must lie below the first face; otherwise all four are turned to face
        // outward.
        if (Height(points, skin[0], corners[3]) > 0)
            for (int i = 0; i < 4; i++) skin[i] = (skin[i].a, skin[i].c, skin[i].b);

        for (int i = 0; i < points.Length; i++)
        {
            var edges = new HashSet<(int from, int to)>();
            // Backwards, because RemoveAt shifts the faces behind.
            for (int f = skin.Count - 1; f >= 0; f--)
            {
                if (Height(points, skin[f], i) <= slack) continue;
                var (a, b, c) = skin[f];
                // Neighbours run through a shared edge in opposite directions, so inner edges
                // cancel and only the rim stays.
                foreach (var (from, to) in (ReadOnlySpan<(int, int)>)[(a, b), (b, c), (c, a)])
                    if (!edges.Remove((to, from))) edges.Add((from, to));
                skin.RemoveAt(f);
            }
            // Keeping the edge's direction keeps the new face outward. A point inside removed
            // nothing, so adds nothing.
            foreach (var (from, to) in edges) skin.Add((from, to, i));
        }
        foreach (var (a, b, c) in skin) Add(points[a], points[b], points[c]);
        return Close(start);
    }

    /// <summary>Four points that lie far apart and not in a plane.</summary>
    static int[] FirstCorners(ReadOnlySpan<Vector3> points)
    {
        var best = new int[4];
        for (int corner = 1; corner < 4; corner++)
        {
            float furthest = 0;
            for (int i = 0; i < points.Length; i++)
            {
                Vector3 p = points[i] - points[0], u = points[best[1]] - points[0], v = points[best[2]] - points[0];
                // Furthest from the first point, then from the line, then from the plane.
                float size = corner == 1 ? p.Length() : corner == 2 ? Vector3.Cross(p, u).Length() : MathF.Abs(Vector3.Dot(p, Vector3.Cross(u, v)));
                if (size <= furthest) continue;
                furthest = size;
                best[corner] = i;
            }
            if (furthest < 1e-12f) throw new ArgumentException("All points of this hull lie in one plane.");
        }
        return best;
    }

    /// <summary>
    /// Signed, positive on the outer side; a face without area gives 0 and so is never removed.
    /// </summary>
    static float Height(ReadOnlySpan<Vector3> points, (int a, int b, int c) face, int point)
    {
        var normal = Vector3.Cross(points[face.b] - points[face.a], points[face.c] - points[face.a]);
        float length = normal.Length();
        return length < 1e-12f ? 0 : Vector3.Dot(points[point] - points[face.a], normal) / length;
    }
}
