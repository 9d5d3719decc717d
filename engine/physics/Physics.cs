namespace Shardwake.Engine;

/// <summary>
/// Questions about what is where, as of the last physics step. A mask has one bit for each layer; triggers don't
/// count as hits, nor does a shape that the ray starts in.
/// </summary>
public static class Physics
{
    public const int AllLayers = -1;

    public static bool Ray(Vector3 origin, Vector3 direction, float length, int mask, out RayHit hit) =>
        World.current.physics.Ray(origin, direction, length, mask, out hit);

    public static bool Line(Vector3 from, Vector3 to, int mask, out RayHit hit) =>
        World.current.physics.Ray(from, to - from, Vector3.Distance(from, to), mask, out hit);

    /// <summary>All colliders, triggers too, that reach into a sphere.</summary>
    public static IReadOnlyList<Collider> Near(Vector3 center, float radius, int mask = AllLayers) =>
        World.current.physics.Near(new Shape { place = center, turn = Quaternion.Identity, radius = radius }, mask);

    /// <summary>Whether two layers touch each other; can change at any time.</summary>
    public static void SetLayersTouch(int a, int b, bool touch) => World.current.physics.SetLayersTouch(a, b, touch);
    public static bool LayersTouch(int a, int b) => World.current.physics.LayersTouch(a, b);

    /// <summary>Keeps one pair of colliders apart from the rules of their layers.</summary>
    public static void Ignore(Collider a, Collider b) => World.current.physics.Ignore(a, b);
}
