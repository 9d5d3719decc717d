namespace Shardwake;

public sealed partial class Shooting
{
    const int ShardVolleyEvery = 4;
    const float SweepReach = 4;

    /// <summary>The main weapons' pauses in ticks, and those of their gauge shots.</summary>
    public float[] idle = [1.7f, 4, 2.5f, 3.5f], idleGauge = [2, 2, 2, 2];
    public float idleHomingMissile = 12, idleTwinMissile = 14, idleGroundMissile = 14;
    public int groundMissileAmount = 3;

    /// <summary>Factor of the energy that a gauge volley costs.</summary>
    public float playerGaugeCost = 5;

    /// <summary>How fast the fans of the gauge shots swing.</summary>
    public float wpnGaugeSineCounterIncrease = 6;
    float wpnGaugeSineCounter, wpnGaugeSine;

    /// <summary>The default weapon's shards join in every fourth volley.</summary>
    int wpnShotCycle;

    [Needed] public IReadOnlyDictionary<Muzzle, SceneObject> muzzles = null!;

    int weapon => game.playerWpnType;
    bool isForceInFront => localForceLevel > 0 && pForce.myState == PlayerShip_Force.Front;

    /// <summary>Always in the plane of play. None while paused.</summary>
    public SceneObject? Shoot(Template template, Vector3 position, Quaternion rotation) =>
        isPaused ? null : Pool.Spawn(template, position with { Z = 0 }, rotation);

    void UseWeaponNormalMode()
    {
        playerGaugeModeActive = false;
        if (weapon is < 0 or > 3) return;
        FireVolley(Volleys.Normal[weapon], shardsFire: weapon != 0 || wpnShotCycle == 0);
        wpnIdleTimer = idle[weapon];
        if (weapon == 0) wpnShotCycle = (wpnShotCycle + 1) % ShardVolleyEvery;
    }

    void UseWeaponGaugeMode()
    {
        if (wpnBuildup < 1) return;
        if (game.playerCurrentEnergy <= 0)
        {
            UseWeaponNormalMode();
            return;
        }
        pShip.playerStats.AddEnergy(-playerGaugeCost * Clock.ticks);
        playerGaugeModeActive = true;
        game.achCheckPowerBarUsage = game.achCheckOrbsUsed = true;
        if (weapon is < 0 or > 3) return;

        game.rumblePresets.RumblePlayerChargeshot();
        FireVolley(Volleys.Gauge[weapon], shardsFire: true);
        wpnIdleTimer = idleGauge[weapon];

        wpnGaugeSineCounter = (wpnGaugeSineCounter + wpnGaugeSineCounterIncrease * Time.delta) % 360;
        wpnGaugeSine = SweepReach * MathF.Sin(wpnGaugeSineCounter);
    }

    void FireVolley(Volley volley, bool shardsFire)
    {
        Audio.Play(volley.sound, owner.position);
        if (!isForceInFront)
            foreach (var shot in volley.fromShip) FireShot(shot, muzzles[shot.muzzle], volley.template);
        else if (pForce.entActive[0])
            foreach (var shot in volley.fromFront) FireShot(shot, pForce.objForceShard[0], volley.template);
        FlashMain(isForceInFront);

        if (!shardsFire || pForce.myState == PlayerShip_Force.Change) return;
        var shots = pForce.isGathered ? volley.gathered : volley.spread;
        for (int i = 0; i < shots.Length; i++)
            if (pForce.entActive[i])
            {
                FireShot(shots[i], pForce.objForceShard[i], volley.shardTemplate ?? volley.template);
                if (!pForce.isGathered) FlashShard(i);
            }
        if (pForce.myState == PlayerShip_Force.Back && pForce.entActive[0]) FlashShard(0);
    }

    void FireShot(VolleyShot shot, SceneObject muzzle, Template template)
    {
        float climb = pShip.movement.Y;
        var at = muzzle.position;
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
        if (isPlayerTwo) return;
        int level = game.playerWpnLevelSecondary;
        switch (game.playerWpnTypeSecondary)
        {
            case 1:
                if (level >= 1) Launch(ShotTemplates.Homing, Muzzle.Homing1, 0);
                if (level >= 2) Launch(ShotTemplates.Homing, Muzzle.Homing2, 0);
                Rest(idleHomingMissile, level, Sounds.HomingMissile);
                break;
            case 2:
                if (level >= 1)
                {
                    Launch(ShotTemplates.Twin, Muzzle.TwinUp1, -90, 11);
                    Launch(ShotTemplates.Twin, Muzzle.TwinUp2, -90, 12);
                }
                if (level >= 2)
                {
                    Launch(ShotTemplates.Twin, Muzzle.TwinDown1, 90, 21);
                    Launch(ShotTemplates.Twin, Muzzle.TwinDown2, 90, 22);
                }
                Rest(idleTwinMissile, level, Sounds.TwinMissile);
                break;
            case 3:
                for (int i = 0; i < groundMissileAmount * level; i++) Launch(ShotTemplates.Ground, Muzzle.Ground, 0, i);
                Rest(idleGroundMissile, level, Sounds.GroundMissile);
                break;
        }
    }

    void Launch(Template template, Muzzle muzzle, float tilt, int serialNumber = 0)
    {
        if (Shoot(template, muzzles[muzzle].position, Turn.Euler(tilt, 90, 0))?.Get<Projectile>() is { } missile)
            missile.serialNumber = serialNumber;
    }

    void Rest(float pause, int level, string sound)
    {
        wpnSecondaryIdleTimer = pause;
        if (level > 0) Audio.Play(sound, owner.position);
    }
}
