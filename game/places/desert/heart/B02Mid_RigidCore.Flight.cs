using System.Collections;

namespace Shardwake;

/// <summary>Beaten it pulls itself together, draws back and is gone.</summary>
public sealed partial class B02Mid_RigidCore
{
    IEnumerator Flee()
    {
        destroyAllActiveSpheres = true;
        Pool.Spawn(FlashTemplates.Short, owner.position);
        pfxScorch.Play();
        objShake.ObjectShakePreset(owner, 3);
        game.perlinHandler.PerlinShake(3);
        Sound(Sounds.Pain);
        yield return Wait.Seconds(2 / Lib.vadTimeFac);
        yield return Slip(home, 0.025f, Mathfx.Hermite);

        pfxScorch.Stop();
        B02Mid_Controller.Say(TppMessage.TPP_MSG_COREPLASMOID_EXIT);
        yield return Wait.Seconds(16 / Lib.vadTimeFac);
        yield return Slip(OnScreen(250, -100), 0.1f, Mathfx.Sinerp);

        Sound(Sounds.Screech);
        Sound(Sounds.WhooshLarge);
        yield return Slip(OnScreen(1500), 0.1f, Mathfx.Coserp);
        battleController.BeginChase();
    }

    IEnumerator Slip(Vector3 to, float rate, Func<Vector3, Vector3, float, Vector3> ease)
    {
        var start = owner.position;
        for (float done = 0; !Clock.Advance(ref done, rate);)
        {
            owner.position = ease(start, to, done);
            yield return null;
        }
    }
}
