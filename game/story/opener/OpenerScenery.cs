/*
 * Holds the recipes for the opener's models, found by model name in Kinds. Three names share Ship,
 * which the briefing map uses too, and Corridor makes both tubes: the one the pilot runs through
 * gets Walkway as its inside, and Walkway sets a Hatch in each bay. In a recipe the order of calls
 * counts, since a paint holds for the pieces that come after it. Most shapes are built around the
 * middle and then repeated, mirrored or turned into place, so a change to one piece shows in all
 * its copies.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>Sets for the first alarm: a watch room, a run, a lift, a cockpit, the way out.</summary>
public static class OpenerScenery
{
    /// <summary>
    /// The terminal's frame and its screen are separate models that have to fit: the frame's
    /// opening runs to 208 and 146 on either side of the middle, and the screen from Alarm is 417
    /// by 293. Its grid stays inside that, with lines from -192 to 192 and from -128 to 128.
    /// Alarm's two ovals are thin rings of radius 1, stretched afterwards to 170 by 64 and 120 by
    /// 100. In the cockpit, remainders vary the bars on each of the three displays: k * 13 % 4
    /// gives lengths of 30, 48, 66, 84, 30 and 48.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_01_SS_EXT_MDL"] = new(Surfaces.Hull, () => FleetModels.Station),
        ["OP_SHIP_LIFT_MDL"] = Ship(),
        ["OP_SHIP_FLIGHT_MDL"] = Ship(),
        ["OP_SHIP_START_MDL"] = Ship(),

        // only how large the pilot and his hand are: what moves has parts of its own
        ["OP_PILOT_RUN_MDL"] = Solid(m => m.Box(default, new(385, 447, 102))),
        ["OP_ARM_MDL"] = Solid(Arm, 2),
        ["OP_CPIT_MDL"] = Steel(Cockpit, 0.15f),

        ["OP_LIFT_01_MDL"] = Steel(m => m
            .Paint(Paints.FleetDark).AlongY(l => l.Lathe(32, new(-98, 480), new(-40, 545), new(0, 545)))
            .Paint(Paints.Fleet).Box(new(0, 2, 0), new(900, 4, 16)).Box(new(0, 2, 0), new(16, 4, 900))
            .Paint(Paints.Hazard)
            .AlongY(l => l.Around(24, b => b.At(new(530, 0, 4), block => block.Box(default, new(34, 70, 12)))))
            .Paint(Paints.Lamp, 1.7f).AlongY(l => l.Around(12, lamp => lamp.Box(new(490, 0, 3), new(16, 80, 6))))
            .AlongY(l => l.Around(4, p => p.At(new(372, 372, 0), post => post
                .Paint(Paints.Slate).Box(new(0, 0, 45), new(12, 12, 90)).Paint(Paints.Lamp, 1.8f).Ball(new(0, 0, 94), 8))))),
        ["OP_SHAFT2_MDL"] = Steel(m => m
            .Paint(Paints.Fleet).AlongX(s => s.Ring(24, 505, 40, 5100)).Inside()
            .Paint(Paints.FleetDark).Row(9, new(600, 0, 0), r => r.AlongX(s => s.At(new(0, 0, -2400), b => b.Ring(24, 480, 60, 90))))
            .Paint(Paints.Lamp, 1.8f)
            .Row(9, new(600, 0, 0), r => r.AlongX(s => s.Around(8, l => l.Box(new(452, 0, -2100), new(8, 60, 190)))))),

        ["OP_CORR_RUN2_MDL"] = Corridor(4030, 2045, 2320, 6, Paints.Ember, Paints.Ember, Walkway),
        ["OP_CORRIDOR2_MDL"] = Corridor(17581, 2223, 3164, 18, Paints.Lamp, Paints.Lamp),

        ["OP_TERMINAL_MDL"] = Steel(WatchRoom.Build),
        ["OP_TERMINAL_SCR_MDL"] = Steel(m => m
            .Paint(Paints.Fleet)
            .Mirror(s => s.Hull(new(208, -146, 0), new(208, 146, 0), new(270, -210, -123), new(270, 210, -123), new(425, -297, -123),
                new(425, 297, -123), new(425, -297, 123), new(425, 297, 123), new(208, -146, 123), new(208, 146, 123)))
            .Mirror(s => s.Hull(new(-208, 146, 0), new(208, 146, 0), new(-270, 210, -123), new(270, 210, -123), new(-425, 297, -123),
                new(425, 297, -123), new(-425, 297, 123), new(425, 297, 123), new(-208, 146, 123), new(208, 146, 123)), isUpright: true)),
        ["OP_SCR_BG_MDL"] = Of(new("screen") { isFogged = false }, Alarm),
    };

    /// <summary>The player's own, level and with its nose along +x.</summary>
    public static SceneryKind Ship() => new(Surface.Solid, () => new MeshBuilder("Ship")
        .At(default, m => m.Model(ShipModels.Player), turn: new(-90, 180, 0)).Build());

    /// <summary>Its colours are those of a cold screen in an empty room; the alarm turns them red.</summary>
    static void Alarm(MeshBuilder m) => m
        .Paint(Color.White * 0.16f, 1).Box(new(0, 0, 2), new(417, 293, 1))
        .Paint(Color.White * 0.34f, 1)
        .Row(13, new(32, 0, 0), l => l.Box(new(-192, 0, 1), new(1.2f, 293, 1)))
        .Row(9, new(0, 32, 0), l => l.Box(new(0, -128, 1), new(417, 1.2f, 1)))
        .Paint(Color.White * 0.75f, 1).Ring(48, 1, 0.02f, 0.1f).Shaped(at => at * new Vector3(170, 64, 1))
        .Ring(48, 1, 0.03f, 0.1f).Shaped(at => at * new Vector3(120, 100, 1))
        .Around(5, d => d.Ball(new(110, 0, 0), 5, 0));

    /// <summary>Where the pilot runs: gratings between lit edges, rails, and pipes overhead.</summary>
    static void Walkway(MeshBuilder m) => m
        .Paint(Paints.FleetDark).Box(new(0, -905, 0), new(4030, 40, 1260))
        .Paint(Paints.Slate).Row(30, new(134, 0, 0), g => g.Box(new(-1943, -884, 0), new(104, 8, 760), 3))
        .Paint(Paints.Ember, 1.6f).Row(12, new(336, 0, 0), l => l.Box(new(-1848, -880, 430), new(210, 8, 22)).Box(new(-1848, -880, -430), new(210, 8, 22)))
        .Each(2, (side, i) => side.At(default, turn: new(0, i * 180, 0), part: rail => rail
            .Paint(Paints.FleetLight).Tube(5, 11, new(-2015, -560, 700), new(2015, -560, 700))
            .Row(6, new(672, 0, 0), p => p.Tube(4, 9, new(-1680, -890, 600), new(-1680, -560, 700)))
            .Paint(Paints.Iron).Tube(7, 46, new(-2015, 560, 900), new(2015, 560, 900)).Tube(7, 28, new(-2015, 690, 800), new(2015, 690, 800))
            .Paint(Paints.Hazard).Row(6, new(672, 0, 0), c => c.Box(new(-1510, 560, 900), new(46, 104, 104), 12))
            .Row(6, new(672, 0, 0), Hatch)));

    /// <summary>One of the doors that he runs past.</summary>
    static void Hatch(MeshBuilder m) => m.At(new(-1680, -130, 1130), door => door
        .Paint(Paints.Fleet).Box(new(0, 0, 0), new(300, 560, 60), 24)
        .Paint(Paints.SteelDark).Box(new(0, 0, -26), new(226, 480, 30), 16)
        .Paint(Paints.Orange).Box(new(0, 130, -43), new(226, 26, 6))
        .Paint(Paints.ColdLamp, 1.2f).Box(new(-186, 60, -20), new(26, 90, 12)));

    /// <summary>A closed tube along x with eight sides, narrow above and below.</summary>
    static SceneryKind Corridor(float length, float height, float depth, int ribs, Color above, Color below, Action<MeshBuilder>? inside = null)
    {
        // The distance between ribs. For the run it is 4030 / 6, about 671.7, and the first rib
        // stands at (671.7 - 4030) / 2, about -1679. Walkway has its own fixed figures for this:
        // hatches and rail posts start at -1680 and repeat every 672, floor lamps every 336, and
        // rails end at 2015, half the length. Whoever changes the length or the ribs of the run
        // must change those too, or the doors drift away from the ribs. The size below scales a
        // cross-section of radius 1: x becomes the depth once the tube is laid along x, and y the
        // height.
        float bay = length / ribs;
        var size = new Vector3(depth / 2, height / 2, 1);
        // Without an inside the tube stays empty. The flat sides of an eight-sided ring lie nearer
        // than its corners: 1.08 times the cosine of 22.5 degrees is about 1, so height and depth
        // are measured to the flats. Lamps come twice per bay, half a bay apart, and centred like
        // the ribs, so both ends of the tube match. They sit at 0.488 of the height, a little
        // inside the wall at 0.5. In the run the lower ones are at -998, under the floor at -905,
        // and the light seen there comes from Walkway's own lamps at -880.
        return Steel(m => m
            .At(default, inside ?? (_ => { }))
            .Paint(Paints.FleetDark)
            .AlongX(t => t.Ring(8, 1.08f, 0.02f, length).Shaped(at => at * size))
            .Paint(Paints.Fleet)
            .Row(ribs, new(bay, 0, 0), r => r.At(new((bay - length) / 2, 0, 0), rib => rib
                .AlongX(b => b.Ring(8, 1.07f, 0.14f, bay * 0.14f).Shaped(at => at * size))))
            .Row(ribs * 2, new(bay / 2, 0, 0), r => r.At(new((bay / 2 - length) / 2, 0, 0), l => l
                .Paint(above, 1.7f).Mirror(side => side.Box(new(0, height * 0.488f, depth * 0.13f), new(bay * 0.3f, height * 0.008f, depth * 0.02f)))
                .Paint(below, 1.5f).Box(new(0, -height * 0.488f, depth * 0.17f), new(bay * 0.3f, height * 0.008f, depth * 0.012f))
                .Box(new(0, -height * 0.488f, -depth * 0.17f), new(bay * 0.3f, height * 0.008f, depth * 0.012f)))), 0.5f);
    }

    /// <summary>A sleeve, and a glove that points along +x.</summary>
    static void Arm(MeshBuilder m) => m
        .Paint(Paints.White).AlongX(a => a.Horn(7, 5, 3.4f, new(0, -9, -15), new(0, -4, -6), new(0, -1, 0)))
        .Paint(Paints.Orange).AlongX(a => a.Lathe(8, new(-1, 4), new(2, 3.8f)))
        .Paint(Paints.Slate).Box(new(5, -0.5f, 0), new(6, 3.4f, 6), 1.2f)
        .Tube(5, 0.9f, new(7.5f, 0.6f, 1.8f), new(12, 0.9f, 1.6f), new(15.5f, 0.2f, 1.4f))
        .Row(3, new(0, 0, -1.7f), f => f.Tube(5, 0.9f, new(7.5f, 0.2f, 0.2f), new(10.5f, 0, 0.2f), new(10.5f, -2.4f, 0.2f), new(8, -2.6f, 0.2f)))
        .Tube(5, 1, new(4, 0, 3), new(7, 0.6f, 4.4f), new(9.6f, 0, 4.2f));

    /// <summary>Seen by the pilot, who looks along +x.</summary>
    static void Cockpit(MeshBuilder m) => m
        .Paint(Paints.Slate)
        .Hull(new(420, -690, -420), new(420, -690, 420), new(560, -330, -360), new(560, -330, 360), new(1370, -520, -200),
            new(1370, -520, 200), new(900, -700, 0))
        .Each(3, (s, i) => s.At(new(520, -410, i * 230 - 230), screen => screen
            .Paint(Paints.FleetDark).Box(default, new(20, 150, 210), 6)
            .Paint(i == 1 ? Paints.PlayerFire : i == 0 ? Paints.PickUp : Paints.Lamp, 0.9f)
            .Each(6, (l, k) => l.Box(new(-12, k * 3 % 5 * 9 - 48 + k * 2, k * 30 - 75), new(2, 30 + k * 13 % 4 * 18, 16))), turn: new(0, 0, -24)))
        .Paint(Paints.FleetDark)
        .Tube(6, 30, new(-1300, -200, 640), new(-200, 520, 600), new(900, 420, 480), new(1370, -480, 230))
        .Tube(6, 30, new(-1300, -200, -640), new(-200, 520, -600), new(900, 420, -480), new(1370, -480, -230))
        .Tube(6, 26, new(900, 420, -480), new(940, 600, 0), new(900, 420, 480))
        .Paint(Paints.White).Hull(new(1200, -560, -90), new(1200, -560, 90), new(1373, -600, 0), new(1200, -640, 0));
}
