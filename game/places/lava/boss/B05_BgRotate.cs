namespace Shardwake;

/// <summary>Turns what stands around a fight, so slowly that one doubts it.</summary>
public sealed class B05_BgRotate : Component
{
    public bool allowRotation;

    /// <summary>Degrees a tick.</summary>
    public float rotateSpeed = -0.25f;

    protected override void OnFrame()
    {
        if (allowRotation) owner.Rotate(new Vector3(0, rotateSpeed * Clock.ticks, 0));
    }
}
