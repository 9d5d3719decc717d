namespace Shardwake;

/// <summary>Up to four shards that fly with the ship, in one of four positions.</summary>
public sealed class PlayerShip_Force : Component
{
    /// <summary>A move was asked for, or where the shards are.</summary>
    public const int Change = 1, Back = 10, MiddleBack = 20, MiddleFront = 30, Front = 40;

    public bool isPlayerTwo;
    public int myState = Front;

    /// <summary>0 back to 3 front.</summary>
    public int forcePosition = 4;

    /// <summary>Which shards are in use and settled.</summary>
    public readonly bool[] entActive = new bool[4];

    public SceneObject[] transForceShard = [];
}
