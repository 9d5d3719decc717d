namespace Shardwake.Link;

/// <summary>How an element of a page is marked.</summary>
public enum PageState : byte
{
    None = 0, Hover = 1, Focus = 2,
}
