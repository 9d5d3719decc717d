using System.Text;

namespace Shardwake.Engine;

/// <summary>Where a line of text may end.</summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！）］｝」』】〕〉》”’ー～〜…‥々ゝゞヽヾ％"
        + "ぁぃぅぇぉっゃゅょゎァィゥェォヵヶッャュョヮ!?,.:;)%";
    const string NeverLast = "（［｛「『【〔〈《“‘(";
    const int WideSpace = 0x3000;

    /// <summary>After spaces and hyphens; between any two letters of scripts that have no spaces.</summary>
    public static bool IsAllowed(Rune before, Rune next)
    {
        // A space hangs behind its line, and a dash between two spaces stays with the word before it.
        if (next.Value is ' ' or WideSpace or '–' or '—') return false;
        if (before.Value is ' ' or '-' or WideSpace) return true;
        if (!IsIdeograph(before.Value) && !IsIdeograph(next.Value)) return false;
        return !Has(NeverFirst, next) && !Has(NeverLast, before);
    }

    /// <summary>Japanese phrases end in hiragana: a break between other letters, or before hiragana, tears a word apart.</summary>
    public static bool TearsWord(Rune before, Rune next) =>
        Rune.IsLetter(before) && Rune.IsLetter(next) && (!IsHiragana(before) || IsHiragana(next) || Has("っおご", before));

    static bool Has(string letters, Rune letter) => letter.IsBmp && letters.Contains((char)letter.Value);

    static bool IsHiragana(Rune letter) => letter.Value is >= 0x3041 and <= 0x309f;

    static bool IsIdeograph(int letter) => letter is >= 0x2e80 and <= 0x9fff or >= 0xf900 and <= 0xfaff or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
