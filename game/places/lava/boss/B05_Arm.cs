/*
 * Runs one arm as a state machine: OnFrame counts down the wait, lets Act do one step of the
 * present state, then writes roll and tilt to the rotation. An arm grows, whirls, slows and
 * shrinks, unfolds in its firing pose, and stays Ready until the controller writes Recalled; then
 * it lowers, shrinks and starts again from New. The two classes steer each other through public
 * fields: the arm sets the controller's state to Called, and the controller sets shoot and
 * Recalled here.
 */
namespace Shardwake;

/// <summary>
/// An arm of the Dagger. It grows and whirls one way and the other, loading its carousel or firing; then it folds forward and
/// shoots when the Dagger says so, until that calls it back.
/// </summary>
public sealed partial class B05_Arm : EnemyBehaviour
{
    /// <summary>
    /// The numbers carry an order: the carousel turns along only while state is below Folding, so
    /// the whirling states have to stay under 20.
    /// </summary>
    public const int New = 0, Growing = 1, Whirling = 10, Slowing = 11, Shrinking = 12, Folding = 20, Unfolding = 21, Ready = 22, Recalled = 23,
        Lowering = 24, Leaving = 25;
    public const string Swirl = "Swirl", ShootA = "ShootA", ShootB = "ShootB";

    const float Tiny = 0.001f;

    /// <summary>Degrees by which the fire of the guns turns away from the middle.</summary>
    const float InnerGun = 2, OuterGun = 16;

    /// <summary>How they lie side by side when they have folded forward.</summary>
    static readonly float[] pose = [3, 8, -3, -8];

    [Needed] public B05_Controller bossController = null!;
    [Needed] public B05_BulletCarousel bulletCarousel = null!;
    [Needed] public Animator anim = null!;
    [Needed] public Enm_Weapon wpn1 = null!, wpnSphericalShot = null!;
    [Needed] public Template carouselBulletPrefab = null!;
    [Needed] public B05_ArmDestruction[] destructibleObjects = null!;

    /// <summary>1 to 4.</summary>
    public int arm = 1;

    public int state;

    /// <summary>Set by the Dagger: fire once.</summary>
    public bool shoot;

    float prog, timer, tilt, roll, raisedFrom;
    bool isKilled;

    protected override void OnEnabled() => owner.localScale = new Vector3(Tiny);

    protected override void OnFrame()
    {
        // The flag lets this happen once. From then on Act rests, while the last rotateSpeed goes
        // on turning the arm.
        if (bossController.state < 0 && !isKilled) FallApart();
        if (!isKilled) Act(Clock.CountDown(ref timer));
        tilt = (tilt + rotateSpeed * Clock.ticks) % 360;
        owner.eulerAngles = new Vector3(roll, 0, tilt);
    }

    void Act(bool isDue)
    {
        switch (state)
        {
            // The arms start a quarter turn apart: arm 1 at 135 degrees, arm 4 at 405, which
            // OnFrame wraps to 45.
            case New:
                (roll, rotateSpeed, tilt) = (0, 0, arm * 90 + 45);
                anim.Play(Swirl, 0.5f);
                Enter(Growing);
                break;
            // The guard itself does the growing, one step a frame, and holds only once the full
            // size is reached.
            case Growing when Grow(Mathfx.Sinerp, 0.05f):
                Enter(Whirling, pause: 2);
                break;
            case Whirling:
                Whirl(isDue);
                break;
            case Slowing:
                bool stands = Clock.Advance(ref prog, 0.03f);
                rotateSpeed = Mathfx.Sinerp(oldSpeed, 0, prog);
                UseCarousel(isSlowing: true);
                if (stands) Enter(Shrinking);
                break;
            case Shrinking when Shrink(Mathfx.Coserp, 0.08f):
                Enter(Folding, pause: 2);
                break;
            // The pose jumps while the arm is still tiny, and it holds because Slowing has brought
            // rotateSpeed to 0. Each arm writes Called, so they must get here together, or a late
            // one would send the controller home again.
            case Folding when isDue:
                (tilt, roll) = (pose[arm - 1], arm > 2 ? 180 : 0);
                bossController.state = B05_Controller.Called;
                Enter(Unfolding);
                break;
            case Unfolding when Grow(Mathfx.Coserp, 0.09f):
                Enter(Ready);
                raisedFrom = 0;
                break;
            case Ready:
                Aim();
                break;
            case Recalled when isDue:
                Enter(Lowering);
                break;
            case Lowering:
                bool isLow = Clock.Advance(ref prog, 0.07f);
                anim.Play(shootingPose, Mathfx.Coserp(1, 0, prog));
                if (isLow) Enter(Leaving);
                break;
            case Leaving when Shrink(Mathfx.Sinerp, 0.09f):
                state = New;
                break;
        }
    }

    string shootingPose => arm % 2 == 1 ? ShootA : ShootB;

    void Enter(int next, float pause = 0) => (state, prog, timer) = (next, 0, pause);

    bool Grow(Func<float, float, float, float> ease, float rate) => Scale(Tiny, 1, ease, rate);
    bool Shrink(Func<float, float, float, float> ease, float rate) => Scale(1, Tiny, ease, rate);

    bool Scale(float from, float to, Func<float, float, float, float> ease, float rate)
    {
        bool isDone = Clock.Advance(ref prog, rate);
        owner.localScale = new Vector3(ease(from, to, prog));
        return isDone;
    }

    void Aim()
    {
        // After a shot this starts over from 0.85 instead of 0, so the arm only jerks back a
        // little and can fire again meanwhile.
        Clock.Advance(ref prog, 0.07f);
        anim.Play(shootingPose, Mathfx.Sinerp(raisedFrom, 1, prog));
        if (!shoot) return;
        (shoot, prog, raisedFrom, timer) = (false, 0, 0.85f, 3.4f);
        // away from the middle: before the core there is room for a ship
        float outwards = wpn1.spreadAngle / 2 + (arm % 2 == 1 ? InnerGun : OuterGun);
        // Half the spread is added so that the near edge of the fan lies 2 or 16 degrees off the
        // middle: with a spread of 20, arm 1 gets -12 and arm 4 gets 26.
        wpn1.owner.eulerAngles = new Vector3(arm > 2 ? outwards : -outwards, 270, 0);
        wpn1.setActive = true;
    }

    void FallApart()
    {
        isKilled = true;
        foreach (var piece in destructibleObjects) piece.StartDestruction();
    }
}
