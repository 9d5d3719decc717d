/*
 * Builds the satellite's meshes once, in static initialisers, so whoever shows one shares it with
 * the rest. In each chain Paint sets the colour of the shapes after it, up to the next Paint, and
 * Build at the end yields the mesh. Pieces makes eight hulls from one outline: i % 3 puts one
 * corner at y -0.7, -0.9 or -1.1, and i % 2 puts another at 0.9 or 1.2. So piece 6 has the corners
 * of piece 0, and only the number given to its greebles differs, 7 against 1. The shift by -3
 * brings corners drawn at x 2.4 to 3.8 down to -0.6 to 0.8, near the piece's own origin.
 */
namespace Shardwake;

/// <summary>The fleet's own defence satellite, overgrown. It spins around z and is seen along it, from both sides.</summary>
public static class SatelliteBossModels
{
    /// <summary>The wheel and its wings; turrets stand on it at a radius of 3.4.</summary>
    public static readonly Mesh Frame = new MeshBuilder("SatelliteFrame")
        .Paint(Paints.Fleet).Ring(32, 3.5f, 0.6f, 1).Greebles(50, 0.16f).Windows(70, 0.1f, Paints.Lamp)
        .Paint(Paints.FleetDark)
        .Around(8, m => m
            .At(default, s => s
                .Box(new(2.4f, 0, 0), new(1.5f, 0.34f, 0.5f), 0.06f)
                .Girder(new(1.6f, 0.3f, 0), new(3, 0.3f, 0), 0.22f, 4), turn: new(0, 0, 22.5f)))
        .Around(4, m => m.Paint(Paints.FleetLight).Box(new(3.9f, 0, 0), new(0.8f, 0.5f, 0.6f), 0.08f)
            .Paint(Paints.FleetDark)
            .Hull(new(4.2f, 0.5f, 0.08f), new(4.2f, -0.5f, 0.08f), new(4.2f, 0.5f, -0.08f), new(4.2f, -0.5f, -0.08f),
                new(5.4f, 0.9f, 0), new(5.4f, -0.2f, 0))
            .Paint(Paints.Ember, 1.6f).Tube(4, 0.04f, new(4.2f, 0.52f, 0), new(5.42f, 0.92f, 0)))
        .Paint(Paints.Plate)
        .Around(5, m => m
            .Horn(5, 0.16f, 0.05f, new(1.2f, 0, 0.3f), new(2.2f, 0.7f, 0.62f), new(3, 0.5f, 0.6f), new(3.5f, 1.2f, 0.5f))
            .Mirror(v => v.Ball(new(2.2f, 0.7f, 0.62f), 0.18f, 0)))
        .Build();

    /// <summary>What the lids hide.</summary>
    public static readonly Mesh Core = new MeshBuilder("SatelliteCore")
        .Paint(Paints.FleetDark).Lathe(12, new(-0.6f, 0.9f), new(-0.5f, 1.25f), new(0.5f, 1.25f), new(0.6f, 0.9f))
        .Paint(Paints.Ember, 1.9f).Ball(default, 0.85f)
        .Paint(Paints.Carapace)
        .Around(6, m => m.Mirror(c => c.Horn(5, 0.14f, 0.04f, new(1.1f, 0, 0.4f), new(0.8f, 0.2f, 0.8f), new(0.3f, 0.1f, 0.9f))))
        .Build();

    /// <summary>The upper half; the lower one is the same turned by half.</summary>
    public static readonly Mesh Lid = new MeshBuilder("SatelliteLid")
        .Paint(Paints.FleetLight)
        .Extrude(1.5f, new(-1.4f, 0.02f), new(1.4f, 0.02f), new(1.3f, 0.6f), new(0.8f, 1.15f), new(-0.8f, 1.15f), new(-1.3f, 0.6f))
        .Greebles(14, 0.12f)
        .Paint(Paints.Hazard).Box(new(0, 0.1f, 0), new(2.5f, 0.12f, 1.56f), 0.02f)
        .Paint(Paints.Ember, 1.6f).Mirror(m => m.Box(new(0.5f, 0.6f, 0), new(0.3f, 0.1f, 1.56f)))
        .Build();

    /// <summary>Stands on the wheel and fires along +y.</summary>
    public static readonly Mesh Turret = new MeshBuilder("SatelliteTurret")
        .Paint(Paints.Plate).AlongY(m => m.Lathe(8, new(-0.1f, 0.5f), new(0.3f, 0.42f), new(0.5f, 0.24f)))
        .Paint(Paints.Iron).Mirror(m => m.Tube(6, 0.09f, new(0.16f, 0.3f, 0), new(0.16f, 1, 0)))
        .Paint(Paints.Ember, 2).Mirror(m => m.Ball(new(0.16f, 1, 0), 0.09f, 0))
        .AlongY(m => m.Lathe(8, new(0.1f, 0.47f), new(0.18f, 0.47f)))
        .Build();

    /// <summary>
    /// Made to the measure of Turret, so that it can stand on the same spot: both begin at y -0.1,
    /// with a radius of 0.48 here and 0.5 there. Its body ends at 0.2 instead of 0.5, and in place
    /// of two straight barrels up to y 1 it has one bent tube and a spike, which end at 0.4 and
    /// 0.5. If the foot of one is moved, move the other too, or the wreck will float or sink.
    /// </summary>
    public static readonly Mesh TurretBroken = new MeshBuilder("SatelliteTurretBroken")
        .Paint(Paints.Iron).AlongY(m => m.Lathe(8, new(-0.1f, 0.48f), new(0.16f, 0.4f), new(0.2f, 0.2f)))
        .Tube(5, 0.08f, new(0.16f, 0.1f, 0), new(0.3f, 0.4f, 0.1f)).Spike(new(-0.2f, 0.1f, 0), new(-0.3f, 0.5f, -0.1f), 0.1f, 3)
        .Paint(Paints.Hazard, 1.3f).Ball(new(0, 0.18f, 0), 0.13f, 0)
        .Build();

    /// <summary>Parts that drift away when it breaks.</summary>
    public static readonly Mesh[] Pieces = [.. Enumerable.Range(0, 8).Select(i => new MeshBuilder("SatellitePiece")
        .Paint(Paints.Fleet)
        .At(new(-3, 0, 0), m => m
            .Hull(new(2.4f, -0.7f - i % 3 * 0.2f, -0.4f), new(3.6f, -0.8f, 0.4f), new(2.6f, 0.8f, 0.3f),
                new(3.5f, 0.9f + i % 2 * 0.3f, -0.4f), new(3, 0, 0.6f), new(3.8f, 0, -0.2f)))
        .Greebles(8, 0.16f, i + 1)
        .Paint(Paints.Hazard, 1.3f).Ball(new(-0.3f, 0.4f, 0.1f), 0.16f, 0).Build())];
}
