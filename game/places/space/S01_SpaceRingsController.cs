namespace Shardwake;

/// <summary>Wakes a group of rings when the rail comes near, and turns them all.</summary>
public sealed class S01_SpaceRingsController : Component
{
    const float WakeBefore = 1000 * Lib.vadDistFac;

    /// <summary>The angle of its rings, in degrees, and how much it grows in a tick.</summary>
    public float tiltValue, turnSpeed = 3.5f;

    /// <summary>How far behind the rail it falls asleep.</summary>
    public float deactivationDist = 69;

    public bool isActive { get; private set; }

    protected override void OnFrame()
    {
        float passed = view.linkedEntCenter!.position.X - owner.position.X;
        isActive = passed >= -WakeBefore && passed < deactivationDist;
        if (isActive) tiltValue = (tiltValue + turnSpeed * Clock.ticks) % 360;
    }
}
