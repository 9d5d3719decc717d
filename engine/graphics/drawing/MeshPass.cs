using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Gathers meshes and draws those that look alike together.</summary>
sealed class MeshPass(GL gl, PictureStore pictures) : IDisposable
{
    readonly Shader shader = new(gl, "mesh");
    readonly StreamBuffer stream = new(gl, 1 << 20);
    readonly CardMemory<Mesh, CardMesh> meshes = new(mesh => new CardMesh(gl, mesh), mesh => mesh.Dispose());
    readonly List<MeshBatch> waiting = [];

    public int drawCalls { get; private set; }

    public void Begin()
    {
        drawCalls = 0;
        meshes.Sweep();
    }

    public void Add(MeshRenderer renderer, in Matrix4x4 place, ulong lamps)
    {
        var batch = meshes.Get(renderer.mesh).Batch(renderer.surface, place.GetDeterminant() < 0);
        if (batch.isEmpty) waiting.Add(batch);
        batch.Add(renderer, place, lamps);
    }

    /// <summary>Draws what has been added.</summary>
    public void Flush()
    {
        if (waiting.Count == 0) return;
        shader.Use();
        foreach (var batch in waiting)
        {
            Apply(batch.surface, batch.isMirrored);
            batch.mesh.Draw(stream.Write(batch.span), batch.span.Length);
            batch.Clear();
            drawCalls++;
        }
        waiting.Clear();
    }

    public void Dispose()
    {
        meshes.Dispose();
        stream.Dispose();
        shader.Dispose();
    }

    void Apply(Surface surface, bool isMirrored)
    {
        shader.Set("look", new Vector4(surface.isLit ? 1 : 0, surface.isFogged ? 1 : 0, surface.picture == null ? 0 : 1, surface.pictureSize));
        shader.Set("added", surface.blend == Blend.Additive ? 1f : 0);
        shader.Set("covers", surface.blend == Blend.Solid ? 1f : 0);
        if (surface.picture != null) pictures.Bind(surface.picture);
        if (surface.isTwoSided) gl.Disable(EnableCap.CullFace);
        else gl.Enable(EnableCap.CullFace);
        gl.FrontFace(isMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
    }
}
