using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws what is in a world: solid things, the sky behind them, then what one can see through.</summary>
sealed class ScenePass : IDisposable
{
    readonly GL gl;
    readonly PictureStore pictures;
    readonly MeshPass meshes;
    readonly QuadPass quads;
    readonly SkyPass sky;
    readonly ShadowPass shadows;
    readonly LampPicker lamps = new();
    readonly InView inView;
    readonly uint frameBuffer;

    /// <summary>How large a thing of size 1 is seen at a distance of 1, in pixels.</summary>
    float magnification;

    public ScenePass(GL gl)
    {
        this.gl = gl;
        pictures = new PictureStore(gl);
        inView = new InView(new Foresight(pictures));
        meshes = new MeshPass(gl, pictures);
        quads = new QuadPass(gl, pictures);
        sky = new SkyPass(gl);
        shadows = new ShadowPass(gl);
        frameBuffer = gl.GenBuffer();
        Tell(default);
    }

    public int drawCalls => meshes.drawCalls + quads.drawCalls + sky.drawCalls;
    public int triangles => meshes.triangles;

    public void Draw(World world, Target target, bool hasShadows)
    {
        gl.DepthMask(true);
        if (Camera.main is not { } camera)
        {
            Begin(target, world.atmosphere);
            return;
        }

        var frame = new FrameBlock(world, camera, target);
        lamps.Read(world.visuals.lamps, ref frame);
        hasShadows &= frame.sunLight != default && frame.sunWay.W > 0;
        if (hasShadows) frame.shadowView = ShadowPass.View(frame);
        Tell(frame);

        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Less);
        gl.Disable(EnableCap.Blend);
        pictures.Sweep();
        meshes.Begin(hasShadows);
        magnification = target.height / (2 * camera.halfHeight);
        quads.Begin(frame);
        sky.Begin(world.atmosphere);
        if (hasShadows) shadows.Draw(world, frame, meshes);
        Begin(target, world.atmosphere);
        shadows.Bind();
        inView.Sort(world, frame);
        DrawSolids();
        sky.Draw(world.atmosphere, target.height);

        gl.DepthMask(false);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        DrawVeils(inView.veils);
        DrawLights();
        gl.Disable(EnableCap.DepthTest);
        DrawVeils(inView.tops);
        gl.Enable(EnableCap.DepthTest);
    }

    public void Dispose()
    {
        meshes.Dispose();
        quads.Dispose();
        sky.Dispose();
        shadows.Dispose();
        pictures.Dispose();
        gl.DeleteBuffer(frameBuffer);
    }

    /// <summary>To all shaders. Even those that ask for nothing may crash a driver where there is no full block.</summary>
    void Tell(in FrameBlock frame)
    {
        gl.BindBuffer(BufferTargetARB.UniformBuffer, frameBuffer);
        gl.BufferData(BufferTargetARB.UniformBuffer, new ReadOnlySpan<FrameBlock>(in frame), BufferUsageARB.StreamDraw);
        // some take the size that it has now
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, frameBuffer);
    }

    void Begin(Target target, Atmosphere air)
    {
        var fog = air.fog.linear;
        target.Bind();
        gl.ClearColor(fog.r, fog.g, fog.b, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }

    /// <summary>The nearest first: what they hide needs no light.</summary>
    void DrawSolids()
    {
        inView.solids.Sort(static (a, b) => a.farEnd.CompareTo(b.farEnd));
        foreach (var (_, mesh) in inView.solids) Add(mesh);
        meshes.Flush();
    }

    /// <summary>What covers others is drawn from the back to the front, and what is equally far as it came.</summary>
    void DrawVeils(List<(float depth, Renderer renderer)> veils)
    {
        veils.Sort(static (a, b) => a.depth == b.depth ? a.renderer.arrival.CompareTo(b.renderer.arrival) : b.depth.CompareTo(a.depth));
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

    /// <summary>Light adds up in any order, so that all with the same picture are drawn together.</summary>
    void DrawLights()
    {
        inView.lights.Sort(static (a, b) => Group(a).CompareTo(Group(b)));
        foreach (var renderer in inView.lights)
        {
            if (renderer is MeshRenderer mesh) Add(mesh);
            else quads.Add(renderer);
        }
        meshes.Flush();
        quads.Flush();
    }

    static int Group(Renderer light) =>
        RuntimeHelpers.GetHashCode(light.surface.picture) * 2 + (light.surface.isFogged ? 1 : 0);

    void Add(MeshRenderer renderer)
    {
        var bounds = renderer.bounds;
        float size = bounds.size.Length() / Vector3.Distance(bounds.center, quads.eye) * magnification;
        // what turns or sways is now larger, now smaller: it keeps its finer form for a while, or it would flicker
        var mesh = renderer.mesh.For(size * 1.2f);
        if (mesh != renderer.drawn) mesh = renderer.drawn = renderer.mesh.For(size);
        // what still sleeps is only made ready
        var place = renderer.running ? renderer.owner.worldMatrix : default;
        meshes.Add(renderer, mesh, place, renderer.surface.isLit ? lamps.Near(bounds) : 0);
    }
}
