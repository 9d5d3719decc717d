/*
 * The lines of this screen change the filter of the boards directly, so a copy is taken when the
 * screen is enabled. Applying keeps the changes and cancelling puts the copy back; both end in
 * Close, which hides the screen and tells the boards whether the filter is a new one.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Lies over the right side of the boards while the player chooses another one. Back leaves all as it was.</summary>
public sealed class LbFilterSelect : Component
{
    const float Margin = 20;

    static readonly Picture glass = Panels.Make("Filter", UIColors.Glass.WithAlpha(1), UIColors.Border);

    [Needed] public MMLeaderboardsHandler lbHandler = null!;

    BoardFilter original;

    public static MenuScreen Add(SceneObject menu, MMLeaderboardsHandler boards)
    {
        var screen = MenuScreen.Add(menu, "", MenuView.Board);
        screen.owner.name = "Filter";
        (screen.x, screen.y, screen.allowBackwards) = (MenuScreen.RightX, MenuScreen.UpperEdge, false);
        // Made before the lines with height 0; the real height is set below, once screen.y tells
        // where they end.
        var cover = screen.owner.Image("Cover", glass, TopLeft, screen.x - Margin, Margin - screen.y, MenuScreen.LineWidth + 2 * Margin, 0);
        // Created ahead of the lines because they take its methods; it joins the screen last.
        var select = new LbFilterSelect { lbHandler = boards };
        LbFilterLines.Add(screen, boards, wraps: false, confirmed: select.ApplyLbFilterSettings);
        screen.y += Margin;
        screen.Line("label_gen_apply", select.ApplyLbFilterSettings, MenuScreen.Low);
        screen.BackLine("label_gen_cancel", select.RestoreOriginalSettings);
        cover.owner.Get<UIRect>()!.size.Y = screen.y - MenuScreen.UpperEdge + 2 * Margin;
        screen.owner.Add(select);
        return screen;
    }

    /// <summary>
    /// BoardFilter is a struct, so this is a copy that later steps don't touch.
    /// </summary>
    protected override void OnEnabled() => original = lbHandler.filter;

    protected override void OnFrame()
    {
        if (Input.player.Pressed(Actions.Back)) RestoreOriginalSettings();
    }

    /// <summary>
    /// Records compare by value: stepping to another board and back again counts as no change.
    /// </summary>
    public void ApplyLbFilterSettings() => Close(isNew: lbHandler.filter != original);

    public void RestoreOriginalSettings()
    {
        Audio.Play(Sounds.MenuBack, Camera.main!.owner);
        lbHandler.filter = original;
        Close(isNew: false);
    }

    void Close(bool isNew)
    {
        owner.active = false;
        lbHandler.LeaveFilter(isNew);
    }
}
