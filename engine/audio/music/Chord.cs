namespace Shardwake.Engine;

/// <summary>A root and its scale: "Dm", "Bb", "A7", "Gsus", "E5".</summary>
sealed class Chord
{
    static readonly int[]
        major = [0, 2, 4, 5, 7, 9, 11, 12, 14],
        minor = [0, 2, 3, 5, 7, 8, 10, 12, 14];

    readonly int root;
    readonly int[] scale, tones;

    public Chord(string text)
    {
        root = Pitch.Class(text, out string kind);
        scale = kind.StartsWith('m') && kind != "maj7" ? minor : major;
        tones = kind switch
        {
            "" or "m" => [1, 3, 5],
            "7" or "m7" or "maj7" => [1, 3, 5, 7],
            "sus" => [1, 4, 5],
            "sus2" => [1, 2, 5],
            "5" => [1, 5],
            _ => throw new FormatException($"\"{text}\" is no chord"),
        };
        if (kind == "7") scale = [0, 2, 4, 5, 7, 9, 10, 12, 14];
        if (kind == "sus") scale = [0, 2, 5, 5, 7, 9, 10, 12, 14];
    }

    /// <summary>The first, third, fifth… note above the root.</summary>
    public int Step(int number, int low) => Pitch.From(low, root) + scale[number - 1];

    /// <summary>All its notes within an octave, so that neighbours in a piece lie close together.</summary>
    public IEnumerable<int> All(int low) => tones.Select(tone => Pitch.From(low, root + scale[tone - 1]));
}
