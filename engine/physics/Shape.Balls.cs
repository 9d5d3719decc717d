namespace Shardwake.Engine;

/// <summary>Nearly every shot is a ball, and a ball against a box or a triangle has a short answer.</summary>
partial struct Shape
{
    readonly bool isBall => half == Vector3.Zero && second == Vector3.Zero && smear == Vector3.Zero;

    readonly bool BallMeets(in Shape other, out Touch touch)
    {
        var normal = other.second == Vector3.Zero ? other.OutOfBox(place, out float distance) : other.OutOfTriangle(place, out distance);
        float depth = radius + other.radius - distance;
        touch = new Touch(place - normal * (radius - depth / 2), normal, normal * depth);
        return depth > 0;
    }

    /// <summary>Which way a place is from here, and how far; less than 0 inside.</summary>
    readonly Vector3 OutOfBox(Vector3 at, out float distance)
    {
        var local = Vector3.Transform(at - place, Quaternion.Conjugate(turn));
        var away = local - Vector3.Clamp(local, -half, half);
        distance = away.Length();
        if (distance > 1e-6f) return Vector3.Transform(away / distance, turn);

        var left = half - Vector3.Abs(local);
        distance = -MathF.Min(left.X, MathF.Min(left.Y, left.Z));
        away = Vector3.CopySign(left.X == -distance ? Vector3.UnitX : left.Y == -distance ? Vector3.UnitY : Vector3.UnitZ, local);
        return Vector3.Transform(away, turn);
    }

    readonly Vector3 OutOfTriangle(Vector3 at, out float distance)
    {
        var side = Vector3.Normalize(Vector3.Cross(second, third));
        at -= place;
        float height = Vector3.Dot(at, side);
        var foot = at - side * height;
        distance = MathF.Abs(height);
        if (IsInside(foot)) return height < 0 ? -side : side;

        var nearest = OnEdge(Vector3.Zero, second, at);
        foreach (var other in (ReadOnlySpan<Vector3>)[OnEdge(Vector3.Zero, third, at), OnEdge(second, third - second, at)])
            if (Vector3.DistanceSquared(other, at) < Vector3.DistanceSquared(nearest, at)) nearest = other;
        distance = Vector3.Distance(nearest, at);
        return distance > 1e-6f ? (at - nearest) / distance : side;
    }

    static Vector3 OnEdge(Vector3 from, Vector3 edge, Vector3 at) =>
        from + edge * Math.Clamp(Vector3.Dot(at - from, edge) / edge.LengthSquared(), 0, 1);

    /// <summary>Whether a point of a triangle's plane, seen from its first corner, lies on it.</summary>
    public readonly bool IsInside(Vector3 point, float seam = 0)
    {
        var side = Vector3.Cross(second, third);
        float area = side.LengthSquared();
        float v = Vector3.Dot(Vector3.Cross(point, third), side) / area, w = Vector3.Dot(Vector3.Cross(second, point), side) / area;
        return v >= -seam && w >= -seam && v + w <= 1 + seam;
    }

    /// <summary>Whether a triangle's plane misses a box: says no to most at little cost.</summary>
    public readonly bool PassesBy(Bounds box)
    {
        var side = Vector3.Cross(second, third);
        return MathF.Abs(Vector3.Dot(box.center - place, side)) > Vector3.Dot(box.extents, Vector3.Abs(side));
    }
}
