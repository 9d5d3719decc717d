namespace Shardwake.Engine;

/// <summary>Things on the graphics card by what they were made from. What no one has asked for in a while is freed.</summary>
sealed class CardMemory<TKey, TItem>(Func<TKey, TItem> upload, Action<TItem> free) : IDisposable where TKey : class
{
    /// <summary>Of the game's own clock: while the computer sleeps nothing grows old.</summary>
    const int SecondsToKeep = 30;

    sealed class Entry(TItem item)
    {
        public readonly TItem item = item;
        public double lastUsed;
    }

    readonly Dictionary<TKey, Entry> entries = [];
    readonly List<TKey> unused = [];
    double now = Time.unscaledNow;

    public bool Has(TKey key) => entries.ContainsKey(key);

    public TItem Get(TKey key)
    {
        if (!entries.TryGetValue(key, out var entry)) entries[key] = entry = new Entry(upload(key));
        entry.lastUsed = now;
        return entry.item;
    }

    /// <summary>Once a picture.</summary>
    public void Sweep()
    {
        now = Time.unscaledNow;
        foreach (var (key, entry) in entries)
            if (now - entry.lastUsed > SecondsToKeep) unused.Add(key);
        foreach (var key in unused)
        {
            free(entries[key].item);
            entries.Remove(key);
        }
        unused.Clear();
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values) free(entry.item);
    }
}
