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

    /// <summary>In the order of playing.</summary>
    internal readonly List<ScoreSection> sections = [];

    /// <summary>Where it goes on after the last section; -1 ends it.</summary>
    internal int loop = -1;

    internal float SecondsOf(ScoreSection section) => section.bars * beats * 60 / tempo;

    /// <summary>Once through.</summary>
    public float length => sections.Sum(SecondsOf);
    public bool isEndless => loop >= 0;

    public static Score Parse(string text, IReadOnlyDictionary<string, Instrument> instruments) =>
        new ScoreReader(instruments).Read(text);
}
