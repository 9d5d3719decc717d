namespace Shardwake.Engine;

/// <summary>
/// A smooth curve through points, in the space of whoever made it. It runs evenly: equal steps of t are equal
/// distances. Points may change at any time, and may coincide.
/// </summary>
public sealed class Spline
{
    const int SamplesPerPiece = 48;

    public Vector3[] points;
    public bool closed;

    Vector3[] builtFrom = [];
    bool builtClosed;

    /// <summary>The points without repetitions, the curve's direction at each, and the distance at each sample.</summary>
    Vector3[] knots = [], tangents = [];
    float[] distances = [0];

    /// <summary>Ready at once: one that never changes may be shared by all threads.</summary>
    public Spline(params Vector3[] points)
    {
        this.points = points;
        Build();
    }

    public float length
    {
        get
        {
            Build();
            return distances[^1];
        }
    }

    public Vector3 At(float t)
    {
        var (piece, u) = Locate(t);
        if (knots.Length < 2) return knots.Length == 0 ? Vector3.Zero : knots[0];
        return Point(piece, u);
    }

    /// <summary>Of length 1; forward where all points coincide.</summary>
    public Vector3 DirectionAt(float t)
    {
        var (piece, u) = Locate(t);
        if (knots.Length < 2) return Vector3.UnitZ;
        var (a, b, from, to) = Ends(piece);
        float u2 = u * u;
        return Vector3.Normalize((a - b) * (6 * u2 - 6 * u) + from * (3 * u2 - 4 * u + 1) + to * (3 * u2 - 2 * u));
    }

    (int piece, float u) Locate(float t)
    {
        Build();
        if (distances.Length < 2) return default;
        t = closed ? t - MathF.Floor(t) : Math.Clamp(t, 0, 1);
        float distance = t * distances[^1];
        int at = Array.BinarySearch(distances, distance);
        if (at < 0) at = ~at - 1;
        at = Math.Clamp(at, 0, distances.Length - 2);
        float part = (distance - distances[at]) / MathF.Max(distances[at + 1] - distances[at], 1e-9f);
        return (at / SamplesPerPiece, (at % SamplesPerPiece + part) / SamplesPerPiece);
    }

    Vector3 Point(int piece, float u)
    {
        var (a, b, from, to) = Ends(piece);
        float u2 = u * u, u3 = u2 * u;
        return a * (2 * u3 - 3 * u2 + 1) + from * (u3 - 2 * u2 + u) + b * (3 * u2 - 2 * u3) + to * (u3 - u2);
    }

    (Vector3 a, Vector3 b, Vector3 from, Vector3 to) Ends(int piece)
    {
        int next = (piece + 1) % knots.Length;
        float chord = Vector3.Distance(knots[piece], knots[next]);
        return (knots[piece], knots[next], tangents[piece] * chord, tangents[next] * chord);
    }

    void Build()
    {
        if (builtClosed == closed && points.AsSpan().SequenceEqual(builtFrom)) return;
        builtFrom = [.. points];
        builtClosed = closed;
        knots = [.. points.Where((p, i) => i == 0 || Vector3.DistanceSquared(p, points[i - 1]) > 1e-8f)];
        if (closed && knots.Length > 1 && Vector3.DistanceSquared(knots[0], knots[^1]) <= 1e-8f) knots = knots[..^1];
        distances = [0];
        if (knots.Length < 2) return;

        tangents = [.. knots.Select((_, i) => TangentAt(i))];
        int pieces = closed ? knots.Length : knots.Length - 1;
        distances = new float[pieces * SamplesPerPiece + 1];
        var last = knots[0];
        for (int i = 1; i < distances.Length; i++)
        {
            var here = Point((i - 1) / SamplesPerPiece, ((i - 1) % SamplesPerPiece + 1f) / SamplesPerPiece);
            distances[i] = distances[i - 1] + Vector3.Distance(last, here);
            last = here;
        }
    }

    /// <summary>The nearer neighbour counts more, which keeps uneven points free of loops.</summary>
    Vector3 TangentAt(int i)
    {
        int count = knots.Length;
        if (!closed && i == 0) return Vector3.Normalize(knots[1] - knots[0]);
        if (!closed && i == count - 1) return Vector3.Normalize(knots[^1] - knots[^2]);
        Vector3 before = knots[i] - knots[(i + count - 1) % count], after = knots[(i + 1) % count] - knots[i];
        float near = before.Length(), far = after.Length();
        var along = before / near * far + after / far * near;
        return Vector3.Normalize(along.LengthSquared() > 1e-8f ? along : after);
    }
}
