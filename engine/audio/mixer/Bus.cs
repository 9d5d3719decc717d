namespace Shardwake.Engine;

/// <summary>Sounds that share a volume. The game's thread writes the volume, the mixer's thread follows without a jump.</summary>
sealed class Bus
{
    public readonly float[] left = new float[Mixer.Block], right = new float[Mixer.Block];
    public volatile float volume = 1;

    /// <summary>How far it steps back for another bus: 1 is not at all.</summary>
    public float room = 1;

    /// <summary>Of the last block, as it went on, to the ear.</summary>
    public float power { get; private set; }

    /// <summary>What the last sample was multiplied with.</summary>
    float now = 1;

    /// <summary>The bass of a whole piece weighs more than that of a single sound.</summary>
    Ear ear = new(lowest: 40);

    public void Clear()
    {
        Array.Clear(left);
        Array.Clear(right);
    }

    /// <summary>Its samples are then as they went on.</summary>
    public void AddTo(Bus target)
    {
        float goal = volume * room, rise = (goal - now) / Mixer.Block, sum = 0;
        for (int i = 0; i < Mixer.Block; i++)
        {
            now += rise;
            float l = left[i] *= now, r = right[i] *= now;
            target.left[i] += l;
            target.right[i] += r;
            float heard = ear.Hear((l + r) * 0.5f);
            sum += heard * heard;
        }
        now = goal;
        power = sum / Mixer.Block;
    }
}
