namespace Shardwake.Engine;

public readonly record struct RayHit(Collider collider, Vector3 point, Vector3 normal, float distance);
