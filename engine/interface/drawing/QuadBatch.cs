using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Flat four-cornered pieces of an atlas, drawn together. Points are in pixels from the bottom left.</summary>
sealed class QuadBatch : IDisposable
{
    [StructLayout(LayoutKind.Sequential)]
    record struct Corner(Vector2 place, Vector3 cell, Color tint);

    readonly GL gl;
    readonly Atlas atlas;
    readonly Shader shader;
    readonly QuadList<Corner> quads;

    public QuadBatch(GL gl, Atlas atlas)
    {
        (this.gl, this.atlas) = (gl, atlas);
        shader = new Shader(gl, "interface");
        quads = new QuadList<Corner>(gl, 2, 3, 4);
        atlas.clearing += Flush;
    }

    /// <summary>The area's size in pixels.</summary>
    public Vector2 area { get; set; }

    /// <summary>Corners all the way round, each with its place in the atlas.</summary>
    public void Add(Vector2 a, Vector2 atA, Vector2 b, Vector2 atB, Vector2 c, Vector2 atC, Vector2 d, Vector2 atD, int layer, Color tint)
    {
        if (quads.isFull) Flush();
        var four = quads.Add();
        four[0] = new(a, new(atA, layer), tint);
        four[1] = new(b, new(atB, layer), tint);
        four[2] = new(c, new(atC, layer), tint);
        four[3] = new(d, new(atD, layer), tint);
    }

    /// <summary>The last two corners of the newest piece fade out.</summary>
    public void Soften()
    {
        var four = quads.last;
        four[2].tint = four[3].tint = four[3].tint.WithAlpha(0);
    }

    public void Flush()
    {
        if (quads.isEmpty) return;
        shader.Use();
        shader.Set("pixel", new Vector2(2) / area);
        gl.ActiveTexture(TextureUnit.Texture0);
        atlas.Bind();
        quads.Draw();
    }

    public void Dispose()
    {
        shader.Dispose();
        quads.Dispose();
    }
}
