namespace Shardwake;

/// <summary>A die that leaves the shaker of a controller: where in it (to the side and in depth), how fast, and how it spins.</summary>
public readonly record struct ThrownDie(byte dieIndex, Vector2 offset, Vector3 velocity, Vector3 angularVelocity, Quaternion rotation);
