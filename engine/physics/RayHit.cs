namespace Shardwake.Engine;

/// <summary>Where something solid was met.</summary>
public readonly record struct RayHit(Collider collider, Vector3 point, Vector3 normal, float distance);
