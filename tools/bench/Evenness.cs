namespace Shardwake.Bench;

/// <summary>How evenly things cross the screen, though the system wakes the game now a little earlier, now a little later.</summary>
static class Evenness
{
    const double Late = 0.0005;

    static readonly int[] rates = [60, 75, 120, 144, 165];

    /// <summary>The eye, a ship, a shot, a rock and a planet, with their speeds.</summary>
    static readonly (Vector3 at, float speed)[] things =
        [(new(0, 0, -20), 4.5f), (new(-5, 0, 0), 11), (default, 45), (new(4, 3, 5), 0), (new(50, 0, 400), -2)];

    public static void Print() => Console.WriteLine("what moves is at most so uneven: "
        + string.Join(", ", rates.Select(rate => FormattableString.Invariant($"{Measure(rate):0.0%} at {rate} Hz"))));

    /// <summary>As a share of the usual way from one picture to the next.</summary>
    static double Measure(int rate)
    {
        using var world = new World();
        var all = things.Select(thing => world.Add(new SceneObject { localPosition = thing.at }
            .Add(new SpriteRenderer()).Add(new Drift { speed = new(thing.speed, 0, 0) }))).ToArray();
        var eye = new Camera();
        all[0].Add(eye);
        world.Step();
        var (pace, motion, dice) = (new Pace(), new Motion(), new Random(1));
        var places = new float[rate * 3][];
        double late = 0;
        for (int i = 0; i < places.Length; i++)
        {
            double before = late;
            late = dice.NextDouble() * Late;
            for (int steps = pace.Advance(1.0 / rate + late - before, rate); steps > 0; steps--)
            {
                motion.Remember(world);
                world.Step();
            }
            motion.Enter(world, pace.part);
            places[i] = [.. all[1..].Select(thing => eye.WorldToScreen(thing.position).X)];
            motion.Leave(world);
        }
        return Enumerable.Range(0, places[0].Length).Max(thing =>
        {
            // nobody has seen the world before its first step
            var ways = places.Skip(2).Zip(places.Skip(3), (from, to) => to[thing] - from[thing]).ToArray();
            return ways.Max(way => Math.Abs(way / ways.Average() - 1));
        });
    }
}
