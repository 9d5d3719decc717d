/*
 * Checks Spline, which maps 0 to 1 onto a curve by distance travelled, and SplineWalker, which
 * moves its owner along one as the world steps. The spline tests sample the curve directly. The
 * walker tests step a TestWorld, sixty steps to a second, and read position and turn from the
 * owner.
 */
namespace Shardwake.Tests;

public class SplineTests
{
    /// <summary>
    /// The gaps run from about 2.2 to 13.2, so going by the curve's own parameter instead of by
    /// distance would show as uneven steps.
    /// </summary>
    static readonly Vector3[] uneven = [new(0, 0, 0), new(1, 2, 0), new(10, 5, 0), new(12, 4, 3), new(20, -6, 0)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EqualStepsAreEqualDistances(bool closed)
    {
        var spline = new Spline(uneven) { closed = closed };
        const int Steps = 400;
        float expected = spline.length / Steps;
        for (int i = 0; i < Steps; i++)
        {
            float step = Vector3.Distance(spline.At(i / (float)Steps), spline.At((i + 1) / (float)Steps));
            // The straight line between two samples is a little shorter than the curve, hence the
            // 3 percent.
            Assert.InRange(step, expected * 0.97f, expected * 1.03f);
            // no kinks
            Assert.True(Vector3.Dot(spline.DirectionAt(i / (float)Steps), spline.DirectionAt((i + 1) / (float)Steps)) > 0.97f);
        }
        // The curve has to pass through its points, not just near them; 2001 samples are dense
        // enough to come within 0.02.
        foreach (var point in uneven)
            Assert.Contains(Enumerable.Range(0, 2001), i => Vector3.Distance(point, spline.At(i / 2000f)) < 0.02f);
        Assert.Equal(uneven[0], spline.At(0));
        Assert.True(Vector3.Distance(closed ? uneven[0] : uneven[^1], spline.At(1)) < 1e-3f);
    }

    [Fact]
    public void PointsMayChangeAndCoincide()
    {
        // Nine equal points have no length to divide by and no direction, yet a point and a
        // direction of length 1 must come out.
        var spline = new Spline(new Vector3[9]);
        Assert.Equal(0, spline.length);
        Assert.Equal(Vector3.Zero, spline.At(0.5f));
        Assert.Equal(1, spline.DirectionAt(0.5f).Length());
        // Points are replaced after the length has been read, so it has to be measured again.
        // Three points at 0 and six at 6 leave a length of 6, with the middle at 3.
        for (int i = 3; i < 9; i++) spline.points[i] = new Vector3(6, 0, 0);
        Assert.Equal(6, spline.length, 1e-3f);
        Assert.True(Vector3.Distance(new Vector3(3, 0, 0), spline.At(0.5f)) < 1e-3f);
    }

    [Fact]
    public void AWalkerGoesAtItsSpeedAndArrivesOnce()
    {
        using var test = new TestWorld();
        var rail = test.Add("rail");
        // The path is relative to the rail, which lifts the walker to a height of 100.
        rail.position = new Vector3(0, 100, 0);
        var walker = new SplineWalker { space = rail };
        var owner = test.Add("enemy", walker);
        int arrivals = 0;
        walker.completed += () => arrivals++;
        var path = new Spline(Vector3.Zero, new Vector3(12, 0, 0));
        for (int trip = 1; trip <= 2; trip++)
        {
            // 12 units at a speed of 6 take 120 steps, so the first 60 end at 6. The second trip
            // shows that a finished walker can be started again.
            walker.Restart(path, 6);
            test.Step(60);
            Assert.True(Vector3.Distance(new Vector3(6, 100, 0), owner.position) < 1e-2f, owner.position.ToString());
            Assert.Equal(90, owner.eulerAngles.Y, 0.1f);
            test.Step(60);
            Assert.Equal(1, walker.progress);
            // Ten steps past the end must not announce the arrival again.
            test.Step(10);
            Assert.Equal(trip, arrivals);
        }
    }

    [Fact]
    public void WhoTurnsBackOverTheVerticalRollsUprightAgain()
    {
        using var test = new TestWorld();
        // The path turns back at (-20, 10), where it points almost straight up. There an upright
        // look would suddenly flip over.
        var walker = new SplineWalker { spline = new Spline(Vector3.Zero, new Vector3(-20, 10, 0), new Vector3(0, 20, 0)), duration = 4 };
        var owner = test.Add("enemy", walker);
        test.Step();
        for (var before = owner.up; !walker.done; before = owner.up)
        {
            test.Step();
            // 0.9 allows a roll of about 25 degrees a step.
            Assert.True(Vector3.Dot(before, owner.up) > 0.9f, $"It flips from {before} to {owner.up}.");
        }
        Assert.True(owner.up.Y > 0.5f, owner.up.ToString());
    }

    [Fact]
    public void ATimedWalkWaitsAndEasesOut()
    {
        using var test = new TestWorld();
        var walker = new SplineWalker { spline = new Spline(Vector3.Zero, new Vector3(100, 0, 0)), duration = 4, delay = 0.5f, easesOut = true, end = 0.99f };
        var owner = test.Add("enemy", walker);
        test.Step(30);
        Assert.Equal(0, owner.position.X);
        // The first 30 steps were the delay. 121 are half of the four seconds and one to spare;
        // easing out has then covered 1 - 0.5 * 0.5 = 0.75 of the way to 99.
        test.Step(121);
        Assert.InRange(owner.position.X, 0.73f * 99, 0.77f * 99);
        test.Step(121);
        Assert.True(walker.done);
        Assert.Equal(99, owner.position.X, 1e-2f);
    }
}
