/*
 * Fights the boss of stage 121 and checks its eye, its wyrm, its flesh, its last third and its
 * end. Meet starts every test: it gives the pilot lives enough for long waits and looks up the
 * boss, its eye and the eye's health after a few steps. Then the tests either wait for a state and
 * hit the eye, set health directly to reach a later part of the fight, or steer the ship. Two of
 * them end as soon as the ship is hurt, which is all they ask.
 */
using Shardwake.Tools;

namespace Shardwake.Tests;

public class SleeperTests
{
    static (B02_Controller boss, B02_Eye eye, Enm_HP_Manager health) Meet(GameWorld play)
    {
        play.game.playerLives = 99;
        play.Step(3);
        var boss = play.All<B02_Controller>().Single();
        return (boss, boss.owner.All<B02_Eye>().Single(), boss.eyeHpManager);
    }

    /// <summary>Three times the wyrm goes out and home, and each time the eye opens once and weeps when it shuts.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 2)]
    public void TheEyeIsOpenWhileTheWyrmIsOut(int difficulty, int slime)
    {
        using var play = new GameWorld(121, difficulty);
        var (_, eye, health) = Meet(play);
        float full = health.enemyHP;
        for (int trip = 0; trip < 3; trip++)
        {
            // openEye turns true when the lid begins to move, and the eye can't be hurt yet; only
            // a fully open one takes the hit below.
            play.StepUntil(() => eye.lid.openEye);
            Assert.True(health.isInvulnerable);
            play.StepUntil(() => eye.lid.isFullyOpen, 1);
            play.Step(2);
            eye.owner.Hit(strength: 5);
            // One hit of 5 counts on each trip, so the third must leave the full health less 15.
            // Any other damage in between would show here.
            Assert.Equal(full - 5 * (trip + 1), health.enemyHP);
            play.StepUntil(() => !eye.lid.openEye);
            play.Step(2);
            // Slime may hang anywhere in the tree, not just at the roots. The number is the same
            // after each trip, so what an earlier trip left must be gone by then.
            Assert.Equal((slime, true), (play.world.roots.SelectMany(root => root.Tree()).Count(o => o.template == EnemyTemplates.Slimeball), health.isInvulnerable));
        }
    }

    [Fact]
    public void ItShutsAnEyeThatHasTakenTooMuch()
    {
        using var play = new GameWorld(121);
        var (boss, eye, _) = Meet(play);
        play.StepUntil(() => eye.lid.isFullyOpen);
        play.Step(2);
        // Exactly a fifth of its health is still borne in one opening; a single point more shuts
        // the lid. The two hits pin that border from both sides.
        eye.owner.Hit(strength: boss.hpMax / 5);
        play.Step(2);
        Assert.True(eye.lid.openEye);
        eye.owner.Hit(strength: 1);
        play.Step(2);
        Assert.False(eye.lid.openEye);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void ItsWyrmComesForWhoWaitsAtTheLeftEdge(float x)
    {
        using var play = new GameWorld(121, difficulty: 2);
        Meet(play);
        (play.game.playerForceLevel, play.game.playerWpnType) = (4, 1);
        int health = play.ship.playerStats.currentHealth;
        play.StepUntil(seconds: 40, condition: () =>
        {
            // Steers towards a place x units right of the left border. The clamp gives full speed
            // from afar and a gentler push within the last unit, so the ship settles instead of
            // swinging.
            var way = new Vector3(view.BorderLeft + x, play.middle.Y, 0) - play.ship.owner.position;
            play.Hold(Actions.Horizontal, Math.Clamp(way.X, -1, 1));
            play.Hold(Actions.Vertical, Math.Clamp(way.Y, -1, 1));
            play.Hold(Actions.Fire);
            return play.ship.playerStats.currentHealth < health;
        });
    }

    /// <summary>There nothing would reach the ship, and its shards would gnaw at the eye.</summary>
    [Fact]
    public void NobodyHidesInItsFleshBehindTheEye()
    {
        using var play = new GameWorld(121);
        Meet(play);
        play.game.playerForceLevel = 4;
        var shards = play.ship.playerStats.forceScript;
        (shards.myState, shards.forcePosition) = (PlayerShip_Force.Back, 0);
        int health = play.ship.playerStats.currentHealth;
        play.StepUntil(seconds: 4, condition: () =>
        {
            // Set anew in each frame, so that nothing can push the ship out of the flesh before it
            // is hurt.
            play.ship.owner.position = new Vector3(11.4f, 1.5f, 0);
            return play.ship.playerStats.currentHealth < health;
        });
    }

    [Fact]
    public void InItsLastThirdItGivesUpItemsAndAtItsEndItsBones()
    {
        using var play = new GameWorld(121);
        var (boss, eye, health) = Meet(play);
        play.StepUntil(() => eye.lid.isFullyOpen);
        // Just under a third, set directly instead of shot, so the change can't depend on how the
        // damage was dealt.
        health.enemyHP = boss.hpMax * 0.3f;
        play.StepUntil(() => play.Count<MovItem>() == 3, 2);
        Assert.True(boss.bgLights.recolorLightsRed);
        health.enemyHP = 0;
        play.StepUntil(() => boss.goBossBodyBones.active, 10);
        Assert.False(boss.goBossBody.active);
        play.StepUntil(() => play.game.currentStage is 125 or 130, 20);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnArmedPilotBeatsIt(int difficulty)
    {
        using var play = new GameWorld(121, difficulty);
        var (boss, _, _) = Meet(play);
        (play.game.playerForceLevel, play.game.playerWpnType) = (4, 1);
        var pilot = new Pilot { delay = 0.1f };
        play.StepUntil(seconds: 120, condition: () =>
        {
            // The pilot must act in every frame; a state below zero means the boss is beaten.
            pilot.Act();
            return boss.state < 0;
        });
    }
}
