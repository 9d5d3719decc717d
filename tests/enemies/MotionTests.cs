/*
 * Steps small test worlds frame by frame and checks where movement components have taken or turned
 * an enemy. Each test puts its components on an object in a fresh TestWorld, disposed with the
 * test, and lets them act through Step alone.
 */
namespace Shardwake.Tests;

public class MotionTests
{
    [Fact]
    public void AWalkerKeepsItsFeetOnTheGroundAndFallsOffItsEdge()
    {
        using var test = new TestWorld();
        // The plate's top is at y 0 and its right edge at x 0 (-10 plus half of 20), so feet 0.5
        // below the walker's centre put it at y 0.5.
        test.Add("Plate", new BoxCollider(20, 2, 4)).position = new Vector3(-10, -1, 0);
        var legs = new Enm_Gravity { gravFootHeight = 0.5f };
        var walker = test.Add("Walker", legs);
        (walker.position, walker.eulerAngles) = (new Vector3(-1.5f, 2, 0), new Vector3(0, 90, 0));
        test.Step(50);
        Assert.Equal((true, 0.5f), (legs.gravGroundContact, MathF.Round(walker.position.Y, 3)));
        while (legs.gravGroundContact) test.Step();
        Assert.InRange(walker.position.X, 0, 0.05f);
        Assert.InRange(walker.position.Y, 0.45f, 0.5f);
        test.Step(60);
        Assert.InRange(walker.position.Y, -7, -5.5f);
    }

    /// <summary>
    /// A fall of -120 banks to 300, which is -60 degrees read from 0 to 360.
    /// </summary>
    [Theory]
    [InlineData(120, 0, 60)]
    [InlineData(-120, 0, 300)]
    [InlineData(30, 60, 0)]
    [InlineData(0, 300, 360)]
    public void ASidewinderBanksAsItClimbs(float climb, float before, float after)
    {
        using var test = new TestWorld();
        var flyer = test.Add("Flyer", new Body { velocity = new Vector3(0, climb, 0) }, new MovSubSidewinderRoll());
        flyer.eulerAngles = new Vector3(0, 270, before);
        test.Step(15 * 60);
        Assert.Equal(after, flyer.eulerAngles.Z, 1f);
        Assert.Equal(270, flyer.eulerAngles.Y, 0.1f);
    }

    /// <summary>
    /// The radii add up to 1, so both gaps overlap. The drift is 0.6 for either, so it doesn't
    /// depend on how deep the overlap is.
    /// </summary>
    [Theory]
    [InlineData(Tags.Enemy, 0.9f, 0.6f)]
    [InlineData(Tags.Enemy, 0.3f, 0.6f)]
    [InlineData("Rock", 0.9f, 0)]
    public void WhoTouchesAnotherDriftsAwayFromIt(string tag, float gap, float way)
    {
        using var test = new TestWorld();
        var mover = new CharacterMover(0.1f, 0.2f);
        var flyer = test.Add("Flyer", new Body { isKinematic = true }, new SphereCollider(0.5f) { isTrigger = true }, mover, new EnmPush { cCon = mover });
        var other = test.Add("Other", new SphereCollider(0.5f) { isTrigger = true });
        (other.tag, other.position) = (tag, new Vector3(0, -gap, 1e-3f));
        test.Step(200);
        Assert.Equal(way, flyer.position.Y, 0.01f);
        // The other is 0.001 off in z too, and that must not leak into the drift.
        Assert.Equal(0, flyer.position.Z);
    }
}
