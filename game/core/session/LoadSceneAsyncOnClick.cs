namespace Shardwake;

/// <summary>What the buttons of menus and result screens do: start a mode, try again, leave.</summary>
public static class LoadSceneAsyncOnClick
{
    /// <param name="stageSelected">1 to 6; the first one opens with a briefing.</param>
    public static void StartMainMission(int stageSelected)
    {
        if (!BeginNewGame(Modes.Mission, stage: 1)) return;
        game.startStage = StageTable.Mission(stageSelected);
        game.sceneLoaderAsync.LoadScene(FirstOfMission());
    }

    public static void StartArcadeMode(int stageSelected)
    {
        if (!BeginNewGame(Modes.Arcade, stage: stageSelected)) return;
        game.returnStage = StageTable.Arcade(stageSelected);
        game.sceneLoaderAsync.LoadScene(game.returnStage);
    }

    public static void StartBossRush()
    {
        if (!BeginNewGame(Modes.BossRush, stage: 1)) return;
        game.sceneLoaderAsync.LoadScene(StageTable.BossRush);
    }

    /// <summary>Not while something loads: it was meant for another game.</summary>
    static bool BeginNewGame(int mode, int stage)
    {
        if (game.sceneLoaderAsync.loadingInProgress) return false;
        Focus.isBlocked = true;
        game.gameMode = mode;
        game.NewGameInit();
        (game.lbLastPlayedGameMode, game.lbLastPlayedStage, game.lbLastDifficulty) = (mode, stage, game.difficulty);
        return true;
    }

    static int FirstOfMission() => game.startStage == StageTable.FirstMission && game.cutscenesEnabled ? StageTable.FirstBriefing : game.startStage;

    /// <summary>Gives the run up. A ship that is still in flight blows up. Once something loads, no button changes that.</summary>
    public static void LoadSceneByStageID(int stageId)
    {
        if (game.sceneLoaderAsync.loadingInProgress) return;
        bool isFlight = !ui.resultScreenManager.isShown && game.currentStage != StageTable.Outro && CameraManager.exists;
        game.GiveUpRun();
        game.sceneLoaderAsync.LoadScene(stageId, beginsRun: true);
        if (isFlight) view.playerStats?.QuitKill();
    }

    public static void Retry()
    {
        if (game.sceneLoaderAsync.loadingInProgress) return;
        switch (game.gameMode)
        {
            case Modes.Mission:
                LoadSceneByStageID(FirstOfMission());
                break;
            case Modes.Arcade:
                if (game.currentStage == StageTable.Startup || StageTable.ArcadeNumber(game.currentStage) != null)
                    game.returnStage = game.currentStage;
                LoadSceneByStageID(game.returnStage);
                break;
            case Modes.BossRush:
                LoadSceneByStageID(StageTable.BossRush);
                break;
        }
    }

    public static void ReturnToMainMenu() => LoadSceneByStageID(StageTable.MainMenu);

    /// <summary>They show the board of the last game.</summary>
    public static void ShowLeaderboardsBossRush()
    {
        game.lbOpenAtOnce = !game.sceneLoaderAsync.loadingInProgress;
        ReturnToMainMenu();
    }
}
