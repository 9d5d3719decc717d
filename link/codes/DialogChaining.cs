namespace Shardwake.Link;

/// <summary>What an item is placed by.</summary>
public enum DialogChaining : byte
{
    ToPrevious = 0, ToPanel = 1,
}
