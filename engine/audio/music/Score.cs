namespace Shardwake.Engine;

/// <summary>Times in beats, from the start of its section.</summary>
readonly record struct Note(float start, float length, int pitch, float loudness);

sealed record Part(Instrument instrument, List<Note> notes);

sealed record ScoreSection(string name, int bars, List<Part> parts);

/// <summary>A piece of music as it is written; see <see cref="ScoreReader"/> for the notation.</summary>
public sealed class Score
{
    internal float tempo = 120, volume;
    internal int beats = 4;
    internal Home home = Home.Usual;

    /// <summary>In the order of playing.</summary>
    internal readonly List<ScoreSection> sections = [];

    /// <summary>All are heard if there is none.</summary>
    internal Instrument? soloist;

    /// <summary>Where it goes on after the last section; -1 ends it.</summary>
    internal int loop = -1;

    internal float SecondsOf(ScoreSection section) => section.bars * beats * 60 / tempo;

    /// <summary>Counted through every repetition; nothing after the end.</summary>
    internal ScoreSection? Part(int number)
    {
        int count = sections.Count;
        if (number < count) return sections[number];
        return isEndless ? sections[loop + (number - count) % (count - loop)] : null;
    }

    /// <summary>The part that sounds at a second of the piece, and how far into it that is.</summary>
    internal (int part, float second) At(float second)
    {
        int part = 0;
        for (; Part(part) is { } section && second >= SecondsOf(section); part++) second -= SecondsOf(section);
        return (part, second);
    }

    /// <summary>The same piece when only one of its instruments is heard.</summary>
    public Score Only(Instrument instrument)
    {
        var part = (Score)MemberwiseClone();
        part.soloist = instrument;
        return part;
    }

    public bool Uses(Instrument instrument) => sections.Any(section => section.parts.Any(part => part.instrument == instrument));

    /// <summary>Once through.</summary>
    public float length => sections.Sum(SecondsOf);
    public bool isEndless => loop >= 0;

    public static Score Parse(string text, IReadOnlyDictionary<string, Instrument> instruments) =>
        new ScoreReader(instruments).Read(text);
}
