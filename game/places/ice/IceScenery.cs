using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Sea, ice and the station under it.</summary>
public static class IceScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["TEST__04_WATER_MDL"] = Solid(m => m.Ground(1000, 2000, 60, 120, (_, _) => 0).Tinted(Waves), 30),
        ["_04_FLOEFOAM01_MDL"] = new(Surface.Glass, () => HazeModels.Foam("FloeFoam", 3.2f, 3.4f)),
        ["TEST__04_FOAM01_MDL"] = new(Surface.Glass, () => HazeModels.Foam("Foam", 11, 13.4f)),
        ["_04_ICEFLOES01_MDL"] = Solid(m => m
            .Paint(Paints.Ice).Plate(6, Terrain.Floe(148, 158, 3))
            .Paint(Paints.Snow).At(new(0, 3.4f, 0), top => top.Plate(3, Terrain.Floe(136, 146, 3))), 6),
        ["_04_FLOES_DECAL01_MDL"] = Solid(BrokenIce, 5),

        ["TEST__04_ICEBERG_MDL"] = Solid(m => m.Boulder(new(500, 188, 584), 8, detail: 3, bumps: 0.9f).Tinted(Terrain.Snowy), 6),
        ["_04_GLACIER01_MDL"] = Solid(m => m.Massif(new(1448, 1631, 2684), 3, cells: 26, isLevel: true).Tinted(Terrain.Snowy), 7),
        ["_04_GLACIER03_MDL"] = Solid(m => m.Massif(new(2850, 511, 1505), 5, cells: 30, isLevel: true).Tinted(Terrain.Snowy), 5),
        ["_04_ISLAND01_MDL"] = Solid(m => m.Massif(new(2183, 261, 2138), 9, cells: 26).Tinted(Terrain.SnowyRock), 3),
        ["_04_ISLAND02_MDL"] = Solid(m => m.Massif(new(2913, 308, 2071), 2, cells: 30).Tinted(Terrain.SnowyRock), 3),
        ["_04_PLATEAU_L01_MDL"] = Solid(m => m.Massif(new(4547, 626, 1069), 6, cells: 34, isLevel: true).Tinted(Terrain.Snowy), 2),
        ["_04_ICEPLATEAU_MDL"] = Solid(m => m.Slab(new(1096, 220, 352), 4).Tinted(Terrain.Snowy), 2),
        ["TEST__04_ICEPLATEAU_MDL"] = Solid(m => m.Slab(new(1096, 220, 352), 11).Tinted(Terrain.Snowy), 2),

        ["_04_VALLEY_GROUND_MDL"] = Valley(new(2873, 607, 1047), 21),
        ["_04_VALLEY_PART_A_MDL"] = Valley(new(1124, 618, 835), 22),
        ["_04_VALLEY_PART_B_MDL"] = Valley(new(1067, 404, 708), 23),
        ["_04_VALLEY_PART_C_MDL"] = Valley(new(983, 559, 1045), 24),
        ["_04_VALLEY_PART_D_MDL"] = Valley(new(546, 284, 599), 25),
        ["_04_VALLEY_BG_A_MDL"] = Valley(new(3375, 592, 1222), 26),
        ["_04_VALLEY_BG_B_MDL"] = Valley(new(1734, 662, 980), 27),

        // its origin lies a fifth below the root, where it breaks off
        ["_04_ICICLE_NEW_MDL"] = Solid(m => m
            .Paint(Paints.Ice).Spire(new(0, 247, 0), new(0, -987, 0), 190, 5)
            .Paint(Paints.Snow).Boulder(new(469, 150, 449), 6, detail: 1, at: new(0, 190, 0)), 0.2f),
        ["_04_ICICLE_S01_MDL"] = Solid(m => m.Paint(Paints.Ice).Spires(506, 1282, 1)),
        ["_04_ICICLE_S02_MDL"] = Solid(m => m.Paint(Paints.Ice).Spires(525, 1206, 2)),
        ["_04_ICICLE_L01_MDL"] = Solid(m => m.Paint(Paints.Ice).Spires(889, 2923, 3)),
        ["_04_ICICLE_L02_MDL"] = Solid(m => m.Paint(Paints.Ice).Spires(627, 3007, 4)),
        ["_04_ICICLES01_MDL"] = Solid(m => m.Paint(Paints.Ice).Fringe(593, 173, 124, 9, 1)),
        ["_04_ICICLES02_MDL"] = Solid(m => m.Paint(Paints.Ice).Fringe(323, 261, 137, 6, 2)),
        ["_04_ICICLES_04_MDL"] = Solid(m => m.Paint(Paints.Ice).Fringe(360, 291, 161, 5, 3)),
        ["TEST__04_BLOCK_MDL"] = Solid(m => m
            .Paint(Paints.Ice).Box(default, new(53, 53, 46), 5)
            .Paint(Color.Lerp(Paints.Ice, Paints.Snow, 0.45f), 0.1f).Box(new(0, 0, -22), new(38, 38, 3), 1.4f), 1.7f),

        ["_04_CAVE_MDL"] = Solid(m => m.Boulder(new(7566, 5815, 6457), 12, detail: 3).Tinted(Vault).Inside()),
        ["_04_CAVE_SNOW_MDL"] = Solid(m => m.Massif(new(7127, 1604, 6223), 13, cells: 28).Tinted(Terrain.Snowy)),
        ["TEST_WALL2_MDL"] = Solid(m => m.Boulder(new(11911, 10107, 12450), 14, detail: 3, bumps: 0.7f).Tinted(Vault).Inside(), 0.7f),
        ["TEST__04_ENTR_MDL"] = Solid(m => m
            .Paint(Paints.Ice)
            .AlongX(mouth => mouth.Around(14, rock => rock.Boulder(new(330, 420, 1230), 17, at: new(690, 0, 0))))
            .Tinted(Vault)),
        ["_04_ICECAVE_BG_01_MDL"] = CaveWall(5051, 1952, 691, 1),
        ["_04_ICECAVE_BG_02_MDL"] = CaveWall(3864, 1952, 672, 2),
        ["_04_ICECAVE_BG_FILL_MDL"] = CaveWall(15594, 2444, 429, 3),

        // floor and ceiling of a passage; the ship flies between them
        ["_04_SEG_B_01_MDL"] = Passage(1531, 861, 30, 1),
        ["_04_SEG_B_02_MDL"] = Passage(1935, 864, 30, 2),
        ["_04_SEG_B_03_MDL"] = Passage(1558, 882, 40, 3),
        ["_04_SEG_E_01_MDL"] = Passage(1398, 861, 77, 4),
        ["_04_SEG_E_02_MDL"] = Passage(1131, 865, 30, 5),
        ["_04_SEG_E_03_MDL"] = Passage(1317, 863, 30, 6),
        ["_04_SEG_E__04_MDL"] = Passage(2434, 864, 30, 7),
        ["_04_SEG_E_05_MDL"] = Passage(3524, 864, 40, 8),
        ["_04_SEG_E_06_MDL"] = Passage(3763, 863, 40, 9),
    };

    static SceneryKind Valley(Vector3 size, int seed) => Solid(m => m.Massif(size, seed, peaks: 3).Tinted(Terrain.Snowy), 5);

    static SceneryKind CaveWall(float width, float height, float depth, int seed) => Solid(m => m
        .At(default, wall => wall.Ground(width, height, (int)(width / 260), (int)(height / 200), (x, z) =>
            (Noise.At(x * 0.0016f + seed * 9, z * 0.002f) * 0.8f + Noise.At(x * 0.006f, z * 0.006f + seed) * 0.2f - 0.5f) * depth), turn: new(-90,
                0, 0))
        .Tinted(Vault));

    static SceneryKind Passage(float width, float height, float thick, int seed) => Solid(m => m
        .Mirror(side => side.At(new(0, -height / 2 + thick, 0), floor => floor.Slab(new(width, thick, 123), seed)), isUpright: true)
        .Tinted(Terrain.Snowy));

    static void BrokenIce(MeshBuilder m)
    {
        m.Paint(Paints.Snow);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = 45 * MathF.Sqrt(i);
            m.At(new(cos * far, 0, sin * far), floe => floe.Plate(2.3f, Terrain.Floe(70 - i * 2, 60 - i, i)));
        }
    }

    static Color Waves(Vector3 at, Vector3 normal) =>
        Color.Lerp(Paints.Sea, Paints.IceDeep,
            Noise.At(at.X * 0.05f, at.Z * 0.09f) * 1.5f - 0.4f + 0.25f * Noise.At(at.X * 0.31f, at.Z * 0.5f));

    static Color Vault(Vector3 at, Vector3 normal) => Color.Lerp(Paints.IceDeep, Paints.Ice, 0.35f + 0.5f * normal.Y + 0.2f * normal.X);
}
