namespace Shardwake;

/// <summary>Turns while a signal comes in.</summary>
public sealed class TppThrobber : Component
{
    /// <summary>Degrees a tick.</summary>
    public float rotateSpeed = -10;

    protected override void OnFrame() => owner.Rotate(new Vector3(0, 0, rotateSpeed * Clock.ticks));
}
