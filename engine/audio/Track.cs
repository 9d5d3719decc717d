namespace Shardwake.Engine;

/// <summary>What one bus played while it was recorded.</summary>
public sealed class Track
{
    readonly Bus bus;
    Ear ear = new();

    public readonly List<float> left = [], right = [];

    internal Track(Bus bus) => this.bus = bus;

    /// <summary>Takes the block that was just mixed, and tells how loud it is to the ear.</summary>
    internal float Add()
    {
        left.AddRange(bus.left);
        right.AddRange(bus.right);
        float sum = 0;
        for (int i = 0; i < Mixer.Block; i++)
        {
            float heard = ear.Hear((bus.left[i] + bus.right[i]) * 0.5f);
            sum += heard * heard;
        }
        return MathF.Sqrt(sum / Mixer.Block);
    }
}
