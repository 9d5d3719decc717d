using SDL;
using Shardwake.Tools;
using static SDL.SDL_Scancode;

namespace Shardwake.Bench;

/// <summary>
/// Somebody with careless hands and nothing but keys. He wants now this, now that, flies well or just presses anything,
/// watches or skips, pauses, looks away, and closes the window whenever he likes. What is saved is all he comes back with.
/// </summary>
/// <param name="loaded">What else a scene's start brings.</param>
sealed class Visitor(int seed, Action? loaded = null) : IDisposable
{
    /// <summary>In most runs a pilot takes turns with fingers that press anything.</summary>
    const int FramesInTurn = 2 * 3600;

    /// <summary>On average.</summary>
    const int FramesBetweenPauses = 8 * 3600, FramesBetweenStarts = 40 * 3600;

    /// <summary>Nothing in the game keeps a player waiting, or in one place, for so long.</summary>
    const int LongestWait = 45 * 60, LongestStay = 20 * 3600;

    static readonly SDL_Scancode[] menuKeys =
        [SDL_SCANCODE_UP, SDL_SCANCODE_DOWN, SDL_SCANCODE_LEFT, SDL_SCANCODE_RIGHT, SDL_SCANCODE_RETURN, SDL_SCANCODE_ESCAPE];

    /// <summary>The last two are locked at first.</summary>
    static readonly string[] modes = ["label_mm_b_mainmission", "label_mm_b_mainmission", "label_mm_b_intro", "label_mm_b_arcademode", "label_mm_b_bossrush"];

    public readonly HashSet<int> seen = [];
    public int faults { get; private set; }
    public int starts { get; private set; }

    readonly string folder = Directory.CreateTempSubdirectory("shardwake").FullName;
    readonly Random dice = new(seed);
    PilotGuest guest = new();
    World world = null!;
    object[] kept = [];
    int stageNow, stay, waited;
    bool watches, isSerious;

    static IEnumerable<SavedValue> saved => SavedValue.All<SavedAttribute>();

    /// <summary>Somebody flies, chooses or watches, or will soon.</summary>
    static bool isGoing => Focus.current != null || game.sceneLoaderAsync.loadingInProgress || game.currentStage == StageTable.MainMenu
        || CameraManager.exists && (view.cutsceneActive || view.playerShip is { controlAbility: 1 });

    public void Open()
    {
        Log.listener = (level, text) =>
        {
            if (level == LogLevel.Error) Tell(text);
        };
        (world, guest) = (new(), new());
        var progress = new Preferences(Path.Combine(folder, "progress.json"), SaveDataIO.AlwaysSaved);
        Game.Begin(world, new() { preferences = progress, provider = new LocalProvider(progress, new(Path.Combine(folder, "boards.json"))) });
        world.scenes.loaded += _ => loaded?.Invoke();
        Rng.Seed(seed + starts++);
        while (game.currentStage == StageTable.Startup)
        {
            world.Step();
            // what is prepared in the background takes its own time
            Thread.Sleep(1);
        }
        foreach (var (value, before) in saved.Zip(kept))
            if (!Equals(value.read(game), before)) Tell($"{value.key} was {before} and is {value.read(game)}");
    }

    public void Step()
    {
        if (world.isLeaving || dice.Next(FramesBetweenStarts) == 0)
        {
            Close();
            Open();
        }
        if (dice.Next(FramesBetweenPauses) == 0) LookAway();
        Act();
        world.Step();
        Watch();
    }

    public void Dispose()
    {
        Close();
        Directory.Delete(folder, recursive: true);
    }

    void Close()
    {
        world.TellQuitting();
        kept = [.. saved.Select(value => value.read(game))];
        world.Dispose();
    }

    void Act()
    {
        bool chooses = Focus.current != null;
        if (chooses && dice.Next(60) == 0) PilotGuest.Hold(menuKeys[dice.Next(menuKeys.Length)]);
        else if (!chooses && view is { cutsceneActive: true } && watches) PilotGuest.LetGo();
        else if (!chooses && !isSerious && game.currentStage > StageTable.Tutorial && Time.frame / FramesInTurn % 3 == 0) PressAnything();
        else guest.Act();
    }

    void PressAnything()
    {
        if (dice.Next(FramesBetweenPauses) == 0) PilotGuest.Hold(SDL_SCANCODE_ESCAPE);
        else if (dice.Next(8) == 0) Input.player.Set(dice.Next(Actions.ForceRight + 1), dice.Next(2));
    }

    /// <summary>Each stage is a new mind. Who is serious about a run flies it as well as he can.</summary>
    void ChangeMind()
    {
        watches = dice.Next(3) == 0;
        if (game.currentStage == StageTable.MainMenu) isSerious = dice.Next(2) == 0;
        int open = game.arcadeUnlocked.TakeWhile(isOpen => isOpen).Count();
        string mode = modes[dice.Next(open == 0 ? 3 : game.SVG_UnlockBossRush ? 5 : 4)];
        guest.stage = mode == modes[0] ? Math.Min(open + 1, 6) : dice.Next(1, Math.Max(open, 1) + 1);
        guest.difficulty = dice.Next(1, 4);
        guest.wishes =
        [
            mode, "label_gen_start", dice.Next(2) > 0 ? "label_pause_resume" : "label_pause_leave",
            dice.Next(4) > 0 ? "label_gen_yes" : "label_gen_no", dice.Next(3) > 0 ? "label_pause_leave" : "label_pause_retry",
        ];
    }

    /// <summary>To another window, and the pad falls down.</summary>
    void LookAway()
    {
        world.TellFocus(false);
        Input.padLost?.Invoke();
        world.Step(30);
        world.TellFocus(true);
    }

    void Watch()
    {
        stay = stageNow == game.currentStage && !game.sceneLoaderAsync.loadingInProgress ? stay + 1 : 0;
        waited = isGoing ? 0 : waited + 1;
        if (stay == 0) ChangeMind();
        if (stay == LongestStay) Tell("for too long only there");
        if (waited == LongestWait) Tell("nothing to do");
        stageNow = game.currentStage;
        seen.Add(stageNow);
        if (Focus.current?.owner.All<UIText>().Any(text => text.text == LocalizationManager.missingTextString) == true) Tell($"{Focus.current.owner.name} has no words");
    }

    void Tell(string fault)
    {
        faults++;
        Console.Error.WriteLine($"visitor {seed}, stage {(GameManager.exists ? game.currentStage : 0)}: {fault}");
    }
}
