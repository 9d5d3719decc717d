/*
 * Maps model names to recipes that build the rocks, melt, dam, outlet and heat glows of the lava
 * scenery in code. Most entries call a helper that picks the surface and passes a MeshBuilder to
 * the entry's callback; SceneryKind supplies Solid, Steel and Of, and TowerScenery lends
 * LargeSteel for the dam. The tap, the hazes and the cascades construct their SceneryKind from a
 * surface and a function that returns a finished mesh. The surfaces above the table are read while
 * it is being filled, and static fields are set in written order, so they have to stay above it.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Basalt, melt and what holds it back.</summary>
public static class LavaScenery
{
    /// <summary>What comes out of a narrow mouth has small plates.</summary>
    static readonly Surface tap = Surfaces.Melt with { pictureSize = 7 };

    /// <summary>Large plates right behind the fight: shots that cross them must not be lost between cracks.</summary>
    public static readonly Surface Calm = Surfaces.Melt with { pictureSize = 64 };

    /// <summary>
    /// The indexer form overwrites silently, so a key written twice keeps just its last recipe.
    /// Some entries belong together: the dam, its lava and its shore share the scale 3.5, and a
    /// change to one of them alone pulls the three apart.
    /// </summary>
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
        ["_06_LVPLAT_01_MDL"] = Solid(m => m.Paint(Paints.Crust, 0.16f).Plate(6.4f, Terrain.Floe(290, 750, 4)), 12),
        ["_06_LVPLAT_01_SHORE_MDL"] = Melt(m => m.Plate(0.5f, Terrain.Floe(244, 765, 4)), 12),
        ["_06_LAVA_CASC_01_MDL"] = Cascade(1759, 276, 1600, fall: 1 / 6f),
        ["_06_LAVA_CASC01B_MDL"] = Cascade(295, 269, 1600, fall: 0.8f),
        ["_06_LAVAPIT_01_MDL"] = Solid(m => Pit(m, 74), 2),
        ["_06_LAVAPIT02_MDL"] = Solid(m => Pit(m, 500), 2),

        ["_06_DAM_01_MDL"] = TowerScenery.LargeSteel(m => m
            .Mirror(end => end
                .Paint(Paints.Umber)
                .Hull(new(1002, -250, -573), new(1002, -250, 573), new(561, -250, -573), new(561, -250, 573),
                    new(1002, 250, -430), new(1002, 250, 430), new(650, 250, -430), new(650, 250, 430))
                .Paint(Paints.Soot)
                .Row(2, new(-200, 0, 0), b => b.At(new(920, -60, 520), f => f.Box(default, new(70, 360, 110), 10), turn: new(-16, 0, 0)))
                .Box(new(826, 238, 0), new(380, 30, 900), 8)
                .Paint(Paints.FurnaceLamp, 1.5f).Row(4, new(-100, 0, 0), l => l.Box(new(970, 238, 452), new(40, 8, 6))))
            .Paint(Paints.Soot).Box(new(0, -190, 0), new(1180, 120, 560), 20)
            .Box(new(0, 215, 0), new(1320, 46, 340), 10)
            .Paint(Paints.Umber).Row(4, new(290, 0, 0), pier => pier.Box(new(-435, 0, 0), new(66, 440, 440), 14))
            .Paint(Paints.FurnaceLamp, 1.5f).Row(5, new(290, 0, 0), l => l.Box(new(-580, 243, 172), new(50, 8, 6))), 3.5f),
        ["_06_DAM_01_LAVA_MDL"] = Melt(m => m
            .Paint(Color.White, 0.9f).Ground(1159, 637, 14, 20, (x, z) =>
            {
                // Zero on the level part, up to z = -0.05 * 637, about -32; from there it grows
                // evenly and reaches 1 at z = 318.5, half the depth.
                float over = MathF.Max(0, z / 637 + 0.05f) / 0.55f;
                // Squaring makes the melt leave the level part without a kink and drop ever
                // steeper, from 217 to -217. The sine depends on x alone, so its ridges of 5 units
                // run straight down the fall.
                return 217 - 434 * over * over + MathF.Sin(x * 0.05f) * 5;
            }), 3.5f),
        ["_06_DAM_01_SHORE_MDL"] = Solid(m => m.Massif(new(1837, 118, 990), 8, cells: 24).Tinted(Cinder), 3.5f),

        ["_06_OUTLET_MDL"] = Steel(m => m
            .Paint(Paints.Soot).Box(new(0, 0, 80), new(679, 485, 100), 20)
            // amber, as red is left to what shoots, behind the bars of a gate
            .Paint(Color.Hex(0x7c3408), 0.3f).Box(new(0, -10, 28), new(300, 330, 10))
            .Paint(Paints.Soot).Row(3, new(75, 0, 0), bar => bar.Box(new(-75, -10, 18), new(16, 330, 12)))
            .Paint(Paints.Umber).Mirror(e => e.Box(new(220, 10, -20), new(150, 430, 210), 26).Greebles(8, 22))
            .Paint(Paints.Soot).Box(new(0, 190, -30), new(430, 84, 200), 20).Box(new(0, -205, -30), new(430, 64, 200), 16)),
        // they share the outlet's place and stand at its sides
        ["_06_OUTLET_END_L_MDL"] = Steel(m => m.Paint(Paints.Soot).Box(new(-390, 0, 0), new(100, 439, 198), 24)),
        ["_06_OUTLET_END_R_MDL"] = Steel(m => m.Paint(Paints.Soot).Box(new(390, 0, 0), new(100, 439, 198), 24)),
        ["_06_OUTLET_LAVA_MDL"] = new(tap, () => new MeshBuilder("Tap")
            .Paint(Color.White, 0.9f)
            .Hull(new(-44, 160, 74), new(44, 160, 74), new(-48, 150, -40), new(48, 150, -40), new(-48, 90, -66), new(48, 90, -66),
                new(-30, 90, -74), new(30, 90, -74), new(-58, -200, -66), new(58, -200, -66), new(-36, -200, -74), new(36, -200, -74))
            .Sized(Lib.vadDistFac).Build()),

        ["TEST__06_GRAD2_MDL"] = Glow("Furnace", Color.Hex(0x9e380f, 0.75f)),
        ["TEST__06_GRAD3_MDL"] = Glow("Embers", Color.Hex(0x801f0d, 0.6f)),
        ["TEST__06_HAZE_01_MDL"] = new(HazeModels.Far, () => HazeModels.Cloud("Heat", Vector3.UnitX, Color.Hex(0xe6661f), 0.12f, new(1, 1, 0))),
    };

    /// <summary>
    /// White at 0.5 is set before the part runs, so it holds just until the part paints for itself,
    /// as the dam's lava does with 0.9.
    /// </summary>
    static SceneryKind Melt(Action<MeshBuilder> part, float scale = 1) => SceneryKind
        .Of(Surfaces.Melt, m => part(m.Paint(Color.White, 0.5f)), scale);

    /// <summary>The glow of a fire that stands below the horizon: nearly gone at half its height.</summary>
    static SceneryKind Glow(string name, Color foot) => new(HazeModels.Far, () => HazeModels.Sheet(name, foot, foot.WithAlpha(0) * 0.3f));

    /// <summary>
    /// The bumps are the same for all, so size and seed are what tell one rock from another; the
    /// table uses each seed from 1 to 9 once.
    /// </summary>
    static SceneryKind Rock(float width, float height, float depth, int seed, float scale) =>
        Solid(m => m.Boulder(new(width, height, depth), seed, bumps: 0.7f).Tinted(Cinder), scale);

    /// <summary>Half full.</summary>
    static void Pit(MeshBuilder m, float width) => m
        .Paint(Paints.Soot).Mirror(side => side.Box(new(width * 0.46f, 0, 0), new(width * 0.08f, 239, 94), 6))
        .Box(new(0, -100, 0), new(width, 40, 94), 6)
        .Paint(Paints.Umber).Box(new(0, -20, 40), new(width, 200, 14), 4)
        .Paint(Color.Hex(0xb36119), 0.6f).Box(new(0, -40, -4), new(width * 0.84f, 80, 80));

    /// <summary>Level, then down to +x in an S over this share of its length, ever narrower. Its cracks run on over the edge.</summary>
    static SceneryKind Cascade(float width, float height, float depth, float fall)
    {
        // A flat sheet that gets its height from Shaped alone. It serves as a source of vertices,
        // and the scale 5 is given here because the kind returned below takes none.
        var bed = Melt(m => m
            .Ground(width, depth, 30, 12, (_, _) => 0)
            .Shaped(at =>
            {
                // Runs from 0 where the fall begins to 1 at the +x end, then is smoothed so that
                // both ends are level. With width 295 and fall 0.8 it starts at x = -88.5. The
                // fall divides, so it must be above 0; at 1 no level stretch is left.
                float t = Math.Clamp((at.X / width - 0.5f + fall) / fall, 0, 1), eased = t * t * (3 - 2 * t);
                // Height goes from +half to -half, 138 to -138 for a height of 276, while the
                // depth shrinks to 0.34 of itself, 1600 to 544.
                return new(at.X, (0.5f - eased) * height, at.Z * (1 - eased * 0.66f));
            }), 5);
        // Normals that point straight up let the steep part take the light as the level part does,
        // so no shading gives the bend away. The vertices are copies, the indices are the bed's
        // own.
        return new(Calm, () => new Mesh("Cascade", [.. bed.mesh.vertices.Select(v => v with { normal = Vector3.UnitY, color = v.color * 0.8f })], bed.mesh.indices) { isFlat = true });
    }

    /// <summary>
    /// Tints by direction alone, as if lit by melt from below: a wall has normal.Y 0 and stays
    /// Soot, a face turned straight down gets the full brightened Crust.
    /// </summary>
    static Color Cinder(Vector3 at, Vector3 normal) => Color.Lerp(Paints.Soot, Paints.Crust * 1.4f, -normal.Y);
}
