using System.Runtime.InteropServices;
using Microsoft.Win32;

namespace Shardwake.Engine;

/// <summary>Ctrl+C, a terminal that closes and a logout ask the program to end; it does so in its own time, with all that is still to be done.</summary>
public sealed class EndSignals : IDisposable
{
    /// <summary>Windows waits no longer than that either.</summary>
    static readonly TimeSpan longestEnd = TimeSpan.FromSeconds(5);

    /// <summary>For a disk that takes seconds to write.</summary>
    static readonly TimeSpan longestSave = TimeSpan.FromMinutes(1);

    readonly PosixSignalRegistration[] registrations;
    readonly TaskCompletionSource end = new();
    volatile bool wasAsked, isSaving;

    public EndSignals()
    {
        registrations =
            [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT }.Select(signal => PosixSignalRegistration.Create(signal, Take))];
        // a program with a window isn't sent a signal there
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded += (_, _) => End();
    }

    public bool haveCome => wasAsked;

    /// <summary>The program still answers, and begins to save: it gets the time for it.</summary>
    public void AwaitSaving() => isSaving = true;

    /// <summary>All is saved. What is still to be closed may belong to a sound server that doesn't answer any more.</summary>
    public void LimitRest() => end.Task.WaitAsync(longestEnd).ContinueWith(_ => Environment.Exit(0), TaskContinuationOptions.OnlyOnFaulted);

    /// <summary>At the very end, when all is saved.</summary>
    public void Dispose()
    {
        end.TrySetResult();
        foreach (var registration in registrations) registration.Dispose();
    }

    void Take(PosixSignalContext context)
    {
        // a driver or sound server that doesn't answer any more must not keep it for ever
        context.Cancel = End();
    }

    /// <summary>Waits for it. When a terminal closes on Windows, or a user logs out, nothing of the program lives longer than this takes.</summary>
    /// <returns>False when it takes too long.</returns>
    public bool End()
    {
        wasAsked = true;
        return end.Task.Wait(longestEnd) || isSaving && end.Task.Wait(longestSave);
    }
}
