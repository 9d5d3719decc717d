/*
 * Turns a script of timed presses into records and feeds them to the first player's input. Read
 * splits the script at commas and parses each entry; a malformed one throws FormatException. Play
 * must then run before each step of the world, since it acts only by the time it is given.
 */
using System.Globalization;

namespace Shardwake.Tools;

/// <summary>One press of a script like "Pause@4,Fire@1-9,Horizontal=-1@3-5": one of <see cref="Actions"/>, how far if not fully, and when.</summary>
public sealed record Presses(int action, float value, float from, float to)
{
    const float Moment = 0.05f;

    public static Presses[] Read(string script) => [.. script.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(One)];

    /// <summary>
    /// Holds the value from the start up to but not including the end, then writes 0 for one Moment
    /// to let go. Outside that it leaves the input alone, so several presses can share an action.
    /// </summary>
    public void Play(float seconds)
    {
        if (seconds >= from && seconds < to) Input.players[0].Set(action, value);
        else if (seconds >= to && seconds < to + Moment) Input.players[0].Set(action, 0);
    }

    static Presses One(string text)
    {
        if (text.Split('@') is not [var begin, var end]) throw new FormatException($"{text} should say when, like Fire@4.");
        var (what, when) = (begin.Split('='), end.Split('-'));
        // "Horizontal=-1@3-5" gives -1 from 3 to 5; "Fire@4" gives 1 from 4 to 4.05.
        float from = Number(when[0]);
        return new(Action(what[0]), what.Length > 1 ? Number(what[1]) : 1, from, when.Length > 1 ? Number(when[1]) : from + Moment);
    }

    /// <summary>Also by its number.</summary>
    static int Action(string name) =>
        int.TryParse(name, out int number) ? number
        : typeof(Actions).GetField(name)?.GetRawConstantValue() as int?
        ?? throw new FormatException($"There is no action {name}, only " + string.Join(", ", typeof(Actions).GetFields().Select(field => field.Name)));

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
