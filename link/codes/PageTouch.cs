namespace Shardwake.Link;

/// <summary>What a finger does on a page.</summary>
public enum PageTouch : byte
{
    Down = 0, ItemChanged = 1, Release = 2,
}
