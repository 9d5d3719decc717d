using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Gathers meshes and draws those that look alike together.</summary>
sealed class MeshPass(GL gl, PictureStore pictures) : IDisposable
{
    const int SecondsToKeep = 30;

    readonly Shader shader = new(gl, "mesh");
    readonly StreamBuffer stream = new(gl, 1 << 20);
    readonly Dictionary<Mesh, CardMesh> meshes = [];
    readonly List<MeshBatch> waiting = [];
    readonly List<Mesh> unused = [];
    long now;

    public int drawCalls { get; private set; }

    public void Begin()
    {
        drawCalls = 0;
        now = Environment.TickCount64;
    }

    public void Add(MeshRenderer renderer, in Matrix4x4 place, ulong lamps)
    {
        if (!meshes.TryGetValue(renderer.mesh, out var mesh))
            meshes[renderer.mesh] = mesh = new CardMesh(gl, renderer.mesh);
        mesh.lastUsed = now;
        var batch = mesh.Batch(renderer.surface, place.GetDeterminant() < 0);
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

    /// <summary>Forgets meshes that no one has seen for a while.</summary>
    public void End()
    {
        foreach (var (mesh, card) in meshes)
            if (now - card.lastUsed > SecondsToKeep * 1000) unused.Add(mesh);
        foreach (var mesh in unused)
        {
            meshes[mesh].Dispose();
            meshes.Remove(mesh);
        }
        unused.Clear();
    }

    public void Dispose()
    {
        foreach (var mesh in meshes.Values) mesh.Dispose();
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
