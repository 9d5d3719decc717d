/*
 * Blends from a kept picture to the new one while a sweep runs. Begins notices a new sweep and
 * binds the target for the old picture; when it returns true, the caller has to draw that picture
 * right away. Draw then mixes both in each picture until the sweep's way reaches 1.
 */
using Silk.NET.OpenGL;

namespace Shardwake.Engine;

/// <summary>Draws a <see cref="Sweep"/> over the new picture, with what it keeps of the one before.</summary>
sealed class SweepPass(GL gl) : IDisposable
{
    readonly Shader shader = new(gl, "sweep", corners: "screen");
    readonly Target before = new(gl);
    Sweep? sweep;

    /// <summary>When a new one sets out, whatever is developed next will be kept.</summary>
    public bool Begins(Sweep? asked, Target scene)
    {
        if (ReferenceEquals(asked, sweep)) return false;
        sweep = asked;
        // The sweep is already remembered here, so one that starts before there is a scene is not
        // asked about again.
        if (asked == null || scene.width == 0) return false;
        before.Resize(scene.width, scene.height);
        before.Bind();
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        return true;
    }

    public void Draw(Target scene)
    {
        if (sweep == null || sweep.way == 1 || before.width == 0) return;
        shader.Use();
        // These numbers are texture units and have to match the ones bound below.
        shader.Set("before", 0);
        shader.Set("scene", 1);
        shader.Set("front", new Vector4(sweep.color.r, sweep.color.g, sweep.color.b, sweep.way));
        shader.Set("reach", new Vector2(sweep.spread, sweep.sketch));
        shader.Set("isSoft", sweep.isSoft ? 1 : 0);
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.Texture2D, scene.texture);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, before.texture);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    public void Dispose()
    {
        shader.Dispose();
        before.Dispose();
    }
}
