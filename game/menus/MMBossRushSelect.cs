namespace Shardwake;

/// <summary>How hard the boss rush is, with the best time for that.</summary>
public sealed class MMBossRushSelect : Component
{
    [Needed] public UIText recordTimeText = null!;

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_bossrush", MenuView.Column);
        screen.Difficulty();
        screen.first = screen.Line("label_gen_start", () => Departure.Begin(LoadSceneAsyncOnClick.StartBossRush));
        screen.BackLine();
        screen.owner.Add(new MMBossRushSelect { recordTimeText = MenuScreen.Fact(screen.Facts(1), "label_gen_record", 0) });
        return screen;
    }

    protected override void OnLateFrame() => recordTimeText.text = RecordTable.Time(RecordTable.BossRush(game.difficulty));
}
