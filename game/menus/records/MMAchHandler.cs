using static Shardwake.Ui;

namespace Shardwake;

/// <summary>Forty badges and what the chosen one is for. A press shows it large.</summary>
public sealed class MMAchHandler : Component
{
    const int Columns = 8, Rows = 5;
    const float BadgeSize = 110, StepX = 152, StepY = 146;

    [Needed] public UIButton[] badges = null!;
    [Needed] public MMAchInfoHandler info = null!;

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_achievements", MenuView.Board);
        var gallery = MMAchievementViewer.Add(menu, screen);
        var badges = new UIButton[Columns * Rows];
        for (int i = 0; i < badges.Length; i++)
        {
            int index = i;
            var (x, y) = (96 + i % Columns * StepX, -MenuScreen.UpperEdge - i / Columns * StepY);
            badges[i] = screen.owner.Line("Badge", TopLeft, x, y, BadgeSize, BadgeSize);
            // badges are cyan and orange: both must show on the chosen one
            (badges[i].normal, badges[i].focused) = (UIColors.Faint.WithAlpha(0.1f), UIColors.OnAccent);
            badges[i].owner.Image("Icon", null, Center, 0, 0, BadgeSize - 14, BadgeSize - 14);
            badges[i].clicked = () => gallery.ShowSpecific(index);
        }
        screen.first = badges[0];
        var info = MMAchInfoHandler.Add(screen);
        screen.owner.Add(new MMAchHandler { badges = badges, info = info });
        return screen;
    }

    protected override void OnEnabled()
    {
        for (int i = 0; i < badges.Length; i++)
            badges[i].owner.children[0].Get<UIImage>()!.picture = AchievementIcons.Show(i);
    }

    protected override void OnLateFrame() => info.Show(Array.IndexOf(badges, Focus.current) + 1);
}
