/*
 * Plays the boss of stage 161 through its forms, up to the way out to the outro. Meet looks up the
 * controller; from there the tests wait for a named state or phase, set a health bar directly to
 * force the next change, and wait again. The order matters, since a bar set in another state tests
 * another case. One test lets an armed pilot win by itself instead.
 */
using Shardwake.Tools;

namespace Shardwake.Tests;

public class KeeperTests
{
    static B06_Controller Meet(GameWorld play)
    {
        play.game.playerLives = 99;
        play.Step(3);
        return play.All<B06_Controller>().Single();
    }

    /// <summary>
    /// Two kinds of shot have to be counted, as the waves are no Enm_ProjectileMove.
    /// </summary>
    static bool FireIsInTheAir(GameWorld play) => play.Count<Enm_ProjectileMove>() + play.Count<B06_WaveShot>() > 0;

    /// <summary>
    /// Covers fall in turn, the head breaks at last, and each form begins with a full bar that knows the difficulty, however
    /// hard the last blow was.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 1.2f)]
    public void ItFightsInThreeFormsAndItsEndLeadsOut(int difficulty, float factor)
    {
        using var play = new GameWorld(161, difficulty);
        var boss = Meet(play);
        play.StepUntil(() => boss.state == B06_Controller.Steps);
        // The head's bar is set to 60 and then 30 percent. The first must leave one cover, the
        // second none, and each must make the boss suffer.
        foreach (float share in (ReadOnlySpan<float>)[0.6f, 0.3f])
        {
            boss.hpManagerTurretHead.enemyHP = boss.hpMax * share;
            play.Step(2);
            Assert.Equal(B06_Controller.Suffers, boss.state);
            Assert.Equal(share > 0.5f ? 1 : 0, boss.covers.Count(cover => cover.active));
            // what has fallen off hurts nobody
            var seen = boss.collHead.owner.All<MeshRenderer>().Where(look => look.owner.activeInWorld).Select(look => look.bounds).Aggregate((a, b) => a.Grow(b));
            // The collider may stand out by less than 0.9 above or below the meshes still shown.
            // Were it as large as with all covers on, shots and ship would meet empty air.
            Assert.True(boss.collHead.bounds.min.Y > seen.min.Y - 0.9f && boss.collHead.bounds.max.Y < seen.max.Y + 0.9f);
            // The next share must wait until the suffering is over, or the check for that state
            // could be met by the blow before.
            play.StepUntil(() => boss.state != B06_Controller.Suffers);
        }
        boss.hpManagerTurretHead.enemyHP = 0;
        play.StepUntil(() => boss.phase == B06_Controller.Heart);
        // The bar went to zero, yet the new form starts from its own value: times 1 on difficulty
        // 1, times 1.2 on difficulty 3.
        Assert.Equal(boss.secondFormHp * factor, boss.hpMax);
        play.StepUntil(() => boss.state == B06_Controller.Rests, 20);

        boss.hpManagerCore.enemyHP = 0;
        play.StepUntil(() => boss.phase == B06_Controller.Light, 15);
        Assert.Equal(boss.thirdFormHp * factor, boss.hpMax);
        play.Step(30);
        play.StepUntil(() =>
        {
            // From half a second into the last form until its sky appears, the core can't be hurt
            // and nothing may be in the air; each frame is checked.
            if (boss.goFinalSky.active) return true;
            Assert.True(boss.hpManagerCore.isInvulnerable && !FireIsInTheAir(play));
            return false;
        });
        // whoever stays close is fought, too
        play.StepUntil(() =>
        {
            // Held six units left of the core in every frame, so that fire must come even at this
            // distance.
            play.ship.owner.position = boss.goCore.position - new Vector3(6, 0, 0);
            return FireIsInTheAir(play);
        });
        boss.hpManagerCore.enemyHP = 0;
        bool IsNoticed() => play.ui.mshBoxManager.msgBoxActive || play.ui.achBoxManager.achBoxActive;
        play.StepUntil(seconds: 40, condition: () =>
        {
            // No message or achievement box may cover the ending. They may show only after the
            // result screen has been called, which the last wait proves.
            Assert.False(IsNoticed());
            return play.game.currentStage == StageTable.Outro;
        });
        play.ui.resultScreenManager.ShowMainMissionWin();
        play.StepUntil(IsNoticed);
    }

    [Fact]
    public void ItsOutletsOnlySleepUntilTheMaskBreaks()
    {
        using var play = new GameWorld(161);
        var boss = Meet(play);
        var outlet = boss.miniTurrets[0].owner;
        var health = outlet.Get<Enm_HP_Manager>()!;
        float full = health.enemyHP;
        // Compared exactly, so the outlet must come to rest on its post and not merely near it.
        play.StepUntil(() => outlet.position == boss.miniTurrets[0].post);
        // More than its whole health, yet two steps later the bar is full again. The next hit must
        // do nothing, because the outlet can't be hurt until invulTimer has run down.
        outlet.Hit(strength: full + 5);
        play.Step(2);
        Assert.Equal(full, health.enemyHP);
        outlet.Hit();
        Assert.Equal(full, health.enemyHP);
        play.StepUntil(() => health.invulTimer == 0);
        boss.hpManagerTurretHead.enemyHP = 50;
        play.StepUntil(() => boss.miniTurrets.All(turret => !turret.owner.active));
    }

    /// <summary>Whoever is strong enough breaks a cover while it still greets.</summary>
    [Fact]
    public void ItsOutletsComeEvenIfItIsHurtTooEarly()
    {
        using var play = new GameWorld(161);
        var boss = Meet(play);
        // The blow falls before the first steps, when the outlets may still be on their way; all
        // must reach their posts nevertheless.
        play.StepUntil(() => boss.state == B06_Controller.Greets);
        boss.hpManagerTurretHead.enemyHP = boss.hpMax * 0.6f;
        play.StepUntil(() => boss.miniTurrets.All(turret => Vector3.Distance(turret.owner.position, turret.post) < 0.1f));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnArmedPilotBeatsItWithoutEnergy(int difficulty)
    {
        using var play = new GameWorld(161, difficulty);
        var boss = Meet(play);
        (play.game.playerForceLevel, play.game.playerWpnType) = (4, 1);
        var pilot = new Pilot { delay = 0.1f, favourite = ItemTemplates.Laser };
        play.StepUntil(seconds: 180, condition: () =>
        {
            pilot.Act();
            // Must come after Act, which could press these keys again. So the pilot steers, but
            // only plain fire is used, and the achievement for that is due.
            play.Release(Actions.GaugeShot);
            play.Release(Actions.Blade);
            play.Hold(Actions.Fire);
            return boss.state < 0;
        });
        Assert.True(play.game.GetAchievementStatus(Achievements.LastBossWithoutEnergy));
        Assert.Empty(boss.bossInBattleSpawner!.rounds);
    }

    [Fact]
    public void TheBareCoreHurtsNobodyWhileItHangsBetweenItsItems()
    {
        using var play = new GameWorld(161);
        var boss = Meet(play);
        play.StepUntil(() => boss.state == B06_Controller.Steps);
        boss.hpManagerTurretHead.enemyHP = 50;
        play.StepUntil(() => boss.state == B06_Controller.Rests, 60);
        boss.hpManagerCore.enemyHP = 60;
        play.StepUntil(() => boss.state == B06_Controller.Torn, 15);
        play.Step(2);
        play.ship.owner.position = boss.goCore.position;
        // A ship that can't be hurt would pass this test for the wrong reason, so its own
        // protection is taken away before it is left on the core.
        play.ship.invulTimer = 0;
        int health = play.ship.playerStats.currentHealth;
        play.StepUntil(() => boss.state == B06_Controller.Flung);
        Assert.Equal(health, play.ship.playerStats.currentHealth);
    }
}
