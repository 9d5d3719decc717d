using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Shardwake.Bench;

/// <summary>
/// Draws a world through a driver that ignores every order to paint. What is left is our own work; without a graphics
/// card the painting would hide it.
/// </summary>
sealed unsafe class Unpainted : IDisposable
{
    readonly GL gl = GL.GetApi(name => Paints(name) ? (nint)(delegate* unmanaged<void>)&Ignore : SDL.SDL3.SDL_GL_GetProcAddress(name));
    readonly SceneView view;

    public Unpainted() => view = new SceneView(gl);

    public int drawCalls => view.drawCalls;

    /// <summary>Seconds of work.</summary>
    public double Draw(World world, PictureArea area)
    {
        double start = WorkTime.now;
        view.Draw(world, area);
        return WorkTime.now - start;
    }

    public void Dispose()
    {
        view.Dispose();
        gl.Dispose();
    }

    static bool Paints(string name) =>
        name.StartsWith("glDrawArrays") || name.StartsWith("glDrawElements") || name is "glClear" or "glBlitFramebuffer";

    [UnmanagedCallersOnly]
    static void Ignore() { }
}
