/*
 * Describes the station's scenery as a table from model names to recipes, plus one finished mesh,
 * Beacon. Plain pieces are written out in the table, while blocks, halls, barrels and rings come
 * from helpers that derive their proportions from a few measures. All of them chain calls on a
 * MeshBuilder, where a paint holds for the shapes after it until the next one, so the order of
 * calls decides the colours. Mirror adds a reflected copy, left to right or, with isUpright, top
 * to bottom.
 */
using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>The buried station, its gates and the great guns.</summary>
public static class StationScenery
{
    /// <summary>
    /// Names have to match exactly, case included, and a name entered twice silently keeps the
    /// later recipe. In the snowed gate, n * 70 % 150 is worked out from left to right, so the six
    /// icicles end at 380, 310, 240, 320, 250 and 330: uneven, but the same each time.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["_04_ST_BIGBLOCK03A_MDL"] = Machine(837, 518, 508),
        ["_04_ST_MEDBLOCK03A_MDL"] = Machine(786, 354, 444),
        ["_04_ST_MEDBLOCK03B_MDL"] = Machine(398, 354, 444),
        ["_04_ST_SHORTBLOCK02A_MDL"] = Machine(794, 82, 391),
        ["_04_ST_VBLOCK01_MDL"] = Machine(309, 941, 222),
        ["_04_ST_DIVIDER01_MDL"] = Machine(198, 527, 457),
        ["_04_ST_PLATFORM01B_MDL"] = Machine(506, 35, 253),
        ["_04_ST_PLATFORM01C_MDL"] = Machine(35, 328, 253),
        ["_04_ST_CLAMPS01_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark)
            .Mirror(c => c
                .Hull(new(10, -30, -103), new(34, -30, -103), new(10, 30, -103), new(10, -30, 103), new(34, -30, 103), new(10, 30, 103),
                    new(34, 6, 103), new(34, 6, -103)))
            .Paint(Paints.Hazard).Box(new(0, -24, 0), new(30, 12, 190), 2), 1.5f),

        // open towards the camera
        ["_04_ST_GATE01_MDL"] = Tunnel(1428, 2534, 1811),
        ["_04_ST_GATE02_MDL"] = Tunnel(4263, 2811, 1958),
        ["_04_ST_GATE02E_MDL"] = Tunnel(7285, 2912, 2108),
        ["_04_ST_GATE01_SNOW_MDL"] = Solid(m => m
            .Boulder(new(283, 260, 1018), 31, detail: 2, bumps: 0.5f, at: new(0, -540, 0)).Tinted(Terrain.Snowy)
            .Paint(Paints.Ice).Each(6, (icicle, n) => icicle
                .At(new(-110 + n * 43, 0, -420 + n * 160), i => i.Spire(new(0, 615, 0), new(0, 380 - n * 70 % 150, 0), 34, n)))),

        ["_04_ST_BLASTDOOR01_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Box(default, new(76, 465, 238), 8)
            .Paint(Paints.Steel).Row(4, new(0, 108, 0), p => p.Box(new(0, -162, 0), new(92, 80, 200), 8))
            .Paint(Paints.Hazard).Row(5, new(0, 108, 0), p => p.Box(new(0, -216, -110), new(84, 14, 20), 2))
            .Paint(Paints.Ember, 1.6f).Box(new(0, 0, -119), new(50, 8, 4)), 1.5f),
        ["_04_ST_BLASTDOOR02_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Box(default, new(80, 240, 238), 8)
            .Paint(Paints.Hazard).Row(3, new(0, 70, 0), p => p.Box(new(0, -70, -10), new(92, 18, 228), 3)), 1.5f),

        ["BOSS_04_RAILS_MDL"] = Steel(m => m.Mirror(rail => rail
            .Paint(Paints.Steel).Box(new(0, 534, 0), new(2813, 106, 60), 8)
            .Paint(Paints.SteelDark).Row(14, new(200, 0, 0), t => t.Box(new(-1300, 474, 0), new(40, 20, 56), 5))
            .Paint(Paints.Hazard, 1.5f).Row(14, new(200, 0, 0), t => t.Box(new(-1200, 494, -31), new(120, 16, 4))), isUpright: true)),
        ["BOSS_04_RAILS_B_MDL"] = Steel(m => m
            .Paint(Paints.SteelDark).Girder(new(0, -592, 0), new(0, 592, 0), 66, 14)
            .Paint(Paints.Steel).Mirror(e => e.Box(new(0, 560, 0), new(108, 62, 69), 8), isUpright: true)),

        ["_04_LIGHTPILLAR_TGA"] = new(HazeModels.Far, () => HazeModels.Pillar),
        ["TEST__04_SPHERICAL_MDL"] = Steel(m => m
            .Paint(Paints.Snow).Ball(new(0, 25, 0), 170, 2)
            .Paint(Paints.Steel).AlongY(b => b.Lathe(10, new(-197, 140), new(-100, 120))), 4),

        // muzzle at the origin, barrel towards -x; the rings are seen along x
        ["_04_BGUN_MAIN_MDL"] = GunBarrel(516, 211, Paints.SteelDark),
        ["_04_BGUN_RING_MDL"] = GunRing(16, 182, 20, Paints.Steel),
        ["_04_BGUN_TOP_01_MDL"] = GunRing(3, 68, 16, Paints.Hazard),
        ["_04_BGUN_TOP_02_MDL"] = GunRing(2, 137, 14, Paints.Hazard),
        ["_04_BGUN_TOP_03_MDL"] = GunRing(12, 163, 16, Paints.SteelDark),
        ["_04_BGUN_RAY_MDL"] = Of(Surface.Light, m => m.Paint(Paints.Ember, 1).AlongX(r => r.Lathe(10, new(0, 32), new(1, 32)))),
        ["_04_BGUN_MARKER_MDL"] = Of(Surface.Light, m => m
            .Paint(Paints.Ember * 0.6f).AlongX(r => r.Lathe(6, new(0, 2), new(1, 2)))),
    };

    /// <summary>Their marking, on a mast that leans in the ice: three bars and an open ring.</summary>
    public static readonly Mesh Beacon = new MeshBuilder("SettlerBeacon")
        .Paint(Paints.Snow).Plate(0.5f, Terrain.Floe(9, 7, 5))
        .Paint(Paints.SteelDark).At(default, mast => mast
            .Tube(6, 0.12f, new(0, -0.5f, 0), new(0, 6.4f, 0)).Mirror(s => s.Tube(4, 0.05f, new(1.5f, 0, 0.6f), new(0, 4, 0)))
            .Paint(Paints.Steel).Box(new(0, 4.9f, -0.2f), new(3.4f, 2.2f, 0.16f), 0.05f)
            .Paint(Paints.Orange, 0.5f).Row(3, new(0, 0.5f, 0), b => b.Box(new(0.7f, 4.4f, -0.3f), new(1.2f, 0.2f, 0.06f)))
            .At(new(-0.8f, 4.9f, -0.3f), r => r.Ring(12, 0.62f, 0.2f, 0.06f))
            .Paint(Paints.ColdLamp, 1.6f).Ball(new(0, 6.5f, 0), 0.16f, 1), turn: new(4, 0, -7))
        .Build();

    /// <summary>A grey block with few pipes and lamps: they are not to be taken for who stands on it.</summary>
    static SceneryKind Machine(float width, float height, float depth)
    {
        // Trim follows the thinnest side, so that flat pieces keep their shape: 506 x 35 x 253
        // gets 4.2, while 837 x 518 x 508 gets about 61.
        float least = Math.Min(width, Math.Min(height, depth)), trim = least * 0.12f;
        // For 837 x 518 x 508 the dark core is about 776 wide and 447 deep. The steel middle is
        // less deep but has the full height, so it shows above and below. The side blocks have the
        // full depth and end at x = 403, a quarter of trim beyond the core's 388.
        return Steel(m => m
            .Paint(Paints.SteelDark).Box(default, new(width - trim, height - trim, depth - trim), trim)
            .Paint(Paints.Steel).Box(default, new(width * 0.84f, height, depth * 0.84f), trim).Greebles(12, least * 0.08f)
            .Windows(8, 12, Paints.ColdLamp)
            // a little beyond the dark core, or the two would flicker
            .Mirror(m => m.Box(new(width * 0.36f, 0, 0), new(width * 0.28f - trim * 0.5f, height * 0.8f, depth), trim)));
    }

    /// <summary>A hall whose ribs run over floor, roof and back wall. Between them stand cabinets, and in each sixth bay a window.</summary>
    static SceneryKind Tunnel(float width, float height, float depth) => Steel(m =>
    {
        // Rounded down, so bays are never narrower than 350: a width of 1428 gives 4 ribs, 7285
        // gives 20. The width has to be at least 350, as the next line divides by this count.
        int ribs = (int)(width / 350);
        // Ribs stand in the middle of their steps, which leaves half a step at either end. For
        // 1428 the step is 357 and the ribs are at -535.5, -178.5, 178.5 and 535.5. The opening
        // takes 45% of the height, and floor and roof share the rest.
        float step = width / ribs, opening = height * 0.45f, wall = (height - opening) / 2, back = depth * 0.42f, first = -width / 2 + step / 2;
        // The back wall fills the depth from 0.42 to 0.5, so back is its front face, and what is
        // placed at back minus something stands out into the hall. Only the floor is written; the
        // upright mirror makes the roof with its ribs and pipe.
        m.Paint(Paints.SteelDark).Box(new(0, 0, depth * 0.46f), new(width, opening, depth * 0.08f))
            .Mirror(side => side
                .Paint(Paints.SteelDark).Box(new(0, -opening / 2 - wall / 2, 0), new(width, wall, depth), 30)
                .Paint(Paints.Steel).Row(ribs, new(step, 0, 0), r => r.Box(new(first, -opening / 2, depth * 0.1f), new(90, 60, depth * 0.7f), 12))
                .Paint(Paints.Steel).Tube(6, 16, new(-width / 2, -opening * 0.34f, back - 30), new(width / 2, -opening * 0.34f, back - 30)), isUpright: true)
            .Paint(Paints.Steel).Row(ribs, new(step, 0, 0), r => r.Box(new(first, 0, back - 10), new(70, opening, 90), 12));
        // Between the ribs lies one bay fewer than there are ribs; the half steps at the ends stay
        // empty.
        for (int bay = 0; bay < ribs - 1; bay++)
        {
            // The remainder is taken before the factor 0.03, so cabinet heights go 0.2, 0.26,
            // 0.32, 0.23 and 0.29 of the opening, then repeat.
            float x = first + (bay + 0.5f) * step, high = opening * (0.2f + bay * 7 % 5 * 0.03f);
            // Bays 2, 8 and 14: one window with 4 ribs, two with 12, three with 20.
            if (bay % 6 == 2)
                m.At(new(x, 0, back - 22), Window, size: opening * 0.3f);
            else
                m.Paint(Paints.SteelDark).Box(new(x, -opening / 2 + high / 2, back - 60), new(step * 0.56f, high, 130), 10)
                    .Paint(Paints.ColdLamp, 1.3f).Box(new(x, opening * 0.23f, back - 6), new(step * 0.5f, 10, 12));
        }
    });

    /// <summary>Eight sides and a cross; behind it something is still awake.</summary>
    static void Window(MeshBuilder m) => m
        .Paint(Paints.Steel).Ring(8, 1.12f, 0.14f, 0.12f)
        .Paint(0x4c88a4, 0.4f).Lathe(8, new(0, 1), new(0.04f, 1))
        .Paint(Paints.SteelDark).Box(new(0, 0, -0.03f), new(0.09f, 2, 0.06f)).Box(new(0, 0, -0.03f), new(2, 0.09f, 0.06f))
        .Mirror(bar => bar.Box(new(0.5f, 0, -0.02f), new(0.05f, 1.7f, 0.05f)));

    /// <summary>
    /// Inside AlongX the axis is written as z, and the profile as pairs of place and radius. The
    /// fins end at half the width, level with the thickest part. The glow passes the muzzle by 1,
    /// or the end would hide it. The three bands sit at fixed places from -150 on and are just
    /// wider than the neck, which starts at 0.35 of the length, so a barrel shorter than about 429
    /// would swallow the first.
    /// </summary>
    static SceneryKind GunBarrel(float length, float width, Color skin) => Steel(m => m
        .AlongX(g => g
            .Paint(skin)
            .Lathe(10, new(-length, width * 0.3f), new(-length * 0.9f, width * 0.48f), new(-length * 0.45f, width * 0.5f),
                new(-length * 0.35f, width * 0.34f), new(0, width * 0.3f))
            .Greebles(40, width * 0.06f)
            .Paint(Paints.Steel)
            .Around(4, f => f.Box(new(width * 0.42f, 0, -length * 0.5f), new(width * 0.16f, width * 0.2f, length * 0.7f), 6))
            .Paint(Paints.Hazard, 1.6f).Lathe(10, new(-3, width * 0.22f), new(1, width * 0.2f))
            .Row(3, new(0, 0, 40), r => r.Lathe(10, new(-150, width * 0.345f), new(-140, width * 0.345f)))), 1.3f);

    /// <summary>
    /// Width is the outer diameter and band is measured inwards: 182 and 20 give radii of 91 and
    /// 71. The four marks sit mid-band and are 4% thicker than the ring, so they show on both faces
    /// without flickering.
    /// </summary>
    static SceneryKind GunRing(float thick, float width, float band, Color skin) => Steel(m => m
        .AlongX(g => g
            .Paint(skin).Ring(20, width / 2, band, thick)
            .Paint(Paints.Hazard, 1.4f)
            .Around(4, l => l.Box(new(width / 2 - band / 2, 0, 0), new(band * 0.3f, band * 1.6f, thick * 1.04f)))), 1.3f);
}
