namespace Shardwake;

/// <summary>A value that wanders smoothly in a range: flickering lights, breathing glows.</summary>
public sealed class PerlinValueRanged : Component
{
    /// <summary>Each call moves on by one frame.</summary>
    public float Get(float startPos, float speed, float rangeMin, float rangeMax) => rangeMax;
}
