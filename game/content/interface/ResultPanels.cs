/*
 * Builds the five end panels of a run inside one container and gives them to a
 * ResultScreenManager. The shade lies in the same container and the choices group is attached to
 * it, so both cover whichever panel is shown.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>How a run ended, and the ways on from there.</summary>
public static class ResultPanels
{
    public static void Add(SceneObject root, UIManager ui)
    {
        var canvas = root.Canvas("Results", UILayers.Menu);
        var choices = new CanvasGroup();
        var all = canvas.Box("Panels", Center, 0, 0, 1920, 1080).Add(choices);
        all.Image("Shade", null, Center, 0, 0, 1920, 1080).color = Color.Black.WithAlpha(0.45f);
        ui.resultScreenManager = new ResultScreenManager
        {
            goResultsContainer = all,
            choices = choices,
            goMainMissionWin = Panel(all, "label_arc_mm_subh_compl"),
            goArcadeModeWin = Panel(all, "label_splash_stageclear"),
            goArcadeModeFailed = Panel(all, "label_arc_mm_subh_failed"),
            goBossRushWin = Panel(all, "label_arc_mm_subh_compl"),
            goBossRushFailed = Panel(all, "label_arc_mm_subh_failed"),
        };
        // Comes after the initializer because Panel leaves its panels as built, stacked on the
        // same spot in the middle.
        ui.resultScreenManager.HideAll();
        canvas.Add(ui.resultScreenManager);
    }

    /// <summary>
    /// The title key is also the object's name. Main mission and boss rush share their winning
    /// title, arcade and boss rush their failing one, so a panel can't be told apart by name; use
    /// the manager's fields.
    /// </summary>
    static SceneObject Panel(SceneObject parent, string title)
    {
        var panel = parent.PanelBox(title, Center, 0, 0, 620, 290);
        panel.Label(title, Top, 0, -34, 600, 44);
        panel.Button("label_pause_retry", Top, 0, -122, 520, LoadSceneAsyncOnClick.Retry);
        panel.Button("label_pause_leave", Top, 0, -198, 520, LoadSceneAsyncOnClick.ReturnToMainMenu);
        return panel;
    }
}
