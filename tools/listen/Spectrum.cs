using System.Numerics;

namespace Shardwake;

static class Spectrum
{
    public const int Size = 4096;
    const double LowestOctave = 31.25;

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

    static void Transform(Span<Complex> bins)
    {
        if (bins.Length == 1) return;
        int half = bins.Length / 2;
        Complex[] even = new Complex[half], odd = new Complex[half];
        for (int i = 0; i < half; i++) (even[i], odd[i]) = (bins[2 * i], bins[2 * i + 1]);
        Transform(even);
        Transform(odd);
        for (int i = 0; i < half; i++)
        {
            var turned = odd[i] * Complex.FromPolarCoordinates(1, -Math.PI * i / half);
            (bins[i], bins[i + half]) = (even[i] + turned, even[i] - turned);
        }
    }
}
