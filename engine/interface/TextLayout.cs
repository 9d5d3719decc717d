using System.Text;

namespace Shardwake.Engine;

/// <summary>A text with every letter in its place, lines from the top down.</summary>
sealed class TextLayout
{
    /// <summary>Shares of the letter size: from line to line, and from a line's middle down to the feet of its letters.</summary>
    public const float LineHeight = 1.3f, Feet = 0.357f;

    const string NeverFirst = "、。，．！？：；）」』】〉》”’ー…‥っゃゅょッャュョぁぃぅぇぉァィゥェォ々!?,.:;)";
    const string NeverLast = "（「『【〈《“‘(";

    readonly string text;
    readonly string? language = Fonts.language;
    readonly bool isBold;
    readonly float letterSize, spacing, width;

    /// <summary>A letter: how far right in its line, and where in the text.</summary>
    public readonly record struct Placed(FontFace face, ushort glyph, float x, int index);

    public readonly record struct Line(int first, int end, float width);

    public readonly List<Placed> letters = [];
    public readonly List<Line> lines = [];
    public readonly Vector2 size;

    /// <summary>Breaks lines at <paramref name="width"/>, or only where the text does when it is 0.</summary>
    public TextLayout(string text, float letterSize, bool isBold, float spacing, float width)
    {
        (this.text, this.letterSize, this.isBold, this.spacing, this.width) = (text, letterSize, isBold, spacing, width);
        Place();
        size = new(lines.Max(line => line.width), lines.Count * letterSize * LineHeight);
    }

    public bool Fits(string otherText, float otherSize, bool otherBold, float otherSpacing, float otherWidth) =>
        letterSize == otherSize && isBold == otherBold && spacing == otherSpacing && width == otherWidth && text == otherText
        && language == Fonts.language;

    void Place()
    {
        int lineStart = 0, breakAt = 0, index = 0;
        float x = 0, breakX = 0;
        Rune before = default;
        foreach (var rune in text.EnumerateRunes())
        {
            if (rune.Value == '\n')
            {
                EndLine(lineStart, letters.Count);
                lineStart = breakAt = letters.Count;
                x = breakX = 0;
            }
            else
            {
                var letter = Fonts.Find(rune, isBold);
                float wide = letter.width * letterSize;
                if (MayBreak(before, rune)) (breakAt, breakX) = (letters.Count, x);
                if (width > 0 && letter.face != null && x + wide > width + 0.01f && letters.Count > lineStart)
                {
                    if (breakAt <= lineStart) (breakAt, breakX) = (letters.Count, x);
                    EndLine(lineStart, breakAt);
                    for (int i = breakAt; i < letters.Count; i++) letters[i] = letters[i] with { x = letters[i].x - breakX };
                    x -= breakX;
                    lineStart = breakAt;
                    breakX = 0;
                }
                if (letter.face != null) letters.Add(new(letter.face, letter.glyph, x, index));
                if (letter.width > 0) x += wide + spacing * letterSize;
            }
            before = rune;
            index += rune.Utf16SequenceLength;
        }
        EndLine(lineStart, letters.Count);
    }

    void EndLine(int first, int end)
    {
        float right = end > first ? letters[end - 1].x + letters[end - 1].face.Width(letters[end - 1].glyph) * letterSize : 0;
        lines.Add(new(first, end, right));
    }

    /// <summary>After spaces and hyphens; between any two letters of scripts that have no spaces.</summary>
    static bool MayBreak(Rune before, Rune next)
    {
        if (before.Value is ' ' or '-' or 0x3000) return next.Value != ' ';
        if (!IsIdeograph(before.Value) && !IsIdeograph(next.Value)) return false;
        return !Has(NeverFirst, next) && !Has(NeverLast, before);
    }

    static bool Has(string letters, Rune letter) => letter.IsBmp && letters.Contains((char)letter.Value);

    static bool IsIdeograph(int letter) => letter is >= 0x2e80 and <= 0x9fff or >= 0xf900 and <= 0xfaff or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
