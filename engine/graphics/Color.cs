namespace Shardwake.Engine;

/// <summary>A colour as it looks on the screen; channels over 1 glow.</summary>
public readonly record struct Color(float r, float g, float b, float a = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    /// <summary>From a number like 0xff8800.</summary>
    public static Color Hex(uint rgb, float alpha = 1) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    public Color WithAlpha(float alpha) => this with { a = alpha };

    /// <summary>As amounts of light, which can be added up. The shaders take the same square, and its root at the end.</summary>
    public Color linear => new(r * r, g * g, b * b, a);

    /// <summary>For the code that draws pictures.</summary>
    public SkiaSharp.SKColor ink => (SkiaSharp.SKColor)new SkiaSharp.SKColorF(r, g, b, a);

    public static implicit operator Vector4(Color color) => new(color.r, color.g, color.b, color.a);

    public override string ToString() => FormattableString.Invariant($"({r}, {g}, {b}, {a})");

    public static Color Lerp(Color from, Color to, float t) => from + (to - from) * Math.Clamp(t, 0, 1);

    public static Color operator +(Color x, Color y) => new(x.r + y.r, x.g + y.g, x.b + y.b, x.a + y.a);
    public static Color operator -(Color x, Color y) => new(x.r - y.r, x.g - y.g, x.b - y.b, x.a - y.a);
    public static Color operator *(Color x, float by) => new(x.r * by, x.g * by, x.b * by, x.a * by);
    public static Color operator *(Color x, Color y) => new(x.r * y.r, x.g * y.g, x.b * y.b, x.a * y.a);
}
