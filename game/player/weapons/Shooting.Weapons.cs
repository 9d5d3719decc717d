/*
 * Turns the weapon tables into shots. The normal and gauge modes choose a volley of the current
 * main weapon, and FireVolley picks its shots by where the shards stand. FireShot works out place
 * and heading for each, and Shoot spawns it. Missiles skip the volley and go from their muzzles
 * straight to Shoot. Each way of firing sets its idle timer to the weapon's pause.
 */
namespace Shardwake;

public sealed partial class Shooting
{
    const float SweepReach = 4;

    /// <summary>Factor of the energy that a gauge volley costs.</summary>
    public float playerGaugeCost = 5;

    /// <summary>How fast the fans of the gauge shots swing.</summary>
    public float wpnGaugeSineCounterIncrease = 6;
    float wpnGaugeSineCounter, wpnGaugeSine;

    /// <summary>Volleys since the shards last joined in, for weapons where they sometimes don't.</summary>
    int wpnShotCycle;

    /// <summary>What the muzzles sit on.</summary>
    [Needed] public SceneObject mount = null!;
    readonly Dictionary<Muzzle, SceneObject> muzzles = [];

    bool isForceInFront => localForceLevel > 0 && pForce.myState == PlayerShip_Force.Front;

    /// <summary>Always in the plane of play. None while paused.</summary>
    public SceneObject? Shoot(Template template, Vector3 position, Quaternion rotation) =>
        isPaused ? null : Pool.Spawn(template, position with { Z = 0 }, rotation);

    void UseWeaponNormalMode()
    {
        playerGaugeModeActive = false;
        var weapon = MainWeapons.current;
        // With a value of 4 the count runs 0, 1, 2, 3 and the shards join at 0, so in the first
        // volley and then the fifth. With 1 the remainder is 0 whatever the count, and they join
        // each time.
        FireVolley(weapon.volley, shardsFire: wpnShotCycle % weapon.shardsFireEvery == 0);
        wpnIdleTimer = weapon.pause;
        if (weapon.shardsFireEvery > 1) wpnShotCycle = (wpnShotCycle + 1) % weapon.shardsFireEvery;
    }

    void UseWeaponGaugeMode()
    {
        if (wpnBuildup < 1) return;
        // A full build-up with no energy left still fires, but as a normal volley. Anything above
        // 0 is enough for a gauge volley, even if it costs more.
        if (game.playerCurrentEnergy <= 0)
        {
            UseWeaponNormalMode();
            return;
        }
        pShip.playerStats.AddEnergy(-playerGaugeCost * Clock.ticks);
        playerGaugeModeActive = true;
        game.achCheckPowerBarUsage = game.achCheckOrbsUsed = true;

        var weapon = MainWeapons.current;
        game.rumblePresets.RumblePlayerChargeshot();
        FireVolley(weapon.chargedVolley, shardsFire: true);
        wpnIdleTimer = weapon.chargedPause;

        wpnGaugeSineCounter = (wpnGaugeSineCounter + wpnGaugeSineCounterIncrease * Time.delta) % 360;
        // Stays between -4 and 4. It is set after the volley has left, so each volley uses the
        // value from the one before.
        wpnGaugeSine = SweepReach * MathF.Sin(wpnGaugeSineCounter);
    }

    /// <summary>A muzzle moves with the ship from its first shot on.</summary>
    public SceneObject MuzzleAt(Muzzle muzzle)
    {
        // Without this lookup each shot would hang one more object on the mount.
        if (muzzles.TryGetValue(muzzle, out var point)) return point;
        muzzles[muzzle] = point = new SceneObject("Muzzle")
        {
            localPosition = new Vector3(muzzle.x, muzzle.y, 0),
            localEulerAngles = new Vector3(muzzle.tilt, 90, 0),
        };
        mount.Child(point);
        return point;
    }

    void FireVolley(Volley volley, bool shardsFire)
    {
        Audio.Play(volley.sound, owner.position);
        if (!isForceInFront)
            foreach (var shot in volley.fromShip) FireShot(shot, MuzzleAt(shot.muzzle), volley.template);
        else if (pForce.entActive[0])
            foreach (var shot in volley.fromFront) FireShot(shot, pForce.objForceShard[0], volley.template);
        FlashMain(isForceInFront);

        // While the shards are in the Change state they sit out, though the main shots above have
        // already left.
        if (!shardsFire || pForce.myState == PlayerShip_Force.Change) return;
        var shots = pForce.isGathered ? volley.gathered : volley.spread;
        for (int i = 0; i < shots.Length; i++)
            if (pForce.entActive[i])
            {
                FireShot(shots[i], pForce.objForceShard[i], volley.shardTemplate ?? volley.template);
                if (!pForce.isGathered) FlashShard(i);
            }
        // Gathered shards get one flash instead of one each. In front, FlashMain has already lit
        // that shard, so this is only for the back.
        if (pForce.myState == PlayerShip_Force.Back && pForce.entActive[0]) FlashShard(0);
    }

    void FireShot(VolleyShot shot, SceneObject muzzle, Template template)
    {
        float climb = pShip.movement.Y;
        var at = muzzle.position;
        // The swing turns this point around the muzzle and moves only the start: at 90 degrees it
        // lies straight above or below, just as far away. The heading is worked out separately.
        var tip = at + new Vector3(shot.reach * muzzle.localScale.X, 0, 0);
        var swing = new Vector3(0, 0, shot.swing.At(wpnGaugeSine, climb));
        var aim = muzzle.eulerAngles;
        var heading = shot.heading switch
        {
            Heading.Level => Turn.Euler(aim.X, aim.Y, 0),
            Heading.Tilted => Turn.Euler(shot.tilt.At(wpnGaugeSine, climb), aim.Y, 0),
            _ => muzzle.rotation,
        };
        Shoot(template, Lib.RotatePointAroundPivot(tip, at, swing), heading);
    }

    void UseSecondaryWeapon()
    {
        if (isPlayerTwo || Missiles.current is not { } missile) return;
        int level = game.playerWpnLevelSecondary;
        // The index runs on through both levels: ground missiles at level 2 get places 0 to 5. The
        // place is set once Shoot has returned, and skipped when a pause made it return null.
        foreach (var (i, muzzle) in missile.muzzles.Take(level).SelectMany(added => added).Index())
            Shoot(missile.template, MuzzleAt(muzzle).position, Turn.Euler(muzzle.tilt, 90, 0))?.Get<Projectile>()!.place = i;
        wpnSecondaryIdleTimer = missile.pause;
        // At level 0 nothing was fired, so there is no sound, but the timer is set all the same.
        if (level > 0) Audio.Play(missile.sound, owner.position);
    }
}
