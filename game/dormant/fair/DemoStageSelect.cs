/*
 * Add builds the screen around a new DemoStageSelect, whose stageSelected the choice of stage
 * writes and the start line reads; each late frame the record follows that stage and the
 * difficulty.
 */
namespace Shardwake;

/// <summary>Two stages are enough for a fair. Its records are its own, and nobody writes them yet.</summary>
public sealed class DemoStageSelect : Component
{
    public readonly int[,] records = new int[2, 3];

    [Needed] public UIText txtHighscore = null!;

    public int stageSelected = 1;

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_gen_stage", MenuView.Column);
        var select = new DemoStageSelect();
        screen.Values("label_gen_stage", MenuTexts.StagesShort[..2], () => select.stageSelected, stage => select.stageSelected = stage);
        screen.Difficulty();
        screen.first = screen.Line("label_gen_start", () => Departure.Begin(() => LoadSceneAsyncOnClick.StartMainMission(select.stageSelected)));
        screen.BackLine();
        select.txtHighscore = MenuScreen.Fact(screen.Facts(1), "label_gen_record", 0);
        // Only now, because its OnLateFrame writes to the text that was made just above.
        screen.owner.Add(select);
        return screen;
    }

    /// <summary>
    /// Both count from 1: stage 2 at difficulty 3 reads records[1, 2], and a higher value of either
    /// would throw.
    /// </summary>
    protected override void OnLateFrame() => txtHighscore.text = RecordTable.Score(records[stageSelected - 1, game.difficulty - 1]);
}
