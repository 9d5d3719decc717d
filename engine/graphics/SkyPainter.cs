namespace Shardwake.Engine;

/// <summary>Paints a sky from a gradient, clouds, haze along the horizon and a sun.</summary>
public sealed record SkyPainter
{
    public Color top { get; init; } = Color.Hex(0x101428);
    public Color horizon { get; init; } = Color.Hex(0x303858);
    public Color bottom { get; init; } = Color.Hex(0x0c0e18);

    /// <summary>Painted in this order, each over the ones before.</summary>
    public SkyClouds[] clouds { get; init; } = [];

    /// <summary>Lies on the horizon; alpha is how thick, height where it ends (1 is the zenith).</summary>
    public Color haze { get; init; } = Color.Clear;
    public float hazeHeight { get; init; } = 0.25f;

    /// <summary>Towards the sun.</summary>
    public Vector3 sunWay { get; init; } = Vector3.UnitZ;
    public Color sunColor { get; init; } = Color.Clear;

    /// <summary>Its blinding middle, in degrees across; 0 leaves only the glow.</summary>
    public float sunSize { get; init; } = 3;

    /// <summary>How far the glow reaches: 1 fills a quarter of the sky.</summary>
    public float sunGlow { get; init; } = 0.5f;
    public int seed { get; init; } = 1;

    public Sky Sky(string name, int stars = 0) => new(name, Paint) { stars = stars };

    public Color Paint(Vector3 way)
    {
        float height = way.Y, edge = MathF.Sqrt(MathF.Abs(height));
        var color = Color.Lerp(horizon, height > 0 ? top : bottom, edge);
        for (int i = 0; i < clouds.Length; i++)
        {
            var layer = clouds[i];
            color = Color.Lerp(color, layer.color, Thickness(layer, way, seed * 17 + i * 31) * layer.color.a);
        }
        if (haze.a > 0)
            color = Color.Lerp(color, haze, haze.a * MathF.Exp(-height * height / (hazeHeight * hazeHeight)));
        if (sunColor.a > 0) color = AddLight(color, SunAt(way));
        return color with { a = 1 };
    }

    /// <summary>Two lights add up as they do in the air, or a warm glow over blue would turn grey.</summary>
    static Color AddLight(Color x, Color y)
    {
        var sum = x.linear + y.linear;
        return new(MathF.Sqrt(sum.r), MathF.Sqrt(sum.g), MathF.Sqrt(sum.b));
    }

    static float Thickness(SkyClouds layer, Vector3 way, float shift)
    {
        var at = new Vector3(way.X, way.Y * layer.flatness, way.Z) * layer.scale + new Vector3(shift);
        if (layer.swirl > 0)
            at += new Vector3(Noise.At(at + new Vector3(7.3f)), Noise.At(at + new Vector3(31.7f)), 0.5f) * (layer.swirl * 2);
        float sum = 0, share = 0.5f;
        for (int octave = 0; octave < 4; octave++, share /= 2, at *= 2.03f) sum += Noise.At(at) * share;
        float soft = 0.04f + layer.softness * 0.3f, from = 0.75f - layer.cover * 0.5f - soft;
        float t = Math.Clamp((sum - from) / (soft * 2), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Further out its glow is deeper in colour.</summary>
    Color SunAt(Vector3 way)
    {
        float away = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(way, Vector3.Normalize(sunWay)), -1, 1)));
        float disc = sunSize <= 0 ? 0 : 3 * MathF.Exp(-MathF.Pow(away * 2 / sunSize, 3));
        float wide = MathF.Exp(-away / (4 + sunGlow * 40)) * 0.5f, near = MathF.Exp(-away / (1 + sunGlow * 6)) * 0.8f;
        return (sunColor * (disc + near) + sunColor.linear * wide) * sunColor.a;
    }
}
