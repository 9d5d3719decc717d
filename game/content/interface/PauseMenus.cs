/*
 * Builds the shade, two menus and the key list on one canvas and gives them to a PauseManager. The
 * buttons call back into that manager or into LoadSceneAsyncOnClick, so the manager has to exist
 * before the rows are put together.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>What lies over a paused flight. Modes that are played for a result also offer another try.</summary>
public static class PauseMenus
{
    /// <summary>
    /// The height has room for three rows: 110 + 3 * 76 = 338 of 382. UpperEdge becomes (1080 -
    /// 382) / 2 = 349.
    /// </summary>
    const float Width = 460, Height = 382, RowHeight = 76, Apart = 24;

    /// <summary>The menu and the keys are one block in the middle.</summary>
    const float Edge = (1920 - Width - Apart - MenuScreen.LineWidth) / 2, UpperEdge = (1080 - Height) / 2;

    public static void Add(SceneObject root, UIManager ui)
    {
        var canvas = root.Canvas("Pause", UILayers.Pause);
        canvas.Image("Shade", null, Center, 0, 0, 1920, 1080).color = Color.Black.WithAlpha(0.45f);
        var manager = new PauseManager { pauseCanvas = canvas, sndGrpPause = Sounds.Pause, sndGrpUnpause = Sounds.Resume };
        (string, Action) resume = ("label_pause_resume", manager.DoUnpause);
        (string, Action) retry = ("label_pause_retry", LoadSceneAsyncOnClick.Retry);
        (string, Action) leave = ("label_pause_leave", LoadSceneAsyncOnClick.ReturnToMainMenu);
        // Both menus fill the same rectangle and would overlap if shown together. The simple one
        // keeps the full height and leaves its third row empty.
        manager.pauseMenuSimple = Menu(canvas, "Simple", resume, leave);
        manager.pauseMenuExtended = Menu(canvas, "Extended", resume, retry, leave);
        // Begins one gap to the right of the menu. UpperEdge is passed as a positive number here,
        // while Menu negates it for its own anchor.
        KeyList.Add(canvas, Edge + Width + Apart, UpperEdge);
        root.Add(manager);
        ui.pauseManager = manager;
    }

    static SceneObject Menu(SceneObject canvas, string name, params (string key, Action clicked)[] rows)
    {
        var menu = canvas.PanelBox(name, TopLeft, Edge, -UpperEdge, Width, Height);
        menu.Label("label_pause_title", Top, 0, -30, Width, 40);
        for (int i = 0; i < rows.Length; i++) menu.Button(rows[i].key, Top, 0, -110 - i * RowHeight, Width - 60, rows[i].clicked);
        return menu;
    }
}
