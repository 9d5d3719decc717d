namespace Shardwake.Engine;

/// <summary>Where a piece is at home. Tuned sounds move to its first note, and a series of them climbs through them all.</summary>
sealed class Home
{
    /// <summary>What tuned sounds are written in.</summary>
    const int Written = 2;

    /// <summary>After these a series goes on an octave lower.</summary>
    const int Octaves = 2;

    public static readonly Home Usual = new("D F G A C");

    /// <summary>Semitones from the first note up.</summary>
    readonly int[] steps;
    readonly int move;

    public Home(string notes)
    {
        int[] classes = [.. notes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(note => Pitch.Class(note, out _))];
        steps = [.. classes.Select(note => Pitch.From(classes[0], note) - classes[0])];
        move = Pitch.From(Written - 6, classes[0]) - Written;
    }

    /// <summary>How many semitones a tuned sound moves when it is the first of a series, the second…</summary>
    public int Height(int number)
    {
        int top = steps.Length * Octaves;
        if (number > top) number = steps.Length + (number - top - 1) % (top - steps.Length + 1);
        return move + steps[number % steps.Length] + 12 * (number / steps.Length);
    }
}
