namespace Shardwake.Link;

/// <summary>How far a player has come. Ready is one who wants to play.</summary>
public enum PlayerState : byte
{
    Uninitialized = 0, Connected = 1, Ready = 2, Disconnected = 3, Reconnecting = 4,
}
