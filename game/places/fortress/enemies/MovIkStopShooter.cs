/*
 * Runs an enemy through four states in a fixed order: it flies in, shoots, waits and leaves. The
 * timer ends the shooting and the waiting, while prog measures both flights from 0 to 1, which is
 * why Leave sets it back to 0. Each frame ends with a turn towards the middle of the view,
 * whatever the state.
 */
namespace Shardwake;

/// <summary>Flies in with the screen, stops, fires a few bursts, and swerves out over the nearer edge. It always faces the middle.</summary>
public sealed class MovIkStopShooter : EnemyBehaviour
{
    enum State { Coming, Shooting, Waiting, Leaving }

    const float ApproachSpeed = 0.035f, Stop = 18, FirstShot = 2, Pause = 6, Swerve = 200 * Lib.vadDistFac;
    const float TurnPerFrame = 0.25f, RollSpeed = 14, Roll = 8;

    State state;
    float prog, progRoll, timer, timerShotIdle, currentSpeed;
    int counter;
    Vector3 startPos, currentTarget;

    static (int amount, float idle) shots => Difficulty.Pick((2, 2.6f), (4, 1.3f), (5, 2.08f));

    protected override void OnStarted()
    {
        progRoll = Rng.Range(0, 360f);
        startPos = owner.position;
        currentTarget = ArrivalPoint();
    }

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDown(ref timer);
        // Both ends of the path move along with the camera, so that the flight keeps its shape on
        // the screen while the view travels.
        if (state is State.Coming or State.Leaving) (startPos, currentTarget) = (startPos + view.camAbs, currentTarget + view.camAbs);
        switch (state)
        {
            case State.Coming:
                if (Clock.Advance(ref prog, ApproachSpeed)) (state, timer, timerShotIdle) = (State.Shooting, Stop, FirstShot);
                owner.position = Vector3.Lerp(startPos, currentTarget, MathF.Sin(prog * MathF.PI / 2));
                break;
            case State.Shooting:
                Shoot();
                // The stop lasts 18 ticks however many shots there are. Even the longest series
                // fits: 5 shots, the first after 2 ticks and the rest 2.08 apart, end at about
                // 10.3.
                if (mayAct) (state, timer) = (State.Waiting, Pause);
                break;
            case State.Waiting when mayAct:
                Leave();
                break;
            case State.Leaving:
                currentSpeed = MathF.Min(3.5f * Lib.vadTimeFac, currentSpeed + 0.7f * Clock.ticks);
                Clock.Advance(ref prog, currentSpeed / 100);
                // X runs through more than a quarter of the sine: it reaches the full Swerve at
                // prog 2/3 and is back at 0.71 of it at prog 1. Y rises all the way, which bends
                // the path into a hook.
                owner.position = owner.position with
                {
                    X = Mathfx.Lerp(startPos.X, currentTarget.X, MathF.Sin(prog * 0.75f * MathF.PI)),
                    Y = Mathfx.Lerp(startPos.Y, currentTarget.Y, MathF.Sin(prog * MathF.PI / 2)),
                };
                break;
        }
        FaceTheMiddle();
    }

    void Shoot()
    {
        if (!Clock.CountDown(ref timerShotIdle) || counter == shots.amount) return;
        Fire();
        timerShotIdle = shots.idle;
        counter++;
    }

    void Leave()
    {
        (state, prog, startPos) = (State.Leaving, 0, owner.position);
        bool isUpper = startPos.Y > entCenter.position.Y;
        currentTarget = new(startPos.X - Swerve, isUpper ? view.BorderTop + Swerve : view.BorderBottom - Swerve, startPos.Z);
    }

    /// <summary>It rocks around its gun, anew in each frame.</summary>
    void FaceTheMiddle()
    {
        TurnTowards(entCenter.position, TurnPerFrame);
        owner.Rotate(new Vector3(0, 0, Roll * Clock.Swing(ref progRoll, RollSpeed)));
    }
}
