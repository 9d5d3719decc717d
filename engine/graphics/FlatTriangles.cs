namespace Shardwake.Engine;

/// <summary>
/// Gathers triangles of one look each. The look is that of the last corner; the other two only say where the triangle
/// is, so that neighbours share them.
/// </summary>
sealed class FlatTriangles
{
    /// <param name="hasLook">Some triangle ends here.</param>
    /// <param name="next">Another one in the same place, or -1.</param>
    readonly record struct Corner(Vertex vertex, bool hasLook, int next);

    readonly List<Corner> corners = [];
    readonly List<int> order = [];
    readonly Dictionary<Vector3, int> places = [];

    public int[] indices => [.. order];
    public Vertex[] vertices => [.. corners.Select(corner => corner.vertex)];

    public void Add(params ReadOnlySpan<Vertex> triangle)
    {
        // best ends where another with this look does, else where none does yet
        int last = 0, corner = -1;
        for (int i = 0; i < 6 && corner < 0; i++) corner = Find(triangle[last = i % 3], hasLook: i < 3);
        if (corner < 0) corner = New(triangle[last]);
        corners[corner] = corners[corner] with { vertex = triangle[last], hasLook = true };
        // turned, not mirrored: the same side stays in front
        order.AddRange([Any(triangle[(last + 1) % 3]), Any(triangle[(last + 2) % 3]), corner]);
    }

    int Find(in Vertex vertex, bool hasLook)
    {
        int at = places.GetValueOrDefault(vertex.position, -1);
        while (at >= 0 && (corners[at].hasLook != hasLook || hasLook && corners[at].vertex != vertex)) at = corners[at].next;
        return at;
    }

    int Any(in Vertex vertex) => places.TryGetValue(vertex.position, out int at) ? at : New(vertex);

    int New(in Vertex vertex)
    {
        corners.Add(new Corner(vertex, false, places.GetValueOrDefault(vertex.position, -1)));
        return places[vertex.position] = corners.Count - 1;
    }
}
