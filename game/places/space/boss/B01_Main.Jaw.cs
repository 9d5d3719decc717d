using System.Collections;

namespace Shardwake;

/// <summary>Without its turrets it swings through the depth, bares its core, and charges and fires until that breaks.</summary>
public sealed partial class B01_Main
{
    const float JawX = 5, Recoil = 2.4f, SwingDepth = 30;

    /// <summary>For this share of its time the beam stands still: one sees it before it leans.</summary>
    const float Still = 0.2f;

    /// <summary>Its mouth towards the ship, its lids above and below.</summary>
    static readonly Vector3 facingShip = new(0, 90, -90);

    static readonly Vector3[] corners = [new(19, 6.6f, 0), new(19, -6.6f, 0)];

    /// <summary>How far the beam leans at most, in degrees.</summary>
    static float mostTilt => Difficulty.Pick(10, 12, 13);

    /// <summary>How far the beam leans, in degrees: where it begins and where it ends.</summary>
    float tilt, tiltTarget;
    bool isReturning, hasFired;

    static Vector3 jawPlace => rail + new Vector3(JawX, 0, 0);

    void LoseBody()
    {
        pfxScorch.Play();
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        Pool.Spawn(EffectTemplates.Break, owner.position);
        Pool.Spawn(EffectTemplates.BigExplosion, owner.position);
        Sound(Sounds.ExplosionLarge);
        objectShake.ObjectShakePreset(owner, ObjectShakes.Large);
        (rotateSpeed, rim.active) = (0, false);
        hum.Stop();
        Enter(Swinging, pause: 30);
    }

    void Swing()
    {
        float before = prog;
        bool isThere = Clock.Advance(ref prog, 0.015f);
        if (prog > 0.01f && before <= 0.01f)
        {
            Sound(Sounds.WhooshLarge);
            GiveItems(1);
        }
        if (prog > 0.48f && before <= 0.48f)
        {
            Sound(Sounds.WhooshLarge);
            pfxScorch.Stop();
        }
        float depth = SwingDepth * MathF.Sin(Mathfx.Hermite(0, MathF.PI, prog));
        owner.position = Mathfx.Hermite(startPos, jawPlace + new Vector3(0, 0, depth), prog);
        owner.eulerAngles = Mathfx.Hermite(startAng, facingShip, prog);
        if (isThere) Enter(Opening, pause: 4);
    }

    void Open()
    {
        if (prog == 0)
        {
            Sound(Sounds.Open);
            game.rumblePresets.RumbleB01Open();
            game.perlinHandler.PerlinShake(CameraShakes.Faint);
            Pool.Spawn(WardenTemplates.Smoke, owner.position);
            openLids = true;
            centerPartHpManager.isInvulnerable = false;
        }
        if (Clock.Advance(ref prog, 0.15f)) Enter(Charging, pause: 4);
    }

    /// <summary>Light gathers, it shakes more and more, and help comes in from both corners.</summary>
    void ChargeUp()
    {
        if (prog == 0)
        {
            foreach (var corner in corners) Pool.Spawn(WardenTemplates.Supports, rail + corner);
            fxBossWeaponCharge.StartEffect();
            movProg = default;
        }
        bool isCharged = Clock.Advance(ref prog, 0.01f);
        ShowCharge(prog);
        float x = Clock.Swing(ref movProg.X, 4), y = Clock.Swing(ref movProg.Y, 8), turn = Clock.Swing(ref movProg.Z, 6);
        owner.position = jawPlace + new Vector3(0.17f * x, 0.52f * y, 0) + Tremble(0.35f * Mathfx.Coserp(0, 1, prog));
        owner.eulerAngles = facingShip + new Vector3(Mathfx.Sinerp(0, 4, prog) * turn, 0, 0);
        if (!isCharged) return;

        tilt = Mathfx.Sinerp(0, 4, prog) * turn;
        tiltTarget = tilt + Lean();
        hasFired = true;
        Sound(Sounds.BossBeam);
        game.rumblePresets.RumbleMediumDistanceExplosion();
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        beam.Activate();
        isReturning = false;
        Enter(Firing);
    }

    /// <summary>So far the beam leans over: past a ship that waits within its reach.</summary>
    float Lean()
    {
        float least = Rng.Range(0.4f, 1) * mostTilt;
        if (target is not { } ship) return least;
        var way = ship.position - owner.position;
        float turn = float.RadiansToDegrees(MathF.Atan2(way.Y, -way.X)) - tilt;
        return MathF.CopySign(MathF.Min(mostTilt, MathF.Max(least, MathF.Abs(turn) + 1)), turn);
    }

    /// <summary>The beam throws it back and tilts; then it glides home.</summary>
    void FireBeam()
    {
        if (!isReturning)
        {
            isReturning = Clock.Advance(ref prog, B01_BigBeam.SweepPerTick);
            ShowCharge(1);
            owner.position = Mathfx.Sinerp(startPos, jawPlace + new Vector3(Recoil, 0, 0), prog) + Tremble(0.9f * Mathfx.Sinerp(1, 0, prog));
            owner.eulerAngles = facingShip with { X = Mathfx.Hermite(tilt, tiltTarget, MathF.Max(0, prog - Still) / (1 - Still)) };
            if (!isReturning) return;
            Sound(Sounds.Servo);
            Enter(Firing, pause: 4);
            return;
        }
        bool isHome = Clock.Advance(ref prog, 0.05f);
        if (prog > 0.5f) beam.FadeOut();
        ShowCharge(1 - prog);
        owner.position = Mathfx.SmoothStep(startPos, jawPlace, prog);
        owner.eulerAngles = facingShip with { X = Mathfx.Hermite(tiltTarget, 0, prog) };
        if (isHome) Enter(Charging);
    }

    /// <summary>The wheel whirls faster and faster round the beam that will come, and a lamp in the core grows.</summary>
    void ShowCharge(float charge)
    {
        wheel.Rotate(new Vector3(0, 0, (1.5f + 22 * charge * charge) * Clock.ticks));
        (coreLamp.range, coreLamp.intensity) = (6 + 12 * charge, 1 + 3 * charge);
        coreLook.color = Color.White * (1 + charge);
    }

    Vector3 Tremble(float strength) =>
        new(perlinValueRanged.Get(76, 18, -strength, strength), perlinValueRanged.Get(124, 19, -strength, strength), 0);

    protected override void OnBeaten()
    {
        fxBossWeaponCharge.StopEffect();
        beam.FadeOut();
        pfxScorch.Stop();
        foreach (var collider in owner.All<Collider>()) collider.enabled = false;
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        StartRoutine(Break());
    }

    /// <summary>With the first blast, all that was whole vanishes; its pieces drift off in its place.</summary>
    IEnumerator Break()
    {
        yield return null;
        foreach (var look in owner.All<Renderer>())
            look.enabled = look.owner.GetInParents<B01_BigBeam>() != null || look.owner.GetInParents<B01_DestructionHandler>() != null;
        coreLamp.enabled = false;
        destructionContainer.active = true;
    }
}
