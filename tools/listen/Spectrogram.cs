/*
 * Draws 1600 columns, each from the spectrum at its moment, over nine octaves from 40 to 20,480
 * Hz. Save fills them in parallel without a lock, as each column writes only its own pixels, and
 * Colour turns the loudest energy within a row into hue and brightness. The folder must exist
 * already.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>A picture of a sound: time to the right, pitch upwards an octave to each line, brighter is louder.</summary>
static class Spectrogram
{
    const int Width = 1600, OctaveHeight = 80, Height = 9 * OctaveHeight;
    const float LowestHertz = 40, Quietest = -80;

    public static void Save(string path, float[] samples)
    {
        var pixels = new SKColor[Width * Height];
        Parallel.For(0, Width, x =>
        {
            // As int the product would overflow from about 1.3 million samples on.
            double[] energy = Spectrum.At(samples, (int)((long)samples.Length * x / Width));
            for (int y = 0; y < Height; y++)
                pixels[(Height - 1 - y) * Width + x] = y % OctaveHeight == 0 ? SKColors.DimGray : Colour(energy, y);
        });
        using var picture = new SKBitmap(Width, Height) { Pixels = pixels };
        using var file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    static SKColor Colour(double[] energy, int y)
    {
        double Step(int at) => LowestHertz * Math.Pow(2, at / (double)OctaveHeight) * Spectrum.Size / Clip.Rate;
        // A row spans a factor of about 1.009, less than one step of the spectrum at low pitch, so
        // it takes at least one. Past the spectrum's end nothing is left and the row stays black.
        int from = (int)Step(y), to = Math.Min(energy.Length, Math.Max(from + 1, (int)Step(y + 1)));
        double loudest = from < to ? energy.AsSpan(from, to - from).ToArray().Max() : 0;
        // A sine of full height peaks at Size / 4 under the window that At applies, so it comes to
        // 0 dB. The tiny addend keeps silence from a logarithm of 0.
        float decibels = 10 * MathF.Log10((float)loudest / (Spectrum.Size * Spectrum.Size / 16f) + 1e-12f);
        float heat = Math.Clamp(1 - decibels / Quietest, 0, 1);
        return SKColor.FromHsl(260 - 220 * heat, 90, 75 * heat);
    }
}
