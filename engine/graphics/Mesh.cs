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

    /// <summary>Every triangle has the look of its last corner. Other meshes blend those of all three.</summary>
    public bool isFlat { get; init; }

    /// <summary>Stands in for this one where it is seen smaller than so many pixels.</summary>
    public Mesh? coarse { get; init; }
    public float leastSize { get; init; }

    public Mesh(string name, Vertex[] vertices, int[] indices)
    {
        this.name = name;
        this.vertices = vertices;
        this.indices = indices;
        if (vertices.Length == 0) return;
        Vector3 min = vertices[0].position, max = min;
        foreach (var vertex in vertices)
        {
            min = Vector3.Min(min, vertex.position);
            max = Vector3.Max(max, vertex.position);
        }
        bounds = Bounds.Between(min, max);
    }

    /// <summary>The same with another to stand in for it.</summary>
    public Mesh With(Mesh coarse, float leastSize) => new(name, vertices, indices) { isFlat = isFlat, coarse = coarse, leastSize = leastSize };

    /// <summary>The one to draw where this one is seen so many pixels large.</summary>
    internal Mesh For(float size) => coarse != null && size < leastSize ? coarse.For(size) : this;
}
