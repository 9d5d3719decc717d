/*
 * Exercises the state of a session: fresh values, score, arcade unlocks, play time, control style,
 * leaderboard calls and the save file. Each test builds its own GameWorld, sets fields on
 * play.game, then calls a method of the game or advances frames with Step and reads the fields
 * back. The last test needs two worlds one after the other, joined only by a file on disk, so the
 * first must be disposed before the second opens it.
 */
namespace Shardwake.Tests;

public class SessionTests
{
    /// <summary>
    /// At difficulties 1 and 3 nothing is earned, so 3 and 1 are the bare continues. The middle row
    /// gives 4 with two earned, which fits a base of 2 with the earned ones added.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 3)]
    [InlineData(2, 2, 4)]
    [InlineData(3, 0, 1)]
    public void ANewGameStartsFresh(int difficulty, int earned, int continues)
    {
        using var play = new GameWorld();
        play.game.difficulty = difficulty;
        play.game.SVG_ExtraContinuesEarned = earned;
        (play.game.playerScore, play.game.playerWpnType, play.game.playerForceLevel, play.game.playerCurrentEnergy) = (5000, 2, 3, 40);
        (play.game.booking, play.game.statNoDamageTakenAtAll, play.game.arcCountBombs) = (new(), false, 4);
        // Score, weapon, force, energy, booking, damage flag and bombs were all moved off their
        // fresh values above, so a field that NewGameInit forgets fails an assert instead of
        // passing on its default.
        play.game.NewGameInit();
        Assert.Equal((continues, 3, 0), (play.game.playerContinues, play.game.playerLives, play.game.playerScore));
        Assert.Equal((0, 0, 0f), (play.game.playerWpnType, play.game.playerForceLevel, play.game.playerCurrentEnergy));
        Assert.Equal((null, true, 0), (play.game.booking, play.game.statNoDamageTakenAtAll, play.game.arcCountBombs));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void PointsCountTimesTheMultiplierInArcade(int difficulty)
    {
        using var play = new GameWorld(230, difficulty);
        var scorer = play.Add("scorer", default);
        stage.arcadeModeMultiplierSystem!.arcMultiplierLevel = 2;
        play.game.IncreaseScore(150, scorer);
        play.game.IncreaseScore(-5, scorer);
        // At level 2 the factor is 4, so 150 becomes 600. The call with -5 must change nothing,
        // and both difficulties must agree. Stage 230 keeps its high score at index 2.
        Assert.Equal((600, 600), (play.game.playerScore, play.game.playerHighScoreArcade[2]));
    }

    [Fact]
    public void FinishedStagesOpenArcadeOnce()
    {
        using var play = new GameWorld();
        // Counted before the loop, so that only the saves caused by UnlockArcadeStage are
        // compared.
        int saves = play.game.saveDataIO.playerProgressSaveOperationsExecuted;
        foreach (int stage in new[] { 110, 111, 110, 120 })
        {
            play.game.currentStage = stage;
            play.game.UnlockArcadeStage();
        }
        // Four calls open two entries and cost two saves: a call that opens nothing new must not
        // write the progress again.
        Assert.Equal([true, true, false, false, false, false], play.game.arcadeUnlocked);
        Assert.Equal(saves + 2, play.game.saveDataIO.playerProgressSaveOperationsExecuted);
    }

    [Fact]
    public void PlaytimeCarriesOverAndStandsStillInPause()
    {
        using var play = new GameWorld();
        (play.game.SVG_TMS, play.game.SVG_TS, play.game.SVG_TM, play.game.SVG_TH) = (990, 59, 59, 0);
        // One step is a sixtieth of a second, so 990 + 16.67 ms passes 1000 and leaves 6.67. The
        // carry then has to run through 59 seconds and 59 minutes up to the hour.
        play.Step();
        Assert.Equal((0f, 0f, 1f), (play.game.SVG_TS, play.game.SVG_TM, play.game.SVG_TH));
        Assert.Equal(6.67f, play.game.SVG_TMS, 0.01f);
        Time.scale = 0;
        play.Step(100);
        Assert.Equal(6.67f, play.game.SVG_TMS, 0.01f);
    }

    [Fact]
    public void WhatWasUsedLastSteers()
    {
        using var play = new GameWorld();
        (play.game.controlStyle, play.game.deadzone) = (GameManager.ControlStyle.TouchPad, 0.4f);
        play.Step();
        Assert.Equal(0.4f, Input.player.deadZone);
        // The pad takes over only while it is in use. The style chosen before has to be remembered
        // through the switch, because TouchPad is expected back without being set again.
        Input.isPadInUse = true;
        play.Step();
        Assert.Equal(GameManager.ControlStyle.HardwareController, play.game.controlStyle);
        Input.isPadInUse = false;
        play.Step();
        Assert.Equal(GameManager.ControlStyle.TouchPad, play.game.controlStyle);
    }

    [Fact]
    public void LeaderboardCallsAreLimited()
    {
        using var play = new GameWorld();
        play.game.downloadSlotTimer = 1;
        // ToArray makes all hundred reservations run here, in order. Index 98 gets slot 98 and
        // index 99 gets -1, so 99 calls fit in one period.
        var slots = Enumerable.Range(0, 100).Select(_ => play.game.ReserveFreeCallSlot(GameManager.CallSlotType.Download)).ToArray();
        Assert.Equal([98, -1], slots[98..]);
        Assert.Equal(99, play.game.GetFreeCallSlotsAmount(GameManager.CallSlotType.Upload));
        // 61 steps are just over a second, enough to run out the timer of 1, after which numbering
        // starts at 0 again.
        play.Step(61);
        Assert.Equal(0, play.game.ReserveFreeCallSlot(GameManager.CallSlotType.Download));
    }

    [Fact]
    public void ProgressAndOptionsComeBackFromDisk()
    {
        string file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        try
        {
            using (var play = new GameWorld(saveFile: file))
            {
                // Both indices count from 0: [2, 1] is read back below as stage 03 on medium, and
                // [5, 2] as boss 6 on hard.
                play.game.arcadeRecords[2, 1] = 123456;
                play.game.bossRushBossRecords[5, 2] = 98765.5f;
                play.game.achievementStatus[39] = play.game.SVG_UnlockBossRush = true;
                play.game.volMusic = 0.25f;
                play.game.difficulty = 3;
                LoadSceneAsyncOnClick.StartArcadeMode(4);
                play.world.TellQuitting();
            }
            // Reads the file by its key names, without a game in between. A renamed key would
            // still survive a round trip through two worlds, but would lose the progress in files
            // that players already have.
            var kept = new Preferences(file);
            Assert.Equal(123456, kept.Get("SVG_ArcS03RecordMedium", 0));
            Assert.Equal(98765.5f, kept.Get("SVG_BossRushB6RecordHard", 0f));
            // None of these three was set above; their keys have to be written all the same.
            Assert.True(kept.Has("SVG_MainMissionRecordEasy") && kept.Has("SVG_UnlockArcS01") && kept.Has("achievementStatus0"));

            // Its scope ends with the try block, so this world is disposed before the file is
            // deleted.
            using var next = new GameWorld(saveFile: file);
            Assert.Equal((123456, 0.25f), (next.game.arcadeRecords[2, 1], next.game.volMusic));
            Assert.True(next.game.achievementStatus[39] && next.game.SVG_UnlockBossRush);
            Assert.Equal((Modes.Arcade, 4, 3), (next.game.lbLastPlayedGameMode, next.game.lbLastPlayedStage, next.game.lbLastDifficulty));
        }
        finally
        {
            File.Delete(file);
        }
    }
}
