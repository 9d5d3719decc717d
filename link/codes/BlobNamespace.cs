namespace Shardwake.Link;

/// <summary>Whose file is asked for.</summary>
public enum BlobNamespace : byte
{
    Firmware = 0, Game = 1,
}
