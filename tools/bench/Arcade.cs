/*
 * Flies the six arcade stages with each player from Trials and prints one row for each pair. The
 * outer Print walks the pairs, the inner one repeats the flight with different seeds and condenses
 * the runs, and Fly steps a fresh world until the results offer a choice, the stage changes or the
 * time is up.
 */
namespace Shardwake.Bench;

/// <summary>What the arcade stages are worth to a good player, and which ratings that earns.</summary>
static class Arcade
{
    const int Runs = 8, MostSeconds = 420;

    readonly record struct Run(bool isWon, int total, int multiplier, float orbs, int escaped, int[] earned);

    public static void Print()
    {
        Console.WriteLine($"{"stage",-12}{"points",10}{"best",10}  {"ratings",-10}{"won",4}{"factor",8}{"orbs a second",15}{"escaped",9}  achievements");
        for (int stage = 1; stage <= 6; stage++)
            foreach (var player in Trials.Players)
                Print(stage, player);
    }

    static void Print(int stage, Player player)
    {
        var runs = Trials.Repeat(Runs, seed => Fly(stage, player.difficulty, seed));
        // One rating per run, in descending order, so the row shows the spread that an average
        // would hide.
        string ratings = string.Concat(runs.Select(run => RecordTable.RateArcade(stage, run.total)).OrderDescending());
        Console.WriteLine(FormattableString.Invariant(
            $"{stage} {player.name,-10}{runs.Average(run => run.total),10:0}{runs.Max(run => run.total),10}  {ratings,-10}{runs.Count(run => run.isWon),4}{runs.Average(run => run.multiplier),8:0}{runs.Average(run => run.orbs),15:0.0}{runs.Average(run => run.escaped),9:0}  {Trials.Earned(runs.Select(run => run.earned))}"));
    }

    static Run Fly(int stage, int difficulty, int seed)
    {
        using var world = Trials.Begin(StageTable.Arcade(stage), difficulty, seed);
        var pilot = Trials.GoodPilot(seed);
        var results = ui.resultScreenManager;
        int frame = 0, escaped = 0;
        // the total comes with the last line of the results
        for (; frame < MostSeconds * 60 && !results.offersChoice && game.currentStage == StageTable.Arcade(stage); frame++)
        {
            // Stops following the counter once the results are shown, so the row keeps the value
            // from the last step before them.
            if (!results.isShown) escaped = game.achCheckEscaped;
            pilot.Act();
            world.Step();
        }
        // Orbs are divided by the steps flown, including those spent on the results: 300 orbs in
        // 7200 frames give 2.5 a second.
        return new(game.arcadeCleared[stage - 1], game.playerScore, game.arcCountMultiMax, game.SVG_CountOrbsCollected * 60f / frame, escaped, Trials.Earned());
    }
}
