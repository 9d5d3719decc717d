namespace Shardwake;

/// <summary>What one run through the game is made of, and the counts that achievements and ratings look at.</summary>
public sealed partial class GameManager
{
    public int playerLives = FirstShips, playerScore, playerContinues;

    const int FirstShips = 3;

    /// <summary>0 to 4: shards, and the power of the main weapon.</summary>
    public int playerForceLevel;

    /// <summary>Its place in <see cref="MainWeapons"/>.</summary>
    public int playerWpnType;

    /// <summary>0 none, 1 homing, 2 twin, 3 ground; its level is 0 to 2.</summary>
    public int playerWpnTypeSecondary, playerWpnLevelSecondary;

    /// <summary>0 to 100.</summary>
    public float playerCurrentEnergy;

    /// <summary>Since the program started; by arcade stage from 0.</summary>
    public int playerHighScoreMainMission;
    public readonly int[] playerHighScoreArcade = new int[6];

    /// <summary>Its last goal is reached: however it ends now, it counts as won.</summary>
    public bool isRunWon;

    /// <summary>What it was worth, once that is written down.</summary>
    public Booking? booking;

    /// <summary>What Ziri has said to its end in this run.</summary>
    public readonly HashSet<int> linesHeard = [];

    // arcade
    public int arcCountBombs, arcCountSecrets, arcCountWaves, arcCountMultiMax;
    public int arcCountBombsTotal, arcCountBombsTotalDisplay, arcCountSecretsTotal, arcCountSecretsTotalDisplay;
    public int arcMaxScoreBase, arcCountEnemies;

    // achievements
    public bool statNoDamageTaken = true, statNoDamageTakenAtAll = true, statNoWeaponUsed = true;
    public int achCheckEscaped;
    public bool achCheckPowerBarUsage, achCheckOrbsUsed;

    public int continuesAtStart => SVG_ExtraContinuesEarned + Difficulty.Pick(3, 2, 1);

    /// <summary>Starts a new run; mode, difficulty and start stage are set before.</summary>
    public void NewGameInit()
    {
        returnStage = 0;
        playerContinues = continuesAtStart;
        ReInitArcade();
    }

    /// <summary>Fresh lives, score and weapons; continues and the way back stay.</summary>
    public void ReInitArcade()
    {
        ClearRun();
        ShowRun();
    }

    /// <summary>Costs one, and brings new ships with nothing aboard. What achievements look at has happened all the same.</summary>
    public void UseContinue()
    {
        RunBook.Close();
        playerContinues--;
        ClearShips();
        ShowRun();
    }

    /// <summary>Ends the run and keeps what was reached. The scene goes on for a moment, but nobody wins without a ship: so it takes them all.</summary>
    public void GiveUpRun()
    {
        RunBook.Close();
        BossRush_DeInit();
        playerLives = 0;
        storyEnds = false;
    }

    void ShowRun()
    {
        if (uiManager is not { } ui) return;
        ui.UpdateHud();
        ui.UpdateMainWpnHud(playerWpnType);
        ui.UpdateMainWpnPowerHud(playerForceLevel);
        ui.UpdateSubWpnHud(playerWpnTypeSecondary);
        ui.UpdateSubWpnPowerHud(playerWpnLevelSecondary);
        ui.UpdateHpHud(difficulty, 100);
        ui.UpdateEnergySlider(playerCurrentEnergy);
        ui.pauseManager.SetPauseMenuType();
    }

    void ClearShips()
    {
        playerLives = FirstShips;
        isRunWon = false;
        booking = null;
        playerScore = playerForceLevel = playerWpnType = playerWpnTypeSecondary = playerWpnLevelSecondary = 0;
        playerCurrentEnergy = 0;
    }

    void ClearRun()
    {
        ClearShips();
        linesHeard.Clear();
        statNoDamageTaken = statNoDamageTakenAtAll = statNoWeaponUsed = true;
        achCheckEscaped = 0;
        achCheckPowerBarUsage = achCheckOrbsUsed = false;
        ArcClearCounters();
    }

    /// <summary>As at the start of the program; what is saved stays.</summary>
    public void ForgetRun()
    {
        ClearRun();
        gameMode = Modes.Mission;
        briefingType = 1;
        startStage = currentStage = returnStage = playerContinues = continueCheck = 0;
        playerHighScoreMainMission = arcMaxScoreBase = arcCountEnemies = 0;
        Array.Clear(playerHighScoreArcade);
        tutReturnToMenuWithoutOpener = pausePlaytimeTimer = suppressStageIntro = returningFromContinueScreen = false;
    }

    public void ArcClearCounters()
    {
        arcCountBombs = arcCountSecrets = arcCountWaves = arcCountMultiMax = 0;
        arcCountBombsTotal = arcCountBombsTotalDisplay = arcCountSecretsTotal = arcCountSecretsTotalDisplay = 0;
    }

    public void ResetStageStats()
    {
        statNoDamageTaken = true;
        achCheckPowerBarUsage = achCheckOrbsUsed = false;
    }

    public void AddLive(int amount)
    {
        playerLives = Math.Clamp(playerLives + amount, 0, 99);
        UpdateHud("Error: Can't alter lives");
    }

    void UpdateHud(string complaint)
    {
        if (uiManager is { } ui) ui.UpdateHud();
        else Log.Warning(complaint);
    }

    /// <param name="cc">1 when the run may be continued.</param>
    public void ContinueGameOverScreen(int cc)
    {
        continueCheck = cc;
        sceneLoaderAsync.LoadScene(StageTable.Continue);
    }
}
