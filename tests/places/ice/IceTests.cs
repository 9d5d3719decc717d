/*
 * Tests the ice flight of stage 140 and what lives in it: breakable cubes, beam guns, icicles,
 * worms and mechs. Tests of the scenery start from At, which sets the rail down just before the
 * place in question; those of single enemies use a quiet world and let out one thing at a time.
 * Shots, beams and volleys are counted by comparing a flag with its value one step earlier. The
 * stage's counts of killed and missed enemies show how an enemy ended.
 */
namespace Shardwake.Tests;

public class IceTests
{
    const int Flight = 140;

    /// <summary>Sets the rail down shortly before a place, with its speed there.</summary>
    static GameWorld At(float x, float y, int difficulty = 1, float speed = 1)
    {
        var play = new GameWorld(Flight, difficulty);
        play.game.playerLives = 99;
        play.FlyIn();
        (play.rail.owner.position, play.rail.fixedTarget, play.rail.movementDirection) = (new Vector3(x, y, 0), null, Vector3.UnitX);
        play.rail.SetNewSpeedFactor(speed, 1);
        return play;
    }

    [Fact]
    public void ACubeBreaksWithTheFourthShotAndIsWorthSomething()
    {
        using var play = EnemyWorld.Quiet();
        var cube = PropKind.Find("TEST__04_BLOCK_MDL").Place(play.middle + new Vector3(8, 0, 0), Vector3.One, default);
        for (int shot = 1; shot <= 4; shot++)
        {
            // Checked before each shot, so a cube that breaks with the third fails here, and one
            // that outlasts the fourth fails after the loop.
            Assert.True(cube.active);
            var place = cube.position - new Vector3(0.3f, 0, 0);
            play.Add("Shot", place, new Body(), new SphereCollider(0.2f), new BulletStats { strength = 1 }).tag = Tags.PlayerShot;
            play.Step(3);
            // What is left of a shot goes before the next one comes, or it could strike a second
            // time and spoil the count. The array is a copy, so roots may change during the loop.
            foreach (var old in play.world.roots.Where(root => root.name == "Shot").ToArray()) old.Destroy();
            play.Step();
        }
        Assert.False(cube.active);
        Assert.Equal(200, play.game.playerScore);
    }

    /// <summary>Also between two rows of cubes, where its shots cut only one of them.</summary>
    [Theory]
    [InlineData(-4.25f)]
    [InlineData(-3.05f)]
    [InlineData(-2.75f)]
    public void AShipPassesWhereItsShotsDo(float height)
    {
        using var play = At(1320, 0.62f, speed: 1.1f);
        // Without enemies, lost health can come only from the flight through the ice.
        foreach (var spawner in play.world.roots.Where(root => root.Get<Spawner>() != null).ToArray()) spawner.Destroy();
        play.Hold(Actions.Fire);
        play.StepUntil(seconds: 20, condition: () =>
        {
            var way = play.middle + new Vector3(-8, height, 0) - play.ship.owner.position;
            // Steers harder the further the ship is off: sideways it is full from half a unit on,
            // upwards and downwards from a quarter, so the height is held more tightly.
            play.Hold(Actions.Horizontal, Math.Clamp(way.X * 2, -1, 1));
            play.Hold(Actions.Vertical, Math.Clamp(way.Y * 4, -1, 1));
            return play.middle.X > 1385;
        });
        Assert.Equal(100, play.ship.playerStats.currentHealth);
    }

    /// <summary>Who doesn't fire pays for the whole wall, but comes out of it, on harder games with new ships.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void NobodyStaysInTheIce(int difficulty)
    {
        using var play = At(1490, 0.62f, difficulty);
        foreach (var spawner in play.world.roots.Where(root => root.Get<Spawner>() != null).ToArray()) spawner.Destroy();
        int score = play.game.playerScore, stuck = 0;
        play.StepUntil(seconds: 30, condition: () =>
        {
            bool isInIce = Physics.Near(play.ship.owner.position, 0.3f, 1 << Layers.Scenery).Any(wall => wall.owner.Get<IceCube>() != null);
            // Counts steps in a row and starts again at zero as soon as the ship is out, so
            // touching many cubes briefly is allowed, but half a second inside without a break is
            // not.
            stuck = isInIce ? stuck + 1 : 0;
            Assert.True(stuck < 30, "It is stuck.");
            return play.middle.X > 1575;
        });
        // Cubes broken by ramming must pay nothing, unlike those that are shot.
        Assert.Equal(score, play.game.playerScore);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 3)]
    public void AGunFiresOnceOnEasyAndAgainAndAgainOtherwise(int difficulty, int beams)
    {
        using var play = EnemyWorld.Quiet(difficulty);
        play.rail.entCenterStatus = 0;
        var gun = Pool.Spawn(BeamGuns.Steel, play.middle + new Vector3(2, -7, 0), Turn.Euler(0, 0, 90));
        var beam = gun.Get<GiantBeamGun>()!.damageAreaCollider;
        int fired = 0;
        bool wasOn = false, wasAnnounced = false;
        for (int frame = 0; frame < 12 * 60; frame++)
        {
            // A beam counts in the step in which its collider comes on. wasAnnounced still holds
            // the value of the step before, so the warning must last right up to the beam.
            if (beam.enabled && !wasOn)
            {
                Assert.True(wasAnnounced);
                fired++;
            }
            (wasOn, wasAnnounced) = (beam.enabled, gun.Get<GiantBeamGun>()!.isAboutToFire);
            play.Step();
        }
        Assert.Equal(beams, fired);
    }

    [Fact]
    public void AShriekBringsDownWhatHangsNearIt()
    {
        using var play = EnemyWorld.Quiet();
        Layers.SetUpNoise();
        play.rail.entCenterStatus = 0;
        SceneObject Hang(float x) => PropKind.Find("_04_ICICLE_NEW_MDL").Place(play.middle + new Vector3(x, 6, 0), new Vector3(0.2f), default);
        // Both hang at the same height, 17 apart, so it is their distance along the flight that
        // decides which one falls.
        SceneObject near = Hang(4), far = Hang(-13);
        play.LetOut(IceEnemies.ShriekBat, new(6, -7, 0), 1, default, new Vector3(6, 3, 0));
        play.Step(60);
        Assert.True(near.active);
        play.Step(120);
        Assert.False(near.active);
        Assert.True(far.active);
    }

    /// <summary>All of it dies with the last segment, or with the head.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWormDiesAsAWhole(bool isHit)
    {
        using var play = EnemyWorld.Quiet();
        play.game.playerLives = 99;
        play.rail.entCenterStatus = 0;
        var worm = play.LetOut(IceEnemies.IceWorm, new(0, 0, 0)).enmChildren[0];
        play.Step(5);
        var main = worm.Get<MovIceWormMain>()!;
        var targets = isHit ? [main.hpManagerHead] : main.hpManagersSegments;
        // The worm must still live before each hit, so no segment but the last may end it. With
        // isHit the list holds the head alone, and that one hit has to do.
        foreach (var part in targets)
        {
            Assert.True(worm.alive);
            part.owner.Hit(strength: 100);
            play.Step(2);
        }
        play.Step(5);
        Assert.False(worm.alive);
        // The whole worm counts as one enemy, however many of its parts were shot.
        Assert.Equal(1, stage.enemiesKilled);
    }

    [Fact]
    public void AWormFallsBehindAlsoWhereTheFlightIsSlow()
    {
        using var play = EnemyWorld.Quiet();
        play.game.playerLives = 99;
        play.rail.SetNewSpeedFactor(1, 0.5f);
        var worm = play.LetOut(IceEnemies.IceWorm, new(0, 0, 0)).enmChildren[0];
        play.StepUntil(() => !worm.alive, seconds: 60);
        // Nobody shot it, so its end must count as a miss and not as a kill.
        Assert.Equal(1, stage.enemiesMissed);
    }

    [Fact]
    public void AMechFiresOnceInEachOfItsPlacesAndLeaves()
    {
        using var play = EnemyWorld.Quiet(difficulty: 2);
        play.game.playerLives = 99;
        var mech = play.LetOut(IceEnemies.MechStandard, new(17, 0, 0)).enmChildren[0];
        int volleys = 0;
        bool wasSet = false;
        var gun = mech.All<Enm_Weapon>().First();
        play.StepUntil(seconds: 40, condition: () =>
        {
            // A volley is counted when the weapon is switched on, not for each step or shot while
            // it stays on. One weapon stands for the mech.
            if (gun.setActive && !wasSet) volleys++;
            wasSet = gun.setActive;
            return !mech.alive;
        });
        Assert.Equal(3, volleys);
        Assert.Equal(1, stage.enemiesMissed);
    }
}
