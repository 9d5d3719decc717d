/*
 * Keeps a sky in a cube map and draws it across the whole picture, with stars added as points.
 * Begin comes before Draw: it puts the cube map on texture unit 3, uploads a sky that isn't
 * painted yet and renders the small haze picture from it. Begin leaves the haze target bound, so
 * the caller has to bind its own before Draw.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws the sky behind everything. It is painted when it first comes into view.</summary>
sealed unsafe class SkyPass(GL gl) : IDisposable
{
    readonly Shader shader = new(gl, "sky"), hazeShader = new(gl, "sky", options: "HAZE"), starShader = new(gl, "stars");
    readonly Target haze = new(gl);
    readonly uint texture = gl.GenTexture(), emptyArray = gl.GenVertexArray(), starArray = gl.GenVertexArray(), starBuffer = gl.GenBuffer();
    Sky? painted;

    /// <summary>
    /// Counted from Begin on, haze included: a sky with stars comes to three.
    /// </summary>
    public int drawCalls { get; private set; }

    /// <summary>Makes it ready, and a small picture of its colours that fog takes on.</summary>
    public void Begin(Atmosphere air)
    {
        drawCalls = 0;
        gl.ActiveTexture(TextureUnit.Texture3);
        gl.BindTexture(TextureTarget.TextureCubeMap, texture);
        if (air.sky != null && painted != air.sky) Paint(air.sky);
        haze.Resize(64, 36);
        haze.Bind();
        Fill(hazeShader);
        // Unit 3 holds this next to the cube map, since each kind of texture has its own binding
        // there.
        gl.BindTexture(TextureTarget.Texture2D, haze.texture);
        gl.ActiveTexture(TextureUnit.Texture0);
        if (air.later.Length == 0) return;
        Sky.PaintAhead(air.later);
        air.later = [];
    }

    public void Draw(Atmosphere air, int height)
    {
        if (air.sky is not { } sky) return;
        // Lets the sky pass where its depth equals the stored one, which Less would refuse.
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(false);
        Fill(shader);
        if (sky.stars == 0) return;
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.One);
        gl.Enable(EnableCap.ProgramPointSize);
        gl.BindVertexArray(starArray);
        starShader.Use();
        // Stars grow with the picture but never shrink below 1.6: a height of 1080 gives 3.2, a
        // height of 400 still 1.6.
        starShader.Set("size", MathF.Max(height / 540f, 1) * 1.6f);
        starShader.Set("sky", 3);
        gl.DrawArrays(PrimitiveType.Points, 0, (uint)sky.stars);
        drawCalls++;
    }

    public void Dispose()
    {
        shader.Dispose();
        hazeShader.Dispose();
        haze.Dispose();
        starShader.Dispose();
        gl.DeleteTexture(texture);
        gl.DeleteBuffer(starBuffer);
        gl.DeleteVertexArray(emptyArray);
        gl.DeleteVertexArray(starArray);
    }

    void Fill(Shader shader)
    {
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(emptyArray);
        shader.Use();
        shader.Set("sky", 3);
        // No attributes feed these three corners, so the shader has to place them itself; the core
        // profile still demands a bound vertex array.
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        drawCalls++;
    }

    /// <summary>
    /// Expects the cube map to be bound on the active unit, as Begin does just before.
    /// </summary>
    void Paint(Sky sky)
    {
        painted = sky;
        foreach (var (level, pixels) in sky.Take().Index())
        {
            uint size = (uint)Sky.Size >> level;
            // Each level holds its six sides one after another, in the order of OpenGL's cube map
            // targets.
            int length = pixels.Length / 6;
            for (int side = 0; side < 6; side++)
                gl.TexImage2D<Half>(TextureTarget.TextureCubeMapPositiveX + side, level, InternalFormat.Rgb16f, size, size, 0,
                    PixelFormat.Rgb, PixelType.HalfFloat, pixels.AsSpan(side * length, length));
        }
        // This filter reads the smaller levels, so Take has to supply the whole chain down to one
        // pixel.
        gl.ReadFromAfar(TextureTarget.TextureCubeMap);
        gl.Enable(EnableCap.TextureCubeMapSeamless);
        Scatter(sky.stars);
    }

    void Scatter(int count)
    {
        // The fixed seed puts the stars in the same places each time for the same count.
        var dice = new Random(1);
        var stars = new Vector4[count];
        foreach (ref var star in stars.AsSpan())
        {
            var way = Turn.Way(dice.NextSingle() * 2 - 1, dice.NextSingle() * MathF.Tau);
            // The fourth power keeps bright stars rare: a throw of 0.5 gives only 0.175, while the
            // range runs from 0.12 to 1.
            star = new(way, 0.12f + 0.88f * MathF.Pow(dice.NextSingle(), 4));
        }
        gl.BindVertexArray(starArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, starBuffer);
        gl.BufferData<Vector4>(BufferTargetARB.ArrayBuffer, stars, BufferUsageARB.StaticDraw);
        gl.EnableVertexAttribArray(0);
        gl.VertexAttribPointer(0, 4, VertexAttribPointerType.Float, false, 16, null);
        // Takes starArray out of reach, so that later attribute changes don't land in it.
        gl.BindVertexArray(emptyArray);
    }
}
