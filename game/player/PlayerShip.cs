namespace Shardwake;

/// <summary>Player one's ship.</summary>
public class PlayerShip : Craft
{
    [Needed] public Attract attractScript = null!;
    [Needed] public BulletBlade bulletBladeScript = null!;

    /// <summary>Pushes from outside, in shares of the ship's speed; it dies down by itself.</summary>
    public Vector3 thrust;

    /// <summary>The button that pulls orbs is held, and may be.</summary>
    public bool attractModeActive;
}
