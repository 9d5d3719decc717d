namespace Shardwake;

/// <summary>It turns about all its axes at once.</summary>
public sealed class BrfAnomaly : Component
{
    protected override void OnFrame() => owner.localEulerAngles += new Vector3(0.9f, 0.5f, 1.2f) * Clock.ticks;
}
