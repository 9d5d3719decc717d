using static Shardwake.TowerScenery;

namespace Shardwake;

/// <summary>The great halls after the furnaces. Each trade has its own arches, and its own light behind them.</summary>
public static class HallScenery
{
    const float Width = 2126, Height = 2882, Depth = 4016;

    static readonly Color dark = Color.Hex(0x30242a), pale = Color.Hex(0x5c5450);

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["CastingLight"] = Light("CastingLight", 0xf0963c, 0x6c300c),
        ["DockLight"] = Light("DockLight", 0x4c4440, 0x8c8278),
        ["Daylight"] = new(HazeModels.Far, () => HazeModels.Sheet("Daylight", Color.Clear, Color.Hex(0xc8b8a8, 0.4f))),
        ["EngineLight"] = Light("EngineLight", 0xa88438, 0x30281a),

        // round arches, one behind the other
        ["CastingHall"] = LargeSteel(m => Slabs(m)
            .Paint(Paints.Umber).At(new(0, -140, 1800), a => a.Ring(20, 1180, 260, 240))
            .Paint(dark).At(new(0, -140, 1300), a => a.Ring(20, 1240, 130, 130))
            .Mirror(s => s.Box(new(1063, -900, 1560), new(200, 1200, 560), 30))),

        // on rollers, hot ones to the left
        ["Moulds"] = LargeSteel(m => m
            .Paint(dark).Box(new(0, -110, 0), new(1500, 60, 420), 10).Row(5, new(340, 0, 0), leg => leg.Box(new(-680, -330, 0), new(70, 400, 300), 10))
            .Each(5, (row, i) => row
                .Paint(Color.Lerp(Color.Hex(0xffc060), Color.Hex(0x8c2c0c), i / 4f), 1.2f - 0.2f * i)
                .Box(new(290 * i - 580, 0, 0), new(210, 150, 340), 24))),

        // pointed frames; daylight falls through what is left of the roof
        ["DockHall"] = LargeSteel(m => m
            .Paint(dark).Box(new(0, -1383, 0), new(Width, 115, Depth))
            .Paint(pale).Mirror(s => s.Girder(new(1063, -1350, 1500), new(0, 1300, 1500), 190, 9))
            .Paint(dark).Mirror(s => s.Girder(new(1063, -1350, 1900), new(0, 1300, 1900), 150, 9)).Girder(new(-1063, 1240, 1500), new(1063, 1240, 1500), 150, 7)),

        // cut out of plates, as the hunter is seen from below
        ["HunterSign"] = LargeSteel(m => m
            .Paint(Color.Hex(0x94705c)).Mirror(half => half
                .Extrude(40, new(850, 10), new(850, 22), new(-160, 190), new(-560, 420), new(-420, 150), new(-850, 180), new(-500, 64))
                .Extrude(40, new(300, 10), new(-420, 40), new(-560, 10)), isUpright: true)
            .Paint(Paints.Soot).Box(new(0, 0, 16), new(1640, 12, 20)).Mirror(bolt => bolt.Row(4, new(190, 0, 0), b => b.Box(new(-320, 110, -24), new(22, 22, 12))), isUpright: true)),

        // round a light as wide as a hall
        ["ForgeGate"] = LargeSteel(m => m
            .Paint(Paints.Umber).Mirror(s => s.Box(new(1180, 0, 0), new(300, 2900, 420), 40).Windows(14, 60, Paints.FurnaceLamp)
                .Hull(new(1040, 1180, -60), new(1040, 1180, 60), new(1040, 560, -60), new(1040, 560, 60), new(420, 1180, -60), new(420, 1180, 60)))
            .Paint(Paints.Soot).Box(new(0, 1300, 0), new(2760, 300, 460), 40)),

        // a heavy head on a rod, between two rails
        ["Piston"] = LargeSteel(m => m
            .Paint(pale).Box(new(0, -420, 0), new(560, 420, 420), 60)
            .Paint(dark).Box(new(0, -250, 0), new(600, 70, 460), 10).Box(new(0, -560, 0), new(600, 70, 460), 10)
            .Paint(Paints.Steel).AlongY(rod => rod.Lathe(10, new(-220, 90), new(1100, 90)))),
        ["EngineHall"] = LargeSteel(m => Slabs(m)
            .Paint(Paints.Umber).Mirror(s => s.Box(new(1000, 0, 1800), new(170, 2700, 380), 24))
            .Paint(dark).Mirror(s => s.Hull(new(1000, 1330, 1700), new(1000, 1330, 1860), new(1000, 500, 1700), new(1000, 500, 1860), new(240, 1330, 1700), new(240, 1330, 1860))
                .Hull(new(1000, -1330, 1700), new(1000, -1330, 1860), new(1000, -700, 1700), new(1000, -700, 1860), new(440, -1330, 1700), new(440, -1330, 1860)))),
    };

    static MeshBuilder Slabs(MeshBuilder m) => m.Paint(Paints.Soot).Mirror(s => s.Box(new(0, 1383, 0), new(Width, 115, Depth)), isUpright: true);

    /// <summary>A glow that no smoke dims, from its foot to its top.</summary>
    static SceneryKind Light(string name, uint foot, uint top) =>
        new(Surfaces.Blaze, () => HazeModels.Sheet(name, Color.Hex(foot), Color.Hex(top)));
}
