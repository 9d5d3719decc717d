using System.Runtime.InteropServices;

namespace Shardwake.Engine;

/// <summary>Ctrl+C, a terminal that closes and a logout ask the program to end; it does so in its own time, with all that is still to be done.</summary>
public sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] registrations;
    volatile bool wasAsked;

    public EndSignals() => registrations =
        [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT }.Select(signal => PosixSignalRegistration.Create(signal, Take))];

    public bool haveCome => wasAsked;

    public void Dispose()
    {
        foreach (var registration in registrations) registration.Dispose();
    }

    void Take(PosixSignalContext context) => context.Cancel = wasAsked = true;
}
