namespace Shardwake.Link;

/// <summary>Why a controller shakes.</summary>
public enum VibrateStyle : byte
{
    YourTurn = 0, TouchScreenInfo = 1, Damage = 2, Explosion = 3, TimeIsUp = 4, Collision = 5,
}
