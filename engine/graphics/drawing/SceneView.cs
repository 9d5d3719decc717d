using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws a world as its main camera sees it.</summary>
public sealed class SceneView(GL gl) : IDisposable
{
    /// <summary>Draws on top, in the size given: blending is on, depth is off.</summary>
    public Action<GL, int, int>? drawInterface;

    /// <summary>Fills the framebuffer that is bound.</summary>
    public void Draw(World world, int width, int height)
    {
        gl.Viewport(0, 0, (uint)width, (uint)height);
        var fog = world.atmosphere.fog;
        gl.ClearColor(fog.r, fog.g, fog.b, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        drawInterface?.Invoke(gl, width, height);
    }

    public void Dispose() { }
}
