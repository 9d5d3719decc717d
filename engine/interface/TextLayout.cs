using System.Text;

namespace Shardwake.Engine;

/// <summary>A text with every letter in its place, lines from the top down.</summary>
sealed class TextLayout
{
    /// <summary>Shares of the letter size: from line to line, and from a line's middle down to the feet of its letters.</summary>
    public const float LineHeight = 1.3f, Feet = 0.357f;

    const string NeverFirst = "、。，．！？：；）」』】〉》”’ー…‥っゃゅょッャュョぁぃぅぇぉァィゥェォ々!?,.:;)";
    const string NeverLast = "（「『【〈《“‘(";

    public readonly TextSetting setting;

    /// <summary>A letter: how far right in its line, and where in the text.</summary>
    public readonly record struct Placed(FontFace face, ushort glyph, float x, int index);

    public readonly record struct Line(int first, int end, float width);

    public readonly List<Placed> letters = [];
    public readonly List<Line> lines = [];
    public readonly Vector2 size;

    /// <summary>What became of the size that was asked for.</summary>
    public readonly float letterSize;

    public TextLayout(in TextSetting setting)
    {
        this.setting = setting;
        letterSize = setting.size;
        Place(setting.shrinks ? 0 : setting.width);
        float widest = lines.Max(line => line.width);
        if (setting.shrinks && widest > setting.width && setting.width > 0)
        {
            float share = setting.width / widest;
            letterSize *= share;
            widest = setting.width;
            for (int i = 0; i < letters.Count; i++) letters[i] = letters[i] with { x = letters[i].x * share };
            for (int i = 0; i < lines.Count; i++) lines[i] = lines[i] with { width = lines[i].width * share };
        }
        size = new(widest, lines.Count * letterSize * LineHeight);
    }

    void Place(float width)
    {
        int lineStart = 0, breakAt = 0, index = 0;
        float x = 0, breakX = 0;
        Rune before = default;
        foreach (var rune in setting.text.EnumerateRunes())
        {
            if (rune.Value == '\n')
            {
                EndLine(lineStart, letters.Count);
                lineStart = breakAt = letters.Count;
                x = breakX = 0;
            }
            else
            {
                var letter = Fonts.Find(rune, setting.isBold);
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
                if (letter.width > 0) x += wide + setting.spacing * letterSize;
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
