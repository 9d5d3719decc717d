namespace Shardwake;

/// <summary>Two games run at once and both save: nothing that was reached in either is lost.</summary>
public static class SaveMerge
{
    /// <param name="joined">What will be kept, so far with the latest change of each value.</param>
    public static void Settle(Dictionary<string, object> joined, IReadOnlyDictionary<string, object> own, IReadOnlyDictionary<string, object> others)
    {
        // all players but the first have their name before the keys
        foreach (string player in own.Keys.Select(key => key[..(key.LastIndexOf('/') + 1)]).Distinct()) Settle(player, joined, own, others);
    }

    static void Settle(string player, Dictionary<string, object> joined, IReadOnlyDictionary<string, object> own, IReadOnlyDictionary<string, object> others)
    {
        var shared = SavedValue.All<SavedAttribute>().Select(value => value with { key = player + value.key })
            .Where(value => own.ContainsKey(value.key) && others.ContainsKey(value.key)).ToLookup(value => value.rules.merge);
        foreach (var value in shared[Merge.Higher]) joined[value.key] = (IsHigher(value) ? own : others)[value.key];
        foreach (var value in shared[Merge.Shorter]) joined[value.key] = (IsShorter(value) ? own : others)[value.key];
        foreach (var rule in new[] { Merge.Date, Merge.PlayTime })
        {
            var first = shared[rule].LastOrDefault(value => Number(own, value) != Number(others, value));
            if (first == null) continue;
            foreach (var value in shared[rule]) joined[value.key] = (IsHigher(first) ? own : others)[value.key];
        }

        bool IsHigher(SavedValue value) => Number(own, value) > Number(others, value);
        bool IsShorter(SavedValue value) => Number(own, value) != 0 && (Number(others, value) == 0 || !IsHigher(value));
    }

    static double Number(IReadOnlyDictionary<string, object> values, SavedValue value) =>
        values[value.key] is IConvertible number and not string ? number.ToDouble(null) : 0;
}
