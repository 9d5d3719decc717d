namespace Shardwake;

/// <summary>A leap from one point to another of the same height.</summary>
public readonly record struct FlemSnekArc(Vector3 start, Vector3 target, float height)
{
    const float Steepest = 80;

    /// <summary>The same leap again from where this one ends.</summary>
    public FlemSnekArc next => new(target, 2 * target - start, height);

    bool leadsRight => start.X < target.X;

    public Vector3 At(float progress) => new(
        Mathfx.Lerp(start.X, target.X, progress), Mathfx.Sinerp(start.Y, start.Y + height, 2 * progress), start.Z);

    /// <summary>Nose up, then down.</summary>
    public Vector3 Angles(float progress) => new((2 * progress - 1) * Steepest, leadsRight ? 90 : 270, 0);
}
