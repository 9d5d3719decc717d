namespace Shardwake.Engine;

/// <summary>Smooth gradient noise, 0 to 1.</summary>
public static class Noise
{
    public static float At(float x, float y)
    {
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float fx = x - ix, fy = y - iy, u = Fade(fx), v = Fade(fy);
        float low = Mix(Slope(ix, iy, fx, fy), Slope(ix + 1, iy, fx - 1, fy), u);
        float high = Mix(Slope(ix, iy + 1, fx, fy - 1), Slope(ix + 1, iy + 1, fx - 1, fy - 1), u);
        return Math.Clamp(0.5f + Mix(low, high, v) * 0.7071f, 0, 1);
    }

    static float Slope(int x, int y, float dx, float dy)
    {
        uint hash = (uint)(x * 374761393 + y * 668265263);
        hash = (hash ^ (hash >> 13)) * 1274126177;
        float angle = (hash ^ (hash >> 16)) * (MathF.Tau / uint.MaxValue);
        return dx * MathF.Cos(angle) + dy * MathF.Sin(angle);
    }

    static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);
    static float Mix(float a, float b, float t) => a + (b - a) * t;
}
