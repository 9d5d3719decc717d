/*
 * Ends runs in different ways and checks what reaches the records, the leaderboards and the saved
 * data. The tests fly in, set a score or bring about a goal, leave by one of the entries in ends
 * and then step on or quit, to show that nothing is booked twice. The scripted provider collects
 * the scores sent; records are read from the game, with the difficulty less one as column.
 */
namespace Shardwake.Tests;

/// <summary>What was reached is kept, once, however a run ends.</summary>
public class RunBookTests
{
    /// <summary>
    /// Looked up by name, because the data of a theory can hold strings but no delegates.
    /// </summary>
    static readonly Dictionary<string, Action<GameWorld>> ends = new()
    {
        ["continue"] = play => play.game.UseContinue(),
        ["menu"] = _ => LoadSceneAsyncOnClick.ReturnToMainMenu(),
        ["retry"] = _ => LoadSceneAsyncOnClick.Retry(),
        ["window closed"] = play => play.world.TellQuitting(),
    };

    [Theory]
    [InlineData("continue", 120, "lb_MainMission_medium")]
    [InlineData("menu", 120, "lb_MainMission_medium")]
    [InlineData("retry", 121, "lb_MainMission_medium")]
    [InlineData("window closed", 120, "lb_MainMission_medium")]
    [InlineData("menu", 230, "lb_ArcadeS3_medium")]
    [InlineData("retry", 230, "lb_ArcadeS3_medium")]
    [InlineData("menu", 321, null)]
    [InlineData("window closed", 361, null)]
    public void ARunThatIsGivenUp(string end, int stage, string? board)
    {
        var service = new ScriptedProvider();
        using var play = new GameWorld(stage, difficulty: 2, provider: service);
        play.FlyIn();
        play.game.playerScore = 4321;
        ends[end](play);
        // Read before any further step, so the booking has to happen within the call that ends the
        // run. Only one of the two records can be filled, hence the larger one; a boss rush given
        // up leaves both at 0.
        Assert.Equal(board != null ? 4321 : 0, Math.Max(play.game.mainMissionRecords[0, 1], play.game.arcadeRecords[2, 1]));
        // those who leave twice, or close the window on the way out, have flown once
        play.Step(30);
        play.world.TellQuitting();
        Assert.Equal(board != null ? [(board, 4321L)] : [], service.scores);
    }

    /// <summary>The ships that are left, and the best multiplier, are worth something in arcade mode.</summary>
    [Theory]
    [InlineData(210, "lb_ArcadeS1_hard", 2000 + 3 * 3000 + 500)]
    [InlineData(161, "lb_MainMission_hard", 2000)]
    [InlineData(StageTable.LastBoss, "lb_BossRush_hard", null)]
    public void WhoClosesTheWindowAfterTheLastGoalHasWon(int stage, string board, int? value)
    {
        var service = new ScriptedProvider();
        using var play = new GameWorld(stage, difficulty: 3, provider: service);
        play.FlyIn();
        play.game.playerScore = 2000;
        // Reaches the goal by the rail or by the end of the boss, and quits half a second later,
        // before any result is answered.
        if (stage == 210) play.rail.CallStageEndExternal();
        else play.world.Find<Enm_BossEndRoutine>()!.EndBattle();
        play.Step(30);
        play.world.TellQuitting();
        // For stage 210 that is 2000 + 9000 + 500 = 11,500. A boss rush has no fixed value, so its
        // score is compared with the time just recorded.
        Assert.Equal([(board, value ?? (long)play.game.bossRushRecords[0, 2])], service.scores);
        Assert.Equal((stage == 210, stage == 161), (play.game.arcadeCleared[0], play.game.GetAchievementStatus(Achievements.MissionOnHard)));
    }

    /// <summary>Controllers can leave at any time. What the stage has earned is kept, and its result doesn't come any more.</summary>
    [Fact]
    public void WhoLeavesBehindAGoalHasReachedIt()
    {
        using var play = new GameWorld(210);
        play.FlyIn();
        play.rail.CallStageEndExternal();
        // Leaves only when the ship is gone, after the goal but before the result.
        play.StepUntil(() => play.ship.playerStats.isDespawned);
        ends["menu"](play);
        play.StepUntil(() => play.game.currentStage == StageTable.MainMenu);
        Assert.True(play.game.arcadeCleared[0] && play.game.GetAchievementStatus(Achievements.NoShotFired) && play.game.GetAchievementStatus(Achievements.FewEscaped));
        Assert.False(play.ui.resultScreenManager.isShown);
    }

    /// <summary>The old scene lives on until the cover is closed, with all that is in the air.</summary>
    [Theory]
    [InlineData("menu", 121)]
    [InlineData("menu", 110)]
    [InlineData("retry", 210)]
    [InlineData("retry", 321)]
    public void ARunThatIsGivenUpWinsNothing(string end, int stage)
    {
        using var play = new GameWorld(stage);
        play.FlyIn();
        ends[end](play);
        // The goal or the death of the boss comes while the next scene is loading, after the run
        // was given up. Without a boss the rail is ended instead.
        if (play.world.Find<BossBattle>() is not { } boss) play.rail.CallStageEndExternal();
        else foreach (var part in boss.owner.All<Enm_HP_Manager>()) part.enemyHP = 0;
        play.StepUntil(() => !play.game.sceneLoaderAsync.loadingInProgress);
        Assert.DoesNotContain(true, play.game.achievementStatus.Concat(play.game.arcadeUnlocked).Append(play.game.isRunWon));
        // The second boss gets no time, and the three ships of the new run are untouched.
        Assert.Equal((0, 3), (play.game.bossRushBossRecords[1, 0], play.game.playerLives));
        play.Step();
        // Shaking caused by the old scene must not carry over into the new one.
        Assert.Equal(default, play.game.perlinHandler.cameraShakeOffset);
    }

    [Fact]
    public void AWonMissionIsSavedBeforeItsLastFilm()
    {
        using var play = new GameWorld(161, difficulty: 3);
        play.FlyIn();
        play.game.playerScore = 2000;
        var end = play.world.Find<Enm_BossEndRoutine>()!;
        end.exploTriggerSet = true;
        end.EndBattle();
        play.StepUntil(() => play.game.currentStage == StageTable.Outro, seconds: 20);
        var saved = play.game.saveDataIO.preferences;
        // The default of 0 stands for a missing entry, so these values must have been written
        // before the last film begins.
        Assert.Equal((2000, 1, 1), (saved.Get("SVG_MainMissionRecordHard", 0), saved.Get("achievementStatus27", 0), saved.Get("SVG_UnlockBossRush", 0)));
        Assert.False(play.ui.achBoxManager.achBoxActive);
    }

    [Fact]
    public void WhoFallsTogetherWithABossHasLost()
    {
        using var play = new GameWorld(361);
        play.FlyIn();
        play.game.playerLives = 1;
        // Ship and boss are struck without a step in between, so both fall in the same one, and
        // the loss has to win.
        play.ship.playerStats.TakeDamage(1000);
        var boss = play.world.Find<BossBattle>()!;
        foreach (var part in boss.owner.All<Enm_HP_Manager>()) part.enemyHP = 0;
        play.StepUntil(() => play.game.currentStage == StageTable.Continue, seconds: 15);
        Assert.DoesNotContain(true, play.game.achievementStatus);
        Assert.Equal(0, play.game.bossRushBossRecords[5, 0]);
    }
}
