/*
 * Plays the second half of the fight and the death. LoseShells switches the phase, after which
 * Fight calls FightWithArms: the boss turns over, lets the arms out and drifts until an arm writes
 * Called. Then it flies home, makes a series of dashes with three salvos after each, recalls the
 * arms and drifts again. OnBeaten starts Die, which moves the wreck by the same Enter and Glide,
 * in two falls with the white screen between them.
 */
using System.Collections;

namespace Shardwake;

/// <summary>Without its shells it spreads its wings and four arms, and its core lies bare.</summary>
public sealed partial class B05_Controller
{
    public const int Turning = 96, Settling = 100, Drifting = 105, Called = 110, ComingHome = 310, ArmsAiming = 320, ArmsDashing = 330,
        ArmsShooting = 340, Recalling = 350;

    /// <summary>As far around its core as shots count once no shell covers it.</summary>
    const float BareCore = 1.6f;

    /// <summary>
    /// Kept apart from timer, which holds the pause before Drifting moves and is reset by Enter.
    /// This one survives a change of state, so the rhythm of the shots goes on where it stopped.
    /// </summary>
    float aimTimer;

    /// <summary>They fly off; what else was on the screen goes with them.</summary>
    void LoseShells()
    {
        (phase, hasDashed) = (3, false);
        GiveItems(2);
        stage.ExecKillBullets();
        Burst(EffectTemplates.BigExplosion, CameraShakes.Large, ObjectShakes.Medium);
        Pool.Spawn(EffectTemplates.Break, owner.position);
        game.rumblePresets.RumbleExploHugeLong();
        foreach (var shell in (ReadOnlySpan<Animator>)[body.animShellUpper, body.animShellLower])
        {
            Pool.Spawn(BladeShipBoss.LostShell, shell.owner.position, shell.owner.rotation);
            shell.owner.active = false;
        }
        game.ambientFader.currentAmbientProfile = LavaMoods.Wounded;
        pfxChargeShellUpper.Stop();
        pfxChargeShellLower.Stop();
        exhaustMidPartUpper.owner.active = exhaustMidPartLower.owner.active = true;
        exhaustScaleTarget = 0.5f;
        coreHpManager.owner.Get<SphereCollider>()!.radius = BareCore;
        OpenLid(true);
        // Enter copies the present roll into newRoll, so the new goal has to be set after it. From
        // a roll of 90 it goes to -180, from 0 to 180.
        Enter(Turning, homePosFixed, pause: 4);
        newRoll = oldRoll > 0 ? -180 : 180;
    }

    void FightWithArms(bool isDue)
    {
        switch (state)
        {
            case Turning when isDue:
                Turn();
                break;
            case Settling when isDue:
                foreach (var arm in arms) arm.owner.active = true;
                Enter(Drifting, owner.position + new Vector3(120 * Lib.vadDistFac, 0, 0), pause: 3);
                break;
            // until an arm has done its part
            case Drifting when isDue:
                // The result is ignored, for only an arm that writes Called ends this state. The
                // roll stays as it is the first time, and makes a full turn after Recalling.
                Glide(Mathfx.Sinerp, 0.05f);
                body.roll = Mathfx.Sinerp(oldRoll, newRoll, prog);
                if (!Clock.CountDown(ref aimTimer)) break;
                Aim();
                aimTimer = Difficulty.Pick(24, 18, 14);
                break;
            // It has no guard because the arm wrote nothing but the state: timer and prog still
            // belong to Drifting until Enter resets them.
            case Called:
                Sound(Sounds.Servo);
                OpenLid(true);
                Enter(ComingHome, homePosFixed, pause: 4);
                counter = 0;
                break;
            // Glide stands first so that it moves the boss in each frame; behind isDue it would
            // not start before the pause was over.
            case ComingHome when Glide(Mathfx.Sinerp, 0.1f) && isDue:
                climbs = Rng.value > 0.5f;
                Enter(ArmsAiming, pause: 6);
                break;
            case ArmsAiming when isDue:
                StartDash(ArmsDashing);
                break;
            case ArmsDashing when Dash(0.1f):
                Enter(ArmsShooting);
                shots = 0;
                break;
            case ArmsShooting when isDue:
                foreach (var arm in arms) arm.shoot = true;
                timer = 1.5f;
                // NextDash has already counted this dash, so the seventh leaves counter at 7 and
                // the series ends after 21 salvos. Enter must come after the timer is set, for it
                // replaces the 1.5 by 8.
                if (++shots == 3) Enter(counter < Dashes ? ArmsAiming : Recalling, pause: 8);
                break;
            case Recalling when isDue:
                // The pause of 8 before this outlasts the 3.4 that a last shot leaves on an arm's
                // timer, so the arms lower without delay.
                foreach (var arm in arms) arm.state = B05_Arm.Recalled;
                OpenLid(true);
                Enter(Drifting, homePosFixed, pause: 15);
                newRoll = oldRoll - 360;
                break;
        }
    }

    /// <summary>Through the depth and back: it rears up, turns over, and is level again.</summary>
    void Turn()
    {
        bool isThere = Clock.Advance(ref prog, 0.025f);
        // This runs from 0 to 1 and back to 0: halfway the boss is deepest and reared up by 45
        // degrees, and at both ends nothing is added to its path.
        float away = MathF.Sin(Mathfx.Hermite(0, MathF.PI, prog));
        owner.position = Mathfx.Hermite(oldPos, newPos, prog) + new Vector3(0, 0, 1000 * Lib.vadDistFac * away);
        body.tilt = Mathfx.Hermite(oldTilt, 0, prog) - 45 * away;
        body.roll = Mathfx.Hermite(oldRoll, newRoll, prog);
        if (!isThere) return;
        animMidPartWings.Set(BladeShipBoss.WingsOut, true);
        Enter(Settling, pause: 1.5f);
    }

    // ---- the end ----

    protected override void OnBeaten()
    {
        phase = 4;
        game.SVG_CountEnemiesKilled++; // with its shells and without them it is two
        foreach (var collider in owner.All<Collider>()) collider.enabled = false;
        coreHpManager.owner.Get<Renderer>()!.color = Color.White * 0.25f;
        StartRoutine(Die());
    }

    /// <summary>It drifts away burning. When nobody sees it any more, it sinks upright into the lava that made it.</summary>
    IEnumerator Die()
    {
        yield return null;
        Enter(Beaten, owner.position + new Vector3(0, 0, 750 * Lib.vadDistFac));
        Blow(CameraShakes.Large, ObjectShakes.Shudder);
        yield return Fall(Mathfx.SmoothStep, 0.019f, tilt: -45, roll: -180, explodesAt: 0.72f);
        while (!bossEndRoutine!.whiteScreenReached) yield return null;

        // so slowly that its tail still stands out of the melt when the picture comes back
        Enter(Beaten, owner.position - new Vector3(0, FarBehind, 0));
        Blow(CameraShakes.Medium, ObjectShakes.Large);
        yield return Fall(Mathfx.Coserp, 0.012f, tilt: -88, roll: 180, explodesAt: 0.65f);
    }

    /// <param name="roll">From how it lies.</param>
    IEnumerator Fall(Func<Vector3, Vector3, float, Vector3> ease, float rate, float tilt, float roll, float explodesAt)
    {
        bool hasBurst = false;
        // It needs an Enter just before, which sets prog to 0; with prog still at 1 the loop would
        // end at once. tilt is the final angle, while roll is added to the starting one.
        while (prog < 1)
        {
            Glide(ease, rate);
            body.tilt = Mathfx.SmoothStep(oldTilt, tilt, prog);
            body.roll = Mathfx.SmoothStep(oldRoll, oldRoll + roll, prog);
            if (prog >= 0.25f) bossEndRoutine!.exploTriggerSet = true;
            // A step can jump past the mark, so it is compared with >=, and the flag keeps the
            // burst to one in each fall.
            if (prog >= explodesAt && !hasBurst)
            {
                hasBurst = true;
                Blow(CameraShakes.Medium, ObjectShakes.Medium);
            }
            yield return null;
        }
    }

    void Blow(Shake shake, Shake hullShake)
    {
        Pool.Spawn(EffectTemplates.BigExplosion, owner.position);
        Pool.Spawn(EffectTemplates.Break, owner.position);
        Sound(Sounds.ExplosionMedium);
        objShakeGlobal.ObjectShakePreset(owner, hullShake);
        game.perlinHandler.PerlinShake(shake);
    }
}
