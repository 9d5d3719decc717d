using System.Diagnostics;

namespace Shardwake.Bench;

/// <summary>What a scene costs: the mean and the worst frame, and the memory made in a second of play.</summary>
readonly record struct Figures(string name, double mean, double worst, double kilobytes)
{
    const int WarmUp = 600;

    public static Figures Measure(string name, Action<World> build, int seconds)
    {
        using var world = new World();
        build(world);
        world.Step(WarmUp);
        GC.Collect();
        long memory = GC.GetAllocatedBytesForCurrentThread();
        double total = 0, worst = 0;
        for (int i = 0; i < seconds * 60; i++)
        {
            long start = Stopwatch.GetTimestamp();
            world.Step();
            double took = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            total += took;
            worst = Math.Max(worst, took);
        }
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        return new Figures(name, total / (seconds * 60), worst, memory / 1024.0 / seconds);
    }

    public override string ToString() =>
        FormattableString.Invariant($"{name,-34}{mean,12:0.000}{worst,9:0.00}{kilobytes,13:0}{Time.Step * 1000 / mean,13:0}");
}
