/*
 * Runs boss battles in real stages and checks health, items, victory, rewards and the sound of a
 * charge. Most battle tests replace the stage's boss with Dummy, whose limbs hold the health, and
 * set that health directly instead of shooting. Dummy counts the calls it gets from BossBattle, so
 * a test can tell once from many times. The reward tests skip the fight and call BossRewards.Give
 * on a prepared game state.
 */
namespace Shardwake.Tests;

public class BossBattleTests
{
    /// <summary>Gives items at half of its health, and counts what it is told.</summary>
    sealed class Dummy : BossBattle
    {
        public Enm_HP_Manager[] limbs = [];
        public int halves, ends;

        protected override IReadOnlyList<Enm_HP_Manager> parts => limbs;
        protected override void OnBeaten() => ends++;

        /// <summary>
        /// GiveItems is asked again on every call while the health is below 15, so a single item in
        /// the world shows that a round is given once.
        /// </summary>
        protected override void Fight()
        {
            if (FallsTo(0.5f)) halves++;
            if (totalHP < 15) GiveItems(1);
        }
    }

    /// <summary>The first arena with a boss that only takes it.</summary>
    static Dummy Meet(GameWorld play)
    {
        // Copied first, because Destroy may change the list of roots during the loop.
        foreach (var root in play.world.roots.ToArray())
            if (root.Get<BossBattle>() != null) root.Destroy();
        var boss = new SceneObject("Dummy") { localPosition = new Vector3(6, 0, 0) };
        var limbs = Enumerable.Range(0, 2).Select(i => new SceneObject($"Limb {i}").Enemy(hp: (10, 20, 30), score: 0)).ToArray();
        foreach (var limb in limbs) boss.Child(limb);
        var items = new BossInBattleSpawner { rounds = { [1] = [(ItemTemplates.Laser, new Vector3(-1, 0, 0))] } };
        var battle = new Dummy
        {
            limbs = [.. limbs.Select(limb => limb.Get<Enm_HP_Manager>()!)],
            bossEndRoutine = new Enm_BossEndRoutine { bossExplosionPosition = boss },
            bossInBattleSpawner = items,
        };
        play.world.Add(boss.Add(battle).Add(battle.bossEndRoutine).Add(items));
        play.Step(3);
        return battle;
    }

    [Fact]
    public void HealthIsCountedAndEachThresholdFiresOnce()
    {
        using var play = new GameWorld(111);
        var boss = Meet(play);
        Assert.Equal((20, 20), (play.ui.bossHpSlider.max, play.ui.bossHpSlider.value));
        // Below zero on purpose: the limb must count as 0, not -5, so the bar shows 10 and not 5.
        // That is exactly half of 20, which already counts as fallen to 0.5.
        boss.limbs[0].enemyHP = -5;
        play.Step(60);
        Assert.Equal((10, 1, 1), (play.ui.bossHpSlider.value, boss.halves, play.Count<MovItem>()));
    }

    [Fact]
    public void AVictoryIsShownBeforeTheNextStageComes()
    {
        using var play = new GameWorld(111);
        play.FlyIn();
        var boss = Meet(play);
        foreach (var limb in boss.limbs) limb.enemyHP = 0;
        play.Step(5);
        // Dummy doesn't end the battle on its own, so the test does. The achievement is there at
        // once, while the white screen, the message and the next stage follow over many frames, in
        // that order.
        boss.bossEndRoutine!.EndBattle();
        Assert.True(play.game.achievementStatus[Achievements.Boss1 - 1]);
        play.StepUntil(() => boss.bossEndRoutine.routineFinished, 8);
        Assert.True(boss.bossEndRoutine.whiteScreenReached);
        play.StepUntil(() => play.ui.splashMessageManager.splashMessageRunning, 4);
        // The message must be up before loading begins, or the stage could change under it.
        Assert.False(play.game.sceneLoaderAsync.loadingInProgress);
        play.StepUntil(() => play.game.currentStage == 120, 10);
        Assert.Equal(1, boss.ends);
    }

    /// <summary>Also if its last act had just swept the field.</summary>
    [Fact]
    public void WhatIsLeftOfABossHoldsItsFire()
    {
        using var play = new GameWorld(111);
        play.FlyIn();
        var boss = Meet(play);
        // The weapon sits on the boss's own object, not on a limb, so it is still there when both
        // limbs have no health left.
        boss.owner.Add(new Enm_Weapon { projectile = EnemyShotTemplates.Bullet, DEBUGSetConstantActivity = true });
        play.StepUntil(() => play.Count<Enm_ProjectileMove>() > 0);
        stage.ExecKillBullets();
        foreach (var limb in boss.limbs) limb.enemyHP = 0;
        play.Step(60);
        Assert.Equal((1, 0), (boss.ends, play.Count<Enm_ProjectileMove>()));
    }

    [Fact]
    public void EachFlightIsANewChanceToReachItsBossUnharmed()
    {
        using var play = new GameWorld(120);
        play.game.statNoDamageTaken = false;
        // The damage still counts at 121, the boss of the same flight. After 130, where no reward
        // is given, it is forgotten, so 131 earns the achievement.
        foreach (var (stage, isEarned) in new[] { (121, false), (130, false), (131, true) })
        {
            play.game.sceneLoaderAsync.LoadScene(stage);
            play.StepUntil(() => play.game.currentStage == stage);
            if (play.game.currentStage != 130) BossRewards.Give(isFinalBoss: false);
            Assert.Equal(isEarned, play.game.GetAchievementStatus(Achievements.BossUnharmed));
        }
    }

    [Theory]
    [InlineData(311, 0, 60000)]
    [InlineData(311, 50000, 50000)]
    [InlineData(361, 70000, 60000)]
    public void ABossRushKeepsTheBestTimeForEachBoss(int stage, float before, float after)
    {
        using var play = new GameWorld(stage, difficulty: 2);
        // Numbers start at 1 and the array at 0, hence the - 1 below. Difficulty 2 uses column 1.
        int number = StageTable.Find(stage)!.number;
        // A reference into the array, so it shows what Give writes there without another lookup.
        ref float record = ref play.game.bossRushBossRecords[number - 1, 1];
        record = before;
        (play.game.bossRushTimer.brushIntermediateTime, play.game.bossRushTimer.brushTimerM, play.game.bossRushTimer.brushTimerS) = (10000, 1, 10);
        // The timer stands at 1:10, or 70000 ms, and the last boss ended at 10000, which leaves
        // 60000 for this one. A record of 0 means none yet, so it is replaced although it is
        // smaller.
        BossRewards.Give(isFinalBoss: false);
        Assert.Equal(after, record);
        Assert.Equal(stage == StageTable.LastBoss, play.game.achievementStatus[Achievements.BossRushDone - 1]);
    }

    [Fact]
    public void AChargeIsHeardOnlyWhileItGathers()
    {
        using var test = new TestWorld();
        using var recorder = Audio.Record([], _ => null);
        var charge = test.Add("Boss").Charge(default);
        bool IsHeard()
        {
            // Half a second lets a change reach the recording before its last moment is read. The
            // world is stepped even at time scale 0.
            test.Step(30);
            return recorder.moments[^1].sounds > 0;
        }
        charge.StartEffect();
        test.Step(120);
        Assert.True(IsHeard());
        Time.scale = 0;
        Assert.False(IsHeard());
        Time.scale = 1;
        Assert.True(IsHeard());
        charge.StopEffect();
        Assert.False(IsHeard());
    }
}
