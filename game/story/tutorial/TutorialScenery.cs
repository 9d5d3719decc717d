/*
 * Describes the tutorial hall's models in code: a table from model name to a recipe that paints
 * and places boxes, tubes and rings. Steel or Solid wraps each recipe into a SceneryKind, and loop
 * indices vary height, colour and place so that repeated parts don't look alike.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>A hall of light that builds itself around whoever learns to fly.</summary>
public static class TutorialScenery
{
    /// <summary>
    /// Must stay above Kinds: static fields are set in the order of the text, and a recipe run
    /// while the table is built would otherwise read unset colours.
    /// </summary>
    static readonly Color wall = Color.Hex(0x0a1220), glass = Color.Hex(0x2c5878), line = Color.Hex(0x6f8fc0);

    /// <summary>
    /// In TUT_BLOCKS_MDL, i * 3 % 4 gives 0, 3, 2, 1, 0, which puts the tops at 0, -60, -40, -20
    /// and 0 while the undersides all stay at -1096. In TUT_BG_B_MDL, row k = 2 is brightest, and
    /// each row away from it loses 0.3 of the glass colour.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // the origin lies in the upper face, so that the way between floor and ceiling stays free
        ["TUT_BLOCKS_MDL"] = Steel(m => m.Each(5, (b, i) => b
            .Paint(i % 2 == 0 ? Paints.Steel : Paints.SteelDark)
            .Box(new(i * 189 - 378, -548 - i * 3 % 4 * 10, 0), new(184, 1096 - i * 3 % 4 * 20, 340), 16)
            .Paint(Paints.ColdLamp, 1.5f).Box(new(i * 189 - 378, -60, -171), new(90, 8, 4))), 2),
        ["TUT_BG_A_MDL"] = Steel(m => m
            .Paint(wall * 1.6f).Mirror(b => b.Box(new(0, 385, 0), new(953, 40, 140), 8), isUpright: true)
            .Row(3, new(318, 0, 0), p => p.Box(new(-318, 0, 20), new(26, 810, 60), 6))
            .Paint(line, 0.8f).Mirror(b => b.Row(9, new(104, 0, 0), l => l.Box(new(-416, 362, -66), new(60, 4, 4))), isUpright: true), 2),
        ["TUT_BG_B_MDL"] = Solid(m => m
            .Each(24, (w, i) => w.Each(6, (p, k) => p
                .Paint(Color.Lerp(wall, glass, Math.Max(0, 1 - MathF.Abs(k - 2) * 0.3f) * (0.25f + 0.75f * (i * 7 % 5) / 4)), 0.75f)
                .Box(new(i * 39.7f - 456, k * 162 - 405, 110), new(37, 160, 10))))
            .Paint(wall).Row(4, new(238, 0, 0), p => p.Box(new(-357, 0, -20), new(84, 972, 200), 16)), 2),
        ["TUT_REACT2_MDL"] = Steel(m => m
            .Paint(Paints.Gold, 1.5f).AlongY(r => r.Lathe(12, new(-400, 26), new(-280, 44), new(280, 44), new(400, 26)))
            .Paint(Paints.FleetLight).AlongY(r => r
                .Around(6, rib => rib.Tube(5, 11, new(60, 0, -425), new(165, 0, -290), new(178, 0, 0), new(165, 0, 290), new(60, 0, 425)))
                .Row(3, new(0, 0, 270), b => b.At(new(0, 0, -270), ring => ring.Ring(24, 190, 22, 30)))
                .Mirror(c => c.Ring(12, 90, 60, 24)))
            .Paint(Paints.Gold, 1.2f).AlongY(r => r.Row(3, new(0, 0, 270), b => b.At(new(0, 0, -270), ring => ring.Ring(24, 168, 4, 8)))), 3),
        ["TEST_TUT_LINES_MDL"] = Solid(m => m
            .Paint(line, 1.1f).Each(6, (l, i) => l.Box(new(0, i * 58 - 146, i * 37 % 5 * 40 - 80), new(i % 2 == 0 ? 953 : 420, 2.2f, 2.2f))), 2),
    };
}
