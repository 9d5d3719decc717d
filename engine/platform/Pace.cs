using System.Diagnostics;

namespace Shardwake.Engine;

/// <summary>
/// Tells when a picture is due, how many steps of the game's clock come before it, and how far it is on the way of the last.
/// </summary>
public sealed class Pace
{
    /// <summary>Below 15 pictures a second the game slows down rather than jumps.</summary>
    const int MostSteps = 4;

    /// <summary>How much of a refresh a picture may come too early, and how much of such an error is made good with each.</summary>
    const double Early = 0.2, Mended = 0.05;

    long before = Stopwatch.GetTimestamp();
    double due, refreshes;

    public bool isPictureDue { get; private set; }

    /// <summary>1 at the end of the last step. Where the screen keeps time with the game it always is.</summary>
    public float part { get; private set; } = 1;

    /// <param name="rate">Pictures a second that the screen shows; 0 if nobody knows.</param>
    public int Advance(double rate)
    {
        long now = Stopwatch.GetTimestamp();
        double passed = Stopwatch.GetElapsedTime(before, now).TotalSeconds;
        before = now;
        return Advance(passed, rate);
    }

    public int Advance(double seconds, double rate) =>
        Math.Min(KeepsTime(rate) ? AdvanceWhole(seconds) : AdvanceSmoothly(seconds, rate), MostSteps);

    /// <summary>
    /// Only about 60 does; of twice as many refreshes some steps would be seen for one and others for three. A screen of
    /// unknown rate is most likely one of 60, too.
    /// </summary>
    static bool KeepsTime(double rate) => rate == 0 || Math.Abs(rate * Time.Step - 1) < 0.02;

    /// <summary>A screen of about 60 Hz gets exactly one step a picture: its jitter must not show.</summary>
    int AdvanceWhole(double seconds)
    {
        due += seconds / Time.Step;
        int steps = due < 0.2 ? 0 : due < 1.8 ? 1 : (int)(due + 0.2);
        due -= steps;
        (isPictureDue, part) = (steps > 0, 1);
        return steps;
    }

    /// <summary>Counts whole refreshes, since what is drawn now is seen with the next one, however late this was called.</summary>
    int AdvanceSmoothly(double seconds, double rate)
    {
        refreshes += seconds * rate;
        isPictureDue = refreshes > 1 - Early;
        if (!isPictureDue) return 0;
        double passed = Math.Max(Math.Round(refreshes), 1);
        double mended = (refreshes - passed) * Mended;
        refreshes -= passed + mended;
        due = Math.Max(due + (passed + mended) / (rate * Time.Step), 0);
        int steps = (int)due;
        due -= steps;
        part = (float)due;
        return steps;
    }
}
