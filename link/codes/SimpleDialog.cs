namespace Shardwake.Link;

/// <summary>The buttons of a short question.</summary>
public enum SimpleDialog : byte
{
    YesNo = 0, OK = 1, CancelOK = 2, NoButton = 3,
}
