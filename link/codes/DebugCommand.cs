namespace Shardwake.Link;

/// <summary>What a developer can switch from a controller.</summary>
public enum DebugCommand : byte
{
    PerfStats = 0, ServerTimeoutOff = 1, ServerTimeoutOn = 2, ToggleClientTimeout = 3, ServerIP = 4, ToggleSafeArea = 5,
    ToggleLedOverlay = 6, CycleConsoleLanguage = 7, ButtonEditMode = 8,
}
