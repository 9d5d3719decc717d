/*
 * Holds one mesh in GL buffers and draws many instances of it with one call. The constructor
 * uploads vertices and indices and sets up the attributes that advance per vertex. Draw points the
 * remaining attributes at MeshInstance data in a buffer that the caller has bound. Batch hands out
 * the lists in which those instances are gathered, one per surface and mirroring.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>A mesh in the memory of the graphics card.</summary>
sealed unsafe class CardMesh : IDisposable
{
    readonly GL gl;
    readonly uint array, vertices, indices;
    readonly List<MeshBatch> batches = [];

    public readonly bool isFlat;
    public readonly int triangles;

    public CardMesh(GL gl, Mesh mesh)
    {
        this.gl = gl;
        triangles = mesh.indices.Length / 3;
        isFlat = mesh.isFlat;
        array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        vertices = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, mesh.vertices, BufferUsageARB.StaticDraw);
        indices = gl.GenBuffer();
        // The vertex array remembers this binding, so it has to be bound before the index buffer
        // is.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, mesh.indices, BufferUsageARB.StaticDraw);
        Floats(0, 3, nameof(Vertex.position));
        Floats(1, 3, nameof(Vertex.normal));
        Floats(2, 4, nameof(Vertex.color));
        Floats(3, 1, nameof(Vertex.glow));
        // Places 4 to 10 advance once per instance; their pointers are only set in Draw.
        for (uint place = 4; place <= 10; place++)
        {
            gl.EnableVertexAttribArray(place);
            gl.VertexAttribDivisor(place, 1);
        }
    }

    /// <summary>The batch for objects of this surface.</summary>
    public MeshBatch Batch(Surface surface, bool isMirrored)
    {
        // Compares by reference because Surface is a record, whose == would compare contents.
        foreach (var batch in batches)
            if (ReferenceEquals(batch.surface, surface) && batch.isMirrored == isMirrored) return batch;
        batches.Add(new MeshBatch(this, surface, isMirrored));
        return batches[^1];
    }

    /// <summary>The instances are in the bound buffer, beginning there.</summary>
    public void Draw(int instancesAt, int instanceCount)
    {
        gl.BindVertexArray(array);
        uint size = (uint)sizeof(MeshInstance);
        // Five vectors of 16 bytes fill offsets 0 to 79: three matrix rows, tint and emission. A
        // change to MeshInstance must be followed here.
        for (uint i = 0; i < 5; i++)
            gl.VertexAttribPointer(4 + i, 4, VertexAttribPointerType.Float, false, size, (void*)(instancesAt + i * 16));
        gl.VertexAttribPointer(9, 2, VertexAttribPointerType.Float, false, size, (void*)(instancesAt + 80));
        gl.VertexAttribIPointer(10, 2, VertexAttribIType.UnsignedInt, size, (void*)(instancesAt + 88));
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)triangles * 3, DrawElementsType.UnsignedInt, null, (uint)instanceCount);
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(vertices);
        gl.DeleteBuffer(indices);
    }

    /// <summary>
    /// Looks up the compiler's backing field, so each name must belong to an auto-property of
    /// Vertex.
    /// </summary>
    void Floats(uint place, int size, string field)
    {
        gl.EnableVertexAttribArray(place);
        gl.VertexAttribPointer(place, size, VertexAttribPointerType.Float, false, (uint)sizeof(Vertex),
            (void*)Marshal.OffsetOf<Vertex>($"<{field}>k__BackingField"));
    }
}
