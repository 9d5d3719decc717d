using System.Diagnostics;

namespace Shardwake.Link;

/// <summary>The one clock of the link, in steps of 100 ns as in <see cref="TimeSpan"/>. All else is told the time.</summary>
public static class LinkClock
{
    public static long now => Stopwatch.GetElapsedTime(0).Ticks;
}
