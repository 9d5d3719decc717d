using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Basalt, melt and what holds it back.</summary>
public static class LavaScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_06_ROCK01A_MDL"] = Rock(365, 318, 420, 1, 4),
        ["_06_ROCK01C_MDL"] = Rock(103, 59, 100, 2, 3),
        ["_06_ROCK01D_MDL"] = Rock(97, 77, 77, 3, 2),
        ["_06_ROCK02_MDL"] = Rock(345, 471, 319, 4, 5),
        ["_06_ROCK03_MDL"] = Rock(255, 200, 298, 5, 3),
        ["_06_ROCK04A_MDL"] = Rock(167, 134, 179, 6, 5),
        ["_06_ROCK04B_MDL"] = Rock(129, 106, 131, 7, 4),
        ["_06_ROCK05A_MDL"] = Rock(325, 401, 237, 8, 6),
        ["_06_ROCK06A_MDL"] = Rock(369, 164, 364, 9, 2),

        ["_06_LAVA_01_MDL"] = Melt(m => m.Ground(5244, 1867, 60, 22, (x, z) => 500 * Noise.At(x * 0.002f, z * 0.004f) - 250)),
        ["_06_LAVA_PLANE_MDL"] = Melt(m => m.Ground(800, 1600, 4, 8, (_, _) => 0), 12),
        ["_06_LVPLAT_01_MDL"] = Solid(m => m.Paint(Paints.Crust).Plate(6.4f, Terrain.Floe(290, 750, 4)), 12),
        ["_06_LVPLAT_01_SHORE_MDL"] = Melt(m => m.Plate(0.5f, Terrain.Floe(244, 765, 4)), 12),
        ["_06_LAVA_CASC_01_MDL"] = Melt(m => Cascade(m, 1759, 276, 1600), 5),
        ["_06_LAVA_CASC01B_MDL"] = Melt(m => Cascade(m, 295, 269, 1600), 5),
        ["_06_LAVA_FLOW_01_MDL"] = Melt(m => m.Boulder(new(261, 46, 88), 5)),
        ["_06_LAVAPIT_01_MDL"] = Solid(m => Pit(m, 74), 2),
        ["_06_LAVAPIT02_MDL"] = Solid(m => Pit(m, 500), 2),

        ["_06_DAM_01_MDL"] = Steel(m => m
            .Paint(Paints.Rust)
            .Extrude(1147, new(-1002, -250), new(1002, -250), new(900, 120), new(760, 250), new(-760, 250), new(-900, 120)).Greebles(80, 40)
            .Paint(Paints.Basalt)
            .Row(7, new(290, 0, 0), r => r
                .Hull(new(-910, -250, -573), new(-830, -250, -573), new(-910, -250, -520), new(-830, 240, -540), new(-910, 240, -540),
                    new(-870, 240, -480)))
            .Paint(Paints.FurnaceLamp, 1.5f).Row(6, new(290, 0, 0), r => r.Box(new(-725, 190, -574), new(120, 12, 6))), 3.5f),
        ["_06_DAM_01_LAVA_MDL"] = Melt(m => Cascade(m, 1159, 434, 637), 3.5f),
        ["_06_DAM_01_SHORE_MDL"] = Solid(m => m.Massif(new(1837, 118, 990), 8, cells: 24).Tinted(Cinder), 3.5f),

        ["_06_OUTLET_MDL"] = Steel(m => m
            .Paint(Paints.Rust).Box(new(0, 0, 40), new(679, 485, 180), 30).Greebles(30, 24)
            .Paint(Paints.RustLight).Mirror(e => e.Box(new(150, 20, -60), new(70, 330, 140), 16))
            .Box(new(0, 180, -60), new(330, 60, 140), 16).Box(new(0, -190, -50), new(360, 50, 160), 16)
            .Paint(Paints.Lava, 0.7f).Box(new(0, 0, -54), new(230, 300, 10))),
        // they share the outlet's place and stand at its sides
        ["_06_OUTLET_END_L_MDL"] = Steel(m => m.Paint(Paints.Basalt).Box(new(-390, 0, 0), new(100, 439, 198), 24)),
        ["_06_OUTLET_END_R_MDL"] = Steel(m => m.Paint(Paints.Basalt).Box(new(390, 0, 0), new(100, 439, 198), 24)),
        ["_06_OUTLET_LAVA_MDL"] = Melt(m => Cascade(m, 117, 400, 149)),

        ["TEST__06_GRAD2_MDL"] = new(HazeModels.Far, () => HazeModels
            .Sheet("Furnace", new Color(0.9f, 0.36f, 0.1f, 0.7f), new Color(0.3f, 0.08f, 0.03f, 0))),
        ["TEST__06_GRAD3_MDL"] = new(HazeModels.Far, () => HazeModels
            .Sheet("Embers", new Color(0.7f, 0.2f, 0.08f, 0.6f), new Color(0.2f, 0.05f, 0.03f, 0))),
        ["TEST__06_HAZE_01_MDL"] = new(HazeModels.Far, () => HazeModels
            .Sheet("Heat", new Color(0.9f, 0.5f, 0.2f, 0.25f), new Color(0.9f, 0.4f, 0.1f, 0))),
    };

    static SceneryKind Melt(Action<MeshBuilder> part, float scale = 1) => SceneryKind
        .Of(Surfaces.Melt, m => part(m.Paint(Color.White, 0.6f)), scale);

    static SceneryKind Rock(float width, float height, float depth, int seed, float scale) =>
        Solid(m => m.Boulder(new(width, height, depth), seed, bumps: 0.7f).Tinted(Cinder), scale);

    static void Pit(MeshBuilder m, float width) => m
        .Paint(Paints.Basalt).Mirror(side => side.Box(new(width * 0.46f, 0, 0), new(width * 0.08f, 239, 94), 6))
        .Box(new(0, -100, 0), new(width, 40, 94), 6).Box(new(0, -20, 40), new(width, 200, 14), 4)
        .Paint(Paints.Lava, 1).Box(new(0, -70, -4), new(width * 0.84f, 24, 80));

    /// <summary>Bends over an edge at the back and falls towards the camera.</summary>
    static void Cascade(MeshBuilder m, float width, float height, float depth) => m
        .Ground(width, depth, 20, 30, (x, z) =>
        {
            float t = z / depth + 0.5f;
            return (t * t * (3 - 2 * t) - 0.5f) * height + MathF.Sin(x / width * 40) * height * 0.015f;
        });

    static Color Cinder(Vector3 at, Vector3 normal) => Color.Lerp(Paints.Basalt, Paints.Crust * 1.6f, -normal.Y);
}
