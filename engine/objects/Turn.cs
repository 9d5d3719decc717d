namespace Shardwake.Engine;

/// <summary>Rotations in the game's convention: degrees, about z, then x, then y, left-handed.</summary>
public static class Turn
{
    const float ToRadians = MathF.PI / 180, ToDegrees = 180 / MathF.PI;

    /// <summary>Written out: the library's own takes the compiler 4 ms, some time in the first fight.</summary>
    public static Quaternion Euler(Vector3 degrees)
    {
        var half = degrees * (ToRadians / 2);
        var ((sinX, cosX), (sinY, cosY), (sinZ, cosZ)) = (MathF.SinCos(half.X), MathF.SinCos(half.Y), MathF.SinCos(half.Z));
        return new Quaternion(
            cosY * sinX * cosZ + sinY * cosX * sinZ,
            sinY * cosX * cosZ - cosY * sinX * sinZ,
            cosY * cosX * sinZ - sinY * sinX * cosZ,
            cosY * cosX * cosZ + sinY * sinX * sinZ);
    }

    public static Quaternion Euler(float x, float y, float z) => Euler(new Vector3(x, y, z));

    /// <summary>Each angle from 0 up to 360; x stays within 90 of level.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        float sinX = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        float x = MathF.Asin(sinX), y, z;
        if (MathF.Abs(sinX) > 0.999999f)
        {
            // looking straight up or down, only the sum of y and z is known: give it all to y
            z = 0;
            y = 2 * MathF.Atan2(q.Y, q.W);
        }
        else
        {
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        return new Vector3(Positive(x), Positive(y), Positive(z));
    }

    /// <summary>Turns z to a direction. Along the up hint itself it takes the shortest turn.</summary>
    public static Quaternion Look(Vector3 direction, Vector3 up)
    {
        var z = Vector3.Normalize(direction);
        var x = Vector3.Cross(up, z);
        if (x.LengthSquared() < 1e-10f) return Between(Vector3.UnitZ, z);
        x = Vector3.Normalize(x);
        var y = Vector3.Cross(z, x);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1)));
    }

    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        var axis = Vector3.Cross(from, to);
        float dot = Vector3.Dot(from, to);
        if (dot < -0.999999f) return Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        return Quaternion.Normalize(new Quaternion(axis, 1 + dot));
    }

    /// <summary>A direction by how far it points along z, from -1 to 1, and its angle around z in radians.</summary>
    public static Vector3 Way(float z, float angle)
    {
        float side = MathF.Sqrt(MathF.Max(1 - z * z, 0));
        return new Vector3(side * MathF.Cos(angle), side * MathF.Sin(angle), z);
    }

    /// <summary>Turns a direction towards another, by a limited angle.</summary>
    public static Vector3 Towards(Vector3 from, Vector3 to, float radians)
    {
        if (from.LengthSquared() < 1e-12f || to.LengthSquared() < 1e-12f) return from;
        float length = from.Length();
        Vector3 a = from / length, b = Vector3.Normalize(to);
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1));
        if (angle <= radians) return b * length;
        var axis = Vector3.Cross(a, b);
        if (axis.LengthSquared() < 1e-10f) axis = Vector3.UnitZ;
        return Vector3.Transform(a, Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), radians)) * length;
    }

    static float Positive(float radians)
    {
        float degrees = radians * ToDegrees % 360;
        if (degrees < -1e-4f) degrees += 360;
        return MathF.Max(0, degrees);
    }
}
