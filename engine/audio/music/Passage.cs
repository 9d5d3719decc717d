namespace Shardwake.Engine;

/// <summary>A section of music made to samples. What rings on after its <see cref="length"/> belongs to the next section.</summary>
sealed record Passage(int length, float[] left, float[] right)
{
    public void AddTo(Bus bus, int i, int place, float volume)
    {
        if (place >= left.Length) return;
        bus.left[i] += left[place] * volume;
        bus.right[i] += right[place] * volume;
    }
}
