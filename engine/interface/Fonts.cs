using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Finds a font for every letter among those that the system has.</summary>
public static class Fonts
{
    static readonly string[] preferred = ["Noto Sans", "Open Sans", "Segoe UI", "Helvetica Neue", "DejaVu Sans"];

    [ThreadStatic] static Dictionary<(int letter, bool isBold, string? language), Letter>? found;
    [ThreadStatic] static Dictionary<(bool isBold, string? language), List<FontFace>>? faces;

    /// <summary>Without any, texts show nothing.</summary>
    public static bool areThere => SKFontManager.Default.FontFamilyCount > 0;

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
        if (Face(letter, isBold) is not { } face) return letter.Value == '?' ? default : Find(new Rune('?'), isBold);
        ushort glyph = face.Glyph(letter.Value);
        return new(Rune.IsWhiteSpace(letter) ? null : face, glyph, face.Width(glyph));
    }

    /// <summary>Asking the system is slow: fonts that have served before are tried first.</summary>
    static FontFace? Face(Rune letter, bool isBold)
    {
        // quotes, dashes and dots of East Asian texts are as wide as their letters, which other fonts don't know
        if (language != null && letter.Value is >= 0x2010 and <= 0x2027 && Face(new Rune('。'), isBold) is { } wide && wide.Glyph(letter.Value) != 0)
            return wide;
        faces ??= [];
        var style = isBold ? SKFontStyle.Bold : SKFontStyle.Normal;
        if (!faces.TryGetValue((isBold, language), out var known)) faces[(isBold, language)] = known = [new(Main(style), isBold)];
        foreach (var face in known)
            if (face.Glyph(letter.Value) != 0) return face;
        string[]? languages = language == null ? null : [language];
        // some systems only ask a few of their fonts
        var offers = preferred.Select(family => SKFontManager.Default.MatchFamily(family, style))
            .Prepend(SKFontManager.Default.MatchCharacter(null, style, languages, letter.Value));
        var other = offers.OfType<SKTypeface>().Select(offer => new FontFace(offer, isBold)).FirstOrDefault(face => face.Glyph(letter.Value) != 0);
        if (other != null) known.Add(other);
        return other;
    }

    static SKTypeface Main(SKFontStyle style)
    {
        foreach (string family in preferred)
            if (SKFontManager.Default.MatchFamily(family, style) is { } typeface && typeface.FamilyName == family) return typeface;
        return SKTypeface.Default;
    }
}
