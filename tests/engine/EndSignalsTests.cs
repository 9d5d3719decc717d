using System.Diagnostics;

namespace Shardwake.Tests;

public class EndSignalsTests
{
    [Theory]
    [InlineData("HUP")]
    [InlineData("TERM")]
    [InlineData("INT")]
    public void TheProgramIsAskedAndNotEnded(string signal)
    {
        using var signals = new EndSignals();
        // a program that was started in the background may ignore what a terminal sends, and so does its shell
        using var shell = Process.Start("sh", ["-c", $"kill -{signal} {Environment.ProcessId}; kill -{signal} $$"]);
        shell.WaitForExit();
        bool isIgnored = shell.ExitCode == 0;
        Assert.True(isIgnored || SpinWait.SpinUntil(() => signals.haveCome, TimeSpan.FromSeconds(5)));
    }
}
