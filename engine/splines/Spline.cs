namespace Shardwake.Engine;

/// <summary>A smooth curve through points, in the space of whoever made it.</summary>
public sealed class Spline(params Vector3[] points)
{
    public Vector3[] points = points;
    public bool closed;

    public Vector3 At(float t) => Vector3.Lerp(points[0], points[^1], t);

    public Vector3 DirectionAt(float t) => Vector3.Normalize(At(MathF.Min(1, t + 0.01f)) - At(MathF.Max(0, t - 0.01f)));

    public float length => Vector3.Distance(points[0], points[^1]);
}
