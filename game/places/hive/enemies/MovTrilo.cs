/*
 * Eases the walker's speed from startSpeed towards baseSpeed; the gap shrinks in proportion to
 * itself, so the gain is greatest at first and fades as it nears.
 */
namespace Shardwake;

/// <summary>Scuttles along its group's curve, ever faster.</summary>
public sealed class MovTrilo : EnemyBehaviour
{
    [Needed] public SplineWalker bezierWalker = null!;
    public float baseSpeed = 54.286f, startSpeed = 28.571f;

    float currentSpeed;

    protected override void OnStarted() => currentSpeed = startSpeed;

    protected override void OnFrame()
    {
        currentSpeed += (baseSpeed - currentSpeed) * 0.2f * Time.delta;
        bezierWalker.speed = currentSpeed * Lib.vadDistOverTimeFac;
    }
}
