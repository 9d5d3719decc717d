/*
 * Moves through State from first to last, never back. The checks in OnFrame stand in that same
 * order, so one frame can pass through several states. Brake and RaceOff work out speed and roll
 * from prog, and OnFrame applies both at its end.
 */
namespace Shardwake;

/// <summary>Brakes while it rolls upright, fires its bursts, then rolls once more and races off.</summary>
public sealed class MovGradShipBig : EnemyBehaviour
{
    enum State { Coming, Waiting, Braking, Firing, Leaving }

    public float startSpeed = 40, minSpeed = 5, endSpeed = 60;

    /// <summary>Ticks between bursts.</summary>
    public float shotIdle = 1.8f;

    static int shotMaxAmount => Difficulty.Pick(5, 8, 8);

    State state;
    float currentSpeed = 41.75f, roll = 180, timer, prog;
    int shots;

    protected override void OnFrame()
    {
        Clock.CountDown(ref timer);
        if (state == State.Coming && isInside) (state, timer) = (State.Waiting, 3);
        if (state == State.Waiting && timer == 0) state = State.Braking;
        if (state == State.Braking) Brake();
        // Braking leaves timer at 0, so the first burst goes off in the frame that ends it.
        if (state == State.Firing && timer == 0) FireBurst();
        if (state == State.Leaving && timer == 0) RaceOff();
        owner.eulerAngles = new Vector3(0, 270, roll);
        MoveForward(currentSpeed);
    }

    void Brake()
    {
        if (Clock.Advance(ref prog, 0.09f)) state = State.Firing;
        currentSpeed = Mathfx.Coserp(startSpeed, minSpeed, prog);
        roll = Mathfx.Hermite(180, 0, prog);
    }

    void FireBurst()
    {
        Fire();
        timer = shotIdle;
        // Brake left prog at 1; without the reset RaceOff would jump straight to full speed.
        if (++shots == shotMaxAmount) (state, timer, prog) = (State.Leaving, 3, 0);
    }

    void RaceOff()
    {
        Clock.Advance(ref prog, 0.05f);
        currentSpeed = Mathfx.Coserp(minSpeed, endSpeed, prog);
        roll = Mathfx.Hermite(0, 360, prog);
    }
}
