namespace Shardwake;

/// <summary>A group of enemies in a stage's table. Its line and its way are seen from its place.</summary>
public sealed record Squadron(Template enemy, Vector2 place, int amount, Vector2 line, Vector2[] way)
{
    static readonly string[] counted = ["transport", "bat", "crasher", "mech"];
    static readonly string[] difficulties = ["easy", "medium", "hard"];
    static readonly string[] marks = [.. difficulties, "then", "left", "rides", .. counted];

    /// <summary>The difficulties on which it comes.</summary>
    public int[] comesOn { get; init; } = [1, 2, 3];

    /// <summary>It comes when the one above it has gone, or never, if the screen has reached its place by then.</summary>
    public bool waits { get; init; }

    /// <summary>It comes when its place leaves the screen on the left.</summary>
    public bool comesFromLeft { get; init; }

    /// <summary>It travels with the screen.</summary>
    public bool rides { get; init; }

    /// <summary>The achievement for which all of its kind must fall: "transport", "bat", "crasher" or "mech".</summary>
    public string counts { get; init; } = "";

    public static Squadron[] Read(string table)
    {
        Vector2 from = default;
        return [.. PlainTable.Read(table, line => Parse(line, ref from)).OfType<Squadron>()];
    }

    /// <summary>Marks, enemy and place; then, after commas, how many on which line, and each point of their way.</summary>
    /// <param name="from">Places are seen from here. A row "from x y" moves it and is no squadron.</param>
    public static Squadron? Parse(string written, ref Vector2 from)
    {
        var parts = written.Split(',').Select(PlainTable.Words).ToArray();
        if (parts[0] is ["from", .. var origin])
        {
            from = Point(origin);
            return null;
        }
        if (parts[0] is not [.. var said, var enemy, var x, var y]) throw new FormatException("A squadron has an enemy and a place.");
        if (said.FirstOrDefault(mark => !marks.Contains(mark)) is { } unknown) throw new FormatException($"There is no mark \"{unknown}\".");

        string[] row = parts.Length > 1 ? parts[1] : ["1"];
        if (!int.TryParse(row[0], out int amount) || amount < 1) throw new FormatException($"\"{row[0]}\" should say how many they are.");
        int[] named = [.. difficulties.Index().Where(mark => said.Contains(mark.Item)).Select(mark => mark.Index + 1)];
        var line = row.Length == 1 ? default : Point(row[1..]);
        return new Squadron(EnemyTemplates.Find(enemy), from + Point([x, y]), amount, line, [.. parts.Skip(2).Select(Point)])
        {
            comesOn = named is [] ? [1, 2, 3] : named is [2] ? [2, 3] : named,
            waits = said.Contains("then"),
            comesFromLeft = said.Contains("left"),
            rides = said.Contains("rides"),
            counts = said.FirstOrDefault(counted.Contains) ?? "",
        };
    }

    static Vector2 Point(string[] written) =>
        written is [var x, var y] ? new(PlainTable.Number(x), PlainTable.Number(y))
        : throw new FormatException($"\"{string.Join(' ', written)}\" should be two numbers.");
}
