namespace Shardwake;

/// <summary>A blade that swings once around the ship and cancels the shots it meets.</summary>
public sealed class BulletBlade : Component
{
    /// <summary>It is swinging.</summary>
    public bool isActive;
}
