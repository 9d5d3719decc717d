/*
 * Each frame the bot eases its body toward its heading, counts down one timer, and hands over to
 * either the walking or the standing step. Walking turns it round at scenery and may begin a
 * stand; standing fires at most once and goes back to walking. Both steps share the timer and the
 * speeds and run before the mover is called, so a change takes effect in the same frame.
 */
namespace Shardwake;

/// <summary>Patrols the ground: it walks, stands to fire once, and turns where something is in its way. It never fires on easy.</summary>
public sealed class MovWalkerBot : EnemyBehaviour
{
    const float StandTime = 6, ShotTime = 3, Hurry = 1.5f, FeelsAhead = 1.3f, Turning = 0.175f, Easing = 0.1f;

    [Needed] public SceneObject walkerBotVisual = null!;
    [Needed] public Animator walkerBotAnimator = null!;
    [Needed] public CharacterMover cCon = null!;

    /// <summary>Quicker, stands less often, and has another gun.</summary>
    public bool isFastVariant;
    public bool startRightwards;

    bool isStanding, shotFired, goesRight;
    float timer, timer2, currentSpeed, baseSpeed, walkerBotDirection;

    float walkTime => isFastVariant ? 20 : 35;
    float walkSpeed => isFastVariant ? 20 : 16;
    float heading => goesRight ? 180 : 0;

    protected override void OnStarted()
    {
        // With no first node, or one that is not to the right of the spawner, the bot sets out to
        // the left.
        goesRight = startRightwards || Node(0, isOptional: true) is { } node && node.X > spawnerScript!.owner.position.X;
        walkerBotDirection = heading;
        currentSpeed = baseSpeed = Hurry * walkSpeed;
        Physics.Ignore(owner.Get<Collider>()!, view.linkedPlayerShipCollider!);
    }

    protected override void OnFrame()
    {
        walkerBotDirection = Clock.Toward(walkerBotDirection, heading, Turning);
        // Heading 0 gives 270 degrees and 180 gives 450, which is 90 again, so the two ways face
        // opposite sides.
        walkerBotVisual.rotation = Turn.Euler(0, 270 + walkerBotDirection, 0);
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, Easing);
        bool mayChange = Clock.CountDown(ref timer);
        if (isStanding) Stand(mayChange);
        else Walk(mayChange);
        cCon.Walk((goesRight ? Vector3.UnitX : -Vector3.UnitX) * (currentSpeed * Lib.vadDistOverTimeFac));
        walkerBotAnimator.speed = isStanding ? 0.04f : currentSpeed / walkSpeed;
    }

    void Walk(bool mayStand)
    {
        var ahead = goesRight ? Vector3.UnitX : -Vector3.UnitX;
        if (Physics.Ray(owner.position, ahead, FeelsAhead, 1 << Layers.Scenery, out _))
        {
            goesRight = !goesRight;
            // It sets off to the right at 24 (30 for the fast variant) but to the left at 16 (20).
            currentSpeed = baseSpeed = goesRight ? Hurry * walkSpeed : walkSpeed;
        }
        if (!mayStand || !cCon.isGrounded) return;
        (isStanding, shotFired, timer, timer2, currentSpeed, baseSpeed) = (true, false, StandTime, ShotTime, 0, 0);
    }

    void Stand(bool mayWalk)
    {
        // The flag keeps a stand to one shot. On easy it is set as well, only without the shot.
        if (Clock.CountDown(ref timer2) && !shotFired)
        {
            shotFired = true;
            if (!Difficulty.isEasy) Fire(isFastVariant ? 1 : 0);
        }
        if (!mayWalk) return;
        (isStanding, timer) = (false, walkTime);
        currentSpeed = baseSpeed = walkSpeed;
    }
}
