namespace Shardwake.Link;

/// <summary>The game's own menu on a controller.</summary>
public enum GameMenuAction : byte
{
    Disable = 0, Enable = 1, Open = 2, Close = 3,
}
