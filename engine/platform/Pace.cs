using System.Diagnostics;

namespace Shardwake.Engine;

/// <summary>Tells how many steps of the game's clock are due between two pictures.</summary>
public sealed class Pace
{
    /// <summary>Below 15 pictures a second the game slows down rather than jumps.</summary>
    const int MostSteps = 4;

    long before = Stopwatch.GetTimestamp();
    double due;

    public int Advance()
    {
        long now = Stopwatch.GetTimestamp();
        double passed = Stopwatch.GetElapsedTime(before, now).TotalSeconds;
        before = now;
        return Advance(passed);
    }

    /// <summary>A screen of about 60 Hz gets exactly one step a picture: its jitter must not show.</summary>
    public int Advance(double seconds)
    {
        due += seconds / Time.Step;
        int steps = due < 0.2 ? 0 : due < 1.8 ? 1 : (int)(due + 0.2);
        due -= steps;
        if (steps <= MostSteps) return steps;
        due = 0;
        return MostSteps;
    }
}
