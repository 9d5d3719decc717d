/*
 * Maps model names to the scenery of the briefing table: planet, room, ships, markers, panels and
 * connecting lines. Most entries describe their shape to Solid through a mesh builder; the room
 * and the station name their surface themselves, and the station reuses the mesh from FleetModels.
 * Panel and Line serve the entries that differ only in size.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>A map of light on a table: cold lines for what is known, red for what is not.</summary>
public static class BriefingScenery
{
    /// <summary>
    /// Spread that looks random is worked out from the index, so it is the same each time. The
    /// outpost's four towers get heights of 22, 38, 30 and 22 with centres at 12, 20, 16 and 12,
    /// which leaves each foot at y = 1; change both formulas together. The screen's five lines come
    /// out 40, 58, 76, 49 and 67 long. On the planet, 2.2 * noise - 0.6 passes from 0 to 1 between
    /// noise of about 0.27 and 0.73, which sharpens the border between the two colours.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["BRF_PLANET_MDL"] = Solid(m => m
            .Ball(default, 99, 4)
            .Tinted((at, n) => Color
                .Lerp(Color.Hex(0x1c3450), Color.Hex(0x8a7450), 2.2f * Noise.At(at.X * 0.04f, at.Y * 0.09f + at.Z * 0.02f) - 0.6f)), 2),
        ["BRF_RING_MDL"] = Solid(m => m
            .Paint(Paints.Steel, 0.5f).AlongY(r => r.Ring(64, 258, 24, 0.2f).Ring(64, 228, 8, 0.2f).Ring(64, 214, 3, 0.2f)), 2),
        ["BRF_BGSPHERE_MDL"] = new(HazeModels.Far, () => new MeshBuilder("Room").Ball(default, 50, 3)
            .Tinted((at, _) => Color.Lerp(Color.Hex(0x080c18), Color.Hex(0x203450), 0.4f - at.Y / 70)).Inside().Build()),
        ["BRF_STATION_MDL"] = new(Surface.Solid, () => FleetModels.Station),
        ["BRF_SHIP_MDL"] = StoryScenery.Ship(),
        ["BRF_OUTPOST_MDL"] = Solid(m => m
            .Paint(Paints.StoneDark).Boulder(new(163, 40, 81), 5, at: new(0, -13, 0))
            .Paint(Paints.FleetLight)
            .Each(4, (t, i) => t.Box(new(i * 26 - 40, 12 + i * 5 % 3 * 4, i * 7 % 3 * 8 - 8), new(12, 22 + i * 5 % 3 * 8, 12), 2))
            .Paint(Paints.Lamp, 1.8f).Ball(new(12, 30, 0), 3, 0)),
        ["BRF_ANOMALY_MDL"] = Solid(m => m
            .Paint(Paints.Ember, 1.5f).Rock(default, 70, 6, bumps: 0.6f)
            .Paint(Paints.Carapace).Around(9, a => a.Horn(5, 22, 2, new(60, 0, 0), new(120, 30, 40), new(198, -10, -60)))),

        ["BRF_HEXFIELD_MDL"] = Solid(m => m.Paint(Paints.SteelDark).AlongY(h => h.Lathe(6, new(-0.7f, 12.6f), new(0.7f, 12)))),
        ["BRF_MARKER1_MDL"] = Solid(m => m
            .Paint(Paints.Hazard, 1.3f)
            .AlongX(r => r.Ring(32, 54, 3, 0.2f).Ring(32, 44, 1.5f, 0.2f).Around(4, t => t.Box(new(40, 0, 0), new(14, 2, 0.2f))))),
        ["BRF_HOTSPOT_MDL"] = Solid(m => m
            .Paint(Paints.Ember, 1.8f).AlongX(r => r.Lathe(16, new(-0.1f, 7), new(0.1f, 7)).Ring(24, 14, 2, 0.2f)), 2),
        ["BRF_INFOPAN_A_MDL"] = Panel(7.3f, 170, 125),
        ["BRF_INFOPAN_B_MDL"] = Panel(1.4f, 74, 107),
        ["BRF_INFOPAN_SCR_MDL"] = Solid(m => m
            .Paint(Paints.SteelDark, 0.5f).Box(default, new(0.1f, 44, 105))
            .Paint(Paints.ColdLamp, 1)
            .Each(5, (l, i) => l.Box(new(-0.1f, i * 8 - 16, i * 13 % 4 * 5 - 12), new(0.1f, 1.4f, 40 + i * 17 % 5 * 9)))),
        ["BRF_CONNECTOR1_MDL"] = Line(92, 21, 270),
        ["BRF_CONNECTOR2_MDL"] = Line(103, 50, 35),
        ["BRF_CONNECTOR3_MDL"] = Line(29, 36, 42),
        ["BRF_CONNECTOR4_MDL"] = Line(34, 26, 24),
        ["BRF_CONNECTOR5_MDL"] = Line(102, 98, 116),
    };

    /// <summary>
    /// A dark slab with four lit strips around it. The slab has 0.6 of the thickness, so the strips
    /// stand out on both faces: at 7.3 thick the slab is 4.38, leaving 1.46 on each side. The
    /// upright mirror makes the lower strip from the upper one, and the row puts the second side
    /// strip at -0.49 + 0.98 = 0.49 of the width.
    /// </summary>
    static SceneryKind Panel(float thick, float height, float width) => Solid(m => m
        .Paint(Paints.SteelDark).Box(default, new(thick * 0.6f, height * 0.96f, width * 0.96f))
        .Paint(Paints.ColdLamp, 1.1f).Mirror(e => e.Box(new(0, height * 0.49f, 0), new(thick, height * 0.015f, width)), isUpright: true)
        .Row(2, new(0, 0, width * 0.98f), e => e.Box(new(0, 0, -width * 0.49f), new(thick, height, width * 0.01f))));

    /// <summary>From a panel to its place on the map, with a knee in it.</summary>
    static SceneryKind Line(float width, float height, float depth) => Solid(m => m
        .Paint(Paints.ColdLamp, 1.2f)
        .Tube(4, 0.5f, new(-width / 2, -height / 2, -depth / 2), new(0, height / 2, 0), new(width / 2, height / 2, depth / 2))
        .Ball(new(-width / 2, -height / 2, -depth / 2), 1.2f, 0), 2);
}
