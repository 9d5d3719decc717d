namespace Shardwake;

/// <summary>What an enemy reads off a shot that hits it.</summary>
public sealed class BulletStats : Component
{
    public float speed;
    public float strength = 1;
    public bool isChargeShot;
}
