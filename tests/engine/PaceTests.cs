namespace Shardwake.Tests;

public sealed class PaceTests
{
    [Theory]
    [InlineData(1 / 59.9, 0.003, 60, 1, 1)]
    [InlineData(1 / 59.9, 0.003, 0, 1, 1)]
    [InlineData(1 / 30.0, 0, 60, 2, 2)]
    [InlineData(1 / 120.0, 0, 119.88, 0, 1)]
    [InlineData(1 / 144.0, 0, 144, 0, 1)]
    [InlineData(0.5, 0, 60, 4, 4)]
    [InlineData(0.5, 0, 144, 4, 4)]
    public void GivesEachPictureItsSteps(double seconds, double jitter, double rate, int fewest, int most)
    {
        var pace = new Pace();
        for (int i = 0; i < 120; i++)
        {
            Assert.InRange(pace.Advance(seconds + (i % 2 == 0 ? jitter : -jitter), rate), fewest, most);
            if (rate <= 60) Assert.Equal(1, pace.part);
        }
    }

    /// <summary>Also when the screen isn't quite as fast as it says, or pictures don't wait for it and come whenever they are due.</summary>
    [Theory]
    [InlineData(1 / 75.0, 75, 75)]
    [InlineData(1 / 143.5, 144, 143.5)]
    [InlineData(1 / 50.0, 50, 50)]
    [InlineData(1 / 23.0, 144, 23)]
    [InlineData(0.001, 144, 144)]
    [InlineData(0.001, 60, 60)]
    public void KeepsTimeOnEveryScreen(double seconds, double rate, double pictures)
    {
        var pace = new Pace();
        int steps = 0, shown = 0;
        for (double time = 0; time < 20; time += seconds)
        {
            steps += pace.Advance(seconds, rate);
            if (pace.isPictureDue) shown++;
        }
        Assert.InRange(steps, 1197, 1203);
        Assert.InRange(shown, pictures * 20 * 0.93, pictures * 20 * 1.01);
    }

    /// <summary>What moves may not judder, though the system wakes the game now a little earlier, now a little later.</summary>
    [Theory]
    [InlineData(75)]
    [InlineData(119.88)]
    [InlineData(144)]
    [InlineData(165)]
    public void PicturesFollowEachOtherEvenly(double rate)
    {
        var pace = new Pace();
        double before = 0, steps = 0;
        for (int i = 0; i < 1000; i++)
        {
            steps += pace.Advance(1 / rate + (i % 2 == 0 ? 0.0005 : -0.0005), rate);
            double now = steps + pace.part;
            if (i > 0) Assert.InRange((now - before) * rate / 60, 0.98, 1.02);
            before = now;
        }
    }
}
