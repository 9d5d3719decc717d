namespace Shardwake.Engine;

/// <summary>A corner of a triangle. Glow is how much of its colour shines by itself; over 1 it blooms.</summary>
public readonly record struct Vertex(Vector3 position, Vector3 normal, Color color, float glow);

/// <summary>Triangles, clockwise from the front. Plain data: it needs no window.</summary>
public sealed class Mesh
{
    public readonly string name;
    public readonly Vertex[] vertices;
    public readonly int[] indices;
    public readonly Bounds bounds;

    /// <summary>The indices from here on can be left out of coarse pictures.</summary>
    public int detailsFrom { get; init; }

    public Mesh(string name, Vertex[] vertices, int[] indices)
    {
        this.name = name;
        this.vertices = vertices;
        this.indices = indices;
        detailsFrom = indices.Length;
        if (vertices.Length == 0) return;
        Vector3 min = vertices[0].position, max = min;
        foreach (var vertex in vertices)
        {
            min = Vector3.Min(min, vertex.position);
            max = Vector3.Max(max, vertex.position);
        }
        bounds = Bounds.Between(min, max);
    }
}
