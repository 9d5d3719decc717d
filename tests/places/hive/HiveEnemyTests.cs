/*
 * Tests the lurker, wasp, bell and egg of the hive, one kind at a time in a quiet world. Each test
 * lets its enemy out at a place relative to the middle of the view and then either steps a fixed
 * time and looks at the outcome, or checks a rule in every frame until the enemy is gone or
 * hatched.
 */
namespace Shardwake.Tests;

public class HiveEnemyTests
{
    /// <summary>The ship flies on the middle line; the lurker hangs ahead of it.</summary>
    [Theory]
    [InlineData("looks at it", -10, 0, false, true)]
    [InlineData("looks past it", 0, 6, false, false)]
    [InlineData("looks past it and is shot", 0, 6, true, false)]
    public void ALurkerLeapsAtWhatCrossesItsLook(string what, float lookX, float lookY, bool isShot, bool leaps)
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        float height = play.ship.owner.position.Y - play.middle.Y;
        // The last vector is the point it looks at: -10 and 0 look level to the left, through the
        // ship's height, while 0 and 6 look straight up, where the ship never comes.
        var lurker = play.LetOut(HiveEnemies.Lurker, new(9, height, 0), 1, default, new Vector3(9 + lookX, height + lookY, 0)).enmChildren[0];
        var place = lurker.position;
        if (isShot) lurker.Hit();
        play.Step(140);
        // The comparison binds before the equality, so this asks whether having moved more than 2
        // agrees with leaps.
        Assert.True(leaps == Vector3.Distance(place, lurker.position) > 2, what);
    }

    [Theory]
    [InlineData(4, 3)]
    [InlineData(2, 1)]
    public void AWaspAttacksSoOftenAndLeaves(int attackCycleMax, int attacks)
    {
        using var play = EnemyWorld.Quiet();
        play.game.playerLives = 99;
        play.FlyIn();
        var wasp = play.LetOut(HiveEnemies.TojuWasp, new(16, 3, 0)).enmChildren[0];
        // The wasp attacks one time less than this number: 4 gives three attacks, 2 gives one.
        wasp.Get<MovTojuWasp>()!.attackCycleMax = attackCycleMax;
        var slime = new HashSet<SceneObject>();
        play.StepUntil(seconds: 40, condition: () =>
        {
            // The slime hangs below the rail and not at the roots; the set keeps one that flies
            // for many frames from being counted again.
            slime.UnionWith(play.rail.owner.children.Where(child => child.Get<MovTojuWaspMissile>() != null));
            return !wasp.alive;
        });
        Assert.Equal(attacks, slime.Count);
        Assert.Equal(1, stage.enemiesMissed);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void AWaspLeavesWhereTheShipIsNot(float height)
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        stage.killBullets = true;
        var wasp = play.LetOut(HiveEnemies.TojuWasp, new(16, 3, 0)).enmChildren[0];
        wasp.Get<MovTojuWasp>()!.attackCycleMax = 2;
        float nearest = float.MaxValue;
        play.StepUntil(seconds: 40, condition: () =>
        {
            // The ship is put back in each frame, so only the wasp changes the distance. On its
            // way out it must come within 8, but never closer than 3, whether the ship is above or
            // below the middle.
            var ship = play.ship.owner.position = play.middle + new Vector3(-6, height, 0);
            if (wasp.alive) nearest = MathF.Min(nearest, Vector3.Distance(ship, wasp.position));
            return !wasp.alive;
        });
        Assert.InRange(nearest, 3, 8);
    }

    [Fact]
    public void AWaspThatFallsIsOneWasp()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        var wasp = play.LetOut(HiveEnemies.TojuWasp, new(8, 3, 0)).enmChildren[0];
        play.Step(30);
        wasp.Hit(strength: 100);
        play.StepUntil(() =>
        {
            // Wasp and wreck together must be one in every frame: at the change there may be
            // neither both nor none.
            Assert.Equal(1, play.Count<MovTojuWasp>() + play.Count<Wreck>());
            return !wasp.alive;
        });
    }

    /// <summary>Finished in time it is worth something; left alone after a hit it bursts and is worth nothing.</summary>
    [Theory]
    [InlineData(0, true, 0)]
    [InlineData(2, false, 0)]
    [InlineData(20, false, 1000)]
    public void ABellBurstsWhenItIsOnlyHurt(float damage, bool stays, int score)
    {
        using var play = EnemyWorld.Quiet();
        play.game.playerLives = 99;
        play.FlyIn();
        play.rail.entCenterStatus = 0;
        var bell = play.LetOut(HiveEnemies.TojuBell, new(8, 6, 0)).enmChildren[0];
        play.Step(30);
        // The row with zero skips Hit altogether, as it stands for a bell nobody has touched. A
        // damage of 2 leaves it hurt, and within two seconds it is gone without points; 20
        // finishes it for 1000.
        if (damage > 0) bell.Hit(damage);
        play.Step(120);
        Assert.Equal(stays, bell.alive);
        Assert.Equal(score, play.game.playerScore);
    }

    [Fact]
    public void AnEggLiesStillUntilItHatches()
    {
        using var play = EnemyWorld.Quiet();
        play.FlyIn();
        // Each egg is kept with the place where it was laid, since the check needs the start and
        // not the last frame.
        var eggs = play.LetOut(HiveEnemies.HiveHatchling, new(14, -7, 0), 3, new(9, 0, 0)).enmChildren.Select(egg => (egg, place: egg.position)).ToArray();
        play.StepUntil(() =>
        {
            // Hatched ones drop out of the list and may move; the others must lie exactly where
            // they were. The wait ends when none is left.
            var left = eggs.Where(item => item.egg.Get<MovHiveAppearer>()!.egg!.active).ToArray();
            Assert.All(left, item => Assert.Equal(item.place, item.egg.position));
            return left.Length == 0;
        });
    }
}
