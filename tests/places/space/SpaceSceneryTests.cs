/*
 * Sweeps the stage from 0 to Space.Goal in columns half a unit apart, each with 33 heights from -8
 * to 8, and keeps track of those a hull could have reached so far.
 */
namespace Shardwake.Tests;

public class SpaceSceneryTests
{
    const float Step = 0.5f, HalfHeight = 8, HullSize = 0.8f;

    /// <summary>From the start to the goal, without ever flying back. Gates open in time.</summary>
    [Fact]
    public void AShipFindsAWayThrough()
    {
        using var play = new GameWorld();
        play.Step(3);
        int rows = (int)(HalfHeight * 2 / Step) + 1;
        var reached = Enumerable.Repeat(true, rows).ToArray();
        for (float x = 0; x < Space.Goal; x += Step)
        {
            bool[] free = [.. Enumerable.Range(0, rows).Select(i => IsFree(new(x, i * Step - HalfHeight, 0)))];
            // Reachable places must be free here too. The next two passes spread them up and down
            // through free neighbours, so a wall within the column still parts two gaps.
            for (int i = 0; i < rows; i++) reached[i] &= free[i];
            for (int i = 1; i < rows; i++) reached[i] |= free[i] && reached[i - 1];
            for (int i = rows - 2; i >= 0; i--) reached[i] |= free[i] && reached[i + 1];
            Assert.True(reached.Contains(true), $"The way ends at {x}.");
        }
    }

    static bool IsFree(Vector3 place) => Physics.Near(place, HullSize, Layers.Ground).All(thing => thing.isTrigger || thing.owner.Get<MovGate>() != null);
}
