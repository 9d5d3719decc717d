/*
 * Owns a framebuffer with a 16-bit float colour attachment and, if asked, depth. Resize creates
 * the storage and has to come before Bind, which also sets the viewport. With samples, colour
 * lives in a renderbuffer that shaders can't read, so CopyTo resolves it into a plain target whose
 * texture they can.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>A picture in the making, in 16-bit light.</summary>
sealed class Target(GL gl, bool hasDepth = false, uint samples = 0) : IDisposable
{
    /// <summary>
    /// Zero means not made; OpenGL ignores deletion of texture or renderbuffer 0, so Dispose
    /// needn't ask which kinds exist.
    /// </summary>
    uint frame, depth, smooth;

    public uint texture { get; private set; }
    public int width { get; private set; }
    public int height { get; private set; }

    /// <summary>Draws go here from now on.</summary>
    public void Bind()
    {
        gl.DrawInto(frame);
        gl.Viewport(0, 0, (uint)width, (uint)height);
    }

    public unsafe void Resize(int newWidth, int newHeight)
    {
        // Cheap to call for every picture: only a new size, or a target without a framebuffer,
        // leads to new storage.
        if (frame != 0 && width == newWidth && height == newHeight) return;
        Dispose();
        (width, height) = (newWidth, newHeight);
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        if (samples > 0)
        {
            // Storage reads width and height, so they have to be set before this.
            smooth = Storage(InternalFormat.Rgba16f);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, RenderbufferTarget.Renderbuffer, smooth);
        }
        else
        {
            texture = gl.GenTexture();
            gl.BindTexture(TextureTarget.Texture2D, texture);
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba16f, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.HalfFloat, null);
            gl.ReadSmoothly(TextureTarget.Texture2D);
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        }
        if (!hasDepth) return;
        depth = Storage(InternalFormat.DepthComponent24);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, RenderbufferTarget.Renderbuffer, depth);
    }

    /// <summary>Averages the samples of this one into a plain one of the same size.</summary>
    public void CopyTo(Target plain)
    {
        gl.DrawInto(plain.frame);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
        // Resolving samples needs rectangles of equal size, so the plain target must already have
        // this one's size. Depth is not copied.
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    public void Dispose()
    {
        if (frame == 0) return;
        gl.DeleteFramebuffer(frame);
        gl.DeleteTexture(texture);
        gl.DeleteRenderbuffer(depth);
        gl.DeleteRenderbuffer(smooth);
        // Makes a second Dispose harmless and lets Resize build everything again.
        frame = texture = depth = smooth = 0;
    }

    uint Storage(InternalFormat format)
    {
        uint made = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, made);
        // With 0 samples this is ordinary storage, so depth has as many samples as the colour
        // beside it, which a complete framebuffer requires.
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples, format, (uint)width, (uint)height);
        return made;
    }
}
