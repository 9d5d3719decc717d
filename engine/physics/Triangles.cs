/*
 * Turns a mesh's index list into a tree of triangles by their bounding boxes. The first call of Of
 * for a mesh builds its tree, later ones get the same; the weak table doesn't keep the mesh alive.
 */
using System.Runtime.CompilerServices;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Shardwake.Engine;

sealed class Triangle(Vector3 a, Vector3 b, Vector3 c) : IDynamicTreeProxy
{
    public readonly Vector3 a = a, b = b, c = c;

    public int SetIndex { get; set; } = -1;
    public int NodePtr { get; set; }
    public JVector Velocity => default;
    public JBoundingBox WorldBoundingBox => new(Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
}

/// <summary>The triangles of each mesh that something collides with, sorted once to find the near ones fast.</summary>
static class Triangles
{
    static readonly ConditionalWeakTable<Mesh, DynamicTree> trees = [];

    public static DynamicTree Of(Mesh mesh) => trees.GetValue(mesh, Build);

    static DynamicTree Build(Mesh mesh)
    {
        var tree = new DynamicTree((_, _) => false);
        // Three indices make a triangle, and an incomplete rest is left out: of 7 indices, the
        // last is ignored.
        for (int i = 0; i + 2 < mesh.indices.Length; i += 3)
        {
            tree.AddProxy(new Triangle(
                mesh.vertices[mesh.indices[i]].position,
                mesh.vertices[mesh.indices[i + 1]].position,
                mesh.vertices[mesh.indices[i + 2]].position), false);
        }
        return tree;
    }
}
