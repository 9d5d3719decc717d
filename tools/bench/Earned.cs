namespace Shardwake.Bench;

/// <summary>
/// Which achievements a good player earns in one flight with its boss, by how he flies, and how much one adds to those
/// that are counted over many.
/// </summary>
static class Earned
{
    const int Runs = 6, MostSeconds = 700;

    /// <param name="unused">The buttons that he leaves alone.</param>
    sealed record Style(string name, params int[] unused)
    {
        public bool leavesItems { get; init; }
        public bool isArcade { get; init; }
    }

    static readonly Style[] styles =
    [
        new("all he has"),
        new("no energy", Actions.GaugeShot, Actions.Blade),
        new("no items") { leavesItems = true },
        new("no shot", Actions.Fire, Actions.GaugeShot),
        new("arcade") { isArcade = true },
    ];

    readonly record struct Run(int[] ids, int kills, int cuts, int orbs, int items);

    public static void Print()
    {
        for (int stage = 1; stage <= 6; stage++)
            foreach (var style in styles)
            {
                var runs = Trials.Repeat(Runs, seed => Fly(stage, seed, style));
                Console.WriteLine(FormattableString.Invariant(
                    $"{stage} {style.name,-12}{runs.Average(run => run.kills),4:0} kills,{runs.Average(run => run.cuts),4:0} shots cut,{runs.Average(run => run.orbs),5:0} orbs,{runs.Average(run => run.items),3:0} items: {Trials.Earned(runs.Select(run => run.ids))}"));
            }
    }

    static Run Fly(int stage, int seed, Style style)
    {
        int flight = style.isArcade ? StageTable.Arcade(stage) : StageTable.Mission(stage);
        using var world = Trials.Begin(flight, 1, seed);
        var pilot = Trials.GoodPilot(seed);
        (pilot.leavesItems, pilot.savesCrew) = (style.leavesItems, style.isArcade);
        var results = ui.resultScreenManager;
        for (int frame = 0; frame < MostSeconds * 60 && game.currentStage / 10 == flight / 10 && !results.isShown; frame++)
        {
            pilot.Act();
            foreach (int action in style.unused) Input.player.Set(action, 0);
            if (style.unused.Contains(Actions.GaugeShot) && !style.unused.Contains(Actions.Fire)) Input.player.Set(Actions.Fire, 1);
            // who doesn't shoot has done his part at the goal
            if (style.unused.Contains(Actions.Fire) && game.currentStage != flight) break;
            world.Step();
        }
        return new(Trials.Earned(), game.SVG_CountEnemiesKilled, game.SVG_BulletsCancelled, game.SVG_CountOrbsCollected, game.SVG_CountItemsCollected);
    }
}
