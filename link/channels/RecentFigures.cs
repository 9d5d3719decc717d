namespace Shardwake.Link;

/// <summary>A figure that keeps changing: its last value, the average of the last few, and its extremes so far.</summary>
public sealed class RecentFigures
{
    readonly double[] samples;
    double sum;
    int count, next;
    bool hasExtremes;

    public double now { get; private set; }
    public double avg { get; private set; }
    public double min { get; private set; }
    public double max { get; private set; }

    /// <summary>Averages 2 to the power of this many samples, 4 to 1,024.</summary>
    public RecentFigures(int bitsHistory, double firstSample = 0)
    {
        samples = new double[1 << Math.Clamp(bitsHistory, 2, 10)];
        if (firstSample != 0) AddNewSample(firstSample);
    }

    public void AddNewSample(double sample)
    {
        now = sample;
        sum += sample - samples[next];
        samples[next] = sample;
        next = (next + 1) % samples.Length;
        count = Math.Min(count + 1, samples.Length);
        avg = sum / count;
        (min, max) = hasExtremes ? (Math.Min(min, sample), Math.Max(max, sample)) : (sample, sample);
        hasExtremes = true;
    }

    /// <summary>The next sample is both again.</summary>
    public void ResetMinMax() => hasExtremes = false;
}
