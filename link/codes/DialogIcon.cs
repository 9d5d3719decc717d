namespace Shardwake.Link;

/// <summary>The picture of a dialog.</summary>
public enum DialogIcon : byte
{
    None = 0, Warning = 1, Confirm = 2, Query = 3, Info = 4, Error = 5, Success = 6, Blocked = 7, Edit = 8,
}
