namespace Shardwake.Link;

/// <summary>How a player may leave a dialog.</summary>
public enum DialogDismiss : byte
{
    None = 0, Back = 1, Close = 2,
}
