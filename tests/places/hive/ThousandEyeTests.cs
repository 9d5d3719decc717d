/*
 * Plays the boss fight of stage 131 in a simulated game and checks its course: three phases in a
 * fixed order, what stunned eyes do to the cover of arms, and whether an armed pilot can win. Each
 * test builds and disposes its own world, then calls Meet, which steps it until the boss has a
 * state above zero. From there the tests steer the fight by pausing, hitting parts and stepping
 * on; a state below zero means that the boss is beaten.
 */
namespace Shardwake.Tests;

public class ThousandEyeTests
{
    const int Stage = 131;

    static B03_Controller Meet(GameWorld play)
    {
        var boss = play.All<B03_Controller>().Single();
        play.StepUntil(() => boss.state > 0);
        return boss;
    }

    /// <summary>In each phase the game is paused, and a ship is lost.</summary>
    [Fact]
    public void ItGoesThroughAllItsPhasesWhateverHappensToTheShip()
    {
        using var play = new GameWorld(Stage, difficulty: 2);
        var boss = Meet(play);
        // Enough lives that the ships lost on purpose below can't end the game before the boss
        // does.
        play.game.playerLives = 99;
        var health = boss.bossMain.health;
        foreach (int phase in (int[])[B03_Controller.Looks, B03_Controller.Breathes, B03_Controller.Reaches])
        {
            Assert.Equal(phase, boss.state);
            play.Step(120);
            var eye = boss.eyes[0].owner.position;
            play.ui.pauseManager.Pause();
            play.Step(20);
            Assert.Equal(0, Vector3.Distance(eye, boss.eyes[0].owner.position), 0.01f);
            play.ui.pauseManager.Unpause();
            play.ship.playerStats.TakeDamage(100);
            play.StepUntil(() => !health.isInvulnerable, 15);
            play.Step(15 * 60);
            // A little over a third, so that rounding can't leave a rest: two hits take 0.668 of
            // hpMax, the third brings it to 1.002.
            health.owner.Hit(boss.hpMax * 0.334f);
            play.Step(2);
        }
        Assert.True(boss.state < 0);
        play.StepUntil(() => play.game.currentStage == 140, 30);
    }

    /// <summary>Arms cover the mouth for three salvos of beams; four blind eyes end that.</summary>
    [Fact]
    public void ABlindWallCannotCoverItself()
    {
        using var play = new GameWorld(Stage);
        var boss = Meet(play);
        play.game.playerLives = 99;
        bool isCovered() => boss.arms.All(arm => arm.anim.state == B03_Arm.Closed);
        // Eyes can be hurt only with their collider on and their health vulnerable, so the hits
        // wait for a moment when this holds for all of them and the arms are closed too.
        play.StepUntil(() => isCovered() && boss.eyes.All(eye => eye.coll.enabled && !eye.owner.Get<Enm_HP_Manager>()!.isInvulnerable));
        // the shots of ship and shards arrive together
        foreach (var eye in boss.eyes.Concat(boss.eyes)) eye.owner.Hit(strength: 1000);
        play.Step(2);
        Assert.All(boss.eyes, eye => Assert.True(eye.isStunned && eye.owner.activeInWorld));
        play.StepUntil(() => !isCovered(), 2);
        play.StepUntil(() => boss.eyes.All(eye => !eye.isStunned), 20);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnArmedPilotBeatsIt(int difficulty)
    {
        using var play = new GameWorld(Stage, difficulty);
        var boss = Meet(play);
        play.BeatWhenArmed(boss);
    }
}
