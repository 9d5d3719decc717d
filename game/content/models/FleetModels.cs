/*
 * Builds the fleet's meshes once, as static fields, each from a chain of builder calls. Order
 * matters within a chain, as Paint colours the shapes that come after it. Carrier, Cruiser and
 * Wreck are laid out along z with the stern at negative z, and only the closing Turned brings the
 * bow round to +x. They also share the keel outline, which has to stay declared above them: static
 * fields are initialized in the order of the text, and a loft placed earlier would receive null.
 */
namespace Shardwake;

/// <summary>The settlers' ships, built by people who wanted windows. Their bows point along +x.</summary>
public static class FleetModels
{
    /// <summary>
    /// Cross-section of a hull, one unit wide and one high, which Loft stretches at each section:
    /// (-17, 8.4, 5.6) makes it 8.4 wide and 5.6 high at z = -17. The points go round in one
    /// direction, from the left side down to the ridge at the bottom, up the right side and back
    /// over a flat top 0.6 wide. Left and right match, as the mirrored parts on the hulls expect.
    /// </summary>
    static readonly Vector2[] keel = [new(-0.5f, 0.05f), new(-0.34f, -0.42f), new(0, -0.5f), new(0.34f, -0.42f), new(0.5f, 0.05f),
        new(0.3f, 0.5f), new(-0.3f, 0.5f)];

    /// <summary>
    /// Runs from z = -20 to 20.5 before the turn, so place new parts in those coordinates and ahead
    /// of Turned. The row of three blocks descends towards the bow, with centres at y = 3.9, 3.6
    /// and 3.3. Two engines, at y = -1.1 and 0.9, become four through the mirror. Their glow begins
    /// at -0.66, slightly behind the casing's end at -0.6; moved further in, it would vanish inside
    /// the casing.
    /// </summary>
    public static readonly Mesh Carrier = new MeshBuilder("Carrier")
        .Paint(Paints.Fleet)
        .Loft(keel, new(-20, 6, 4.4f), new(-17, 8.4f, 5.6f), new(-4, 8, 5), new(10, 4.6f, 3), new(20.5f, 0.7f, 0.6f, 0.5f))
        .Greebles(130, 0.55f).Windows(330, 0.24f, Paints.Lamp)
        .Paint(Paints.FleetLight)
        .Loft(Outline.Wedge, new(-18, 5.4f, 2, 3), new(-5, 5, 2.2f, 2.9f), new(9, 2.2f, 0.8f, 1.8f)).Greebles(70, 0.6f)
        .Windows(110, 0.22f, Paints.Lamp)
        .Row(3, new(0, -0.3f, 5), m => m.Box(new(0, 3.9f, -9), new(3.4f, 1.5f, 3.2f), 0.2f)).Greebles(24, 0.5f)
        .Windows(70, 0.18f, Paints.Lamp)
        .Box(new(0, 5, -14.4f), new(2.6f, 3.4f, 3.2f), 0.25f).Windows(70, 0.16f, Paints.Lamp)
        .Box(new(0, 6.3f, -13.6f), new(5, 0.8f, 1.5f), 0.15f).Windows(40, 0.14f, Paints.Lamp)
        .Paint(Paints.FleetDark)
        .Tube(4, 0.09f, new(0, 6.4f, -15), new(0, 7.6f, -15))
        .Mirror(m => m.Box(new(4.3f, -0.3f, -9), new(1.3f, 2.2f, 11), 0.3f).Greebles(30, 0.45f).Windows(40, 0.2f, Paints.Lamp)
            .Box(new(3, 0.8f, 3), new(1, 1, 4), 0.2f).Greebles(8, 0.3f))
        .Mirror(m => m.Row(2, new(0, 2, 0), e => e.At(new(1.9f, -1.1f, -20), n => n
            .Lathe(10, new(-0.6f, 0.75f), new(0.4f, 1), new(1.4f, 0.8f))
            .Paint(Paints.Thrust, 1.8f).Lathe(10, new(-0.66f, 0.5f), new(-0.5f, 0.6f)))))
        .Turned(0, 90, 0).Build();

    /// <summary>
    /// The widths give the hull its waist: 5.4 near the stern, 3.4 at z = 2, then 4.4 at z = 8
    /// before the bow tapers. The row sets thin dark bars at z = -1 and 7, and the mirror doubles
    /// them to four. As on the carrier, the engine glow starts a little behind its casing, at -0.55
    /// against -0.5.
    /// </summary>
    public static readonly Mesh Cruiser = new MeshBuilder("Cruiser")
        .Paint(Paints.Fleet)
        .Loft(keel, new(-14, 3.6f, 3), new(-11, 5.4f, 3.6f), new(2, 3.4f, 2.3f), new(8, 4.4f, 2.4f), new(14.4f, 1.2f, 0.8f))
        .Greebles(70, 0.4f).Windows(170, 0.2f, Paints.Lamp)
        .Paint(Paints.FleetLight).Box(new(0, 2.2f, -7), new(2, 1.6f, 4), 0.25f).Windows(50, 0.16f, Paints.Lamp)
        .Mirror(m => m.Hull(new(2, 0, -5), new(2, 0, -12), new(2, 0.5f, -12), new(4.1f, -0.6f, -13), new(4.1f, -0.4f, -9)))
        .Paint(Paints.FleetDark).Mirror(m => m.Row(2, new(0, 0, 8), t => t.Box(new(0.7f, 1.5f, -1), new(0.3f, 0.3f, 2.4f))))
        .Mirror(m => m
            .At(new(1.1f, 0, -14), e => e
                .Lathe(10, new(-0.5f, 0.7f), new(1, 0.9f))
                .Paint(Paints.Thrust, 1.8f).Lathe(10, new(-0.55f, 0.45f), new(-0.4f, 0.55f))))
        .Turned(0, 90, 0).Build();

    /// <summary>Broken in two; something still burns in it.</summary>
    public static readonly Mesh Wreck = new MeshBuilder("Wreck")
        .At(new(-0.6f, 0.5f, -7), m => m
            .Paint(Paints.FleetLight).Loft(keel, new(-7, 6, 4.4f), new(-3, 8, 5.4f), new(5, 7.4f, 4.6f), new(6, 5, 3.4f)).Greebles(70, 0.55f)
            .Windows(24, 0.22f, Paints.Lamp)
            .Paint(Paints.Hazard, 1.4f).Loft(keel, new(5.9f, 4, 2.6f), new(6.3f, 2.8f, 1.6f))
            .Paint(Paints.Iron).Girder(new(1, 1, 5), new(2, 2, 10), 0.7f, 4)
            .Girder(new(-2, -0.6f, 5), new(-3, -1.6f, 9), 0.7f, 3), turn: new(4, -9, 12))
        .At(new(1.4f, -0.8f, 5), m => m
            .Paint(Paints.FleetLight).Loft(keel, new(-2.6f, 4.4f, 3.2f), new(-1.6f, 7, 4.4f), new(4, 5, 3), new(9, 0.6f, 0.5f))
            .Greebles(40, 0.5f).Windows(14, 0.22f, Paints.Lamp)
            .Paint(Paints.Hazard, 1.4f).Loft(keel, new(-2.9f, 2.4f, 1.5f), new(-2.5f, 3.6f, 2.4f)), turn: new(-8, 14, -20))
        .Paint(Paints.Iron).Around(9, m => m.At(new(2.6f, 0.5f, -0.5f), Scrap, turn: new(40, 70, 20)))
        .Turned(0, 90, 0).Build();

    /// <summary>The home of the fleet: a wheel around a spindle, with docks at both ends.</summary>
    public static readonly Mesh Station = new MeshBuilder("Station")
        .Paint(Paints.Fleet).At(default, m => m.Ring(32, 16.5f, 2.6f, 3.6f), turn: new(90, 0, 0)).Greebles(120, 0.7f)
        .Windows(420, 0.3f, Paints.Lamp)
        .At(default, m => m
            .Lathe(12, new(-13, 1), new(-12, 2.4f), new(-7, 2.6f), new(-5.5f, 4.4f), new(-2, 5), new(2, 5), new(5.5f, 3.6f), new(9, 2),
                new(12, 1.6f), new(13, 0.4f)), turn: new(90, 0, 0))
        .Greebles(120, 0.6f).Windows(240, 0.28f, Paints.Lamp)
        .At(default, m => m
            .Paint(Paints.FleetLight).Ring(32, 16.8f, 0.8f, 1.6f)
            .Around(4, dock => dock.Box(new(4.4f, 0, -9.5f), new(5, 1.2f, 3), 0.3f))
            .Paint(Paints.FleetDark)
            .Around(8, spoke => spoke
                .Box(new(15.3f, 0, 0), new(3.4f, 3.2f, 5), 0.5f).Greebles(8, 0.7f)
                .Girder(new(3, 0, 0), new(14, 0, 0), 1.3f, 6)), turn: new(90, 0, 0))
        .Build();

    /// <summary>
    /// Laid out around the origin and not turned. The side blocks begin at x = 0.36, just clear of
    /// the body that ends at 0.35. The lamp reaches from y = 0.18 to 0.26, so it is sunk into the
    /// body's top at 0.2 and stands out by 0.06.
    /// </summary>
    public static readonly Mesh Buoy = new MeshBuilder("Buoy")
        .Paint(Paints.FleetDark).Box(default, new(0.7f, 0.4f, 0.6f), 0.08f)
        .Paint(Paints.FleetLight).Mirror(m => m.Box(new(0.5f, 0, 0), new(0.28f, 0.5f, 0.7f), 0.04f))
        .Paint(Paints.Lamp, 2).Box(new(0, 0.22f, 0), new(0.3f, 0.08f, 0.2f))
        .Build();

    public static readonly Mesh Beacon = new MeshBuilder("Beacon").Paint(Paints.Lamp, 2).Ball(default, 0.14f).Build();

    /// <summary>Drifts in the way and bursts when shot.</summary>
    public static readonly Mesh Barrel = new MeshBuilder("Barrel")
        .AlongY(m => m
            .Paint(Paints.FleetLight).Lathe(10, new(-0.9f, 0.62f), new(-0.8f, 0.74f), new(0.8f, 0.74f), new(0.9f, 0.62f))
            .Paint(Paints.Slate)
            .Row(3, new(0, 0, 0.55f), b => b.At(new(0, 0, -0.55f), r => r.Lathe(10, new(-0.07f, 0.8f), new(0.07f, 0.8f))))
            .Paint(Paints.Hazard).At(new(0, 0, 0.28f), r => r.Lathe(10, new(-0.13f, 0.76f), new(0.13f, 0.76f)))
            .Paint(Paints.Lamp, 1.6f).Lathe(8, new(0.88f, 0.3f), new(0.96f, 0.25f)))
        .Build();

    /// <summary>
    /// A splinter with four corners, placed nine times around the wreck's break. It sets no paint,
    /// so it takes the iron colour chosen before the call; the offset and tilt also come from the
    /// caller.
    /// </summary>
    static void Scrap(MeshBuilder m) => m.Hull(new(0.8f, 0, 0), new(-0.5f, 0.3f, 0.4f), new(-0.3f, -0.4f, 0.2f), new(0, 0.2f, -0.7f));
}
