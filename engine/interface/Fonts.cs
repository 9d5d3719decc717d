using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Finds a font for every letter among those that the system has.</summary>
public static class Fonts
{
    static readonly string[] Preferred = ["Noto Sans", "Open Sans", "Segoe UI", "Helvetica Neue", "DejaVu Sans"];

    [ThreadStatic] static Dictionary<(int letter, bool isBold, string? language), Letter>? found;
    [ThreadStatic] static Dictionary<(IntPtr typeface, bool isBold), FontFace>? faces;

    /// <summary>Japan, China and Korea write some letters differently: "ja", "zh-Hans", "zh-Hant" or "ko".</summary>
    [ThreadStatic] public static string? language;

    internal readonly record struct Letter(FontFace? face, ushort glyph, float width);

    /// <summary>Without a face when it shows nothing; a question mark when no font knows it.</summary>
    internal static Letter Find(Rune letter, bool isBold)
    {
        found ??= [];
        var key = (letter.Value, isBold, language);
        if (!found.TryGetValue(key, out var result)) found[key] = result = Search(letter, isBold);
        return result;
    }

    static Letter Search(Rune letter, bool isBold)
    {
        if (Rune.IsControl(letter) || Rune.GetUnicodeCategory(letter) == UnicodeCategory.Format) return default;
        var face = Face(Main(isBold), isBold);
        ushort glyph = face.Glyph(letter.Value);
        if (glyph == 0 && Other(letter, isBold) is { } other)
        {
            face = Face(other, isBold);
            glyph = face.Glyph(letter.Value);
        }
        if (glyph == 0) return letter.Value == '?' ? default : Find(new Rune('?'), isBold);
        return new(Rune.IsWhiteSpace(letter) ? null : face, glyph, face.Width(glyph));
    }

    static SKTypeface? Other(Rune letter, bool isBold) =>
        SKFontManager.Default.MatchCharacter(null, Style(isBold), language == null ? null : [language], letter.Value);

    static SKFontStyle Style(bool isBold) => isBold ? SKFontStyle.Bold : SKFontStyle.Normal;

    static SKTypeface Main(bool isBold)
    {
        foreach (string family in Preferred)
            if (SKFontManager.Default.MatchFamily(family, Style(isBold)) is { } typeface && typeface.FamilyName == family) return typeface;
        return SKTypeface.Default;
    }

    static FontFace Face(SKTypeface typeface, bool isBold)
    {
        faces ??= [];
        if (!faces.TryGetValue((typeface.Handle, isBold), out var face))
            faces[(typeface.Handle, isBold)] = face = new FontFace(typeface, isBold && !typeface.IsBold);
        return face;
    }
}
