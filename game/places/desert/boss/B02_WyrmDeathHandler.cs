/*
 * Runs the death of one link as two routines at once. B02_WyrmGuide calls HandleDeath for each
 * link that is active, with its index from the head and the speed of the wyrm; GlideOn then
 * carries it forward while Die waits, bursts and drops it. Both add to the position rather than
 * set it, so the two motions blend.
 */
using System.Collections;

namespace Shardwake;

/// <summary>A link of the dying wyrm: it glides on until it has no speed left, bursts when its turn comes, then sinks and spins.</summary>
public sealed class B02_WyrmDeathHandler : Component
{
    const float TicksBetween = 1.5f, SinkRate = 0.037f, FastestFall = 60, Deepest = 15, Slowing = 10;

    [Needed] public PerlinObjectShake objectShake = null!;

    public void HandleDeath(int number, float speed)
    {
        owner.Get<Collider>()!.enabled = false;
        objectShake.ObjectShakePreset(owner, ObjectShakes.Shiver);
        StartRoutine(GlideOn(speed));
        StartRoutine(Die(number));
    }

    IEnumerator GlideOn(float speed)
    {
        // A speed of 20 is used up after two seconds.
        for (; speed > 0; speed -= Slowing * Time.delta)
        {
            owner.position += owner.forward * (speed * Time.delta);
            yield return null;
        }
    }

    IEnumerator Die(int number)
    {
        // The head is number 0 and has no wait; link 10 waits 15 / Lib.vadTimeFac seconds.
        yield return Wait.Seconds(number * TicksBetween / Lib.vadTimeFac);
        Pool.Spawn(EffectTemplates.Explosion, owner.position);
        Audio.Play(Sounds.ExplosionMedium, owner.position);
        float prog = 0;
        while (owner.position.Y > view.linkedEntCenter!.position.Y - Deepest)
        {
            Clock.Advance(ref prog, SinkRate);
            float speed = Mathfx.Coserp(0, FastestFall, prog);
            owner.Rotate(new Vector3(0, 0, speed * 0.4f * Clock.ticks));
            owner.position -= new Vector3(0, speed * Lib.vadDistOverTimeFac * Time.delta, 0);
            yield return null;
        }
    }
}
