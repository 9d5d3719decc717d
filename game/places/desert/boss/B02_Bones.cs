/*
 * Eases the bones down and over from the pose they hold when they start. B02_Controller activates
 * them once the white screen is reached, and that start runs Sink, which rumbles once and then
 * moves the owner a little each frame.
 */
using System.Collections;

namespace Shardwake;

/// <summary>What is left of the Sleeper when the light fades: it stands for a moment, then sinks.</summary>
public sealed class B02_Bones : Component
{
    static readonly Vector3 sunk = new Vector3(0, -800, 0) * Lib.vadDistFac, tilt = new(-9, -3, -20);

    [Needed] public PerlinObjectShake objectShake = null!;

    protected override void OnStarted() => StartRoutine(Sink());

    IEnumerator Sink()
    {
        Vector3 from = owner.position, turn = owner.localEulerAngles;
        game.perlinHandler.PerlinShake(CameraShakes.Large);
        objectShake.ObjectShakePreset(owner, ObjectShakes.Shudder);
        Audio.Play(Sounds.Rumble, owner.position);
        // At 0.009 a tick the sinking lasts about 111 ticks.
        for (float prog = 0; !Clock.Advance(ref prog, 0.009f);)
        {
            owner.position = Mathfx.SmootherStep(from, from + sunk, prog);
            owner.localEulerAngles = Mathfx.SmootherStep(turn, turn + tilt, prog);
            yield return null;
        }
    }
}
