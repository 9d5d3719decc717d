/*
 * Flies the boss rush with a skilled pilot and prints how the runs went, then the time spent in
 * each scene. Print repeats Fly with a different seed per run and sums up the Run records. Fly
 * steps one world frame by frame, charging the advance of the game's own rush timer to the current
 * stage, while FlyToRing may overrule the pilot's steering between fights.
 */
namespace Shardwake.Bench;

/// <summary>The boss rush as one run: how long a good player needs for each scene.</summary>
static class Rush
{
    const int Runs = 8, MostSeconds = 900;
    const float OnLine = 0.3f;

    sealed record Run(SortedDictionary<int, float> splits, float seconds, int hits, bool isWon, int[] earned);

    public static void Print(Player player)
    {
        var runs = Trials.Repeat(Runs, seed => Fly(player.difficulty, seed));
        var won = runs.Where(run => run.isWon).ToArray();
        Console.WriteLine(FormattableString.Invariant(
            $"{player.name}: {won.Length} of {Runs} reach the end, in {string.Join(" ", won.Select(run => run.seconds).Order().Select(time => TimeSpan.FromSeconds(time).ToString(@"m\:ss")))}, {runs.Average(run => run.hits):0.0} hits, achievements {Trials.Earned(runs.Select(run => run.earned))}"));
        // A scene is averaged over the runs that reached it, so later scenes may rest on fewer
        // than Runs values.
        foreach (var scene in runs.SelectMany(run => run.splits).GroupBy(split => split.Key).OrderBy(scene => scene.Key))
            Console.WriteLine(FormattableString.Invariant($"  {scene.Key,-8}{scene.Average(split => split.Value),6:0.0} s, from {scene.Min(split => split.Value):0.0} to {scene.Max(split => split.Value):0.0}"));
    }

    static Run Fly(int difficulty, int seed)
    {
        using var world = Trials.Begin(StageTable.BossRush, difficulty, seed);
        var pilot = Trials.GoodPilot(seed);
        // the strongest against a single enemy
        pilot.favourite = ItemTemplates.Laser;
        var splits = new SortedDictionary<int, float>();
        var results = ui.resultScreenManager;
        var clock = game.bossRushTimer;
        int hits = 0;
        for (int frame = 0; frame < MostSeconds * 60 && !results.isShown && game.currentStage != StageTable.Continue; frame++)
        {
            // Null without a camera manager or player stats; comparing with null is false, so such
            // a frame counts no hit.
            var health = CameraManager.exists ? view.playerStats?.currentHealth : null;
            float before = clock.brushTimerTotalMs;
            // Read before the step, which may change the stage: the time of that frame then
            // belongs to the scene just left.
            int stage = game.currentStage;
            pilot.Act();
            // Has to follow pilot.Act, since it overwrites the vertical input that the pilot may
            // have set.
            if (stage > StageTable.BossRush && CameraManager.exists) FlyToRing(world);
            world.Step();
            splits[stage] = splits.GetValueOrDefault(stage) + (clock.brushTimerTotalMs - before) / 1000;
            if (CameraManager.exists && view.playerStats?.currentHealth < health) hits++;
        }
        return new(splits, clock.brushTimerTotalMs / 1000, hits, game.GetAchievementStatus(Achievements.BossRushDone), Trials.Earned());
    }

    /// <summary>Time is worth more than arms.</summary>
    static void FlyToRing(World world)
    {
        if (view.playerShip is not { controlAbility: 1 } ship) return;
        // Only rings still ahead count, the nearest first. With none left the pilot's own steering
        // stands.
        var ring = world.roots.Where(thing => thing.Get<BRush_BoostRing>() != null && thing.position.X > ship.owner.position.X).MinBy(thing => thing.position.X);
        if (ring == null) return;
        float way = ring.position.Y - ship.owner.position.Y;
        // Within OnLine the stick is centred, which avoids jerking up and down around the ring's
        // height: 0.2 off gives 0, 2 below the ring gives 1.
        Input.player.Set(Actions.Vertical, MathF.Abs(way) < OnLine ? 0 : MathF.Sign(way));
    }
}
