/*
 * Add builds a shade and five panels on one canvas, gives them to a ResultScreenManager and hides
 * them until it shows one. Panel makes the frame, the heading and the same three buttons for each;
 * the lines in between come from the RevealPanel it is given.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>One panel for each way in which a run can end, with the ways on from there.</summary>
public static class ResultPanels
{
    const float Width = 1000, Margin = 64, ButtonGap = 16;

    /// <summary>All stand on it, so that their buttons are where they always are and Ziri's window stays free.</summary>
    public const float LowerEdge = 204;

    static readonly Picture glass = Panels.Make("Results", UIColors.Glass.WithAlpha(0.97f), UIColors.Border);
    static readonly (string key, Action clicked)[] ways =
    [
        ("label_pause_retry", LoadSceneAsyncOnClick.Retry),
        ("label_mm_b_leaderboards", LoadSceneAsyncOnClick.ShowLeaderboardsBossRush),
        ("label_pause_leave", LoadSceneAsyncOnClick.ReturnToMainMenu),
    ];
    /// <summary>
    /// Places in the list of ways, used to pick the button that is chosen first; they must change
    /// with its order.
    /// </summary>
    const int Retry = 0, Leave = 2;

    public static void Add(SceneObject root, UIManager ui)
    {
        var canvas = root.Canvas("Results", UILayers.Menu);
        var all = canvas.Box("Panels", Center, 0, 0, 1920, 1080);
        var shade = all.Image("Shade", null, Center, 0, 0, 1920, 1080);
        shade.color = Color.Black.WithAlpha(0.25f);
        FadeIn(shade.owner);
        ui.resultScreenManager = new ResultScreenManager
        {
            goResultsContainer = all,
            shade = shade,
            goMainMissionWin = Panel(all, new ResultsProcMainMissionWin(), 350, first: Retry),
            goArcadeModeWin = Panel(all, new ResultsProcArcadeModeWin(), 790, first: Retry),
            goArcadeModeFailed = Panel(all, new ResultsProcArcadeModeFailed(), 470, first: Retry),
            goBossRushWin = Panel(all, new ResultsProcBossRushWin(), 530, first: Leave),
            goBossRushFailed = Panel(all, new ResultsProcBossRushFailed(), 300, first: Leave),
        };
        ui.resultScreenManager.HideAll();
        canvas.Add(ui.resultScreenManager);
    }

    static SceneObject Panel(SceneObject parent, RevealPanel content, float height, int first)
    {
        // Grows upwards from LowerEdge: the tallest, 790, ends at 994 of 1080.
        var panel = parent.Image(content.GetType().Name, glass, Bottom, 0, LowerEdge, Width, height).owner;
        // Fader, heading and choices are set before the content is added to the panel at the end,
        // so it never starts without them.
        content.fader = FadeIn(panel);
        content.heading = panel.Text("Heading", Top, 0, -28, Width - 2 * Margin, 46, UIColors.Text);
        content.heading.isBold = true;
        content.choices = panel.Box("Choices", Bottom, 0, 28, Width - 2 * Margin, 64);

        // From one button to the next, gap included. The extra gap makes up for the one that the
        // last button doesn't need: (1000 - 128 + 16) / 3 = 296, so buttons of 280 start at 0, 296
        // and 592 and end at 872, the full inner width.
        float width = (Width - 2 * Margin + ButtonGap) / ways.Length;
        UIButton[] buttons = [.. ways.Select((way, i) => content.choices.Button(way.key, Left, i * width, 0, width - ButtonGap, () => Confirm(way.clicked)))];
        var choice = new UnaskedChoice { group = new CanvasGroup(), first = buttons[first] };
        content.choices.Add(choice.group).Add(choice);
        return panel.Add(content);
    }

    /// <summary>
    /// Each part gets a group of its own and starts unseen, so shade and panels fade independently.
    /// </summary>
    static Fader FadeIn(SceneObject part)
    {
        var fader = new Fader { group = new CanvasGroup(), speed = 1.7f, start = 0 };
        part.Add(fader.group).Add(fader);
        return fader;
    }
}
