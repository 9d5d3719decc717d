/*
 * Parses the shared palette once, when the type initialises, so changing a value here recolours
 * the rocks, shots, haze and scenery that name it.
 */
namespace Shardwake;

/// <summary>What things are made of. Cyan glow is the player's fire, red to magenta the enemy's, green is to be picked up.</summary>
public static class Paints
{
    /// <summary>
    /// PlayerFire colours each mesh in ShotModels, while PickUp tints both HazeModels.Glow and a
    /// glowing strip in the story cockpit.
    /// </summary>
    public static readonly Color
        White = Color.Hex(0xccd0dc), Orange = Color.Hex(0xb85a20), Slate = Color.Hex(0x39435e), Glass = Color.Hex(0x1c4a70),
        Thrust = Color.Hex(0xa8c4ff), Shard = Color.Hex(0xd8f2ff), PlayerFire = Color.Hex(0x58d8ff), PickUp = Color.Hex(0x40ff9c);

    /// <summary>
    /// Ember lights one of the two story corridors; the other takes Lamp.
    /// </summary>
    public static readonly Color
        Carapace = Color.Hex(0x6c4a78), Plate = Color.Hex(0x9c7496), Bone = Color.Hex(0xbc9cb2), Iron = Color.Hex(0x4c4460),
        Ember = Color.Hex(0xff3048), Magenta = Color.Hex(0xff54c4);

    /// <summary>
    /// Stone paints the single rocks and the mesa, StoneDark the rubble belts.
    /// </summary>
    public static readonly Color
        Fleet = Color.Hex(0x5d6a92), FleetLight = Color.Hex(0x8a95b4), FleetDark = Color.Hex(0x38415f),
        Stone = Color.Hex(0x8a8086), StoneDark = Color.Hex(0x625c6c), Lamp = Color.Hex(0xffe0a0), Hazard = Color.Hex(0xe8a030);

    /// <summary>
    /// Terrain.Snowy blends from IceDeep to Ice as a face turns upward, so keep that pair ordered
    /// dark to light; a wall with normal.Y 0 gets an even mix.
    /// </summary>
    public static readonly Color
        Chitin = Color.Hex(0x7a4c30), ChitinDark = Color.Hex(0x4c3028), Ivory = Color.Hex(0xb8a488), Amber = Color.Hex(0xffb840),
        Sandstone = Color.Hex(0xa5784a), SandShade = Color.Hex(0x7a5434), Sand = Color.Hex(0xc69a5c),
        Flesh = Color.Hex(0x8a2c40), FleshDark = Color.Hex(0x541c30),
        Rust = Color.Hex(0x6c4030), Basalt = Color.Hex(0x37302f),
        Snow = Color.Hex(0xb9c6d6), Ice = Color.Hex(0x6c9db6), IceDeep = Color.Hex(0x2b5a74), Sea = Color.Hex(0x1f4658),
            ColdRock = Color.Hex(0x3d4757),
        Steel = Color.Hex(0x6d7686), SteelDark = Color.Hex(0x3b4352), ColdLamp = Color.Hex(0xd4e4ff),
        RustLight = Color.Hex(0x8c5c40), Lava = Color.Hex(0xff8a24), Crust = Color.Hex(0x43221a), FurnaceLamp = Color.Hex(0xffb45c),
            Soot = Color.Hex(0x2c2426), Umber = Color.Hex(0x4a3028),
        Marble = Color.Hex(0x9a90a4), Violet = Color.Hex(0x4c3c68), Gold = Color.Hex(0xffd890);
}
