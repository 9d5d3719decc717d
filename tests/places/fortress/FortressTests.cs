/*
 * Checks the scenery and enemies of the fortress: glowing rocks, lightning barriers, the returning
 * skies, the hand of bits and the bursts of two gunners. Scenery bound to the stage is tested in
 * stage 160, with the rail set down close to it; the rest runs in a quiet world. Most tests step
 * frame by frame and gather what they see, since the rules concern order, speed or number over
 * time.
 */
namespace Shardwake.Tests;

public class FortressTests
{
    [Fact]
    public void ARockShinesForAMomentWhenItIsShot()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        var rock = play.world.Add(FortressTemplates.Behaviours["glowRock"]("_08_LIGHTROCK_S_MDL").Build());
        // Level with the ship and ahead of it, so plain fire hits it without steering.
        rock.position = play.ship.owner.position + new Vector3(9, 0, 0);
        var lamp = rock.All<PointLight>().Single();
        play.Step(20);
        Assert.False(lamp.enabled);
        play.Hold(Actions.Fire);
        play.StepUntil(() => lamp.enabled && lamp.range > 15, 2);
        // Further shots could light the lamp again, so firing must stop before its going out is
        // awaited.
        play.Release(Actions.Fire);
        play.StepUntil(() => !lamp.enabled, 4);
    }

    [Fact]
    public void BarriersStrikeInTurnAndShowItBefore()
    {
        using var play = new GameWorld(160);
        play.game.playerLives = 99;
        var barriers = play.world.roots.Single(root => root.Get<FlashController>() != null);
        var bolts = barriers.All<LightningBolt>().ToArray();
        play.FlyIn();
        (play.rail.owner.position, play.rail.fixedTarget, play.rail.entCenterStatus) = (barriers.children[0].position, null, 0);
        var struck = new HashSet<LightningBolt>();
        for (int i = 0; i < 240; i++)
        {
            // Both lists are taken before the step. A bolt that strikes now but didn't before
            // began in this very step, and its warning must have been above 0.3 one frame earlier.
            var warned = bolts.Where(bolt => bolt.warning > 0.3f).ToArray();
            var before = bolts.Where(bolt => bolt.isStriking).ToArray();
            play.Step();
            var now = bolts.Where(bolt => bolt.isStriking).ToArray();
            Assert.True(now.Length < 2);
            // Strikes in the first second are not asked for a warning, as their beginning may lie
            // before the watch.
            if (i > 60) Assert.All(now.Except(before), bolt => Assert.Contains(bolt, warned));
            struck.UnionWith(now);
        }
        // At most one bolt strikes at a time, and within four seconds exactly two different ones
        // must have had their turn.
        Assert.Equal(2, struck.Count);
    }

    [Fact]
    public void TheEarlierFlightsComeBackOneAfterTheOther()
    {
        using var play = new GameWorld(160);
        play.game.playerLives = 99;
        play.FlyIn();
        (play.rail.owner.position, play.rail.fixedTarget) = (new(963, -65, 0), null);
        foreach (var sky in new[] { Skies.Space, DesertMoods.Sky, HiveMoods.Sky, IceMoods.Sky, LavaMoods.Sky, FortressMoods.Sky })
        {
            // Each sky must first be waiting in later while another still shows, and then take
            // over. The loop goes on from wherever the last sky left the flight, so the order of
            // the list is the order demanded.
            play.StepUntil(() => play.world.atmosphere.later.Contains(sky));
            Assert.NotEqual(sky, play.world.atmosphere.sky);
            play.StepUntil(() => play.world.atmosphere.sky == sky);
            Assert.Single(play.All<Memory>(), memory => memory.owner.active);
        }
    }

    /// <summary>Its speed follows a curve that has no end.</summary>
    [Fact]
    public void AHandOpensOverTheWholeHeightAndStaysVisible()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        var hand = play.LetOut(FortressEnemies.BitArmada, new(14, 6.9f, 0), amount: 5).enmChildren.ToArray();
        float lowest = 10, fastest = 0;
        for (int i = 0; i < 300; i++)
        {
            var before = hand.Select(bit => bit.position).ToArray();
            play.Step();
            // Only living bits are measured, and sideways: the fastest may cover 0.2 to 0.7 in one
            // step, which is 12 to 42 a second.
            for (int bit = 0; bit < hand.Length; bit++)
                if (hand[bit].alive) fastest = MathF.Max(fastest, MathF.Abs(hand[bit].position.X - before[bit].X));
            // Taken relative to the middle of the view, so a moving camera doesn't distort it.
            // From 6.9 above, the hand must reach 6 to 7 below.
            lowest = MathF.Min(lowest, hand.Min(bit => bit.position.Y) - play.middle.Y);
        }
        Assert.InRange(lowest, -7, -6);
        Assert.InRange(fastest, 0.2f, 0.7f);
    }

    [Theory]
    [InlineData(1, 4, 12)]
    [InlineData(2, 8, 20)]
    [InlineData(3, 12, 32)]
    public void AHarderGameHasLongerBursts(int difficulty, int lances, int spiral)
    {
        foreach (var (enemy, seconds, bullets) in new[] { (FortressEnemies.Barbarian, 3.2f, lances), (FortressEnemies.Rotator, 4.2f, spiral) })
        {
            // A world for each enemy, so that bullets of the first can't be counted for the
            // second.
            using var play = EnemyWorld.Quiet(difficulty);
            play.FlyIn();
            play.rail.entCenterStatus = 0;
            play.LetOut(enemy, new(12, 4, 0), nodes: new Vector3(9, 3, 0));
            var seen = new HashSet<SceneObject>();
            // 3.2 seconds make 192 steps and 4.2 make 252; the set counts each bullet once,
            // however long it flies.
            for (int i = 0; i < seconds * 60; i++)
            {
                play.Step();
                seen.UnionWith(play.All<Enm_ProjectileMove>().Select(shot => shot.owner));
            }
            Assert.Equal(bullets, seen.Count);
        }
    }
}
