namespace Shardwake;

/// <summary>What the buttons of menus and result screens do: start a mode, try again, leave.</summary>
public static class LoadSceneAsyncOnClick
{
    static GameManager game => GameManager.instance;

    /// <param name="stageSelected">1 to 6; the first one opens with a briefing.</param>
    public static void StartMainMission(int stageSelected)
    {
        NewGame(mode: 1, stage: 1);
        game.startStage = 100 + 10 * stageSelected;
        game.sceneLoaderAsync.LoadScene(FirstOfMission());
    }

    public static void StartArcadeMode(int stageSelected)
    {
        NewGame(mode: 2, stage: stageSelected);
        game.returnStage = 200 + 10 * stageSelected;
        game.sceneLoaderAsync.LoadScene(game.returnStage);
    }

    public static void StartBossRush()
    {
        NewGame(mode: 3, stage: 1);
        game.sceneLoaderAsync.LoadScene(310);
    }

    static void NewGame(int mode, int stage)
    {
        Focus.isBlocked = true;
        game.gameMode = mode;
        game.NewGameInit();
        (game.lbLastPlayedGameMode, game.lbLastPlayedStage, game.lbLastDifficulty) = (mode, stage, game.difficulty);
    }

    static int FirstOfMission() => game.startStage == 110 && game.cutscenesEnabled ? 105 : game.startStage;

    /// <summary>Gives the run up. A ship that is still in flight blows up.</summary>
    public static void LoadSceneByStageID(int stageId)
    {
        if (!game.uiManager!.resultScreenManager.isShown && game.currentStage != StageTable.Outro) AbandonShip();
        game.NewGameInit();
        game.sceneLoaderAsync.LoadScene(stageId);
    }

    public static void Retry()
    {
        switch (game.gameMode)
        {
            case 1:
                LoadSceneByStageID(FirstOfMission());
                break;
            case 2:
                if (game.currentStage is 0 or (>= 200 and <= 299)) game.returnStage = game.currentStage;
                AbandonShip();
                game.sceneLoaderAsync.RestartLastStage();
                game.NewGameInit();
                break;
            case 3:
                AbandonShip();
                LoadSceneByStageID(310);
                break;
        }
    }

    public static void ReturnToMainMenu()
    {
        if (game.gameMode == 2) game.ArcadeMode_DeInit();
        if (game.gameMode == 3) game.BossRush_DeInit();
        LoadSceneByStageID(StageTable.MainMenu);
    }

    static void AbandonShip()
    {
        if (CameraManager.exists) CameraManager.instance.playerStats?.QuitKill();
    }
}
