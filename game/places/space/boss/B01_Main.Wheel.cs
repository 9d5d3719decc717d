namespace Shardwake;

/// <summary>Out of reach it fires from the depth; then it comes down, and its turrets draw a spiral.</summary>
public sealed partial class B01_Main
{
    const float ShotDuration = 125;

    /// <summary>Slower than this its hum dies away.</summary>
    const float HumsFrom = 4;

    float attackLeft, rise;

    /// <summary>Ticks between the shots out of the depth.</summary>
    static float shotInterval => Difficulty.Pick(4, 2.5f, 1.75f);

    /// <summary>Degrees a tick, from side to side: who meets it in the left half has to go round.</summary>
    static float wheelPace => Difficulty.Pick(1.5f, 2.5f, 3.1f);

    void FireFromAfar()
    {
        Clock.Advance(ref prog, 0.25f);
        float pace = Mathfx.Sinerp(0, 1, prog);
        float x = Clock.Swing(ref movProg.X, 4.8f * pace), y = Clock.Swing(ref movProg.Y, 7.2f * pace);
        owner.position = rail + new Vector3(farSway.X * x, farSway.Y * y, MidGroundDistance);
        owner.eulerAngles = new Vector3(0, 0, -11.25f * y);
        if (prog < 1) return;
        if (!Clock.CountDown(ref attackLeft))
        {
            openLids = true;
            if (timer == 0 && isInside) FireOutOfTheDepth();
        }
        else
        {
            RiseOutOfSight();
        }
    }

    void FireOutOfTheDepth()
    {
        game.rumblePresets.RumbleWpnGenericshot();
        Audio.Play(Sounds.EnemyShotHeavy, owner.position with { Z = rail.Z - 10 });
        Pool.Spawn(WardenTemplates.BgShot, owner.ToWorld(new Vector3(0, 0, -2)));
        timer = shotInterval;
    }

    void RiseOutOfSight()
    {
        if (rise == 0) Sound(Sounds.WhooshLarge);
        openLids = false;
        bool isGone = Clock.Advance(ref rise, 0.045f);
        owner.position += owner.up * Mathfx.Sinerp(0, 40, rise);
        if (!isGone) return;
        movProg = new Vector3(90, 0, 0);
        Audio.Play(Sounds.WhooshLarge, rail);
        Enter(Descending, pause: 6);
    }

    static Vector3 WheelPlace(float x, float y) => rail + new Vector3(wheelSway.X * x, wheelSway.Y * y, 0);

    void Descend()
    {
        bool isThere = Clock.Advance(ref prog, 0.03f);
        owner.position = Mathfx.Hermite(startPos, WheelPlace(1, 0), prog);
        owner.eulerAngles = Mathfx.Sinerp(startAng, new Vector3(-90, -90, 0), prog);
        if (!isThere || timer > 0) return;
        (spin, rim.active) = (-90, true);
        hum.Play();
        Sound(Sounds.Clang);
        Enter(Wheel);
    }

    /// <summary>It turns fastest at the sides; where it crosses the middle it stands still, and is silent.</summary>
    void Spin()
    {
        float x = Clock.Swing(ref movProg.X, wheelPace), y = Clock.Swing(ref movProg.Y, 1.5f * wheelPace);
        owner.position = WheelPlace(x, y);
        Clock.Advance(ref prog, 0.05f);
        rotateSpeed = Mathfx.Hermite(2, 10, prog) * x;
        spin = (spin + rotateSpeed * Clock.ticks) % 360;
        hum.volume = MathF.Min(1, MathF.Abs(rotateSpeed) / HumsFrom);
        hum.pitch = 0.7f + 0.04f * MathF.Abs(rotateSpeed);
        owner.eulerAngles = new Vector3(spin, -90, 0);

        if (Clock.CountDown(ref noiseTimer))
        {
            Sound(Sounds.Servo);
            noiseTimer = Rng.Range(20f, 30);
        }
        if (triggerShotSound)
        {
            triggerShotSound = false;
            Sound(Sounds.EnemyVolley);
            game.rumblePresets.RumbleWpnGenericshot();
        }
        int left = turretsLeft;
        if (left != turretsBefore) game.rumblePresets.RumbleExploSmall();
        turretsBefore = left;
        if (left == 0) Enter(Disarmed);
    }
}
