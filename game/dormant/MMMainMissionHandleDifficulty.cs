/*
 * Fills the list of start stages, the record and the continues anew on opening and with each
 * change of difficulty.
 */
namespace Shardwake;

/// <summary>Only an easy mission may begin at a later stage.</summary>
public sealed class MMMainMissionHandleDifficulty : HandleDifficulty
{
    [Needed] public Dropdown dropdownStartStage = null!;
    [Needed] public UIText highscoreText = null!, continuesText = null!;

    protected override void Refresh()
    {
        dropdownStartStage.options = Texts(MenuTexts.StagesShort.Where((_, i) => i == 0 || game.arcadeUnlocked[i]));
        // Goes back to the first stage, the only start that a mission above easy may have.
        dropdownStartStage.value = 0;
        dropdownStartStage.isInteractable = Difficulty.isEasy;
        highscoreText.text = Score(RecordTable.Mission(game.difficulty));
        continuesText.text = game.continuesAtStart.ToString("00");
    }
}
