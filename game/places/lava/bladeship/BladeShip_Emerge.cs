/*
 * Flies the Dagger through four states in a fixed order, one method a frame, picked by state. The
 * legs share prog, startPos and endPos, so each change of state must set those that the next leg
 * reads. Surfacing lasts until Launch has counted its waves and set diveIn; ducking and leaping
 * last until prog is full. Swing then moves by speed instead of by path, and calls Run once it
 * turns right. Splash works beside them while the hull is low over the lava.
 */
namespace Shardwake;

/// <summary>
/// It rises out of the lava under the ship and lets waves of missiles go, from high to low. Then it dives, leaps to the
/// middle of the screen, swings back, and is off to the right with its tail guns firing.
/// </summary>
public sealed class BladeShip_Emerge : BladeShip
{
    enum State { Surfacing, Ducking, Leaping, Swinging }

    const int Waves = 6;
    const float TopTarget = 800, LowestTarget = 200, TopSpin = 15, TopSpeed = 120, Nose = 625;

    /// <summary>From so far on its way down the lava boils where it will leap out, a second later.</summary>
    const float LeapsSoon = 0.7f;

    [Needed] public Enm_Weapon[] wpnTailGun = null!;
    [Needed] public Template transBladeShipMissilePrefab = null!, transLavaSplatterFxPrefab = null!, transLavaRipplePrefab = null!;
    [Needed] public SceneObject transMissileSpawnPos = null!;
    /// <summary>
    /// Without it there are neither splashes nor ripples; the flight is the same.
    /// </summary>
    public SceneObject? goLavaWave;

    /// <summary>It will come back to the left, and then go.</summary>
    public bool isSwinging => state == State.Swinging;

    State state;
    Vector3 startPos, endPos;
    float lifetime, prog, timer = 8, timerTailgun = 4, timerFxLava, rippleTimer, floatValue, floatIntensity = 55, missileTargetY = TopTarget;
    float rollRotation, endRoll, sinProg = -90, bSpeed;
    int missileRounds;
    bool diveIn, isRunning;

    static float tailgunTime => Difficulty.Pick(2.35f, 2, 1.65f);

    protected override void OnStarted()
    {
        (startPos, endPos) = (At(-700, -750), At(0, -380));
        place = startPos;
        (body.tilt, body.exhaustLength) = (337.5f, 0.5f);
        body.Hold(open: true);
        Sound(Sounds.LavaPlunge);
    }

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) owner.active = false;
        lifetime += Clock.ticks;
        switch (state)
        {
            case State.Surfacing: Surface(); break;
            case State.Ducking: Duck(); break;
            case State.Leaping: Leap(); break;
            case State.Swinging: Swing(); break;
        }
        // Surfacing ends at -380 and bobs by about 26, so it stays below -350 and the lava keeps
        // boiling; the leap soon rises out of it.
        if (state != State.Swinging && place.Y < At(0, -350).Y && goLavaWave is { } lava) Splash(lava.position.Y + 5 * Lib.vadDistFac);
    }

    void Surface()
    {
        place = Mathfx.Sinerp(startPos, endPos, prog);
        // It ends at 360, not 0, to take the short way from 337.5, and so joins the 0 at which
        // Duck begins.
        body.tilt = Mathfx.Sinerp(337.5f, 360, prog);
        body.roll = Mathfx.Sinerp(540, 0, prog);
        if (prog > 0.6f) SayOnce(TppMessage.TPP_MSG_BLADESHIP_EMERGE);

        // Summing a cosine gives a sine of 30 ticks: at first 55 * 0.1 * 30 / tau, about 26
        // written units up and down. The path above sets place afresh each frame, so floatValue is
        // the whole offset and doesn't pile up.
        floatValue += floatIntensity * 0.1f * Lib.vadDistFac * MathF.Cos(lifetime * MathF.Tau / 30) * Clock.ticks;
        floatIntensity = Math.Max(10, floatIntensity - 0.035f * Clock.ticks);
        place += new Vector3(0, floatValue, 0);

        Clock.Advance(ref prog, 0.009f);
        // The timer stands still until prog reaches 0.88, after about 98 ticks; only then do its
        // first 8 ticks run.
        if (prog < 0.88f || !Clock.CountDown(ref timer)) return;
        if (diveIn) StartDuck();
        else Launch();
    }

    void Launch()
    {
        var missile = Pool.Spawn(transBladeShipMissilePrefab, transMissileSpawnPos.position);
        missile.Get<ProjectileBladeShipMissile>()!.missileTargetY = missileTargetY;
        Sound(Sounds.EnemyMissile);
        // the easier the game, the wider the gaps between them
        float gap = Difficulty.Pick(2, 1.5f, 1.1f);
        // With a gap of 2 and an average roll of 90 the targets are 800, 620, 440 and 260; the
        // next, 80, is too low and ends the wave after four missiles.
        missileTargetY -= Rng.Range(80, 100) * gap;
        timer = 4 * gap;
        if (missileTargetY > LowestTarget) return;
        missileTargetY = TopTarget;
        // The last wave leaves a longer pause, after which Surface ducks instead of launching.
        if (++missileRounds == Waves) (timer, diveIn) = (14, true);
    }

    void StartDuck()
    {
        body.opensLids = false;
        (state, prog, startPos, endPos) = (State.Ducking, 0, place, place + At(0, -250));
    }

    void Duck()
    {
        // It starts from where the bobbing left it, so nothing jumps.
        place = Mathfx.Sinerp(startPos, endPos, prog);
        body.tilt = Mathfx.Sinerp(0, 22.5f, prog);
        if (!Clock.Advance(ref prog, 0.018f)) return;
        Sound(Sounds.WhooshLarge);
        (state, prog, startPos, endPos) = (State.Leaping, 0, place, default);
    }

    void Leap()
    {
        // The goal of the roll grows while prog runs towards it. At the end roll equals endRoll
        // and turns at rollRotation, the rate with which Swing carries on.
        rollRotation = Math.Min(TopSpin, rollRotation + 2 * Clock.ticks);
        endRoll += rollRotation * Clock.ticks;
        place = Mathfx.Sinerp(startPos, endPos, prog);
        body.tilt = Mathfx.Sinerp(337.5f, 360, prog);
        body.roll = Mathfx.Sinerp(0, endRoll, prog);
        if (!Clock.Advance(ref prog, 0.065f)) return;
        Sound(Sounds.WhooshLarge);
        (state, timer) = (State.Swinging, 14);
    }

    /// <summary>Back towards the ship first, then away with all it has.</summary>
    void Swing()
    {
        body.roll += rollRotation * Clock.ticks;
        // The leap ends at 0 and the swing goes left first, so this is reached only on the way
        // out.
        if (place.X > At(100).X) SayOnce(TppMessage.TPP_MSG_BLADESHIP_EXIT);
        if (!Clock.CountDown(ref timer)) return;
        // From -90 to 0 there is no speed yet, which adds about 14 ticks of hanging still to the
        // timer's 14.
        if (sinProg >= 0) bSpeed = Math.Min(TopSpeed, bSpeed + 3.75f * Clock.ticks);
        if (sinProg >= 180) Run();
        sinProg = Math.Min(270, sinProg + 6.5f * Clock.ticks);
        // The sine is above 0 up to 180 degrees, which moves it left, and below 0 after that,
        // which moves it right. At 270 it stays at -1: the full bSpeed to the right.
        place += At(-bSpeed * MathF.Sin(sinProg * MathF.PI / 180) * Clock.ticks);
    }

    void Run()
    {
        if (!isRunning)
        {
            isRunning = true;
            body.exhaustLength = 3;
            Sound(Sounds.Whoosh);
        }
        if (!Clock.CountDown(ref timerTailgun)) return;
        timerTailgun = tailgunTime;
        foreach (var gun in wpnTailGun)
        {
            // straight back, however it spins
            gun.owner.eulerAngles = new Vector3(0, 270, 0);
            gun.setActive = true;
        }
    }

    void Splash(float surface)
    {
        float x = owner.position.X, z = owner.position.Z;
        // Leaping is left out: by then only the ripples go on.
        bool boils = state == State.Surfacing || (state == State.Ducking && prog > LeapsSoon);
        // The timer is asked first, so it also runs down while nothing boils, and the first splash
        // needn't wait once the duck passes 0.7.
        if (Clock.CountDown(ref timerFxLava) && boils)
        {
            for (int i = 0; i < 4; i++) Pool.Spawn(transLavaSplatterFxPrefab, new Vector3(x + (-212.5f + 187.5f * i) * Lib.vadDistFac, surface, z));
            timerFxLava = Rng.Range(0.7f, 1.4f);
        }
        if (!Clock.CountDown(ref rippleTimer)) return;
        rippleTimer = Rng.Range(0.8f, 1.6f);
        Pool.Spawn(transLavaRipplePrefab, new Vector3(x + Nose * Lib.vadDistFac, surface, z));
    }
}
