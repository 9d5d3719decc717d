namespace Shardwake.Engine;

/// <summary>A section of music made to samples. What rings on after its length belongs to the next section.</summary>
sealed class Passage
{
    const int Tail = (int)(2.5f * Clip.Rate);

    public readonly Scratch left = new(), right = new();

    public int length;
    public int whole => length + Tail;

    public void AddTo(Bus bus, int i, int place, float volume)
    {
        if (place >= whole) return;
        bus.left[i] += left[place] * volume;
        bus.right[i] += right[place] * volume;
    }
}
