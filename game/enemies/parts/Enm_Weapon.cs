namespace Shardwake;

/// <summary>
/// A gun. Asked by <see cref="setActive"/>, it fires a burst of blasts, each a fan of bullets, as long as it is on the
/// screen.
/// </summary>
public sealed class Enm_Weapon : Component
{
    /// <summary>Seconds that a shot takes to the ship at least: near it, it flies slower, and from too near it isn't fired.</summary>
    const float LeastFlight = 1, SlowestShare = 0.8f, HalfShip = 1, ArmsLength = 3;

    /// <summary>Starts a burst, also over a running one; clears itself.</summary>
    public bool setActive;
    public bool autoActivateOnSpawn;

    /// <summary>For trials: one burst follows the other.</summary>
    public bool DEBUGSetConstantActivity;

    [Needed] public Template projectile = null!;
    public int bulletBlasts = 1, bulletsPerBlast = 1;

    /// <summary>Seconds.</summary>
    public float timeBetweenBlasts = 0.3f;

    /// <summary>Degrees from the first bullet of a blast to the last.</summary>
    public float spreadAngle;
    public bool aimAtPlayer;

    /// <summary>Each bullet somewhere in the fan; it wins over aiming.</summary>
    public bool randomizeDirection;

    /// <summary>Units a second; a random part, and a part for each place in the fan, come on top.</summary>
    public float bulletSpeed = 10, bulletSpeedRandomRange, distributeSpeedFactor;

    /// <summary>Other than 0: bullets start slowly.</summary>
    public float acceleration;

    /// <summary>More muzzles, which fire along.</summary>
    public SceneObject[] subPositions = [];

    public string sndGrpShotSound = Sounds.EnemyShot;

    /// <summary>Above 1 only every so many blasts are heard.</summary>
    public int soundInterval;

    /// <summary>The last bullet from the main muzzle.</summary>
    public Enm_ProjectileMove? projectileMove { get; private set; }

    ScreenBoundsCheck screenBoundsCheck = null!;
    int blastsLeft, soundCounter;
    float timer;

    protected override void OnCreated()
    {
        if (owner.Get<ScreenBoundsCheck>() == null) owner.Add(new ScreenBoundsCheck());
        screenBoundsCheck = owner.Get<ScreenBoundsCheck>()!;
        setActive |= autoActivateOnSpawn;
    }

    protected override void OnFrame()
    {
        if (Time.delta == 0) return;
        if (setActive) (setActive, blastsLeft, timer) = (false, bulletBlasts, 0);
        if (DEBUGSetConstantActivity && blastsLeft < 1) blastsLeft = bulletBlasts;
        if (blastsLeft < 1 || !screenBoundsCheck.enmInside || stage.killBullets) return;
        timer = Math.Max(0, timer - Time.delta);
        if (timer > 0) return;
        float speed = FairSpeed();
        if (speed >= bulletSpeed * SlowestShare) Blast(speed);
        timer = timeBetweenBlasts;
        blastsLeft--;
    }

    /// <summary>At this speed a shot can be seen coming. Only bosses are fought at arm's length.</summary>
    float FairSpeed()
    {
        if (stage.isBossStage || view.linkedPlayerShip is not { alive: true } ship) return bulletSpeed;
        var way = owner.position - ship.position;
        float distance = way.Length();
        if (distance < ArmsLength) return 0;
        if (acceleration != 0) return bulletSpeed;
        var rail = view.entCenterHandler!;
        var carried = rail.movementDirection * rail.camScrollSpeed - Enm_ProjectileMove.Drift();
        float approach = MathF.Max(0, Vector3.Dot(carried, way / distance));
        return MathF.Min(bulletSpeed, (distance - HalfShip) / LeastFlight - approach);
    }

    void Blast(float speed)
    {
        PlaySfx();
        Pool.Spawn(EffectTemplates.EnemyMuzzleFlash, owner.position, Quaternion.Identity, owner);
        for (int i = 0; i < bulletsPerBlast; i++)
        {
            float tilt = bulletsPerBlast == 1 ? 0 : spreadAngle * ((float)i / (bulletsPerBlast - 1) - 0.5f);
            projectileMove = Launch(owner.position, tilt, speed + distributeSpeedFactor * i);
            foreach (var muzzle in subPositions) Launch(muzzle.position, tilt, speed);
        }
    }

    Enm_ProjectileMove Launch(Vector3 from, float tilt, float speed)
    {
        var bullet = Pool.Spawn(projectile, from);
        if (!randomizeDirection && aimAtPlayer) Aim(bullet);
        else bullet.eulerAngles = owner.eulerAngles + new Vector3(randomizeDirection ? Rng.Range(-0.5f, 0.5f) * spreadAngle : tilt, 0, 0);
        var move = bullet.Get<Enm_ProjectileMove>()!;
        move.speed = speed + Rng.Range(0, bulletSpeedRandomRange);
        if (acceleration != 0) move.acceleration = acceleration;
        return move;
    }

    static void Aim(SceneObject bullet)
    {
        if (view.linkedPlayerShip is { alive: true } ship) bullet.LookAt(ship.position);
    }

    public void PlaySfx()
    {
        soundCounter = Math.Max(0, soundCounter - 1);
        if (soundCounter > 0) return;
        Audio.Play(sndGrpShotSound, owner.position);
        soundCounter = soundInterval;
    }
}
