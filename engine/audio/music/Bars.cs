namespace Shardwake.Engine;

/// <summary>Takes the bars of a written line apart.</summary>
static class Bars
{
    /// <summary>Bars made of these alone need no spaces: every sign is a step.</summary>
    const string ShortSigns = "123456789.-xXo*!',";

    /// <summary>Tells each sign with its start and length in beats; too few bars are repeated.</summary>
    public static void Read(string text, int count, int beats, Action<float, float, string> tell)
    {
        string[][] bars = [.. text.Trim().Trim('|').Split('|').Select(Steps)];
        for (int i = 1; i < bars.Length; i++)
            if (bars[i] is ["%"]) bars[i] = bars[i - 1];
        string sounding = "";
        float since = 0;
        for (int bar = 0; bar < count; bar++)
        {
            string[] steps = bars[bar % bars.Length];
            for (int i = 0; i < steps.Length; i++)
            {
                if (steps[i] == "-") continue;
                float now = (bar + i / (float)steps.Length) * beats;
                if (sounding != "") tell(since, now - since, sounding);
                (since, sounding) = (now, steps[i] == "." ? "" : steps[i]);
            }
        }
        if (sounding != "") tell(since, count * beats - since, sounding);
    }

    static string[] Steps(string bar)
    {
        if (!bar.All(sign => sign == ' ' || ShortSigns.Contains(sign)))
            return bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var steps = new List<string>();
        foreach (char sign in bar.Where(sign => sign != ' '))
        {
            if (sign is '!' or '\'' or ',') steps[^1] += sign;
            else steps.Add(sign.ToString());
        }
        return steps.Count > 0 ? [.. steps] : throw new FormatException("an empty bar");
    }

    /// <summary>How loud a line begins and ends, if the word says so: "mf", "p&lt;f".</summary>
    public static (float, float)? Dynamics(string word)
    {
        int turn = word.IndexOfAny(['<', '>']);
        if (turn > 0) return Level(word[..turn]) is { } from && Level(word[(turn + 1)..]) is { } to ? (from, to) : null;
        return Level(word) is { } level ? (level, level) : null;
    }

    static float? Level(string word) => word switch
    {
        "pp" => 0.22f,
        "p" => 0.35f,
        "mp" => 0.5f,
        "mf" => 0.7f,
        "f" => 0.9f,
        "ff" => 1.1f,
        _ => null,
    };
}
