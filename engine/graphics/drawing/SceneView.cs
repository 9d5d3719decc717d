using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws a world as its main camera sees it, and the interface over it.</summary>
public sealed class SceneView : IDisposable
{
    readonly GL gl;
    readonly ScenePass pass;
    readonly Bloom bloom;
    readonly Shader composite, enlarge;
    readonly SweepPass sweep;
    readonly Target scene, smooth, small;
    readonly uint emptyArray;
    readonly InterfaceView canvases;
    readonly RenderQuality quality;
    readonly Motion motion = new();

    public SceneView(GL gl)
    {
        this.gl = gl;
        pass = new ScenePass(gl);
        bloom = new Bloom(gl);
        composite = new Shader(gl, "composite", corners: "screen");
        enlarge = new Shader(gl, "enlarge", corners: "screen");
        sweep = new SweepPass(gl);
        scene = new Target(gl, hasDepth: true);
        smooth = new Target(gl, hasDepth: true, samples: (uint)Math.Min(gl.GetInteger(GLEnum.MaxSamples), 4));
        small = new Target(gl);
        emptyArray = gl.GenVertexArray();
        canvases = new InterfaceView(gl);
        quality = new RenderQuality(gl);
    }

    /// <summary>Draws coarser pictures on slow machines, so that they keep coming.</summary>
    public bool isAdaptive
    {
        get => quality.isAdaptive;
        set => quality.isAdaptive = value;
    }

    /// <summary>To try out what slow machines get: one step coarser, and after the last one adaptive again.</summary>
    public void Coarsen() => quality.Coarsen();

    /// <summary>Share of the full width and height that is really drawn.</summary>
    public float scale => quality.scale;

    /// <summary>Of the last picture, without its interface.</summary>
    public int drawCalls => pass.drawCalls;

    /// <summary>Of all meshes in the last picture.</summary>
    public int triangles => pass.triangles;

    /// <summary>Before a step on whose way there will be pictures.</summary>
    public void Remember(World world) => motion.Remember(world);

    /// <summary>Fills this part of the framebuffer that is bound, and makes the rest black.</summary>
    /// <param name="part">How far the world is on the way of its last step; see <see cref="Remember"/>.</param>
    public void Draw(World world, PictureArea area, float part = 1)
    {
        Canvas.above = area.above * Canvas.Size.Y;
        int output = gl.GetInteger(GLEnum.DrawFramebufferBinding);
        quality.Begin();
        gl.BindVertexArray(emptyArray);
        if (sweep.Begins(world.atmosphere.sweep, scene)) Develop();
        motion.Enter(world, part);
        DrawScene(world, Math.Max((int)(area.width * quality.scale), 1), Math.Max((int)(area.height * quality.scale), 1));
        motion.Leave(world);

        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(emptyArray);
        bloom.Draw(scene, world.atmosphere, isCoarse: quality.scale <= 0.5f);
        // what will be enlarged has fewer pixels before
        bool isSmall = scene.width < area.width;
        if (isSmall)
        {
            small.Resize(scene.width, scene.height);
            small.Bind();
        }
        else
        {
            Begin(output, area);
        }
        Develop();
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        sweep.Draw(scene);
        if (isSmall)
        {
            // drawn, not copied: a window whose edges the driver was told to smooth refuses copies of another size
            Begin(output, area);
            gl.Disable(EnableCap.Blend);
            enlarge.Use();
            gl.BindTexture(TextureTarget.Texture2D, small.texture);
            gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        }
        canvases.Draw(area.width, area.height);
        quality.End();
    }

    public void Dispose()
    {
        pass.Dispose();
        bloom.Dispose();
        composite.Dispose();
        enlarge.Dispose();
        sweep.Dispose();
        scene.Dispose();
        smooth.Dispose();
        small.Dispose();
        gl.DeleteVertexArray(emptyArray);
        canvases.Dispose();
        quality.Dispose();
    }

    void DrawScene(World world, int width, int height)
    {
        scene.Resize(width, height);
        if (quality.isSmooth) smooth.Resize(width, height);
        pass.Draw(world, quality.isSmooth ? smooth : scene, quality.hasShadows);
        if (quality.isSmooth) smooth.CopyTo(scene);
    }

    void Begin(int output, PictureArea area)
    {
        gl.DrawInto((uint)output);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.Viewport(area.x, area.y, (uint)area.width, (uint)area.height);
    }

    /// <summary>From light to what the screen can show.</summary>
    void Develop()
    {
        composite.Use();
        composite.Set("halo", 1);
        composite.Set("haloAmount", bloom.amount);
        gl.BindTexture(TextureTarget.Texture2D, scene.texture);
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.Texture2D, bloom.texture);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }
}
