/*
 * Builds the meshes of the outpost once, as static fields that are then shared. Each is a chain of
 * shapes that ends in Build, and a paint holds for the shapes after it, so the order of the calls
 * decides the colours. A box is given by its middle and its full size, which is why a block that
 * stands on the ground has its middle at half its height. Inside AlongY the z axis points up, and
 * a lathe's points are pairs of height and radius. Stacked parts mostly overlap a little, so that
 * no gap shows between them.
 */
namespace Shardwake;

/// <summary>The silent outpost. Buildings stand on their origin.</summary>
public static class OutpostModels
{
    /// <summary>
    /// The dark body ends in a rim at height 6.4. The lighter deck reaches 6.6 and stays within
    /// radius 10.5, and the eight hazard blocks lie outside it at radius 11, from 6.4 to 6.6, flush
    /// with the deck.
    /// </summary>
    public static readonly Mesh Platform = new MeshBuilder("Platform")
        .Paint(Paints.FleetDark).AlongY(m => m.Lathe(8, new(0, 9), new(2.2f, 11), new(4.6f, 12.4f), new(6, 12.4f), new(6.4f, 11.6f)))
        .Greebles(70, 0.8f).Windows(160, 0.3f, Paints.Lamp)
        .Paint(Paints.Fleet).AlongY(m => m.Lathe(8, new(6, 10.5f), new(6.6f, 10)))
        .Paint(Paints.Hazard).AlongY(m => m.Around(8, b => b.Box(new(11, 0, 6.5f), new(0.5f, 3, 0.2f))))
        .Build();

    /// <summary>
    /// The blocks are stacked by hand: 0 to 2.4, 2.2 to 10.6, 10.4 to 12, and 12 to 13.8. Whoever
    /// changes one height must shift all that stands above it. The top is 3.4 wide, just enough for
    /// the foot of LandingDeck, which is 3.2 wide.
    /// </summary>
    public static readonly Mesh Tower = new MeshBuilder("Tower")
        .Paint(Paints.FleetDark).Box(new(0, 1.2f, 0), new(7, 2.4f, 6.6f), 0.4f).Greebles(20, 0.6f)
        .Paint(Paints.Fleet).Box(new(0, 6.4f, 0), new(4.6f, 8.4f, 4.4f), 0.35f).Greebles(30, 0.45f).Windows(150, 0.24f, Paints.Lamp)
        .Paint(Paints.FleetLight).Mirror(m => m.Box(new(2.6f, 5.6f, 0), new(1, 7.6f, 2), 0.2f))
        .Paint(Paints.FleetDark).Box(new(0, 11.2f, 0), new(6, 1.6f, 5.8f), 0.35f).Windows(70, 0.24f, Paints.Lamp)
        .Paint(Paints.Fleet).Box(new(0, 12.9f, 0), new(3.4f, 1.8f, 3.4f), 0.3f).Greebles(10, 0.4f)
        .Build();

    /// <summary>Sits on a tower and looks out over the way.</summary>
    public static readonly Mesh LandingDeck = new MeshBuilder("LandingDeck")
        .Paint(Paints.Fleet)
        .At(new(0, 2.2f, 0), m => m
            .Plate(1, new(-6.6f, -4), new(-4, -8), new(4, -8), new(6.6f, -4), new(6.6f, 5), new(3, 8), new(-3, 8), new(-6.6f, 5))
            .Greebles(30, 0.5f))
        .Paint(Paints.FleetDark)
        .Hull(new(-5, 1.8f, -6), new(5, 1.8f, -6), new(5, 1.8f, 6), new(-5, 1.8f, 6), new(-1.6f, 0, -1.6f), new(1.6f, 0, -1.6f),
            new(1.6f, 0, 1.6f), new(-1.6f, 0, 1.6f))
        .Box(new(3.6f, 3.4f, 3), new(4, 1.8f, 5), 0.3f).Windows(40, 0.22f, Paints.Lamp)
        .Paint(Paints.Hazard).Box(new(-1, 2.72f, -3), new(5.4f, 0.06f, 0.3f)).Box(new(-1, 2.72f, -6), new(5.4f, 0.06f, 0.3f))
        .Paint(Paints.Lamp, 1.8f).Row(5, new(1.7f, 0, 0), m => m.Box(new(-3.4f, 2.2f, -8.02f), new(0.8f, 0.2f, 0.1f)))
        .Build();

    /// <summary>
    /// The girder starts at 3.6, inside the foot that ends at 4, and the spike goes on from 11 to
    /// 16. The row lifts the discs in steps of 2.3, to 5.5, 7.8 and 10.1, so that the last still
    /// sits on the girder. One lamp hangs on the spike, the other marks its tip.
    /// </summary>
    public static readonly Mesh Mast = new MeshBuilder("Mast")
        .Paint(Paints.FleetDark).AlongY(m => m.Lathe(8, new(0, 2.6f), new(1.2f, 2.9f), new(2, 1.4f), new(4, 1.1f))).Greebles(12, 0.4f)
        .Windows(40, 0.2f, Paints.Lamp)
        .Paint(Paints.Fleet).Girder(new(0, 3.6f, 0), new(0, 11, 0), 1.2f, 6).Spike(new(0, 11, 0), new(0, 16, 0), 0.22f)
        .Paint(Paints.FleetLight)
        .Row(3, new(0, 2.3f, 0), m => m.AlongY(r => r.At(new(0, 0, 5.5f), d => d.Lathe(8, new(0, 2), new(0.25f, 1.6f)))))
        .Paint(Paints.Lamp, 2).Ball(new(0, 13.4f, 0), 0.3f, 0).Ball(new(0, 16, 0), 0.2f, 0)
        .Build();

    /// <summary>
    /// The shell starts at 1.8, sunk into the base that ends at 2. The corners of the eight lit
    /// panes follow its slope about 0.2 outside it: at height 3.8 the shell has a radius of about
    /// 7.7 and the pane lies at 7.9. The fifth point of each pane lies inside the shell and gives
    /// the pane its body. A new profile for the shell needs new panes, or they sink in or float.
    /// </summary>
    public static readonly Mesh Dome = new MeshBuilder("Dome")
        .Paint(Paints.FleetDark).AlongY(m => m.Lathe(16, new(0, 10.2f), new(1.4f, 10.2f), new(2, 9.4f))).Greebles(40, 0.6f)
        .Windows(90, 0.3f, Paints.Lamp)
        .Paint(Paints.FleetLight).AlongY(m => m.Lathe(16, new(1.8f, 9), new(3.6f, 8), new(5.2f, 5.8f), new(6.3f, 3), new(6.7f, 0)))
        .Paint(Paints.Lamp, 0.9f)
        .AlongY(m => m
            .Around(8, w => w
                .Hull(new(7.9f, -0.8f, 3.8f), new(7.9f, 0.8f, 3.8f), new(6, 0.6f, 5.2f), new(6, -0.6f, 5.2f), new(6.4f, 0, 4.2f))))
        .Paint(Paints.Fleet).AlongY(m => m.Lathe(8, new(6.5f, 1.2f), new(7, 0.8f)))
        .Build();

    /// <summary>A tunnel between buildings, along z.</summary>
    public static readonly Mesh Airlock = new MeshBuilder("Airlock")
        .Paint(Paints.Fleet).Loft(8, new(-3.2f, 2.9f, 2.2f, 1.4f), new(3.2f, 2.9f, 2.2f, 1.4f)).Greebles(16, 0.25f)
        .Windows(50, 0.16f, Paints.Lamp)
        .Paint(Paints.FleetDark).Row(3, new(0, 0, 3), m => m.Loft(8, new(-3.4f, 3.8f, 2.8f, 1.4f), new(-2.6f, 3.8f, 2.8f, 1.4f)))
        .Mirror(m => m.Box(new(1.4f, 0.35f, 0), new(0.6f, 0.7f, 5.6f), 0.1f))
        .Paint(Paints.Hazard).Mirror(m => m.Box(new(0, 1.4f, 3.42f), new(1.6f, 1.5f, 0.06f)))
        .Build();

    /// <summary>
    /// The dish is turned as a whole, with its legs and lamp, because they are built inside the
    /// same At. There the lathe runs along z: its profile goes up the hollow side to the rim at
    /// -1.4 and back down behind, which gives the dish a thickness. The three legs meet near the
    /// lamp at -3.4, before the hollow side.
    /// </summary>
    public static readonly Mesh DishTower = new MeshBuilder("DishTower")
        .Paint(Paints.FleetDark).Box(new(0, 1.2f, 0), new(7, 2.4f, 8), 0.4f).Greebles(20, 0.6f).Windows(40, 0.24f, Paints.Lamp)
        .Paint(Paints.Fleet).Girder(new(0, 2.2f, 0), new(0, 12.4f, 0), 2.6f, 6)
        .Paint(Paints.FleetLight).At(new(0, 14.4f, -0.6f), m => m
            .Lathe(14, new(0.8f, 0.6f), new(0, 2.6f), new(-1.4f, 4.1f), new(-1.1f, 4.2f), new(0.5f, 2.7f), new(1.6f, 0.8f))
            .Paint(Paints.FleetDark).Around(3, leg => leg.Tube(3, 0.1f, new(3, 0, -0.7f), new(0.2f, 0, -3.4f)))
            .Paint(Paints.Lamp, 2).Ball(new(0, 0, -3.4f), 0.35f, 0), turn: new(-28, 30, 0))
        .Paint(Paints.FleetDark).Box(new(0, 12.6f, 0.6f), new(2.4f, 2, 2.4f), 0.3f)
        .Build();

    /// <summary>The yard's hub: an eight-sided block with a dock in each second side.</summary>
    public static readonly Mesh Base = new MeshBuilder("Base")
        .Paint(Paints.Fleet).AlongY(m => m.Lathe(8, new(0, 6), new(2.5f, 11), new(7, 13), new(12, 13), new(15, 9), new(16.5f, 5)))
        .Greebles(140, 0.9f).Windows(360, 0.35f, Paints.Lamp)
        .Paint(Paints.FleetDark).AlongY(m => m.Around(4, d => d.Box(new(13, 0, 9.5f), new(4.6f, 7, 6), 0.6f).Greebles(20, 0.7f))
            .Lathe(8, new(16, 4), new(18, 3), new(19.4f, 1)))
        .Paint(Paints.Lamp, 1.6f)
        .AlongY(m => m.Around(4, d => d.Box(new(15.35f, 0, 9.5f), new(0.1f, 4.6f, 0.4f)).Box(new(15.35f, 0, 7.6f), new(0.1f, 4.6f, 0.2f))))
        .Build();
}
