namespace Shardwake.Engine;

public sealed class PhysicsWorld
{
    internal void Step() { }

    internal bool Ray(Vector3 origin, Vector3 direction, float length, int mask, out RayHit hit)
    {
        hit = default;
        return false;
    }

    internal IReadOnlyList<Collider> Near(Vector3 center, float radius, int mask) => [];

    internal void SetLayersTouch(int a, int b, bool touch) { }

    internal bool LayersTouch(int a, int b) => true;

    internal void Ignore(Collider a, Collider b) { }
}
