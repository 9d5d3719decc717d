/*
 * Keeps leaderboards in memory and stores them as one JSON text in PersistentData. The constructor
 * reads that text once; after that callers change the public boards directly, and a change
 * outlives the program only if Save is called afterwards. Save writes all boards anew, not just
 * what has changed.
 */
using System.Text.Json;

namespace Shardwake;

/// <summary>The boards that controllers' players have on this computer, by name; each has its lines by who made them.</summary>
public sealed class LocalBoards
{
    /// <summary>What becomes of a score that is reported or asked for, by number.</summary>
    public static readonly string[] ResultMessages =
    [
        "Success. Score found and returned.",
        "Score not found. Default value returned.",
        "Error: Player score reported/requested on group-score leaderboard.",
        "Error: Group score reported/requested on player-score leaderboard.",
        "Error: Point score reported/requested on time-score leaderboard.",
        "Error: Time score reported/requested on point-score leaderboard.",
        "Error: Attempted to record a score of 0. Zero score is not allowed.",
        "Error: Passed null for player.",
        "Error: A required argument to method is null.",
        "Error: Bad arguments to method.",
        "Error: Leaderboard in Board accessor is null. Parameters to Board creator did not match online parameters for leaderboard.",
    ];

    const string Key = "_Leaderboards";
    static readonly JsonSerializerOptions readable = new() { WriteIndented = true };

    // as they are written: maps as two lists
    sealed record Set(string gameID, string?[]? _keys, Board?[]? _values);
    /// <summary>
    /// Keys and values pair up by index. The parameter names are the JSON property names, so
    /// renaming one loses that part of text already stored. Load ignores topScores, which Save
    /// leaves empty.
    /// </summary>
    sealed record Board(LeaderboardID[]? _keys, Line?[]? _values, Line[] topScores);
    sealed record Line(long _dateValue, LeaderboardID _id, string? _name, string[]? _playerNames);

    readonly PersistentData store;

    public readonly Dictionary<string, Dictionary<LeaderboardID, LeaderboardEntry>> boards = [];

    public LocalBoards(PersistentData store)
    {
        this.store = store;
        string text = store.GetString(Key, "");
        if (text != "") Load(text);
    }

    public void Save()
    {
        // Keys and Values of an unchanged dictionary run in the same order, which keeps each pair
        // at one index.
        var written = boards.Values.Select(board => new Board([.. board.Keys], [.. board.Values.Select(Write)], []));
        store.SetString(Key, JsonSerializer.Serialize(new Set(Controllers.GameID, [.. boards.Keys], [.. written]), readable));
    }

    /// <summary>Whatever makes no sense is left out.</summary>
    void Load(string text)
    {
        try
        {
            // Parsing ends before the first board is added, so damaged text leaves boards empty.
            var set = JsonSerializer.Deserialize<Set>(text);
            // Zip stops at the shorter list: three names with two boards give two.
            foreach (var (name, board) in (set?._keys ?? []).Zip(set?._values ?? []))
            {
                if (name == null) continue;
                // A null board still gets an empty entry, and a repeated name starts over.
                var lines = boards[name] = [];
                foreach (var (id, line) in (board?._keys ?? []).Zip(board?._values ?? []))
                    if (line != null) lines[id] = Read(line);
            }
        }
        catch (JsonException damage)
        {
            Log.Warning($"The local boards can't be read and begin anew: {damage.Message}");
        }
    }

    static Line Write(LeaderboardEntry entry) => new(entry.dateTime.Ticks, entry.id, entry.name, entry.playerNames);

    /// <summary>
    /// The DateTime constructor throws on ticks out of range, so -5 becomes 0. Only ticks are
    /// stored, so Kind comes back as Unspecified.
    /// </summary>
    static LeaderboardEntry Read(Line line) =>
        new(line._id, line._name ?? "", line._playerNames ?? [], new DateTime(Math.Clamp(line._dateValue, 0, DateTime.MaxValue.Ticks)));
}
