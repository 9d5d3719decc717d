/*
 * Tests the energy rings between two generators: when their bolts hurt, and what happens when a
 * generator is shot. AroundTheShip builds a pair that doesn't turn and ties it to the moving
 * centre of the view, with its first damage area on the ship. It hands over the world along with
 * the ring, and each test must dispose that world itself.
 */
namespace Shardwake.Tests;

public class SpaceRingTests
{
    /// <summary>The rings fly along with the ship, without turning, so that one bolt of the first always crosses it.</summary>
    static (GameWorld play, S01_SpaceRings ring) AroundTheShip(int difficulty)
    {
        var play = EnemyWorld.Quiet(difficulty);
        var group = RingTemplates.Between([default, default]);
        group.Get<S01_SpaceRingsController>()!.turnSpeed = 0;
        play.world.Add(group);
        var ring = group.GetInChildren<S01_SpaceRings>()!;
        // Moves the whole group by the gap between area and ship, in X and Y only, so that it
        // keeps its depth.
        group.position += (play.ship.owner.position - ring.damageArea[0].owner.position) with { Z = 0 };
        group.SetParent(view.linkedEntCenter);
        return (play, ring);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(3, true)]
    public void OnlyADischargeHurtsAndEasyHasNone(int difficulty, bool discharges)
    {
        var (play, ring) = AroundTheShip(difficulty);
        using var _ = play;
        var stats = view.playerStats!;
        var (hits, discharged) = (0, 0);
        // 240 steps are 4 s, or two and two thirds rounds of 1.5 s. With 0.3 s of discharge in
        // each, about 48 steps are expected, well within the limits below.
        for (int frame = 0; frame < 240; frame++)
        {
            // each strike finds the ship vulnerable
            play.ship.invulTimer = 0;
            // Health is refilled before each step, so a strike shows as a drop within that step
            // and the ship can't die of many.
            int health = stats.currentHealth = stats.startingHealth;
            bool wasOn = ring.isDischarging;
            play.Step();
            if (ring.isDischarging) discharged++;
            if (stats.currentHealth == health) continue;
            Assert.True(wasOn);
            hits++;
        }
        Assert.Equal(discharges, hits > 0);
        // 0.3 s of every 1.5
        Assert.InRange(discharged, discharges ? 40 : 0, discharges ? 66 : 0);
    }

    [Fact]
    public void WithOneGeneratorAllOfItBreaks()
    {
        var (play, ring) = AroundTheShip(difficulty: 2);
        using var _ = play;
        play.Step(10);
        Assert.True(ring.isDischarging);
        int score = play.game.playerScore;
        // Only generator B is hit, yet A must be at zero as well and both must count as killed.
        ring.hpManagerGenB.owner.Hit(strength: 100);
        play.Step(2);
        Assert.Equal(1000, play.game.playerScore - score);
        Assert.Equal(2, stage.enemiesKilled);
        Assert.Equal(0, ring.hpManagerGenA.enemyHP);
        // The helper has stopped the turning, so it is switched on again to see that the broken
        // ring still turns.
        ring.mainController.turnSpeed = 3.5f;
        var turned = ring.owner.right;
        int most = 0;
        for (int frame = 0; frame < 180; frame++)
        {
            play.Step();
            most = Math.Max(most, play.Count<EnergyOrb>());
            Assert.DoesNotContain(ring.damageArea, area => area.enabled);
        }
        Assert.True(most > 20, $"Only {most} orbs at once.");
        Assert.True(Vector3.Distance(turned, ring.owner.right) > 0.1f);
    }
}
