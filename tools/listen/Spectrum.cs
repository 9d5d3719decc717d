namespace Shardwake;

static class Spectrum
{
    public const int Size = 4096;
    const double LowestOctave = 31.25;

    static readonly Complex[] turns = [.. Enumerable.Range(0, Size / 2).Select(i => Complex.FromPolarCoordinates(1, -Math.Tau * i / Size))];

    /// <summary>Energy by frequency around a moment; each step is <see cref="Clip.Rate"/> / <see cref="Size"/> hertz.</summary>
    public static double[] At(ReadOnlySpan<float> samples, int start)
    {
        var bins = new Complex[Size];
        for (int i = 0; i < Size && start + i < samples.Length; i++)
            bins[i] = samples[start + i] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Size));
        Transform(bins);
        return [.. bins.Take(Size / 2).Select(bin => bin.Magnitude * bin.Magnitude)];
    }

    /// <summary>The middle of all energy in hertz, and the share of each octave in decibels, from 31 to 16,000 hertz.</summary>
    public static (double centre, double[] octaves) Of(ReadOnlySpan<float> samples)
    {
        double sum = 0, weighted = 0;
        var octaves = new double[10];
        for (int start = 0; start == 0 || start + Size <= samples.Length; start += Size)
        {
            double[] energy = At(samples, start);
            for (int i = 1; i < energy.Length; i++)
            {
                double hertz = i * (double)Clip.Rate / Size;
                sum += energy[i];
                weighted += energy[i] * hertz;
                octaves[Math.Clamp((int)Math.Round(Math.Log2(hertz / LowestOctave)), 0, octaves.Length - 1)] += energy[i];
            }
        }
        return (weighted / sum, [.. octaves.Select(octave => 10 * Math.Log10(octave / sum + 1e-9))]);
    }

    /// <summary>In place: sorted by their numbers read backwards, then joined to ever larger halves.</summary>
    static void Transform(Complex[] bins)
    {
        for (int i = 0, mirrored = 0; i < Size; i++)
        {
            if (i < mirrored) (bins[i], bins[mirrored]) = (bins[mirrored], bins[i]);
            int bit = Size / 2;
            for (; (mirrored & bit) != 0; bit /= 2) mirrored -= bit;
            mirrored += bit;
        }
        for (int half = 1; half < Size; half *= 2)
        {
            for (int at = 0; at < Size; at++)
            {
                if ((at & half) != 0) continue;
                var turned = bins[at + half] * turns[at % half * (Size / 2 / half)];
                (bins[at], bins[at + half]) = (bins[at] + turned, bins[at] - turned);
            }
        }
    }
}
