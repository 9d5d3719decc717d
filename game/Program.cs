/*
 * Runs the game in a window until it ends, and turns the outcome into an exit code. It opens
 * window, sound and input, ties their events to one world and hands the services to Game.Begin.
 * Then the loop reads events, moves the world by the steps that are due and draws it. The loop
 * ends when the window closes, the world is leaving or an end signal has come; the world hears of
 * quitting before the using declarations dispose of everything in reverse order.
 */
using System.Runtime;
using Shardwake;

AppDomain.CurrentDomain.UnhandledException += (_, failure) => Window.ShowTrouble("Shardwake", $"{failure.ExceptionObject}");
GCSettings.LatencyMode = GCLatencyMode.SustainedLowLatency;
try
{
    using var endSignals = new EndSignals();
    using var window = new Window("Shardwake", 1280, 720);
    using (var icon = typeof(Game).Assembly.GetManifestResourceStream("Shardwake.ico")!) window.SetIcon(icon);
    using var view = new SceneView(window.gl) { isAdaptive = true };
    using var world = new World();
    world.quitting += endSignals.AwaitSaving;
    using var speakers = Audio.Open(SoundBank.All.Values, Music.Find);
    using var devices = new Devices(Bindings.All);
    window.focusChanged += world.TellFocus;
    window.events += devices.Take;
    window.events += speakers.Take;
    using var controllers = args.Contains("--controllers") ? Controllers.Open() : null;
    world.readInput = devices.Read;
    if (controllers != null)
    {
        world.readInput += controllers.Update;
        window.focusChanged += isFocused => controllers.system.ToggleKorvoUxComms(isSuspended: !isFocused);
    }
    bool isDeveloper = args.Contains("--developer");
    // A developer's run keeps files of its own, developer-progress.json and developer-boards.json,
    // so it leaves the player's progress and boards as they are.
    string begin = isDeveloper ? "developer-" : "";
    var progress = new Preferences(Preferences.UserFile("Shardwake", begin + "progress.json"), SaveDataIO.AlwaysSaved);
    var services = new Services
    {
        preferences = progress,
        provider = new LocalProvider(progress, new(Preferences.UserFile("Shardwake", begin + "boards.json")),
            () => controllers?.players.flownBy?.nickName),
        languages = SystemLanguage.preferred,
        window = window,
        controllers = controllers,
        isDeveloper = isDeveloper,
        view = view,
    };
    if (!Game.Begin(world, services, Prepare)) return 1;

    ScreenEnd.Await(world.TellQuitting, () => endSignals.End());
    world.scenes.loaded += GetReady;
    var pace = new Pace();
    var lastAwake = DateTime.UtcNow;
    while (window.isOpen && !world.isLeaving && !endSignals.haveCome)
    {
        window.ReadEvents();
        // no scene takes a minute to load, so the computer has slept: the flight pauses. Clocks other than UtcNow may stand still meanwhile
        if (DateTime.UtcNow - lastAwake > TimeSpan.FromMinutes(1)) world.TellFocus(false);
        lastAwake = DateTime.UtcNow;
        int steps = pace.Advance(window.refreshRate);
        if (!pace.isPictureDue)
        {
            Thread.Sleep(1);
            continue;
        }
        if (steps > 0)
        {
            // The view must remember the world as it stands one step before the newest. With 3
            // steps due, two run, the view remembers, and the third follows.
            world.Step(steps - 1);
            view.Remember(world);
            world.Step();
        }
        if (window.isOutOfSight)
        {
            // The world has already stepped by now, so only the drawing is left out; the sleep
            // keeps the loop from spinning.
            Thread.Sleep(15);
            continue;
        }
        var (width, height) = window.size;
        view.Draw(world, PictureArea.In(width, height), pace.part);
        window.Show();
    }
    world.TellQuitting();
    endSignals.LimitRest();
    return 0;
}
catch (NotSupportedException trouble)
{
    Console.Error.WriteLine(trouble.Message);
    Window.ShowTrouble("Shardwake", trouble.Message);
    return 1;
}

static void GetReady(string scene)
{
    GarbageCollection.PutOff();
    Rehearsal.Prepare(scene);
}

void Prepare(GameManager game) => game.DEV_FootageRecordMode = args.Contains("--footage");
