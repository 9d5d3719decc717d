using Shardwake.Tools;

namespace Shardwake.Bench;

/// <summary>
/// A day at the game with careless hands, over all stages and modes. It tells of logged errors, of stages that nobody
/// gets out of, and of memory that grows.
/// </summary>
static class Endurance
{
    const int Hours = 24, Players = 8, Rounds = Hours * 60 / Players / MinutesInRound, MinutesInRound = 20;

    /// <summary>Whoever presses anything flies badly; a pilot takes turns, so that goals and victories are seen too.</summary>
    const int FramesInTurn = 60 * 60 * 2;

    /// <summary>Nothing in the game keeps a player waiting for so long.</summary>
    const int LongestWait = 45 * 60;

    static readonly Stage[] stages = [.. StageTable.stages.Where(stage => stage.id != StageTable.Startup)];
    static readonly Barrier pause = new(Players, barrier => Console.WriteLine(FormattableString.Invariant(
        $"{(barrier.CurrentPhaseNumber + 1) * Players * MinutesInRound / 60f,5:0.0} hours, {GC.GetTotalMemory(forceFullCollection: true) / 1e6:0} MB")));

    public static int Print()
    {
        int faults = 0;
        var players = Enumerable.Range(0, Players).Select(seed => new Thread(() => Interlocked.Add(ref faults, Play(seed)))).ToArray();
        foreach (var player in players) player.Start();
        foreach (var player in players) player.Join();
        Console.WriteLine($"{faults} faults");
        return faults == 0 ? 0 : 1;
    }

    static int Play(int seed)
    {
        int faults = 0, waited = 0;
        var dice = new Random(seed);
        var pilot = new Pilot { delay = 0.15f, dice = dice };
        using var world = new World();
        Game.Start(world, StageTable.MainMenu);
        Rng.Seed(seed);
        for (int round = 0; round < Rounds; round++)
        {
            var first = stages[(seed + round * Players) % stages.Length];
            string told = $"player {seed}, from {first.id}";
            Log.listener = (level, text) =>
            {
                if (level != LogLevel.Error) return;
                faults++;
                Console.Error.WriteLine($"{told}, now in {game.currentStage}: {text}");
            };
            (game.difficulty, game.cutscenesEnabled) = (dice.Next(1, 4), dice.Next(3) > 0);
            if (dice.Next(4) == 0) DebugCheatMenu.ToggleSecondPlayer();
            DeveloperScreens.Jump(first);
            var seen = new HashSet<int>();
            for (int frame = 0; frame < MinutesInRound * 3600; frame++)
            {
                if (dice.Next(FramesInTurn) == 0) LookAway(world);
                if (frame / FramesInTurn % 2 == 0) PressAnything(dice);
                else pilot.Act();
                world.Step();
                seen.Add(game.currentStage);
                waited = isGoing ? 0 : waited + 1;
                if (waited != LongestWait) continue;
                faults++;
                Console.Error.WriteLine($"{told}: nothing to do in {game.currentStage}");
            }
            if (seen.Count == 1)
            {
                faults++;
                Console.Error.WriteLine($"{told}: for {MinutesInRound} minutes only there");
            }
            pause.SignalAndWait();
        }
        return faults;
    }

    /// <summary>Somebody flies, chooses or watches, or will soon.</summary>
    static bool isGoing => Focus.current != null || ui.pauseManager.isActive || game.sceneLoaderAsync.loadingInProgress
        || game.currentStage == StageTable.MainMenu
        || CameraManager.exists && (view.cutsceneActive || view.playerShip is { controlAbility: 1 });

    static void PressAnything(Random dice)
    {
        if (dice.Next(8) == 0) Input.players[dice.Next(2)].Set(dice.Next(Actions.EndDemo + 1), dice.Next(2));
    }

    /// <summary>To another window, and the pad falls down.</summary>
    static void LookAway(World world)
    {
        world.TellFocus(false);
        Input.padLost?.Invoke();
        world.Step(30);
        world.TellFocus(true);
    }
}
