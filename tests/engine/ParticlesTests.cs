/*
 * Counts world steps, 60 to a second, to check how long particle effects play and live, and that
 * their bounds follow a moving source.
 */
namespace Shardwake.Tests;

public sealed class ParticlesTests
{
    static readonly ParticleStyle burst = new() { burst = 20, life = (0.2f, 0.5f) };
    static readonly ParticleStyle jet = new() { rate = 60, duration = 0.5f, life = (0.2f, 0.2f) };

    /// <summary>Objects end when their effect does, also without a window.</summary>
    [Theory]
    [InlineData(true, 0, 30)]
    [InlineData(false, 30, 42)]
    public void LivesUntilTheLastHasFaded(bool isBurst, int playingFor, int aliveFor)
    {
        using var test = new TestWorld();
        var particles = new Particles(isBurst ? burst : jet);
        test.Add("Source", particles);
        Assert.True(particles.isAlive);
        int playing = 0, alive = 0;
        for (; particles.isAlive && alive < 100; alive++, test.Step())
            if (particles.isPlaying) playing++;
        // A burst plays for no time and fades within 0.5 seconds, 30 steps. The jet plays for 30
        // steps and its last particle lives 0.2 seconds more, 12 steps, which makes 42.
        Assert.InRange(playing, playingFor - 1, playingFor + 1);
        Assert.InRange(alive, aliveFor * 2 / 3, aliveFor + 2);
    }

    /// <summary>Or an exhaust would be drawn, seen or not, from the first second on.</summary>
    [Fact]
    public void ASourceOnTheMoveLeavesNoEndlessBoxBehind()
    {
        using var test = new TestWorld();
        var particles = new Particles(jet with { duration = 0 });
        var ship = test.Add("Ship", particles);
        for (int i = 0; i < 600; i++)
        {
            ship.position += Vector3.UnitX;
            test.Step();
        }
        // The ship ends at 600 and a particle lives 12 steps, so the trail should reach back some
        // dozen units, not to 0.
        Assert.InRange(particles.bounds.min.X, 500, 600);
        Assert.True(particles.bounds.max.X > 600);
    }
}
