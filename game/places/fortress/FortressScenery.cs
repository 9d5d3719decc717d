/*
 * Maps the model names of the stage's scenery to the shapes built for them, in a table that
 * Fortress.Place hands to the game. Entries with a shape of their own call Stone, while Block and
 * GlowRock make variants from three sizes and a seed. Leaves and Ribs add parts to a builder they
 * are given. Paint colours the parts that come after it, so the order of calls in a chain matters.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>White stone, gold light, and the sky around the last place.</summary>
public static class FortressScenery
{
    /// <summary>The guard is dark: it stands out before this.</summary>
    static readonly Color pale = Color.Lerp(Paints.Marble, Color.White, 0.3f);

    /// <summary>
    /// One kind shared by the last names in the table, which need an entry but no shape of their
    /// own. Kinds reads it while being filled, so it has to be declared above.
    /// </summary>
    static readonly SceneryKind mark = Solid(m => m.Box(default, new(100)));

    /// <summary>
    /// Entries are set by index, so a name that occurs twice takes the later kind without an error.
    /// Names have to match exactly: Fortress.Flight asks for the poles as _02_FLASHER_MDL.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_08_BLOCK01_MDL"] = Block(187, 103, 208, 1),
        ["_08_BLOCK_02_MDL"] = Block(291, 112, 209, 2, hasLamp: false),
        ["_08_BLOCK_04_MDL"] = Block(454, 62, 205, 3),
        ["_08_BLOCK_08_MDL"] = Block(247, 711, 92, 4, hasLamp: false),
        ["_08_BLOCK09_MDL"] = Block(342, 800, 229, 5),

        ["_08_LIGHTROCK_L_MDL"] = GlowRock(379, 337, 226, 1),
        ["_08_LIGHTROCK_M_MDL"] = GlowRock(265, 234, 164, 2),
        ["_08_LIGHTROCK_S_MDL"] = GlowRock(141, 242, 146, 3),
        ["_08_LIGHTROCK_D1_MDL"] = GlowRock(259, 33, 79, 4, glow: 0.15f),
        ["_08_LIGHTROCK_D2_MDL"] = GlowRock(88, 57, 69, 5, glow: 0.15f),
        ["_08_LIGHTROCK_D3_MDL"] = GlowRock(110, 19, 41, 6, glow: 0.15f),

        // conduits without a skin: the view passes through them
        ["_08_BGPIPE_MID_MDL"] = Stone(m => Ribs(m, length: 1322, radius: 567).Shaped(Flat(0.3f))),
        ["_08_BGPIPE_END_MDL"] = Stone(m => Ribs(m, length: 1250, radius: 500)
            .Paint(Paints.Violet).AlongX(p => p.At(new(0, 0, 600), e => e.Ring(18, 655, 130, 178)))
            .Paint(Paints.Gold, 0.9f).AlongX(p => p.At(new(0, 0, 692), e => e.Ring(18, 560, 26, 10)))
            .Shaped(Flat(0.39f))),

        // open towards the camera, with a window in its back wall
        ["_08_ENTRY2_MDL"] = Stone(m => m
            .Mirror(s => s
                .Paint(Paints.Marble).Box(new(0, 1400, 0), new(5197, 780, 2337), 60)
                .Paint(Paints.Violet).Box(new(0, 1000, -560), new(5197, 160, 700), 30)
                .Paint(Paints.Gold, 1.6f).Row(6, new(900, 0, 0), g => g.Box(new(-2250, 905, -880), new(420, 24, 30))), isUpright: true)
            .Row(6, new(900, 0, 0), p => p
                .Paint(Paints.Marble).Box(new(-2250, 0, 940), new(300, 2100, 260), 30)
                .Paint(Paints.Violet).Mirror(f => f.Box(new(-2250, 900, 900), new(440, 260, 400), 40), isUpright: true)
                .Paint(Paints.Gold, 1.6f).Box(new(-2060, 0, 840), new(26, 1500, 30)))),
        ["_08_SAT_MDL"] = Stone(m => m
            .Paint(Paints.Marble).AlongY(d => d.Lathe(10, new(-300, 60), new(-210, 110), new(210, 110), new(300, 60)).Greebles(14, 26))
            .Paint(Paints.Violet).At(default, r => r.Ring(20, 290, 46, 60), turn: new(78, 0, 0))
            .Mirror(w => w
                .Row(4, new(84, 0, 0), s => s.Box(new(330, 0, 0), new(54, 660, 16), 5))
                .Paint(Paints.Marble).Tube(5, 14, new(90, 0, 0), new(601, 0, 0)))
            .Mirror(t => t
                .Tube(5, 13, new(0, 280, 0), new(0, 664, 0))
                .Paint(Paints.Gold, 1.6f).Ball(new(0, 650, 0), 22, 0), isUpright: true)),
        // rings round a stone that watches nothing
        ["Orrery"] = Stone(m => m
            .Paint(Paints.Violet).Ball(default, 230, 2).Paint(Paints.Gold, 1).Ring(24, 238, 12, 22)
            .Each(4, (rings, i) => rings.At(default, r => r
                .Paint(Color.Lerp(Paints.Gold, Paints.Marble, 0.2f * i), 0.8f - 0.2f * i).Ring(36, 400 + 90 * i, 22, 34)
                .Paint(Paints.Violet).Around(3, b => b.Box(new(392 + 90 * i, 0, 0), new(70, 70, 90), 12)), turn: new(24 + 31 * i, 50 - 34 * i, 0)))),
        ["_02_FLASHER_MDL"] = Stone(m => m
            .Paint(Paints.Violet).Box(default, new(11, 44, 51), 3)
            .Paint(Paints.Ember, 2).Mirror(l => l.Box(new(5, 0, 0), new(2, 30, 36))), 2),

        // measured, never seen: the sky is painted, and clouds and guns are built by what acts
        ["_08_FINALSKY01_MDL"] = mark,
        ["_08_FINALSKY_02_MDL"] = mark,
        ["_08_FINALSKY03_MDL"] = mark,
        ["_08_FINALSKY_SPH_MDL"] = mark,
        ["_08_FINALSKY_SP2_MDL"] = mark,
        ["_08_FINALSKY_SP3_MDL"] = mark,
        ["_08_CLOUDS_MDL"] = mark,
        ["_08_CLOUDS_GRAD_MDL"] = mark,
        ["_08_BGUN_MAIN_MDL"] = mark,
        ["_08_BGUN_RING_MDL"] = mark,
        ["_08_BGUN_TOP_01_MDL"] = mark,
        ["_08_BGUN_TOP__02_MDL"] = mark,
        ["_08_BGUN_TOP_03_MDL"] = mark,
    };

    /// <summary>
    /// Ties a shape to the surface of GrownStone. Blocks pass a scale of 2; GlowRock doesn't come
    /// through here, as it uses Surface.Solid and 1.5.
    /// </summary>
    static SceneryKind Stone(Action<MeshBuilder> part, float scale = 1) => SceneryKind.Of(GrownStone.Surface, part, scale);

    /// <summary>In the deep no lamp outshines the rocks.</summary>
    static SceneryKind Block(float width, float height, float depth, int seed, bool hasLamp = true)
    {
        // The edge follows the thinnest side, so that it suits a flat slab too: 454 by 62 by 205
        // gives 62 * 0.08 = 4.96.
        float least = MathF.Min(width, MathF.Min(height, depth)), edge = least * 0.08f;
        return Stone(m =>
        {
            // A height of 711 is more than 2 * 247, so that block gets leaves; 103 against 2 * 187
            // stays one box with two bands. The seed moves the bands away from the middle: 0.26 of
            // the width for 1, 0.32 for 2, 0.2 for 3. They are 2% deeper than the box, so they
            // stand out of its faces.
            if (height > 2 * width) Leaves(m, width, height, depth, edge, hasLamp);
            else m.Paint(pale).Box(default, new(width, height, depth), edge)
                .Paint(Color.Lerp(pale, Paints.Violet, 0.4f))
                .Mirror(c => c.Box(new(width * (0.2f + seed % 3 * 0.06f), 0, 0), new(width * 0.08f, height * 0.96f, depth * 1.02f), edge * 0.3f));
            // Leaves lights tall blocks itself, hence the second test. At depth 208 the lamp runs
            // from z -107.12 to -102.96, so it stands 3.12 out of the face at -104.
            if (hasLamp && height <= 2 * width) m.Paint(Paints.Gold, 1.6f).Box(new(0, height * 0.3f, -depth * 0.505f), new(width * 0.22f, least * 0.035f, depth * 0.02f));
        }, 2);
    }

    /// <summary>A tall one is split by a deep joint with light in it, and its ends are gilt: the way leads under them.</summary>
    static void Leaves(MeshBuilder m, float width, float height, float depth, float edge, bool hasLamp)
    {
        // Each leaf covers 0.1 to 0.5 of the width from the middle. The core in the joint reaches
        // 0.11, so it overlaps both and leaves no gap, and with 0.8 of the depth it lies back from
        // the faces. The seams sit at -0.28, -0.02 and 0.24 of the height.
        m.Paint(pale).Mirror(leaf => leaf.Box(new(width * 0.3f, 0, 0), new(width * 0.4f, height, depth), edge))
            .Paint(Color.Lerp(pale, Paints.Violet, 0.6f))
            .Row(3, new(0, height * 0.26f, 0), seam => seam.Box(new(0, height * -0.28f, 0), new(width * 1.01f, height * 0.01f, depth * 1.01f)))
            .Paint(Paints.Violet * 0.6f).Box(default, new(width * 0.22f, height * 0.97f, depth * 0.8f));
        // Without a lamp the joint stays dark and the ends aren't gilt either.
        if (!hasLamp) return;
        // With 0.82 of the depth the light just comes out of the core's 0.8. Row puts the gilding
        // on the faces at -depth / 2 and depth / 2, Mirror on both ends: for a height of 800, at y
        // 390.4 and -390.4.
        m.Paint(Paints.Gold, 0.9f).Box(default, new(width * 0.016f, height * 0.8f, depth * 0.82f))
            .Row(2, new(0, 0, depth), side => side
                .Mirror(end => end.Box(new(0, height * 0.488f, depth / -2), new(width, height * 0.009f, depth * 0.02f)), isUpright: true));
    }

    /// <summary>Facets where the light comes through, others where it does not.</summary>
    static SceneryKind GlowRock(float width, float height, float depth, int seed, float glow = 0.7f) => SceneryKind.Of(Surface.Solid, m => m
        .Paint(Color.White, glow).Boulder(new(width, height, depth), seed, bumps: 0.9f)
        .Tinted((at, n) => Color
            .Lerp(Color.Hex(0x3c2c50), Color.Hex(0xf0d8ff),
                2.4f * Noise.At(at.X * 4 / width + seed, at.Y * 4 / height + n.Z) - 0.9f)), 1.5f);

    /// <summary>Three hoops along x and the four bars that join them: dark, as only what one can hit is pale.</summary>
    static MeshBuilder Ribs(MeshBuilder m, float length, float radius) => m.AlongX(p => p
        .Paint(Paints.Violet).Row(3, new(0, 0, length * 0.42f), h => h.At(new(0, 0, length * -0.42f), r => r.Ring(18, radius, 84, length * 0.07f)))
        .Paint(Paints.Violet * 1.25f).At(default, b => b.Around(4, r => r.Box(new(radius - 50, 0, 0), new(70, 110, length), 12)), turn: new(0, 0, 45))
        .Paint(Paints.Gold, 0.7f)
        .At(default, b => b.Around(4, r => r.Row(2, new(0, 0, length * 0.42f), l => l.Box(new(radius - 12, 0, length * -0.21f), new(12, 10, 60)))), turn: new(0, 0, 45)));

    /// <summary>
    /// Squeezes z alone: at 0.3, a hoop of radius 567 keeps its height but reaches only 170.1 in
    /// depth.
    /// </summary>
    static Func<Vector3, Vector3> Flat(float depth) => p => p * new Vector3(1, 1, depth);
}
