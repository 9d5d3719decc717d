using static Shardwake.Ui;

namespace Shardwake;

/// <summary>How a run ended, and the ways on from there.</summary>
public static class ResultPanels
{
    public static void Add(SceneObject root, UIManager ui)
    {
        var canvas = root.Canvas("Results", UILayers.Menu);
        ui.resultScreenManager = new ResultScreenManager
        {
            goMainMissionWin = Panel(canvas, "label_arc_mm_subh_compl"),
            goArcadeModeWin = Panel(canvas, "label_splash_stageclear"),
            goArcadeModeFailed = Panel(canvas, "label_arc_mm_subh_failed"),
            goBossRushWin = Panel(canvas, "label_arc_mm_subh_compl"),
            goBossRushFailed = Panel(canvas, "label_arc_mm_subh_failed"),
        };
        canvas.Add(ui.resultScreenManager);
    }

    static SceneObject Panel(SceneObject canvas, string title)
    {
        var panel = canvas.PanelBox(title, Center, 0, 0, 620, 290);
        panel.active = false;
        panel.Label(title, Top, 0, -34, 600, 44);
        panel.Button("label_pause_retry", Top, 0, -122, 520, LoadSceneAsyncOnClick.Retry);
        panel.Button("label_pause_leave", Top, 0, -198, 520, LoadSceneAsyncOnClick.ReturnToMainMenu);
        return panel;
    }
}
