namespace Shardwake.Link;

/// <summary>Lines for the log that others can cause: few, short, and each of them one line.</summary>
sealed class Complaints(Action<string> warn)
{
    const int MostInSecond = 5, Longest = 200;

    long second;
    int count;

    public void Add(string text, long now)
    {
        if (now / TimeSpan.TicksPerSecond != second) (second, count) = (now / TimeSpan.TicksPerSecond, 0);
        if (count++ >= MostInSecond) return;
        warn(string.Concat(text.Take(Longest).Select(letter => char.IsControl(letter) ? ' ' : letter)));
    }
}
