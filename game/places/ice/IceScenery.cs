/*
 * Holds the models of sea, floes, coast, valley and frozen things under their names, each with the
 * recipe for its mesh. Ice.Place lists this table among its models, and CubeMap asks for its cube
 * by name. Recipes that are long or used more than once are the methods below the table. Noise and
 * dice start from fixed seeds, so a name gives the same shape each time, and another seed gives
 * another outline. Most tints are worked out from the slope of a face, so changing a shape moves
 * its snow too.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Sea, ice and the station under it.</summary>
public static class IceScenery
{
    /// <summary>
    /// The names are looked up as text, so a changed key has to be changed in its users too. In the
    /// water, the power leaves the edges at -500 and 500 but draws the middle to -500 + 1000 *
    /// 0.218, about -282, which crowds the patches on the low side. X must not go below -500 there:
    /// MathF.Pow gives NaN for a negative base.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["TEST__04_WATER_MDL"] = Solid(m => m
            .Ground(1000, 2000, 60, 90, (_, _) => 0)
            // small patches near the plane of play, wide ones far off
            .Shaped(p => p with { X = -500 + 1000 * MathF.Pow(p.X / 1000 + 0.5f, 2.2f) }).Tinted(Waves), 30),
        ["_04_FLOEFOAM01_MDL"] = new(Surface.Glass, () => HazeModels.Foam("FloeFoam", 3.2f, 3.4f)),
        ["TEST__04_FOAM01_MDL"] = new(Surface.Glass, () => HazeModels.Foam("Foam", 11, 13.4f)),
        ["_04_ICEFLOES01_MDL"] = Solid(m => m
            .Paint(Paints.Ice).Plate(6, Terrain.Floe(148, 158, 3))
            .Paint(Paints.Snow).At(new(0, 3.4f, 0), top => top.Plate(3, Terrain.Floe(136, 146, 3))), 6),
        ["_04_FLOES_DECAL01_MDL"] = Solid(BrokenIce, 5),

        ["TEST__04_ICEBERG_MDL"] = Solid(m => m.Boulder(new(500, 188, 584), 8, detail: 3, bumps: 0.9f).Tinted(Terrain.Snowy), 6),
        // the sea has eaten through it
        ["IceArch"] = Solid(m => m
            .Horn(9, 290, 170, new(-820, -60, 0), new(-700, 330, 20), new(-420, 640, 40), new(0, 760, 30), new(360, 660, 0), new(600, 330, -30), new(690, -60, -40))
            .Shaped(p => p * (0.8f + 0.42f * Noise.At(p.X * 0.006f + 3, p.Y * 0.007f + p.Z * 0.004f))).Tinted(Terrain.Snowy)
            .Boulder(new(900, 420, 800), 14, detail: 3, bumps: 0.8f, at: new(-900, 0, 40)).Tinted(Terrain.Snowy)
            .Boulder(new(620, 240, 600), 17, detail: 3, bumps: 0.8f, at: new(760, 0, -20)).Tinted(Terrain.Snowy), 1.6f),
        ["_04_GLACIER01_MDL"] = Solid(m => m.At(default, Coast).Tinted(Terrain.Snowy), 7),
        ["_04_GLACIER03_MDL"] = Solid(m => m.Massif(new(2850, 511, 1505), 5, cells: 30, isLevel: true).Tinted(Terrain.Snowy), 5),
        ["_04_ISLAND01_MDL"] = Solid(m => m.Massif(new(2183, 261, 2138), 9, cells: 16).Tinted(Land), 3),
        ["_04_ISLAND02_MDL"] = Solid(m => m.Massif(new(2913, 308, 2071), 2, cells: 18).Tinted(Land), 3),
        ["_04_PLATEAU_L01_MDL"] = Solid(m => m.Massif(new(4547, 626, 1069), 6, cells: 34, isLevel: true).Tinted(Terrain.Snowy), 2),
        ["_04_ICEPLATEAU_MDL"] = Solid(m => Floor(m, 4), 2),
        ["TEST__04_ICEPLATEAU_MDL"] = Solid(m => Floor(m, 11), 2),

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
        // half out of the ice: a worm that was here before anyone
        ["FrozenWorm"] = Solid(m => m
            .Paint(Color.Hex(0xc4bca8)).Tube(6, 9, [.. Enumerable.Range(0, 19).Select(i => Backbone(i))])
            .Each(17, (rib, i) => rib.At(Backbone(i + 1), r => r.Horn(5, 9, 4, new(0, 8, 0), new(-16, -20, -30), new(-10, -80 - 36 * MathF.Sin(i * 0.18f), -28), new(16, -116 - 50 * MathF.Sin(i * 0.18f), -4))))
            .At(Backbone(19), skull => skull
                .Hull(new(-20, 26, -30), new(-20, -24, -30), new(110, -30, -24), new(60, 34, -34), new(-20, 26, 20), new(-20, -24, 20), new(110, -30, 10), new(60, 34, 20))
                .Hull(new(0, -34, -26), new(90, -56, -20), new(10, -54, -26), new(0, -34, 10), new(90, -56, 0), new(10, -54, 10))
                .Paint(Paints.IceDeep * 0.5f).Ball(new(44, 8, -30), 12, 0)), 1.2f),
        // what lies in the ice, and will be met again
        ["BuriedWheel"] = new(Surfaces.Hull, () => EngineZeroModels.Frame),
        ["RunningWheel"] = new(Surfaces.Hull, () => new MeshBuilder("RunningWheel")
            .Model(EngineZeroModels.Frame).Around(6, m => m.Model(EngineZeroModels.Segment))
            .Paint(Color.Hex(0x38241c)).At(new(0, 0, 1), hub => hub.Lathe(24, new(0, 2.3f), new(0.2f, 2.3f)))
            .Paint(Color.Hex(0xa06020), 0.7f).Around(6, l => l.Row(3, new(0.5f, 0, 0), s => s.Box(new(-0.5f, 3.5f, -1.2f), new(0.24f, 0.8f, 0.1f)))).Build()),
        ["TEST__04_BLOCK_MDL"] = Solid(m => m
            .Paint(Paints.Ice).Box(default, new(53, 53, 46), 5)
            .Paint(Color.Lerp(Paints.Ice, Paints.Snow, 0.45f), 0.1f).Box(new(0, 0, -22), new(38, 38, 3), 1.4f), 1.7f),
    };

    /// <summary>One crest with a few sharp peaks that runs out flat; its left flank lies in the shadow.</summary>
    static SceneryKind Valley(Vector3 size, int seed) => Solid(m => m
        .Ground(size.X, size.Z, 26, 10, (x, z) =>
        {
            // Along runs from -1 to 1 over the length; away is 0 on the middle line and 1 at the
            // front and back edges.
            float along = x / size.X * 2, away = MathF.Abs(z) / size.Z * 2;
            // Folding the noise makes a sharp ridge where it crosses 0.5, and foot falls to
            // nothing at all four edges.
            float peak = 1 - MathF.Abs(2 * Noise.At(x / size.X * 5 + seed * 3.1f, seed) - 1), foot = (1 - along * along) * (1 - away);
            // Squaring narrows the peaks. For a height of 607, apart from the fine noise, the
            // middle reaches 303 where peak is 1 and only -91 where it is 0, while the edges lie
            // at -303.
            return ((0.35f + 0.65f * peak * peak) * foot + 0.06f * Noise.At(x * 0.02f, z * 0.02f) - 0.5f) * size.Y;
        })
        .Tinted((_, n) => Color.Lerp(Paints.Snow, Paints.IceDeep, Math.Clamp(-n.X * 1.1f - 0.05f, 0, 0.8f))), 5);

    /// <summary>Ground that carries: low drifts with blue ice between them, blocks along its front, boulders behind.</summary>
    static void Floor(MeshBuilder m, int seed)
    {
        // Blocks and boulders draw from the same dice in turn, so one more draw changes the sizes
        // of those that come after.
        var dice = new Random(seed);
        float Vary(float from, float to) => from + (to - from) * dice.NextSingle();
        // The drifts fade out over the last 90 units at either end, so pieces set end to end meet
        // at the same height of -8. At X 503 half of the drift is left.
        m.Ground(1096, 300, 16, 7, (x, z) => Drift(x, z) * Math.Clamp((548 - MathF.Abs(x)) / 90, 0, 1) - 8)
            .Tinted((at, n) => Color.Lerp(Paints.Ice, Paints.Snow, Math.Clamp(0.25f + 1.5f * Noise.At(at.X * 0.011f + seed, at.Z * 0.02f), 0, 1)));
        // The middles go from -488 to 488 in steps of 122, and the narrowest block is 125 wide, so
        // the front is closed.
        for (int i = 0; i < 9; i++)
        {
            var size = new Vector3(Vary(125, 165), Vary(120, 190), Vary(60, 100));
            // The rock is shaped around zero first, because Upright tells top from bottom by the
            // sign of Y; only then is it sized and moved. A point at -0.5 goes down to -0.8 and
            // out to 1.7 times its X.
            m.Rock(default, 0.52f, seed + i, detail: 1, bumps: 0.5f).Shaped(p => new Vector3(-488 + i * 122, -size.Y * 0.45f, -138) + Upright(p) * size).Tinted(Terrain.Snowy);
        }
        // At X -410, -140, 130 and 400, close to the back edge at Z 150.
        for (int i = 0; i < 4; i++)
            m.Boulder(new(Vary(180, 290), Vary(70, 130), 90), seed + 20 + i, detail: 1, bumps: 0.5f, at: new(-410 + i * 270, -12, 130)).Tinted(Terrain.Snowy);
        // As long as the ground and 10 less deep, it gives the thin sheet above it a body.
        m.At(new(0, -14, 0), under => under.Slab(new(1096, 200, 290), seed, detail: 2)).Tinted(Terrain.Snowy);

        // Half the frequency along X makes the drifts twice as long as they are deep; the seed
        // shifts them, so the two floors differ.
        float Drift(float x, float z) => 22 * Noise.At(x * 0.006f + seed, z * 0.012f);

        // round above, steep below: where the ground ends one sees a cliff, no row of balls
        static Vector3 Upright(Vector3 p) => p.Y > 0 ? p : p * new Vector3(1 - p.Y * 1.4f, 1.6f, 1);
    }

    /// <summary>
    /// Spine, ribs and skull take their places from here, so they bend together. Joint 0 lies at X
    /// -460, joint 19, the skull, at 414, and a full wave takes about 15 joints.
    /// </summary>
    static Vector3 Backbone(float i) => new(i * 46 - 460, 34 * MathF.Sin(i * 0.42f), 0);

    static void BrokenIce(MeshBuilder m)
    {
        m.Paint(Paints.Snow);
        for (int i = 0; i < 14; i++)
        {
            // 2.4 radians is nearly the golden angle, so the floes don't line up in rays.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The root keeps them evenly dense: the first lies in the middle, the last about 162
            // out.
            float far = 45 * MathF.Sqrt(i);
            m.At(new(cos * far, 0, sin * far), floe => floe.Plate(2.3f, Terrain.Floe(70 - i * 2, 60 - i, i)));
        }
    }

    /// <summary>Nine round-backed cliffs, higher to the right. Its origin is on the front edge, above the middle.</summary>
    static void Coast(MeshBuilder m)
    {
        // The foot lies at about -979, and everything here stands on it or is centred on it.
        const float width = 1448, height = 1631, depth = 2684, foot = -0.6f * height;
        // Its underside is at the foot, and it closes the ground between the cliffs.
        m.Box(new(0, foot + 30, depth / 2), new(width, 60, depth), 20);
        for (int i = 0; i < 9; i++)
        {
            // Heights grow from 538 to 1631, with cliffs 1, 4 and 7 cut to 0.8 so that the rise
            // isn't even. The front steps back by 120 to 560: for i = 1, 37 % 5 is 2, which gives
            // 340.
            float high = height * (0.33f + 0.67f * i / 8) * (i % 3 == 1 ? 0.8f : 1), front = 120 + i * 37 % 5 * 110;
            // The boulder is twice as high as the cliff because its lower half lies under the
            // foot; the highest ends at about 652. Each is 348 wide at a spacing of 159, so they
            // merge, and all of them end at the same depth behind.
            m.Boulder(new(width * 0.24f, high * 2, depth - front), 30 + i, detail: 2, bumps: 0.5f,
                at: new((i - 4) * width * 0.11f, foot, front + (depth - front) / 2));
        }
    }

    /// <summary>
    /// Rock is bare up to a normal.Y of 0.35 and wholly white from about 0.8; at 0.58 it is half
    /// and half.
    /// </summary>
    static Color Land(Vector3 at, Vector3 normal) => Color.Lerp(Paints.ColdRock, Paints.Snow, Math.Clamp((normal.Y - 0.35f) * 2.2f, 0, 1));

    /// <summary>
    /// The sea is flat and its normals are alike, so the colour comes from the place alone: broad
    /// patches, with ripples about six times finer over them.
    /// </summary>
    static Color Waves(Vector3 at, Vector3 normal) =>
        Color.Lerp(Paints.Sea, Paints.IceDeep,
            Noise.At(at.X * 0.05f, at.Z * 0.09f) * 1.5f - 0.4f + 0.25f * Noise.At(at.X * 0.31f, at.Z * 0.5f));
}
