using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>How shaders see the texture that is bound.</summary>
static class TextureReading
{
    /// <summary>Smooth between its pixels; beyond its edge it goes on as it ends there.</summary>
    public static void ReadSmoothly(this GL gl, TextureTarget target)
    {
        gl.TexParameter(target, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(target, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(target, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
    }

    /// <summary>Calm also from afar, by the smaller copies that it has; it repeats.</summary>
    public static void ReadFromAfar(this GL gl, TextureTarget target)
    {
        gl.TexParameter(target, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
    }
}
