namespace Shardwake.Tests;

public sealed class PaceTests
{
    [Theory]
    [InlineData(1 / 59.9, 0.003, 1, 1)]
    [InlineData(1 / 30.0, 0, 2, 2)]
    [InlineData(1 / 144.0, 0, 0, 1)]
    [InlineData(0.5, 0, 4, 4)]
    public void GivesEachPictureItsSteps(double seconds, double jitter, int fewest, int most)
    {
        var pace = new Pace();
        for (int i = 0; i < 120; i++)
            Assert.InRange(pace.Advance(seconds + (i % 2 == 0 ? jitter : -jitter)), fewest, most);
    }

    [Theory]
    [InlineData(1 / 144.0)]
    [InlineData(1 / 50.0)]
    [InlineData(1 / 23.0)]
    public void KeepsTimeOnEveryScreen(double seconds)
    {
        var pace = new Pace();
        int steps = 0;
        for (double time = 0; time < 20; time += seconds) steps += pace.Advance(seconds);
        Assert.InRange(steps, 1197, 1203);
    }
}
