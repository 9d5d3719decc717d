namespace Shardwake;

/// <summary>What an object is, for who is touched by it.</summary>
public static class Tags
{
    public const string Enemy = "Enemy", EnemyShot = "Enemy Bullet", PlayerShot = "Bullet", ForceShard = "ForceShard";

    /// <summary>Burns the ship for as long as it is inside.</summary>
    public const string DamageArea = "DamageArea";

    /// <summary>Presses the ship down.</summary>
    public const string SandfallArea = "SandfallArea";

    /// <summary>What shuts the shaft of the lava factory, and what breaks it.</summary>
    public const string BladeShipPipe = "BladeShipPipe", BladeShipPipeCollider = "BladeShipPipeCollider";

    public const string CameraTrigger = "CameraTrigger";
}
