namespace Shardwake;

/// <summary>Walls are plum and give way. What is solid is crust with thorns, what lives is pale, and amber looks at you.</summary>
public static class HivePaints
{
    public static readonly Color
        Plum = Color.Hex(0x6c2c56), PlumDark = Color.Hex(0x3a1840), Crust = Color.Hex(0x8c3c54), Lip = Color.Hex(0xb04c68),
        Pale = Color.Hex(0xdcaa98), PaleShade = Color.Hex(0xa86a70), PaleDark = Color.Hex(0x54283c), Wing = Color.Hex(0xb8808a),
        Bone = Color.Hex(0xb8a488), Slit = Color.Hex(0x20101c),
        Drowned = Color.Hex(0x94705c), DrownedDark = Color.Hex(0x64504c);

    /// <summary>Skin of the walls: no two faces alike, lighter where it looks up.</summary>
    public static Color Wall(Vector3 at, Vector3 normal) => Mottled(at, normal, PlumDark, Plum);

    public static Color Mottled(Vector3 at, Vector3 normal, Color dark, Color light) =>
        Color.Lerp(dark, light, Math.Clamp(0.45f + 0.35f * normal.Y + 1.6f * (Noise.At(at * 0.16f) - 0.5f), 0, 1));
}
