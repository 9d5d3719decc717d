using System.Collections;

namespace Shardwake;

/// <summary>
/// The Sleeper: a body with four mouths between which a wyrm travels, and one eye that opens while it is out. Only the eye
/// can be hurt.
/// </summary>
public sealed class B02_Controller : BossBattle
{
    /// <summary>Shares of its health.</summary>
    const float Restless = 0.7f, Critical = 1 / 3f;

    [Needed] public Enm_HP_Manager eyeHpManager = null!;
    [Needed] public B02_WyrmGuide wyrmGuide = null!;
    [Needed] public B02_BgLights bgLights = null!;
    [Needed] public PerlinObjectShake objectShakeBossBody = null!;
    [Needed] public SceneObject goBossBody = null!, goBossBodyBones = null!, roofFall = null!;
    [Needed] public OrbSpawner orbSprayOnCriticalHp = null!;

    protected override IReadOnlyList<Enm_HP_Manager> parts => [eyeHpManager];

    protected override void Begin()
    {
        base.Begin();
        // the first attack
        wyrmGuide.isAwake = true;
    }

    /// <summary>It shakes the den until a part of the roof falls. In its last third all turns red, and it gives up what it has swallowed.</summary>
    protected override void Fight()
    {
        if (FallsTo(Restless))
        {
            roofFall.active = true;
            game.perlinHandler.PerlinShake(CameraShakes.Large);
            Sound(Sounds.ExplosionRock);
        }
        if (!FallsTo(Critical)) return;
        game.ambientFader.currentAmbientProfile = DesertMoods.RedDen;
        GiveItems(1);
        bgLights.recolorLightsRed = orbSprayOnCriticalHp.active = true;
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        Sound(Sounds.Pain);
    }

    protected override void OnBeaten()
    {
        // the red goes out with it
        wyrmGuide.bossEye.lid.isBlind = true;
        game.ambientFader.currentAmbientProfile = DesertMoods.Den with { setInstantly = false, fadeSpeed = 1 };
        objectShakeBossBody.ObjectShakePreset(goBossBody, ObjectShakes.Shudder);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        StartRoutine(LeaveBones());
    }

    IEnumerator LeaveBones()
    {
        yield return Wait.Until(() => bossEndRoutine is { whiteScreenReached: true });
        goBossBody.active = false;
        goBossBodyBones.active = true;
    }
}
