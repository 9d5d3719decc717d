using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>One typeface and how wide its letters are.</summary>
sealed class FontFace(SKTypeface typeface, bool isBold)
{
    readonly SKFont ruler = Font(typeface, 100, isBold);

    public SKFont At(float size) => Font(typeface, size, isBold);

    /// <summary>0 when it has no such letter.</summary>
    public ushort Glyph(int letter) => ruler.GetGlyph(letter);

    /// <summary>At size 1.</summary>
    public float Width(ushort glyph)
    {
        Span<float> widths = stackalloc float[1];
        ruler.GetGlyphWidths([glyph], widths, []);
        return widths[0] / 100;
    }

    static SKFont Font(SKTypeface typeface, float size, bool isBold) => new(typeface, size)
    {
        Embolden = isBold && !typeface.IsBold,
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
    };
}
