using System.Diagnostics;

namespace Shardwake.Bench;

/// <summary>What a scene costs: the usual and the worst frame, and the memory made in a second of play.</summary>
readonly record struct Figures(string name, double usual, double worst, double kilobytes)
{
    /// <summary>Long enough for the compiler to have done its best.</summary>
    const int WarmUp = 1800;

    public static Figures Measure(string name, Action<World> build, int seconds)
    {
        using var world = new World();
        build(world);
        world.Step(WarmUp);
        GC.Collect();
        long memory = GC.GetAllocatedBytesForCurrentThread();
        var frames = new double[seconds * 60];
        for (int i = 0; i < frames.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            world.Step();
            frames[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        memory = GC.GetAllocatedBytesForCurrentThread() - memory;
        Array.Sort(frames);
        return new Figures(name, frames[frames.Length / 2], frames[^1], memory / 1024.0 / seconds);
    }

    public override string ToString() =>
        FormattableString.Invariant($"{name,-34}{usual,12:0.000}{worst,9:0.00}{kilobytes,13:0}{Time.Step * 1000 / usual,13:0}");
}
