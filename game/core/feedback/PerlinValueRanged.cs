namespace Shardwake;

/// <summary>A value that wanders smoothly in a range: flickering lights, breathing glows.</summary>
public sealed class PerlinValueRanged
{
    float way;

    /// <summary>Each call moves on by one frame.</summary>
    public float Get(float startPos, float speed, float rangeMin, float rangeMax)
    {
        way += speed * 0.2f * Time.delta;
        return Mathfx.Lerp(rangeMax, rangeMin, Math.Clamp(PerlinHandler.GetPerlin(startPos, way) * 0.0039f, 0, 1));
    }
}
