/*
 * Plays the core's escape, which OnCreated sets as the last act of enmKill. Flee runs its slips
 * one after another, and each starts from the place where the one before left off. Only after the
 * last one does it tell battleController to begin the chase.
 */
using System.Collections;

namespace Shardwake;

/// <summary>Beaten it pulls itself together, draws back and is gone.</summary>
public sealed partial class B02Mid_RigidCore
{
    const float Tremor = 25 * Lib.vadDistFac;

    IEnumerator Flee()
    {
        // Living spheres die by this flag, and sparks that start later despawn themselves.
        destroyAllActiveSpheres = true;
        (place, sineX, sineY) = (owner.position, 0, 0);
        Pool.Spawn(EffectTemplates.Break, owner.position);
        pfxScorch.Play();
        objShake.ObjectShakePreset(owner, ObjectShakes.Large);
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        Sound(Sounds.Pain);
        // From place to place: it only trembles on the spot, for about two ticks.
        yield return Slip(place, 0.5f, Vector3.Lerp);
        yield return Slip(home, 0.025f, Mathfx.Hermite, done => hits.calm = done);

        pfxScorch.Stop();
        // home is worked out anew here, so a rail that has moved in the meantime is caught up
        // with.
        yield return Slip(home, 1 / 16f, Vector3.Lerp);
        yield return Slip(OnScreen(250, -100), 0.1f, Mathfx.Sinerp);

        Sound(Sounds.Screech);
        ui.tppManager.TellStory(TppMessage.TPP_MSG_COREPLASMOID_EXIT);
        Sound(Sounds.WhooshLarge);
        yield return Slip(OnScreen(1500), 0.1f, Mathfx.Coserp);
        battleController.BeginChase();
    }

    /// <summary>It trembles on its way.</summary>
    IEnumerator Slip(Vector3 to, float rate, Func<Vector3, Vector3, float, Vector3> ease, Action<float>? each = null)
    {
        var start = place;
        for (float done = 0; !Clock.Advance(ref done, rate);)
        {
            place = ease(start, to, done);
            // The tremor goes into the owner's position but not into place, or the next slip would
            // start off its path.
            owner.position = place + new Vector3(Clock.Swing(ref sineX, 12), Clock.Swing(ref sineY, 17), 0) * Tremor;
            each?.Invoke(done);
            yield return null;
        }
    }
}
