/*
 * Flies forward while easing towards its base speed; rocking, bobbing, the shot and the turn
 * upwards happen only inside the field.
 */
namespace Shardwake;

/// <summary>
/// Carries a box across the field, rocking under its weight. From behind it overtakes fast, and climbs away over its node.
/// </summary>
public sealed class MovCargoDrone : EnemyBehaviour
{
    const float Rock = 10, Bob = 6, TicksUntilShot = 10 * Lib.vadTimeFac;

    public float baseSpeed = 4, currentSpeed = 1;

    float lifetime = TicksUntilShot, progRoll, progSwoop, endOfZone = float.MaxValue;
    bool switchToVertical;

    protected override void OnStarted()
    {
        // Only a drone from a spawner that didn't spawn it on entering gets the fast pass: base
        // speed 30 instead of 4, heading for +x.
        if (spawnerScript == null || hpManager.spawnedOnEnter) return;
        (baseSpeed, currentSpeed) = (baseSpeed + 26, currentSpeed + 10);
        owner.eulerAngles = new Vector3(0, 90, 0);
        // Without a node the end stays at float.MaxValue, so it never climbs.
        endOfZone = Node(0, isOptional: true)?.X ?? endOfZone;
    }

    protected override void OnFrame()
    {
        if (isInside)
        {
            // The test for more than 0 keeps the finished countdown from firing again.
            if (lifetime > 0 && Clock.CountDown(ref lifetime) && Difficulty.isHard) Fire();
            owner.eulerAngles = owner.eulerAngles with { Z = Rock * Clock.Swing(ref progRoll, 16) };
            owner.position += new Vector3(0, Bob * Clock.Swing(ref progSwoop, 12) * Time.delta, 0);
            // Once set it stays set, even if the drone sways back.
            switchToVertical |= owner.position.X >= endOfZone;
        }
        currentSpeed = Clock.Toward(currentSpeed, baseSpeed, 0.05f);
        Move(switchToVertical ? owner.up : owner.forward, currentSpeed);
    }
}
