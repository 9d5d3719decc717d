/*
 * Lets toggles choose the arcade stage, and shows its name and its record at the difficulty chosen
 * in the base class.
 */
namespace Shardwake;

/// <summary>One toggle for each stage; of several that are on the last one counts.</summary>
public sealed class MMArcadeModeHandleDifficulty : HandleDifficulty
{
    [Needed] public Toggle[] toggleStages = null!;
    [Needed] public UIText highscoreText = null!, stageNameText = null!;

    public int stageSelected = 1;

    protected override void OnEnabled()
    {
        for (int i = 0; i < toggleStages.Length; i++) (toggleStages[i].isOn, toggleStages[i].isInteractable) = (i == 0, i == 0 || game.arcadeUnlocked[i]);
        stageSelected = 1;
        // Comes after the reset, since it calls Refresh, which reads stageSelected.
        base.OnEnabled();
    }

    protected override void OnFrame()
    {
        // Turns the index into a stage number: with the first and third on it is 3. With none on
        // it is 0, and the earlier choice stays.
        int last = Array.FindLastIndex(toggleStages, toggle => toggle.isOn) + 1;
        if (last == 0 || last == stageSelected) return;
        stageSelected = last;
        Refresh();
    }

    protected override void Refresh()
    {
        stageNameText.text = Texts(MenuTexts.Stages)[stageSelected - 1];
        highscoreText.text = Score(RecordTable.Arcade(stageSelected, game.difficulty));
    }
}
