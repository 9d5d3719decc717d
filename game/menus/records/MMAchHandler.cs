/*
 * Add lays out a grid of badges, with the info panel beside it and one frame that moves to the
 * badge in focus. In each late frame the focus decides what the panel, the frame and the button
 * bar show. Pressing a badge that is earned opens it in the gallery; on others a press has no
 * effect.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>All badges and what the chosen one is for. A press shows it large.</summary>
public sealed class MMAchHandler : Component
{
    const int Columns = 8;
    const float BadgeSize = 110, StepX = 152, StepY = 146;

    [Needed] public UIButton[] badges = null!;
    [Needed] public MMAchInfoHandler info = null!;

    /// <summary>Round the chosen badge: colours on a badge must be seen on the same ground as before.</summary>
    [Needed] public UIImage frame = null!;

    static readonly Picture chosen = Panels.Make("Chosen badge", default, UIColors.Accent, cut: 10, line: 4);

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_achievements", MenuView.Board);
        var gallery = MMAchievementViewer.Add(menu, screen);
        var badges = new UIButton[Achievements.Count];
        for (int i = 0; i < badges.Length; i++)
        {
            // A copy for the closure below: the loop variable is shared by all of them and would
            // end up as badges.Length.
            int index = i;
            // Rows of eight: badge 9 is in column 1, row 1, at x = 96 + 152 = 248 and one StepY
            // below the first row.
            var (x, y) = (96 + i % Columns * StepX, -MenuScreen.UpperEdge - i / Columns * StepY);
            badges[i] = screen.owner.Line("Badge", TopLeft, x, y, BadgeSize, BadgeSize);
            // The button looks the same in all three states, which leaves it to the frame to mark
            // the choice.
            badges[i].focused = badges[i].pressed = badges[i].normal;
            badges[i].owner.Image("Icon", null, Center, 0, 0, BadgeSize - 14, BadgeSize - 14);
            badges[i].clicked = () =>
            {
                if (game.achievementStatus[index]) Confirm(() => gallery.ShowSpecific(index));
            };
        }
        screen.first = badges[0];
        var info = MMAchInfoHandler.Add(screen);
        var frame = screen.owner.Image("Frame", chosen, TopLeft, 0, 0, BadgeSize, BadgeSize);
        screen.owner.Add(new MMAchHandler { badges = badges, info = info, frame = frame });
        return screen;
    }

    protected override void OnEnabled()
    {
        // Fetched on each enabling, as badges may have been earned since. This relies on the icon
        // being the first child of its button.
        for (int i = 0; i < badges.Length; i++)
            badges[i].owner.children[0].Get<UIImage>()!.picture = AchievementIcons.Show(i);
    }

    protected override void OnLateFrame()
    {
        int index = Array.IndexOf(badges, Focus.current);
        // Achievement ids start at 1. IndexOf gives -1 when the focus is elsewhere, which becomes
        // 0, for none.
        info.Show(index + 1);
        frame.enabled = index >= 0;
        if (index >= 0) frame.owner.Get<UIRect>()!.position = badges[index].owner.Get<UIRect>()!.position;
        // only what is earned can be looked at
        MMManager.instance.buttonBar.Show(index < 0 || game.achievementStatus[index] ? Hints.Usual : Hints.Back);
    }
}
