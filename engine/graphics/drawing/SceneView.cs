using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws a world as its main camera sees it.</summary>
public sealed class SceneView : IDisposable
{
    readonly GL gl;
    readonly PictureStore pictures;
    readonly MeshPass meshes;
    readonly QuadPass quads;
    readonly SkyPass sky;
    readonly Bloom bloom;
    readonly Shader composite;
    readonly LampPicker lamps = new();
    readonly List<(float depth, Renderer renderer)> veils = [];
    readonly List<Renderer> lights = [];
    readonly Target scene, smooth;
    readonly uint frameBuffer, emptyArray;

    readonly InterfaceView canvases;

    public SceneView(GL gl)
    {
        this.gl = gl;
        pictures = new PictureStore(gl);
        meshes = new MeshPass(gl, pictures);
        quads = new QuadPass(gl, pictures);
        sky = new SkyPass(gl);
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
        quads.Dispose();
        sky.Dispose();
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
        gl.DepthFunc(DepthFunction.Less);
        gl.Disable(EnableCap.Blend);
        meshes.Begin();
        quads.Begin(frame);
        Sort(world, frame);
        meshes.Flush();
        sky.Draw(world.atmosphere, smooth.height);

        gl.DepthMask(false);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        DrawVeils();
        DrawLights();
        meshes.End();
    }

    /// <summary>Solid things go to their batches; the others wait for their turn.</summary>
    void Sort(World world, in FrameBlock frame)
    {
        veils.Clear();
        lights.Clear();
        var frustum = new Frustum(frame.viewProjection);
        var (eye, forward) = (frame.eye.AsVector3(), frame.viewForward.AsVector3());
        foreach (var renderer in world.visuals.rendererSpan)
        {
            var blend = renderer.surface.blend;
            if (blend != Blend.Solid && renderer.color.a <= 0) continue;
            var bounds = renderer.bounds;
            if (!frustum.Sees(bounds)) continue;
            if (blend == Blend.Additive) lights.Add(renderer);
            else if (blend == Blend.Solid && renderer is MeshRenderer mesh) Add(mesh);
            else veils.Add((Vector3.Dot(renderer.middle - eye, forward), renderer));
        }
    }

    /// <summary>What covers others is drawn from the back to the front.</summary>
    void DrawVeils()
    {
        veils.Sort(static (a, b) => b.depth.CompareTo(a.depth));
        MeshRenderer? before = null;
        foreach (var (_, renderer) in veils)
        {
            if (renderer is MeshRenderer mesh)
            {
                quads.Flush();
                if (before != null && (before.mesh != mesh.mesh || !ReferenceEquals(before.surface, mesh.surface))) meshes.Flush();
                Add(mesh);
                before = mesh;
            }
            else
            {
                meshes.Flush();
                quads.Add(renderer);
            }
        }
        meshes.Flush();
        quads.Flush();
    }

    /// <summary>Light adds up in any order.</summary>
    void DrawLights()
    {
        foreach (var renderer in lights)
        {
            if (renderer is MeshRenderer mesh) Add(mesh);
            else quads.Add(renderer);
        }
        meshes.Flush();
        quads.Flush();
    }

    void Add(MeshRenderer mesh) =>
        meshes.Add(mesh, mesh.owner.worldMatrix, mesh.surface.isLit ? lamps.Near(mesh.bounds) : ulong.MaxValue);
}
