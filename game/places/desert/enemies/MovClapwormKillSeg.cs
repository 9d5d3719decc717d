/*
 * Runs each piece from Waiting through Flying to Sinking, and leaves its removal to the
 * AutoDespawn on its template.
 */
namespace Shardwake;

/// <summary>A piece of a dead worm: it trembles until its turn comes, bursts, is thrown up, and sinks into the sand.</summary>
public sealed class MovClapwormKillSeg : Component
{
    enum State { Waiting, Flying, Sinking }

    const float TicksBetween = 1.5f, SinkSpeed = 3, FastestFall = 90, Gain = 12;

    [Needed] public PerlinObjectShake objShake = null!;

    /// <summary>From 1 at the head, and where the sand is.</summary>
    public int serialNumber;
    /// <summary>
    /// MovClapworm fills in both numbers right after spawning, before OnStarted needs the serial
    /// number.
    /// </summary>
    public float groundHeight;

    State state;
    float timer, ySpeed;
    int dir;

    protected override void OnStarted()
    {
        // The pieces burst in a row from the head down: the third waits 4.5 ticks.
        timer = serialNumber * TicksBetween;
        // Gives -1 or 1, the way it will spin.
        dir = Rng.Range(0, 2) * 2 - 1;
        objShake.ObjectShakePreset(owner, ObjectShakes.Faint);
    }

    protected override void OnFrame()
    {
        if (Clock.CountDown(ref timer) && state == State.Waiting)
        {
            Pool.Spawn(EffectTemplates.SmallExplosion, owner.position);
            Audio.Play(Sounds.Squelch, owner.position);
            (state, ySpeed) = (State.Flying, -Rng.Range(15f, 34));
        }
        if (state == State.Waiting) return;
        // Speed counts downwards, so the negative one from the burst throws it up, and Gain turns
        // it around: from -30 it takes 2.5 ticks to the top.
        owner.position -= new Vector3(0, ySpeed * Lib.vadDistOverTimeFac * Time.delta, 0);
        if (state == State.Flying) Fly();
    }

    void Fly()
    {
        owner.Rotate(new Vector3(0, 2.5f, 5) * (dir * Clock.ticks));
        ySpeed = MathF.Min(ySpeed + Gain * Clock.ticks, FastestFall);
        if (owner.position.Y > groundHeight) return;
        (state, ySpeed) = (State.Sinking, SinkSpeed);
        Pool.Spawn(SandTemplates.Spray, owner.position with { Y = groundHeight });
        Audio.Play(Sounds.Thud, owner.position);
    }
}
