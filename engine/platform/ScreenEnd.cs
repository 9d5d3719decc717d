using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>On many Linux desktops a logout ends the X server first, and that takes every program with a window along.</summary>
public static unsafe class ScreenEnd
{
    static int thread;
    static Action? lastDeed, ask;

    /// <summary>There is time for one thing more, on this thread. If one of the driver's own notices first, it asks for the end and waits.</summary>
    public static void Await(Action lastDeed, Action ask)
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out nint x11)) return;
        (thread, ScreenEnd.lastDeed, ScreenEnd.ask) = (Environment.CurrentManagedThreadId, lastDeed, ask);
        var setHandler = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int>, nint>)NativeLibrary.GetExport(x11, "XSetIOErrorHandler");
        setHandler(&Take);
    }

    /// <summary>The program ends when this returns.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Take(nint display)
    {
        if (Environment.CurrentManagedThreadId == thread) Interlocked.Exchange(ref lastDeed, null)?.Invoke();
        else ask!();
        return 0;
    }
}
