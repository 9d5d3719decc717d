namespace Shardwake;

/// <summary>Points, and what they and finished stages open up.</summary>
public sealed partial class GameManager
{
    /// <summary>So short that a notice has been read before the next scene begins.</summary>
    const int UnlockDelay = 5;

    public bool GetAchievementStatus(int achId) => achievementStatus[achId - 1];

    /// <summary>
    /// Where the points were made matters in arcade mode: they pop up there. Behind a cover that closes none are made.
    /// </summary>
    public void IncreaseScore(int amount, SceneObject where)
    {
        if (amount < 1 || sceneLoaderAsync.loadingInProgress) return;
        if (gameMode == Modes.Arcade) ScoreInArcade(amount, where);
        else playerScore += amount;
        UpdateHud("Error: Can't alter score - there's no uiManager available!");

        if (gameMode == Modes.Mission) playerHighScoreMainMission = Math.Max(playerHighScoreMainMission, playerScore);
        if (gameMode == Modes.Arcade && StageTable.ArcadeNumber(currentStage) is { } stage)
            playerHighScoreArcade[stage - 1] = Math.Max(playerHighScoreArcade[stage - 1], playerScore);
    }

    void ScoreInArcade(int amount, SceneObject where)
    {
        if (!ArcPopupTextControllerNew.exists || stage.arcadeModeMultiplierSystem is not { } multiplier) return;
        int points = amount * multiplier.arcMultiplier;
        playerScore += points;
        ArcPopupTextControllerNew.instance.Show(points, where.position);
    }

    /// <summary>A stage finished in the main mission can be flown in arcade mode.</summary>
    public void UnlockArcadeStage()
    {
        if (gameMode != Modes.Mission || StageTable.MissionNumber(currentStage) is not { } stage || arcadeUnlocked[stage - 1]) return;
        string label = arcadeUnlocked.Contains(true) ? "label_msg_arcade_unl_stage" : "label_msg_arcade_unl";
        arcadeUnlocked[stage - 1] = true;
        Announce(label);
    }

    public void UnlockBossRushMode()
    {
        if (SVG_UnlockBossRush) return;
        SVG_UnlockBossRush = true;
        Announce("label_msg_bossrush_unl");
    }

    void Announce(string label)
    {
        uiManager?.mshBoxManager.TriggerMsgBox(label + "_title", label + "_text", UnlockDelay);
        saveDataIO.SavePlayerProgress();
    }
}
