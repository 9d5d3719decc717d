/*
 * Holds recipes for the large steel scenery: storeys of towers, halls with furnaces, a distant
 * skyline, girders, pipes, hooks and chains. Nearly all entries go through LargeSteel, which joins
 * a MeshBuilder callback to the surface with large plates; the fence comes from FactoryScenery.
 * Floor, Furnace, Skyline and Slack are the shared pieces that those callbacks put together, and
 * Hall and Tower wrap them into whole kinds. Paint holds for the shapes after it, so the order
 * inside a chain matters. The surface field is read while the table is filled and has to stay
 * above it.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Halls and towers of the works, and what hangs in them.</summary>
public static class TowerScenery
{
    /// <summary>On walls of this size small plates would look like bricks.</summary>
    static readonly Surface plates = Surfaces.Hull with { pictureSize = 16 };

    /// <summary>
    /// A Row starts at the place its part is given and steps on from there, so a centred row needs
    /// a first place of minus half the steps. The wall has 7 columns 841 apart and starts at -2523,
    /// which is 3 * 841; the roof has 9 ribs 690 apart around a first middle of -2760, which is 4 *
    /// 690. Whoever changes a count or a step has to move the first place too.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_06_TOWER2_MID1_MDL"] = Tower(953, 878, 1044, 1),
        ["_06_TOWER2_MID2_MDL"] = Tower(953, 878, 1044, 2),
        ["_06_TOWER2_MID3_MDL"] = Tower(953, 878, 1044, 3),
        ["_06_TOWER2_MID4_MDL"] = Tower(816, 696, 924, 4),
        ["_06_TOWER2_TOP_MDL"] = LargeSteel(m => Floor(m, 953, 800, 1044, 5, -326)
            .Paint(Paints.Soot).Box(new(0, 250, 0), new(560, 360, 600), 40).Windows(40, 30, Paints.FurnaceLamp)
            .Mirror(s => s
                .Box(new(200, 580, 0), new(110, 300, 110), 16)
                .Paint(Paints.FurnaceLamp, 1.6f).Box(new(200, 735, 0), new(70, 10, 70))), 1.5f),
        ["_06_TOWER2_PASS_MDL"] = LargeSteel(m => m
            .Paint(Paints.Umber).Mirror(side => side.Box(new(329, 0, 0), new(207, 2635, 1301), 30).Windows(30, 30, Paints.FurnaceLamp))
            .Paint(Paints.Soot).Mirror(beam => beam.Box(new(0, 1180, 0), new(850, 270, 1100), 24), isUpright: true)
            .Mirror(b => b.Mirror(bracket => bracket
                .Hull(new(225, 1050, -400), new(225, 1050, 400), new(90, 1050, -400), new(90, 1050, 400), new(225, 820, -400), new(225, 820, 400))), isUpright: true), 1.5f),
        ["TEST__06_TOWERA_MDL"] = LargeSteel(m => Floor(Floor(m, 330, 560, 450, 6, -300), 290, 600, 400, 7, 280), 2.2f),
        ["TEST__06_KIT_06_MDL"] = LargeSteel(m => m
            .Each(5, (t, i) => Floor(t, 245 - i % 2 * 30, 360, 245 - i % 2 * 30, 8 + i, -746 + i * 373))),
        ["TEST__06_TOWERS4_MDL"] = LargeSteel(Skyline, 1.5f),
        ["_06_FENCE_01_MDL"] = FactoryScenery.Lattice(1219, 1877, 11, 9),
        ["_06_ST_BG_01_MDL"] = Hall(2143, 2882, 4016, mouths: 1),
        ["_06_ENTRY_BG_01_MDL"] = LargeSteel(m => m
            .Paint(Paints.Umber).Mirror(side => side.Box(new(2500, 0, 0), new(850, 5758, 2119), 90).Greebles(20, 130).Windows(90, 60, Paints.FurnaceLamp))
            .Paint(Paints.Soot).Mirror(beam => beam.Box(new(0, 2500, 0), new(5852, 760, 1900), 80), isUpright: true)
            .Mirror(rib => rib.Box(new(1900, 0, -700), new(300, 5000, 300), 40)), 0.75f),
        ["_06_ENTRY_BG02_MDL"] = Hall(5463, 16443, 4436, mouths: 3),
        ["_06_TWALL_MDL"] = LargeSteel(m => m
            .Paint(Paints.Umber).Box(new(0, 1600, 30), new(5889, 2875, 90))
            .Paint(Paints.Soot).Box(new(0, 300, -10), new(5889, 300, 130))
            .Row(7, new(841, 0, 0), c => c
                .Paint(Paints.Umber).Box(new(-2523, -1100, 0), new(230, 3400, 120))
                .Paint(Paints.Soot).Box(new(-2523, -2550, 0), new(420, 980, 150), 40))),
        ["_06_TROOF_MDL"] = LargeSteel(m => m
            .Paint(Paints.Soot).Box(new(0, 400, 0), new(5889, 340, 1083))
            .Paint(Paints.Umber)
            .Row(9, new(690, 0, 0), r => r
                .Hull(new(-2840, 240, -540), new(-2680, 240, -540), new(-2840, 240, 540), new(-2680, 240, 540), new(-2790, -574, 400),
                    new(-2730, -574, 400), new(-2760, -574, 540)))),
        ["_06_B_GIRDER_MDL"] = LargeSteel(m => m
            .Paint(Paints.Umber).Mirror(g => g.Girder(new(-1210, 192, 0), new(1210, 192, 0), 140, 12), isUpright: true)
            .Row(7, new(380, 0, 0), g => g.Box(new(-1140, 0, 0), new(60, 380, 100)))),
        ["_06_B_TUNNEL_MDL"] = LargeSteel(m => m
            .Paint(Paints.Soot)
            .AlongX(t => t
                .Ring(16, 1000, 260, 1800)
                .Paint(Paints.Umber).Row(5, new(0, 0, 400), r => r.Ring(16, 1084, 380, 120))
                .Paint(Paints.FurnaceLamp, 1.5f).Around(16, l => l.Box(new(735, 0, -860), new(8, 160, 20))))),
        ["_01_DOOR_MDL"] = LargeSteel(m => m
            .Paint(Paints.Soot).Mirror(s => s.Box(new(0, 0, 146), new(25, 163, 30), 4)).Box(new(0, 0, -146), new(25, 163, 30), 4)
            .Mirror(l => l.Box(new(0, 74, 0), new(25, 15, 322), 3), isUpright: true), 4),
        ["_06_COGWHEEL_BG_MDL"] = LargeSteel(m => m
            .Paint(Paints.Umber)
            .Row(5, new(0, 396, 0), w => w
                .At(new(0, -792, 0), c => c
                    .Ring(16, 165, 60, 60).Around(10, t => t.Box(new(180, 0, 0), new(36, 44, 93)))
                    .Around(4, s => s.Box(new(60, 0, 0), new(110, 26, 50)))
                    .Paint(Paints.Soot).Lathe(10, new(-46, 40), new(46, 40))))),
        ["_06_HOOK_01_MDL"] = LargeSteel(m => m
            .Paint(Paints.Soot).Tube(4, 9, new(0, -860, 0), new(0, 1108, 0)).Box(new(0, -880, 0), new(80, 100, 80), 14)
            .Paint(Paints.Hazard)
            .Horn(6, 20, 6, new(0, -930, 0), new(50, -990, 0), new(36, -1080, 0), new(-30, -1090, 0), new(-50, -1020, 0)), 0.75f),
        ["TEST__06_CHAINS_MDL"] = LargeSteel(m => m
            .Paint(Paints.Soot)
            .Row(16, new(0, 168, 0), l => l
                .At(new(0, -1270, 0), c => c.Ring(6, 72, 24, 24))
                .At(new(0, -1186, 0), c => c.Ring(6, 72, 24, 24), turn: new(0, 90, 0))), 0.5f),
        ["_06_CABLES_01_MDL"] = LargeSteel(m => m
            .Paint(Paints.Soot).Each(5, (cable, i) => cable.Tube(4, 9, Slack(19 - i * 2, 30 * i - 340, 60 * i - 120)))),
        ["_06_PIPEMOUNT01A_MDL"] = LargeSteel(m => m
            .Paint(Paints.Rust).Mirror(post => post.Box(new(290, 0, 0), new(90, 2162, 160), 14))
            .Paint(Paints.Soot).Row(4, new(0, 600, 0), beam => beam.Box(new(0, -900, 0), new(690, 90, 200), 14))),
        ["_06_PIPEMOUNT01B_MDL"] = LargeSteel(m => m
            .Row(3, new(0, 440, 0), pipe => pipe
                .At(new(0, -440, 0), p => p
                    .Paint(Paints.Rust).Lathe(12, new(226, 200), new(1451, 200))
                    .Paint(Paints.Soot).Lathe(12, new(232, 235), new(330, 235))))
            .Paint(Paints.Soot).Mirror(rail => rail.Box(new(0, 690, -600), new(40, 40, 1700)), isUpright: true)),
    };

    /// <summary>
    /// Public because the dam in LavaScenery is built with it as well. The scale goes on to Of
    /// unchanged, so parts that are meant to fit each other need the same one.
    /// </summary>
    public static SceneryKind LargeSteel(Action<MeshBuilder> part, float scale = 1) => Of(plates, part, scale);

    /// <summary>
    /// One storey around its own middle, at the scale that the top storey also uses, so that the
    /// widths of 953 match. The seed makes equal sizes differ: seeds 1, 2 and 3 mix 0.3, 0.6 and 0
    /// of Soot into the Rust, and give pillars of 0.9, 0.7 and 0.9 of the height.
    /// </summary>
    static SceneryKind Tower(float width, float height, float depth, int seed) => LargeSteel(m => Floor(m, width, height, depth, seed, 0), 1.5f);

    /// <summary>One storey: a block with pillars at its corners and lit slots.</summary>
    static MeshBuilder Floor(MeshBuilder m, float width, float height, float depth, int seed, float y) => m
        .Paint(Color.Lerp(Paints.Rust, Paints.Soot, seed % 3 * 0.3f))
        .Box(new(0, y, 0), new(width * 0.9f, height * 0.96f, depth * 0.9f), width * 0.05f)
        .Greebles(8, width * 0.05f, seed).Windows(26, width * 0.07f, Paints.FurnaceLamp, 1.5f, seed)
        .Paint(Paints.Soot)
        .Mirror(p => p
            .Row(2, new(0, 0, depth * 0.8f), c => c
                .Box(new(width * 0.44f, y, -depth * 0.4f), new(width * 0.12f, height * (0.7f + seed % 2 * 0.2f), depth * 0.2f),
                    width * 0.02f)))
        .Box(new(0, y - height * 0.47f, 0), new(width, height * 0.06f, depth), width * 0.02f);

    /// <summary>
    /// A parabola through 13 points, 404 apart from x = -2424 to 2424, lowest in the middle at y.
    /// The ends hang 36 * bend higher: the first cable, with bend 19 and y -340, ends at 344. A
    /// smaller bend gives a tauter cable.
    /// </summary>
    static Vector3[] Slack(float bend, float y, float z) =>
        [.. Enumerable.Range(-6, 13).Select(i => new Vector3(i * 404, i * i * bend + y, z))];

    /// <summary>Along a way into the depth: low in front, behind them up to their full height.</summary>
    static void Skyline(MeshBuilder m)
    {
        // The fixed seed gives the same skyline on each build. Each tower takes three numbers, for
        // width, height and x in that order, so one more draw in the loop changes all that follows
        // it.
        var dice = new Random(6);
        for (int i = 0; i < 30; i++)
        {
            // Goes from 0 to exactly 1 because 29 is the count less one; the two have to change
            // together. Even towers stand on the right, odd ones on the left, each 350 to 850
            // wide.
            float far = i / 29f, side = i % 2 == 0 ? 1 : -1, width = 350 + 500 * dice.NextSingle();
            // The first tower is a quarter of the full height, about 2911, whatever the dice say,
            // since far is 0. The last one gets between 0.625 and all of it, about 7277 to 11643.
            float height = 11643 * (0.25f + 0.75f * far * (0.5f + 0.5f * dice.NextSingle()));
            // Keeps the way in the middle free: a tower's centre is at least 900 from it and half
            // its width at most 425, which leaves 475 on either side.
            float x = side * (900 + 5500 * dice.NextSingle()), z = 7000 * far - 3500;
            // Half of the full 11643 is taken off, so all towers stand on one ground at -5821
            // however tall they are. The index seeds the windows, which keeps neighbours from
            // being lit alike.
            m.Paint(Paints.Soot).Box(new(x, height / 2 - 5821, z), new(width, height, width)).Windows(16, 60, Paints.FurnaceLamp, 1.4f, i);
        }
    }

    /// <summary>Roof, floor and columns of a hall that is open towards the camera; its back wall has mouths of furnaces.</summary>
    static SceneryKind Hall(float width, float height, float depth, int mouths) => LargeSteel(m => m
        .Paint(Paints.Soot).Box(new(0, 0, depth * 0.48f), new(width, height, depth * 0.04f))
        .Mirror(s => s.Box(new(0, height * 0.48f, 0), new(width, height * 0.04f, depth)), isUpright: true)
        .Paint(Paints.Umber).Mirror(r => r.Box(new(width * 0.45f, 0, depth * 0.4f), new(width * 0.1f, height * 0.92f, depth * 0.16f), width * 0.01f))
        .Row(mouths, new(width * 0.94f / mouths, 0, 0), f => f
            .At(new(width * 0.47f * (1f / mouths - 1), mouths > 1 ? 0 : -0.08f * height, depth * 0.45f), o => Furnace(o, width * (mouths > 1 ? 0.26f : 0.6f)))));

    /// <summary>Three panes one above the other behind bars, brightest below.</summary>
    static void Furnace(MeshBuilder m, float width)
    {
        // All sizes follow from the width that Hall passes in. With one mouth that is 0.6 of the
        // hall, with more 0.26 each at a spacing of 0.94 / mouths: three stand 0.31 apart and
        // leave gaps, while four would be 0.235 apart and overlap.
        float pane = width * 0.42f, bar = width * 0.035f;
        // The list runs from the bottom up: index 0 lies one pane below the middle, index 2 one
        // above. Panes are as high as their spacing, so they meet edge to edge.
        foreach (var (i, (color, glow)) in new[] { (Color.Hex(0xff9430), 0.95f), (Color.Hex(0xe8480f), 0.55f), (Color.Hex(0x7a1c10), 0.35f) }.Index())
            m.Paint(color, glow).Box(new(0, (i - 1) * pane, 0), new(width, pane, bar));
        // The bars sit at -z, the side of the camera, and just touch the front of the panes. Five
        // uprights go from edge to edge and stick out a little above and below; the crossbars at
        // -0.5, 0.5 and 1.5 panes cover the two seams and the upper edge.
        m.Paint(Paints.Soot)
            .Row(5, new(width / 4, 0, 0), b => b.Box(new(-width / 2, 0, -bar), new(bar, pane * 3.1f, bar)))
            .Row(3, new(0, pane, 0), b => b.Box(new(0, pane * -0.5f, -bar), new(width, bar, bar)));
    }
}
