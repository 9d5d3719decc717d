/*
 * Turns a TextSetting into placed letters and lines, all within the constructor. Place fills both
 * lists from the text, EndLine closes each line, and FillLastLine may run Place again with less
 * width. Place reads letterSize and empties the lists first, so letterSize must be set before it
 * and shrinking must come after it.
 */
using System.Text;

namespace Shardwake.Engine;

/// <summary>A text with every letter in its place, lines from the top down.</summary>
sealed class TextLayout
{
    /// <summary>Shares of the letter size: from line to line, and from a line's middle down to the feet of its letters.</summary>
    public const float LineHeight = 1.3f, Feet = 0.357f;

    public readonly TextSetting setting;

    /// <summary>A letter: how far right in its line, and where in the text.</summary>
    public readonly record struct Placed(FontFace face, ushort glyph, float x, int index);

    /// <summary>
    /// Letters from first up to but not including end; equal when the line is empty.
    /// </summary>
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
        if (setting.width > 0 && !setting.shrinks) FillLastLine();
        // Place closes a line even for an empty text, so Max has something to look at.
        float widest = lines.Max(line => line.width);
        if (setting.shrinks && widest > setting.width && setting.width > 0)
        {
            // 400 wide in a width of 300 gives 0.75: size 32 becomes 24, and places and widths
            // scale alike.
            float share = setting.width / widest;
            letterSize *= share;
            widest = setting.width;
            for (int i = 0; i < letters.Count; i++) letters[i] = letters[i] with { x = letters[i].x * share };
            for (int i = 0; i < lines.Count; i++) lines[i] = lines[i] with { width = lines[i].width * share };
        }
        size = new(widest, lines.Count * letterSize * LineHeight);
    }

    /// <summary>A last line of one or two letters looks forgotten: the lines above give it some of theirs.</summary>
    void FillLastLine()
    {
        int count = lines.Count;
        float width = setting.width;
        // At size 32 and width 600 it tries 584, 568 and so on until the last line is 80 wide. One
        // more line, or a width down to 420, brings back the full width.
        while (count > 1 && lines[^1].width < 2.5f * letterSize)
        {
            Place(width -= letterSize / 2);
            if (lines.Count == count && width > setting.width * 0.7f) continue;
            Place(setting.width);
            return;
        }
    }

    void Place(float width)
    {
        letters.Clear();
        lines.Clear();
        int lineStart = 0, index = 0;
        float x = 0;
        (int at, float x) anyBreak = default, goodBreak = default;
        Rune before = default;
        foreach (var rune in setting.text.EnumerateRunes())
        {
            if (rune.Value == '\n')
            {
                EndLine(lineStart, letters.Count);
                lineStart = letters.Count;
                x = 0;
            }
            else
            {
                var letter = Fonts.Find(rune, setting.isBold);
                float wide = letter.width * letterSize;
                if (index > 0 && LineBreaks.IsAllowed(before, rune))
                {
                    anyBreak = (letters.Count, x);
                    if (LineBreaks.IsPleasant(setting.text, index, setting.language)) goodBreak = anyBreak;
                }
                // Spaces have no face and never start a line; a single letter wider than the width
                // still gets placed.
                if (width > 0 && letter.face != null && x + wide > width + 0.01f && letters.Count > lineStart)
                {
                    // Breaks not beyond lineStart are spent. With none left, the word is cut
                    // before this letter.
                    var end = goodBreak.at > lineStart ? goodBreak : anyBreak.at > lineStart ? anyBreak : (at: letters.Count, x);
                    EndLine(lineStart, end.at);
                    for (int i = end.at; i < letters.Count; i++) letters[i] = letters[i] with { x = letters[i].x - end.x };
                    x -= end.x;
                    // It may lie behind the chosen goodBreak and still serve the new line.
                    anyBreak.x -= end.x;
                    lineStart = end.at;
                }
                if (letter.face != null) letters.Add(new(letter.face, letter.glyph, x, index));
                if (letter.width > 0) x += wide + setting.spacing * letterSize;
            }
            before = rune;
            // Counts chars, not letters, as IsPleasant indexes the string: a surrogate pair adds
            // 2.
            index += rune.Utf16SequenceLength;
        }
        EndLine(lineStart, letters.Count);
    }

    void EndLine(int first, int end)
    {
        // Measured from the last placed letter, so spaces and spacing behind it don't count.
        float right = end > first ? letters[end - 1].x + letters[end - 1].face.Width(letters[end - 1].glyph) * letterSize : 0;
        lines.Add(new(first, end, right));
    }
}
