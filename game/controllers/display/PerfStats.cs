/*
 * Measures the frame rate and writes chosen figures on a small panel. Commands from controllers
 * flip bits in onFlags, which are stored in the preferences with the panel's place and read again
 * in OnCreated. OnFrame measures all the time, but rewrites the text only every tenth frame and
 * only if the panel is visible. The table of lines ties each command to its bit and its text, so a
 * new figure needs a new flag and one entry there.
 */
using System.Collections;
using System.Globalization;
using System.Net;
using SDL;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Figures for developers at an edge of the screen. Controllers choose which, and they are the same after a restart.</summary>
public sealed class PerfStats : Component
{
    const string FlagsKey = "PerfStats_Flags", AnchorKey = FlagsKey + "Anchor", ApiVersion = "7.0.0";
    const int MiddleRight = 5, AnchorCount = 9, FramesToRefresh = 10;
    const float Width = 320, LineHeight = 30, Margin = 12;

    [Flags]
    enum OnFlags
    {
        /// <summary>
        /// All is a bit of its own and not the sum of the others: the panel shows only if All and
        /// UseSystem are both set. The numbers are stored in preferences, so changing them would
        /// alter what players' saved choices mean.
        /// </summary>
        All = 1, Api = 2, Fps = 4, AvgFps = 8, MinFps = 16, MaxFps = 32, Connections = 64, UseSystem = 128, Resolution = 256, LocalIP = 512,
        Language = 1024,
    }

    /// <summary>
    /// The order here is the order on the panel. A text may hold several lines, or be empty and is
    /// then left out.
    /// </summary>
    static readonly (PerfCommand command, OnFlags flag, Func<PerfStats, string> text)[] lines =
    [
        (PerfCommand.ToggleApiVersion, OnFlags.Api, _ => $"Version {ApiVersion} / {typeof(PerfStats).Assembly.GetName().Version}"),
        (PerfCommand.ToggleFps, OnFlags.Fps, panel => Number("Fps now", panel.fps.now)),
        (PerfCommand.ToggleFpsAverage, OnFlags.AvgFps, panel => Number("Fps avg", panel.fps.avg)),
        (PerfCommand.ToggleFpsMin, OnFlags.MinFps, panel => Number("Fps min", panel.fps.min)),
        (PerfCommand.ToggleFpsMax, OnFlags.MaxFps, panel => Number("Fps max", panel.fps.max)),
        (PerfCommand.ToggleConnections, OnFlags.Connections, panel => string.Join('\n',
            panel.console.players.Select(player => $"{player.controllerIndex}: {player.controller.host.address}"))),
        (PerfCommand.ToggleResolution, OnFlags.Resolution, _ => Resolution()),
        (PerfCommand.ToggleLocalIP, OnFlags.LocalIP, panel => $"Local IP: {panel.localIP}"),
        (PerfCommand.ToggleConsoleLanguage, OnFlags.Language, _ => $"Language: {Levels.languageCode}"),
    ];

    [Needed] public Controllers console = null!;
    [Needed] public SceneObject panel = null!;
    [Needed] public UIText text = null!;

    readonly RecentFigures fps = new(bitsHistory: 5);
    string localIP = "";
    OnFlags onFlags;
    long lastFrame;
    bool isAlone;

    public static void Add(SceneObject root, Controllers console)
    {
        var panel = root.Canvas("Figures", UILayers.Notices).PanelBox("Panel", Right, 0, 0, Width, 0);
        var text = panel.Text("Lines", TopLeft, Margin, -Margin, Width - 2 * Margin, 22, UIColors.Text);
        text.vertical = VerticalAlign.Top;
        root.Add(new PerfStats { console = console, panel = panel, text = text });
    }

    protected override void OnCreated()
    {
        console.system.OnPerfStatsCommand += OnPerfStatsCommand;
        // UseSystem is on after each start, whatever was stored; All and the chosen figures come
        // back as they were.
        onFlags = (OnFlags)console.preferences.Get(FlagsKey, 0) | OnFlags.UseSystem;
        // Asked once, so a later change of network doesn't show.
        localIP = OwnAddress();
        Relocate(console.preferences.Get(AnchorKey, MiddleRight));
    }

    protected override void OnDestroyed() => console.system.OnPerfStatsCommand -= OnPerfStatsCommand;

    protected override void OnStarted() => StartRoutine(TellWhereWeAre());

    /// <summary>When nobody comes in the first seconds, whoever waits for a controller may want to know where we are.</summary>
    IEnumerator TellWhereWeAre()
    {
        yield return Wait.Seconds(4);
        // Looks once, after four seconds. Somebody who comes during the next two doesn't end the
        // notice early.
        isAlone = !console.players.Any();
        yield return Wait.Seconds(2);
        isAlone = false;
    }

    protected override void OnFrame()
    {
        // Comes before the early return, so the figures also cover the time when the panel is
        // hidden.
        Measure();
        // The notice replaces the flags for display only; onFlags stays untouched and nothing of
        // it is stored.
        var shown = isAlone ? OnFlags.All | OnFlags.UseSystem | OnFlags.Api | OnFlags.LocalIP : onFlags;
        panel.active = shown.HasFlag(OnFlags.All | OnFlags.UseSystem);
        if (!panel.active || Time.frame % FramesToRefresh != 0) return;
        text.text = string.Join('\n', lines.Where(line => shown.HasFlag(line.flag)).Select(line => line.text(this)).Where(line => line != ""));
        // Counts the lines of the finished text, since the connections take one per player: three
        // lines make 3 * 30 + 24 = 114.
        panel.Get<UIRect>()!.size.Y = text.text.Split('\n').Length * LineHeight + 2 * Margin;
    }

    /// <summary>Several steps can belong to one picture.</summary>
    void Measure()
    {
        long now = LinkClock.now, passed = now - lastFrame;
        // Calls less than a millisecond apart belong to one picture. lastFrame stays as it is, so
        // their time goes into the next sample; 16.67 ms gives 60.
        if (passed < TimeSpan.TicksPerMillisecond) return;
        // The first call has nothing to measure from and only sets the start.
        if (lastFrame != 0) fps.AddNewSample((double)TimeSpan.TicksPerSecond / passed);
        lastFrame = now;
    }

    void OnPerfStatsCommand(PerfCommand command)
    {
        // This command has to be checked first: while UseSystem is off the others are dropped
        // without being stored, and it alone can bring the panel back.
        if (command == PerfCommand.ToggleDisplayDriver) onFlags ^= OnFlags.UseSystem;
        else if (!onFlags.HasFlag(OnFlags.UseSystem)) return;
        else if (command == PerfCommand.ToggleDisplay) onFlags ^= OnFlags.All;
        else if (command == PerfCommand.CycleLocation) Relocate((console.preferences.Get(AnchorKey, MiddleRight) + 1) % AnchorCount);
        else if (command == PerfCommand.ResetFpsMinMax) fps.ResetMinMax();
        else onFlags ^= lines.FirstOrDefault(line => line.command == command).flag;
        console.preferences.Set(FlagsKey, (int)onFlags);
        console.preferences.Save();
    }

    /// <summary>Row by row from the top left.</summary>
    void Relocate(int anchor)
    {
        var rect = panel.Get<UIRect>()!;
        // Whole-number division gives columns and rows from 0 to 2, and halving makes them shares
        // of the screen: 5 becomes (1, 0.5), the middle of the right edge, and 0 becomes (0, 1),
        // the top left. The same pivot keeps the panel inside the edge.
        rect.anchor = rect.pivot = new Vector2(anchor % 3, (AnchorCount - 1 - anchor) / 3) / 2;
        console.preferences.Set(AnchorKey, anchor);
    }

    /// <summary>
    /// The invariant culture keeps the decimal point in every language: 59.94 reads "59.9".
    /// </summary>
    static string Number(string name, double value) => string.Create(CultureInfo.InvariantCulture, $"{name}: {value:F1}");

    /// <summary>As the network sees us: the one that faces an address which nobody has. Asking so sends nothing.</summary>
    static string OwnAddress()
    {
        var route = Route.To(new IPEndPoint(new IPAddress([192, 0, 2, 1]), ControllerLink.Port), _ => { });
        string address = route.ownAddress().ToString();
        route.close();
        return address;
    }

    static unsafe string Resolution()
    {
        var mode = SDL3.SDL_GetDesktopDisplayMode(SDL3.SDL_GetPrimaryDisplay());
        // SDL returns null when it can't tell the mode; the empty text then drops the line.
        return mode == null ? "" : $"{mode->w}x{mode->h}";
    }
}
