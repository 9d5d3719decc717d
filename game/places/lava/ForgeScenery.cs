/*
 * Describes the large set pieces of the forge and the glowing sheets behind them, each under the
 * name by which the scenery calls for it. Steel pieces are built from solids, while the fire and
 * the far falls are sheets with a moving or glowing surface. The fire picture is computed in code,
 * and the furnace sheet and the ladle's stream share it at different picture sizes.
 */
using SkiaSharp;
using static Shardwake.TowerScenery;

namespace Shardwake;

/// <summary>What the works are there for: fire, and what is made in it. Dark shapes before a light.</summary>
public static class ForgeScenery
{
    /// <summary>
    /// Static fields are set in the order they are written, and the table below reads this one
    /// while it is being filled, so it has to stay above it. The 256 by 256 here must match the
    /// size in DrawFire, which draws its bitmap unscaled from the corner.
    /// </summary>
    static readonly Surface fire = new("fire") { picture = new Picture("Fire", 256, 256, DrawFire), pictureSize = 1, isLit = false, isFogged = false };

    static readonly Color bare = Color.Hex(0x3a2a34), skin = Color.Hex(0x54404c);

    /// <summary>
    /// The ribs of the Sister shrink with the square of their number: 330 for the first, 272.4 for
    /// the fifth and 99.6 for the ninth, at steps of 190 from -780 to 740. More ribs would soon
    /// bring the radius below zero.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["FurnaceFire"] = new(fire, () => HazeModels.Sheet("FurnaceFire", Color.White * 0.85f, Color.Hex(0x883830))),
        ["ForgeLight"] = new(Surfaces.Blaze, () => HazeModels.Sheet("ForgeLight", Color.Hex(0xe07024), Color.Hex(0x48141c))),

        // amber, where the melt's own cracks would be as red as shots
        ["FarFall"] = new(Surfaces.Melt with { pictureSize = 1 }, () => HazeModels.Sheet("FarFall", new(0.9f, 1.05f, 0.9f), new(1.1f, 1.35f, 1))),

        // tipped to the left; it hangs from the roof by its yoke
        ["Ladle"] = LargeSteel(m => m
            .At(new(0, -420, 0), l => l.AlongY(pot => pot
                .Paint(skin).Lathe(14, new(-560, 300), new(-480, 400), new(420, 520), new(420, 450), new(380, 440))
                .Paint(bare).Lathe(14, new(-120, 490), new(-40, 505)).Lathe(14, new(330, 545), new(430, 550), new(430, 460))
                .Paint(Color.Hex(0xffa040), 1.1f).Lathe(14, new(382, 450), new(392, 450))), turn: new(0, 0, 38))
            .Paint(bare).Mirror(arm => arm.At(new(0, 0, 560), a => a.Box(new(0, -40, 0), new(120, 900, 60), 12)))
            .Box(new(0, 440, 0), new(170, 130, 1240), 20).Girder(new(0, 480, 0), new(0, 1400, 0), 150, 7)),
        ["LadleStream"] = new(fire with { pictureSize = 9 }, () => new MeshBuilder("LadleStream")
            .Paint(Color.White, 1.6f).Lathe(8, new(-700, 70), new(500, 50), new(700, 90)).Turned(-90, 0, 0).Sized(Lib.vadDistFac).Build()),

        // her nose is to the right; ribs below, where plates are still missing
        ["Sister"] = LargeSteel(m => m.AlongX(ship => ship
            .Paint(bare).Tube(6, 34, new(0, 0, -900), new(0, 0, 1080))
            .Each(9, (r, i) => r.At(new(0, 0, 190 * i - 780), rib => rib.Ring(10, 330 - 3.6f * i * i, 40, 46)))
            .Paint(skin)
            .Hull(new(-190, 50, -760), new(190, 50, -760), new(-250, 50, 0), new(250, 50, 0), new(-130, 340, -700), new(130, 340, -700),
                new(-100, 310, 100), new(100, 310, 100), new(0, 40, 1100))
            .Hull(new(40, 260, 160), new(-40, 260, 160), new(40, 300, -600), new(-40, 300, -600), new(0, 640, -860), new(0, 590, -600))
            .Paint(Paints.Lava, 0.7f).Tube(4, 8, new(0, 50, 1100), new(0, 318, 110), new(0, 645, -860)).Tube(4, 8, new(-240, 48, 0), new(0, 40, 1095))
            .Paint(bare).Row(3, new(0, 0, 620), stock => stock
                .Box(new(0, -520, -640), new(500, 90, 120), 10).Box(new(0, -420, -640), new(120, 200, 90), 10))
            .Row(2, new(0, 0, 1150), mast => mast.Girder(new(330, -560, -520), new(330, 700, -520), 90, 10))
            .Paint(Paints.FurnaceLamp, 2).Row(4, new(0, 0, 460), lamp => lamp.Box(new(250, -60, -700), new(20, 16, 60))))),

        ["Flywheel"] = LargeSteel(m => m
            .Paint(skin).Ring(28, 900, 150, 240)
            .Paint(bare).Around(28, t => t.Box(new(920, 0, 0), new(90, 90, 200), 10))
            .Around(7, s => s.Box(new(450, 0, 0), new(720, 90, 90), 12))
            .Paint(skin).Lathe(14, new(-150, 180), new(150, 180))
            .Paint(Paints.FurnaceLamp, 1.6f).Around(7, l => l.Box(new(120, 0, -152), new(50, 26, 6)))),
    };

    /// <summary>Tongues that run on over each edge of the picture.</summary>
    static void DrawFire(SKCanvas canvas)
    {
        const int size = 256;
        // Stored row by row. A row writes only to its own 256 places, so the parallel loop needs
        // no lock, and the loop returns only when the last row is done.
        var pixels = new SKColor[size * size];
        // it is first needed in the middle of a flight
        Parallel.For(0, size, y =>
        {
            for (int x = 0; x < size; x++)
            {
                // Both run through one full turn across the picture. The waves below use only
                // whole multiples of them, so opposite edges meet; a factor such as 2.5 would
                // leave a seam.
                float u = x * MathF.Tau / size, v = y * MathF.Tau / size;
                float sway = u + 0.5f * MathF.Sin(2 * v + MathF.Sin(u)) + 0.2f * MathF.Sin(5 * v - 2 * u);
                // The weights 0.3 and 0.2 around 0.5 keep the heat between 0 and 1, as the
                // blending below expects.
                float heat = 0.5f + 0.3f * MathF.Sin(4 * sway + MathF.Sin(v)) + 0.2f * MathF.Sin(9 * sway - 3 * v) * MathF.Sin(2 * v + 3 * u);
                // Two blends meet at 0.5 in the same middle colour, so no edge shows. A heat of
                // 0.25 lies halfway between the dark and the middle colour, 0.75 halfway between
                // the middle and the bright one.
                pixels[y * size + x] = (heat < 0.5f ? Color.Lerp(Color.Hex(0x7c2408), Color.Hex(0xc85410), heat * 2)
                    : Color.Lerp(Color.Hex(0xc85410), Color.Hex(0xf0a040), heat * 2 - 1)).ink;
            }
        });
        using var bitmap = new SKBitmap(size, size) { Pixels = pixels };
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }
}
