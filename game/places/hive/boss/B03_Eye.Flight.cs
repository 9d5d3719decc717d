/*
 * Moves an eye that is outside its socket. Commands such as Circle and Dash pick a state through
 * Enter, which also sets the timer and drops currentSpeed to 0.1; OnFrame counts that timer down
 * and hands the result to Fly. Leaving, Waiting and Circling all end in GoingHome, which lasts
 * until the next command, while LiningUp leads to Dashing and then Gone.
 */
namespace Shardwake;

/// <summary>What an eye does outside its socket.</summary>
public sealed partial class B03_Eye
{
    const float CircleTime = 150, FirstShot = 40, BetweenShots = 8, NearExit = 10 * Lib.vadDistFac, DashSpeed = 80 * Lib.vadDistOverTimeFac;

    void Fly(bool isTimeUp)
    {
        switch (state)
        {
            case State.Leaving:
                partnerBossLid.Close();
                Glide(phase2ExitPos, 0.1f);
                LookAtShip(1000);
                if (Vector3.Distance(owner.position, phase2ExitPos) < NearExit) Enter(State.Waiting, preconfigId % 2 == 1 ? 20 : 15);
                break;
            case State.Waiting:
                LookAtShip(1000);
                if (isTimeUp) Enter(State.GoingHome);
                break;
            // isHome is true from the first frame of this state, so the controller's Home step
            // waits for the eyes to turn homeward, not for them to arrive.
            case State.GoingHome:
                Glide(phase2Home, 0.15f);
                LookAtShip(1000);
                break;
            case State.Circling:
                CircleOn();
                if (isTimeUp) Enter(State.GoingHome);
                break;
            case State.LiningUp:
                Glide(phase2Home, 0.1f);
                TurnTowards(target?.position ?? owner.position - Vector3.UnitX, 4 * StepSpeed);
                if (!isTimeUp) break;
                // From here nothing turns the eye any more, so it flies along the line it last
                // showed, gathering speed from 0.1.
                Enter(State.Dashing);
                wpnLaser.CancelBeam();
                Sound(Sounds.Whoosh);
                break;
            case State.Dashing:
                currentSpeed = Clock.Toward(currentSpeed, DashSpeed, 0.2f);
                owner.position += owner.forward * (currentSpeed * Time.delta);
                if (!screenBoundsCheck.enmLeaving) break;
                state = State.Gone;
                owner.active = false;
                break;
        }
    }

    void CircleOn()
    {
        // A full turn takes 36 ticks. The radius starts at 150 and reaches 350 after 100 of the
        // 150 ticks.
        circAngle += 10 * Clock.ticks;
        circDist = MathF.Min(circDist + 2 * Clock.ticks, 350);
        Glide(phase2CircCenter + Vector3.Transform(new Vector3(circDist * Lib.vadDistFac, 0, 0), Turn.Euler(0, 0, circAngle)), 0.2f);
        TurnTowards(owner.position - new Vector3(1000, 0, 0), 4 * StepSpeed);
        if (!Clock.CountDown(ref timer2)) return;
        timer2 = BetweenShots;
        if (isArmed) Fire(Ahead);
    }
}
