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
        // a space hangs behind its line, and a dash between two spaces stays with the word before it
        if (next.Value is ' ' or WideSpace or '–' or '—') return false;
        if (before.Value is ' ' or '-' or WideSpace) return true;
        if (!IsIdeograph(before.Value) && !IsIdeograph(next.Value)) return false;
        return !Has(NeverFirst, next) && !Has(NeverLast, before);
    }

    /// <summary>False where a line may end before the letter at that index but had better not.</summary>
    public static bool IsPleasant(string text, int next, string? language)
    {
        if (text[next - 1] == ' ') return !EndsInLoneLetter(text.AsSpan(0, next - 1));
        return language switch
        {
            "ja" => !IsInsidePhrase(text[next - 1], text[next]),
            "zh-Hans" => !char.IsLetterOrDigit(text[next - 1]), // nothing but marks tells where a word ends
            _ => true,
        };
    }

    /// <summary>A word of one letter leans on the next word.</summary>
    static bool EndsInLoneLetter(ReadOnlySpan<char> text) =>
        text.Length > 0 && char.IsLetter(text[^1]) && (text.Length == 1 || !char.IsLetterOrDigit(text[^2]));

    /// <summary>Japanese phrases end in hiragana, which never begins one after another letter.</summary>
    static bool IsInsidePhrase(char before, char next) =>
        char.IsLetterOrDigit(before) && char.IsLetterOrDigit(next) && (!IsHiragana(before) || IsHiragana(next) || before is 'っ' or 'お' or 'ご');

    static bool Has(string letters, Rune letter) => letter.IsBmp && letters.Contains((char)letter.Value);

    static bool IsHiragana(char letter) => letter is >= 'ぁ' and <= 'ゟ';

    static bool IsIdeograph(int letter) => letter is >= 0x2e80 and <= 0x9fff or >= 0xf900 and <= 0xfaff or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
