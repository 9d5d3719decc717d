/*
 * Maps the model names of the works to recipes that put each mesh together from simple solids.
 * Shapes that recur come from helpers taking sizes and mostly a colour too, while single pieces
 * are written out in the table. The helpers that take a length or a height lay half of it to each
 * side of the origin, so a piece is placed by its middle. Paint colours the solids that come after
 * it, so its position in a chain matters.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>The works above the melt: pipes, presses, tanks and walkways.</summary>
public static class FactoryScenery
{
    /// <summary>
    /// The entries are set through the indexer, so a name given twice does not throw: the later
    /// recipe silently replaces the earlier one. Tank needs two rings or more, because it spaces
    /// them by height * 0.76 / (rings - 1). For the first tank that is 429 * 0.76 / 2, about 163,
    /// and a single ring would make it infinite.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_06_ST_PIPE1_XS_01_MDL"] = Pipe(165, Paints.RustLight),
        ["_06_ST_PIPE1_S_01_MDL"] = Pipe(331, Paints.RustLight),
        ["_06_ST_PIPE1_L_01_MDL"] = Pipe(661, Paints.RustLight),
        ["_06_ST_PIPE2_XS_01_MDL"] = Pipe(165, Paints.Steel),
        ["_06_ST_PIPE2_S_01_MDL"] = Pipe(331, Paints.Steel),
        ["_06_ST_PIPE2_L_01_MDL"] = Pipe(661, Paints.Steel),
        ["_06_ST_PIPE1_C_01_MDL"] = Elbow(Paints.RustLight, 0),
        ["_06_ST_PIPE1_C02_MDL"] = Elbow(Paints.RustLight, 90),
        ["_06_ST_PIPE2_C_01_MDL"] = Elbow(Paints.Steel, 0),
        ["_06_ST_PIPE2_C02_MDL"] = Elbow(Paints.Steel, 90),
        ["_06_ST_PIPE1_END_MDL"] = PipeEnd(355, Paints.RustLight),
        ["_06_ST_PIPE1_END02_MDL"] = PipeEnd(189, Paints.RustLight),
        ["_06_ST_PIPE2_END_MDL"] = PipeEnd(355, Paints.Steel),
        ["_06_ST_PIPE2_END02_MDL"] = PipeEnd(189, Paints.Steel),
        ["_06_ST_PIPE_CNC_MDL"] = Steel(m => m
            .Paint(Paints.Soot).AlongX(p => p.Lathe(12, new(-48, 81), new(48, 81)).Around(6, b => b.Box(new(80, 0, 0), new(6, 20, 80))))),
        ["_06_ST_BORDER_01_1_MDL"] = Border(1),
        ["_06_ST_BORDER_01_2_MDL"] = Border(2),
        ["_06_ST_BORDER_01_3_MDL"] = Border(3),
        ["_06_ST_BORDER_01_4_MDL"] = Border(4),
        ["_06_ST_BORDER_01_END_MDL"] = TowerScenery.LargeSteel(m => m
            .Paint(Paints.Soot).Box(default, new(120, 178, 162), 24)
            .Paint(Paints.Hazard).Box(new(0, 0, -80), new(60, 120, 6), 2)),
        ["_06_ST_BORDER_01_SLOPE_MDL"] = TowerScenery.LargeSteel(m => m
            .Paint(Paints.Rust).Extrude(162, new(-495, -196), new(-495, -18), new(495, 196), new(495, 18))
            .Paint(Paints.Soot).Row(5, new(200, 86, 0), r => r.Box(new(-400, -172, 0), new(50, 150, 170), 8))),
        ["_06_ST_BLOCKER_01_MDL"] = Post(200, 679, 224),
        ["_06_ST_BLOCKER02_MDL"] = Post(200, 290, 224),
        ["_06_ST_BLOCKER04_MDL"] = Post(1243, 613, 268),
        ["_06_ST_SILO02A_MDL"] = Steel(m => m.AlongY(t => t
            .Paint(Paints.SteelDark).Lathe(12, new(-365, 132), new(285, 132), new(340, 112), new(365, 84))
            .Paint(Paints.Soot).Lathe(12, new(-365, 141), new(-320, 141)).Lathe(12, new(0, 137), new(24, 137))
            .Paint(Paints.Hazard).Row(2, new(0, 0, 60), r => r.Lathe(12, new(190, 140), new(222, 140))))),
        ["_06_ST_SILO_01_MDL"] = Steel(m => m
            .Paint(Paints.Umber)
            .Hull(new(-304, -92, -222), new(304, -92, -222), new(-304, -92, 222), new(304, -92, 222), new(-200, 92, -140),
                new(200, 92, -140), new(-200, 92, 140), new(200, 92, 140))
            .Paint(Paints.FurnaceLamp, 1.5f).Mirror(l => l.Box(new(200, -60, -206), new(50, 14, 8)))),
        ["_06_FACTPLAT_S_MDL"] = WallFoot(57),
        ["_06_FACTPLAT_M_MDL"] = WallFoot(107),
        ["_06_FACTPLAT_L_MDL"] = WallFoot(254),
        ["_06_CRUSHER_MDL"] = Steel(m => m.Paint(Paints.Steel).Box(default, new(369, 188, 188))),
        ["_06_CRUSHER_PIPE_MDL"] = Steel(m => m.Paint(Paints.Steel).Box(default, new(243, 208, 208))),
        ["_06_LV_TANK1_MDL"] = Tank(221, 429, rings: 3),
        ["_06_LV_TANK2_MDL"] = Tank(98, 179, rings: 2),
        ["_06_LV_TANK3_MDL"] = Tank(98, 429, rings: 4),
        ["_06_LV_PIPE1_MDL"] = Riser(43, 336),
        ["_06_LV_PIPE2_MDL"] = Riser(43, 421),
        ["_06_LV_PIPE3_MDL"] = Riser(43, 421),
        ["_06_LV_PIPE4_MDL"] = Steel(m => m
            .Paint(Paints.RustLight).Tube(8, 18, new(-22, -96, 0), new(-22, 40, 0), new(0, 74, 0), new(42, 78, 0)), 2),
        ["_06_WASTEPIPE_MDL"] = Steel(m => m
            .Paint(Paints.Rust)
            .AlongY(p => p
                .Lathe(12, new(-201, 76), new(-160, 76), new(-150, 60), new(201, 60))
                .Paint(Paints.Lava, 1.6f).Lathe(12, new(-203, 50), new(-198, 56))), 1.5f),
        ["_06_LV_BLOCK_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Box(new(0, 8, 0), new(49, 223, 74), 6)
            .Paint(Paints.Rust).Box(new(0, -104, 0), new(53, 30, 80), 6)
            .Paint(Paints.Hazard).Row(2, new(0, 12, 0), r => r.Box(new(0, -80, 0), new(53, 5, 78))), 1.6f),
        ["_06_LV_PLAT_MDL"] = Steel(m => m
            .Paint(Paints.Soot).Box(default, new(213, 24, 100), 5)
            .Paint(Paints.Umber).Row(4, new(56, 0, 0), r => r.Box(new(-84, -6, 0), new(14, 20, 106), 3)), 1.7f),
        ["_06_LV_PLATEND_MDL"] = Steel(m => m
            .Paint(Paints.Soot).Plate(24, new(-55, -50), new(20, -50), new(55, -15), new(55, 15), new(20, 50), new(-55, 50)), 1.7f),
        ["_06_LV_LAMP_MDL"] = Steel(m => m
            .Paint(Paints.Soot).Box(new(0, -10, 2), new(7, 63, 6))
            .At(new(0, 28, -1), h => h
                .Box(default, new(33, 22, 6), 2)
                .Paint(Paints.FurnaceLamp, 2).Box(new(0, 0, -3), new(26, 15, 3)), turn: new(-25, 0, 0)), 1.5f),
        ["_06_LV_FRAME1_MDL"] = Lattice(103, 415, 17, 4),
        ["_06_LV_FRAME2_MDL"] = Lattice(120, 415, 17, 3),
        ["_06_LV_FENCE1_MDL"] = Lattice(92, 410, 4, 5),
        ["_06_LV_FENCE2_MDL"] = Lattice(92, 410, 12, 4),
        ["_06_LV_BUOY1_MDL"] = Buoy(168, 597),
        ["_06_LV_BUOY2_MDL"] = Buoy(168, 1344),
        ["_06_LV_BUOYBASE_MDL"] = Steel(m => m
            .Paint(Paints.Soot)
            .AlongY(p => p
                .Lathe(10, new(-198, 93), new(120, 93), new(198, 60))
                .Paint(Paints.Hazard).Lathe(10, new(60, 95), new(90, 95))), 1.5f),
        ["_00_ARROWS_MDL"] = Solid(m => m
            .Paint(Paints.Hazard, 1.2f).Extrude(1, new(-32, -32), new(0, -32), new(32, 0), new(0, 32), new(-32, 32), new(0, 0))),
    };

    /// <summary>What can be touched wears yellow. Pipes end inside their flanges, or their ends would flicker.</summary>
    static SceneryKind Pipe(float length, Color skin) => Steel(m => m.AlongX(p => p
        .Paint(skin).Lathe(12, new(4 - length / 2, 64), new(length / 2 - 4, 64))
        .Paint(Paints.Soot).At(new(0, 0, length / 2 - 10), f => f.Lathe(12, new(-10, 74), new(10, 74)))
        .At(new(0, 0, 10 - length / 2), f => f.Lathe(12, new(-10, 74), new(10, 74)))
        .Paint(Paints.Hazard).Lathe(12, new(length / 2 - 48, 67), new(length / 2 - 32, 67))));

    /// <summary>
    /// The pipe comes in from the left at height 30, bends over two short pieces and leaves
    /// downwards at x = 30. Its ends, at x = -104 and y = -100, lie 4 inside the outer faces of the
    /// flanges, which reach -108 and -104; move an end and its flange together. The turn is in
    /// degrees about Z and rolls the finished bend, flanges included, so 0 and 90 share one shape.
    /// </summary>
    static SceneryKind Elbow(Color skin, float turn) => Steel(m => m.At(default, p => p
        .Paint(skin).Tube(12, 66, new(-104, 30, 0), new(-20, 30, 0), new(12, 14, 0), new(30, -20, 0), new(30, -100, 0))
        .Paint(Paints.Soot).At(new(-98, 30, 0), f => f.AlongX(r => r.Lathe(12, new(-10, 74), new(10, 74))))
        .At(new(30, -94, 0), f => f.AlongY(r => r.Lathe(12, new(-10, 74), new(10, 74)))), turn: new(0, 0, turn)));

    /// <summary>
    /// Lengths along the pipe are fractions of the whole, measured from the middle. At 355 the
    /// straight part runs from -173.5 to 106.5 and then narrows from radius 64 to 30 at 177.5. The
    /// yellow band, from 71 to about 96, has to end before 0.3 of the length, or it would stand off
    /// from the narrowing part. The flange starts 4 before the pipe does, which hides the pipe's
    /// open end.
    /// </summary>
    static SceneryKind PipeEnd(float length, Color skin) => Steel(m => m.AlongX(p => p
        .Paint(skin).Lathe(12, new(4 - length / 2, 64), new(length * 0.3f, 64), new(length / 2, 30))
        .Paint(Paints.Hazard).Lathe(12, new(length * 0.2f, 70), new(length * 0.27f, 70))
        .Paint(Paints.Soot).Lathe(12, new(-length / 2, 78), new(20 - length / 2, 78))));

    /// <summary>The edge of a corridor, so many fields long.</summary>
    static SceneryKind Border(int fields)
    {
        // One field is 579.8 long and carries two ribs 290 apart, the first of them 145 in from
        // the left end. Two fields make 1159.6, with ribs at -434.8, -144.8, 145.2 and 435.2. The
        // rib spacing is a fixed number, so a new field length needs a new spacing and a new 145
        // too.
        float length = fields * 579.8f;
        return TowerScenery.LargeSteel(m => m
            .Paint(Paints.Rust).Box(new(0, -10, 6), new(length, 140, 140), 14)
            .Paint(Paints.Soot).Mirror(r => r.Box(new(0, 74, 0), new(length, 30, 162), 8), isUpright: true)
            .Row(fields * 2, new(290, 0, 0), r => r.Box(new(145 - length / 2, 0, -4), new(50, 170, 154), 8))
            .Paint(Paints.Hazard).Box(new(0, 10, -66), new(length, 12, 6)));
    }

    /// <summary>Armour in the way, with stripes that say so. Wide ones have shutters, and some of them stand open to the heat inside.</summary>
    static SceneryKind Post(float width, float height, float depth) => TowerScenery.LargeSteel(m =>
    {
        // The rust caps reach from 0.34 to 0.5 of the height, up and down, so they alone give the
        // post its full height and width. The core is smaller on each axis and ends inside them,
        // which keeps their faces from coinciding.
        m
            .Paint(Color.Lerp(Paints.SteelDark, Paints.Steel, 0.7f)).Box(default, new(width * 0.86f, height * 0.94f, depth * 0.9f), 14).Greebles(12, 16)
            .Paint(Paints.Rust).Mirror(e => e.Box(new(0, height * 0.42f, 0), new(width, height * 0.16f, depth), 12), isUpright: true)
            .Paint(Paints.Hazard)
            .Mirror(e => e
                .Box(new(0, height * 0.3f, 0), new(width * 0.9f, 18, depth * 0.94f), 2)
                .Box(new(0, height * 0.22f, 0), new(width * 0.9f, 18, depth * 0.94f), 2), isUpright: true);
        // The cast drops the fraction, so a post under 400 wide has fewer than two bays and stays
        // plain. At 1243 wide there are 6.
        int bays = (int)(width / 200);
        if (bays < 2) return;
        // The bays share the width of the core, not of the caps: 1243 * 0.86 / 6 is about 178 for
        // each.
        float step = width * 0.86f / bays, tall = height * 0.34f;
        // Half the number of bays is taken off to centre the row, so six bays sit at -2.5 to 2.5
        // steps. The depth of -0.45 is the front face of the core, which is 0.9 deep in all.
        m.Each(bays, (row, i) => row.At(new(step * (i + 0.5f - bays / 2f), 0, -depth * 0.45f), bay =>
        {
            // The upright stands on the right edge of its bay and so parts it from the next one.
            bay.Paint(Paints.RustLight).Box(new(step / 2, 0, 0), new(26, tall + 50, 24), 4);
            // Counted from 0, bays 1 and 4 of six glow. The colour has to be chosen before the
            // panel below is added, since that panel takes it.
            if (i % 3 == 1) bay.Paint(Color.Hex(0xb85c1c), 0.6f); else bay.Paint(Paints.Soot);
            // Four slats sit at -0.375, -0.125, 0.125 and 0.375 of the shutter's height. Each is
            // 0.13 high on a spacing of 0.25, so gaps of 0.12 show the panel behind, glowing or
            // dark. They reach further forward than the panel, to -12 against -4.
            bay.Box(default, new(step * 0.72f, tall, 8))
                .Paint(Paints.Umber).Row(4, new(0, tall / 4, 0), slat => slat.Box(new(0, tall * -0.375f, -6), new(step * 0.72f, tall * 0.13f, 12)));
        }));
    });

    /// <summary>Harmless: dull and dark.</summary>
    static SceneryKind Tank(float width, float height, int rings) => Steel(m => m.AlongY(t => t
        .Paint(Paints.Umber)
        .Lathe(14, new(-height / 2, width * 0.34f), new(-height * 0.42f, width * 0.46f), new(height * 0.42f, width * 0.46f),
            new(height / 2, width * 0.3f))
        .Paint(Paints.Soot)
        .Row(rings, new(0, 0, height * 0.76f / (rings - 1)), r => r
            .Lathe(14, new(-height * 0.4f, width / 2), new(-height * 0.37f, width / 2)))), 1.5f);

    /// <summary>
    /// The four bands begin at -0.48, -0.18, 0.12 and 0.42 of the height and are 0.03 high, so the
    /// last one ends at 0.45, inside the pipe's end. The width is that of the bands; the pipe
    /// itself has a radius of 0.36 of it, about 15.5 for a width of 43.
    /// </summary>
    static SceneryKind Riser(float width, float height) => Steel(m => m.AlongY(p => p
        .Paint(Paints.RustLight).Lathe(8, new(-height / 2, width * 0.36f), new(height / 2, width * 0.36f))
        .Paint(Paints.Soot)
        .Row(4, new(0, 0, height * 0.3f), r => r.Lathe(8, new(-height * 0.48f, width / 2), new(-height * 0.45f, width / 2)))), 1.5f);

    /// <summary>
    /// The back is flat at 55, while the front steps back from -55 at the foot over -50 halfway up
    /// to -10 at the top. The points halfway up make the knee. They must stay in front of the
    /// straight line from foot to top, which passes -32.5 there, or a convex hull would swallow
    /// them.
    /// </summary>
    static SceneryKind WallFoot(float width) => Steel(m => m
        .Paint(Paints.Umber)
        .Hull(new(-width / 2, -212, -55), new(width / 2, -212, -55), new(-width / 2, 212, 55), new(width / 2, 212, 55),
            new(-width / 2, -212, 55), new(width / 2, -212, 55), new(-width / 2, 212, -10), new(width / 2, 212, -10),
            new(-width / 2, 0, -50), new(width / 2, 0, -50))
        .Greebles(10, 9), 2);

    /// <summary>
    /// Needs at least one cell: with none the step is infinite, the rows round to 0, and the row
    /// spacing divides by that 0. A height under half a step also rounds to 0 rows.
    /// </summary>
    public static SceneryKind Lattice(float width, float height, float depth, int cells)
    {
        float bar = MathF.Min(width, height) * 0.05f, step = width / cells;
        // Rounded to whole rows so that the cells come out nearly square. At 103 by 415 with 4
        // cells the step is 25.75, which gives 16 rows of about 25.9.
        int rows = (int)MathF.Round(height / step);
        // The frame already closes the outer edges, so only cells - 1 and rows - 1 bars go inside.
        // They are thinner than the frame and half as deep, which keeps them within it.
        return Steel(m => m
            .Paint(Paints.Soot).Mirror(p => p.Box(new(width / 2 - bar / 2, 0, 0), new(bar, height, depth)))
            .Mirror(p => p.Box(new(0, height / 2 - bar / 2, 0), new(width, bar, depth)), isUpright: true)
            .Paint(Paints.Rust)
            .Row(cells - 1, new(step, 0, 0), r => r.Box(new(step - width / 2, 0, 0), new(bar * 0.4f, height, depth * 0.5f)))
            .Row(rows - 1, new(0, height / rows, 0), r => r
                .Box(new(0, height / rows - height / 2, 0), new(width, bar * 0.4f, depth * 0.5f))), 1.5f);
    }

    /// <summary>A float, its mast and a lamp.</summary>
    static SceneryKind Buoy(float width, float height) => Steel(m => m
        .AlongY(b => b
            .Paint(Paints.SteelDark)
            .Lathe(10, new(-height / 2, 20), new(80 - height / 2, width / 2), new(170 - height / 2, width / 2), new(240 - height / 2, 40))
            .Paint(Paints.Hazard).Lathe(10, new(100 - height / 2, width / 2 + 2), new(140 - height / 2, width / 2 + 2)))
        .Paint(Paints.Rust).Girder(new(0, 220 - height / 2, 0), new(0, height / 2 - 30, 0), 44, (int)(height / 90))
        .Paint(Paints.FurnaceLamp, 2).Ball(new(0, height / 2 - 20, 0), 22, 0), 1.5f);
}
