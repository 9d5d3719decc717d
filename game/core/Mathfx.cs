namespace Shardwake;

/// <summary>
/// Easings. Some hold their result between start and end, others run past it; animations rely on which is which.
/// </summary>
public static class Mathfx
{
    // ---- eased in and out, held between start and end ----

    public static float Hermite(float start, float end, float value) => Held(start, end, Smooth(value));
    public static Vector3 Hermite(Vector3 start, Vector3 end, float value) => Held(start, end, Smooth(value));
    public static Quaternion Hermite(Quaternion start, Quaternion end, float value) => Held(start, end, Smooth(value));
    public static Color Hermite(Color start, Color end, float value) => Held(start, end, Smooth(value));

    // ---- fast, then slowing down; held ----

    public static float Sinerp(float start, float end, float value) => Held(start, end, Rise(value));
    public static Vector3 Sinerp(Vector3 start, Vector3 end, float value) => Held(start, end, Rise(value));
    public static Quaternion Sinerp(Quaternion start, Quaternion end, float value) => Held(start, end, Rise(value));
    public static Color Sinerp(Color start, Color end, float value) => Held(start, end, Rise(value));

    // ---- slow, then speeding up; held ----

    public static float Coserp(float start, float end, float value) => Held(start, end, Fall(value));
    public static Vector3 Coserp(Vector3 start, Vector3 end, float value) => Held(start, end, Fall(value));
    public static Quaternion Coserp(Quaternion start, Quaternion end, float value) => Held(start, end, Fall(value));
    public static Color Coserp(Color start, Color end, float value) => Held(start, end, Fall(value));

    /// <summary>Swings past the end, then settles on it.</summary>
    public static float Berp(float start, float end, float value)
    {
        float v = Math.Clamp(value, 0, 1);
        float h = (MathF.Sin(v * MathF.PI * (0.2f + 2.5f * v * v * v)) * MathF.Pow(1 - v, 2.2f) + v) * (1 + 1.2f * (1 - v));
        return start + (end - start) * h;
    }

    // ---- straight; runs past the end ----

    public static float Lerp(float start, float end, float value) => (1 - value) * start + value * end;
    public static Vector3 Lerp(Vector3 start, Vector3 end, float value) => (1 - value) * start + value * end;
    public static Vector4 Lerp(Vector4 start, Vector4 end, float value) => (1 - value) * start + value * end;
    /// <summary>Blends the numbers: halfway between two rotations it is shorter than 1.</summary>
    public static Quaternion Lerp(Quaternion start, Quaternion end, float value) => start * (1 - value) + end * value;
    public static Color Lerp(Color start, Color end, float value) => start * (1 - value) + end * value;

    // ---- eased in and out: numbers run past the end, vectors and colours are held ----

    public static float SmoothStep(float start, float end, float value) => Lerp(start, end, Smooth(value));
    public static Vector3 SmoothStep(Vector3 start, Vector3 end, float value) => Held(start, end, Smooth(value));

    public static float SmootherStep(float start, float end, float value) => Lerp(start, end, Smoother(value));
    public static Vector3 SmootherStep(Vector3 start, Vector3 end, float value) => Held(start, end, Smoother(value));
    public static Color SmootherStep(Color start, Color end, float value) => Held(start, end, Smoother(value));

    /// <summary>A bounce that has died down at 1.</summary>
    public static float Bounce(float x) => MathF.Abs(MathF.Sin(6.28f * (x + 1) * (x + 1)) * (1 - x));

    /// <summary>Speeds up from a standstill; runs past the end.</summary>
    public static float Experp(float start, float end, float value) => Lerp(start, end, value * value);

    /// <summary>Angles in degrees, the short way round; the result may leave 0 to 360.</summary>
    public static float Clerp(float start, float end, float value)
    {
        float way = end - start;
        if (way < -180) return start + (360 - start + end) * value;
        if (way > 180) return start - (360 - end + start) * value;
        return start + way * value;
    }

    static float Smooth(float v) => v * v * (3 - 2 * v);
    static float Smoother(float v) => v * v * v * (6 * v * v - 15 * v + 10);
    static float Rise(float v) => MathF.Sin(v * MathF.PI * 0.5f);
    static float Fall(float v) => 1 - MathF.Cos(v * MathF.PI * 0.5f);

    static float Held(float a, float b, float h) => a + (b - a) * Math.Clamp(h, 0, 1);
    static Vector3 Held(Vector3 a, Vector3 b, float h) => a + (b - a) * Math.Clamp(h, 0, 1);
    static Quaternion Held(Quaternion a, Quaternion b, float h) => a + (b - a) * Math.Clamp(h, 0, 1);
    static Color Held(Color a, Color b, float h) => a + (b - a) * Math.Clamp(h, 0, 1);
}
