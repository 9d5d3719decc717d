/*
 * Add builds one root that holds the text overlays, the frame of the safe area and the menu with
 * its first page. The overlays and the frame start hidden until a line of the menu switches them
 * on. Captions and presses are closures over these objects, so a caption tells the state at the
 * moment it is asked for. Choosing a stage closes the menu and goes on to Jump, which fills in
 * what the state of the run lacks before it calls the loader.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What only those who work on the game see: F1 opens their menu, from where the log can be switched on.</summary>
public static class DeveloperScreens
{
    const float SafeMargin = 0.05f;

    public static void Add(Scene scene, Services services)
    {
        var root = scene.Add("Developers");
        root.persistent = true;
        var log = root.Canvas("Log", UILayers.Developers);
        // below the score and the panels of the modes
        root.Add(new FrameCounter { text = Lines(log, 280, 24) })
            .Add(new SaveLoadLog { txtLog = Lines(log, 306, 190) })
            .Add(new OnScreenLog { text = Lines(log, 504, 380) })
            .Add(new AndroidInfoPanelHandler { text = Lines(log, 890, 50) });
        // This hides the canvas alone. The components that fill it sit on root, so they go on
        // counting and collecting, and the log has its latest lines ready when it is switched on.
        log.active = false;

        var frame = root.Canvas("Safe area", UILayers.Developers);
        frame.Child(new SceneObject("Frame").Add(new UIRect { fill = SafeMargin * Canvas.Size.Y }).Add(new UIImage { picture = outline }));
        frame.active = false;
        var safeArea = new SafeArea { areaObject = frame, console = services.controllers };
        root.Add(safeArea);

        Fair.Add(root);
        root.Add(new WeaponKeys()).Add(new Menu { canvas = root.Canvas("Menu", UILayers.Developers), menuScript = FirstPage(log, safeArea, services.view) });
    }

    static readonly Picture outline = Panels.Make("Safe area", Color.White.WithAlpha(0), UIColors.Danger);

    /// <summary>
    /// top counts downwards from the upper edge and is negated for the box, so 280 lies at -280.
    /// </summary>
    static UIText Lines(SceneObject canvas, float top, float height)
    {
        var text = new UIText { size = 18, color = UIColors.Text, vertical = VerticalAlign.Top };
        canvas.Box("Lines", TopLeft, 48, -top, 1400, height).Add(text);
        return text;
    }

    /// <summary>
    /// picture may be null: its line then shows no number and a press does nothing. A scale of 0.75
    /// reads as 75%.
    /// </summary>
    static MenuPage FirstPage(SceneObject log, SafeArea safeArea, SceneView? picture) => new("Developers",
        (() => "Cheats", () => Menu.instance.PushMenu(DebugCheatMenu.Page)),
        (() => "Stages", () => Menu.instance.PushMenu(Stages)),
        (() => "Spawn", () => Menu.instance.PushMenu(test_sandbox.Page)),
        (() => "Fair", () => Menu.instance.PushMenu(Fair.Page)),
        (() => "Account", () => Menu.instance.PushMenu(AccountPage.Page)),
        (() => $"Log: {(log.active ? "on" : "off")}", () => log.active = !log.active),
        (() => "Safe area", safeArea.ToggleArea),
        (() => $"Guides: {(Guides.areShown ? "on" : "off")}", Guides.Toggle),
        (() => $"Picture size: {picture?.scale:0%}{(picture is { isAdaptive: true } ? " by itself" : "")}", () => picture?.Coarsen()),
        (() => "Write the light into the log", () => Log.Info($"{game.ambientFader.CurrentSettings()}")),
        (() => "Close", () => Menu.instance.ClearMenu()));

    /// <summary>All that can be jumped to.</summary>
    static MenuPage Stages => new("Stages",
    [
        .. StageTable.stages.Where(stage => stage.id != StageTable.Startup).OrderBy(stage => stage.id)
            .Select(stage => ((Func<string>)(() => $"{stage.id}  {stage.kind}  {stage.scene}"), (Action?)(() => Choose(stage)))),
    ]);

    /// <summary>
    /// The menu is cleared before the jump because its root is persistent: a stack still filled
    /// would go on setting Time.scale to 0 in the new scene.
    /// </summary>
    static void Choose(Stage stage)
    {
        Menu.instance.ClearMenu();
        Jump(stage);
    }

    /// <summary>As if a run had come that far.</summary>
    public static void Jump(Stage stage)
    {
        game.gameMode = stage.mode;
        // No lives left counts as no run under way, so one is begun; a run with lives keeps its
        // state.
        if (game.playerLives == 0) game.NewGameInit();
        // The pattern fails both for a stage that isn't in the table and for one of kind Menu. In
        // either case the run is taken to have started at the first mission.
        if (StageTable.Find(game.startStage) is not { kind: not StageKind.Menu }) game.startStage = StageTable.FirstMission;
        // Continue needs a stage to return to, and 0 means that none is set.
        if (stage.id == StageTable.Continue && game.returnStage == 0) game.returnStage = StageTable.FirstMission;
        game.sceneLoaderAsync.LoadScene(stage.id);
    }
}
