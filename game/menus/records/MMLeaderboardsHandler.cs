/*
 * Shows a leaderboard and loads it anew on request. Opening the screen, the refresh line and a new
 * filter all lead to RefreshLines, whose routine asks for the data, waits, and then shows either
 * the lines or an error. controls.isInteractable is the lock they share: a load and the filter
 * selector both switch it off, and meanwhile RefreshLines and the buttons read in OnFrame do
 * nothing. The selector gives control back through LeaveFilter.
 */
using System.Collections;
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>
/// Ten places of a board. It is asked for whenever the screen opens or the filter changes. Until the answer is there the old
/// lines stay, and all that the player can do is leave.
/// </summary>
public sealed class MMLeaderboardsHandler : Component
{
    const float LongestWait = 30, FactHeight = 58, FactsHeight = 4 * FactHeight + 32;

    [Needed] public MenuScreen screen = null!;
    [Needed] public LeaderboardTable table = null!;
    [Needed] public Fader throbber = null!, errorPanel = null!;
    [Needed] public LocalizedText status = null!, trouble = null!;
    [Needed] public UIButton back = null!;

    /// <summary>Nothing when the filter is changed on the screen itself.</summary>
    public SceneObject? goLbFilterSelector;
    /// <summary>
    /// In the order of filter.words. Empty when the filter has no panel, and OnLateFrame then
    /// writes nothing.
    /// </summary>
    public LocalizedText[] facts = [];

    public BoardFilter filter;

    readonly AndroidLeaderboardsIntegration androidLeaderboards = new();

    CanvasGroup controls => screen.owner.Get<CanvasGroup>()!;

    /// <summary>
    /// Decides only which error is shown; a load is tried in either case.
    /// </summary>
    static bool isOff => AndroidManager.instance.gpUserPreference == UserPreferenceState.NeverSignIn;

    /// <param name="usePanelsInsteadOfButtons">The filter has a panel of its own; else its lines are on the screen, and each step loads a board.</param>
    public static MenuScreen Add(SceneObject menu, bool usePanelsInsteadOfButtons = true)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_leaderboards", MenuView.Board);
        (screen.x, screen.y) = (MenuScreen.RightX, MenuScreen.UpperEdge);
        var boards = new MMLeaderboardsHandler { screen = screen, table = LeaderboardTable.Add(screen.owner) };
        screen.hints |= Hints.Refresh;
        if (usePanelsInsteadOfButtons) boards.AddFilterPanel(menu);
        else LbFilterLines.Add(screen, boards, wraps: true, changed: boards.RefreshLines);
        screen.Line("label_gen_refresh", boards.RefreshLines, MenuScreen.Low);
        var provider = AndroidManager.instance.gameServices.provider;
        if (provider.hasScreens) screen.Line("label_mm_b_leaderboards", () => AndroidManager.instance.Open(provider.ShowLeaderboards), MenuScreen.Low);
        screen.first = boards.back = screen.BackLine();
        boards.AddState();
        // Added last, because OnEnabled and the routine it starts use back, status, throbber and
        // both parts of the error panel.
        screen.owner.Add(boards);
        return screen;
    }

    void AddFilterPanel(SceneObject menu)
    {
        var panel = MenuScreen.SlidingPanel(screen.owner, TopLeft, screen.x, screen.y, MenuScreen.LineWidth, FactsHeight, from: 40);
        facts = [.. Enumerable.Range(0, 4).Select(i =>
        {
            var fact = new LocalizedText();
            panel.Text("Fact", TopLeft, 24, -24 - i * FactHeight, 472, 32, UIColors.Text).owner.Add(fact);
            return fact;
        })];
        // Makes room below the panel: 4 * 58 + 32 = 264 for the facts and 24 for the gap, 288 in
        // all.
        screen.y += FactsHeight + 24;
        screen.hints |= Hints.Filter;
        screen.Line("label_gen_filter", ShowLbFilterSelector, MenuScreen.Low);
        // Setting this is also what lets OnFrame open the filter by button.
        goLbFilterSelector = LbFilterSelect.Add(menu, this).owner;
    }

    void AddState()
    {
        // Placed from screen.y, so AddState has to come after AddFilterPanel, which moves it.
        var box = screen.owner.Box("State", TopLeft, screen.x + MenuScreen.LineWidth - 40, -screen.y - 38, 40, 40);
        throbber = new Fader { group = new CanvasGroup(), speed = 4, target = 0 };
        box.Add(throbber.group).Add(throbber).Image("Throbber", MenuIcons.Throbber, Center, 0, 0, 40, 40).owner.Add(new TppThrobber());
        status = screen.owner.Label("label_lb_state_ready", TopLeft, screen.x, -screen.y - 42, 440, 24).owner.Get<LocalizedText>()!;

        var panel = table.owner.PanelBox("Error", Center, 0, 0, 620, 190);
        var words = panel.Label("", Center, 0, 0, 560, 32);
        (words.color, words.wraps) = (UIColors.Accent, true);
        trouble = words.owner.Get<LocalizedText>()!;
        errorPanel = new Fader { group = new CanvasGroup(), speed = 4, target = 0, curve = Mathfx.SmootherStep };
        panel.Add(errorPanel.group).Add(errorPanel);
    }

    /// <summary>
    /// The last game played gives only the first filter. OnEnabled does not set it again, so
    /// opening the screen once more keeps the player's choice.
    /// </summary>
    protected override void OnCreated() => filter = new(game.lbLastPlayedGameMode, game.lbLastPlayedStage, 1, game.lbLastDifficulty);

    protected override void OnEnabled()
    {
        table.Clear();
        errorPanel.JumpTo(0);
        // Has to come before RefreshLines, which does nothing while the controls are off. They may
        // still be off from the last visit, since the player can leave during a load.
        controls.isInteractable = screen.allowBackwards = true;
        RefreshLines();
    }

    protected override void OnFrame()
    {
        // ShowLbFilterSelector does not look at the lock itself, so without this check the button
        // would open the filter in the middle of a load.
        if (!controls.isInteractable || Focus.isBlocked) return;
        if (Input.player.Pressed(Actions.GaugeShot)) Confirm(RefreshLines);
        else if (Input.player.Pressed(Actions.Attract) && goLbFilterSelector != null) Confirm(ShowLbFilterSelector);
    }

    protected override void OnLateFrame()
    {
        string[] words = filter.words;
        // Written anew each frame, so whoever changes the filter need not tell the texts.
        // filter.words must have at least as many entries as facts.
        for (int i = 0; i < facts.Length; i++) facts[i].Show(words[i]);
        table.valueHead.Show(filter.gameMode == Modes.BossRush ? "label_lb_h_time" : "label_lb_h_score");
    }

    // ---- filter ----

    public void ShowLbFilterSelector()
    {
        // Stricter than a load, which leaves allowBackwards on: until LeaveFilter is called the
        // player cannot go back from here.
        controls.isInteractable = screen.allowBackwards = false;
        goLbFilterSelector!.active = true;
    }

    public void LeaveFilter(bool isNew)
    {
        // The lock must be open before RefreshLines is called below, or the new filter would load
        // nothing.
        controls.isInteractable = screen.allowBackwards = true;
        MMManager.instance.buttonBar.Show(screen.hints);
        Focus.Select(back);
        if (isNew) RefreshLines();
    }

    // ---- lines ----

    public void RefreshLines()
    {
        // The routine keeps the controls off until it is done, so a call during a load is dropped,
        // not queued.
        if (controls.isInteractable) StartRoutine(CoRefreshLines());
    }

    IEnumerator CoRefreshLines()
    {
        // Taken before the controls go off, so that the focus can return to the same line after a
        // load that succeeds.
        var chosen = Focus.current ?? back;
        controls.isInteractable = false;
        status.Show("label_lb_state_loading");
        throbber.FadeTo(1);
        errorPanel.FadeTo(0);
        // A negative slot means that none is free. Then nothing is asked, the wait is skipped and
        // the error appears.
        bool mayAsk = game.ReserveFreeCallSlot(GameManager.CallSlotType.Download) >= 0;
        if (mayAsk) androidLeaderboards.RefreshLeaderboardData(filter);
        // null stands for no answer yet. The wait ends on true, on false or when 30 seconds are
        // used up, and a null that is left then counts as a failure below.
        for (float left = LongestWait; mayAsk && androidLeaderboards.lbUpdateSuccessful == null && left > 0; left -= Time.Step) yield return null;

        bool isThere = mayAsk && androidLeaderboards.lbUpdateSuccessful == true;
        if (isThere) table.Show(androidLeaderboards.lines);
        else table.Clear();
        if (!isThere) trouble.Show(isOff ? "label_lb_state_off" : "label_lb_state_error");
        // The controls stay off until this fade and the table have come to rest, as the loop below
        // waits for both.
        errorPanel.FadeTo(isThere ? 0 : 1);
        while (!table.isStill || !errorPanel.isThere) yield return null;
        status.Show(isThere ? "label_lb_state_ready" : "label_gen_blank");
        throbber.FadeTo(0);
        controls.isInteractable = true;
        Focus.Select(isThere ? chosen : back);
    }
}
