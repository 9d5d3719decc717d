/*
 * Draws a world into an off-screen framebuffer and hands the result back as a bitmap. The
 * constructor opens a hidden window for its GL context and gives a framebuffer one colour buffer
 * of the asked size. Each Take draws through the same SceneView and then copies the pixels out.
 * Take and Dispose first call Use on the window, because GL calls act on the current context.
 */
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures of a world without a window to look at. Keep one for many pictures.</summary>
public sealed class Snapshot : IDisposable
{
    readonly Window window;
    readonly int width, height;
    readonly uint frame, color;

    public readonly SceneView view;

    public Snapshot(int width = 1280, int height = 720)
    {
        (this.width, this.height) = (width, height);
        window = new Window("", 16, 16, isHidden: true);
        view = new SceneView(window.gl);
        var gl = window.gl;
        color = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, color);
        gl.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Rgba8, (uint)width, (uint)height);
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0,
            RenderbufferTarget.Renderbuffer, color);
    }

    /// <param name="part">Of the way of the last step; see <see cref="SceneView.Remember"/>.</param>
    public unsafe SKBitmap Take(World world, float part = 1)
    {
        window.Use();
        var gl = window.gl;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        view.Draw(world, PictureArea.In(width, height), part);
        // Bound again because ReadPixels reads from the bound framebuffer, and drawing the view
        // may have bound another.
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        var picture = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        var row = (byte*)picture.GetPixels();
        // GL counts rows from the bottom, the bitmap from the top: at a height of 720, GL row 719
        // lands in bitmap row 0.
        for (int y = height - 1; y >= 0; y--, row += picture.RowBytes)
            gl.ReadPixels(0, y, (uint)width, 1, PixelFormat.Rgba, PixelType.UnsignedByte, row);
        return picture;
    }

    public static void Save(SKBitmap picture, string file)
    {
        // The full path comes first, so that a bare file name has a folder too.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    public void Dispose()
    {
        // The window goes last, since the deletions before it need its context.
        window.Use();
        view.Dispose();
        window.gl.DeleteFramebuffer(frame);
        window.gl.DeleteRenderbuffer(color);
        window.Dispose();
    }
}
