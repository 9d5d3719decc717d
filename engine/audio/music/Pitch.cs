namespace Shardwake.Engine;

/// <summary>Notes as numbers, a semitone each; a4 is 69.</summary>
static class Pitch
{
    static readonly int[] letters = [9, 11, 0, 2, 4, 5, 7];

    public static float Frequency(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads a letter with its sharps and flats, in either case; what follows stays in <paramref name="rest"/>.</summary>
    public static int Class(string text, out string rest)
    {
        int letter = text.Length > 0 ? char.ToLowerInvariant(text[0]) - 'a' : -1;
        if (letter is < 0 or > 6) throw new FormatException($"\"{text}\" is no note");
        int number = letters[letter], at = 1;
        for (; at < text.Length && text[at] is '#' or 'b'; at++) number += text[at] == '#' ? 1 : -1;
        rest = text[at..];
        return number;
    }

    public static int Parse(string text) =>
        Class(text, out string octave) + 12 * (int.TryParse(octave, out int number) ? number + 1
            : throw new FormatException($"\"{text}\" has no octave"));

    /// <summary>The lowest note of that name from <paramref name="low"/> on.</summary>
    public static int From(int low, int pitchClass) => low + ((pitchClass - low) % 12 + 12) % 12;
}
