namespace Shardwake.Engine;

/// <summary>Room for samples that is used again and again: so much fresh memory would hold up the game.</summary>
sealed class Scratch
{
    float[] samples = [];

    public float this[int index] => samples[index];

    /// <summary>Silence of that length, until the next call.</summary>
    public Span<float> Take(int length)
    {
        if (samples.Length < length) samples = new float[length];
        else Array.Clear(samples, 0, length);
        return samples.AsSpan(0, length);
    }
}
