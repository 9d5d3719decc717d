/*
 * Moves a spinning gun platform that drops in from above its start, then alternates between rest
 * and a series of volleys. A state only sets baseSpeed; the lines after the switch ease the real
 * spin towards it in every frame. Since the guns turn with the body, volleys fired in a row fan
 * out into a spiral.
 */
namespace Shardwake;

/// <summary>Four guns that come down to their place, wind up, and fire a spiral while they spin.</summary>
public sealed class MovRotator : EnemyBehaviour
{
    enum State { Coming, Idle, Firing }

    /// <summary>Seconds, and degrees a second.</summary>
    const float GlideSpeed = 0.85f, WindUp = 0.35f, BetweenVolleys = 0.1f, Rest = 1.5f, FastSpin = 300, SlowSpin = 0.1f, SpinEasing = 0.95f;
    const float Above = 5;

    State state;
    float timer = 0.8f, prog, baseSpeed = 2, rotateSpeed, roll, direction;
    int shotCount;
    Vector3 startPos, targetPos;

    static int shotAmount => Difficulty.Pick(3, 5, 8);

    protected override void OnStarted()
    {
        startPos = owner.position + new Vector3(0, Above, 0);
        targetPos = ArrivalPoint();
        owner.position = startPos;
        direction = startPos.Y > entCenter.position.Y ? -1 : 1;
    }

    protected override void OnFrame()
    {
        bool mayAct = Clock.CountDownInSeconds(ref timer);
        switch (state)
        {
            case State.Coming when mayAct:
                if (Clock.AdvanceInSeconds(ref prog, GlideSpeed)) (state, timer) = (State.Idle, 0.4f);
                owner.position = Mathfx.Sinerp(startPos, targetPos, prog);
                break;
            case State.Idle when mayAct:
                (state, timer, baseSpeed) = (State.Firing, WindUp, FastSpin);
                break;
            case State.Firing when mayAct:
                for (int gun = 0; gun < 4; gun++) Fire(gun);
                timer = BetweenVolleys;
                // With an amount of 5, four volleys leave by this break and the fifth goes on to
                // the rest of 1.5 seconds.
                if (++shotCount < shotAmount) break;
                (state, timer, baseSpeed, shotCount) = (State.Idle, Rest, SlowSpin, 0);
                break;
        }
        // The spin closes its gap to the goal gradually. After the 0.35 seconds of WindUp it has
        // reached only about 85 of 300 degrees a second, so the first volleys lie closer together
        // than the later ones.
        rotateSpeed += (baseSpeed * direction - rotateSpeed) * SpinEasing * Time.delta;
        roll += rotateSpeed * Time.delta;
        owner.eulerAngles = new Vector3(0, 0, roll);
    }
}
