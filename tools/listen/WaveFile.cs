/*
 * Writes samples as a 16-bit PCM WAV file, mono or, given a right channel, stereo with the two
 * interleaved.
 */
namespace Shardwake;

static class WaveFile
{
    public static void Write(string path, float[] left, float[]? right = null)
    {
        // The left channel alone sets the size, so the right must be at least as long: 1000
        // samples in stereo take 4000 bytes.
        int channels = right == null ? 1 : 2, size = left.Length * channels * 2;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var file = new BinaryWriter(File.Create(path));
        file.Write("RIFF"u8);
        // Counts the file without its first 8 bytes. The type of each number sets its width, so
        // the casts to short below matter.
        file.Write(36 + size);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(Clip.Rate);
        file.Write(Clip.Rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(size);
        for (int i = 0; i < left.Length; i++)
        {
            file.Write(Whole(left[i]));
            if (right != null) file.Write(Whole(right[i]));
        }
    }

    /// <summary>
    /// Clamped first, as 1.5 wouldn't fit a short; -1 becomes -32767.
    /// </summary>
    static short Whole(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
