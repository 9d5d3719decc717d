/*
 * Builds the boss rush screen and, in every late frame, rewrites its times and goal for the
 * difficulty now set in game.
 */
namespace Shardwake;

/// <summary>How hard the boss rush is, with the best time for that, what earns a better rating, and the best time for each boss.</summary>
public sealed class MMBossRushSelect : Component
{
    [Needed] public UIText recordTimeText = null!, goal = null!;
    [Needed] public UIText[] bossTimes = null!;

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_bossrush", MenuView.Column);
        screen.Difficulty();
        screen.first = screen.Line("label_gen_start", () => Departure.Begin(LoadSceneAsyncOnClick.StartBossRush));
        screen.BackLine();
        // Rows 0 and 1 take the record and the goal, rows 2 to 7 the bosses 1 to 6, which makes
        // eight.
        var facts = screen.Facts(8);
        screen.owner.Add(new MMBossRushSelect
        {
            recordTimeText = MenuScreen.Fact(facts, "label_gen_record", 0),
            goal = MenuScreen.Fact(facts, "label_res_rating", 1),
            bossTimes = [.. Enumerable.Range(1, 6).Select(boss => MenuScreen.Fact(facts, $"label_bossname_0{boss}", 1 + boss))],
        });
        return screen;
    }

    protected override void OnLateFrame()
    {
        float record = RecordTable.BossRush(game.difficulty);
        recordTimeText.text = RecordTable.Time(record);
        // A record of 0 counts as no run yet: it gets Rating.None directly, so that it isn't rated
        // as a time of zero seconds.
        goal.text = RecordTable.BossRushGoal(record == 0 ? Rating.None : RecordTable.RateBossRush(record));
        // Both indices count from 0: boss 3 on difficulty 2 is read from [2, 1].
        for (int i = 0; i < bossTimes.Length; i++) bossTimes[i].text = RecordTable.Time(game.bossRushBossRecords[i, game.difficulty - 1]);
    }
}
