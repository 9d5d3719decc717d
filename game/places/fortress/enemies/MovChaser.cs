/*
 * Steers a rammer through three states, each entered once. Homing turns it to the ship and fires
 * now and then; within activationDist it goes to Locked, where it stands and spins up, and then to
 * Ramming. From Locked on nothing turns it to the ship again, so it can be dodged.
 */
namespace Shardwake;

/// <summary>Homes in on the ship. Close to it, it stops, keeps its heading, spins up like a drill, and rams.</summary>
public sealed class MovChaser : EnemyBehaviour
{
    enum State { Homing, Locked, Ramming }

    const float HomingSpeed = 15, RamSpeed = 60, BetweenShots = 17, LockTime = 13, SpinGain = 5, FastestSpin = 80;

    [Needed] public SceneObject collProbeRear = null!, collProbeFront = null!;

    State state;
    float currentSpeed = 8, lifetime, rollSpeed;

    static float activationDist => Difficulty.Pick(500, 500, 700) * Lib.vadDistFac;

    protected override void OnFrame()
    {
        // One clock with two uses: time since the last shot while homing, then time spent locked.
        // Home therefore sets it to 0 when it locks, or a leftover of 15 would end the 13 ticks of
        // LockTime at once.
        lifetime += Clock.ticks;
        if (state == State.Homing) Home();
        else Ram();
        MoveForward(currentSpeed);
    }

    void Home()
    {
        owner.LookAt(target?.position ?? owner.position - Vector3.UnitX);
        currentSpeed = Clock.Toward(currentSpeed, HomingSpeed, 0.1f);
        if (lifetime > BetweenShots)
        {
            lifetime = 0;
            if (!Difficulty.isEasy) Fire();
        }
        if (target is not { } ship || Vector3.Distance(ship.position, owner.position) > activationDist) return;
        (state, currentSpeed, lifetime) = (State.Locked, 0, 0);
        Sound(Sounds.RamWhine);
    }

    void Ram()
    {
        if (state == State.Locked && lifetime > LockTime) state = State.Ramming;
        if (state == State.Ramming)
        {
            currentSpeed = Clock.Toward(currentSpeed, RamSpeed, 0.3f);
            if (Physics.Line(collProbeRear.position, collProbeFront.position, 1 << Layers.Scenery, out _)) hpManager.Crashed();
        }
        rollSpeed = MathF.Min(FastestSpin, rollSpeed + SpinGain * Clock.ticks);
        owner.Rotate(new Vector3(0, 0, rollSpeed * Clock.ticks));
    }
}
