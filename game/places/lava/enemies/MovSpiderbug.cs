/*
 * Runs through Hanging, Falling and Walking, then goes back and forth between Walking and Resting
 * on one shared timer. OnFrame tests the states in that order without leaving, so a change can
 * take effect further down in the same frame. While it hangs, the early return keeps it from the
 * mover and the roll. SetOut and Rest begin a phase by setting state, timer, speeds and animation
 * together.
 */
namespace Shardwake;

/// <summary>
/// Hangs from a ceiling until the ship comes below it or shoots it. It drops on its feet, walks to the ship's side, and from
/// medium on spits whenever it rests.
/// </summary>
public sealed class MovSpiderbug : EnemyBehaviour
{
    enum State { Hanging, Falling, Walking, Resting }

    /// <summary>What its animation is told.</summary>
    const int Still = 10, WalksRight = 20, WalksLeft = 21, Attacks = 30;
    public const string AnimationType = "animationType", ShootB = "ShootB";

    /// <summary>Seconds that it falls. Meanwhile the screen moves on, so it lets go that much earlier.</summary>
    const float FallTime = 1.6f;

    [Needed] public Animator anim = null!;
    [Needed] public CharacterMover cCon = null!;
    [Needed] public SceneObject meshTransform = null!;
    public float defaultSpeed = 24, walkTimeMin = 10, walkTimeMax = 15, pauseTimeMin = 4, pauseTimeMax = 6;

    State state;
    float timer, activationOffset, progRoll, currentSpeed, baseSpeed, hpCheck;
    int walkDir = -1;
    bool once;

    bool isBusy => anim.state == ShootB;

    protected override void OnStarted()
    {
        activationOffset = Rng.Range(-100, 200) * Lib.vadDistFac;
        // Later health is compared with this, so a shot that takes any off lets it drop.
        hpCheck = hpManager.enemyHP;
        Animate(Still);
        Turn(180);
    }

    protected override void OnFrame()
    {
        Clock.CountDown(ref timer);
        if (state == State.Hanging)
        {
            if (!Notices()) return;
            state = State.Falling;
            Sound(Sounds.Skitter);
        }
        // The half turn from ceiling to feet takes ten ticks, beside the fall. Turn is not called
        // after it, so later changes of side show only in the walk and its animation.
        if (progRoll < 1)
        {
            Clock.Advance(ref progRoll, 0.1f);
            Turn(Mathfx.Sinerp(180, 0, progRoll));
        }
        // The first walk speeds up from 6 to 24 and lasts 6 to 8 ticks with the default values.
        if (state == State.Falling && cCon.isGrounded) SetOut(0.25f * defaultSpeed, defaultSpeed, pauseTimeMax + Rng.Range(0, pauseTimeMax - pauseTimeMin));
        // A timer that runs out in the air waits for the ground before the rest begins.
        if (state == State.Walking && timer == 0 && cCon.isGrounded) Rest();
        if (state == State.Resting) Attack();
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, 0.1f);
        cCon.Walk(new Vector3(isBusy ? 0 : walkDir * currentSpeed * Lib.vadDistOverTimeFac, 0, 0));
    }

    bool Notices()
    {
        bool isHit = hpManager.enemyHP != hpCheck;
        // A hit is enough even without a ship, since && binds before ||.
        return isHit || target is { } ship && owner.position.X < ship.position.X + activationOffset + view.GetCamScrollSpeed() * FallTime;
    }

    void SetOut(float speed, float wanted, float time)
    {
        // With no ship to aim for it keeps its last direction.
        if (target is { } ship) walkDir = ship.position.X > owner.position.X ? 1 : -1;
        (state, timer, currentSpeed, baseSpeed) = (State.Walking, time, speed, wanted);
        Animate(walkDir > 0 ? WalksRight : WalksLeft);
    }

    void Rest()
    {
        (state, once, currentSpeed, baseSpeed) = (State.Resting, false, 0, 0);
        timer = Rng.Range(pauseTimeMin, pauseTimeMax);
        Animate(Difficulty.isEasy ? Still : Attacks);
    }

    void Attack()
    {
        // With a shortest pause of 4 it spits when under 2 ticks are left. Rest clears once, so
        // there is one shot per rest.
        if (timer < 0.5f * pauseTimeMin && !once)
        {
            once = true;
            if (!Difficulty.isEasy) Fire();
        }
        // It sets off only when the shot's animation is over. These walks slow down from 24 to 6
        // and last 15 to 20 ticks by default.
        if (timer == 0 && !isBusy) SetOut(defaultSpeed, 0.25f * defaultSpeed, walkTimeMax + Rng.Range(0, walkTimeMax - walkTimeMin));
    }

    void Animate(int type) => anim.Set(AnimationType, type);

    void Turn(float roll) => meshTransform.eulerAngles = new Vector3(0, walkDir * 90, roll);
}
