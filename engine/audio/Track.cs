namespace Shardwake.Engine;

/// <summary>What one bus played while it was recorded.</summary>
public sealed class Track
{
    readonly Bus bus;

    public readonly List<float> left = [], right = [];

    internal Track(Bus bus) => this.bus = bus;

    /// <summary>Takes the block that was just mixed, and tells how loud it is to the ear.</summary>
    internal float Add()
    {
        left.AddRange(bus.left);
        right.AddRange(bus.right);
        return MathF.Sqrt(bus.power);
    }
}
