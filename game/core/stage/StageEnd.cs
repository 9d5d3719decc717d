using System.Collections;

namespace Shardwake;

/// <summary>What follows a finished stage: rewards, then the next map or the results of the mode.</summary>
public static class StageEnd
{
    const int LastBossRushStage = 361, Opener = 3;

    public static IEnumerator GoOn()
    {
        var game = GameManager.instance;
        var ui = UIGroup.instance.uiManager;
        if (game.statNoWeaponUsed && game.gameMode is not (3 or 6)) ui.achBoxManager.TriggerAchievement(8);
        switch (game.gameMode)
        {
            case 1:
                game.UnlockArcadeStage();
                game.sceneLoaderAsync.LoadNextMap();
                break;
            case 2:
                FinishArcade(game, ui);
                break;
            case 3 when game.currentStage < LastBossRushStage:
                game.sceneLoaderAsync.LoadNextMap();
                break;
            case 3:
                ui.resultScreenManager.ShowBossRushWin();
                break;
            case 6:
                while (ui.tppManager.messageWindowActive) yield return null;
                if (game.tutReturnToMenuWithoutOpener) game.sceneLoaderAsync.LoadNextMap();
                else game.sceneLoaderAsync.LoadScene(Opener);
                break;
        }
        if (game.gameMode is 1 or 2 && game.achCheckEscaped <= game.SVG_Ach29_target) ui.achBoxManager.TriggerAchievement(29);
    }

    static void FinishArcade(GameManager game, UIManager ui)
    {
        ui.inGameUI.active = ui.arcadeModeUI.active = false;
        ui.resultScreenManager.ShowArcadeModeWin();
        if (StageTable.ArcadeStage(game.currentStage) is not { } stage) return;
        game.arcadeCleared[stage - 1] = true;
        if (game.arcadeCleared.All(cleared => cleared)) ui.achBoxManager.TriggerAchievement(37);
    }
}
