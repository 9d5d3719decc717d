using System.Numerics;

namespace Shardwake;

static class Spectrum
{
    const int Size = 4096;

    /// <summary>The middle of all energy in hertz, and the share below 200.</summary>
    public static (double centre, double bass) Of(float[] samples)
    {
        double sum = 0, weighted = 0, low = 0;
        for (int start = 0; start == 0 || start + Size <= samples.Length; start += Size)
        {
            var bins = new Complex[Size];
            for (int i = 0; i < Size && start + i < samples.Length; i++)
                bins[i] = samples[start + i] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Size));
            Transform(bins);
            for (int i = 1; i < Size / 2; i++)
            {
                double energy = bins[i].Magnitude * bins[i].Magnitude, hertz = i * (double)Clip.Rate / Size;
                sum += energy;
                weighted += energy * hertz;
                if (hertz < 200) low += energy;
            }
        }
        return (weighted / sum, low / sum);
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
