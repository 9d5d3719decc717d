using Shardwake.Tools;

namespace Shardwake.Bench;

/// <summary>The main mission as one run: what the ship brings from each scene into the next, and what each one costs.</summary>
static class Mission
{
    const int MostSeconds = 3600, Runs = 24;

    /// <summary>By how many seconds hands differ: if all were the same, one shard missed early would move every run.</summary>
    const float Uneven = 0.02f;

    /// <summary>One scene of a run, with what the ship had when it came there.</summary>
    sealed record Leg(int stage, int shards, int missiles, float energy)
    {
        public float seconds;
        public int hits, ships, continues;
    }

    sealed record Run(List<Leg> legs, bool isWon, int score);

    public static void Print(Player player)
    {
        // from the quickest hands to the slowest
        var runs = Trials.Repeat(Runs, seed => Fly(player with { delay = player.delay + Uneven * (2f * seed / (Runs - 1) - 1) }, seed));
        Console.WriteLine(FormattableString.Invariant(
            $"{player.name}: {runs.Count(run => run.isWon)} of {Runs} reach the end, {Mean(runs, run => run.score, "0")} points, {Mean(runs, run => run.legs.Sum(leg => leg.ships))} ships and {Mean(runs, run => run.legs.Sum(leg => leg.continues))} continues lost"));
        Console.WriteLine($"  {"stage",-8}{"runs",5}{"seconds",9}{"hits",13}{"ships",13}{"brings shards",15}{"missiles",10}{"energy",8}");
        foreach (var stage in runs.SelectMany(run => run.legs).GroupBy(leg => leg.stage).OrderBy(stage => stage.Key))
            Console.WriteLine(FormattableString.Invariant(
                $"  {stage.Key,-8}{stage.Count(),5}{stage.Average(leg => leg.seconds),9:0}{Mean(stage, leg => leg.hits),13}{Mean(stage, leg => leg.ships),13}{stage.Average(leg => leg.shards),15:0.0}{stage.Average(leg => leg.missiles),10:0.0}{stage.Average(leg => leg.energy),8:0}"));
    }

    /// <summary>With its standard error: how far other dice would move it.</summary>
    static string Mean<T>(IEnumerable<T> runs, Func<T, int> figure, string format = "0.0")
    {
        double mean = runs.Average(figure), variance = runs.Sum(run => Math.Pow(figure(run) - mean, 2)) / (runs.Count() - 1);
        return $"{mean.ToString(format)} ± {Math.Sqrt(variance / runs.Count()).ToString(format)}";
    }

    static Run Fly(Player player, int seed)
    {
        using var world = Trials.Begin(StageTable.FirstMission, player.difficulty, seed);
        var pilot = Trials.PilotLike(player, seed);
        var legs = new List<Leg>();
        for (int frame = 0; frame < MostSeconds * 60; frame++)
        {
            if (game.currentStage == StageTable.Outro) return new(legs, true, game.playerScore);
            if (ui.resultScreenManager.isShown) break;
            if (game.currentStage == StageTable.Continue && ContinueManager.instance is { isAsking: true } question)
                question.ExecAnswerYes();
            int continues = game.playerContinues;
            Step(world, pilot, legs);
            if (game.playerContinues < continues) legs[^1].continues++;
        }
        return new(legs, false, game.playerScore);
    }

    static void Step(World world, Pilot pilot, List<Leg> legs)
    {
        if (!CameraManager.exists || view.playerStats is not { } ship)
        {
            world.Step();
            return;
        }
        if (legs.LastOrDefault()?.stage != game.currentStage)
            legs.Add(new(game.currentStage, game.playerForceLevel, game.playerWpnLevelSecondary, game.playerCurrentEnergy));
        var leg = legs[^1];
        var (lives, health) = (game.playerLives, ship.currentHealth);
        pilot.Act();
        world.Step();
        leg.seconds += 1 / 60f;
        if (game.playerLives < lives) leg.ships++;
        if (game.playerLives < lives || ship.currentHealth < health) leg.hits++;
    }
}
