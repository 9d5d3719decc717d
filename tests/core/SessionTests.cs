namespace Shardwake.Tests;

public class SessionTests
{
    [Theory]
    [InlineData(1, 0, 3)]
    [InlineData(2, 2, 4)]
    [InlineData(3, 0, 1)]
    public void ANewGameStartsFresh(int difficulty, int earned, int continues)
    {
        using var run = new GameWorld();
        run.game.difficulty = difficulty;
        run.game.SVG_ExtraContinuesEarned = earned;
        (run.game.playerScore, run.game.playerWpnType, run.game.playerForceLevel, run.game.playerCurrentEnergy) = (5000, 2, 3, 40);
        run.game.NewGameInit();
        Assert.Equal((continues, 3, 0), (run.game.playerContinues, run.game.playerLives, run.game.playerScore));
        Assert.Equal((0, 0, 0f), (run.game.playerWpnType, run.game.playerForceLevel, run.game.playerCurrentEnergy));
    }

    [Fact]
    public void PointsCountTimesTheMultiplierInArcade()
    {
        using var run = new GameWorld(230);
        var scorer = run.Add("scorer", default);
        StageManager.instance.arcadeModeMultiplierSystem!.arcMultiplier = 4;
        run.game.IncreaseScore(150, scorer);
        run.game.IncreaseScore(-5, scorer);
        Assert.Equal((600, 600), (run.game.playerScore, run.game.playerHighScoreArcade[2]));
    }

    [Fact]
    public void FinishedStagesOpenArcadeOnce()
    {
        using var run = new GameWorld();
        int saves = run.game.saveDataIO.playerProgressSaveOperationsExecuted;
        foreach (int stage in new[] { 110, 111, 110, 120 })
        {
            run.game.currentStage = stage;
            run.game.UnlockArcadeStage();
        }
        Assert.Equal([true, true, false, false, false, false], run.game.arcadeUnlocked);
        Assert.Equal(saves + 2, run.game.saveDataIO.playerProgressSaveOperationsExecuted);
    }

    [Fact]
    public void PlaytimeCarriesOverAndStandsStillInPause()
    {
        using var run = new GameWorld();
        (run.game.SVG_TMS, run.game.SVG_TS, run.game.SVG_TM, run.game.SVG_TH) = (990, 59, 59, 0);
        run.Step();
        Assert.Equal((0f, 0f, 1f), (run.game.SVG_TS, run.game.SVG_TM, run.game.SVG_TH));
        Assert.Equal(6.67f, run.game.SVG_TMS, 0.01f);
        Time.scale = 0;
        run.Step(100);
        Assert.Equal(6.67f, run.game.SVG_TMS, 0.01f);
    }

    [Fact]
    public void APadTakesOverFromTheFinger()
    {
        using var run = new GameWorld();
        run.game.controlStyle = GameManager.ControlStyle.TouchPad;
        run.Step();
        Input.padCount = 1;
        run.Step();
        Assert.Equal(GameManager.ControlStyle.HardwareController, run.game.controlStyle);
        Input.padCount = 0;
        run.Step();
        Assert.Equal(GameManager.ControlStyle.TouchPad, run.game.controlStyle);
    }

    [Fact]
    public void LeaderboardCallsAreLimited()
    {
        using var run = new GameWorld();
        run.game.downloadSlotTimer = 1;
        var slots = Enumerable.Range(0, 100).Select(_ => run.game.ReserveFreeCallSlot(GameManager.CallSlotType.Download)).ToArray();
        Assert.Equal([98, -1], slots[98..]);
        Assert.Equal(99, run.game.GetFreeCallSlotsAmount(GameManager.CallSlotType.Upload));
        run.Step(61);
        Assert.Equal(0, run.game.ReserveFreeCallSlot(GameManager.CallSlotType.Download));
    }

    [Fact]
    public void ProgressAndOptionsComeBackFromDisk()
    {
        string file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        try
        {
            using (var run = new GameWorld(saveFile: file))
            {
                run.game.arcadeRecords[2, 1] = 123456;
                run.game.bossRushBossRecords[5, 2] = 98765.5f;
                run.game.achievementStatus[39] = run.game.SVG_UnlockBossRush = true;
                run.game.volMusic = 0.25f;
                run.game.saveDataIO.OptionsWriteAll(false);
                run.world.TellQuitting();
            }
            var kept = new Preferences(file);
            Assert.Equal(123456, kept.Get("SVG_ArcS03RecordMedium", 0));
            Assert.Equal(98765.5f, kept.Get("SVG_BossRushB6RecordHard", 0f));
            Assert.True(kept.Has("SVG_MainMissionRecordEasy") && kept.Has("SVG_UnlockArcS01") && kept.Has("achievementStatus0"));

            using var next = new GameWorld(saveFile: file);
            Assert.Equal((123456, 0.25f), (next.game.arcadeRecords[2, 1], next.game.volMusic));
            Assert.True(next.game.achievementStatus[39] && next.game.SVG_UnlockBossRush);
        }
        finally
        {
            File.Delete(file);
        }
    }
}
