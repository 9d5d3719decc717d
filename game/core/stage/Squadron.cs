namespace Shardwake;

/// <summary>A group of enemies in a stage's table. Its line and its way are seen from its place.</summary>
public sealed record Squadron(Template enemy, Vector2 place, int amount, Vector2 line, Vector2[] way)
{
    /// <summary>On lower difficulties it stays away: 1 to 3.</summary>
    public int difficulty { get; init; }

    /// <summary>It comes when the one above it has gone.</summary>
    public bool waits { get; init; }

    /// <summary>It comes when its place leaves the screen on the left.</summary>
    public bool comesFromLeft { get; init; }

    public static Squadron[] Read(string table) => PlainTable.Read($"stages/{table}.txt", Parse);

    /// <summary>Marks, enemy and place; then, after commas, how many on which line, and each point of their way.</summary>
    public static Squadron Parse(string written)
    {
        var parts = written.Split(',').Select(PlainTable.Words).ToArray();
        if (parts[0] is not [.. var marks, var enemy, var x, var y]) throw new FormatException("A squadron has an enemy and a place.");
        if (marks.FirstOrDefault(mark => mark is not ("then" or "left" or "medium" or "hard")) is { } unknown)
            throw new FormatException($"There is no mark \"{unknown}\".");

        string[] row = parts.Length > 1 ? parts[1] : ["1"];
        if (!int.TryParse(row[0], out int amount) || amount < 1) throw new FormatException($"\"{row[0]}\" should say how many they are.");
        var line = row.Length == 1 ? default : Point(row[1..]);
        return new Squadron(EnemyTemplates.Find(enemy), Point([x, y]), amount, line, [.. parts.Skip(2).Select(Point)])
        {
            difficulty = marks.Contains("hard") ? 3 : marks.Contains("medium") ? 2 : 1,
            waits = marks.Contains("then"),
            comesFromLeft = marks.Contains("left"),
        };
    }

    static Vector2 Point(string[] written) =>
        written is [var x, var y] ? new(PlainTable.Number(x), PlainTable.Number(y))
        : throw new FormatException($"\"{string.Join(' ', written)}\" should be two numbers.");
}
