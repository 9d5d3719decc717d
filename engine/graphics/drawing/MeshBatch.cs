/*
 * Collects the per-object data of things that share mesh, surface and mirroring, in the layout
 * that CardMesh.Draw describes to GL. Add appends one object, span exposes what was gathered, and
 * Clear starts over.
 */
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>One object among those that share a mesh; the same layout as in mesh.glsl.</summary>
[StructLayout(LayoutKind.Sequential)]
struct MeshInstance
{
    public Vector4 rowX, rowY, rowZ;
    public Color tint, emission;
    public Vector2 offset;
    public ulong lamps;
}

/// <summary>Objects that look alike and are drawn in one go.</summary>
sealed class MeshBatch(CardMesh mesh, Surface surface, bool isMirrored)
{
    MeshInstance[] instances = new MeshInstance[4];
    int count;

    public readonly CardMesh mesh = mesh;
    public readonly Surface surface = surface;
    public readonly bool isMirrored = isMirrored;

    public bool isEmpty => count == 0;
    /// <summary>
    /// A view of the live array: take it after the last Add, which may move to a larger one.
    /// </summary>
    public ReadOnlySpan<MeshInstance> span => instances.AsSpan(0, count);

    public void Add(Renderer renderer, in Matrix4x4 m, ulong lamps)
    {
        if (count == instances.Length) Array.Resize(ref instances, count * 2);
        ref var made = ref instances[count++];
        // Turns the matrix on its side: each row holds one output axis with its translation in w.
        // The fourth column is dropped.
        made.rowX = new Vector4(m.M11, m.M21, m.M31, m.M41);
        made.rowY = new Vector4(m.M12, m.M22, m.M32, m.M42);
        made.rowZ = new Vector4(m.M13, m.M23, m.M33, m.M43);
        made.tint = renderer.color;
        made.emission = renderer.emission;
        made.offset = renderer.pictureOffset;
        made.lamps = lamps;
    }

    /// <summary>
    /// Keeps the array, so later pictures reuse its room.
    /// </summary>
    public void Clear() => count = 0;
}
