namespace Shardwake;

/// <summary>A power-up: flies in, drifts back and is taken by coming close.</summary>
public sealed class MovItem : Component
{
    /// <summary>10 shard; 20 laser, 21 spread, 22 rebound; 30 homing, 31 twin, 32 ground missiles.</summary>
    public int itemType = 20;

    /// <summary>Lost by the dying ship.</summary>
    public bool droppedByPlayer;

    public float ySpeedStart;
}
