/*
 * Runs the boss's first form as a state machine, stepped once a frame. After greeting and
 * settling, the mask alternates between waiting and stepping; a lost cover interrupts this with a
 * pause for pain, and the end leads through dying and breaking to the heart. Entering a state
 * supplies the pause and the end points that the shared glide then uses. Health is checked after
 * the state has run, so a cover can fall in any state but the last, which returns early.
 */
namespace Shardwake;

/// <summary>
/// The mask steps through six heights and back. Before each step it fires once, and after every second one it charges and
/// attacks. At two thirds and at one third of its health a cover falls, and it answers with its next attack.
/// </summary>
public sealed partial class B06_Controller
{
    public const int Greets = 1000, Settles = 1001, Waits = 110, Steps = 120, Suffers = 900, Dies = 910, Breaks = 915;

    /// <summary>
    /// Near and Home are measured inwards from the right border, so after greeting the mask draws
    /// back from 800 to 500.
    /// </summary>
    const float Near = 800 * Lib.vadDistFac, Home = 500 * Lib.vadDistFac, StepSpeed = 0.07f, Pause = 1, PainPause = 36;

    /// <summary>How much of the wall each cover opens as it falls, and each step of the mask until then.</summary>
    const float Opens = 0.17f, Loosens = 0.026f;

    /// <summary>Written, from the middle of the screen.</summary>
    static readonly float[] heights = [0, 250, -250, 75, -75, 0];

    /// <summary>How far what is left of the head reaches, after each cover.</summary>
    static readonly (float bottom, float top)[] bared = [(-2.6f, 4.2f), (-2.6f, 2.6f)];

    /// <summary>
    /// The height is an index into the table, not a distance. It runs 0 to 5 and back to 0, and the
    /// lost covers index both the covers and the bared ranges.
    /// </summary>
    int height, moveDir = 1, steps, lostCovers;

    static Vector3 MaskPlace(float fromBorder, float y = 0) => new(view.BorderRight - fromBorder, rail.Y + y * Lib.vadDistFac, rail.Z);

    void Greet()
    {
        Enter(Greets);
        hpManagerTurretHead.isInvulnerable = true;
        goTurretArmature.position = MaskPlace(Near);
        animTurretArmature.Play(Greeting);
        Sound(Sounds.MaskWake);
        game.rumblePresets.RumbleB08Greeting();
    }

    void FightAsMask(bool mayAct)
    {
        // Keeps the head's own health from reaching zero; the end of this form is decided below,
        // from the total and the covers lost.
        hpManagerTurretHead.enemyHP = MathF.Max(1, hpManagerTurretHead.enemyHP);
        switch (state)
        {
            case Greets when animTurretArmature.state != Greeting || animTurretArmature.progress > 0.6f:
                Enter(Settles, from: goTurretArmature.position, to: MaskPlace(Home));
                break;
            case Settles when Glide(goTurretArmature, 0.055f):
                CallOutlets();
                hpManagerTurretHead.isInvulnerable = false;
                Enter(Waits, pause: 14);
                break;
            case Waits when mayAct && turretHead.isIdle:
                turretHead.Shoot();
                height = Math.Clamp(height + moveDir, 0, heights.Length - 1);
                Enter(Steps, from: goTurretArmature.position, to: MaskPlace(Home, heights[height]));
                Sound(Sounds.Servo);
                break;
            // The glide must stay last in this condition: it advances the progress, and so the
            // mask would start moving before its shot is over.
            case Steps when turretHead.isIdle && animTurretArmature.state != OneShot && Glide(goTurretArmature, StepSpeed):
                Arrive();
                break;
            case Suffers when mayAct:
                // who hurts it before it is in place cuts its greeting short
                CallOutlets();
                hpManagerTurretHead.isInvulnerable = false;
                turretHead.Charge();
                Enter(Waits);
                break;
            case Dies when mayAct:
                // Here the glide comes first, so the mask moves while its death animation still
                // plays; it shatters when both are done.
                if (Glide(goTurretArmature, 0.2f) && animTurretArmature.progress >= 1) Shatter();
                break;
            case Breaks when mayAct:
                BeginHeart();
                // The form has just changed, so the mask's health checks below must not run.
                return;
        }
        if (FallsTo(2 / 3f)) LoseCover();
        if (FallsTo(1 / 3f)) LoseCover();
        // Both covers must have gone first, and the state test keeps the death from starting again
        // each frame.
        if (totalHP <= EndOfForm && lostCovers == covers.Length && state is not (Dies or Breaks)) BeginToDie();
    }

    void CallOutlets()
    {
        foreach (var turret in miniTurrets) turret.ComeIn();
    }

    bool Glide(SceneObject what, float rate)
    {
        // The rate is the share of the way per tick: 0.07 takes about 15 ticks.
        bool isThere = Clock.Advance(ref prog, rate);
        what.position = Mathfx.Hermite(oldPos, newPos, prog);
        return isThere;
    }

    void Arrive()
    {
        Enter(Waits, Pause);
        // Steps alone can't open the wall as far as the next cover will: with none lost the limit
        // is 0.17 * 0.8 = 0.136, and the first cover then sets 0.17.
        core.hexWall.wantedOpening = MathF.Min(core.hexWall.wantedOpening + Loosens, Opens * (lostCovers + 0.8f));
        if (height == 0 || height == heights.Length - 1) moveDir = -moveDir;
        if (++steps % 2 == 0) turretHead.Charge();
    }

    void LoseCover()
    {
        orbSpawnerTurretHead.active = true;
        hpManagerTurretHead.isInvulnerable = turretHead.weaponBlocked = true;
        animTurretArmature.Play(Pain);
        var (bottom, top) = bared[lostCovers];
        // The hit box shrinks to what is left: from -2.6 to 4.2 gives height 6.8 and centre 0.8,
        // then -2.6 to 2.6 gives 5.2 and 0.
        collHead.size = collHead.size with { Y = top - bottom };
        collHead.center = collHead.center with { Y = (top + bottom) / 2 };
        // The count goes up here, so the wall and the light below already use the new one.
        KeeperTemplates.Drop(covers[lostCovers++]);
        core.hexWall.wantedOpening = Opens * lostCovers;
        game.ambientFader.currentAmbientProfile = KeeperMoods.Wounded(lostCovers / (covers.Length + 1f));
        Pool.Spawn(EffectTemplates.BigExplosion, goTurretArmature.position - new Vector3(3, 0, 0));
        Sound(Sounds.MaskPain);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        Enter(Suffers, PainPause);
    }

    void BeginToDie()
    {
        orbSpawnerTurretHeadBigBonus.active = true;
        hpManagerTurretHead.isInvulnerable = turretHead.weaponBlocked = true;
        foreach (var turret in miniTurrets) turret.Break();
        animTurretArmature.Play(Die);
        game.IncreaseScore(scorePhase1, goTurretArmature);
        Sound(Sounds.MaskBreak);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        GiveItems(1);
        stage.ExecKillBullets();
        Enter(Dies, 40, from: goTurretArmature.position, to: MaskPlace(Home));
        // Must follow the state change, since the blasts are placed where the glide will end.
        World.current.Add(new SceneObject("Blasts") { localPosition = newPos }
            .Add(new Barrage(EffectTemplates.Explosion) { count = 6, sideBySide = 3, pause = 0.42f, reach = new(3, 3.6f, 1) }).Add(new AutoDespawn(4)));
    }

    /// <summary>What was behind the mask hangs where it was.</summary>
    void Shatter()
    {
        Pool.Spawn(KeeperTemplates.BrokenHead, goTurretArmature.position);
        Pool.Spawn(EffectTemplates.Break, goTurretArmature.position);
        Sound(Sounds.ExplosionHuge);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        game.rumblePresets.RumbleExploHugeLong();
        goTurretArmature.active = false;
        // The heart's first glide starts from here.
        goCore.position = goTurretArmature.position;
        goCore.active = true;
        Enter(Breaks, 30);
    }
}
