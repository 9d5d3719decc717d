/*
 * Moves a heavy gunship through three states. It glides from its start to its arrival point,
 * waits, and fires both guns in volleys before it waits again. TakeAim leads into each wait and
 * stores the ship's position then, so the volleys go by an old aim that the player can leave.
 */
namespace Shardwake;

/// <summary>Glides to its place and stays there. It turns to where the ship was, then fires both lances, more often on harder games.</summary>
public sealed class MovBarbarian : EnemyBehaviour
{
    enum State { Coming, Waiting, Firing }

    const float GlideSpeed = 0.045f, FirstWait = 14, Wait = 18, BetweenVolleys = 3, TurnPerFrame = 0.065f;

    State state;
    float timer, prog;
    int shotCount;
    Vector3 startPos, targetPos, currentTarget;

    static int maxShotCount => Difficulty.Pick(1, 2, 3);

    protected override void OnStarted()
    {
        startPos = owner.position;
        targetPos = currentTarget = ArrivalPoint();
    }

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDown(ref timer);
        switch (state)
        {
            case State.Coming:
                if (Clock.Advance(ref prog, GlideSpeed)) TakeAim(FirstWait);
                owner.position = Mathfx.Sinerp(startPos, targetPos, prog);
                break;
            case State.Waiting when mayAct:
                state = State.Firing;
                break;
            case State.Firing when mayAct:
                Fire(0);
                Fire(1);
                timer = BetweenVolleys;
                // With a count of 2 it fires, fires again after 3 ticks, then takes new aim and
                // waits 18. TakeAim must come after the line above, as it replaces the timer.
                if (++shotCount == maxShotCount) TakeAim(Wait);
                break;
        }
        TurnTowards(currentTarget, TurnPerFrame);
    }

    void TakeAim(float wait)
    {
        (state, timer, shotCount) = (State.Waiting, wait, 0);
        currentTarget = target?.position ?? owner.position - new Vector3(10, 0, 0);
    }
}
