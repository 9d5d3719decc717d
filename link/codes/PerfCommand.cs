/*
 * Numbers the switches for a developer's display of figures. Going by the names, all but
 * CycleLocation and ResetFpsMinMax flip something, so the same command given twice would cancel
 * itself.
 */
namespace Shardwake.Link;

/// <summary>Which figure a developer wants to see, or not.</summary>
public enum PerfCommand : byte
{
    ToggleDisplayDriver = 0, ToggleDisplay = 1, CycleLocation = 2, ToggleApiVersion = 3, ToggleFps = 4,
    ToggleFpsAverage = 5, ToggleFpsMin = 6, ToggleFpsMax = 7, ResetFpsMinMax = 8, ToggleMemory = 9,
    ToggleHardwareInfo = 10, ToggleSoftwareInfo = 11, ToggleCustom1 = 12, ToggleCustom2 = 13, ToggleCustom3 = 14,
    ToggleCustom4 = 15, ToggleCustom5 = 16, ToggleCustom6 = 17, ToggleCustom7 = 18, ToggleCustom8 = 19,
    ToggleConnections = 20, ToggleResolution = 21, ToggleLocalIP = 22, ToggleConsoleLanguage = 23,
}
