/*
 * Tests the lava flight of stage 150: presses that must leave room at the left edge, the blade
 * ship that hunts the player, and the Crasher enemy. The flight tests call FlyIn and then set the
 * rail down shortly before the place they are about, so they depend on the positions in the
 * stage's layout. Objects are found by name, such as Jaw or PipeRow, and probes with Physics.Near
 * tell what is in the way. The Crasher is tested alone in a quiet world.
 */
namespace Shardwake.Tests;

public class LavaTests
{
    /// <summary>Who has fallen back to the left edge can wait no longer.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ThePressesAreOpenForWhoHangsBack(int difficulty)
    {
        using var play = new GameWorld(150, difficulty: difficulty);
        play.FlyIn();
        play.game.playerLives = 99;
        var rail = play.rail.owner;
        rail.position = new Vector3(755, 0, 0);
        int passed = 0;
        play.StepUntil(seconds: 60, condition: () =>
        {
            var place = PlayerShip.Inside(rail.position + new Vector3(-20, 1, 0));
            // Three probes of radius 0.5 cover the length of a ship, from 2 behind the place to 2
            // before it.
            foreach (float end in (ReadOnlySpan<float>)[-1.5f, 0, 1.5f])
                Assert.DoesNotContain(Physics.Near(place + new Vector3(end, 0, 0), 0.5f), thing => thing.owner.name == "Jaw");
            // Counts the steps with a jaw within 8. Without this the test would also pass if the
            // flight met no press at all.
            if (Physics.Near(place, 8).Any(thing => thing.owner.name == "Jaw")) passed++;
            return rail.position.X > 1000;
        });
        Assert.True(passed > 0);
    }

    /// <summary>The Dagger follows the ship, so the way on opens where that was.</summary>
    [Theory]
    [InlineData(-9)]
    [InlineData(8)]
    public void TheHunterOpensThePlugWhereTheShipIs(float aside)
    {
        using var play = new GameWorld(150, difficulty: 2);
        play.FlyIn();
        play.game.playerLives = 99;
        var rail = play.rail.owner;
        rail.position = new Vector3(1041.94f, -61, 0);
        SceneObject? hunter = null;
        play.StepUntil(() =>
        {
            // Held at the same distance from the rail in each step, so the hunter has a steady
            // target and the hole has a known place.
            play.ship.owner.position = rail.position + new Vector3(aside, 6, 0);
            // Looked up until it is found and then kept. While it is null, the comparison below is
            // false and the flight goes on.
            hunter ??= rail.children.FirstOrDefault(child => child.name == "BladeShip_Down" && child.activeInWorld);
            // it has turned, and climbs behind the field
            return hunter?.localPosition.Z > 1;
        });

        var plug = play.world.roots.Where(root => root.name == "PipeRow" && root.position.Y > -95).ToArray();
        Assert.Equal(5, plug.Length);
        Assert.All(plug, row =>
        {
            // Probes at the height and depth of the row itself, with just X replaced.
            bool Burns(float x) => Physics.Near(row.position with { X = x }, 0.5f).Any(thing => thing.owner.tag == Tags.DamageArea && thing.owner.activeInWorld);
            float middle = rail.position.X + hunter!.localPosition.X;
            Assert.Equal(rail.position.X + aside, middle, 3f);
            Assert.False(Burns(middle - 3) || Burns(middle) || Burns(middle + 3));
            // The plug must still burn 12 away on the other side. With the ship at -9 that is near
            // 3, with the ship at 8 near -4, so both probes stay close to the middle of the shaft.
            Assert.True(Burns(middle + (aside < 0 ? 12 : -12)));
        });
    }

    [Fact]
    public void TheHunterHoldsStillInAPause()
    {
        using var play = new GameWorld(150);
        play.FlyIn();
        play.game.playerLives = 99;
        var rail = play.rail.owner;
        rail.position = new Vector3(645, 0, 0);
        // on its way to the height of the second marker
        play.StepUntil(() => rail.position.X > 669, seconds: 20);
        var hunter = rail.children.First(child => child.name == "BladeShip_Chase");
        var before = hunter.position;
        play.Step(10);
        // It has to be moving before the pause, or standing still in it would prove nothing.
        Assert.NotEqual(before, hunter.position);
        play.ui.pauseManager.Pause();
        // One step passes before the place is noted, so that a last movement as the pause sets in
        // doesn't count.
        play.Step();
        before = hunter.localPosition;
        play.Step(30);
        Assert.Equal(before, hunter.localPosition);
    }

    /// <summary>It pays whoever shot it down, also when it strikes a wall while it still burns.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACrasherIsNoPrizeBeforeItHasBurnt(bool strikesWall)
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        var crasher = play.LetOut(LavaEnemies.Crasher, new(8, 4, 0)).enmChildren[0];
        play.Step(60);
        var health = crasher.Get<Enm_HP_Manager>()!;
        float full = health.enemyHP;
        crasher.Hit(full - 1);
        play.Step(2);
        // A plain subtraction would leave 1. That three quarters are left shows that this hit,
        // large as it was, took just one quarter.
        Assert.Equal(0.75f * full, health.enemyHP);
        var (score, prize) = (play.game.playerScore, health.enemyScore);
        crasher.Hit(full);
        play.Step(20);
        Assert.True(crasher.alive);
        // Calls the handler for a collision directly, with an empty hit, instead of steering it
        // into a wall. It must have been set by now, or this throws.
        if (strikesWall) crasher.Get<CharacterMover>()!.touched!(default);
        play.StepUntil(() => !crasher.alive);
        // The prize was read before the last hit and must be paid exactly once.
        Assert.Equal(prize, play.game.playerScore - score);
    }
}
