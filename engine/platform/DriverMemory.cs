using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>Without a graphics card, the driver asks for much memory in each draw and frees it at once.</summary>
static unsafe class DriverMemory
{
    const int TrimThreshold = -1, MapThreshold = -3;

    /// <summary>Or the C library would hand it back to the system and fetch it again, page by page.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out nint found)) return;
        var setOption = (delegate* unmanaged[Cdecl]<int, int, int>)found;
        setOption(TrimThreshold, 64 << 20);
        setOption(MapThreshold, 32 << 20);
    }
}
