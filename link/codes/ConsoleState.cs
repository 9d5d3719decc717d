namespace Shardwake.Link;

/// <summary>What the game is doing, for its controllers. Exiting is final.</summary>
public enum ConsoleState : byte
{
    UnInitialized = 0, SystemApp = 1, LaunchingApp = 2, GameInMenu = 3, GameInPlay = 4, GamePaused = 5, GameExiting = 6,
}
