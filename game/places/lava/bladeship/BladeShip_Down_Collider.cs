namespace Shardwake;

/// <summary>The hull of the diving Dagger: each pipe that it meets stops it for a moment.</summary>
public sealed class BladeShip_Down_Collider : Component
{
    const float SpeedLeft = 5;

    [Needed] public BladeShip_Down parentBladeShip = null!;

    protected override void OnTriggerEntered(Contact contact)
    {
        if (contact.tag == Tags.BladeShipPipe) parentBladeShip.currentSpeed = SpeedLeft;
    }
}
