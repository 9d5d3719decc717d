namespace Shardwake;

/// <summary>What an enemy reads off a shot that hits it.</summary>
public sealed class BulletStats : Component
{
    /// <summary>In the shots' own measure; 80 is about 40 units a second.</summary>
    public float speed = 80;
    public float strength = 1;
    public bool isChargeShot;
}
