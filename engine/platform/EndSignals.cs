using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>Ctrl+C, a terminal that closes and a logout ask the program to end; it does so in its own time, with all that is still to be done.</summary>
public sealed class EndSignals : IDisposable
{
    /// <summary>Windows waits no longer than that either.</summary>
    static readonly TimeSpan longestEnd = TimeSpan.FromSeconds(5);

    readonly PosixSignalRegistration[] registrations;
    readonly TaskCompletionSource end = new();
    volatile bool wasAsked;

    public EndSignals() => registrations =
        [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT }.Select(signal => PosixSignalRegistration.Create(signal, Take))];

    public bool haveCome => wasAsked;

    /// <summary>At the very end, when all is saved.</summary>
    public void Dispose()
    {
        end.TrySetResult();
        foreach (var registration in registrations) registration.Dispose();
    }

    /// <summary>When a terminal closes on Windows, nothing of the program lives longer than this takes.</summary>
    void Take(PosixSignalContext context)
    {
        context.Cancel = wasAsked = true;
        end.Task.Wait(longestEnd);
    }
}
