namespace Shardwake.Link;

/// <summary>How far a page has opened.</summary>
public enum PageOpenStatus : byte
{
    Initiated = 0, Completed = 1, Abandoned = 2, Error = 3,
}
