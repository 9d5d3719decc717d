namespace Shardwake.Link;

/// <summary>Colours and directions as controllers count them.</summary>
public static class Measures
{
    /// <summary>Eight bits for each channel, alpha on top. A channel over 1 spills into the next.</summary>
    public static uint ArgbU32(Vector4 color)
    {
        var levels = color * 255;
        return (uint)((int)MathF.Floor(levels.W) << 24 | (int)MathF.Floor(levels.X) << 16
            | (int)MathF.Floor(levels.Y) << 8 | (int)MathF.Floor(levels.Z));
    }

    /// <summary>From the right towards up, less than a full turn.</summary>
    public static float RadiansAngleOfUnitVector(Vector2 direction)
    {
        if (Math.Abs(direction.X) > 1) return direction.X > 0 ? 0 : MathF.PI;
        float angle = MathF.Acos(direction.X);
        return direction.Y < 0 ? MathF.Tau - angle : angle;
    }
}
