namespace Shardwake.Engine;

/// <summary>
/// Reads a score:
/// <code>
/// tempo 150
/// home D F G A C              its first note and those that a series of sounds climbs through, if not these
/// play Intro Drive Theme       the sections in their order
/// loop Drive                   and where it begins again; without this line the piece ends
///
/// [Drive 8]                    a section of eight bars
/// chords   Dm | Bb | F C | A7
/// bass f   1.1.8.1. 1.1.8.15   an instrument, how loud (pp to ff, or p&lt;f), and its bars
/// lead mf  d5 - - a4 g - f - | bb4+d5 - . . |
///        | c5 - - -            a line goes on
/// kick     x...x...x...x.o.
/// </code>
/// The steps of a bar share it evenly, and a line shorter than its section repeats. "-" holds the last note, "." is
/// silence, "+" joins notes, "!" accents one, "%" is the bar before once more. A note keeps the octave of the last.
/// Numbers are steps above the root of the chord, "*" is the whole chord; "'" lifts and "," lowers by an octave.
/// A drum is hit with "x", hard with "X", softly with "o".
/// </summary>
sealed class ScoreReader(IReadOnlyDictionary<string, Instrument> instruments)
{
    readonly Score score = new();
    readonly Dictionary<string, ScoreSection> sections = [];
    ScoreSection? section;
    List<(float start, Chord chord)> chords = [];

    public Score Read(string text)
    {
        string[] order = [];
        string loop = "";
        var lines = Join(text);
        foreach (var (number, line) in lines)
        {
            try
            {
                string[] words = line.Split(' ', 2, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
                string rest = words.Length > 1 ? words[1] : "";
                if (line[0] == '[') Begin(line.Trim('[', ']').Split(' '));
                else if (section != null) ReadPart(words[0], rest);
                else if (words[0] == "tempo") score.tempo = float.Parse(rest);
                else if (words[0] == "volume") score.volume = float.Parse(rest);
                else if (words[0] == "beats") score.beats = int.Parse(rest);
                else if (words[0] == "home") score.home = new Home(rest);
                else if (words[0] == "play") order = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                else if (words[0] == "loop") loop = rest;
                else throw new FormatException($"\"{words[0]}\" means nothing here");
            }
            catch (Exception fault) when (fault is FormatException or KeyNotFoundException or IndexOutOfRangeException)
            {
                throw new FormatException($"line {number}: {fault.Message}", fault);
            }
        }
        foreach (string name in order)
            score.sections.Add(sections.TryGetValue(name, out var found) ? found : throw new FormatException($"there is no section {name}"));
        if (loop != "" && (score.loop = Array.IndexOf(order, loop)) < 0) throw new FormatException($"{loop} is not played");
        return score;
    }

    /// <summary>Lines that say something, each with what goes on below it.</summary>
    static List<(int number, string text)> Join(string text)
    {
        var lines = new List<(int number, string text)>();
        int number = 0;
        foreach (string raw in text.Split('\n'))
        {
            number++;
            string line = raw.Trim();
            if (line == "" || line[0] == '#') continue;
            if (line[0] == '|') lines[^1] = (lines[^1].number, lines[^1].text.TrimEnd('|', ' ') + " " + line);
            else lines.Add((number, line));
        }
        return lines;
    }

    void Begin(string[] title)
    {
        section = new ScoreSection(title[0], int.Parse(title[1]), []);
        sections[section.name] = section;
        chords = [];
    }

    void ReadPart(string name, string text)
    {
        if (name == "chords")
        {
            Bars.Read(text, section!.bars, score.beats, (start, _, sign) => chords.Add((start, new Chord(sign))));
            return;
        }
        if (!instruments.TryGetValue(name, out var instrument)) throw new KeyNotFoundException($"there is no instrument {name}");
        var (first, last) = (0.7f, 0.7f);
        int end = text.IndexOf(' ');
        if (end > 0 && Bars.Dynamics(text[..end]) is { } range) ((first, last), text) = (range, text[end..]);
        var notes = new List<Note>();
        int octave = 4;
        float whole = section!.bars * score.beats;
        Bars.Read(text, section.bars, score.beats, (start, length, sign) =>
        {
            float loudness = first + (last - first) * start / whole;
            if (sign.EndsWith('!')) loudness *= 1.35f;
            loudness *= 1 - instrument.accent * Weakness(start);
            foreach (string one in sign.TrimEnd('!').Split('+'))
                foreach (int pitch in Pitches(one, start, instrument, ref octave))
                    notes.Add(new Note(start, length, pitch, loudness * (one == "X" ? 1.35f : one == "o" ? 0.5f : 1)));
        });
        section.parts.Add(new Part(instrument, notes));
    }

    /// <summary>0 on a beat, a half halfway to the next, 1 anywhere else.</summary>
    static float Weakness(float start) => IsWhole(start) ? 0 : IsWhole(start * 2) ? 0.5f : 1;

    static bool IsWhole(float number) => MathF.Abs(number - MathF.Round(number)) < 0.01f;

    IEnumerable<int> Pitches(string sign, float start, Instrument instrument, ref int octave)
    {
        if (sign is "x" or "X" or "o") return [(int)MathF.Round(start * 4) % Instrument.Blows];
        int shift = 12 * (sign.Count(c => c == '\'') - sign.Count(c => c == ','));
        sign = sign.TrimEnd('\'', ',');
        if (char.IsUpper(sign[0])) return new Chord(sign).All(instrument.low + shift);
        if (char.IsLower(sign[0]))
        {
            int pitch = Pitch.Class(sign, out string rest);
            if (rest != "") octave = int.Parse(rest);
            return [pitch + 12 * (octave + 1) + shift];
        }
        var chord = chords.FindLast(change => change.start <= start + 0.001f).chord
            ?? throw new FormatException($"\"{sign}\" needs a line of chords above");
        return sign == "*" ? chord.All(instrument.low + shift) : [chord.Step(int.Parse(sign), instrument.low) + shift];
    }
}
