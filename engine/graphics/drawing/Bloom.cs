using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>The soft halo around what is brighter than white: halved again and again, then spread back up.</summary>
sealed class Bloom(GL gl) : IDisposable
{
    readonly Shader shader = new(gl, "bloom", corners: "screen");
    readonly Target[] levels = [new(gl), new(gl), new(gl), new(gl), new(gl), new(gl)];

    public uint texture => levels[0].texture;

    public void Draw(Target scene, Atmosphere air)
    {
        shader.Use();
        gl.Disable(EnableCap.Blend);
        shader.Set("grow", 0f);
        shader.Set("threshold", air.bloomThreshold);
        var source = scene;
        foreach (var level in levels)
        {
            level.Resize(Math.Max(source.width / 2, 1), Math.Max(source.height / 2, 1));
            Pass(source, level, 0.5f);
            shader.Set("threshold", -1f);
            source = level;
        }

        // each level keeps its own light and takes in the wider halo below it
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.One);
        shader.Set("grow", 1f);
        for (int i = levels.Length - 1; i > 0; i--) Pass(levels[i], levels[i - 1], 0.5f * air.bloomSize);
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
