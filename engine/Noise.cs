/*
 * Gives every point of a plane or of space a repeatable value. Each lattice corner around the
 * point gets a slope from a hash of its whole coordinates, and the eased place within the cell
 * blends what the slopes give there. Nothing is stored, so calls can come in any order.
 */
using System.Runtime.CompilerServices;

namespace Shardwake.Engine;

/// <summary>Smooth gradient noise, 0 to 1.</summary>
public static class Noise
{
    public static float At(float x, float y)
    {
        // A bare cast rounds towards zero; -0.3 has to land in cell -1 with fx 0.7.
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float fx = x - ix, fy = y - iy, u = Fade(fx), v = Fade(fy);
        float low = Mix(Slope(ix, iy, fx, fy), Slope(ix + 1, iy, fx - 1, fy), u);
        float high = Mix(Slope(ix, iy + 1, fx, fy - 1), Slope(ix + 1, iy + 1, fx - 1, fy - 1), u);
        // At a cell's centre four slopes of length 1 reach at most 0.7071, and times 0.7071 that
        // is 0.5, so the sum spans 0 to 1.
        return Math.Clamp(0.5f + Mix(low, high, v) * 0.7071f, 0, 1);
    }

    /// <summary>Skies ask for millions of these before the first picture: the usual quick first compilation would slow the start.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float At(Vector3 p)
    {
        int x = (int)MathF.Floor(p.X), y = (int)MathF.Floor(p.Y), z = (int)MathF.Floor(p.Z);
        var f = p - new Vector3(x, y, z);
        float u = Fade(f.X), v = Fade(f.Y), w = Fade(f.Z);
        float near = Mix(Mix(Slope(x, y, z, f, 0, 0, 0), Slope(x, y, z, f, 1, 0, 0), u),
            Mix(Slope(x, y, z, f, 0, 1, 0), Slope(x, y, z, f, 1, 1, 0), u), v);
        float far = Mix(Mix(Slope(x, y, z, f, 0, 0, 1), Slope(x, y, z, f, 1, 0, 1), u),
            Mix(Slope(x, y, z, f, 0, 1, 1), Slope(x, y, z, f, 1, 1, 1), u), v);
        return Math.Clamp(0.5f + Mix(near, far, w) * 0.55f, 0, 1);
    }

    /// <summary>Towards one of the twelve edges of a cube.</summary>
    static float Slope(int x, int y, int z, Vector3 f, int dx, int dy, int dz)
    {
        uint hash = (uint)((x + dx) * 374761393 + (y + dy) * 668265263 + (z + dz) * 1440662683);
        hash = (hash ^ (hash >> 13)) * 1274126177;
        hash = (hash ^ (hash >> 16)) % 12;
        float a = f.X - dx, b = f.Y - dy, c = f.Z - dz;
        (a, b) = hash < 4 ? (a, b) : hash < 8 ? (b, c) : (c, a);
        // The hash's third picks two axes, its low bits their signs: 6 takes (b, c) and gives b -
        // c.
        return ((hash & 1) == 0 ? a : -a) + ((hash & 2) == 0 ? b : -b);
    }

    static float Slope(int x, int y, float dx, float dy)
    {
        uint hash = (uint)(x * 374761393 + y * 668265263);
        hash = (hash ^ (hash >> 13)) * 1274126177;
        float angle = (hash ^ (hash >> 16)) * (MathF.Tau / uint.MaxValue);
        return dx * MathF.Cos(angle) + dy * MathF.Sin(angle);
    }

    /// <summary>
    /// Flat at 0 and 1, so neighbouring cells meet without a crease.
    /// </summary>
    static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);
    static float Mix(float a, float b, float t) => a + (b - a) * t;
}
