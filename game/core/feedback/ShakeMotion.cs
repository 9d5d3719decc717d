namespace Shardwake;

/// <param name="durationFactor">The higher, the sooner it is over.</param>
public readonly record struct Shake(float strength, float speed, float durationFactor);

/// <summary>A shake on its way: smooth noise that dies down.</summary>
public sealed class ShakeMotion
{
    const float Middle = 128;

    Shake shake;
    float prog = 1;
    int row, column;
    float way;

    /// <summary>0 when nothing shakes.</summary>
    public float strength => prog < 1 ? shake.strength : 0;

    public void Begin(Shake next)
    {
        shake = next;
        prog = way = 0;
        row = Rng.Range(0, 255);
        column = Rng.Range(0, 255);
    }

    public void Stop() => prog = 1;

    /// <summary>The offset for this frame.</summary>
    public Vector3 Next()
    {
        if (prog == 1) return default;
        way += shake.speed * Time.delta;
        float size = shake.strength * Mathfx.Sinerp(1, 0, prog) * Lib.vadDistFac;
        prog = Math.Min(prog + 0.08f * shake.durationFactor * Clock.ticks, 1);
        return new Vector3(PerlinHandler.GetPerlin(row, column + way) - Middle, PerlinHandler.GetPerlin(column, row + way) - Middle, 0) * size;
    }
}
