/*
 * Maps the model names of the story scenes to scenery kinds, each of which holds a build function
 * that runs when its mesh is first read. The static import lets the entries call Steel and Solid
 * directly; those pass the part to a fresh MeshBuilder and multiply its size by the given scale
 * and Lib.vadDistFac. Entries made with new skip that scaling and take the mesh just as their
 * function returns it. Corridor and Ship return whole kinds, whereas Pilot, Cockpit and Home only
 * add shapes to a builder and rely on the entry for surface and scale.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Sets for the first alarm, the way home, and the lessons in between.</summary>
public static class StoryScenery
{
    /// <summary>
    /// Repeated parts are centred by hand: the first copy starts at minus half of (count - 1) times
    /// the step, so 9 rings 600 apart start at -2400 and end at 2400. Change a count or step and
    /// that start must change too. In TUT_BLOCKS_MDL the remainders 0, 3, 2, 1, 0 lower the tops by
    /// 0, 60, 40, 20 and 0 units, while centre and height change together to keep the undersides
    /// level at -1096. A key written twice would silently replace the earlier entry, as this is
    /// indexer syntax. Each Ship() call makes a kind with its own mesh.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_01_SS_EXT_MDL"] = new(Surfaces.Hull, () => FleetModels.Station),
        ["_01_BGSHIP_L_MDL"] = new(Surfaces.Hull, () => FleetModels.Carrier),
        ["_01_BGSHIP_M_MDL"] = new(Surfaces.Hull, () => FleetModels.Cruiser),
        ["_01_BGSHIP_S_MDL"] = Steel(m => m
            .Paint(Paints.Fleet)
            .AlongX(s => s.Loft(Outline.Wedge, new(-484, 150, 160), new(-300, 250, 240), new(200, 200, 180), new(484, 40, 30)))
            .Greebles(40, 24).Windows(80, 11, Paints.Lamp)
            .Paint(Paints.FleetLight).Box(new(-200, 130, 0), new(160, 110, 120), 12).Windows(20, 10, Paints.Lamp)
            .Paint(Paints.Thrust, 1.8f).AlongX(s => s.Lathe(10, new(-490, 50), new(-480, 60)))),

        ["OP_SHIP_LIFT_MDL"] = Ship(),
        ["OP_SHIP_OFF_MDL"] = Ship(),
        ["OP_SHIP_FLIGHT_MDL"] = Ship(),
        ["OP_SHIP_START_MDL"] = Ship(),
        ["OP_PILOT_RUN_MDL"] = Solid(Pilot),
        ["OP_ARM_MDL"] = Solid(m => m.Paint(Paints.Slate)
            .AlongX(a => a.Horn(6, 4, 3, new(0, -6, -15), new(0, -1, 2)).Paint(Paints.Orange).Box(new(0, 0, 4), new(7, 6, 6), 1.5f)
                .Paint(Paints.Slate)
                .Row(4, new(1.8f, 0, 0), f => f.Horn(4, 0.9f, 0.6f, new(-2.7f, 0, 6), new(-2.7f, 2, 11), new(-2.7f, -1, 15)))), 2),

        ["OP_LIFT_01_MDL"] = Steel(m => m
            .Paint(Paints.FleetDark).AlongY(l => l.Lathe(12, new(-98, 480), new(-40, 545), new(0, 545)))
            .Paint(Paints.Hazard).AlongY(l => l.Ring(12, 530, 36, 12))
            .Paint(Paints.Lamp, 1.7f).AlongY(l => l.Around(12, lamp => lamp.Box(new(500, 0, 4), new(30, 60, 8))))
            .Paint(Paints.Fleet).AlongY(l => l.Around(4, p => p.Box(new(500, 0, 40), new(40, 90, 110), 8)))),
        ["OP_SHAFT2_MDL"] = Steel(m => m
            .Paint(Paints.Fleet).AlongX(s => s.Ring(16, 505, 60, 5100)).Inside()
            .Paint(Paints.FleetDark).Row(9, new(600, 0, 0), r => r.AlongX(s => s.At(new(0, 0, -2400), b => b.Ring(16, 500, 90, 90))))
            .Paint(Paints.Lamp, 1.8f)
            .Row(9, new(600, 0, 0), r => r.AlongX(s => s.Around(8, l => l.Box(new(408, 0, -2100), new(8, 40, 160)))))),
        ["OP_CORR_RUN2_MDL"] = Corridor(4030, 2045, 2320, Paints.Ember),
        ["OP_CORRIDOR2_MDL"] = Corridor(17581, 2223, 3164, Paints.Lamp),
        ["OUT_TUNNEL_A_MDL"] = Steel(m => m
            .Paint(Paints.FleetDark).AlongX(t => t.Ring(12, 117, 12, 5301)).Inside()
            .Paint(Paints.Lamp, 1.8f)
            .Row(18, new(290, 0, 0), r => r.AlongX(t => t.Around(4, l => l.Box(new(102, 0, -2465), new(3, 10, 130)))))),

        ["OP_TERMINAL_MDL"] = Steel(m => m
            .Paint(Paints.FleetDark).Box(new(0, -380, 200), new(3673, 350, 900), 40).Greebles(60, 40)
            .Paint(Paints.Fleet).Box(new(0, 60, 620), new(3673, 990, 140), 30)
            .Mirror(p => p.Box(new(1500, 0, 200), new(500, 1080, 900), 50))
            .Paint(Paints.Lamp, 1.5f).Row(9, new(380, 0, 0), l => l.Box(new(-1520, -190, -200), new(180, 14, 40)))),
        ["OP_TERMINAL_SCR_MDL"] = Steel(m => m
            .Paint(Paints.FleetDark).Box(new(0, 0, 60), new(850, 594, 120), 30)
            .Paint(Paints.Fleet).Mirror(e => e.Box(new(390, 0, -20), new(70, 560, 200), 14))
            .Mirror(e => e.Box(new(0, 265, -20), new(800, 60, 200), 14), isUpright: true)),
        ["OP_SCR_BG_MDL"] = new(HazeModels.Far, () => HazeModels
            .Sheet("Screen", new Color(0.9f, 0.2f, 0.16f), new Color(0.4f, 0.06f, 0.08f))),
        ["OP_CPIT_MDL"] = Steel(Cockpit, 0.15f),

        ["OUT_SATELLITE_MDL"] = Steel(m => m
            .Paint(Paints.FleetLight).AlongY(s => s.Lathe(10, new(-150, 70), new(-100, 130), new(100, 130), new(180, 50))).Greebles(14, 20)
            .Paint(Paints.Slate).Mirror(w => w.Box(new(250, 0, 0), new(250, 8, 320), 2))
            .Mirror(w => w.Tube(5, 10, new(110, 0, 0), new(370, 0, 0)))
            .Paint(Paints.White).At(new(0, 190, 0), d => d.AlongY(l => l.Lathe(12, new(0, 20), new(40, 110), new(46, 112), new(10, 24))))
            .Paint(Paints.Lamp, 2).Ball(new(0, -190, 0), 16, 0).Mirror(w => w.Ball(new(372, 0, 150), 8, 0))),
        ["OUT_HOME_MDL"] = Steel(Home, 2.6f),
        ["OUT_DOOR_MDL"] = Steel(m => m
            .Paint(Paints.FleetDark).Box(default, new(30, 171, 512), 6)
            .Paint(Paints.FleetLight).Row(5, new(0, 0, 96), p => p.Box(new(0, 0, -192), new(36, 150, 76), 6))
            .Paint(Paints.Lamp, 1.8f).Box(new(0, 78, 0), new(36, 6, 440)), 2.6f),
        ["OUT_UPFF_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Gate light")
            .Paint(new Color(0.8f, 0.7f, 0.5f, 0.3f)).Box(default, new(2, 16, 39)).Build()),

        // the origin lies in the upper face, so that the way between floor and ceiling stays free
        ["TUT_BLOCKS_MDL"] = Steel(m => m.Each(5, (b, i) => b
            .Paint(i % 2 == 0 ? Paints.Steel : Paints.SteelDark)
            .Box(new(i * 189 - 378, -548 - i * 3 % 4 * 10, 0), new(184, 1096 - i * 3 % 4 * 20, 340), 16)
            .Paint(Paints.ColdLamp, 1.5f).Box(new(i * 189 - 378, -60, -171), new(90, 8, 4))), 2),
        ["TUT_BG_A_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Box(new(0, 0, 30), new(953, 810, 80)).Greebles(30, 24).Windows(40, 12, Paints.ColdLamp)
            .Paint(Paints.Steel).Row(3, new(318, 0, 0), p => p.Box(new(-318, 0, -20), new(70, 810, 100), 12)), 2),
        ["TUT_BG_B_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Row(4, new(238, 0, 0), p => p.Box(new(-357, 0, 0), new(120, 972, 240), 20))
            .Windows(60, 14, Paints.ColdLamp), 2),
        ["TUT_REACT2_MDL"] = Steel(m => m
            .Paint(Paints.Steel)
            .AlongY(r => r
                .Lathe(12, new(-430, 190), new(-300, 210), new(-240, 110), new(240, 110), new(300, 210), new(430, 190)).Greebles(40, 16))
            .Paint(Paints.Gold, 1.7f).Row(5, new(0, 90, 0), l => l.AlongY(r => r.Lathe(12, new(-195, 120), new(-165, 120)))), 3),
        ["TEST_TUT_LINES_MDL"] = Solid(m => m
            .Paint(Paints.ColdLamp, 1.2f).Each(6, (l, i) => l.Box(new(0, i * 58 - 146, i * 37 % 5 * 40 - 80), new(953, 3, 3))), 2),
    };

    /// <summary>The player's own, level and with its nose along +x.</summary>
    public static SceneryKind Ship() => new(Surface.Solid, () => new MeshBuilder("Ship")
        .At(default, m => m.Model(ShipModels.Player), turn: new(-90, 180, 0)).Build());

    /// <summary>Open towards the camera, lit from above.</summary>
    static SceneryKind Corridor(float width, float height, float depth, Color lamp)
    {
        // Splits the corridor into bays a little narrower than half its height. The cast rounds
        // down and the added one then lifts the count above width / height * 2, so the bay width
        // stays below height / 2 and the count is at least 1 for positive sizes, which keeps the
        // next division valid. For 4030 by 2045 the ratio gives 3.94, cut to 3, plus one makes 4
        // bays; for 17581 by 2223 it gives 15.8 and so 16 bays. A ratio that is already whole
        // still gains a bay.
        int fields = (int)(width / height * 2) + 1;
        // The bays fill the width exactly, and (field - width) / 2 below is the centre of the
        // first one. With 4 bays over 4030 a field is 1007.5, the first centre lies at -1511.25,
        // and three steps of one field bring the last to 1511.25, so the row stays centred on the
        // origin. Pillars stand on these centres and take 16% of a bay. The upright lamps sit 0.3
        // of a field further along x, clear of the pillar and still inside their own bay, so
        // neighbouring bays don't overlap.
        float field = width / fields;
        // The shares of height and depth fit together, so change them as a set. The back wall
        // fills 0.44 to 0.5 of the depth, and the pillars fill 0.38 to 0.44, so they end where the
        // wall begins. Floor and ceiling start 0.44 of the height from the middle, which is why
        // pillars of 0.88 height just reach both. Lamps stop at 0.439, a hair in front of the face
        // behind them; pushed further they would sink into it and vanish. No wall is added at
        // negative z. The bay numbers are computed now, the mesh only on first use.
        return Steel(m => m
            .Paint(Paints.FleetDark).Box(new(0, 0, depth * 0.47f), new(width, height, depth * 0.06f)).Greebles(50, height * 0.03f)
            .Mirror(f => f.Box(new(0, height * 0.47f, 0), new(width, height * 0.06f, depth)), isUpright: true)
            .Paint(Paints.Fleet).Row(fields, new(field, 0, 0), r => r
                .Box(new((field - width) / 2, 0, depth * 0.41f), new(field * 0.16f, height * 0.88f, depth * 0.06f), field * 0.02f))
            .Paint(lamp, 1.6f).Row(fields, new(field, 0, 0), r => r
                .Box(new((field - width) / 2, height * 0.435f, depth * 0.1f), new(field * 0.5f, height * 0.008f, depth * 0.03f))
                .Box(new((field - width) / 2 + field * 0.3f, -height * 0.2f, depth * 0.437f), new(field * 0.03f, height * 0.3f,
                    depth * 0.004f))), 0.5f);
    }

    /// <summary>In the middle of a stride towards +x.</summary>
    static void Pilot(MeshBuilder m) => m
        .Paint(Paints.White).Horn(7, 44, 32, new(-20, -20, 0), new(10, 70, 0), new(26, 110, 0))
        .Paint(Paints.Orange).Box(new(-2, 50, 0), new(70, 18, 84), 6)
        .Paint(Paints.White).Ball(new(52, 168, 0), 42, 1)
        .Paint(Paints.Glass)
        .Hull(new(70, 190, 24), new(70, 190, -24), new(96, 168, 16), new(96, 168, -16), new(76, 146, 22), new(76, 146, -22),
            new(50, 170, 0))
        .Paint(Paints.White)
        .Horn(6, 26, 18, new(-10, -20, 20), new(90, -60, 24), new(60, -150, 24))
        .Horn(6, 26, 18, new(-24, -20, -20), new(-60, -120, -22), new(-160, -110, -22))
        .Horn(5, 17, 12, new(24, 100, 40), new(-50, 50, 50), new(10, 0, 46))
        .Horn(5, 17, 12, new(24, 100, -40), new(90, 50, -50), new(150, 90, -44))
        .Paint(Paints.Slate).Box(new(84, -160, 24), new(70, 26, 36), 8).Box(new(-176, -100, -22), new(28, 64, 36), 8)
        .Box(new(-34, 70, 0), new(36, 80, 60), 8);

    /// <summary>Seen by the pilot, who looks along +x.</summary>
    static void Cockpit(MeshBuilder m) => m
        .Paint(Paints.Slate)
        .Hull(new(300, -500, -660), new(300, -500, 660), new(900, -200, -600), new(900, -200, 600), new(1370, -320, -300),
            new(1370, -320, 300), new(600, -700, 0))
        .Greebles(40, 40)
        .Paint(Paints.FleetDark)
        .Tube(5, 36, new(-1300, -200, 640), new(-200, 480, 560), new(900, 300, 420), new(1370, -200, 200))
        .Tube(5, 36, new(-1300, -200, -640), new(-200, 480, -560), new(900, 300, -420), new(1370, -200, -200))
        .Tube(5, 30, new(-200, 480, -560), new(-150, 690, 0), new(-200, 480, 560))
        .Paint(Paints.Lamp, 1.4f)
        .Row(5, new(0, 0, 220), l => l.At(new(560, -290, -440), s => s.Box(default, new(150, 8, 150)), turn: new(0, 0, 26)))
        .Paint(Paints.PickUp, 0.9f).At(new(640, -220, 0), s => s.Box(default, new(8, 140, 420)), turn: new(0, 0, -20));

    /// <summary>The Lantern: a colony ship that became a town, with a gate in its bow.</summary>
    static void Home(MeshBuilder m) => m
        .Paint(Paints.Fleet)
        .Loft(8, new(-4926, 2400, 2000), new(-3600, 4600, 3600), new(1500, 5600, 4400), new(3900, 3600, 2800), new(4926, 2000, 1500))
        .Greebles(170, 260).Windows(520, 90, Paints.Lamp)
        .Paint(Paints.FleetLight).Row(3, new(0, 0, 2300), t => t.Box(new(0, 2300, -2600), new(1700, 1000, 1500), 120)).Greebles(40, 200)
        .Windows(160, 80, Paints.Lamp)
        .Paint(Paints.FleetDark).Row(4, new(0, 0, 2200), r => r.At(new(0, 0, -3200), ring => ring.Ring(20, 3400, 500, 420)))
        .Paint(Paints.Lamp, 1.7f).At(new(0, 0, 4900), g => g.Lathe(10, new(0, 620), new(60, 560)));
}
