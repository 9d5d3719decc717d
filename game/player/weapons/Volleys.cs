/*
 * Lists what each main weapon fires, once for normal fire and once for gauge shots, with both
 * arrays in the same order of weapons. Each Volley names a template, a sound and four sets of
 * shots, chosen by where the shards are. Static fields are set from top to bottom, so a fan must
 * stand above the array that uses it, or the volley would get null. Some fans serve several
 * volleys, and changing one changes them all.
 */
namespace Shardwake;

/// <summary>The volleys of the four main weapons: default, laser, spread, rebound. A negative tilt is up.</summary>
public static class Volleys
{
    /// <summary>
    /// Distances from the muzzle at which shots start; Near is 0.8 of Far.
    /// </summary>
    const float Far = 0.78390807f, Near = 0.62712646f;

    /// <summary>
    /// Unlike the factories of VolleyShot, which start from Muzzle.Nose, these use a default muzzle
    /// of 0, 0 unless one is given. A shard's shots therefore start around the shard itself and not
    /// 1.7 ahead of it.
    /// </summary>
    static VolleyShot Own(Muzzle muzzle) => new(Heading.Muzzle, muzzle, 0, 0, 0);
    static VolleyShot Own(float reach) => new(Heading.Muzzle, default, reach, 0, 0);
    static VolleyShot Level(float reach, Angle swing = default, Muzzle muzzle = default) => new(Heading.Level, muzzle, reach, swing, 0);
    static VolleyShot Tilted(float reach, Angle swing, Angle tilt) => new(Heading.Tilted, default, reach, swing, tilt);

    /// <summary>
    /// Pairs mirror each other, and each shot tilts by the opposite of its swing.
    /// </summary>
    static readonly VolleyShot[] spreadFan =
        [Tilted(Near, 10, -10), Tilted(Near, -10, 10), Tilted(Near, 12, -12), Tilted(Near, -12, 12)];
    static readonly VolleyShot[] reboundFan =
        [Tilted(Near, 90, 0), Tilted(Near, -90, 0), Tilted(Near, 22.5f, -22.5f), Tilted(Near, -22.5f, 22.5f)];
    static readonly VolleyShot[] asTheyStand = [Own(0f), Own(0f), Own(0f), Own(0f)];

    /// <summary>
    /// Where byClimb is set, a climb turns all four shots alike and keeps the fan as wide: at a
    /// climb of 5, tilts of 0.6 and -0.6 become 3.6 and 2.4.
    /// </summary>
    public static readonly Volley[] Normal =
    [
        new(ShotTemplates.Default, Sounds.ShotDefault,
            fromShip: [Own(Muzzle.Default)],
            fromFront: [Level(Far)],
            gathered:
            [
                Tilted(Far, 0, new(0.6f, byClimb: 0.6f)), Tilted(Far, 0, new(-0.6f, byClimb: 0.6f)),
                Tilted(Far, 0, new(0.3f, byClimb: 0.6f)), Tilted(Far, 0, new(-0.3f, byClimb: 0.6f)),
            ],
            spread:
            [
                Tilted(Near, 0, new(0.3f, byClimb: 0.45f)), Tilted(Near, 0, new(-0.3f, byClimb: 0.45f)),
                Tilted(Near, 0, new(0.3f, byClimb: 0.45f)), Tilted(Near, 0, new(-0.3f, byClimb: 0.45f)),
            ]),
        new(ShotTemplates.Laser, Sounds.ShotLaser,
            fromShip: [Own(Muzzle.Laser1), Own(Muzzle.Laser2)],
            fromFront: [Level(Far, 20), Level(Far, -20)],
            gathered: [Level(Far, 45), Level(Far, -45), Level(Far, 70), Level(Far, -70)],
            spread: [Own(Near), Own(Near), Own(Near), Own(Near)]),
        new(ShotTemplates.Spread, Sounds.ShotSpread,
            fromShip: [Own(Muzzle.Spread1), Own(Muzzle.Spread2), Own(Muzzle.Spread3), Own(Muzzle.Spread4)],
            fromFront: [Tilted(Near, 2, -2), Tilted(Near, -2, 2), Tilted(Near, 4, -4), Tilted(Near, -4, 4)],
            gathered: spreadFan,
            spread: asTheyStand),
        new(ShotTemplates.Rebound, Sounds.ShotRebound,
            fromShip: [Own(Muzzle.Rebound)],
            fromFront: [Level(Far)],
            gathered: reboundFan,
            spread: asTheyStand) { shardTemplate = ShotTemplates.ReboundSmall },
    ];

    /// <summary>
    /// Opens with the sweep: 2.5 degrees to either side at 0, 8.5 at a sweep of 2.
    /// </summary>
    static readonly VolleyShot[] gaugeDefaultFan =
    [
        Tilted(Far, 0, new(-2.5f, bySweep: -3)), Tilted(Far, 0, new(2.5f, bySweep: 3)),
        Tilted(Far, 0, new(-2.5f, bySweep: -3)), Tilted(Far, 0, new(2.5f, bySweep: 3)),
    ];
    /// <summary>
    /// Here the sweep moves only the starting points around the shard, from 45 to 75 degrees at a
    /// sweep of 1; the beams stay level.
    /// </summary>
    static readonly VolleyShot[] gaugeLaserFan =
        [Level(Far, new(45, 30)), Level(Far, new(-45, -30)), Level(Far, new(70, 45)), Level(Far, new(-70, -45))];
    static readonly VolleyShot[] gaugeSpreadFan =
    [
        Tilted(Near, 10, new(0, -17)), Tilted(Near, -10, new(0, 17)),
        Tilted(Near, 12, new(0, -23)), Tilted(Near, -12, new(0, 23)),
    ];

    /// <summary>
    /// Six shots that leave as one line at a sweep of 0 and part as it grows: at 0.5 they tilt by
    /// 6, 4 and 2.5 degrees to either side.
    /// </summary>
    static VolleyShot[] SweptFan(float reach) => [.. new float[] { -12, 12, -8, 8, -5, 5 }.Select(k => Tilted(reach, 0, new(0, k)))];

    public static readonly Volley[] Gauge =
    [
        new(ShotTemplates.DefaultGauge, Sounds.GaugeDefault,
            fromShip: [Own(Muzzle.Default)],
            fromFront: [Level(Far)],
            gathered: gaugeDefaultFan,
            spread: gaugeDefaultFan),
        new(ShotTemplates.LaserGauge, Sounds.GaugeLaser,
            fromShip: [Level(Far, new(35, 10)), Level(Far, new(-35, -10))],
            fromFront: [Level(Far, new(35, 10)), Level(Far, new(-35, -10))],
            gathered: gaugeLaserFan,
            spread: gaugeLaserFan),
        new(ShotTemplates.SpreadGauge, Sounds.GaugeSpread,
            fromShip: SweptFan(0),
            fromFront: SweptFan(Near),
            gathered: gaugeSpreadFan,
            spread: gaugeSpreadFan),
        new(ShotTemplates.ReboundGauge, Sounds.GaugeRebound,
            fromShip: [Own(Muzzle.Rebound)],
            fromFront: [Level(Far)],
            gathered: reboundFan,
            spread: asTheyStand),
    ];
}
