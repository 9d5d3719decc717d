namespace Shardwake.Link;

/// <summary>What a player does in the menu that every game shares.</summary>
public enum HomeMenuAction : byte
{
    None = 0, Withdraw = 1, EndPlay = 2, KorvoHome = 3, AudioVolume = 4, OpenMenu = 5, TogglePause = 6,
    BrightnessLevel = 7,
}
