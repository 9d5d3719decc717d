namespace Shardwake.Engine;

/// <summary>The world's dice: seeded, so that a flight can be repeated.</summary>
public static class Rng
{
    [ThreadStatic] static Random? random;

    static Random source => random ??= new Random(1);

    public static void Seed(int seed) => random = new Random(seed);

    /// <summary>For what is made only once and then kept: with the world's dice, a flight would depend on those before it.</summary>
    public static T Apart<T>(Func<T> make)
    {
        var kept = random;
        Seed(1);
        try
        {
            return make();
        }
        finally
        {
            random = kept;
        }
    }

    /// <summary>From <paramref name="min"/> up to, but not including, <paramref name="max"/>.</summary>
    public static int Range(int min, int max) => max <= min ? min : source.Next(min, max);

    public static float Range(float min, float max) => min + (max - min) * source.NextSingle();

    public static float value => source.NextSingle();

    public static T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    public static Vector3 Direction() => Turn.Way(Range(-1f, 1f), Range(0f, MathF.Tau));
}
