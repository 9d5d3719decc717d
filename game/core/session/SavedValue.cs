/*
 * Turns the marked public fields of GameManager into keyed accessors, one for a plain field and
 * one for each element of an array. All searches by reflection and keeps the result per kind of
 * mark, while Of does the splitting. The accessors take the session as an argument, so one list
 * serves whichever GameManager is passed in.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Shardwake;

/// <summary>One kept value: its key and rules, and where it lives in the session.</summary>
public sealed record SavedValue(string key, KeptAttribute rules, Func<GameManager, object> read, Action<GameManager, object> write)
{
    static readonly string[] difficulties = ["Easy", "Medium", "Hard"];
    static readonly ConcurrentDictionary<Type, SavedValue[]> found = new();
    /// <summary>
    /// Supplies defaults and array sizes; writing to it would change what normal returns.
    /// </summary>
    static readonly GameManager fresh = new();

    /// <summary>What every player starts with.</summary>
    public object normal => read(fresh);

    /// <summary>All values with one kind of mark.</summary>
    public static IReadOnlyList<SavedValue> All<T>() where T : KeptAttribute => found.GetOrAdd(typeof(T), _ =>
    [
        .. from field in typeof(GameManager).GetFields()
           let mark = field.GetCustomAttribute<T>()
           where mark != null
           from value in Of(field, mark)
           select value,
    ]);

    static IEnumerable<SavedValue> Of(FieldInfo field, KeptAttribute mark)
    {
        string key = mark.key ?? field.Name;
        if (!field.FieldType.IsArray) return [new(key, mark, g => field.GetValue(g)!, field.SetValue)];
        var sample = (Array)field.GetValue(fresh)!;
        int columns = sample.Rank == 1 ? 1 : sample.GetLength(1);
        // The key is a pattern here: row 1, column 2 gives 1 for {0}, 2 for {1} and Hard for {2}.
        // A fourth column would overrun difficulties.
        return from row in Enumerable.Range(0, sample.GetLength(0))
               from column in Enumerable.Range(0, columns)
               let at = sample.Rank == 1 ? new[] { row } : [row, column]
               select new SavedValue(string.Format(key, row, row + 1, difficulties[column]), mark,
                   g => ((Array)field.GetValue(g)!).GetValue(at)!, (g, v) => ((Array)field.GetValue(g)!).SetValue(v, at));
    }
}
