namespace Shardwake;

/// <summary>A point on the ship where shots start: how far ahead of its middle, how far above, and its tilt in degrees.</summary>
public readonly record struct Muzzle(float x, float y, float tilt = 0)
{
    public static readonly Muzzle Nose = new(1.7f, 0);
}

/// <summary>Degrees, which may follow the sweep of the gauge shots or the ship's climb (units a second).</summary>
public readonly record struct Angle(float degrees, float bySweep = 0, float byClimb = 0)
{
    public static implicit operator Angle(float degrees) => new(degrees);

    public float At(float sweep, float climb) => degrees + bySweep * sweep + byClimb * climb;
}

public enum Heading
{
    /// <summary>As its muzzle is turned.</summary>
    Muzzle,
    /// <summary>The same without roll: shards spin.</summary>
    Level,
    /// <summary>Its own tilt, to the side that its muzzle faces.</summary>
    Tilted,
}

/// <summary>
/// One shot: it starts so far to the right of its muzzle, swung around the muzzle by an angle. For shards the muzzle is the
/// shard itself.
/// </summary>
public readonly record struct VolleyShot(Heading heading, Muzzle muzzle, float reach, Angle swing, Angle tilt)
{
    public static VolleyShot From(float x, float y, float tilt = 0) => new(Heading.Muzzle, new(x, y, tilt), 0, 0, 0);
    public static VolleyShot Own(float reach = 0) => new(Heading.Muzzle, Muzzle.Nose, reach, 0, 0);
    public static VolleyShot Level(float reach, Angle swing = default) => new(Heading.Level, Muzzle.Nose, reach, swing, 0);
    public static VolleyShot Tilted(float reach, Angle swing, Angle tilt) => new(Heading.Tilted, Muzzle.Nose, reach, swing, tilt);
}

/// <summary>What one pull of the trigger fires, by where the shards are. The last two have one shot for each shard.</summary>
public sealed record Volley(
    Template template, string sound, VolleyShot[] fromShip, VolleyShot[] fromFront, VolleyShot[] gathered, VolleyShot[] spread)
{
    /// <summary>When the shards fire something else.</summary>
    public Template? shardTemplate { get; init; }
}
