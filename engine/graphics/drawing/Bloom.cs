using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>The soft halo around what is brighter than white: halved again and again, then spread back up.</summary>
sealed class Bloom(GL gl) : IDisposable
{
    readonly Shader shader = new(gl, "bloom", corners: "screen");
    readonly Target[] levels = [new(gl), new(gl), new(gl), new(gl), new(gl), new(gl)];

    public uint texture => levels[0].texture;

    /// <summary>How bright it is: fewer levels add up to less.</summary>
    public float amount { get; private set; }

    /// <summary>A coarse one begins at a quarter of the scene's size, for processors that stand in for a graphics card.</summary>
    public void Draw(Target scene, Atmosphere air, bool isCoarse)
    {
        int count = isCoarse ? levels.Length - 1 : levels.Length, shrink = isCoarse ? 4 : 2;
        amount = air.bloomIntensity * 0.3f * levels.Length / count;
        shader.Use();
        gl.Disable(EnableCap.Blend);
        shader.Set("grow", 0f);
        shader.Set("threshold", air.bloomThreshold);
        var source = scene;
        foreach (var level in levels.AsSpan(0, count))
        {
            level.Resize(Math.Max(source.width / shrink, 1), Math.Max(source.height / shrink, 1));
            Pass(source, level, shrink / 4f);
            shader.Set("threshold", -1f);
            source = level;
            shrink = 2;
        }

        // each level keeps its own light and takes in the wider halo below it
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.One);
        shader.Set("grow", 1f);
        for (int i = count - 1; i > 0; i--) Pass(levels[i], levels[i - 1], 0.5f * air.bloomSize);
        gl.Disable(EnableCap.Blend);
    }

    public void Dispose()
    {
        foreach (var level in levels) level.Dispose();
        shader.Dispose();
    }

    void Pass(Target from, Target to, float reach)
    {
        to.Bind();
        gl.BindTexture(TextureTarget.Texture2D, from.texture);
        shader.Set("texel", new Vector2(reach / from.width, reach / from.height));
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }
}
