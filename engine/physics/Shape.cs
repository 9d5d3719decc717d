using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Shardwake.Engine;

/// <summary>
/// Any convex shape at its place in the world: a box with rounded edges, which is also a sphere or a capsule, or a
/// triangle from its place to two more corners.
/// </summary>
partial struct Shape : ISupportMappable
{
    public Vector3 place;
    public Quaternion turn;
    public Vector3 half;
    public float radius;
    public Vector3 second, third;

    /// <summary>How far it has just come, to catch what lies along its way.</summary>
    public Vector3 travel;

    /// <summary>Draws it out along a line, to both sides.</summary>
    Vector3 smear;

    /// <summary>Also when it is nowhere: its place is not a number.</summary>
    public readonly bool isEmpty =>
        !(radius > 1e-6f || half.X * half.Y * half.Z > 1e-9f) || float.IsNaN(place.X + place.Y + place.Z);

    readonly float thickness => 2 * (radius + MathF.Min(half.X, MathF.Min(half.Y, half.Z)));

    public readonly Bounds Box()
    {
        var reach = half;
        if (half != Vector3.Zero && !turn.IsIdentity)
            reach = new Bounds(Vector3.Zero, half).Transform(Matrix4x4.CreateFromQuaternion(turn)).extents;
        return new Bounds(place, reach + new Vector3(radius));
    }

    public readonly void SupportMap(in JVector direction, out JVector result)
    {
        Vector3 toward = direction;
        var point = Vector3.CopySign(half, toward) + Vector3.CopySign(Vector3.One, new Vector3(Vector3.Dot(smear, toward))) * smear;
        if (radius > 0) point += toward * (radius / toward.Length());
        float b = Vector3.Dot(second, toward), c = Vector3.Dot(third, toward);
        if (b > 0 && b >= c) point += second;
        else if (c > 0) point += third;
        result = point;
    }

    public readonly void GetCenter(out JVector point) => point = (second + third) / 3;

    public readonly bool Overlaps(in Shape other) => NarrowPhase.Overlap(this, other, turn, other.turn, place, other.place);

    /// <summary>Where a ray meets it from outside.</summary>
    public readonly bool Ray(Vector3 origin, Vector3 direction, out float distance, out Vector3 normal)
    {
        bool met = NarrowPhase.RayCast(this, turn, place, origin, direction, out distance, out var side);
        normal = side;
        return met && distance > 0;
    }

    /// <summary>
    /// Whether they touch, or have touched on their way; where, which way is out of the other one, and the move that
    /// sets this one free. A flat answer keeps to its depth.
    /// </summary>
    public readonly bool Touches(in Shape other, bool flat, out Touch touch)
    {
        var way = travel - other.travel;
        if (way.LengthSquared() > MathF.Pow(thickness + other.thickness, 2)) return Meets(other, way, out touch);
        if (!Depth(other, out touch)) return false;
        if (flat) touch = touch with { escape = Level(touch, other) };
        return true;
    }

    /// <summary>The way out that keeps to its depth.</summary>
    readonly Vector3 Level(in Touch touch, in Shape other)
    {
        float tilt = touch.normal.Z * touch.normal.Z;
        if (tilt < 0.5f) return (touch.escape with { Z = 0 }) / (1 - tilt);
        // the shortest way out is towards the viewer: ask again as if it had no end there
        var drawn = this;
        drawn.smear = Vector3.Transform(new Vector3(0, 0, 20), Quaternion.Conjugate(turn));
        return drawn.Depth(other, out var level) ? level.escape with { Z = 0 } : Vector3.Zero;
    }

    readonly bool Depth(in Shape other, out Touch touch)
    {
        if (isBall && other.smear == Vector3.Zero) return BallMeets(other, out touch);
        if (other.isBall && smear == Vector3.Zero)
        {
            bool within = other.BallMeets(this, out touch);
            touch = touch.reversed;
            return within;
        }
        bool met = NarrowPhase.MprEpa(this, other, turn, other.turn, place, other.place,
            out var own, out var theirs, out var normal, out float depth);
        touch = new Touch((Vector3)(own + theirs) / 2, -(Vector3)normal, -(Vector3)normal * depth);
        return met;
    }

    /// <summary>For what is so fast that it could jump over the other.</summary>
    readonly bool Meets(in Shape other, Vector3 way, out Touch touch)
    {
        bool met = NarrowPhase.Sweep(this, other, turn, other.turn, place - travel, other.place - other.travel, travel, other.travel,
            out var own, out _, out var normal, out float share) && share <= 1;
        touch = new Touch(own + travel * share, -(Vector3)normal, -way * (1 - share));
        if (!met || share > 0) return met;
        // they touched before they set out
        Shape before = this, beside = other;
        before.place -= travel;
        beside.place -= other.travel;
        touch = before.Depth(beside, out var first)
            ? first with { escape = first.escape - way }
            : new Touch(before.place, -Vector3.Normalize(way), -way);
        return true;
    }
}
