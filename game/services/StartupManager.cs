using System.Collections;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>
/// Behind the closed cover it makes ready what the first minutes need, and opens the first scene: the training for who has
/// never seen the menu, the logos for all others.
/// </summary>
public sealed class StartupManager : Component
{
    /// <summary>Whoever can't be made ready until then is late, and nobody waits for it.</summary>
    const float LongestWait = 5, LongestSignIn = 15;

    /// <summary>Heard before the sounds of the first flight are asked for.</summary>
    static readonly string[] firstSounds =
        [Sounds.LogoLamp, Sounds.LogoLake, Sounds.MenuStart, Sounds.MenuMove, Sounds.MenuConfirm, Sounds.MenuBack, Sounds.Message];

    /// <summary>Painted and built when they are first seen, which the cover hides.</summary>
    static readonly (string name, Action<SceneObject> show)[] firstSights =
    [
        ("Sky", static _ => World.current.atmosphere.sky = Skies.Space),
        ("Orsel", static o => o.Add(new MeshRenderer(HazeModels.Card) { surface = HazeModels.Orsel })),
        ("Ship", static o => o.Add(new MeshRenderer(ShipModels.Player))),
        ("Shard", static o => o.Add(new MeshRenderer(ShipModels.Shard))),
    ];

    [Needed] public Services services = null!;

    /// <summary>Changes the session before the first scene is built.</summary>
    public Action<GameManager>? prepare;

    public static void Add(Scene scene, Services services, Action<GameManager>? prepare)
    {
        scene.Add("Boot", o => o.Add(new StartupManager { services = services, prepare = prepare }));
        var version = typeof(GameManager).Assembly.GetName().Version!;
        scene.Add("Version").Canvas("Version", UILayers.Menu).Text("Version", BottomRight, -36, 28, 400, 22, UIColors.Label).text =
            $"V{version.Major}.{version.Minor}.{version.Build}";
    }

    /// <summary>Whoever reports trouble can say with which build.</summary>
    protected override void OnCreated() => Log.Info($"""
        --[STARTUP]-------------------------------------------------
        Shardwake ({game.versionPlatform}) by Lumbrae and Tarnwick
        Application Version: {game.versionMaj}.{game.versionMin}.{game.versionRev}
        Build GUID: {typeof(GameManager).Module.ModuleVersionId}
        ------------------------------------------------------------
        """);

    protected override void OnStarted()
    {
        if (!Fonts.areThere) Log.Warning("There is no font on this system: the game is without words.");
        ui.transitionScreenManager.CloseTransition();
        UIGroup.instance.throbberCanvas.active = true;
        StartRoutine(Boot());
    }

    IEnumerator Boot()
    {
        Game.MakeReady(services, prepare);
        yield return LoadFirstThings();
        yield return AwaitAccount();
        AndroidManager.instance.fullRestartInProgress = false;
        int first = game.SVG_PlayedFirstTime || game.GetAchievementStatus(Achievements.TrainingDone) ? StageTable.Opener : StageTable.Tutorial;
        if (game.sceneLoaderAsync.EnterAtOnce(first)) yield break;
        Log.Error($"The game can't begin: its first scene, {StageTable.Find(first)!.scene}, can't be opened.");
        World.current.Leave();
    }

    /// <summary>What is reached elsewhere may decide where the player begins. Who can't be asked in time is not waited for.</summary>
    static IEnumerator AwaitAccount()
    {
        for (float waited = 0; waited < LongestSignIn && !AndroidManager.instance.isSettled; waited += Time.Step) yield return null;
    }

    /// <summary>The bar shows how much of it there is.</summary>
    IEnumerator LoadFirstThings()
    {
        Clip[] sounds = [.. firstSounds.SelectMany(name => SoundBank.All[name].clips)];
        foreach (var sound in sounds) sound.Prepare();
        yield return null;
        int seen = 0;
        foreach (var (name, show) in firstSights)
        {
            owner.Child(name, at: new(0, 0, 20), build: show);
            yield return null;
            ShowProgress(++seen);
        }
        for (float waited = 0; waited < LongestWait && !sounds.All(sound => sound.isReady); waited += Time.Step)
        {
            ShowProgress(seen);
            yield return null;
        }

        void ShowProgress(int sights) => game.sceneLoaderAsync.LoadingProgress =
            Mathfx.Sinerp(0, 100, (sights + sounds.Count(sound => sound.isReady)) / (float)(firstSights.Length + sounds.Length));
    }
}
