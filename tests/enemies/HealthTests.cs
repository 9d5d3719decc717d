/*
 * Pins down how enemies take damage, die and are counted. Wave lets out a group, by default of the
 * plain dummy, and the tests strike its members with Hit, which lands a shot without a flight, or
 * call Crashed. Health falls at once but death is worked out in a later frame, so a Step has to
 * come between a blow and the check of orbs, score or the stage's counters. Those counters tell
 * killed from missed, and the orbs tell the last of a wave from the rest.
 */
namespace Shardwake.Tests;

public class HealthTests
{
    /// <summary>
    /// The three health values are for difficulty 1, 2 and 3, so a hit of strength 5 kills at the
    /// first two but not at the third.
    /// </summary>
    static readonly Template dummy = new("Dummy", o => o.Enemy(hp: (2, 4, 6), score: 100).Model(EnemyModels.Gradship, new SphereCollider(0.8f)));

    /// <summary>
    /// Lines the members up from 4 below the middle over a height of 10. The array is a copy in the
    /// order of the group, and the world is the caller's to dispose.
    /// </summary>
    static (GameWorld play, SceneObject[] wave) Wave(int amount, int difficulty = 1, Template? enemy = null)
    {
        var play = EnemyWorld.Quiet(difficulty);
        var group = play.LetOut(enemy ?? dummy, new(0, -4, 0), amount, new(0, 10, 0));
        play.Step(3);
        return (play, [.. group.enmChildren]);
    }

    [Fact]
    public void TheLastOfAWaveBurstsWithEnergy()
    {
        var (play, wave) = Wave(6);
        using var _ = play;
        for (int i = 0; i < 6; i++)
        {
            int orbs = play.Count<EnergyOrb>(), score = play.game.playerScore;
            wave[i].Hit(strength: 5);
            // Health stops at zero: 2 less 5 is not -3. The enemy itself goes only in the next
            // frame.
            Assert.Equal(0, wave[i].Get<Enm_HP_Manager>()!.enemyHP);
            Assert.True(wave[i].alive);
            play.Step();
            Assert.False(wave[i].alive);
            // One orb for each of the first five, 15 for the last, and 100 points every time.
            Assert.Equal((i == 5 ? 15 : 1, 100), (play.Count<EnergyOrb>() - orbs, play.game.playerScore - score));
        }
        Assert.Equal((6, 6, 0), (stage.enemiesTotal, stage.enemiesKilled, stage.enemiesMissed));
    }

    [Fact]
    public void WhatDiesOnAWallLeavesNothingInsideIt()
    {
        var (play, wave) = Wave(1);
        using var _ = play;
        // The wall's centre lies half its height below the enemy, so its top edge runs right
        // through the enemy's centre and half of a round burst would land inside.
        Vector3 size = new(20, 4, 4), middle = wave[0].position - new Vector3(0, size.Y / 2, 0);
        play.Add("Wall", middle, new BoxCollider(size)).layer = Layers.Scenery;
        wave[0].Hit(strength: 5);
        play.Step();
        var orbs = play.All<EnergyOrb>().Select(orb => orb.owner.position.Y - wave[0].position.Y).ToArray();
        Assert.Equal(15, orbs.Length);
        Assert.True(orbs.Min() > -0.2f, $"An orb lies {-orbs.Min()} deep in the wall.");
    }

    [Fact]
    public void NoShotReachesThoseWhoAreAboutToComeIn()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        // At the ship's height, to be in the line of fire, and 1.1 beyond the right edge. Moving
        // it 2 to the left later puts it 0.9 inside.
        Vector3 ahead = new(play.middle.X, play.ship.owner.position.Y, 0), edge = new(view.BorderRight - play.middle.X + 1.1f, 0, 0);
        var waiting = dummy.Build();
        waiting.localPosition = ahead + edge;
        play.world.Add(waiting);
        // Tied to the moving centre, or the camera would bring it into view during the 90 frames
        // of fire.
        waiting.SetParent(view.linkedEntCenter);
        play.Hold(Actions.Fire);
        play.Step(90);
        Assert.Equal(2, waiting.Get<Enm_HP_Manager>()!.enemyHP);
        waiting.position -= new Vector3(2, 0, 0);
        play.Step(60);
        Assert.False(waiting.activeInWorld);
    }

    /// <summary>One shot would be its end, and nobody would know what it was.</summary>
    [Fact]
    public void WhoComesInIsSeenBeforeItFalls()
    {
        using var play = EnemyWorld.Quiet();
        var enemy = play.LetOut(dummy, new(14, 0, 0)).enmChildren[0];
        enemy.Hit(strength: 5);
        play.Step(30);
        // Out of health for half a second and still there; another half second later it must be
        // gone.
        Assert.Equal((0, true), (enemy.Get<Enm_HP_Manager>()!.enemyHP, enemy.alive));
        play.Step(30);
        Assert.False(enemy.alive);
    }

    [Fact]
    public void ABigHullBurnsForAMomentBeforeItGoes()
    {
        var (play, wave) = Wave(1, enemy: EnemyTemplates.GradshipBig);
        using var _ = play;
        wave[0].Hit(strength: 100);
        play.Step();
        Assert.False(wave[0].alive);
        // The enemy is gone after one frame, but a Wreck with visible meshes takes its place, and
        // the explosion must have appeared once that is gone.
        Assert.NotEmpty(play.world.roots.Single(root => root.Get<Wreck>() != null).All<MeshRenderer>());
        play.StepUntil(() => play.Count<Wreck>() == 0, 1);
        Assert.Contains(play.world.roots, root => root.template == EffectTemplates.BigExplosion);
    }

    [Fact]
    public void WhoEscapesIsMissedAndNobodyIsTheLast()
    {
        var (play, wave) = Wave(2);
        using var _ = play;
        // Far off the screen, which counts as an escape.
        wave[0].position = new Vector3(-500, 0, 0);
        play.Step(2);
        Assert.False(wave[0].alive);
        wave[1].Hit(5);
        play.Step();
        // The second is the only one left, yet it gives 1 orb and not 15: a wave pays only if
        // nobody got away.
        Assert.Equal((1, 1, 1, 1), (stage.enemiesKilled, stage.enemiesMissed, play.game.achCheckEscaped, play.Count<EnergyOrb>()));
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 4)]
    [InlineData(3, 6)]
    public void HealthFollowsDifficulty(int difficulty, float health)
    {
        var (play, wave) = Wave(1, difficulty);
        using var _ = play;
        Assert.Equal(health, wave[0].Get<Enm_HP_Manager>()!.enemyHP);
    }

    /// <summary>
    /// Starts at 6, the health for difficulty 3. Two hits in one frame both count, down to 4; with
    /// a safe time set, only the first of the next two does, down to 3. After that a charge shot
    /// gets through where a normal one fails, down to 2, and isInvulnerable stops even that.
    /// </summary>
    [Fact]
    public void EveryShotLandsOnWhoIsNotSafeFromIt()
    {
        var (play, wave) = Wave(1, difficulty: 3);
        using var _ = play;
        var health = wave[0].Get<Enm_HP_Manager>()!;
        wave[0].Hit();
        wave[0].Hit();
        Assert.Equal(4, health.enemyHP);
        health.invulTimerDefault = 0.3f;
        wave[0].Hit();
        wave[0].Hit();
        Assert.Equal(3, health.enemyHP);
        play.Step(2);
        health.invulnerableToNormalShots = true;
        wave[0].Hit();
        Assert.Equal(3, health.enemyHP);
        wave[0].Hit(isChargeShot: true);
        Assert.Equal(2, health.enemyHP);
        play.Step(2);
        health.isInvulnerable = true;
        wave[0].Hit(isChargeShot: true);
        Assert.Equal(2, health.enemyHP);
    }

    [Fact]
    public void SweptAwayWithTheBulletsItLeavesNothing()
    {
        var (play, wave) = Wave(3);
        using var _ = play;
        // Only two of three are marked, so the third shows that the sweep spares the others.
        foreach (var enemy in wave.Take(2)) enemy.Get<Enm_Kill>()!.destroyOnKillBullets = true;
        int score = play.game.playerScore;
        stage.ExecKillBullets();
        play.Step(5);
        Assert.Equal([false, false, true], wave.Select(enemy => enemy.alive));
        Assert.Equal((0, 0), (play.Count<EnergyOrb>(), play.game.playerScore - score));
    }

    [Fact]
    public void WhoCrashesGivesNothingButIsKilled()
    {
        var (play, wave) = Wave(1);
        using var _ = play;
        int score = play.game.playerScore;
        wave[0].Get<Enm_HP_Manager>()!.Crashed();
        // The second call must change nothing: one kill is counted, not two.
        wave[0].Get<Enm_HP_Manager>()!.Crashed();
        play.Step(2);
        Assert.Equal((0, 0, 1), (play.Count<EnergyOrb>(), play.game.playerScore - score, stage.enemiesKilled));
    }

    /// <summary>
    /// Kept in the world after its death, it is removed when it leaves the screen. It was already
    /// counted as killed and must not be counted as missed too.
    /// </summary>
    [Fact]
    public void ItsLastActIsNoEscape()
    {
        var (play, wave) = Wave(1);
        using var _ = play;
        wave[0].Get<Enm_Kill>()!.dontDestroyOnDeath = true;
        wave[0].Hit(5);
        play.Step(2);
        Assert.True(wave[0].alive);
        wave[0].position = new Vector3(-500, 0, 0);
        play.Step(2);
        Assert.False(wave[0].alive);
        Assert.Equal((1, 0, 0), (stage.enemiesKilled, stage.enemiesMissed, play.game.achCheckEscaped));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void AllOfAKindMustBeShotDown(bool oneCrashes, bool isGranted)
    {
        var (play, wave) = Wave(2);
        using var _ = play;
        // Set by hand, since the marks below are added after the group has come out. Both have to
        // be shot down; a crash of one is enough to lose the achievement.
        stage.crashersSpawned = 2;
        foreach (var enemy in wave) enemy.Get<Enm_Kill>()!.achCountAsCrasher = true;
        wave[0].Hit(5);
        if (oneCrashes) wave[1].Get<Enm_HP_Manager>()!.Crashed();
        else wave[1].Hit(5);
        play.Step(2);
        Assert.Equal(isGranted, play.game.GetAchievementStatus(13));
    }

    [Fact]
    public void OnlyGroupsAreWaves()
    {
        var (play, wave) = Wave(2);
        using var _ = play;
        (play.game.gameMode, play.game.difficulty) = (Modes.Arcade, 2);
        var single = play.LetOut(dummy, new(0, 0, 0)).enmChildren[0];
        play.Step(3);
        foreach (var enemy in (SceneObject[])[single, .. wave])
        {
            enemy.Hit(5);
            play.Step();
        }
        // In this mode at difficulty 2 the lone enemy and the last of the pair give 17 orbs each,
        // the first of the pair 1. Only the pair counts as a wave.
        Assert.Equal((1, 17 + 1 + 17), (play.game.arcCountWaves, play.Count<EnergyOrb>()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsBrittleIsGoneAtTheFirstTouch(bool isTrigger)
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        var glass = play.Add("Glass", play.ship.owner.position + new Vector3(8, 0, 0),
            new BoxCollider(1, 2, 2) { isTrigger = isTrigger }, new Enm_cCon_CollisionHandler());
        glass.layer = Layers.EnemyEnts;
        // Half a second in the open leaves it whole, so what breaks it afterwards is the shot.
        play.Step(30);
        Assert.True(glass.activeInWorld);
        play.Hold(Actions.Fire);
        play.StepUntil(() => !glass.activeInWorld, seconds: 1);
    }

    /// <summary>The way of a real shot: fired, flown, landed.</summary>
    [Fact]
    public void TheShipShootsItDown()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        var enemy = play.LetOut(dummy, play.ship.owner.position - play.middle + new Vector3(10, 0, 0)).enmChildren[0];
        play.Hold(Actions.Fire);
        // The first hit shows as a glow on the mesh and has to be seen before the enemy dies, so
        // one shot alone doesn't kill it.
        play.StepUntil(() => enemy.GetInChildren<MeshRenderer>()!.emission != Color.Black, 2);
        play.StepUntil(() => !enemy.alive, 2);
        Assert.Equal(1, stage.enemiesKilled);
    }
}
