/*
 * Fires enemy guns and lasers in a quiet first stage and checks frame by frame what leaves them
 * and whom it hurts. The gun tests mostly get a world and a mounted gun from Armed, switch the gun
 * on themselves with setActive and look at what flies through Bullets; the laser tests take a
 * laser from the pool and drive it by its own methods. Step counts frames, sixty to a second, so
 * the order and length of the steps is the timing under test. Whoever calls Armed has to dispose
 * the world it returns.
 */
namespace Shardwake.Tests;

public class EnemyWeaponTests
{
    /// <summary>A gun in the middle of the screen that faces left.</summary>
    static (GameWorld play, Enm_Weapon gun) Armed(Enm_Weapon gun)
    {
        var play = EnemyWorld.Quiet();
        // Replaces whatever projectile the caller has set, so a test can't choose its own through
        // the initialiser.
        gun.projectile = EnemyShotTemplates.Bullet;
        var mount = play.Add("Mount", play.middle + new Vector3(5, 3, 0), gun);
        mount.eulerAngles = new Vector3(0, 270, 0);
        play.Step(3);
        return (play, gun);
    }

    /// <summary>
    /// A new array at each call: bullets fired later are not in it. The fan test also relies on the
    /// order.
    /// </summary>
    static Enm_ProjectileMove[] Bullets(GameWorld play) => [.. play.All<Enm_ProjectileMove>()];

    /// <summary>Degrees above its way to the left.</summary>
    static int Climb(Enm_ProjectileMove bullet) =>
        (int)MathF.Round(MathF.Atan2(bullet.owner.forward.Y, -bullet.owner.forward.X) * 180 / MathF.PI);

    /// <summary>
    /// Five bullets over 40 degrees leave four gaps of 10, hence 20 down to -20 at the gun itself
    /// and again at the extra muzzle.
    /// </summary>
    [Fact]
    public void ABlastIsAFanAtEveryMuzzle()
    {
        var muzzle = new SceneObject("Muzzle") { localPosition = new Vector3(0, 1, 0) };
        var (play, gun) = Armed(new Enm_Weapon { bulletsPerBlast = 5, spreadAngle = 40, distributeSpeedFactor = 1, subPositions = [muzzle] });
        using var _ = play;
        // Only possible after Armed, which gives the gun its owner. The muzzle sits one unit
        // higher, so half a unit tells the two fans apart.
        gun.owner.Child(muzzle);
        gun.setActive = true;
        play.Step();
        var byMuzzle = Bullets(play).ToLookup(bullet => bullet.owner.position.Y > gun.owner.position.Y + 0.5f);
        Assert.Equal([20, 10, 0, -10, -20], byMuzzle[false].Select(Climb));
        Assert.Equal([20, 10, 0, -10, -20], byMuzzle[true].Select(Climb));
        // The spread of speeds, one unit more for each next bullet, belongs to the gun's own fan;
        // the extra muzzle keeps to 10.
        Assert.Equal([10f, 11, 12, 13, 14], byMuzzle[false].Select(bullet => bullet.speed));
        Assert.All(byMuzzle[true], bullet => Assert.Equal(10, bullet.speed));
    }

    [Theory]
    [InlineData(14, true)]
    [InlineData(10, false)]
    public void NobodyIsHitWithinASecondOfTheShot(float distance, bool isHit)
    {
        var (play, gun) = Armed(new Enm_Weapon());
        using var _ = play;
        // Until the ship can be steered and hurt, unchanged health would prove nothing.
        play.StepUntil(() => play.ship.controlAbility == 1 && play.ship.invulTimer == 0);
        // Placed anew, since the camera may have moved on during the wait.
        gun.owner.position = play.middle + new Vector3(5, 3, 0);
        play.ship.owner.position = gun.owner.position - new Vector3(distance, 0, 0);
        int Health() => (int)play.ship.playerStats.currentHealth;
        int before = Health();
        gun.setActive = true;
        // Just short of a second: neither distance may have cost health yet. The next 60 frames
        // leave time for the farther ship to be hit, while the nearer one must stay unhurt.
        play.Step(57);
        Assert.Equal(before, Health());
        play.Step(60);
        Assert.Equal(isHit, Health() < before);
    }

    /// <summary>
    /// Blasts are 30 frames apart, so the 60 frames off the screen would have been enough for the
    /// other two. The slow bullets stay around to be counted.
    /// </summary>
    [Fact]
    public void ABurstWaitsWhileItIsOffTheScreen()
    {
        var (play, gun) = Armed(new Enm_Weapon { bulletBlasts = 3, timeBetweenBlasts = 0.5f, bulletSpeed = 1, soundInterval = 2, sndGrpShotSound = "Bang" });
        using var _ = play;
        int bangs = 0;
        Audio.listener = name => bangs += name == "Bang" ? 1 : 0;
        var place = gun.owner.position;
        gun.setActive = true;
        play.Step(5);
        Assert.Single(Bullets(play));
        gun.owner.position += new Vector3(0, 50, 0);
        play.Step(60);
        Assert.Single(Bullets(play));
        gun.owner.position = place;
        play.Step(29);
        Assert.Equal(2, Bullets(play).Length);
        // Long enough for three more blasts, yet the burst ends at its three. With a sound
        // interval of 2 they make two bangs.
        play.Step(90);
        Assert.Equal((3, 2), (Bullets(play).Length, bangs));
        // The listener is shared, so left in place it would go on counting for other tests.
        Audio.listener = null;
    }

    [Fact]
    public void TheSweepSilencesAndClears()
    {
        var (play, gun) = Armed(new Enm_Weapon());
        using var _ = play;
        gun.setActive = true;
        play.Step(2);
        stage.ExecKillBullets();
        // Switched on again at once, so the silence of the next three frames comes from the sweep
        // and not from a gun that is off.
        gun.setActive = true;
        play.Step(3);
        Assert.Empty(Bullets(play));
        play.Step(3);
        Assert.Single(Bullets(play));
    }

    [Fact]
    public void AShotComesNoFasterWhereTheRailRaces()
    {
        float OverTheScreen(float railSpeed)
        {
            var (play, gun) = Armed(new Enm_Weapon());
            using var _ = play;
            // Current factor and target are set together, or the rail could still be changing its
            // speed during the measurement.
            play.rail.camSpeedFactor = play.rail.ctCamSpeedFactorTarget = railSpeed;
            gun.setActive = true;
            play.Step(2);
            var bullet = Bullets(play).Single().owner;
            float from = bullet.position.X - play.middle.X;
            play.Step(30);
            // Way covered relative to the moving middle in half a second, doubled to units per
            // second: from 4 to -4.5 is 8.5, which gives 17.
            return (from - bullet.position.X + play.middle.X) * 2;
        }
        float steady = OverTheScreen(1.6f);
        Assert.InRange(steady, 16, 18);
        Assert.Equal(steady, OverTheScreen(3.4f), 0.2f);
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(0.1f, 6.3f)]
    public void BulletsGainSpeedAndBlinkBeforeTheyEnd(float acceleration, float speedAfterTenTicks)
    {
        var (play, gun) = Armed(new Enm_Weapon { acceleration = acceleration });
        using var _ = play;
        play.rail.ctStopCamera = true;
        gun.setActive = true;
        play.Step(1);
        var bullet = Bullets(play).Single();
        // At speed 10 it covers some 60 units in its life, so the bounds are widened to let time
        // end it and not the edge of the screen.
        bullet.screenBoundsCheck.despawnOffsetX = 100;
        play.Step(36);
        Assert.Equal(speedAfterTenTicks, bullet.speed, 0.1f);
        int hidden = 0;
        // Runs up to frame 358 after the shot. The bullet may be hidden only after frame 265, for
        // 30 to 60 frames in total, and is gone five frames after the loop.
        for (int frame = 37; frame < 358; frame++)
        {
            play.Step();
            if (bullet.goVisual!.active) continue;
            hidden++;
            Assert.True(frame > 265, $"Blinks in frame {frame}");
        }
        Assert.InRange(hidden, 30, 60);
        Assert.True(bullet.alive);
        play.Step(5);
        Assert.False(bullet.alive);
    }

    /// <summary>Past the hull of the one who fires it, to the ship.</summary>
    [Fact]
    public void AnAimedShotHits()
    {
        // At difficulty 1 a Gradship doesn't fire, as EverySecondOneFiresOnce checks.
        using var play = EnemyWorld.Quiet(difficulty: 2);
        play.FlyIn();
        play.Step(120);
        play.rail.ctStopCamera = true;
        int health = play.ship.playerStats.currentHealth;
        var group = play.LetOut(EnemyTemplates.Gradship, new(11, 5, 0), 2, new(4, 0, 0));
        play.StepUntil(() => play.ship.playerStats.currentHealth < health, 5);
        Assert.Equal(0, play.Count<Enm_ProjectileMove>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALaserWarnsThenFiresUnlessCancelled(bool isCancelled)
    {
        using var play = EnemyWorld.Quiet();
        var laser = Pool.Spawn(EnemyShotTemplates.Laser, play.middle).Get<Enm_Weapon_Laser>()!;
        // Without ActivateLaser before it, this call must do nothing.
        laser.ShootLaser();
        play.Step();
        Assert.False(laser.isActive);
        laser.ActivateLaser();
        laser.ShootLaser();
        play.Step(10);
        Assert.False(laser.beamIsActive);
        play.StepUntil(() => laser.beamIsActive, 0.2f);
        play.StepUntil(() => laser.rendRealBeam.owner.localScale.X > 5, 0.4f);
        if (isCancelled) laser.CancelBeam();
        play.Step(2);
        // A cancelled beam stops hurting within two frames, although it may take up to half a
        // second more to shrink to nothing.
        Assert.Equal(!isCancelled, laser.collRealBeam.enabled);
        play.StepUntil(() => !laser.isActive, isCancelled ? 0.5f : 1.5f);
        Assert.Equal(0, laser.rendRealBeam.owner.localScale.X);
    }

    /// <summary>
    /// The first start is broken off after 40 frames. If its countdown lived on, the beam would
    /// come too early after the second start, which must again take more than 60 frames.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALaserThatWasStoppedFiresAgainInItsTime(bool isSwitchedOff)
    {
        using var play = EnemyWorld.Quiet();
        var laser = Pool.Spawn(EnemyShotTemplates.Laser, play.middle).Get<Enm_Weapon_Laser>()!;
        laser.StartLaserPresetBoss03();
        play.Step(40);
        if (isSwitchedOff) laser.owner.active = false;
        else laser.CancelBeam();
        play.StepUntil(() => !laser.isActive, seconds: 0.5f);
        laser.owner.active = true;
        laser.StartLaserPresetBoss03();
        play.Step(60);
        Assert.False(laser.beamIsActive);
        play.StepUntil(() => laser.beamIsActive, seconds: 0.3f);
    }
}
