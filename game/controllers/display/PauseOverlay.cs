/*
 * Draws the panel of a shared pause from the state that KorvoSystem keeps; it doesn't start or end
 * the pause itself. OnLateFrame takes visibility and fading from the system each time, but renews
 * words and player lines only while the pause lasts. ShowPlayers fills a fixed set of lines and
 * fits the panel's height to them. Notice gives controllers a short text from the same state and
 * shares WhyWaiting with the panel.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>While players hold the flight it tells who they are, what they do and how play goes on. It fades as they let go.</summary>
public sealed class PauseOverlay : Component
{
    const float Width = 980, HeadHeight = 236, FootHeight = 116, Margin = 40;

    [Needed] public Controllers console = null!;
    [Needed] public SceneObject panel = null!;
    [Needed] public CanvasGroup canvasGroup = null!;
    [Needed] public UIImage imageBar = null!;
    [Needed] public UIText title = null!, instructions = null!, textP1LostMessage = null!;
    [Needed] public PausePlayerInfo[] pausePlayerInfos = null!;

    public static void Add(SceneObject root, Controllers console)
    {
        var canvas = root.Canvas("Players pause", UILayers.Pause);
        canvas.Image("Shade", null, Center, 0, 0, 1920, 1080).color = Color.Black.WithAlpha(0.45f);
        var panel = canvas.PanelBox("Panel", Center, 0, 0, Width, HeadHeight);
        var overlay = new PauseOverlay
        {
            console = console,
            panel = panel,
            canvasGroup = canvas.Get<CanvasGroup>()!,
            title = panel.Text("Title", Top, 0, -32, Width - 2 * Margin, 44, UIColors.Label),
            imageBar = panel.Image("Line", null, Top, 0, -100, Width - 2 * Margin, 4),
            instructions = panel.Text("Instructions", Top, 0, -120, 700, 24, UIColors.Text),
        };
        // Hangs from the bottom edge, so it moves along when ShowPlayers changes the panel's
        // height.
        overlay.textP1LostMessage = panel.Text("Lost", Bottom, 0, 28, Width - 2 * Margin, 26, UIColors.Text);
        overlay.textP1LostMessage.owner.Get<UIRect>()!.size.Y = FootHeight - 44;
        overlay.title.spacing = 0.05f;
        overlay.title.isBold = overlay.instructions.wraps = true;
        overlay.instructions.owner.Get<UIRect>()!.size.Y = 80;
        // One line per possible player is made once; ShowPlayers switches them on and off and
        // fills them again.
        overlay.pausePlayerInfos = [.. Enumerable.Range(0, Players.MAX_PLAYERS).Select(_ => PausePlayerInfo.Add(panel, Width - 2 * Margin))];
        root.Add(overlay);
    }

    protected override void OnLateFrame()
    {
        var system = console.system;
        canvasGroup.owner.active = system.isGamePaused;
        if (!system.isGamePaused) return;
        // while play comes back it keeps its last look
        if (system.stayingPaused)
        {
            (title.text, instructions.text) = Words(system, console.players.isPilotLost);
            ShowPlayers();
        }
        canvasGroup.alpha = system.pauseAlpha;
        // The line brightens faster than it grows: at 0 its alpha is 0.2, at 0.25 it is 0.7, and
        // from 0.4 on it is full, while its length follows pauseLineAlpha directly.
        imageBar.color = Color.White.WithAlpha(Math.Clamp(2 * system.pauseLineAlpha + 0.2f, 0, 1));
        imageBar.owner.localScale = new Vector3(system.pauseLineAlpha, 1, 1);
    }

    /// <summary>
    /// The order of cases matters. With nobody pausing, the flight is held for a lost controller
    /// and gets its own title; otherwise the usual words appear, with one more sentence if the
    /// pilot is missing too.
    /// </summary>
    static (string title, string instructions) Words(KorvoSystem system, bool isPilotLost) => system switch
    {
        { numPlayersPaused: 0 } => (Text("label_korvo_lost"), Text("label_korvo_lost_info")),
        _ when isPilotLost => (Text("label_korvo_paused"), $"{Text("label_korvo_paused_info")}\n{Text("label_korvo_paused_lost")}"),
        _ => (Text("label_korvo_paused"), Text("label_korvo_paused_info")),
    };

    void ShowPlayers()
    {
        // Null unless the pilot is lost, and null matches no player in the filter below. A lost
        // pilot is thus listed even without a connection, while others need to be connected and on
        // their home menu.
        var pilot = console.players.isPilotLost ? console.players.pilot : null;
        KorvoPlayer[] shown = [.. console.players.Where(player => player == pilot || player is { isConnected: true, isOnHomeMenu: true })];
        for (int i = 0; i < pausePlayerInfos.Length; i++)
        {
            pausePlayerInfos[i].owner.active = i < shown.Length;
            if (i < shown.Length) pausePlayerInfos[i].Show(shown[i], console, HeadHeight + i * PausePlayerInfo.Height);
        }
        // Has to be set before the height, which depends on whether it is empty.
        textP1LostMessage.text = console.system.numPlayersPaused == 0 && pilot != null ? WhyWaiting(console.players, pilot) : "";
        // Two players make 236 + 2 * 66 + 20 = 388 without the message and 484 with it.
        panel.Get<UIRect>()!.size.Y = HeadHeight + shown.Length * PausePlayerInfo.Height + (textP1LostMessage.text == "" ? Margin / 2 : FootHeight);
    }

    /// <summary>The same in short, for the screens of controllers.</summary>
    public static string Notice(Controllers console) => console switch
    {
        { system.isGamePaused: false } => "",
        { players: { isPilotLost: true, pilot: { } pilot } } => WhyWaiting(console.players, pilot),
        _ => $"{Text("label_korvo_paused")}\n{string.Join(", ", console.players.Where(player => player.isOnHomeMenu).Select(player => player.shownName))}",
    };

    /// <summary>Who has come with the lost pilot's controller isn't the one that the flight waits for.</summary>
    static string WhyWaiting(Players players, KorvoPlayer pilot)
    {
        // If Ann flew and her controller comes back with Ben, the slot is connected but replaced.
        // The text then doesn't say that the player is back, and it takes Ann's name from
        // pilotIdentity, which must be set in that case.
        bool isReplaced = players.isPilotReplaced;
        string key = pilot.isConnected && !isReplaced ? "label_korvo_player_back" : pilot.hasLeft ? "label_korvo_player_left" : "label_korvo_player_lost";
        return Text(key).Replace("$lastActiveLeadingPlayerName", isReplaced ? players.pilotIdentity!.nickName : pilot.shownName);
    }

    static string Text(string key) => LocalizationManager.instance.GetLocalizedValue(key);
}
