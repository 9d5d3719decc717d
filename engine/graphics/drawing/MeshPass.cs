/*
 * Collects instances into batches, one for each mesh, surface and handedness, and draws each batch
 * with one call. Begin resets the counters, Add fills batches and lists those in use, and Flush or
 * FlushShadows draws the list and empties it. What casts a shadow and is also seen must therefore
 * be added once for each of the two.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Gathers meshes and draws those that look alike together.</summary>
sealed class MeshPass(GL gl, PictureStore pictures) : IDisposable
{
    readonly MeshShaders shaders = new(gl);
    readonly Shader shadowShader = new(gl, "shadow");
    readonly StreamBuffer stream = new(gl, 1 << 20);
    readonly CardMemory<Mesh, CardMesh> meshes = new(mesh => new CardMesh(gl, mesh), mesh => mesh.Dispose());
    readonly List<MeshBatch> waiting = [];
    bool hasShadows;

    public int drawCalls { get; private set; }
    public int triangles { get; private set; }

    public void Begin(bool hasShadows)
    {
        this.hasShadows = hasShadows;
        drawCalls = triangles = 0;
        meshes.Sweep();
    }

    public void Add(MeshRenderer renderer, Mesh mesh, in Matrix4x4 place, ulong lamps)
    {
        var batch = meshes.Get(mesh).Batch(renderer.surface, place.GetDeterminant() < 0);
        // Only a batch's first instance lists it, so it stands there once; Draw clears it, which
        // lets the next Add list it again.
        if (batch.isEmpty) waiting.Add(batch);
        batch.Add(renderer, place, lamps);
    }

    /// <summary>Draws what has been added.</summary>
    public void Flush()
    {
        foreach (var batch in waiting)
        {
            shaders.Use(batch.surface, batch.mesh.isFlat, hasShadows);
            if (batch.surface.picture is { } picture) pictures.Bind(picture);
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
        shaders.Dispose();
        shadowShader.Dispose();
    }

    void Draw(MeshBatch batch)
    {
        if (batch.surface.isTwoSided) gl.Disable(EnableCap.CullFace);
        else gl.Enable(EnableCap.CullFace);
        // A mirroring scale such as (-1, 1, 1) has the determinant -1 and reverses the order of
        // corners on screen, so the front face must swap too.
        gl.FrontFace(batch.isMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        triangles += batch.mesh.triangles * batch.span.Length;
        batch.mesh.Draw(stream.Write(batch.span), batch.span.Length);
        batch.Clear();
        drawCalls++;
    }
}
