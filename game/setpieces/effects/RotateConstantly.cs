namespace Shardwake;

/// <summary>Turns about its own axes, by degrees a tick.</summary>
public sealed class RotateConstantly(float x, float y, float z) : Component
{
    public Vector3 rotationForce = new(x, y, z);

    protected override void OnFrame() => owner.Rotate(rotationForce * Clock.ticks);
}
