/*
 * Tests the boss of arenas 151 and 351 with its core, shells and arms: its run through all its
 * states, a win by an armed pilot on each difficulty, and the shelter in front of its core. Meet
 * steps a new world three times and fetches the one controller. The tests then bring on the later
 * phase by hitting the core for 0.6 of its total health, and follow the fight by its state until
 * that is below zero or the one they wait for.
 */
namespace Shardwake.Tests;

public class BladeShipTests
{
    static B05_Controller Meet(GameWorld play)
    {
        play.Step(3);
        return play.All<B05_Controller>().Single();
    }

    /// <summary>In each of its states the game is paused, and a ship is lost.</summary>
    [Theory]
    [InlineData(151, 160)]
    [InlineData(351, 361)]
    public void ItGoesThroughAllItsStatesWhateverHappensToTheShip(int arena, int next)
    {
        using var play = new GameWorld(arena, difficulty: 2);
        var boss = Meet(play);
        play.game.playerLives = 99;
        var core = boss.coreHpManager;
        var states = new HashSet<int>();
        int rounds = 0;
        play.StepUntil(seconds: 240, condition: () =>
        {
            // Add is true only for a state not seen before, so the pause and the lost ship come
            // once for each state, though many of them return.
            if (states.Add(boss.state))
            {
                var place = boss.owner.position;
                play.ui.pauseManager.Pause();
                play.Step(20);
                Assert.Equal(0, Vector3.Distance(place, boss.owner.position), 0.6f);
                play.ui.pauseManager.Unpause();
                play.ship.playerStats.TakeDamage(100);
            }
            if (boss.state is B05_Controller.Tilting or B05_Controller.Ramming or B05_Controller.Behind) Assert.True(core.isInvulnerable);
            // half of its health once it has shown all that it can do with its shells, the rest when its arms have been called back
            if (boss.phase == 1 && states.Contains(B05_Controller.Behind) && boss.state == B05_Controller.Sweeping) core.owner.Hit(boss.totalHP * 0.6f);
            // rounds serves as a flag: Called counts for the last blow only after Recalling has
            // been seen.
            if (boss.state == B05_Controller.Recalling) rounds = 1;
            if (rounds == 1 && boss.state == B05_Controller.Called) core.owner.Hit(1000);
            return boss.state < 0;
        });
        // All of these must have occurred; further states are allowed, and their order isn't
        // checked.
        Assert.Superset(new HashSet<int> { 50, 51, 52, 61, 62, 63, 71, 72, 11, 12, 13, 14, 15, 21, 22, 23, 25, 96, 100, 105, 110, 310, 320, 330, 340, 350, -1 }, states);
        play.StepUntil(() => play.game.currentStage == next, 40);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnArmedPilotBeatsItWhenItHasShownAllItsArts(int difficulty)
    {
        using var play = new GameWorld(151, difficulty);
        // BeatWhenArmed returns the states it has passed through, so a win that came too early to
        // see one of these four fails.
        Assert.Superset(new HashSet<int> { B05_Controller.Barrage, B05_Controller.Dashing, B05_Controller.Ramming, B05_Controller.ArmsDashing },
            play.BeatWhenArmed(Meet(play)));
    }

    /// <summary>A ship that goes up or down with it, a quarter of a second late, passes between the shots.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void WhoStaysBeforeItsCoreIsSafeFromItsFourGuns(int difficulty)
    {
        using var play = new GameWorld(151, difficulty);
        var boss = Meet(play);
        play.StepUntil(() => boss.state == B05_Controller.Sweeping);
        boss.coreHpManager.owner.Hit(boss.totalHP * 0.6f);
        play.StepUntil(seconds: 30, condition: () =>
        {
            // Renewed in each step, so the ship arrives at the tested attack unhurt; it runs out
            // soon after the last renewal.
            play.ship.invulTimer = 0.1f;
            return boss.state == B05_Controller.ArmsAiming;
        });
        // Shots from earlier attacks are cleared away, since a hit by one of them would be blamed
        // on the four guns.
        stage.ExecKillBullets();
        // Fifteen heights lie in the queue, and each step adds one and takes one, so the ship
        // steers for where the boss was 15 steps ago, which is 0.25 s.
        var heights = new Queue<float>(Enumerable.Repeat(boss.owner.position.Y, 15));
        int health = play.ship.playerStats.currentHealth;
        play.StepUntil(seconds: 20, condition: () =>
        {
            heights.Enqueue(boss.owner.position.Y);
            play.Hold(Actions.Vertical, Math.Clamp(2 * (heights.Dequeue() - play.ship.owner.position.Y), -1, 1));
            return boss.state == B05_Controller.Drifting;
        });
        Assert.Equal(health, play.ship.playerStats.currentHealth);
    }
}
