namespace Shardwake;

/// <summary>The missiles. Everyone knows them by their place in this table, counted from 1: a ship with 0 has none.</summary>
public static class Missiles
{
    const float Up = -90, Down = 90;

    static readonly Muzzle[] threeBelow = [.. Enumerable.Repeat(new Muzzle(0.1f, -0.4f), 3)];

    public static readonly Missile[] All =
    [
        new("Homing")
        {
            template = ShotTemplates.Homing,
            sound = Sounds.HomingMissile,
            muzzles = [[new(0, 0.45f)], [new(0, -0.45f)]],
            pause = 12,
            icon = FlightIcons.HomingMissile,
            item = ItemTemplates.HomingMissile,
            label = "label_item_homing",
            comment = Ziri.OnHomingMissiles,
        },
        new("Twin")
        {
            template = ShotTemplates.Twin,
            sound = Sounds.TwinMissile,
            muzzles = [[new(-0.35f, 0.4f, Up), new(0.35f, 0.4f, Up)], [new(-0.35f, -0.4f, Down), new(0.35f, -0.4f, Down)]],
            pause = 14,
            icon = FlightIcons.TwinMissile,
            item = ItemTemplates.TwinMissile,
            label = "label_item_twin",
            comment = Ziri.OnTwinMissiles,
        },
        new("Ground")
        {
            template = ShotTemplates.Ground,
            sound = Sounds.GroundMissile,
            muzzles = [threeBelow, threeBelow],
            pause = 14,
            icon = FlightIcons.GroundMissile,
            item = ItemTemplates.GroundMissile,
            label = "label_item_ground",
            comment = Ziri.OnGroundMissiles,
        },
    ];

    /// <summary>The one in use, if any.</summary>
    public static Missile? current => game.playerWpnTypeSecondary == 0 ? null : All[game.playerWpnTypeSecondary - 1];

    /// <summary>The number of the missile that an item brings; 0 when it brings none.</summary>
    public static int BroughtBy(Template? item) => Array.FindIndex(All, missile => missile.item == item) + 1;
}
