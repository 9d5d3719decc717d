/*
 * Holds the recipes for the models of the briefing map, found by model name in Kinds, and the six
 * card signs in Cards, found by position. The globe takes its outline from Way, its colours from
 * Band and the width of its net from Narrow. Card puts a sign beside six lines of text; as a line
 * gets shorter its middle moves by half as much, so the left ends all stay at x = 2. Remainders
 * such as i * 7 % 5 give an uneven look that is the same on each run.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>A map of light: cold lines for what is known, red for what is not.</summary>
public static class BriefingScenery
{
    /// <summary>
    /// Strips of the globe from pole to pole. The outline and Band both cut the half circle into
    /// this many equal angles, so a row of colour falls on a strip of the mesh. Another number also
    /// shifts which band ends at the upper pole.
    /// </summary>
    const int Rows = 44;

    static readonly Color net = Color.Hex(0x8fc8ff), plate = Color.Hex(0x0c1c30);

    /// <summary>Orsel's bands from pole to pole, and back again.</summary>
    static readonly Color[] bands = [Color.Hex(0x2f3f74), Color.Hex(0x6f5f9a), Color.Hex(0xc08f92), Color.Hex(0xdab08f)];

    /// <summary>
    /// Stands above Kinds because static fields are set in the order of the text, and Kinds reads
    /// it while it is being filled.
    /// </summary>
    static readonly Surface ringLight = Surface.Glass with { isLit = false, isTwoSided = true };

    /// <summary>
    /// The net's level circles are all made with radius 100 and then drawn in by Narrow: at height
    /// 66 the factor is about 0.75. Narrow stops at 0, so a height beyond 100 gives no root of a
    /// negative number. The planet's 14 rings step inward by 6.6 and are 5.6 wide; the extra 3
    /// after the fifth and 4 after the eleventh leave two wider gaps, as between 231.6 and 222.
    /// Their opacity runs from 0.08 to 0.36.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["BRF_PLANET_MDL"] = Solid(m => m
            .AlongY(p => p.Lathe(64, [.. Enumerable.Range(0, Rows + 1).Select(i => 99 * Way(i / (float)Rows))]))
            .Tinted((at, _) => Band(at) * 0.6f)
            .Paint(net, 0.7f)
            .Row(5, new(0, 33, 0), p => p.At(new(0, -66, 0), l => l.AlongY(r => r.Ring(96, 100, 0.5f, 0.5f))))
            .Shaped(at => at with { X = at.X * Narrow(at.Y), Z = at.Z * Narrow(at.Y) })
            .AlongY(p => p.At(default, h => h.Around(6, l => l.AlongX(r => r.Ring(96, 99.8f, 0.5f, 0.5f)))))),
        ["BRF_RING_MDL"] = Of(ringLight, m => m.Each(14, (r, i) => r
            .Paint(Color.Lerp(Color.Hex(0x8f86b4), Color.Hex(0xe2c4ac), i * 5 % 7 / 6f).WithAlpha(0.08f + 0.28f * (i * 3 % 5) / 4))
            .AlongY(l => l.Ring(96, 258 - i * 6.6f - (i > 4 ? 3 : 0) - (i > 10 ? 4 : 0), 5.6f, 0.1f)))),
        ["BRF_STATION_MDL"] = new(Surface.Solid, () => FleetModels.Station),
        ["BRF_SHIP_MDL"] = OpenerScenery.Ship(),
        ["BRF_SHARD_MDL"] = new(Surface.Solid, () => ShipModels.Shard),
        ["BRF_OUTPOST_MDL"] = Solid(m => m
            .Paint(Paints.StoneDark).Boulder(new(163, 40, 81), 5, at: new(0, -13, 0))
            .Paint(Paints.Fleet).Box(new(0, 4, 0), new(110, 8, 44), 3)
            .Each(5, (t, i) => t.AlongY(tower => tower.At(new(i * 22 - 46, i * 7 % 3 * 10 - 10, 8), part => part
                .Lathe(8, new(0, 7), new(10 + i * 5 % 3 * 8, 5), new(12 + i * 5 % 3 * 8, 8), new(17 + i * 5 % 3 * 8, 8),
                    new(21 + i * 5 % 3 * 8, 3)))))
            .Paint(Paints.FleetDark).Tube(4, 0.6f, new(-2, 30, -2), new(-2, 48, -2))),
        ["BRF_ANOMALY_MDL"] = Solid(m => m
            .Paint(Paints.Ember, 1.4f).Rock(default, 70, 6, bumps: 0.6f)
            .Each(22, (a, i) => a.Paint(i % 3 == 0 ? Paints.Plate : Paints.Carapace).At(default, Tentacle, turn: new(i * 67, i * 139, i * 41)))),

        ["BRF_HEXFIELD_MDL"] = Of(Surface.Light, m => m
            .Paint(Color.Hex(0x3c8cc8) * 0.14f).AlongY(h => h.Lathe(6, new(-0.05f, 12), new(0.05f, 12)))
            .Paint(Color.Hex(0x3c8cc8)).AlongY(h => h.Ring(6, 12.6f, 1.3f, 0.1f))),

        // signs look along z; a spot's lies on the ground, its x pointing out of it
        ["BRF_MARKER1_MDL"] = Of(onTop, m => m
            .Paint(Paints.Hazard, 1.3f).Ring(48, 54, 2.6f, 0.2f).Around(4, t => t.Box(new(47, 0, 0), new(12, 2.2f, 0.2f)))),
        ["BRF_HOTSPOT_MDL"] = Of(new("spot") { isFogged = false, isLit = false }, m => m
            .Paint(Color.White, 1.5f)
            .AlongX(r => r.Lathe(24, new(-0.1f, 3.6f), new(0.1f, 3.6f)).Ring(32, 8.6f, 1.6f, 0.2f).Ring(32, 13.9f, 1.4f, 0.2f))),
        ["BRF_INFOPAN_A_MDL"] = Of(onTop, m => m
            .Paint(plate.WithAlpha(0.8f)).Box(new(0, 0, 0.6f), new(125, 170, 0.1f))
            .Paint(Paints.ColdLamp, 1.1f).Mirror(e => e.Box(new(62, 0, 0), new(1.4f, 170, 0.4f)))
            .Mirror(e => e.Box(new(0, 84.5f, 0), new(125, 1.4f, 0.4f)), isUpright: true)),
        ["BRF_INFOPAN_B_MDL"] = Of(onTop, m => m.Paint(Color.Hex(0x16324c).WithAlpha(0.9f)).Box(new(0, 0, 0), new(107, 74, 0.1f))),
        ["BRF_INFOPAN_SCR_MDL"] = Card(Ship),
    };

    /// <summary>What the six cards show: our ship, a growth, a wall with a pulse, ice, a forge, and what woke up.</summary>
    public static readonly SceneryKind[] Cards =
    [
        Card(Ship),
        Card(m => m
            .Tube(4, 0.8f, new(0, -18, 0), new(1, -4, 0), new(0, 17, 0))
            .Each(4, (b, i) => b.Tube(4, 0.7f, new(0, i * 6 - 13, 0), new((i % 2 * 2 - 1) * 8, i * 6 - 7, 0), new((i % 2 * 2 - 1) * (17 - i * 2), i * 6 + 1, 0)))),
        Card(m => m.Tube(4, 0.8f, new(-20, 0, 0), new(-9, 0, 0), new(-5, 13, 0), new(1, -16, 0), new(6, 8, 0), new(9, 0, 0), new(20, 0, 0))),
        Card(m => m.Around(6, s => s.Box(new(9, 0, 0), new(18, 1.4f, 0.1f)).Tube(4, 0.7f, new(17, 5, 0), new(11, 0, 0), new(17, -5, 0)))),
        Card(m => m.Ring(24, 14, 2.6f, 0.1f).Ring(24, 6, 1.4f, 0.1f).Around(8, t => t.Box(new(16, 0, 0), new(4.5f, 5, 0.1f)))),
        Card(m => m.Ring(24, 7, 1.6f, 0.1f).Around(7, t => t.Horn(4, 1.3f, 0.3f, new(7, 0, 0), new(12, 2, 0), new(16, 6, 0), new(16, 11, 0)))),
    ];

    /// <summary>A sign, and lines that nobody has the time to read.</summary>
    static SceneryKind Card(Action<MeshBuilder> sign) => Of(onTop, m => m
        .Paint(Color.Hex(0x8fd4ff), 1.1f)
        .At(new(-28, 0, 0), sign).Shaped(at => at with { Z = at.Z * 0.06f - 0.6f })
        .Each(6, (l, i) => l.Box(new(24 - (4 - i * 7 % 5) * 2.2f, 18 - i * 7.2f, -0.6f), new(44 - (4 - i * 7 % 5) * 4.4f, 2, 0.1f))));

    /// <summary>
    /// Ends at the point where it begins, so the outline closes. Card moves it 28 to the left and
    /// flattens it to the depth of the text lines.
    /// </summary>
    static void Ship(MeshBuilder m) => m.Tube(4, 0.8f, new(20, 0, 0), new(-15, 13, 0), new(-7, 0, 0), new(-15, -13, 0), new(20, 0, 0));

    /// <summary>
    /// Made anew at each reading. As a field at this place it would not yet be set when Kinds and
    /// Cards, further up, ask for it.
    /// </summary>
    static Surface onTop => Surface.Glass with { isLit = false, isFogged = false, isTwoSided = true, isOnTop = true };

    /// <summary>
    /// A half circle of radius 1, as place along the axis and distance from it: 0 gives (-1, 0), a
    /// half gives (0, 1), and 1 gives (1, 0).
    /// </summary>
    static Vector2 Way(float part) => new(-MathF.Cos(part * MathF.PI), MathF.Sin(part * MathF.PI));

    /// <summary>How wide the globe is at a height.</summary>
    static float Narrow(float y) => MathF.Sqrt(Math.Max(0, 1 - y * y / 10_000));

    /// <summary>The same for both halves of a plate.</summary>
    static Color Band(Vector3 at)
    {
        // The angle from the lower pole, 0 to 180 degrees, becomes a row. Whole division by 2
        // pairs the rows, and six pairs make one cycle. Row 22, at the equator, gives 11 % 6 = 5.
        int row = (int)(MathF.Acos(-at.Y / at.Length()) / MathF.PI * Rows), band = row / 2 % 6;
        // Bands 4 and 5 run back to 2 and 1, so the cycle is 0, 1, 2, 3, 2, 1 with no hard jump
        // from last to first. Row 22 takes bands[1] with a fifth of bands[2]; the second index
        // changes with each row and sets the two rows of a pair apart.
        return Color.Lerp(bands[band < 4 ? band : 6 - band], bands[row * 7 % 4], 0.2f);
    }

    /// <summary>
    /// Begins at 58, within the body's radius of 70, so that the root is sunk in the rock. The
    /// caller turns each copy differently.
    /// </summary>
    static void Tentacle(MeshBuilder m) => m
        .Horn(5, 13, 2, new(58, 0, 0), new(84, 30, 34), new(70, 70, 66), new(104, 84, 92), new(140, 60, 120));
}
