namespace Shardwake;

/// <summary>Where the main mission begins and how hard it is, with the record and the continues for that.</summary>
public sealed class MMMainMissionSelect : Component
{
    /// <summary>At first where the story stands: before the first boss that isn't beaten, or at the beginning once all are.</summary>
    public int stageSelected = Enumerable.Range(1, 6).Where(IsAvailable)
        .FirstOrDefault(static stage => !game.GetAchievementStatus(Achievements.Boss1 + stage - 1), 1);

    [Needed] public LocalizedText stageName = null!;
    [Needed] public UIText txtHighscore = null!, txtContinues = null!;

    public static MenuScreen Add(SceneObject menu)
    {
        var screen = MenuScreen.Add(menu, "label_mm_b_mainmission", MenuView.Column);
        var select = new MMMainMissionSelect();
        screen.Values("label_gen_stage", MenuTexts.StagesShort, () => select.stageSelected, stage => select.stageSelected = stage).isOpen = IsAvailable;
        screen.Difficulty();
        screen.first = screen.Line("label_gen_start", () => Departure.Begin(() => LoadSceneAsyncOnClick.StartMainMission(select.stageSelected)));
        screen.BackLine();
        var facts = screen.Facts(3);
        select.stageName = MenuScreen.Headline(facts);
        select.txtHighscore = MenuScreen.Fact(facts, "label_gen_record", 1);
        select.txtContinues = MenuScreen.Fact(facts, "label_ingame_credits", 2);
        screen.owner.Add(select);
        return screen;
    }

    /// <summary>Each stage opens the next one.</summary>
    static bool IsAvailable(int stage) => stage == 1 || game.arcadeUnlocked[stage - 2];

    protected override void OnFrame() => MenuLight.instance.ShineLike(stageSelected);

    protected override void OnLateFrame()
    {
        stageName.Show(MenuTexts.Stages[stageSelected - 1]);
        txtHighscore.text = RecordTable.Score(RecordTable.Mission(game.difficulty));
        txtContinues.text = game.continuesAtStart.ToString();
    }
}
