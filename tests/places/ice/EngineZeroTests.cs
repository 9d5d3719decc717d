/*
 * Tests the segmented boss of arenas 141 and 341: the order in which its segments open, its aimed
 * lasers, its energy ball, and a whole fight led by a Pilot. Meet gives a new world three steps
 * and then expects exactly one controller in it. The long tests do their work inside the condition
 * passed to StepUntil, which looks at the boss, acts on it and tells whether to go on. They
 * remember the values of the last call in local variables, so that a change counts once and not
 * for as long as it lasts.
 */
using Shardwake.Tools;

namespace Shardwake.Tests;

public class EngineZeroTests
{
    static B04_Controller Meet(GameWorld play)
    {
        play.Step(3);
        return play.All<B04_Controller>().Single();
    }

    /// <summary>
    /// Each in its turn, whatever happens to the ship, and none breaks before it has attacked; who is lost is passed over, and
    /// items come twice.
    /// </summary>
    [Theory]
    [InlineData(141, 150)]
    [InlineData(341, 350)]
    public void ItsSegmentsOpenOneAfterTheOther(int arena, int next)
    {
        using var play = new GameWorld(arena, difficulty: 1);
        var boss = Meet(play);
        play.game.playerLives = 99;
        var fallen = new List<int>();
        var attacks = new HashSet<Type>();
        int items = 0, before = 0;
        bool wasOpen = false;
        play.StepUntil(seconds: 150, condition: () =>
        {
            bool isOpen = boss.state == B04_Controller.Attacking;
            // While no attack runs, all the segments must be invulnerable; the time before the
            // fight, with a state of zero, is left out.
            foreach (var part in boss.segment) if (!isOpen && boss.state > 0) Assert.True(part.hpManager.isInvulnerable);
            if (isOpen && !wasOpen)
            {
                play.ship.playerStats.TakeDamage(100);
                // The front segment is the one whose point 4 above its own centre lies furthest
                // left in the world, so the choice follows the turning of the whole and not the
                // order in the array.
                var front = boss.segment.MinBy(part => part.owner.ToWorld(new Vector3(0, 4, 0)).X)!;
                fallen.Add(Array.IndexOf(boss.segment, front));
                front.owner.Hit(strength: 1000);
                // Segment 3 dies out of turn, right after 1 and 2 have fallen. The next to open
                // must then be 4, which gives the order 1, 2, 4, 5, 0.
                if (fallen.Count == 2) boss.segment[3].hpManager.SetHealthToZero();
            }
            if (isOpen)
                foreach (var shot in play.world.roots.SelectMany(root => root.components)) attacks.Add(shot.GetType());
            wasOpen = isOpen;
            int now = play.Count<ItemSpawnerBossBattle>();
            // Adds up rises and ignores falls, since spawners go away again: counts of 0, 1, 0, 1
            // make two items.
            if (now > before) items += now - before;
            before = now;
            return boss.state < 0;
        });
        Assert.Equal([1, 2, 4, 5, 0], fallen);
        Assert.Equal(6, items);
        Assert.Superset(new HashSet<Type> { typeof(B04_EnergyBall), typeof(B04_Rebound), typeof(B04_TwoStepLaser) }, attacks);
        play.StepUntil(() => play.game.currentStage == next, 30);
    }

    /// <summary>No shot gets there, only the lasers that aim.</summary>
    [Fact]
    public void NobodyIsSafeBehindIt()
    {
        using var play = new GameWorld(141);
        Meet(play);
        play.FlyIn();
        int health = play.ship.playerStats.currentHealth;
        play.StepUntil(seconds: 25, condition: () =>
        {
            // The ship is put back at the right edge in each step, so neither a push nor the loss
            // of a ship can take it from there.
            play.ship.owner.position = new Vector3(view.BorderRight - 2, 4, 0);
            return play.ship.playerStats.currentHealth < health;
        });
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void ItsBallRunsUnlessItsSegmentBreaksFirst(bool breaks, bool runs)
    {
        using var play = new GameWorld(141, difficulty: 1);
        var boss = Meet(play);
        play.game.playerLives = 99;
        play.StepUntil(() => play.Count<B04_EnergyBall>() == 1, 60);
        var ball = play.All<B04_EnergyBall>().Single().owner;
        float x = ball.position.X, furthest = x;
        if (breaks) boss.segment[3].owner.Hit(strength: 1000);
        play.StepUntil(() =>
        {
            // The place is read only while the ball lives, so this ends as its last one. A ball
            // that runs must get more than 10 to the left of where it appeared; one whose segment
            // breaks must not.
            if (ball.alive) furthest = ball.position.X;
            return !ball.alive;
        });
        Assert.Equal(runs, furthest < x - 10);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnArmedPilotBeatsIt(int difficulty)
    {
        using var play = new GameWorld(141, difficulty);
        var boss = Meet(play);
        (play.game.playerForceLevel, play.game.playerWpnType) = (4, 1);
        var pilot = new Pilot { delay = 0.1f };
        play.StepUntil(seconds: 150, condition: () =>
        {
            pilot.Act();
            return boss.state < 0;
        });
        Assert.True(play.game.playerLives > 0);
    }
}
