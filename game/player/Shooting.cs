namespace Shardwake;

public enum ShootingMode { Default, TapHold }

/// <summary>Fires the main weapon, its gauge shots and the sub-weapon.</summary>
public sealed partial class Shooting : Component
{
    public ShootingMode shootingMode;
    public bool isPlayerTwo;

    /// <summary>How many shards this ship has.</summary>
    public int localForceLevel;

    /// <summary>Gauge shots are being fired: they slow the ship.</summary>
    public bool playerGaugeModeActive;
}
