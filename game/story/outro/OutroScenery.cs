/*
 * Describes the scenery of the way home as a table from prop names to a surface and a way to build
 * the mesh. Small shapes are written in the table itself, the satellite and the Lantern in methods
 * that are handed a builder and add to it. Home is the largest: it draws a dark barrel, sets panes
 * of light around it and puts Bow at its front, which in turn holds Mural. Deck and Wide give the
 * barrel's measures to both the barrel and the panes, so the two keep their fit when the shape
 * changes.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>The way home: a tunnel, the Lantern and her gate, the fleet, and an old satellite.</summary>
public static class OutroScenery
{
    /// <summary>
    /// Together they make the 572 indices that Home hands to Pane, which splits each into deck (i /
    /// Panes) and place around the barrel (i % Panes). With 13 decks the barrel ends at z 2768,
    /// close to where the front section begins at 2750; another number would leave a gap or an
    /// overlap there.
    /// </summary>
    const int Decks = 13, Panes = 44;

    /// <summary>On a hull of this size small plates would look like bricks.</summary>
    static readonly Surface town = Surfaces.Hull with { pictureSize = 36 };

    /// <summary>
    /// Static fields are set in the order they are written, and the entries for the Lantern and her
    /// door read town at once, so town has to stay above this table. In the tunnel, ribs and lamps
    /// both repeat every 147 along x, with the lamps 70 further on and so about midway between two
    /// ribs. Outro slides the tunnel in a loop that relies on this repetition.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_01_BGSHIP_L_MDL"] = new(Surfaces.Hull, () => FleetModels.Carrier),
        ["_01_BGSHIP_M_MDL"] = new(Surfaces.Hull, () => FleetModels.Cruiser),
        ["_01_BGSHIP_S_MDL"] = Steel(m => m
            .Paint(Paints.Fleet)
            .AlongX(s => s.Loft(Outline.Wedge, new(-484, 150, 160), new(-300, 250, 240), new(200, 200, 180), new(484, 40, 30)))
            .Greebles(40, 24).Windows(80, 11, Paints.Lamp)
            .Paint(Paints.FleetLight).Box(new(-200, 130, 0), new(160, 110, 120), 12).Windows(20, 10, Paints.Lamp)
            .Paint(Paints.Thrust, 1.8f).AlongX(s => s.Lathe(10, new(-490, 50), new(-480, 60)))),

        ["OUT_TUNNEL_A_MDL"] = Steel(m => m
            .Paint(Color.Hex(0x5c4434)).AlongX(t => t.Ring(12, 117, 8, 5301)).Inside()
            .Row(36, new(147, 0, 0), r => r.AlongX(t => t.At(new(0, 0, -2580), b => b.Ring(12, 109, 5, 10))))
            .Paint(Paints.Lamp, 1.6f)
            .Row(36, new(147, 0, 0), r => r.AlongX(t => t.Around(4, l => l.Box(new(103, 0, -2510), new(2, 7, 76)))))),

        ["OUT_SATELLITE_MDL"] = Solid(Satellite),
        ["OUT_HOME_MDL"] = Of(town, Home, 2.6f),
        ["OUT_DOOR_MDL"] = Of(town, m => m
            .Paint(Paints.FleetDark).Box(default, new(26, 171, 512), 4)
            .Paint(Paints.Fleet)
            .Row(8, new(0, 0, 62), p => p.Mirror(h => h.Box(new(0, 40, -217), new(34, 72, 54), 6), isUpright: true))
            .Paint(Paints.Hazard, 1.2f).Row(12, new(0, 0, 42), l => l.Box(new(0, -82, -231), new(36, 5, 26))), 2.6f),
        ["OUT_UPFF_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Gate light")
            .Paint(Color.Hex(0xffb866).WithAlpha(0.16f)).Box(default, new(2, 16, 39)).Build()),
    };

    /// <summary>Old, mended, alive: its screen looks along -z like an eye.</summary>
    static void Satellite(MeshBuilder m) => m
        .Paint(Color.Hex(0xb89c68)).AlongY(s => s.Lathe(10, new(-130, 96), new(-110, 124), new(110, 124), new(130, 96))).Greebles(16, 18)
        .Paint(Paints.Slate).At(new(0, 0, -130), s => s.Ring(24, 98, 14, 44))
        .Paint(Color.Hex(0x0c2a3c)).At(new(0, 0, -143), s => s.Lathe(24, new(0, 86), new(4, 86)))
        .Paint(Paints.Slate).Mirror(w => w.Tube(5, 8, new(110, 0, 0), new(375, 0, 0)))
        .Mirror(w => w.Row(2, new(128, 0, 0), leaf => leaf.At(new(212, 0, 0), Leaf, turn: new(-24, 0, 0))))
        .At(new(0, 176, 20), Dish, turn: new(-24, 20, 0))
        .Paint(Paints.SteelDark).Tube(4, 4, new(60, -130, 30), new(90, -236, 60)).Tube(4, 4, new(-50, -130, 0), new(-64, -200, -30));

    /// <summary>
    /// A panel with eight cells on each face, two across and four along. Cell 5, for example, lies
    /// at x 28 (5 % 2 * 56 - 28) and z 36 (5 / 2 * 72 - 108, with whole division). The second pass
    /// repeats them at y -3, so that the leaf shows cells from below, too; each cell stands out 2
    /// beyond the board.
    /// </summary>
    static void Leaf(MeshBuilder m) => m
        .Paint(Paints.Slate).Box(default, new(118, 6, 300), 2)
        .Paint(Color.Hex(0x1d3f7c)).Each(8, (c, i) => c.Box(new(i % 2 * 56 - 28, 3, i / 2 * 72 - 108), new(50, 4, 64)))
        .Each(8, (c, i) => c.Box(new(i % 2 * 56 - 28, -3, i / 2 * 72 - 108), new(50, 4, 64)));

    /// <summary>
    /// The profile climbs the back of the bowl to the rim at 104 and returns on the inside, so one
    /// lathe gives a shell with two sides. The rod carries its box above the rim, and the last tube
    /// is the foot that reaches down to the satellite.
    /// </summary>
    static void Dish(MeshBuilder m) => m
        .Paint(Paints.White).AlongY(d => d.Lathe(16, new(0, 16), new(14, 70), new(38, 104), new(42, 104), new(20, 64), new(12, 10)))
        .Paint(Paints.SteelDark).Tube(4, 3, new(0, 10, 0), new(0, 74, 0)).Box(new(0, 76, 0), new(12, 10, 12))
        .Tube(5, 7, new(0, 0, 0), new(0, -50, -10));

    /// <summary>The Lantern lies along z: a barrel of lit decks in a cage of ribs, engines behind it, the hall in her small bow.</summary>
    static void Home(MeshBuilder m) => m
        .Paint(Color.Hex(0x080a12)).Lathe(24, [.. Enumerable.Range(0, Decks + 1).Select(i => new Vector2(Deck(i), Wide(Deck(i)) - 60))])
        .Each(Decks * Panes, Pane)
        .Paint(Paints.Fleet)
        .Around(8, r => r.Tube(4, 80, [.. Enumerable.Range(-1, 8).Select(i => new Vector3(0, Wide(i * 1050 - 3000) + 230, i * 1050 - 3000))]))
        .Row(2, new(0, 0, 3000), r => r.At(new(0, 0, -2000), b => b.Ring(24, 2240, 130, 170))).Greebles(50, 170)
        .Around(6, d => d.Box(new(2420, 0, -500), new(300, 420, 900), 40).Greebles(5, 150).Windows(8, 60, Paints.Lamp))
        .Lathe(16, new(2750, 1480), new(2950, 1560), new(3300, 1180)).Greebles(70, 130).Windows(90, 60, Paints.Lamp)
        .Paint(Paints.FleetDark).Lathe(12, new(-4500, 900), new(-4100, 1500), new(-2950, 1500)).Greebles(80, 180)
        .Around(5, e => e.At(new(820, 0, -4500), n => n
            .Paint(Paints.Fleet).Lathe(10, new(-420, 380), new(200, 300))
            .Paint(Paints.Thrust, 1.6f).Lathe(10, new(-428, 280), new(-410, 300))))
        .At(new(0, 0, 3000), Bow);

    /// <summary>
    /// The z of an edge between decks, not of a deck's middle: deck n lies between Deck(n) and
    /// Deck(n + 1), so 13 decks need the 14 edges from -2900 to 2768.
    /// </summary>
    static float Deck(int number) => number * 436 - 2900;

    /// <summary>How far out the decks reach along the barrel.</summary>
    static float Wide(float z) => 2060 - 640 * (z / 2900) * (z / 2900);

    /// <summary>A lit pane in one of the decks; every seventh is dark, and no two burn alike.</summary>
    static void Pane(MeshBuilder m, int i)
    {
        // True for the multiples of 7, as 31 shares no factor with it. 44 panes leave a remainder
        // of 2, so the dark ones move from deck to deck and form no straight line: 0, 7, 14 in the
        // first, 5, 12, 19 in the second.
        if (i * 31 % 7 == 0) return;
        // 30 is left free at both ends, so a dark band of 60 shows between two decks. The first
        // runs from -2870 to -2494.
        float light = Noise.At(i * 0.37f, i % Panes * 0.5f), from = Deck(i / Panes) + 30, to = Deck(i / Panes + 1) - 30;
        var corners = new Vector3[8];
        // The three bits of the number choose the corner: 1 the end along z, 2 the side around the
        // barrel, 4 the inner face. Corner 5 is thus the far end, first side, inside.
        for (int corner = 0; corner < 8; corner++)
        {
            // The radius is taken at each end, so a pane leans with the curve of the barrel. The
            // inner face lies 40 deeper, still outside the dark core, which Home draws 60 below
            // the same curve.
            float z = (corner & 1) == 0 ? from : to, radius = Wide(z) - (corner & 4) * 10;
            // A pane fills its 44th of the circle from 8 to 92 percent, which leaves a gap of
            // about 1.3 degrees to its neighbour.
            var (sin, cos) = MathF.SinCos((i % Panes + ((corner & 2) == 0 ? 0.08f : 0.92f)) * MathF.Tau / Panes);
            corners[corner] = new(cos * radius, sin * radius, z);
        }
        m.Paint(Color.Lerp(Color.Hex(0x6c4020), Color.Hex(0xffd28a), light), 0.8f).Hull(corners);
    }

    /// <summary>Eight-sided and open in front, along +z: lit ribs, three parked ships, and light at the end.</summary>
    static void Bow(MeshBuilder m) => m
        .Paint(Paints.Fleet)
        .Mirror(s => s.Hull(Wall(new(640, -220), new(640, 220), new(1220, 420), new(1220, -420))).Greebles(20, 110).Windows(60, 50, Paints.Lamp))
        .Mirror(s => s.Hull(Wall(new(-640, 220), new(640, 220), new(1220, 420), new(860, 860), new(-860, 860), new(-1220, 420)))
            .Greebles(50, 150).Windows(80, 50, Paints.Lamp), isUpright: true)
        .Paint(Paints.FleetLight)
        .Mirror(s => s.Box(new(0, 268, 1915), new(1480, 70, 50), 8).Box(new(0, 640, 1905), new(1500, 130, 40), 10), isUpright: true)
        .Mirror(s => s.Box(new(705, 0, 1915), new(70, 600, 50), 8).Box(new(990, 0, 1905), new(150, 520, 40), 10))
        .Paint(Paints.Hazard, 1.2f)
        .Mirror(s => s.Row(11, new(112, 0, 0), l => l.Box(new(-560, 226, 1943), new(70, 10, 8))), isUpright: true)
        .Paint(Color.Hex(0xf0b870), 0.75f).Box(new(0, 0, 330), new(1280, 440, 20))
        .At(new(0, 10, 345), Mural, size: 1.05f)
        .Paint(Color.Hex(0xb07838), 0.6f).Box(new(0, -212, 950), new(1280, 8, 1800))
        .Paint(Color.Hex(0xffc878), 0.8f)
        .Row(5, new(0, 0, 340), r => r
            .Mirror(s => s.Box(new(630, 0, 260), new(20, 430, 60))).Box(new(0, 210, 260), new(1280, 12, 60)))
        .Paint(Paints.White)
        .Row(3, new(340, 0, 0), s => s.At(new(-340, -160, 800), p => p.Model(ShipModels.Player), turn: new(-90, 90, 0), size: 70));

    /// <summary>Somebody has painted the ship and its shards on the wall.</summary>
    static void Mural(MeshBuilder m) => m
        .Paint(Color.Hex(0x9c3c10), 0.5f)
        .Mirror(w => w.Extrude(6, new(40, 36), new(-150, 176), new(-250, 190), new(-190, 40)), isUpright: true)
        .Paint(Paints.Slate).Mirror(e => e.Box(new(-235, 34, 4), new(60, 34, 8)), isUpright: true)
        .Paint(Color.White, 1.4f).Extrude(14, new(340, 0), new(70, 46), new(-170, 54), new(-240, 0), new(-170, -54), new(70, -46))
        .Paint(Paints.Glass).Extrude(20, new(130, 0), new(60, 20), new(0, 0), new(60, -20))
        .Paint(Color.White, 1.4f)
        .Mirror(up => up.Mirror(s => s.At(new(400, 130, 0), d => d.Extrude(8, new(34, 0), new(0, 46), new(-34, 0), new(0, -46)))), isUpright: true);

    /// <summary>As long as the hall.</summary>
    static Vector3[] Wall(params Vector2[] outline) => [.. outline.SelectMany(at => new Vector3[] { new(at, 0), new(at, 1900) })];
}
