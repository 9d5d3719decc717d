/*
 * Assembles the main menu and, on the way, the screens it leads to, all under the same menu
 * object. Lines stack in the order of the calls, so moving a call moves its line. A mode's screen
 * is built first and then handed to Line, which makes this menu the place it goes back to. The
 * mode buttons are kept, because the starting focus and the locks added at the end refer to them.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>All that can be played, and below it all that can be looked at.</summary>
public static class MainMenu
{
    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "", MenuView.Column);
        TitleName.AddStill(screen.owner, 77, 84, 520);
        var mission = Mode(screen.Line("label_mm_b_mainmission", MMMainMissionSelect.Add(menu)), MenuIcons.Mission);
        var arcade = Mode(screen.Line("label_mm_b_arcademode", MMArcadeStageSelect.Add(menu)), MenuIcons.Arcade);
        var bossRush = Mode(screen.Line("label_mm_b_bossrush", MMBossRushSelect.Add(menu)), MenuIcons.BossRush);
        // Training has no screen of its own and departs at once; its button isn't kept, as neither
        // the focus nor a lock needs it.
        Mode(screen.Line("label_mm_b_intro", () => Departure.Begin(() => LoadSceneAsyncOnClick.LoadSceneByStageID(StageTable.Tutorial))), MenuIcons.Training);
        // on what was played last
        screen.first = game.lbLastPlayedGameMode switch { Modes.Arcade => arcade, Modes.BossRush => bossRush, _ => mission };
        // y grows downwards, so the gap between the modes and the lower lines becomes 12 + 16 =
        // 28.
        screen.y += 16;
        screen.Line("label_mm_b_options", OptionScreens.Add(menu), MenuScreen.Low);
        screen.Line("label_mm_b_achievements", MMAchHandler.Add(menu), MenuScreen.Low);
        screen.Line("label_mm_b_leaderboards", MMLeaderboardsHandler.Add(menu), MenuScreen.Low);
        // ShowCredits runs now and builds the credits; only the action it returns waits for the
        // click.
        screen.Line("label_mm_b_credits", ShowCredits(menu, screen), MenuScreen.Low);
        screen.Line("label_mm_b_quit", World.current.Leave, MenuScreen.Low);
        screen.owner
            .Add(new CheckButtonLockState
            {
                arcade = LockedMode.Add(arcade, "label_mm_b_locked_arcade"),
                bossRush = LockedMode.Add(bossRush, "label_mm_b_locked_bossrush"),
            })
            .Add(new FirstTimeCheck())
            .Add(new ExtraContinuesCheck());
        return screen;
    }

    /// <summary>
    /// Builds the credits, closed off by a back button that calls their Cancel, and returns what
    /// opens them.
    /// </summary>
    static Action ShowCredits(SceneObject menu, MenuScreen screen)
    {
        var credits = CreditsScroller.Add(menu, UILayers.Scene);
        credits.goMmReturnToCanvas = screen.owner;
        var back = credits.owner.Button("label_gen_back", BottomLeft, MenuScreen.LineX, HintBar.Height + 30, 300, credits.Cancel, MenuScreen.Low);
        return () =>
        {
            // Camera view, hints and focus are set by hand here, after the credits have been
            // opened, so that the focus goes to a button on an open canvas.
            screen.Open(credits.owner);
            MenuCamera.instance.Look(MenuView.Board);
            MMManager.instance.buttonBar.Show(Hints.Usual);
            Focus.Select(back);
        };
    }

    /// <summary>
    /// Returns the line it was given, so a call can be wrapped round Line. The icon is handed to a
    /// ColorMatchButton tied to that line.
    /// </summary>
    static UIButton Mode(UIButton line, Picture icon)
    {
        var image = line.owner.Image("Icon", icon, Left, 20, 0, 38, 38);
        line.owner.Add(new ColorMatchButton { button = line, imagesFg = [image] });
        return line;
    }
}
