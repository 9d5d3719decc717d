/*
 * Sends real signals to the test process to check that EndSignals keeps them from ending it until
 * it is disposed, and checks that an end which waits for saving holds out beyond 5.5 seconds.
 * Disposing is what answers in both tests, so its place in the code decides the outcome.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Shardwake.Tests;

public class EndSignalsTests
{
    [Theory]
    [InlineData(PosixSignal.SIGHUP)]
    [InlineData(PosixSignal.SIGTERM)]
    [InlineData(PosixSignal.SIGINT)]
    public void TheProgramIsAskedAndNotEndedBeforeAllIsDone(PosixSignal signal)
    {
        bool isAnswered = false;
        // the first to register is told last
        using var system = PosixSignalRegistration.Create(signal, context => context.Cancel = isAnswered = true);
        using (var signals = new EndSignals())
        {
            string name = signal.ToString()[3..];
            // a program that was started in the background may ignore what a terminal sends, and so does its shell
            using var shell = Process.Start("sh", ["-c", $"kill -{name} {Environment.ProcessId}; kill -{name} $$"]);
            shell.WaitForExit();
            bool isIgnored = shell.ExitCode == 0;
            if (isIgnored) return;
            Assert.True(SpinWait.SpinUntil(() => signals.haveCome, TimeSpan.FromSeconds(5)));
            Thread.Sleep(50);
            Assert.False(isAnswered);
        }
        Assert.True(SpinWait.SpinUntil(() => isAnswered, TimeSpan.FromSeconds(5)));
    }

    [Fact]
    public async Task ASlowDiskGetsMoreTimeThanAProgramThatHangs()
    {
        using var signals = new EndSignals();
        signals.AwaitSaving();
        var end = Task.Run(signals.End);
        await Task.Delay(TimeSpan.FromSeconds(5.5));
        Assert.False(end.IsCompleted);
        signals.Dispose();
        Assert.True(await end);
    }
}
