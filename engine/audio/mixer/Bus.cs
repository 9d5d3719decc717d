namespace Shardwake.Engine;

/// <summary>Sounds that share a volume. The game's thread writes the volume, the mixer's thread follows without a jump.</summary>
sealed class Bus
{
    public readonly float[] left = new float[Mixer.Block], right = new float[Mixer.Block];
    public volatile float volume = 1;
    float now = 1;

    public void Clear()
    {
        Array.Clear(left);
        Array.Clear(right);
    }

    public void AddTo(Bus target)
    {
        float rise = (volume - now) / Mixer.Block;
        for (int i = 0; i < Mixer.Block; i++)
        {
            now += rise;
            target.left[i] += left[i] * now;
            target.right[i] += right[i] * now;
        }
        now = volume;
    }
}
