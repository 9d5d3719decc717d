namespace Shardwake.Engine;

/// <summary>Things on the graphics card by what they were made from. What no one has asked for in a while is freed.</summary>
sealed class CardMemory<TKey, TItem>(Func<TKey, TItem> upload, Action<TItem> free) : IDisposable where TKey : class
{
    const int SecondsToKeep = 30;

    /// <summary>While the computer sleeps, or nobody sees the game, nothing grows old.</summary>
    const double LongestPicture = 0.1;

    sealed class Entry(TItem item)
    {
        public readonly TItem item = item;
        public double lastUsed;
    }

    readonly Dictionary<TKey, Entry> entries = [];
    readonly List<TKey> unused = [];
    double now, lastPicture;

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
        now += Math.Clamp(Time.unscaledNow - lastPicture, 0, LongestPicture);
        lastPicture = Time.unscaledNow;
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
