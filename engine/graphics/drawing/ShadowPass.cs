/*
 * Renders the depth of solid, lit meshes as the sun sees them, into a square texture that shaders
 * compare against. View makes the matrix from world to sun; Draw expects it in frame.shadowView,
 * leaves out what can't matter and hands the rest to MeshPass. Bind then offers the texture on
 * unit 2.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>What the sun sees of the action: where something is nearer to it, there is shade.</summary>
sealed unsafe class ShadowPass : IDisposable
{
    /// <summary>Shadows fall within a ball ahead of the eye.</summary>
    const float Ahead = 45, Radius = 60;
    /// <summary>
    /// Across a ball of radius 60, one pixel covers 120 / 2048, about 0.059 units of the world.
    /// </summary>
    const int Size = 2048;

    readonly GL gl;
    readonly uint frame, texture;

    public ShadowPass(GL gl)
    {
        this.gl = gl;
        texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, Size, Size, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        gl.ReadSmoothly(TextureTarget.Texture2D);
        // Sampling now returns the result of a depth comparison instead of the depth, so shaders
        // need a shadow sampler for it.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)GLEnum.CompareRefToTexture);
        frame = gl.GenFramebuffer();
        int before = gl.GetInteger(GLEnum.DrawFramebufferBinding);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, texture, 0);
        // There is only a depth attachment, so colour is switched off for drawing and reading.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)before);
    }

    /// <summary>From the world to the sun's picture. It moves by whole pixels, or the edges of shadows would crawl.</summary>
    public static Matrix4x4 View(in FrameBlock frame)
    {
        var way = -frame.sunWay.AsVector3();
        // Looking almost straight up or down, Y would be nearly parallel to the way and give no
        // usable sideways axis.
        var upHint = MathF.Abs(way.Y) > 0.99f ? Vector3.UnitZ : Vector3.UnitY;
        var turn = Matrix4x4.CreateLookAtLeftHanded(Vector3.Zero, way, upHint);
        // The turn has no translation, so the middle is now measured along the sun's own axes,
        // where X and Y run along the picture's pixels.
        var middle = Vector3.Transform(frame.eye.AsVector3() + frame.viewForward.AsVector3() * Ahead, turn);
        const float pixel = Radius * 2 / Size;
        middle = new(MathF.Round(middle.X / pixel) * pixel, MathF.Round(middle.Y / pixel) * pixel, middle.Z);
        // The ball around the middle ends up between -1 and 1 on each axis, which the culling in
        // Draw relies on.
        return turn * Matrix4x4.CreateTranslation(-middle) * Matrix4x4.CreateScale(1 / Radius);
    }

    public void Draw(World world, in FrameBlock frame, MeshPass meshes)
    {
        gl.DrawInto(this.frame);
        gl.Viewport(0, 0, Size, Size);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        // what stands between the sun and the place still throws its shadow
        gl.Enable(EnableCap.DepthClamp);
        gl.Enable(EnableCap.PolygonOffsetFill);
        // Pushes the stored depth a little away from the sun, more on steep slopes, so that lit
        // surfaces don't shade themselves.
        gl.PolygonOffset(2, 4);
        foreach (var renderer in world.visuals.renderers)
        {
            if (renderer is not MeshRenderer mesh || mesh.surface.blend != Blend.Solid || !mesh.surface.isLit) continue;
            var box = mesh.bounds.Transform(frame.shadowView);
            // The edge nearest to the middle decides: a center at 1.5 with an extent of 0.6 gives
            // 0.9, so the box still reaches in. Z is only tested at the far end, as casters nearer
            // to the sun are kept and clamped.
            var away = Vector3.Abs(box.center) - box.extents;
            if (away.X < 1 && away.Y < 1 && box.center.Z - box.extents.Z < 1) meshes.Add(mesh, mesh.mesh, mesh.owner.worldMatrix, lamps: 0);
        }
        meshes.FlushShadows();
        gl.Disable(EnableCap.DepthClamp);
        gl.Disable(EnableCap.PolygonOffsetFill);
    }

    public void Bind()
    {
        gl.ActiveTexture(TextureUnit.Texture2);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    public void Dispose()
    {
        gl.DeleteFramebuffer(frame);
        gl.DeleteTexture(texture);
    }
}
