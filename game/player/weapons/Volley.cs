namespace Shardwake;

/// <summary>The points on the ship where shots start.</summary>
public enum Muzzle
{
    Default, Laser1, Laser2, Spread1, Spread2, Spread3, Spread4, Rebound,
    Homing1, Homing2, TwinUp1, TwinUp2, TwinDown1, TwinDown2, Ground,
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
/// One shot: it starts so far to the right of its muzzle, swung around the muzzle by an angle. Where no muzzle is named
/// it is a shard.
/// </summary>
public readonly record struct VolleyShot(Heading heading, Muzzle muzzle, float reach, Angle swing, Angle tilt);

/// <summary>What one pull of the trigger fires, by where the shards are. The last two have one shot for each shard.</summary>
public sealed record Volley(
    Template template, string sound, VolleyShot[] fromShip, VolleyShot[] fromFront, VolleyShot[] gathered, VolleyShot[] spread)
{
    /// <summary>When the shards fire something else.</summary>
    public Template? shardTemplate { get; init; }
}
