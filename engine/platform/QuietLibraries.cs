using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>
/// While it lives, the libraries of a Linux system neither fill the terminal with what a machine lacks nor end the
/// program over it: the game says it in one line of its own.
/// </summary>
sealed unsafe class QuietLibraries : IDisposable
{
    const int Errors = 2, WriteOnly = 1;

    int terminal = -1;
    readonly delegate* unmanaged[Cdecl]<nint, nint> setHandler;
    readonly nint oldHandler;

    public QuietLibraries()
    {
        if (!OperatingSystem.IsLinux()) return;
        terminal = dup(Errors);
        int nowhere = Open("/dev/null"u8, WriteOnly);
        _ = dup2(nowhere, Errors);
        _ = close(nowhere);
        if (!NativeLibrary.TryLoad("libX11.so.6", out nint x11)) return;
        setHandler = (delegate* unmanaged[Cdecl]<nint, nint>)NativeLibrary.GetExport(x11, "XSetErrorHandler");
        oldHandler = setHandler((nint)(delegate* unmanaged[Cdecl]<nint, nint, int>)&Ignore);
    }

    public void Dispose()
    {
        if (setHandler != null) setHandler(oldHandler);
        if (terminal < 0) return;
        _ = dup2(terminal, Errors);
        _ = close(terminal);
        terminal = -1;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Ignore(nint display, nint error) => 0;

    static int Open(ReadOnlySpan<byte> path, int flags)
    {
        fixed (byte* text = path) return open(text, flags);
    }

    [DllImport("libc")] static extern int open(byte* path, int flags);
    [DllImport("libc")] static extern int dup(int file);
    [DllImport("libc")] static extern int dup2(int file, int target);
    [DllImport("libc")] static extern int close(int file);
}
