/*
 * Builds the meshes of the wheel once, when the class is first used, for all who show them.
 * Segment and plates are flat outlines from Sector, extruded along z; hub, frame and gun are put
 * together from simple shapes. The radii have to fit each other, from hub through segments to
 * frame.
 */
namespace Shardwake;

/// <summary>Six armoured segments that turn around z inside a tube.</summary>
public static class WheelBossModels
{
    /// <summary>A sixth of the wheel, on the side of +y, from a radius of 2.4 to 5.</summary>
    public static readonly Mesh Segment = new MeshBuilder("WheelSegment")
        .Paint(Paints.SteelDark).Extrude(2.2f, Sector(2.5f, 4.6f, 27)).Greebles(20, 0.2f)
        .Paint(Paints.Steel).Extrude(2.6f, Sector(4.4f, 5, 24)).Mirror(m => m.Extrude(2.5f, Sector(2.6f, 4.5f, 27, from: 20)))
        .Paint(Paints.Iron).Tube(8, 0.3f, new(0, 4.9f, 0), new(0, 5.9f, 0))
        .Mirror(m => m.Tube(6, 0.14f, new(0.9f, 4.7f, 0), new(1, 5.6f, 0)))
        .Paint(Paints.Ember, 1.9f).Ball(new(0, 5.9f, 0), 0.26f, 1)
        .Build();

    /// <summary>One of three on each segment; they break off as it is hurt.</summary>
    public static readonly Mesh GlassPlate = new MeshBuilder("WheelGlassPlate")
        .Paint(Paints.Ember, 0.9f).Extrude(0.12f, Sector(3, 3.5f, 16))
        .Paint(Paints.Steel).Extrude(0.18f, Sector(2.94f, 3, 17)).Extrude(0.18f, Sector(3.5f, 3.56f, 17))
        .Build();

    /// <summary>
    /// The arms reach from 1.1, inside the ball, to 2.3, short of the segments at 2.5.
    /// </summary>
    public static readonly Mesh Center = new MeshBuilder("WheelCenter")
        .Paint(Paints.Magenta, 1.7f).Ball(default, 1.2f, 2)
        .Paint(Paints.SteelDark)
        .Around(6, m => m
            .Box(new(1.7f, 0, 0), new(1.2f, 0.4f, 1.4f), 0.08f)
            .Mirror(c => c.Horn(5, 0.16f, 0.05f, new(1.5f, 0, 0.6f), new(1.1f, 0, 1), new(0.5f, 0.1f, 1.2f))))
        .Build();

    /// <summary>
    /// The ring pairs lie at z = -1.7 and 1.7, spokes only at the back, so the front stays open.
    /// The lamps are turned by 15 degrees to sit between the struts.
    /// </summary>
    public static readonly Mesh Frame = new MeshBuilder("WheelFrame")
        .Paint(Paints.Steel)
        .Row(2, new(0, 0, 3.4f), m => m.At(new(0, 0, -1.7f), r => r.Ring(36, 5.4f, 0.35f, 0.4f).Ring(24, 2.4f, 0.25f, 0.3f)))
        .Paint(Paints.SteelDark).Around(12, m => m.Box(new(5.3f, 0, 0), new(0.3f, 0.3f, 3.6f), 0.05f))
        .Around(6, m => m.Mirror(s => s.Box(new(3.8f, 0, 1.7f), new(2.8f, 0.24f, 0.24f), 0.04f)))
        .Paint(Paints.ColdLamp, 1.3f)
        .Around(12, m => m.At(default, l => l.Mirror(s => s.Box(new(5.25f, 0, -1.92f), new(0.12f, 0.5f, 0.04f))), turn: new(0, 0, 15)))
        .Build();

    /// <summary>
    /// The rails leave a gap of 0.38, in which the glowing blocks of 0.3 fit.
    /// </summary>
    public static readonly Mesh RailGun = new MeshBuilder("WheelRailGun")
        .Paint(Paints.SteelDark).Box(new(0, 0, -0.6f), new(1.2f, 1, 1.8f), 0.15f).Greebles(10, 0.14f)
        .Paint(Paints.Steel).Mirror(m => m.Box(new(0, 0.28f, 1.3f), new(0.5f, 0.18f, 3), 0.04f), isUpright: true)
        .Paint(Paints.Ember, 1.9f).Row(5, new(0, 0, 0.5f), m => m.Box(new(0, 0, 0.4f), new(0.16f, 0.3f, 0.1f)))
        .Build();

    static Vector2[] Sector(float inner, float outer, float half, float from = float.NaN)
    {
        const int steps = 6;
        // Angles are degrees from +y. NaN means not given, since 0 is a valid start: 27 alone
        // spans -27 to 27, with from: 20 only 20 to 27.
        float start = float.IsNaN(from) ? -half : from;
        Vector2 Point(float radius, int i)
        {
            var (sin, cos) = MathF.SinCos((start + (half - start) * i / steps) * MathF.PI / 180);
            return new Vector2(sin, cos) * radius;
        }
        // Out along the outer arc and back along the inner one, 14 points in all, or the outline
        // would cross itself.
        return [.. Enumerable.Range(0, steps + 1)
            .Select(i => Point(outer, i)), .. Enumerable.Range(0, steps + 1).Select(i => Point(inner, steps - i))];
    }
}
