/*
 * Maps model names to recipes that build their meshes from boxes, rings, tubes and lathed shapes.
 * Most recipes are written out in the table, while towers, halls, cables and the skyline come from
 * the helpers below it. Storeys all go through one helper, whose seed varies paint, pillars,
 * windows and small detail. Nothing here keeps state after the table is filled, and the only
 * random numbers come from a fixed seed.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Halls and towers of the works, and what hangs in them.</summary>
public static class TowerScenery
{
    /// <summary>
    /// Keys must match the model names exactly, and a key written twice would silently keep the
    /// later recipe. Repeated parts are placed by their first copy and a step, usually so that the
    /// row is centred: nine ribs 690 apart start at -2760 and end at 2760. Changing a count
    /// therefore means changing the start too. In the chain the second ring sits 84 above the
    /// first, half the step of 168, and is turned by 90 degrees, so that neighbouring links cross.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_06_TOWER2_MID1_MDL"] = Tower(953, 878, 1044, 1),
        ["_06_TOWER2_MID2_MDL"] = Tower(953, 878, 1044, 2),
        ["_06_TOWER2_MID3_MDL"] = Tower(953, 878, 1044, 3),
        ["_06_TOWER2_MID4_MDL"] = Tower(816, 696, 924, 4),
        ["_06_TOWER2_TOP_MDL"] = Steel(m => Floor(m, 953, 800, 1044, 5, -326)
            .Paint(Paints.Basalt).Box(new(0, 250, 0), new(560, 360, 600), 40).Windows(40, 30, Paints.FurnaceLamp)
            .Mirror(s => s
                .Box(new(200, 580, 0), new(110, 300, 110), 16)
                .Paint(Paints.FurnaceLamp, 1.6f).Box(new(200, 735, 0), new(70, 10, 70))), 1.5f),
        ["_06_TOWER2_PASS_MDL"] = Steel(m => m
            .Paint(Paints.Rust).Mirror(side => side.Box(new(0, 1000, 0), new(865, 635, 1301), 40), isUpright: true)
            .Box(new(0, 0, 560), new(700, 1500, 180), 30).Windows(60, 34, Paints.FurnaceLamp), 1.5f),
        ["TEST__06_TOWERA_MDL"] = Steel(m => Floor(Floor(m, 330, 560, 450, 6, -300), 290, 600, 400, 7, 280), 2.2f),
        ["TEST__06_KIT_06_MDL"] = Steel(m => m
            .Each(5, (t, i) => Floor(t, 245 - i % 2 * 30, 360, 245 - i % 2 * 30, 8 + i, -746 + i * 373))),
        ["TEST__06_TOWERS4_MDL"] = Steel(Skyline, 1.5f),
        ["_06_FENCE_01_MDL"] = FactoryScenery.Lattice(1219, 1877, 11, 9),
        ["_06_ST_BG_01_MDL"] = Hall(2143, 2882, 4016),
        ["_06_ENTRY_BG_01_MDL"] = Hall(5852, 5758, 2119),
        ["_06_ENTRY_BG02_MDL"] = Hall(5463, 16443, 4436),
        ["_06_TWALL_MDL"] = Steel(m => m
            .Paint(Paints.Basalt).Box(new(0, 0, 40), new(5889, 6075, 70)).Windows(90, 60, Paints.FurnaceLamp)
            .Paint(Paints.Rust).Row(9, new(690, 0, 0), r => r.Box(new(-2760, 0, -25), new(160, 6075, 100), 20))),
        ["_06_TROOF_MDL"] = Steel(m => m
            .Paint(Paints.Basalt).Box(new(0, 400, 0), new(5889, 340, 1083))
            .Paint(Paints.Rust)
            .Row(9, new(690, 0, 0), r => r
                .Hull(new(-2840, 240, -540), new(-2680, 240, -540), new(-2840, 240, 540), new(-2680, 240, 540), new(-2790, -574, 400),
                    new(-2730, -574, 400), new(-2760, -574, 540)))),
        ["_06_B_GIRDER_MDL"] = Steel(m => m
            .Paint(Paints.Rust).Mirror(g => g.Girder(new(-1210, 192, 0), new(1210, 192, 0), 140, 12), isUpright: true)
            .Row(7, new(380, 0, 0), g => g.Box(new(-1140, 0, 0), new(60, 380, 100), 10))),
        ["_06_B_TUNNEL_MDL"] = Steel(m => m
            .Paint(Paints.Basalt)
            .AlongX(t => t
                .Ring(16, 1000, 260, 1800)
                .Paint(Paints.Rust).Row(5, new(0, 0, 400), r => r.Ring(16, 1084, 380, 120))
                .Paint(Paints.FurnaceLamp, 1.5f).Around(16, l => l.Box(new(735, 0, -860), new(8, 160, 20))))),
        ["_01_DOOR_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Box(default, new(18, 163, 322), 4)
            .Paint(Paints.Steel).Mirror(d => d.Box(new(0, 40, 0), new(25, 66, 290), 4), isUpright: true)
            .Paint(Paints.Hazard).Box(default, new(24, 10, 322)), 4),
        ["_06_COGWHEEL_BG_MDL"] = Steel(m => m
            .Paint(Paints.Rust)
            .Row(5, new(0, 396, 0), w => w
                .At(new(0, -792, 0), c => c
                    .Ring(16, 165, 60, 60).Around(10, t => t.Box(new(180, 0, 0), new(36, 44, 93), 5))
                    .Around(4, s => s.Box(new(60, 0, 0), new(110, 26, 50), 5))
                    .Paint(Paints.Basalt).Lathe(10, new(-46, 40), new(46, 40))))),
        ["_06_HOOK_01_MDL"] = Steel(m => m
            .Paint(Paints.Basalt).Tube(4, 9, new(0, -860, 0), new(0, 1108, 0)).Box(new(0, -880, 0), new(80, 100, 80), 14)
            .Paint(Paints.Hazard)
            .Horn(6, 20, 6, new(0, -930, 0), new(50, -990, 0), new(36, -1080, 0), new(-30, -1090, 0), new(-50, -1020, 0)), 0.75f),
        ["TEST__06_CHAINS_MDL"] = Steel(m => m
            .Paint(Paints.Basalt)
            .Row(16, new(0, 168, 0), l => l
                .At(new(0, -1270, 0), c => c.Ring(8, 72, 24, 24))
                .At(new(0, -1186, 0), c => c.Ring(8, 72, 24, 24), turn: new(0, 90, 0))), 0.5f),
        ["_06_CABLES_01_MDL"] = Steel(m => m
            .Paint(Paints.Basalt).Each(5, (cable, i) => cable.Tube(4, 9, Slack(19 - i * 2, 30 * i - 340, 60 * i - 120)))),
        ["_06_PIPEMOUNT01A_MDL"] = Steel(m => m
            .Paint(Paints.Rust).Box(new(0, 0, 40), new(690, 2162, 120), 24).Greebles(20, 40)
            .Paint(Paints.Basalt).Row(3, new(0, 640, 0), r => r.At(new(0, -640, -40), p => p.Ring(12, 240, 60, 120)))),
        ["_06_PIPEMOUNT01B_MDL"] = Steel(m => m
            .Paint(Paints.RustLight)
            .Row(3, new(0, 440, 0), r => r
                .At(new(0, -440, 0), p => p
                    .Lathe(12, new(-1451, 230), new(1451, 230))
                    .Paint(Paints.Basalt).Row(5, new(0, 0, 620), c => c.Lathe(12, new(-1300, 275), new(-1180, 275)))))),
    };

    /// <summary>
    /// One storey centred on the origin. The seed shows in the look: 1, 2 and 3 mix 0.3, 0.6 and 0
    /// of basalt into the rust, and odd seeds get pillars 0.9 of the height where even ones get
    /// 0.7. The sizes are the outer ones: the block fills only 0.9 of width and depth, while
    /// pillars and base slab reach the full measure. For a height of 878 the slab's underside lies
    /// at -439.
    /// </summary>
    static SceneryKind Tower(float width, float height, float depth, int seed) => Steel(m => Floor(m, width, height, depth, seed, 0), 1.5f);

    /// <summary>One storey: a block with pillars at its corners and lit slots.</summary>
    static MeshBuilder Floor(MeshBuilder m, float width, float height, float depth, int seed, float y) => m
        .Paint(Color.Lerp(Paints.Rust, Paints.Basalt, seed % 3 * 0.3f))
        .Box(new(0, y, 0), new(width * 0.9f, height * 0.96f, depth * 0.9f), width * 0.05f)
        .Greebles(8, width * 0.05f, seed).Windows(26, width * 0.07f, Paints.FurnaceLamp, 1.5f, seed)
        .Paint(Paints.Basalt)
        .Mirror(p => p
            .Row(2, new(0, 0, depth * 0.8f), c => c
                .Box(new(width * 0.44f, y, -depth * 0.4f), new(width * 0.12f, height * (0.7f + seed % 2 * 0.2f), depth * 0.2f),
                    width * 0.02f)))
        .Box(new(0, y - height * 0.47f, 0), new(width, height * 0.06f, depth), width * 0.02f);

    /// <summary>
    /// Thirteen points along a parabola, with i from -6 to 6, so x runs from -2424 to 2424 and the
    /// lowest point is in the middle at y. The ends hang 36 * bend higher: the first cable, with
    /// bend 19 and y -340, rises by 684 to 344. A larger bend sags more.
    /// </summary>
    static Vector3[] Slack(float bend, float y, float z) =>
        [.. Enumerable.Range(-6, 13).Select(i => new Vector3(i * 404, i * i * bend + y, z))];

    /// <summary>
    /// Adds a row of 34 plain towers with lit windows to the builder it is given, all standing on
    /// one level but scattered in depth.
    /// </summary>
    static void Skyline(MeshBuilder m)
    {
        // A fixed seed gives the same skyline each time it is built. Every tower takes four
        // numbers in order: width, two for height, then depth. One draw more or less would change
        // all the towers after it.
        var dice = new Random(6);
        // Subtracting 16.5 from i centres the row: 34 towers, 395 apart, stand from -6517.5 to
        // 6517.5.
        for (int i = 0; i < 34; i++)
        {
            // Widths of 350 to 850 often exceed the spacing, so towers overlap as seen from the
            // front. Multiplying two draws favours low values: heights lie between 3480 and 11600,
            // but average about 5500, with few tall ones.
            float width = 350 + 500 * dice.NextSingle(), height = 11600 * (0.3f + 0.7f * dice.NextSingle() * dice.NextSingle());
            // Half the height less 5800 puts each foot at -5800, whatever the height. The width
            // serves as depth too, and the index as window seed gives each tower its own pattern.
            m.Paint(Paints.Basalt)
                .Box(new((i - 16.5f) * 395, height / 2 - 5800, (dice.NextSingle() - 0.5f) * 7000), new(width, height, width), 40)
                .Windows(30, 60, Paints.FurnaceLamp, 1.4f, i);
        }
    }

    /// <summary>Back wall, floor and roof of a hall that is open towards the camera.</summary>
    static SceneryKind Hall(float width, float height, float depth) => Steel(m => m
        .Paint(Paints.Basalt).Box(new(0, 0, depth * 0.48f), new(width, height, depth * 0.04f))
        .Windows((int)(height / 60), width * 0.02f, Paints.FurnaceLamp)
        .Mirror(s => s.Box(new(0, height * 0.48f, 0), new(width, height * 0.04f, depth)), isUpright: true)
        .Paint(Paints.Rust)
        .Mirror(r => r
            .Box(new(width * 0.46f, 0, depth * 0.4f), new(width * 0.08f, height * 0.92f, depth * 0.14f), width * 0.01f)
            .Box(new(width * 0.2f, 0, depth * 0.43f), new(width * 0.04f, height * 0.92f, depth * 0.08f), width * 0.008f))
        .Row(3, new(0, height * 0.3f, 0), b => b
            .Box(new(0, -height * 0.3f, depth * 0.42f), new(width, height * 0.02f, depth * 0.1f), width * 0.006f)));
}
