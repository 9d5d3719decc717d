namespace Shardwake.Link;

/// <summary>The course of a change between two colours.</summary>
public enum LedWave : byte
{
    Linear = 0, LowerSin = 1, UpperSin = 2, FullSin = 3,
}
