/*
 * Add builds a panel with two contents that take turns: a hint while no achievement is chosen, and
 * title, text and progress when one is. It then adds the lines of the screen beneath the panel.
 * Show is called with the id of the achievement and switches between the two; the progress bar
 * appears just for achievements that have progress to tell.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Title and text of an achievement, and how far the player is with it.</summary>
public sealed class MMAchInfoHandler : Component
{
    const float Height = 420, Margin = 24, Inner = MenuScreen.LineWidth - 2 * Margin;

    [Needed] public SceneObject goInfoPanel = null!, goSelectItemInfo = null!;
    [Needed] public LocalizedText achDescHeader = null!, achDescText = null!;
    [Needed] public UISlider progressBarSlider = null!;
    [Needed] public UIText sliderInfoText = null!;

    public static MMAchInfoHandler Add(MenuScreen screen)
    {
        var panel = MenuScreen.SlidingPanel(screen.owner, TopLeft, MenuScreen.RightX, MenuScreen.UpperEdge, MenuScreen.LineWidth, Height, from: 40);
        // Holds all that belongs to a chosen achievement, so Show can switch it as a whole. The
        // hint hangs on the panel instead, or it would vanish with it.
        var known = panel.Box("Known", Center, 0, 0, MenuScreen.LineWidth, Height);
        var bar = known.Bar("Progress", Bottom, 0, 84, Inner, 18, FlightPanels.EnergyFill);
        var info = new MMAchInfoHandler
        {
            goInfoPanel = known,
            goSelectItemInfo = panel.Label("label_ach_hint", Center, 0, 0, Inner, 28).owner,
            achDescHeader = Words(known, -32, 96, 36, UIColors.Accent, isBold: true),
            achDescText = Words(known, -128, 160, 28, UIColors.Text),
            progressBarSlider = bar,
            sliderInfoText = known.Text("Steps", Bottom, 0, 36, Inner, 26, UIColors.Label),
        };
        panel.Add(info);
        // Moves the place for the next lines below the panel, so this has to come before Line and
        // BackLine.
        screen.x = MenuScreen.RightX;
        screen.y = MenuScreen.UpperEdge + Height + 24;
        var provider = AndroidManager.instance.gameServices.provider;
        // A provider without screens of its own gets no line for them.
        if (provider.hasScreens) screen.Line("label_mm_b_achievements", () => AndroidManager.instance.Open(provider.ShowAchievements), MenuScreen.Low).onlyNeighbours = false;
        screen.BackLine().onlyNeighbours = false;
        return info;
    }

    /// <summary>
    /// Both texts look up their keys in the dictionary of the achievements. y is measured from the
    /// top of the panel, with negative values going down.
    /// </summary>
    static LocalizedText Words(SceneObject panel, float y, float height, float size, Color color, bool isBold = false)
    {
        var words = new LocalizedText { optionalDictionaryType = LocalizationManager.Ach };
        var text = new UIText { size = size, isBold = isBold, color = color, wraps = true, vertical = VerticalAlign.Top };
        panel.Box("Words", TopLeft, Margin, y, Inner, height).Add(text).Add(words);
        return words;
    }

    /// <param name="id">0 for none.</param>
    public void Show(int id)
    {
        goInfoPanel.active = id > 0;
        goSelectItemInfo.active = id == 0;
        // The old texts and the bar stay as they were, hidden along with goInfoPanel.
        if (id == 0) return;
        achDescHeader.Show($"label_ach_title_{id}");
        achDescText.Show($"label_ach_text_{id}");
        var progress = AchievementProgress.Of(id);
        // Without progress the bar and the steps are hidden, and the next line leaves before they
        // are filled.
        progressBarSlider.owner.active = sliderInfoText.owner.active = progress != null;
        if (progress is not var (now, target)) return;
        // What goes beyond the target is cut off: 12 of 10 shows as 10/10 (100%) with a full bar.
        // For 7 of 30 the share is 23.3, shown as 23%.
        now = MathF.Min(now, target);
        progressBarSlider.value = now / target;
        sliderInfoText.text = $"{Number(now)}/{Number(target)} ({MathF.Round(now / target * 100)}%)";
    }

    /// <summary>
    /// Halves go to the even number: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    static string Number(float value) => LocalizationManager.instance.Number((int)MathF.Round(value));
}
