/*
 * Runs a wreck's end as one routine, started once with the component. Sink shakes and rumbles
 * first, then places the owner each frame by its offset from the starting pose. Only after that
 * loop does it spawn the big explosion at the place reached, and despawn the owner last.
 */
using System.Collections;

namespace Shardwake;

/// <summary>A wreck that slides away into the depth, tilts, and goes up there.</summary>
public sealed class MovMCCVExploding : Component
{
    static readonly Vector3 slide = new Vector3(0, -60, 1200) * Lib.vadDistFac, tilt = new(-5, -10, 20);

    [Needed] public PerlinObjectShake objectShake = null!;

    protected override void OnStarted() => StartRoutine(Sink());

    IEnumerator Sink()
    {
        game.rumblePresets.RumbleExploLarge();
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        objectShake.ObjectShakePreset(owner, ObjectShakes.Tremble);
        Audio.Play(Sounds.ExplosionMetal, owner.position);
        Vector3 startPos = owner.position, startRot = owner.localEulerAngles;
        for (float prog = 0; !Clock.Advance(ref prog, 0.015f);)
        {
            // Depth lags behind the fall: at prog 0.5 Hermite gives 0.5 but Coserp about 0.29, so
            // half the drop is done and less than a third of the way back.
            var gone = slide * new Vector3(0, Mathfx.Hermite(0, 1, prog), Mathfx.Coserp(0, 1, prog));
            owner.position = startPos + gone;
            owner.localEulerAngles = startRot + Mathfx.Hermite(default, tilt, prog);
            yield return null;
        }
        Pool.Spawn(EffectTemplates.BigExplosion, owner.position);
        game.perlinHandler.PerlinShake(CameraShakes.Medium);
        game.rumblePresets.RumbleExploHugeLong();
        // heard as if it were near
        Audio.Play(Sounds.ExplosionHuge, Vector3.Lerp(owner.position, view.linkedEntCenter!.position, 0.9f));
        Pool.Despawn(owner);
    }
}
