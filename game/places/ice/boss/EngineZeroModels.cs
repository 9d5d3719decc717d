/*
 * Builds the wheel's meshes in code, once, when the class is first used; other code only reads
 * them. Segment, Wreck, the three muzzles and GlassPlate share one set of coordinates, with the
 * hub at the origin and the middle of the sixth on +y, so a turn around z by a multiple of 60
 * degrees moves any of them to another sixth. Sector draws the flat ring slices that Extrude gives
 * depth to. OnRim turns an angle into a point around the hub, but counts from another axis than
 * Sector does.
 */
namespace Shardwake;

/// <summary>Six armoured segments that turn around z inside a tube.</summary>
public static class EngineZeroModels
{
    /// <summary>A sixth of the wheel, on the side of +y, from a radius of 2.4 to 5.</summary>
    public static readonly Mesh Segment = new MeshBuilder("WheelSegment")
        .Paint(Paints.SteelDark).Extrude(2.2f, Sector(2.5f, 4.6f, 27)).Greebles(20, 0.2f)
        .Paint(Paints.Steel).Extrude(2.6f, Sector(4.4f, 5, 24)).Mirror(m => m.Extrude(2.5f, Sector(2.6f, 4.5f, 27.5f, from: 20)))
        .Build();

    /// <summary>What is left of it.</summary>
    public static readonly Mesh Wreck = new MeshBuilder("WheelWreck")
        .Paint(Paints.Iron).Extrude(0.5f, Sector(2.5f, 2.9f, 26))
        .Extrude(1.8f, Sector(4.5f, 4.8f, -8, from: -26)).Extrude(1.8f, Sector(4.5f, 4.8f, 26, from: 17))
        .Mirror(m => m.Horn(4, 0.14f, 0.06f, new(1.1f, 2.6f, 0.4f), new(1.5f, 3.7f, 0.2f), new(1.8f, 4.4f, 0))
            .Horn(4, 0.1f, 0.03f, new(0.3f, 2.7f, -0.4f), new(0.5f, 3.6f, -0.5f)))
        .Paint(Paints.Orange, 0.8f).Ball(new(0.4f, 3, 0), 0.2f, 0).Ball(new(-1, 3.1f, -0.3f), 0.14f, 0)
        .Build();

    // the muzzles reach out of the rim: one wide bore, a fork, seven slits
    public static readonly Mesh Bore = new MeshBuilder("WheelBore")
        .At(new(0, 4.9f, 0), m => m
            .Paint(Paints.Iron).AlongY(b => b.Ring(12, 1.05f, 0.3f, 1.4f))
            .Paint(Paints.Ember, 1.6f).AlongY(b => b.Lathe(10, new(-0.1f, 0.7f), new(0.1f, 0.7f))))
        .Build();

    /// <summary>
    /// The glowing balls sit on the tips of the prongs, at (1.17, 5.95) against (1.15, 5.9), so a
    /// prong that is moved must take its ball along.
    /// </summary>
    public static readonly Mesh Fork = new MeshBuilder("WheelFork")
        .Paint(Paints.Iron).Mirror(m => m.Horn(6, 0.4f, 0.24f, new(0.3f, 4.6f, 0), new(0.9f, 5.2f, 0), new(1.15f, 5.9f, 0)))
        .Paint(Paints.Ember, 1.8f).Mirror(m => m.Ball(new(1.17f, 5.95f, 0), 0.22f, 1))
        .Build();

    /// <summary>
    /// The slits start at x = -1.2 and step by 0.4, so the seventh is at 1.2 and the row is
    /// centred. They are 1.34 deep in a block of 1.3 and lie across its top at y = 5.55, so they
    /// show above it and at both ends.
    /// </summary>
    public static readonly Mesh Slits = new MeshBuilder("WheelSlits")
        .Paint(Paints.Iron).Box(new(0, 5.1f, 0), new(3, 0.9f, 1.3f), 0.15f)
        .Paint(Paints.Ember, 1.8f).Row(7, new(0.4f, 0, 0), m => m.Box(new(-1.2f, 5.55f, 0), new(0.14f, 0.06f, 1.34f)))
        .Build();

    /// <summary>A quarter of a ring, from the left upwards.</summary>
    public static readonly Mesh Gate = new MeshBuilder("WheelGate")
        .Paint(Paints.Steel).Extrude(3.2f, Sector(6.15f, 7.1f, -20, from: -89.5f)).Greebles(24, 0.26f)
        .Paint(Paints.FleetLight).Extrude(3.6f, Sector(6.9f, 7.3f, -24, from: -86)).Extrude(3.5f, Sector(6.1f, 6.35f, -30, from: -80))
        .Paint(Paints.Hazard, 0.6f).Extrude(3.4f, Sector(6.4f, 6.85f, -84, from: -88)).Extrude(3.4f, Sector(6.4f, 6.85f, -53, from: -55))
        .Build();

    /// <summary>Fire in a cage of light.</summary>
    public static readonly Mesh Ball = new MeshBuilder("WheelBall")
        .Paint(Paints.Ember, 0.8f).Rock(default, 2.5f, 3, detail: 2, bumps: 0.25f)
        .Paint(Color.White, 0.9f).Rock(default, 1.7f, 5, detail: 2, bumps: 0.4f)
        .Build();

    /// <summary>One of three on each segment; they break off as it is hurt.</summary>
    public static readonly Mesh GlassPlate = new MeshBuilder("WheelGlassPlate")
        .Paint(Paints.Ember, 0.9f).Extrude(0.12f, Sector(3, 3.5f, 16))
        .Paint(Paints.Steel).Extrude(0.18f, Sector(2.94f, 3, 17)).Extrude(0.18f, Sector(3.5f, 3.56f, 17))
        .Build();

    /// <summary>
    /// The tint squares the normal's z, so front and back alike turn magenta and the edge seen from
    /// the front violet. The claws end at radius 0.7 and z = -1.08, about 1.29 from the middle,
    /// which keeps their tips just outside the ball of 1.2.
    /// </summary>
    public static readonly Mesh Center = new MeshBuilder("WheelCenter")
        .Paint(Color.White, 1.7f).Ball(default, 1.2f, 3).Tinted((_, n) => Color.Lerp(Paints.Violet, Paints.Magenta, n.Z * n.Z))
        .Paint(Paints.SteelDark)
        .Around(6, m => m
            .Box(new(1.7f, 0, 0), new(1.2f, 0.4f, 1.4f), 0.08f)
            .Horn(5, 0.2f, 0.06f, new(1.6f, 0, -0.5f), new(1.2f, 0, -0.9f), new(0.7f, 0, -1.08f)))
        .Build();

    /// <summary>
    /// Row starts at its origin, so the shift by -1.7 puts the two pairs of rings at z = -1.7 and
    /// 1.7. The twelve bars are 3.6 long and reach both. The spokes run from radius 2.4 to 5.2,
    /// from the inner ring to the outer. The lamps are turned by 15 degrees, half the 30 between
    /// two bars, and so sit in the gaps.
    /// </summary>
    public static readonly Mesh Frame = new MeshBuilder("WheelFrame")
        .Paint(Paints.Steel)
        .Row(2, new(0, 0, 3.4f), m => m.At(new(0, 0, -1.7f), r => r.Ring(36, 5.4f, 0.35f, 0.4f).Ring(24, 2.4f, 0.25f, 0.3f)))
        .Paint(Paints.SteelDark).Around(12, m => m.Box(new(5.3f, 0, 0), new(0.3f, 0.3f, 3.6f), 0.05f))
        .Around(6, m => m.Mirror(s => s.Box(new(3.8f, 0, 1.7f), new(2.8f, 0.24f, 0.24f), 0.04f)))
        .Paint(Paints.ColdLamp, 1.3f)
        .Around(12, m => m.At(default, l => l.Mirror(s => s.Box(new(5.25f, 0, -1.92f), new(0.12f, 0.5f, 0.04f))), turn: new(0, 0, 15)))
        .Build();

    /// <summary>What drives the wheels that still run: a fire, and blades that stir it.</summary>
    public static readonly Mesh Heart = new MeshBuilder("WheelHeart")
        .Paint(Color.White, 1).Ball(default, 1.3f, 3).Tinted((_, n) => Color.Lerp(Color.Hex(0x702c0c), Color.Hex(0xb88c54), n.Z * n.Z))
        .Paint(Color.Hex(0x2c1e1c), 0.1f).Around(6, m => m.Horn(5, 0.3f, 0.05f, new(2.4f, 0, 0), new(1.75f, 0.75f, -1), new(0.9f, 1, -1.5f), new(0.25f, 0.7f, -1.6f)))
        .Build();

    /// <summary>
    /// Points along +z. The rails leave a gap of 0.38 between them, and the five lights, 0.3 high,
    /// fit into it from z = 0.4 to 2.4. The template starts its bolt inside this gap, at z = 1.4.
    /// </summary>
    public static readonly Mesh RailGun = new MeshBuilder("WheelRailGun")
        .Paint(Paints.SteelDark).Box(new(0, 0, -0.6f), new(1.2f, 1, 1.8f), 0.15f).Greebles(10, 0.14f)
        .Paint(Paints.Steel).Mirror(m => m.Box(new(0, 0.28f, 1.3f), new(0.5f, 0.18f, 3), 0.04f), isUpright: true)
        .Paint(Paints.Ember, 1.9f).Row(5, new(0, 0, 0.5f), m => m.Box(new(0, 0, 0.4f), new(0.16f, 0.3f, 0.1f)))
        .Build();

    /// <summary>Degrees from the right upwards.</summary>
    public static Vector3 OnRim(float angle, float radius)
    {
        // Angle 0 is +x and 90 is +y. An angle a in Sector is 90 - a here.
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new Vector3(cos, sin, 0) * radius;
    }

    /// <summary>
    /// Outline of a ring slice, in degrees from +y towards +x. Without from it reaches half to
    /// either side: 27 gives 54 degrees, which leaves 3 free at each edge of a sixth. With from,
    /// half is simply the angle where the slice ends, so (-20, from: -89.5) runs from -89.5 to -20.
    /// </summary>
    static Vector2[] Sector(float inner, float outer, float half, float from = float.NaN)
    {
        const int steps = 6;
        // NaN stands for "not given", as 0 and negative angles are real starts. It never equals
        // itself, so only IsNaN finds it.
        float start = float.IsNaN(from) ? -half : from;
        Vector2 Point(float radius, int i)
        {
            // For -27 to 27, i = 3 gives -27 + 54 * 3 / 6 = 0, straight up. The product is a float
            // before it is divided, so no step is lost to whole numbers.
            var (sin, cos) = MathF.SinCos((start + (half - start) * i / steps) * MathF.PI / 180);
            return new Vector2(sin, cos) * radius;
        }
        // Seven points out along the rim, then seven back along the inner edge. The way back must
        // run in reverse, or the outline would cross itself.
        return [.. Enumerable.Range(0, steps + 1)
            .Select(i => Point(outer, i)), .. Enumerable.Range(0, steps + 1).Select(i => Point(inner, steps - i))];
    }
}
