using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>White stone, gold light, and the sky around the last place.</summary>
public static class FortressScenery
{
    static readonly Surface shell = new("sky shell") { isLit = false, isFogged = false };

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_08_BLOCK01_MDL"] = Block(187, 103, 208, 1),
        ["_08_BLOCK_02_MDL"] = Block(291, 112, 209, 2),
        ["_08_BLOCK_04_MDL"] = Block(454, 62, 205, 3),
        ["_08_BLOCK_08_MDL"] = Block(247, 711, 92, 4),
        ["_08_BLOCK09_MDL"] = Block(342, 800, 229, 5),

        ["_08_LIGHTROCK_L_MDL"] = GlowRock(379, 337, 226, 1),
        ["_08_LIGHTROCK_M_MDL"] = GlowRock(265, 234, 164, 2),
        ["_08_LIGHTROCK_S_MDL"] = GlowRock(141, 242, 146, 3),
        ["_08_LIGHTROCK_D1_MDL"] = GlowRock(259, 33, 79, 4),
        ["_08_LIGHTROCK_D2_MDL"] = GlowRock(88, 57, 69, 5),
        ["_08_LIGHTROCK_D3_MDL"] = GlowRock(110, 19, 41, 6),

        ["_08_BGPIPE_MID_MDL"] = Stone(m => m
            .Paint(Paints.Marble).AlongX(p => p.Lathe(14, new(-661, 500), new(661, 500))).Shaped(Flat(0.3f))
            .Paint(Paints.Violet)
            .Row(4, new(330, 0, 0), r => r
                .At(new(-496, 0, 0), b => b.Lathe(14, new(-40, 567), new(40, 567)), turn: new(0, 90, 0)).Shaped(Flat(0.3f)))
            .Paint(Paints.Gold, 1.5f).Row(3, new(330, 0, 0), l => l.Box(new(-330, 0, -152), new(160, 20, 12)))),
        ["_08_BGPIPE_END_MDL"] = Stone(m => m
            .Paint(Paints.Marble)
            .AlongX(p => p.Lathe(14, new(-689, 500), new(400, 500), new(560, 655), new(689, 560)))
            .Shaped(Flat(0.39f))
            .Paint(Paints.Gold, 1.5f).AlongX(p => p.Lathe(14, new(680, 400), new(696, 380))).Shaped(Flat(0.39f))),

        // open towards the camera
        ["_08_ENTRY2_MDL"] = Stone(m => m
            .Paint(Paints.Violet).Box(new(0, 0, 1100), new(5197, 3583, 130))
            .Paint(Paints.Marble)
            .Mirror(s => s
                .Box(new(0, 1400, 0), new(5197, 780, 2337), 60)
                .Row(6, new(900, 0, 0), p => p.Box(new(-2250, 940, 400), new(300, 240, 1400), 30)), isUpright: true)
            .Row(6, new(900, 0, 0), p => p.Box(new(-2250, 0, 960), new(260, 2100, 240), 30))
            .Paint(Paints.Gold, 1.6f).Row(5, new(900, 0, 0), p => p.Box(new(-1800, 0, 1020), new(40, 1500, 30)))),
        ["_08_SAT_MDL"] = Stone(m => m
            .Paint(Paints.Marble).Lathe(10, new(-230, 120), new(-150, 230), new(150, 230), new(230, 90)).Greebles(16, 30)
            .Paint(Paints.Violet)
            .Mirror(w => w
                .Box(new(400, 0, 0), new(400, 620, 20), 6)
                .Paint(Paints.Marble).Row(4, new(0, 150, 0), r => r.Box(new(400, -225, 0), new(400, 12, 30)))
                .Tube(4, 20, new(180, 0, 0), new(600, 0, 0)))
            .Mirror(w => w
                .Tube(5, 18, new(0, 200, 0), new(0, 660, 0))
                .Paint(Paints.Gold, 1.7f).Ball(new(0, 640, 0), 24, 0), isUpright: true)),
        ["_02_FLASHER_MDL"] = Stone(m => m
            .Paint(Paints.Violet).Box(default, new(11, 44, 51), 3)
            .Paint(Paints.Ember, 2).Mirror(l => l.Box(new(5, 0, 0), new(2, 30, 36))), 2),

        ["_08_FINALSKY01_MDL"] = Sky(new(3059, 4167, 7444), Color.Hex(0x2c1c50), Color.Hex(0x9a6478)),
        ["_08_FINALSKY_02_MDL"] = Veil(new(2549, 2778, 5726), Color.Hex(0x40285c)),
        ["_08_FINALSKY03_MDL"] = Veil(new(2231, 2198, 5025), Color.Hex(0x5c3848)),
        ["_08_FINALSKY_SPH_MDL"] = Veil(new(1022, 1024, 1022), Color.Hex(0x4c3450)),
        ["_08_FINALSKY_SP2_MDL"] = Veil(new(1028, 1030, 1028), Color.Hex(0x3c2c54)),
        ["_08_FINALSKY_SP3_MDL"] = SceneryKind.Of(shell, m => m
            .Ball(default, 520, 4)
            .Tinted((_, n) => Color.Lerp(Color.Hex(0x241640), Paints.Gold, 0.1f + n.Y * 0.4f + n.X * 0.3f - n.Z * 0.2f))
            .Paint(Paints.Gold).At(default, r => r.Ring(48, 705, 120, 3), turn: new(74, 0, 0))),
        ["_08_CLOUDS_MDL"] = new(HazeModels.Far, () => HazeModels
            .Sheet("Clouds", new Color(0.9f, 0.7f, 0.5f, 0.3f), new Color(0.5f, 0.3f, 0.6f, 0))),
        ["_08_CLOUDS_GRAD_MDL"] = new(HazeModels.Far, () => HazeModels
            .Sheet("CloudLight", new Color(1, 0.8f, 0.5f, 0.35f), new Color(0.8f, 0.5f, 0.6f, 0))),
    };

    static SceneryKind Stone(Action<MeshBuilder> part, float scale = 1) => SceneryKind.Of(Surfaces.Stone, part, scale);

    static SceneryKind Block(float width, float height, float depth, int seed)
    {
        float least = MathF.Min(width, MathF.Min(height, depth)), edge = least * 0.08f;
        return Stone(m => m
            .Paint(Paints.Marble).Box(default, new(width, height, depth), edge)
            .Paint(Color.Lerp(Paints.Marble, Paints.Violet, 0.4f))
            .Mirror(c => c
                .Box(new(width * (0.2f + seed % 3 * 0.06f), 0, 0), new(width * 0.08f, height * 0.96f, depth * 1.02f), edge * 0.3f))
            .Paint(Paints.Gold, 1.6f).Box(new(0, height * 0.3f, -depth * 0.505f), new(width * 0.22f, least * 0.035f, depth * 0.02f)), 2);
    }

    /// <summary>Facets where the light comes through, others where it does not.</summary>
    static SceneryKind GlowRock(float width, float height, float depth, int seed) => SceneryKind.Of(Surface.Solid, m => m
        .Paint(Color.White, 0.7f).Boulder(new(width, height, depth), seed, bumps: 0.9f)
        .Tinted((at, n) => Color
            .Lerp(Color.Hex(0x3c2c50), Color.Hex(0xf0d8ff),
                2.4f * Noise.At(at.X * 4 / width + seed, at.Y * 4 / height + n.Z) - 0.9f)), 1.5f);

    static SceneryKind Sky(Vector3 size, Color above, Color below) =>
        SceneryKind.Of(shell, m => m
            .Ball(default, 0.5f, 4).Tinted((at, _) => Color.Lerp(below, above, at.Y * 2.4f + 0.5f)).Inside().Shaped(p => p * size), 10);

    /// <summary>An inner layer that only adds light, more of it near the horizon.</summary>
    static SceneryKind Veil(Vector3 size, Color color) =>
        SceneryKind.Of(HazeModels.Far, m => m
            .Ball(default, 0.5f, 4)
            .Tinted((at, _) => color.WithAlpha(0.5f * Math.Clamp(1 - MathF.Abs(at.Y) * 3, 0, 1) * Noise.At(at.X * 9, at.Z * 9))).Inside()
            .Shaped(p => p * size), 10);

    static Func<Vector3, Vector3> Flat(float depth) => p => p * new Vector3(1, 1, depth);
}
