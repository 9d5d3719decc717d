/*
 * Holds the firing patterns of the main weapons as data, with the shot fans that several of them
 * share. Shooting takes the weapon in use and hands its normal or charged volley to FireVolley,
 * which draws on fromShip or fromFront for the main shots and on gathered or spread for the
 * shards. BroughtBy goes the other way, from an item to a place in the table. The shared fans are
 * static fields that the table reads while it is built, and such fields are set from top to
 * bottom, so they must stay above it.
 */
using static Shardwake.VolleyShot;

namespace Shardwake;

/// <summary>
/// The main weapons. Everyone knows them by their place in this table, and a ship starts with the first. A negative tilt is up.
/// </summary>
public static class MainWeapons
{
    /// <summary>
    /// How far ahead of its muzzle a shot starts, before FireShot multiplies it by the muzzle's
    /// scale. Near is four fifths of Far.
    /// </summary>
    const float Far = 0.78390807f, Near = 0.62712646f;

    /// <summary>
    /// One entry for each shard: FireVolley uses the same index for the shot and the shard, so the
    /// order counts. These shots keep the shard's own rotation, and so the tilt of the formation
    /// shows in their flight.
    /// </summary>
    static readonly VolleyShot[] asTheyStand = [Own(), Own(), Own(), Own()];
    /// <summary>
    /// The entries come in pairs with opposite numbers, so the two shots of a pair part and close
    /// evenly as the sweep swings. FireShot feeds it a value between -4 and 4.
    /// </summary>
    static readonly VolleyShot[] chargedDefaultFan =
    [
        Tilted(Far, 0, new(-2.5f, bySweep: -3)), Tilted(Far, 0, new(2.5f, bySweep: 3)),
        Tilted(Far, 0, new(-2.5f, bySweep: -3)), Tilted(Far, 0, new(2.5f, bySweep: 3)),
    ];
    /// <summary>
    /// Level shots take their heading from the muzzle with no roll, so the swing shifts only where
    /// each beam starts and the beams don't fan out. The second pair starts further out than the
    /// first.
    /// </summary>
    static readonly VolleyShot[] chargedLaserFan =
        [Level(Far, new(45, 30)), Level(Far, new(-45, -30)), Level(Far, new(70, 45)), Level(Far, new(-70, -45))];
    /// <summary>
    /// Here the starting points stand still at 10 and 12 to either side, and the pairs differ only
    /// in how strongly they tilt.
    /// </summary>
    static readonly VolleyShot[] chargedSpreadFan =
    [
        Tilted(Near, 10, new(0, -17)), Tilted(Near, -10, new(0, 17)),
        Tilted(Near, 12, new(0, -23)), Tilted(Near, -12, new(0, 23)),
    ];
    /// <summary>
    /// A tilted shot gets its tilt from the table and not from the shard, so gathered shards fire
    /// this fan whatever the 45 degrees in the formation say. Spread ones use asTheyStand and do
    /// follow them.
    /// </summary>
    static readonly VolleyShot[] reboundFan =
        [Tilted(Near, 90, 0), Tilted(Near, -90, 0), Tilted(Near, 22.5f, -22.5f), Tilted(Near, -22.5f, 22.5f)];

    /// <summary>
    /// Six shots in three mirrored pairs. With a reach of 0, as from the ship, all start at the
    /// muzzle itself and only the tilt parts them; from the front shard they start a little ahead
    /// of it.
    /// </summary>
    static VolleyShot[] SweptFan(float reach) => [.. new float[] { -12, 12, -8, 8, -5, 5 }.Select(k => Tilted(reach, 0, new(0, k)))];

    /// <summary>
    /// The first weapon names no item, so BroughtBy gives 0 for null just as it does for an item
    /// that no weapon has.
    /// </summary>
    public static readonly MainWeapon[] All =
    [
        new("Default")
        {
            // In the shards' shots byClimb has the same sign throughout, so the whole fan leans
            // one way when the ship climbs or dives, while the first numbers, in opposite pairs,
            // keep it open.
            volley = new(ShotTemplates.Default, Sounds.ShotDefault,
                fromShip: [Own()],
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
            chargedVolley = new(ShotTemplates.DefaultGauge, Sounds.GaugeDefault,
                fromShip: [Own()],
                fromFront: [Level(Far)],
                gathered: chargedDefaultFan,
                spread: chargedDefaultFan),
            pause = 1.7f,
            shardsFireEvery = 4,
            formation = [new(1, 1.5f, 0, 90), new(1, -1.5f, 0, 90), new(-0.4f, 2.4f, 0, 90), new(-0.4f, -2.4f, 0, 90)],
            muzzleLight = Color.Hex(0x9ff4ff),
            shardLight = Color.Hex(0xc8ecff),
            controllerLight = Color.Hex(0xffeb04),
            icon = FlightIcons.DefaultShot,
        },
        new("Laser")
        {
            volley = new(ShotTemplates.Laser, Sounds.ShotLaser,
                fromShip: [From(1.4f, 0.14f), From(1.4f, -0.14f)],
                fromFront: [Level(Far, 20), Level(Far, -20)],
                gathered: [Level(Far, 45), Level(Far, -45), Level(Far, 70), Level(Far, -70)],
                spread: [Own(Near), Own(Near), Own(Near), Own(Near)]),
            chargedVolley = new(ShotTemplates.LaserGauge, Sounds.GaugeLaser,
                fromShip: [Level(Far, new(35, 10)), Level(Far, new(-35, -10))],
                fromFront: [Level(Far, new(35, 10)), Level(Far, new(-35, -10))],
                gathered: chargedLaserFan,
                spread: chargedLaserFan),
            pause = 4,
            formation = [new(1.3f, 1.1f, 0, 90), new(1.3f, -1.1f, 0, 90), new(0.2f, 2, 0, 90), new(0.2f, -2, 0, 90)],
            muzzleLight = Color.Hex(0x58b8ff),
            shardLight = Color.Hex(0x4a90ff),
            controllerLight = Color.Hex(0x0058ff),
            icon = FlightIcons.Laser,
            item = ItemTemplates.Laser,
            label = "label_item_laser",
            comment = Ziri.OnLaser,
        },
        new("Spread")
        {
            volley = new(ShotTemplates.Spread, Sounds.ShotSpread,
                fromShip: [From(1.5f, 0.08f, -1), From(1.5f, -0.08f, 1), From(1.3f, 0.2f, -4), From(1.3f, -0.2f, 4)],
                fromFront: [Tilted(Near, 2, -2), Tilted(Near, -2, 2), Tilted(Near, 4, -4), Tilted(Near, -4, 4)],
                gathered: [Tilted(Near, 10, -10), Tilted(Near, -10, 10), Tilted(Near, 12, -12), Tilted(Near, -12, 12)],
                spread: asTheyStand),
            chargedVolley = new(ShotTemplates.SpreadGauge, Sounds.GaugeSpread,
                fromShip: SweptFan(0),
                fromFront: SweptFan(Near),
                gathered: chargedSpreadFan,
                spread: chargedSpreadFan),
            pause = 2.5f,
            formation = [new(1.2f, 1.3f, 6, 90), new(1.2f, -1.3f, -6, 90), new(0, 2.1f, 9, 90), new(0, -2.1f, -9, 90)],
            muzzleLight = Color.Hex(0x70e4ff),
            shardLight = Color.Hex(0x40d0ff),
            controllerLight = Color.Hex(0xff5a00),
            icon = FlightIcons.Spread,
            item = ItemTemplates.Spread,
            label = "label_item_spread",
            comment = Ziri.OnSpreadShot,
        },
        new("Rebound")
        {
            volley = new(ShotTemplates.Rebound, Sounds.ShotRebound,
                fromShip: [Own()],
                fromFront: [Level(Far)],
                gathered: reboundFan,
                spread: asTheyStand) { shardTemplate = ShotTemplates.ReboundSmall },
            chargedVolley = new(ShotTemplates.ReboundGauge, Sounds.GaugeRebound,
                fromShip: [Own()],
                fromFront: [Level(Far)],
                gathered: reboundFan,
                spread: asTheyStand),
            pause = 3.5f,
            formation = [new(1.2f, 1.3f, -45, 90), new(1.2f, -1.3f, 45, 90), new(-0.5f, 2, -45, 90), new(-0.5f, -2, 45, 90)],
            muzzleLight = Color.Hex(0xb8d0ff),
            shardLight = Color.Hex(0x9a84ff),
            controllerLight = Color.Hex(0x10ff20),
            icon = FlightIcons.Rebound,
            item = ItemTemplates.Rebound,
            label = "label_item_rebound",
            comment = Ziri.OnRebound,
        },
    ];

    /// <summary>The one in use.</summary>
    public static MainWeapon current => All[game.playerWpnType];

    /// <summary>The place of the weapon that an item brings; 0 when it brings none.</summary>
    public static int BroughtBy(Template? item) => Math.Max(0, Array.FindIndex(All, weapon => weapon.item == item));
}
