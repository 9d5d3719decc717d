using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws a world as its main camera sees it.</summary>
public sealed class SceneView : IDisposable
{
    readonly GL gl;
    readonly PictureStore pictures;
    readonly MeshPass meshes;
    readonly Bloom bloom;
    readonly Shader composite;
    readonly LampPicker lamps = new();
    readonly Target scene, smooth;
    readonly uint frameBuffer, emptyArray;

    readonly InterfaceView canvases;

    public SceneView(GL gl)
    {
        this.gl = gl;
        pictures = new PictureStore(gl);
        meshes = new MeshPass(gl, pictures);
        bloom = new Bloom(gl);
        canvases = new InterfaceView(gl);
        composite = new Shader(gl, "composite");
        scene = new Target(gl, hasDepth: true);
        smooth = new Target(gl, hasDepth: true, samples: 4);
        frameBuffer = gl.GenBuffer();
        emptyArray = gl.GenVertexArray();
    }

    /// <summary>Fills this part of the framebuffer that is bound, and makes the rest black.</summary>
    public void Draw(World world, PictureArea area)
    {
        var (x, y, width, height) = area;
        int output = gl.GetInteger(GLEnum.DrawFramebufferBinding);
        smooth.Resize(width, height);
        scene.Resize(width, height);
        smooth.Bind();
        DrawScene(world);
        smooth.CopyTo(scene);

        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(emptyArray);
        bloom.Draw(scene, world.atmosphere);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, (uint)output);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.Viewport(x, y, (uint)width, (uint)height);
        composite.Use();
        composite.Set("halo", 1);
        composite.Set("haloAmount", world.atmosphere.bloomIntensity * 0.3f);
        gl.BindTexture(TextureTarget.Texture2D, scene.texture);
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.Texture2D, bloom.texture);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);

        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        canvases.Draw(width, height);
    }

    public void Dispose()
    {
        meshes.Dispose();
        pictures.Dispose();
        bloom.Dispose();
        canvases.Dispose();
        composite.Dispose();
        scene.Dispose();
        smooth.Dispose();
        gl.DeleteBuffer(frameBuffer);
        gl.DeleteVertexArray(emptyArray);
    }

    void DrawScene(World world)
    {
        var fog = world.atmosphere.fog.linear;
        gl.DepthMask(true);
        gl.ClearColor(fog.r, fog.g, fog.b, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        if (Camera.main is not { } camera) return;

        var frame = new FrameBlock(world, camera);
        lamps.Read(world.visuals.lamps, ref frame);
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, frameBuffer);
        gl.BufferData(BufferTargetARB.UniformBuffer, new ReadOnlySpan<FrameBlock>(in frame), BufferUsageARB.StreamDraw);

        gl.Enable(EnableCap.DepthTest);
        gl.Disable(EnableCap.Blend);
        var frustum = new Frustum(frame.viewProjection);
        meshes.Begin();
        foreach (var renderer in world.visuals.rendererSpan)
        {
            var bounds = renderer.bounds;
            if (!frustum.Sees(bounds)) continue;
            if (renderer is MeshRenderer mesh) meshes.Add(mesh, mesh.owner.worldMatrix, mesh.surface.isLit ? lamps.Near(bounds) : ulong.MaxValue);
        }
        meshes.Flush();
        meshes.End();
    }
}
