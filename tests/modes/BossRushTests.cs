/*
 * Checks the clock of the boss rush, its split times and its carry from milliseconds to hours,
 * then flies a stage with boost rings both ways. The clock belongs to the game and not to a scene,
 * so it runs on from one boss to the next until a reward stops it or a retry clears it.
 */
namespace Shardwake.Tests;

public class BossRushTests
{
    [Fact]
    public void TheClockRunsWhileThereIsSomebodyToBeat()
    {
        using var play = new GameWorld(StageTable.BossRush);
        var clock = play.game.bossRushTimer;
        Assert.Equal(0, clock.brushTimerTotalMs);
        play.FlyIn();
        float from = clock.brushTimerTotalMs;
        play.Step(60 * 3);
        // 180 steps at 60 a second are 3000 milliseconds.
        Assert.Equal(3000, clock.brushTimerTotalMs - from, 0.1f);

        play.game.sceneLoaderAsync.LoadScene(311);
        // too late: the clock goes on with the run
        LoadSceneAsyncOnClick.ReturnToMainMenu();
        play.StepUntil(() => play.game.currentStage == 311);
        Assert.True(clock.brushIntermediateTime > 3000);
        // The time at which this boss began; the record of the boss is the total less this stamp.
        from = clock.brushIntermediateTime;
        play.FlyIn();
        BossRewards.Give(isFinalBoss: false);
        float split = play.game.bossRushBossRecords[0, 0];
        Assert.Equal(clock.brushTimerTotalMs - from, split);
        // a ship that comes back after the end of the boss doesn't start it again
        play.ship.playerStats.TakeDamage(1000);
        play.Step(5);
        play.FlyIn();
        play.Step(30);
        Assert.Equal(from + split, clock.brushTimerTotalMs);

        // A value that only a reset can remove, so that the check after the retry means something.
        clock.brushTimerM = 5;
        LoadSceneAsyncOnClick.Retry();
        play.StepUntil(() => play.game.currentStage == StageTable.BossRush);
        Assert.Equal(0, clock.brushTimerM);
    }

    [Theory]
    [InlineData(59, 59990, "00:00:006", 1)]
    [InlineData(0, 990, "00:01:006", 0)]
    public void TheClockLosesNothing(int minutes, int milliseconds, string expected, int hours)
    {
        using var play = new GameWorld(StageTable.BossRush);
        play.FlyIn();
        var clock = play.game.bossRushTimer;
        (clock.brushTimerM, clock.brushTimerS, clock.brushTimerMs) = (minutes, milliseconds / 1000, milliseconds % 1000);
        play.Step();
        // One step adds 16.67 milliseconds. From 59:59.990 that gives 3,600,006.67, and less one
        // hour it reads 00:00:006; from 990 it carries into the seconds as 00:01:006.
        Assert.Equal(minutes * 60000 + milliseconds + 1000 / 60f, clock.brushTimerTotalMs, 0.5f);
        Assert.Equal(expected, RecordTable.Time(clock.brushTimerTotalMs - hours * 3600000));
    }

    /// <summary>Through the rings the way is short; the gifts behind them are lost.</summary>
    [Theory]
    [InlineData(true, 6, 9)]
    [InlineData(false, 20, 24)]
    public void TimeOrArms(bool takesRings, float from, float to)
    {
        using var play = new GameWorld(330);
        int gifts = 0;
        var seen = new HashSet<SceneObject>();
        // The condition also steers: it is called again and again while the stage runs, and each
        // call sets the height of the ship for what comes next.
        play.StepUntil(seconds: 50, condition: () =>
        {
            // The nearest ring not yet passed, with 1 of tolerance behind the ship. Without one
            // this is null, and the ship flies at height 0.
            var ring = play.All<BRush_BoostRing>().Where(ring => ring.owner.position.X > play.ship.owner.position.X - 1).MinBy(ring => ring.owner.position.X);
            play.ship.owner.position = play.ship.owner.position with { Y = !takesRings ? -7 : ring?.owner.position.Y ?? 0 };
            foreach (var carrier in play.All<MovItemContainer>().Where(carrier => MathF.Abs(carrier.owner.position.X - play.middle.X) < 8))
                if (seen.Add(carrier.owner)) gifts++;
            return play.rail.ctStageGoalReached;
        });
        play.Step();
        Assert.InRange(play.game.bossRushTimer.brushTimerTotalMs / 1000, from, to);
        if (!takesRings) Assert.Equal(3, gifts);
    }
}
