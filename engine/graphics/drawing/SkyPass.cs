using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws the sky behind everything. It is painted when it first comes into view.</summary>
sealed unsafe class SkyPass(GL gl) : IDisposable
{
    const int Size = 256;

    readonly Shader shader = new(gl, "sky"), starShader = new(gl, "stars");
    readonly uint texture = gl.GenTexture(), emptyArray = gl.GenVertexArray(), starArray = gl.GenVertexArray(), starBuffer = gl.GenBuffer();
    Sky? painted;

    public int drawCalls { get; private set; }

    /// <summary>Makes it ready: fog takes its colour too.</summary>
    public void Begin(Atmosphere air)
    {
        drawCalls = 0;
        gl.ActiveTexture(TextureUnit.Texture3);
        gl.BindTexture(TextureTarget.TextureCubeMap, texture);
        if (air.sky != null && painted != air.sky) Paint(air.sky);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    public void Draw(Atmosphere air, int height)
    {
        if (air.sky is not { } sky) return;
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(false);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(emptyArray);
        shader.Use();
        shader.Set("sky", 3);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        drawCalls++;
        if (sky.stars == 0) return;
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.One);
        gl.Enable(EnableCap.ProgramPointSize);
        gl.BindVertexArray(starArray);
        starShader.Use();
        starShader.Set("size", MathF.Max(height / 540f, 1) * 1.6f);
        starShader.Set("sky", 3);
        gl.DrawArrays(PrimitiveType.Points, 0, (uint)sky.stars);
        drawCalls++;
    }

    public void Dispose()
    {
        shader.Dispose();
        starShader.Dispose();
        gl.DeleteTexture(texture);
        gl.DeleteBuffer(starBuffer);
        gl.DeleteVertexArray(emptyArray);
        gl.DeleteVertexArray(starArray);
    }

    void Paint(Sky sky)
    {
        painted = sky;
        var pixels = new Half[6 * Size * Size * 3];
        Parallel.For(0, 6 * Size, row =>
        {
            int side = row / Size, at = row * Size * 3;
            float y = (row % Size * 2 + 1f) / Size - 1;
            for (int column = 0; column < Size; column++)
            {
                float x = (column * 2 + 1f) / Size - 1;
                var color = sky.paint(Vector3.Normalize(Way(side, x, y)));
                pixels[at++] = (Half)color.r;
                pixels[at++] = (Half)color.g;
                pixels[at++] = (Half)color.b;
            }
        });
        for (int side = 0; side < 6; side++)
            gl.TexImage2D<Half>(TextureTarget.TextureCubeMapPositiveX + side, 0, InternalFormat.Rgb16f, Size, Size, 0,
                PixelFormat.Rgb, PixelType.HalfFloat, pixels.AsSpan(side * Size * Size * 3));
        gl.ReadFromAfar(TextureTarget.TextureCubeMap);
        gl.Enable(EnableCap.TextureCubeMapSeamless);
        Scatter(sky.stars);
    }

    static Vector3 Way(int side, float x, float y) => side switch
    {
        0 => new(1, -y, -x),
        1 => new(-1, -y, x),
        2 => new(x, 1, y),
        3 => new(x, -1, -y),
        4 => new(x, -y, 1),
        _ => new(-x, -y, -1),
    };

    void Scatter(int count)
    {
        var dice = new Random(1);
        var stars = new Vector4[count];
        foreach (ref var star in stars.AsSpan())
        {
            var way = Turn.Way(dice.NextSingle() * 2 - 1, dice.NextSingle() * MathF.Tau);
            star = new(way, 0.12f + 0.88f * MathF.Pow(dice.NextSingle(), 4));
        }
        gl.BindVertexArray(starArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, starBuffer);
        gl.BufferData<Vector4>(BufferTargetARB.ArrayBuffer, stars, BufferUsageARB.StaticDraw);
        gl.EnableVertexAttribArray(0);
        gl.VertexAttribPointer(0, 4, VertexAttribPointerType.Float, false, 16, null);
        gl.BindVertexArray(emptyArray);
    }
}
