using System.Collections;

namespace Shardwake;

/// <summary>How every boss blows up: a shake, a long wait under blasts, then a white-out that relights the stage and gives it back.</summary>
public sealed class FxWhiteFlashBoss : Component
{
    const float HoldTicks = 5;

    [Needed] public Renderer rendFlash = null!;
    [Needed] public AmbientSetupClass bossExplosionAmbientSetup = null!;
    public string sndGrpBossExplosion = Sounds.ExplosionHuge;

    /// <summary>Seconds until the white-out.</summary>
    public float initialTimer = 5.4f;

    /// <summary>To the end of the scene, when the story goes on from there.</summary>
    public bool staysWhite;

    /// <summary>Progress a tick.</summary>
    public float timeFactorIn = 0.024f, timeFactorOut = 0.066f;

    protected override void OnSpawned() => StartRoutine(Run());

    IEnumerator Run()
    {
        Lib.SetAlpha(rendFlash, 0);
        game.rumblePresets.RumbleExploLarge();
        yield return null;
        Audio.Play(sndGrpBossExplosion, Vector3.Lerp(owner.position, view.mainCam!.owner.position, 0.75f));
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        yield return Wait.Seconds(initialTimer);

        // what the battle has lit has gone out by now
        var light = game.ambientFader;
        var originalAmbient = light.CurrentSettings();
        game.perlinHandler.PerlinShake(CameraShakes.Upheaval);
        game.rumblePresets.RumbleExploHugeLong();
        light.currentAmbientProfile = bossExplosionAmbientSetup;
        for (float prog = 0; !Clock.Advance(ref prog, timeFactorIn);)
        {
            Cover(Mathfx.Sinerp(0, 1, prog));
            yield return null;
        }
        Cover(1);
        ui.bossUI.active = false;
        if (staysWhite && game.gameMode == Modes.Mission) yield break;
        yield return Wait.Seconds(HoldTicks / Lib.vadTimeFac);

        light.currentAmbientProfile = originalAmbient;
        for (float prog = 0; !Clock.Advance(ref prog, timeFactorOut);)
        {
            Cover(Mathfx.Sinerp(1, 0, prog));
            yield return null;
        }
        Pool.Despawn(owner);
    }

    /// <summary>In the white there is nothing to read either.</summary>
    void Cover(float alpha)
    {
        Lib.SetAlpha(rendFlash, alpha);
        ui.flightPanels.alpha = 1 - alpha;
    }
}
