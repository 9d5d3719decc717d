using Shardwake.Engine;
using Shardwake.Tools;

namespace Shardwake.Bench;

/// <summary>
/// Which achievements a good player earns in one flight with its boss, by how he flies, and how much one adds to those
/// that are counted over many.
/// </summary>
static class Earned
{
    const int Runs = 6, MostSeconds = 700;

    /// <summary>The buttons that he leaves alone.</summary>
    static readonly (string name, int[] unused, bool leavesItems)[] styles =
    [
        ("all he has", [], false),
        ("no energy", [Actions.GaugeShot, Actions.Blade], false),
        ("no items", [], true),
        ("no shot", [Actions.Fire, Actions.GaugeShot], false),
    ];

    readonly record struct Run(int[] ids, int kills, int cuts, int orbs, int items);

    static GameManager game => GameManager.instance;

    public static void Print()
    {
        for (int stage = 1; stage <= 6; stage++)
            foreach (var (name, unused, leavesItems) in styles)
            {
                var runs = new Run[Runs];
                Parallel.For(0, Runs, seed => runs[seed] = Fly(stage, seed, unused, leavesItems));
                Console.WriteLine(FormattableString.Invariant(
                    $"{stage} {name,-12}{runs.Average(run => run.kills),4:0} kills,{runs.Average(run => run.cuts),4:0} shots cut,{runs.Average(run => run.orbs),5:0} orbs,{runs.Average(run => run.items),3:0} items: {Trials.Earned(runs.Select(run => run.ids))}"));
            }
    }

    static Run Fly(int stage, int seed, int[] unused, bool leavesItems)
    {
        using var world = Trials.Begin(StageTable.Mission(stage), 1, seed);
        var pilot = Trials.GoodPilot(seed);
        pilot.leavesItems = leavesItems;
        for (int frame = 0; frame < MostSeconds * 60 && game.currentStage / 10 == StageTable.Mission(stage) / 10; frame++)
        {
            pilot.Act();
            foreach (int action in unused) Input.player.Set(action, 0);
            if (unused.Contains(Actions.GaugeShot) && !unused.Contains(Actions.Fire)) Input.player.Set(Actions.Fire, 1);
            // who doesn't shoot has done his part at the goal
            if (unused.Contains(Actions.Fire) && game.currentStage != StageTable.Mission(stage)) break;
            world.Step();
        }
        return new(Trials.Earned(), game.SVG_CountEnemiesKilled, game.SVG_BulletsCancelled, game.SVG_CountOrbsCollected, game.SVG_CountItemsCollected);
    }
}
