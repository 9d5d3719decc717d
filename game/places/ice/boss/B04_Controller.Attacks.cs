using System.Collections;

namespace Shardwake;

/// <summary>What each pair of segments does, and what follows it while the wheel whirls.</summary>
public sealed partial class B04_Controller
{
    enum Weapon { Ball, Rebound, Lasers }

    const float RailInterval = 20, LaserInterval = 8, BallDelay = 12, PairPause = 1.2f, LaserPause = 0.5f, SalvoPause = 18;
    const int PairsInVolley = 6, LasersInSalvo = 7, Salvos = 3;

    /// <summary>Places seen from the middle of the screen.</summary>
    public Vector3 spawnPosMain = new(1.6f, 0, 0), railPlace = new(19, 8.2f, 0), fballPlace = new(12, 7, 0);

    /// <summary>Volleys of an attack, and the pause after each.</summary>
    public float reboundShots = Difficulty.Pick(2, 3, 5), reboundInterval = 7;

    /// <summary>The ship has to come first.</summary>
    float railTimer = 14;
    float shotTimer;
    int shots, rounds;
    bool railFromAbove;

    Weapon weapon => (Weapon)(attacker % 3);

    static Vector3 rail => entCenter.position;
    static Vector3 Mirror(Vector3 place, bool isUpper) => rail + (isUpper ? place : place with { Y = -place.Y });

    // ---- while it whirls ----

    /// <summary>After a ball, and at first: arcs from below and from above, in turn.</summary>
    void FireRailGuns()
    {
        if (weapon != Weapon.Ball || !Clock.CountDown(ref railTimer)) return;
        var gun = Pool.Spawn(EngineZeroTemplates.RailGun, Mirror(railPlace, railFromAbove));
        gun.Get<B04_RailGun>()!.isUpperVariant = railFromAbove;
        railFromAbove = !railFromAbove;
        railTimer = RailInterval * Difficulty.Pick(2, 1.5f, 1.2f);
    }

    /// <summary>Both, but between the long arcs of medium and hard only the one on whose side the next will grow.</summary>
    void FireSubGuns()
    {
        foreach (var (i, gun) in subGuns.Index()) gun.setActive = weapon != Weapon.Ball || Difficulty.isEasy || i == (railFromAbove ? 0 : 1);
    }

    /// <summary>After rebounds pairs of fire balls, after lasers pairs of lasers.</summary>
    void FireAtFullSpeed()
    {
        if (weapon == Weapon.Ball || !Clock.CountDown(ref shotTimer)) return;
        foreach (bool isUpper in (ReadOnlySpan<bool>)[true, false])
        {
            var mouth = Mirror(fballPlace, isUpper);
            if (weapon == Weapon.Rebound)
                Pool.Spawn(EnemyShotTemplates.BigBullet, mouth, Turn.Euler(0, 270, 0)).Add(new B04_FBall { isUpperVariant = isUpper });
            else
                FireLaser(mouth, mouth + new Vector3(-250, isUpper ? -100 : 100, 0) * Lib.vadDistFac);
        }
        Sound(weapon == Weapon.Rebound ? Sounds.FireBall : Sounds.LaserCharge);
        var (least, most) = Difficulty.Pick((2.5f, 3f), (1.5f, 2f), (0.8f, 1f));
        shotTimer = weapon == Weapon.Rebound ? Rng.Range(least, most) : LaserInterval;
    }

    static void FireLaser(Vector3 from, Vector3 by) => Pool.Spawn(EngineZeroTemplates.TwoStepLaser, from).Get<B04_TwoStepLaser>()!.intermediatePos = by;

    // ---- while its gates are open ----

    void BeginAttack() => (shots, rounds, shotTimer) = (0, 0, BallDelay);

    void Attack()
    {
        if (!Clock.CountDown(ref shotTimer)) return;
        switch (weapon)
        {
            case Weapon.Ball when rounds == 0:
                Pool.Spawn(EngineZeroTemplates.EnergyBall, rail + spawnPosMain).Get<B04_EnergyBall>()!.bossController = this;
                rounds = 1;
                break;
            case Weapon.Rebound when rounds < reboundShots:
                FireRebounds();
                break;
            case Weapon.Lasers when rounds < Salvos:
                if (shots == 0) Sound(Sounds.LaserCharge);
                FireLaser(rail + spawnPosMain, rail + new Vector3(-0.5f - 0.4f * MathF.Abs(shots - 3), (shots - 3) * 2.4f, 0));
                Pause(LaserPause, LasersInSalvo, SalvoPause);
                break;
        }
    }

    /// <summary>Mirrored pairs; the fan opens from volley to volley.</summary>
    void FireRebounds()
    {
        float tilt = Mathfx.Sinerp(55, 70, (rounds + 1) / reboundShots);
        if (shots == 0) Sound(Sounds.Whip);
        game.rumblePresets.RumbleB04Rebound();
        foreach (int side in (ReadOnlySpan<int>)[1, -1])
        {
            var shot = Pool.Spawn(EnemyShotTemplates.Bullet, rail + spawnPosMain, Turn.Euler(tilt * side, 270, 0)).Add(new B04_Rebound());
            (shot.Get<Enm_ProjectileMove>()!.speed, shot.Get<Enm_ProjectileMove>()!.maxLifetime) = (12, 200);
        }
        Pause(PairPause, PairsInVolley, reboundInterval);
    }

    void Pause(float between, int amount, float after)
    {
        shotTimer = between;
        if (++shots < amount) return;
        (shots, shotTimer) = (0, after);
        rounds++;
    }

    // ---- the end ----

    /// <summary>The empty wheel whirls faster than ever into the white, and stops dead. Only then its hub bursts.</summary>
    protected override void OnBeaten()
    {
        foreach (var gate in gates) gate.execOpen = true;
        foreach (var collider in owner.All<Collider>()) collider.enabled = false;
        foreach (var gun in subGuns) gun.setActive = false;
        game.SVG_CountEnemiesKilled++; // wheel and hub are two
        StartRoutine(KillPhase());
    }

    IEnumerator KillPhase()
    {
        yield return null;
        for (prog = 0; bossEndRoutine is { routineFinished: false };)
        {
            Clock.Advance(ref prog, 0.004f);
            currentRotateSpeed = Mathfx.Sinerp(0, 180, prog);
            Spin();
            yield return null;
        }
        for (prog = 0; !Clock.Advance(ref prog, 0.025f);)
        {
            currentRotateSpeed = Mathfx.Berp(180, 0, prog);
            Spin();
            yield return null;
        }
        currentRotateSpeed = 0;
        Sound(Sounds.Clang);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        yield return Wait.Seconds(8 / Lib.vadTimeFac);
        foreach (var tube in bgTubes) tube.bgSpeed = 0;
        goWheelCenter.Find("Hub")!.Get<B04_WheelCenter>()!.Burst();
    }
}
