using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>On many Linux desktops a logout ends the X server first, and that takes every program with a window along.</summary>
public static unsafe class ScreenEnd
{
    static readonly Lock deeds = new();
    static Action? lastDeed;

    /// <summary>There is time for one thing more.</summary>
    public static void Await(Action deed)
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out nint x11)) return;
        lastDeed = deed;
        var setHandler = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int>, nint>)NativeLibrary.GetExport(x11, "XSetIOErrorHandler");
        setHandler(&Take);
    }

    /// <summary>The program ends when this returns, and a second thread may notice the loss meanwhile.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Take(nint display)
    {
        lock (deeds)
        {
            var deed = lastDeed;
            lastDeed = null;
            deed?.Invoke();
        }
        return 0;
    }
}
