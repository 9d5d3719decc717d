/*
 * Builds the arcade screen and writes the record, the next goal and the stage name for the current
 * choice. The stage is kept here in stageSelected, counted from 1, while the difficulty lives in
 * game and is shared with the other screens. Add creates the component first, because the lines'
 * callbacks capture it, and attaches it last, when the texts it writes to exist.
 */
namespace Shardwake;

/// <summary>Which stage is flown for points, and how hard it is.</summary>
public sealed class MMArcadeStageSelect : Component
{
    /// <summary>At first the last one that was flown.</summary>
    public int stageSelected = game.lbLastPlayedGameMode == Modes.Arcade ? game.lbLastPlayedStage : 1;

    [Needed] public UIText txtHighscore = null!, txtGoal = null!;
    [Needed] public LocalizedText txtSelectedStageName = null!;

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_arcademode", MenuView.Board);
        var select = new MMArcadeStageSelect();
        // Stages count from 1 and arcadeUnlocked from 0, so stage 1 asks for entry 0.
        screen.Values("label_gen_stage", MenuTexts.StagesShort, () => select.stageSelected, stage => select.stageSelected = stage).isOpen =
            static stage => game.arcadeUnlocked[stage - 1];
        screen.Difficulty();
        screen.first = screen.Line("label_gen_start", () => Departure.Begin(() => LoadSceneAsyncOnClick.StartArcadeMode(select.stageSelected)));
        screen.BackLine();
        var facts = screen.Facts(2);
        select.txtHighscore = MenuScreen.Fact(facts, "label_gen_record", 0);
        select.txtGoal = MenuScreen.Fact(facts, "label_res_rating", 1);
        select.txtSelectedStageName = MMArcadeModeRatingHandler.Add(screen.owner, select);
        screen.owner.Add(select);
        return screen;
    }

    /// <summary>
    /// Repeated every frame, because MenuLight falls back to the first stage after each late frame.
    /// </summary>
    protected override void OnFrame() => MenuLight.instance.ShineLike(stageSelected);

    protected override void OnLateFrame()
    {
        txtHighscore.text = RecordTable.Score(RecordTable.Arcade(stageSelected, game.difficulty));
        txtGoal.text = RecordTable.ArcadeGoal(stageSelected, RecordTable.ArcadeRating(stageSelected, game.difficulty));
        txtSelectedStageName.Show(MenuTexts.Stages[stageSelected - 1]);
    }
}
