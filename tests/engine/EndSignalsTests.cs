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
        Process.Start("kill", ["-" + signal, Environment.ProcessId.ToString()]).WaitForExit();
        Assert.True(SpinWait.SpinUntil(() => signals.haveCome, TimeSpan.FromSeconds(5)));
    }
}
