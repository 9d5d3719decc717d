using System.Collections;

namespace Shardwake;

/// <summary>What follows a finished stage: rewards, then the next map or the results of the mode.</summary>
public static class StageEnd
{
    /// <summary>What a finished stage earns, given at once: who leaves before the results keeps it.</summary>
    public static void Reward()
    {
        game.isRunWon |= game.gameMode == Modes.Arcade;
        game.UnlockArcadeStage();
        if (game.gameMode is not (Modes.Mission or Modes.Arcade)) return;
        if (game.statNoWeaponUsed) ui.achBoxManager.TriggerAchievement(Achievements.NoShotFired);
        if (game.achCheckEscaped <= game.SVG_Ach29_target) ui.achBoxManager.TriggerAchievement(Achievements.FewEscaped);
    }

    public static IEnumerator GoOn()
    {
        switch (game.gameMode)
        {
            case Modes.Mission:
                // the last film takes minutes: a power cut in it must not cost the run
                if (game.isRunWon) RunBook.Close();
                game.sceneLoaderAsync.LoadNextMap();
                break;
            case Modes.Arcade:
                ui.resultScreenManager.ShowArcadeModeWin();
                break;
            case Modes.BossRush when game.currentStage < StageTable.LastBoss:
                game.sceneLoaderAsync.LoadNextMap();
                break;
            case Modes.BossRush:
                ui.resultScreenManager.ShowBossRushWin();
                break;
            case Modes.Tutorial:
                while (ui.tppManager.messageWindowActive) yield return null;
                if (game.tutReturnToMenuWithoutOpener) game.sceneLoaderAsync.LoadNextMap();
                else game.sceneLoaderAsync.LoadScene(StageTable.Opener);
                break;
        }
    }
}
