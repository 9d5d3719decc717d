namespace Shardwake;

/// <summary>What things are made of. Cyan glow is the player's fire, red to magenta the enemy's, green is to be picked up.</summary>
public static class Paints
{
    public static readonly Color
        White = Color.Hex(0xccd0dc), Orange = Color.Hex(0xb85a20), Slate = Color.Hex(0x39435e), Glass = Color.Hex(0x1c4a70),
        Thrust = Color.Hex(0xa8c4ff), Shard = Color.Hex(0xd8f2ff), PlayerFire = Color.Hex(0x58d8ff), PickUp = Color.Hex(0x40ff9c);

    public static readonly Color
        Carapace = Color.Hex(0x463250), Plate = Color.Hex(0x684c68), Bone = Color.Hex(0x8e7285), Iron = Color.Hex(0x393344),
        Ember = Color.Hex(0xff3048), Magenta = Color.Hex(0xff3c9c);

    public static readonly Color
        Fleet = Color.Hex(0x5d6a92), FleetLight = Color.Hex(0x8a95b4), FleetDark = Color.Hex(0x38415f),
        Stone = Color.Hex(0x8a8086), StoneDark = Color.Hex(0x625c6c), Lamp = Color.Hex(0xffe0a0), Hazard = Color.Hex(0xe8a030);
}
