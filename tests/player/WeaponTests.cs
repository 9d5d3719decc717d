/*
 * Checks the ship's weapons: which shots leave in which direction for each weapon, shard count and
 * force position, when the fire, gauge and pause keys may release them, and how crescents and
 * missiles fly on. InFlight sets the weapon and full energy, flies in and moves the force to its
 * place; Shots then finds the shots by their tag among the world's roots, and Headings turns their
 * directions into sorted text to compare. Target is put on an object to learn whether a shot has
 * hit it.
 */
namespace Shardwake.Tests;

public class WeaponTests
{
    /// <summary>
    /// Values of forcePosition, which starts at Front and goes down by one with each ForceLeft.
    /// </summary>
    const int Back = 0, MiddleFront = 2, Front = 3;

    static GameWorld InFlight(int weapon = 0, int shards = 0, int position = Front)
    {
        var play = new GameWorld();
        (play.game.playerWpnType, play.game.playerForceLevel, play.game.playerCurrentEnergy) = (weapon, shards, 100);
        play.FlyIn();
        var force = play.ship.owner.Get<PlayerShip_Force>()!;
        while (force.forcePosition > position) play.Press(Actions.ForceLeft);
        // Gives the shards time to reach their new place, since their shots leave from there.
        play.Step(30);
        return play;
    }

    /// <summary>
    /// Looks through the roots anew on each call, so a later call also sees shots that have been
    /// fired or have ended since.
    /// </summary>
    static SceneObject[] Shots(GameWorld play) => [.. play.world.roots.Where(o => o.tag == Tags.PlayerShot)];

    /// <summary>The ways of all shots in degrees: 0 is ahead, 90 up.</summary>
    static string Headings(GameWorld play) => string.Join(" ", Shots(play)
        .Select(s => MathF.Round(MathF.Atan2(s.forward.Y, s.forward.X) * 180 / MathF.PI, 1))
        .Select(a => a <= -179.95f ? 180 : a).Order().Select(a => FormattableString.Invariant($"{a + 0f:0.#}").Replace("-0", "0")));

    /// <summary>
    /// The ship's own shots keep their headings and each shard adds one. With weapon 1 and three
    /// shards that makes 2 + 3 = 5 shots. Back turns only the shards round: the 10 degrees of
    /// weapon 2 become 180 - 10 = 170.
    /// </summary>
    [Theory]
    [InlineData(0, 0, Front, "0")]
    [InlineData(1, 0, Front, "0 0")]
    [InlineData(2, 0, Front, "-4 -1 1 4")]
    [InlineData(3, 0, Front, "0")]
    [InlineData(0, 4, Front, "-0.6 -0.3 0 0.3 0.6")]
    [InlineData(1, 3, Front, "0 0 0 0 0")]
    [InlineData(2, 4, Front, "-12 -10 -4 -2 2 4 10 12")]
    [InlineData(3, 4, Front, "-22.5 0 0 0 22.5")]
    [InlineData(0, 2, Back, "-179.4 0 179.4")]
    [InlineData(1, 4, Back, "0 0 180 180 180 180")]
    [InlineData(2, 2, Back, "-170 -4 -1 1 4 170")]
    [InlineData(3, 4, Back, "-157.5 0 157.5 180 180")]
    [InlineData(0, 4, MiddleFront, "-0.3 -0.3 0 0.3 0.3")]
    [InlineData(3, 2, MiddleFront, "-45 0 45")]
    public void VolleysByWeaponAndForce(int weapon, int shards, int position, string headings)
    {
        using var play = InFlight(weapon, shards, position);
        play.Hold(Actions.Fire);
        play.Step();
        // Headings also strips the minus from values between -1 and 0, so the expected text must
        // lose it as well: -0.6 reads 0.6 on both sides, and the sorted order still shows which
        // side it was. Shots straight back read 180, never -180.
        Assert.Equal(headings.Replace("-0", "0"), Headings(play));
    }

    [Theory]
    [InlineData(0, 4, "-2.5 -2.5 0 2.5 2.5")]
    [InlineData(1, 0, "0 0")]
    [InlineData(2, 1, "0 0 0 0 0 0 0")]
    [InlineData(3, 4, "-22.5 0 0 0 22.5")]
    public void GaugeVolleysFollowAFullCharge(int weapon, int shards, string headings)
    {
        using var play = InFlight(weapon, shards);
        play.Hold(Actions.GaugeShot);
        // Waits for the charge to fill; the first volley must come within 0.7 seconds.
        play.StepUntil(() => Shots(play).Length > 0, seconds: 0.7f);
        Assert.Equal(headings, Headings(play));
        Assert.All(Shots(play), shot => Assert.True(shot.Get<BulletStats>()!.isChargeShot));
        // Charging up is free: when the first volley leaves, only one frame's share of the drain
        // of 5 * vadTimeFac a second is gone.
        Assert.Equal(100 - 5 * Lib.vadTimeFac / 60, play.game.playerCurrentEnergy, 0.01f);
        play.Step();
        // While the gauge fires, the ship flies at half speed.
        Assert.Equal(11.25f / 2, Steered(play), 0.1f);
    }

    static float Steered(GameWorld play)
    {
        // The key stays held after the return, so this belongs at the end of a test.
        play.Hold(Actions.Up);
        play.Step(2);
        return play.ship.movement.Y;
    }

    [Fact]
    public void AnEmptyGaugeFiresNormalShots()
    {
        using var play = InFlight();
        // Set after InFlight, which fills the energy to 100.
        play.game.playerCurrentEnergy = 0;
        play.Hold(Actions.GaugeShot);
        play.StepUntil(() => Shots(play).Length > 0, seconds: 0.7f);
        Assert.False(Shots(play)[0].Get<BulletStats>()!.isChargeShot);
        Assert.False(play.ship.shootingScript.playerGaugeModeActive);
    }

    [Fact]
    public void WhoEndsAPauseWithTheFireButtonHasNotFired()
    {
        using var play = InFlight();
        play.StepUntil(() => play.ui.pauseManager.isAllowed);
        play.Press(Actions.Pause);
        // Both keys go down in the pause: Confirm ends it, and Fire is still held when play goes
        // on, which must not count as a shot for the first 10 frames.
        play.Hold(Actions.Fire);
        play.Hold(Actions.Confirm);
        play.Step(10);
        Assert.Equal((false, true), (play.ui.pauseManager.isActive, play.game.statNoWeaponUsed));
        // who holds it on means it
        play.Step(30);
        Assert.False(play.game.statNoWeaponUsed);
    }

    [Fact]
    public void AClickThatEndsAPauseNeitherFiresNorSteers()
    {
        using var play = InFlight();
        play.StepUntil(() => play.ui.pauseManager.isAllowed);
        play.Press(Actions.Pause);
        // The button is down before the pause ends, so it belongs to the click on the menu. Only
        // after a frame without it does holding it fire again.
        Input.pointerHeld = true;
        play.ui.pauseManager.DoUnpause();
        play.Step(10);
        Assert.Equal((true, 0), (play.game.statNoWeaponUsed, play.ship.movement.X));
        Input.pointerHeld = false;
        play.Step();
        Input.pointerHeld = true;
        play.Step(2);
        Assert.False(play.game.statNoWeaponUsed);
    }

    /// <summary>Also when the muzzles have left the picture themselves.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhoHasNotComeInYetIsNotHitFromTheEdge(int weapon)
    {
        using var play = InFlight(weapon, shards: 4);
        play.Hold(Actions.Right);
        // Brings the ship to the right border, where the shots start closest to the enemy.
        play.Step(120);
        play.Hold(Actions.Fire);
        var hit = new Target();
        var enemy = play.Add("Enemy", default, new BoxCollider(2, 6, 2), hit);
        enemy.layer = Layers.EnemyEnts;
        for (int frame = 0; frame < 60; frame++)
        {
            // Put back each frame because the field moves on. The box is 2 wide, so its near side
            // stays 3 beyond the border.
            enemy.position = play.ship.owner.position with { X = view.BorderRight + 4 };
            play.Step();
        }
        // The first value proves that shots were fired, so a strength of 0 means that none of them
        // hit.
        Assert.Equal((false, 0), (play.game.statNoWeaponUsed, hit.strength));
    }

    [Fact]
    public void OneButtonFiresWhenTappedAndChargesWhenHeld()
    {
        using var play = InFlight();
        // and none at all, if the player likes
        play.game.autoFireActivated = true;
        play.StepUntil(() => Shots(play).Length > 0, seconds: 0.1f);
        play.game.autoFireActivated = false;
        // The shots of one part must be gone before the next begins, or they would be counted
        // there.
        play.StepUntil(() => Shots(play).Length == 0);
        play.ship.shootingScript.shootingMode = ShootingMode.TapHold;
        // The same key does both: a tap gives 2 or 3 normal shots within half a second, and
        // holding it gives a charged one within 1.1 seconds.
        play.Press(Actions.GaugeShot);
        play.Step(30);
        Assert.InRange(Shots(play).Length, 2, 3);
        play.StepUntil(() => Shots(play).Length == 0);
        play.Hold(Actions.GaugeShot);
        play.StepUntil(() => Shots(play).Any(s => s.Get<BulletStats>()!.isChargeShot), seconds: 1.1f);
    }

    /// <summary>
    /// Type 2 fires two missiles per level and type 3 three. Level 0 fires none, even with a type
    /// set.
    /// </summary>
    [Theory]
    [InlineData(1, 2, 2)]
    [InlineData(2, 1, 2)]
    [InlineData(2, 2, 4)]
    [InlineData(3, 2, 6)]
    [InlineData(3, 0, 0)]
    public void SubWeaponsJoinIn(int type, int level, int missiles)
    {
        using var play = InFlight();
        (play.game.playerWpnTypeSecondary, play.game.playerWpnLevelSecondary) = (type, level);
        play.Hold(Actions.Fire);
        play.Step();
        // One more for the shot of the main weapon.
        Assert.Equal(missiles + 1, Shots(play).Length);
        Assert.True(play.ship.shootingScript.wpnSecondaryIdleTimer > 10);
    }

    [Fact]
    public void EveryShotEndsSomewhere()
    {
        for (int weapon = 0; weapon < MainWeapons.All.Length; weapon++)
        {
            // With the shards at the back and the ship at the left, shots fly both ways, so each
            // weapon must end them ahead as well as behind.
            using var play = InFlight(weapon, 4, Back);
            play.Hold(Actions.Left);
            play.Step(60);
            play.Hold(Actions.Fire);
            play.Step(120);
            play.Release(Actions.Fire);
            play.StepUntil(() => Shots(play).Length == 0, seconds: 8);
        }
    }

    /// <summary>Headings are degrees up from ahead.</summary>
    [Theory]
    [InlineData(-45, -3, 45)]
    [InlineData(45, 3, -45)]
    [InlineData(-45, null, 45)]
    [InlineData(45, null, -45)]
    public void CrescentsTurnBackIntoTheField(int heading, int? wallAt, int after)
    {
        using var play = InFlight();
        var from = play.ship.owner.position + new Vector3(12, 0, 0);
        // The wall is 2 high, so its near side is 2 from the start. Without a wall the field's own
        // border turns the shot, which is farther away and takes 26 frames instead of 12.
        if (wallAt is { } y) play.Add("Wall", from + new Vector3(0, y, 0), new BoxCollider(60, 2, 4)).layer = Layers.Scenery;
        // A positive pitch points down, so the heading goes in with its sign turned.
        var shot = Pool.Spawn(ShotTemplates.ReboundSmall, from, Turn.Euler(-heading, 90, 0));
        play.Step(wallAt == null ? 26 : 12);
        Assert.Equal(after, MathF.Atan2(shot.forward.Y, shot.forward.X) * 180 / MathF.PI, 1f);
    }

    /// <summary>
    /// Scenery throws the shot back up, from -40 to 40 degrees; on an enemy it ends, for which null
    /// stands.
    /// </summary>
    [Theory]
    [InlineData(Layers.Scenery, 40)]
    [InlineData(Layers.EnemyEnts, null)]
    public void ChargedCrescentsSpringOffScenery(int layer, int? heading)
    {
        using var play = InFlight();
        var from = play.ship.owner.position + new Vector3(4, 0, 0);
        play.Add("Floor", from + new Vector3(0, -3, 0), new BoxCollider(60, 2, 4)).layer = layer;
        var shot = Pool.Spawn(ShotTemplates.ReboundGauge, from, Turn.Euler(40, 90, 0));
        play.Step(12);
        Assert.Equal(heading, shot.alive ? (int)MathF.Round(MathF.Atan2(shot.forward.Y, shot.forward.X) * 180 / MathF.PI) : null);
    }

    [Theory]
    [InlineData(1, 9)]
    [InlineData(2, 9)]
    [InlineData(2, -4)]
    public void MissilesFindTheirWay(int type, float ahead)
    {
        using var play = InFlight();
        play.Hold(Actions.Right);
        // Flying right first leaves more of the field behind the ship, where the row with -4 puts
        // its enemy.
        play.Step(30);
        play.Release(Actions.Right);
        var enemy = play.Add("Enemy", play.ship.owner.position + new Vector3(ahead, 5, 0), new BoxCollider(2, 2, 2));
        (enemy.tag, enemy.layer) = (Tags.Enemy, Layers.EnemyEnts);
        (play.game.playerWpnTypeSecondary, play.game.playerWpnLevelSecondary) = (type, 1);
        var hit = new Target();
        enemy.Add(hit);
        play.Hold(Actions.Fire);
        // One frame of fire gives a single volley. The main shot flies straight ahead, and the
        // enemy's box begins 4 above the ship, so only a missile that turns can reach it.
        play.Step();
        play.Release(Actions.Fire);
        play.StepUntil(() => hit.strength > 0, seconds: 2);
    }

    /// <summary>Remembers what hit it last.</summary>
    sealed class Target : Component
    {
        public float strength;

        /// <summary>
        /// A contact with something that is no shot sets the strength back to 0, so a value above 0
        /// means that the last hit came from a shot.
        /// </summary>
        protected override void OnContactEntered(Contact contact) => strength = contact.obj.Get<BulletStats>()?.strength ?? 0;
    }
}
