using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>The shader of meshes, in a form for every look: none asks for shadows, pictures or haze that it doesn't show.</summary>
sealed class MeshShaders : IDisposable
{
    /// <summary>The options of mesh.glsl.</summary>
    [Flags]
    enum Look { Plain, Lit = 1, Shaded = 2, Hazy = 4, Picture = 8, Flat = 16 }

    readonly Shader?[] shaders = new Shader[32];

    /// <summary>Makes them all: made in mid-flight, each would hold up a picture.</summary>
    public MeshShaders(GL gl)
    {
        for (int i = 0; i < shaders.Length; i++)
        {
            var look = (Look)i;
            if (look.HasFlag(Look.Shaded) && !look.HasFlag(Look.Lit)) continue;
            var shader = shaders[i] = new Shader(gl, "mesh", options: look.ToString().ToUpperInvariant().Split(", "));
            shader.Use();
            shader.Set("shade", 2);
            shader.Set("haze", 3);
        }
    }

    /// <param name="isFlat">No triangle has more than one look.</param>
    public void Use(Surface surface, bool isFlat, bool hasShadows)
    {
        bool isAdditive = surface.blend == Blend.Additive;
        var look = (surface.isLit ? Look.Lit : 0) | (surface.isLit && hasShadows ? Look.Shaded : 0)
            | (surface.isFogged && !isAdditive ? Look.Hazy : 0) | (surface.picture != null ? Look.Picture : 0) | (isFlat ? Look.Flat : 0);
        var shader = shaders[(int)look]!;
        shader.Use();
        shader.Set("pictureSize", surface.pictureSize);
        shader.Set("added", isAdditive ? 1f : 0);
        shader.Set("covers", surface.blend == Blend.Solid ? 1f : 0);
        shader.Set("fades", surface.isFogged ? 1f : 0);
    }

    public void Dispose()
    {
        foreach (var shader in shaders) shader?.Dispose();
    }
}
