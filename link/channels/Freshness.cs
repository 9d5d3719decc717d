namespace Shardwake.Link;

/// <summary>Tells a new packet from a late or doubled one by its number, which runs from 0 to 255 and round again.</summary>
public sealed class Freshness(long patience = long.MaxValue)
{
    const int Low = 50, High = 200;

    int last = -1;
    long lastAt;

    /// <summary>After so much time without a new packet any will do: the numbers may have gone round unseen.</summary>
    public bool Take(byte id, long now)
    {
        if (last >= 0 && now - lastAt < patience && !IsAfterLast(id)) return false;
        (last, lastAt) = (id, now);
        return true;
    }

    bool IsAfterLast(byte id) => last switch
    {
        > High => id > last || id < Low,
        < Low => id > last && id <= High,
        _ => id > last,
    };
}
