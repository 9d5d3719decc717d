/*
 * Lets the swimming animation set the pace: each frame its progress picks the phase, and both the
 * animation's speed and the walker's speed along the curve ease towards that phase's values.
 */
namespace Shardwake;

/// <summary>Swims along its group's curve in strokes: it gathers quickly and glides long. On hard it fires as it glides.</summary>
public sealed class MovShroomSquid : EnemyBehaviour
{
    const float TriggerFrame = 0.647f, BetweenShots = 7;

    [Needed] public SplineWalker bezierWalker = null!;
    [Needed] public Animator anim = null!;
    public float startSpeed = 21.429f, minimumSpeed = 14.286f, maximumSpeed = 45.714f, minAnimSpeed = 0.2f, maxAnimSpeed = 1.3f;

    float currentSpeed, timer;

    protected override void OnStarted()
    {
        currentSpeed = startSpeed;
        anim.speed = 0.95f;
    }

    protected override void OnFrame()
    {
        bool isStroke = anim.progress % 1 >= TriggerFrame;
        anim.speed = Clock.Toward(anim.speed, isStroke ? minAnimSpeed : maxAnimSpeed, 0.11f);
        currentSpeed += ((isStroke ? maximumSpeed : minimumSpeed) - currentSpeed) * 0.25f * Time.delta;
        bezierWalker.speed = currentSpeed * Lib.vadDistOverTimeFac;
        // The timer runs only in the late phase, from 0.647 of a cycle on; what is left of it
        // waits for the next cycle.
        if (!isStroke || !Clock.CountDown(ref timer)) return;
        if (Difficulty.isHard) Fire();
        timer = BetweenShots;
    }
}
