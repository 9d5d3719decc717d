/*
 * Lists the state of each slot as text on a panel that starts hidden. The PerfStats debug command
 * switches the panel on and off, and while it is on, OnFrame builds all lines anew from the
 * players.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>How things stand with every controller, for developers who ask for it.</summary>
public sealed class KorvoConnectionDebug : Component
{
    [Needed] public Controllers console = null!;
    [Needed] public SceneObject goDebugCanvas = null!;
    [Needed] public UIText text = null!;

    public static void Add(SceneObject root, Controllers console)
    {
        var canvas = root.Canvas("Connections", UILayers.Notices);
        var panel = canvas.PanelBox("Panel", Center, 0, 0, 900, 400);
        var text = panel.Text("Lines", TopLeft, 24, -20, 860, 24, UIColors.Text);
        // Lines start at the top of the panel, whatever their number.
        text.vertical = VerticalAlign.Top;
        canvas.active = false;
        root.Add(new KorvoConnectionDebug { console = console, goDebugCanvas = canvas, text = text });
    }

    protected override void OnCreated() => console.system.OnDebugStatsCommand += OnDebugCommand;
    protected override void OnDestroyed() => console.system.OnDebugStatsCommand -= OnDebugCommand;

    void OnDebugCommand(DebugCommand command)
    {
        if (command == DebugCommand.PerfStats) goDebugCanvas.active = !goDebugCanvas.active;
    }

    protected override void OnFrame()
    {
        // The text is put together only while the panel can be seen.
        if (goDebugCanvas.active) text.text = string.Join('\n', Enumerable.Range(0, Players.MAX_PLAYERS).Select(Line));
    }

    /// <summary>
    /// Slots count from 0 here, while the badges count from P1. An empty slot gives "2  -", a taken
    /// one for example "2  Ann  Ready  connected, 512 reports, flies", where the last word marks
    /// the pilot.
    /// </summary>
    string Line(int slot) => console.players.GetPlayer(slot) is not { } player ? $"{slot}  -"
        : $"{slot}  {player.playerName}  {player.playerState}  {(player.isConnected ? "connected" : "away")}, "
            + $"{player.numControllerPacketsReceived} reports{(player == console.players.pilot ? ", flies" : "")}";
}
