namespace Shardwake.Link;

/// <summary>How much a controller's own line for the log matters.</summary>
public enum LogRemoteLevel : byte
{
    Log = 0, Warning = 1, Error = 2,
}
