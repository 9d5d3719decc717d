using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Gathers meshes and draws those that look alike together.</summary>
sealed class MeshPass(GL gl, PictureStore pictures) : IDisposable
{
    readonly Shader shader = new(gl, "mesh"), shadowShader = new(gl, "shadow");
    readonly StreamBuffer stream = new(gl, 1 << 20);
    readonly CardMemory<Mesh, CardMesh> meshes = new(mesh => new CardMesh(gl, mesh), mesh => mesh.Dispose());
    readonly List<MeshBatch> waiting = [];

    public int drawCalls { get; private set; }

    public void Begin()
    {
        drawCalls = 0;
        meshes.Sweep();
    }

    public void Add(MeshRenderer renderer, in Matrix4x4 place, ulong lamps, bool hasDetails)
    {
        var batch = meshes.Get(renderer.mesh).Batch(renderer.surface, place.GetDeterminant() < 0, hasDetails);
        if (batch.isEmpty) waiting.Add(batch);
        batch.Add(renderer, place, lamps);
    }

    /// <summary>Draws what has been added.</summary>
    public void Flush()
    {
        if (waiting.Count == 0) return;
        shader.Use();
        shader.Set("shade", 2);
        shader.Set("sky", 3);
        foreach (var batch in waiting)
        {
            Apply(batch.surface);
            Draw(batch);
        }
        waiting.Clear();
    }

    /// <summary>Draws what has been added into the sun's picture.</summary>
    public void FlushShadows()
    {
        shadowShader.Use();
        foreach (var batch in waiting) Draw(batch);
        waiting.Clear();
    }

    public void Dispose()
    {
        meshes.Dispose();
        stream.Dispose();
        shader.Dispose();
        shadowShader.Dispose();
    }

    void Draw(MeshBatch batch)
    {
        if (batch.surface.isTwoSided) gl.Disable(EnableCap.CullFace);
        else gl.Enable(EnableCap.CullFace);
        gl.FrontFace(batch.isMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        batch.mesh.Draw(stream.Write(batch.span), batch.span.Length, batch.hasDetails);
        batch.Clear();
        drawCalls++;
    }

    void Apply(Surface surface)
    {
        shader.Set("look", new Vector4(surface.isLit ? 1 : 0, surface.isFogged ? 1 : 0, surface.picture == null ? 0 : 1, surface.pictureSize));
        shader.Set("added", surface.blend == Blend.Additive ? 1f : 0);
        shader.Set("covers", surface.blend == Blend.Solid ? 1f : 0);
        if (surface.picture != null) pictures.Bind(surface.picture);
    }
}
