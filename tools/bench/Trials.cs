using Shardwake.Tools;

namespace Shardwake.Bench;

/// <summary>What a stage is like to play: whom the pilot meets, and what that costs. Dice decide much, so it flies often.</summary>
static class Trials
{
    const int Flights = 16;

    /// <summary>By how much a decent player is wrong about the speed of what comes.</summary>
    const float Error = 0.4f;

    public static readonly Player[] Players = [new("easy", 1, 0.3f), new("medium", 2, 0.2f), new("hard", 3, 0.1f)];

    /// <summary>Quick hands, a sure eye, and a power shot whenever there is energy for it.</summary>
    public static Pilot GoodPilot(int seed) => new() { delay = 0.1f, error = 0.1f, dice = new Random(seed), isGreedy = true };

    /// <summary>Hands and eyes like those of a decent player.</summary>
    public static Pilot PilotLike(Player player, int seed) => new() { delay = player.delay, error = Error, dice = new Random(seed) };

    /// <summary>The same with other dice each time, side by side.</summary>
    public static T[] Repeat<T>(int times, Func<int, T> fly)
    {
        var runs = new T[times];
        Parallel.For(0, times, seed => runs[seed] = fly(seed));
        return runs;
    }

    /// <summary>A stage that begins at once; what goes wrong in it is told.</summary>
    public static World Begin(int stage, int difficulty, int seed)
    {
        Log.listener = (level, text) =>
        {
            if (level == LogLevel.Error) Console.Error.WriteLine($"stage {stage}, difficulty {difficulty}, run {seed}: {text}");
        };
        var world = new World();
        Game.Start(world, stage, prepare: game => (game.difficulty, game.cutscenesEnabled) = (difficulty, false));
        Rng.Seed(seed);
        return world;
    }

    /// <summary>The achievements of the player who has just flown.</summary>
    public static int[] Earned() => [.. Enumerable.Range(1, Achievements.Count).Where(game.GetAchievementStatus)];

    /// <summary>Each with the number of runs that earned it.</summary>
    public static string Earned(IEnumerable<int[]> runs) =>
        string.Join(", ", runs.SelectMany(ids => ids).GroupBy(id => id).OrderBy(id => id.Key).Select(id => $"{id.Key} ({id.Count()})"));

    /// <summary>Who comes to a boss brings more or less with him; a flight begins with nothing.</summary>
    static readonly Outfit[] outfits = [new("bare", 0, 0, 0), new("armed", 2, 1, 50), new("full", 4, 2, 33)];

    public static void Print(Stage stage)
    {
        bool isBoss = stage.kind is StageKind.MissionBoss or StageKind.BossRushBoss;
        Console.WriteLine("enemies/their shots on the screen from second");
        Console.WriteLine($"{"",-16}{string.Concat(Enumerable.Range(0, 12).Select(i => $"{i * Trial.Stretch,-10}"))}");
        foreach (var player in Players)
            foreach (var outfit in isBoss ? outfits : outfits[..1])
            {
                var trials = Repeat(Flights, seed => new Trial(stage, player, outfit, seed));
                Print($"{player.name}, {outfit.name}", trials);
                if (isBoss) PrintDeeds(trials);
            }
    }

    /// <summary>Whoever comes well armed is to see all of a boss, too.</summary>
    static void PrintDeeds(Trial[] trials)
    {
        var deeds = trials.SelectMany(trial => trial.deeds).CountBy(deed => deed).OrderByDescending(deed => deed.Value).ToLookup(deed => deed.Value == Flights);
        Console.WriteLine($"{"",-16}always {string.Join(", ", deeds[true].Select(deed => deed.Key))}");
        Console.WriteLine($"{"",-16}sometimes {string.Join(", ", deeds[false].Select(deed => $"{deed.Key} ({deed.Value})"))}");
    }

    static void Print(string name, Trial[] trials)
    {
        var crowds = Enumerable.Range(0, trials.Min(trial => trial.stretches.Count)).Select(i =>
        {
            float looks = trials.Sum(trial => trial.stretches[i].looks);
            return FormattableString.Invariant(
                $"{trials.Sum(trial => trial.stretches[i].enemies) / looks:0.0}/{trials.Sum(trial => trial.stretches[i].shots) / looks:0.0}");
        });
        Console.WriteLine($"{name,-16}{string.Concat(crowds.Select(crowd => $"{crowd,-10}"))}");
        Console.WriteLine(FormattableString.Invariant(
            $"{"",-16}{trials.Average(t => t.hits):0.0} hits, {trials.Average(t => t.ships):0.0} ships lost ({trials.Min(t => t.ships)} to {trials.Max(t => t.ships)}), {trials.Average(t => t.seconds):0} s, at the end {trials.Average(t => t.shards):0.0} shards, {trials.Count(t => t.isOver)} of {Flights} got there"));
    }
}
