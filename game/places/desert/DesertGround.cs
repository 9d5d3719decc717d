namespace Shardwake;

/// <summary>The sand: solid and level in the plane of play, rolling to the horizon behind it, and hollow at the end.</summary>
public static class DesertGround
{
    /// <summary>Three tiles of the dune sea follow each other round.</summary>
    const float SeaTile = 120, SeaNear = 10, SeaFar = 220;
    const float Sunk = 9, SlideFall = 12;

    /// <summary>So far away in the dark that no lamp reaches it.</summary>
    static readonly Surface unlit = new("den") { isLit = false };

    static readonly Color pitDark = Color.Hex(0x30201c), rootDark = Color.Hex(0x2c1c20);

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // solid strips of the floor; the storm has dug a trough into it
        ["SandFloor"] = Strip(60, (_, _) => 0),
        ["SandPit"] = Strip(20, Pit, cells: 22),
        ["SandDrop"] = Strip(30, (x, z) => -Sunk * Smooth(x / 30 + 0.5f) * Front(z)),
        ["SandTrough"] = Strip(60, (_, z) => -Sunk * Front(z)),
        ["SandRise"] = Strip(30, (x, z) => -Sunk * Smooth(0.5f - x / 30) * Front(z)),
        ["SandSlide"] = Strip(30, (x, _) => -SlideFall * (x / 30 + 0.5f)),
        ["PitRoof"] = Solid(Roof),

        ["DuneSea1"] = Sea(0),
        ["DuneSea2"] = Sea(1),
        ["DuneSea3"] = Sea(2),
        ["SandHeap"] = Solid(m => m.Ground(14, 9, 12, 8, Heap).Tinted(Grain)),
        ["DuneRidge"] = Solid(m => m.Massif(new(90, 14, 46), 4, cells: 26, peaks: 2).Tinted(Grain)),
        ["Mesa"] = Solid(m => m
            .At(new(0, 14, 0), r => r.Massif(new(90, 30, 50), 7, cells: 24, peaks: 3, isLevel: true))
            .Tinted((at, n) => n.Y > 0.8f ? Paints.Sand : Color.Lerp(Paints.Sandstone, Paints.SandShade, 0.5f + 0.5f * MathF.Sin(at.Y * 1.1f)))),
        ["DesertRock"] = Solid(m => m
            .Boulder(new(7, 5, 6), 6, bumps: 0.6f, at: new(0, 1, 0))
            .Tinted((_, n) => Color.Lerp(Paints.SandShade, Paints.Sandstone, 0.5f + n.Y * 0.5f))),

        // below the floor
        ["PitRim"] = Solid(Rim),
        ["PitVault"] = Solid(m => m.Ground(260, 90, 40, 14, (x, z) => -14 * Smooth((z + 45) / 25) * Noise.At(x * 0.05f, z * 0.07f) - 0.1f * (z + 45)).Inside().Tinted(Below)),
        ["PitBack"] = Solid(m => m.Ground(260, 90, 30, 12, (x, z) => 12 * Noise.At(x * 0.04f, z * 0.05f)).Turned(-90, 0, 0).Tinted(Below)),
        ["BOSS02_BG_MDL"] = SceneryKind.Of(unlit, m => m.Boulder(new(3183, 1483, 3182), 17, detail: 3, bumps: 0.5f)
            .Tinted((at, normal) => Below(at, normal) * 0.3f).Inside(), 5),
    };

    static SceneryKind Solid(Action<MeshBuilder> part) => new(Surface.Solid, () => new MeshBuilder("Sand").At(default, part).Build());

    /// <summary>Ripples end at the edges, where the next strip begins.</summary>
    static SceneryKind Strip(float length, Func<float, float, float> height, int cells = 0) => Solid(m => m
        .Ground(length, 20, cells > 0 ? cells : (int)(length / 2.5f), cells > 0 ? cells : 14, (x, z) =>
        {
            float edge = Math.Clamp(MathF.Min(length / 2 - MathF.Abs(x), 10 - MathF.Abs(z)) / 3, 0, 1);
            return height(x, z) + 0.3f * edge * (Noise.At(x * 0.4f + length, z * 0.5f) - 0.5f);
        })
        .Tinted((at, normal) => Color.Lerp(Grain(at, normal), pitDark, Math.Clamp(-at.Y / (cells > 0 ? 1.6f : 7), 0, 1))));

    /// <summary>1 at the camera's side and in the plane of play, 0 at the rear edge.</summary>
    static float Front(float z) => Smooth((10 - z) / 4);

    static float Pit(float x, float z)
    {
        float off = MathF.Sqrt(x * x + z * z) - 4.6f, rim = 0.5f * MathF.Max(0, 1 - MathF.Abs(off) / 2.5f);
        return rim - 5 * Smooth(-off / 3.4f);
    }

    static float Heap(float x, float z)
    {
        float off = MathF.Sqrt(x * x / 49 + z * z / 20.25f);
        return off < 1 ? 2.6f * MathF.Pow(1 - off, 1.4f) : 1 - off;
    }

    static SceneryKind Sea(int tile) => Solid(m => m
        .Ground(SeaTile, 1, 26, 30, (_, _) => 0)
        .Shaped(p =>
        {
            float row = p.Z + 0.5f, z = Mathfx.Lerp(SeaNear, SeaFar, row * (0.3f + 0.7f * row));
            return new Vector3(p.X, Wave(p.X + tile * SeaTile, z), z);
        })
        .Tinted(Grain));

    /// <summary>Whole waves only, or the last tile would not fit the first.</summary>
    static float Wave(float x, float z)
    {
        float turn = x * MathF.Tau / (3 * SeaTile), bend = MathF.Sin(2 * turn + z * 0.03f) + 0.6f * MathF.Sin(5 * turn - z * 0.05f);
        float waves = 1.5f * MathF.Max(MathF.Sin(11 * turn + z * 0.16f + 2.2f * bend), -0.6f);
        float hills = 4 + 4 * MathF.Sin(3 * turn + z * 0.035f + bend);
        return waves * Smooth((z - 35) / 40) + hills * Smooth((z - 80) / 90);
    }

    /// <summary>Where the dune sea ends: from below its torn edge, up its layers, and back over the sand on top.</summary>
    static void Rim(MeshBuilder m)
    {
        (float z, float y, float ragged)[] section = [(8, -2, 0), (2.6f, -5, 2.4f), (1.2f, -4.6f, 2), (1, -2.8f, 1), (0.2f, -2.5f, 1),
            (0, -0.6f, 0.5f), (0.8f, 0.1f, 0.5f), (5, -0.1f, 0)];
        m.Ground(140, 1, 70, section.Length - 1, (_, _) => 0).Shaped(p =>
        {
            var (z, y, ragged) = section[(int)MathF.Round((p.Z + 0.5f) * (section.Length - 1))];
            float broken = Noise.At(p.X * 0.17f, y < -2 ? 3 : 8) - 0.5f;
            return new Vector3(p.X, y - ragged * broken * 1.6f, z + ragged * broken * 2.4f);
        }).Tinted((at, normal) => normal.Y > 0.6f ? Grain(at, normal) : Color.Lerp(rootDark, Paints.SandShade, 0.5f + 0.5f * normal.Y - 0.3f * normal.X));
    }

    /// <summary>Layers of stone, with blocks that somebody set into them and roots that found the way down.</summary>
    static void Roof(MeshBuilder m)
    {
        for (int i = 0; i < 4; i++)
            m.Paint(Color.Lerp(rootDark, Paints.SandShade, i * 0.25f))
                .Box(new(i % 2 * 0.3f, 0.9f + i * 1.75f, i * 0.35f), new(26 + i % 2 * 0.6f, 1.8f, 15 - i * 0.7f), 0.2f);
        // pale stones where it hurts: its edge in the plane of play is dark before the dark
        m.Paint(Paints.Sandstone).Row(6, new(4.35f, 0, 0), b => b.Box(new(-10.9f, 0.05f, 0), new(4.1f, 0.5f, 1.4f), 0.12f));
        m.Paint(Paints.SandShade).Row(4, new(6.3f, 0, 0), b => b.Box(new(-9.6f, 1.3f, -7.3f), new(3.4f, 1.5f, 1.2f), 0.12f))
            .Row(3, new(8.1f, 0, 0), b => b.Box(new(-8, 4.6f, -6.9f), new(4.4f, 1.4f, 1), 0.12f))
            .Paint(rootDark).Row(5, new(5.1f, 0, 0.2f), r => r
                .Horn(5, 0.34f, 0.08f, new(-10, 3.4f, -7.8f), new(-9.4f, 1.8f, -8.2f), new(-9.8f, 0.2f, -7.7f), new(-9.3f, -1.1f, -7)));
    }

    static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Mottled, lighter where it leans to the sun.</summary>
    static Color Grain(Vector3 at, Vector3 normal) => Color
        .Lerp(Paints.SandShade, Paints.Sand, 0.62f - normal.X * 0.9f - normal.Z * 0.5f + 0.5f * (Noise.At(at.X * 0.23f, at.Z * 0.3f) - 0.5f));

    static Color Below(Vector3 at, Vector3 normal) => Color.Lerp(rootDark, Paints.ChitinDark, 0.4f - normal.Y * 0.5f);
}
