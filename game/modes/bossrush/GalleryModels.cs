namespace Shardwake;

/// <summary>The launch gallery of the Lantern, bay by bay, and the rings that hang in it.</summary>
public static class GalleryModels
{
    /// <summary>The length of a bay.</summary>
    public const float Bay = 17;

    const float Back = 27, Sill = -7, Lintel = 10.5f;

    /// <summary>Open towards the camera, with a window as wide as it can be.</summary>
    public static readonly Mesh Hall = new MeshBuilder("GalleryBay")
        .Paint(Paints.FleetDark)
        .Box(new(0, -13.6f, 9), new(Bay, 1, 38)).Box(new(0, 15.4f, 9), new(Bay, 1, 38))
        .Box(new(0, Sill - 4, Back), new(Bay, 8, 2)).Box(new(0, Lintel + 3, Back), new(Bay, 6, 2))
        .Paint(Paints.Fleet)
        .Box(new(0, Sill, Back - 0.8f), new(Bay, 0.9f, 3), 0.2f).Box(new(0, Lintel, Back - 0.8f), new(Bay, 0.9f, 3), 0.2f)
        .Box(new(0, 1.8f, Back), new(0.5f, 17, 0.8f))
        // a rib leans in from the back wall, over and under the way
        .At(new(-Bay / 2, 0.9f, 0), m => m
            .Paint(Paints.FleetLight).Box(new(0, 0, Back - 1), new(2.2f, 29, 3), 0.3f)
            .Mirror(s => s.Hull(
                new(-1.1f, 8, Back - 2), new(1.1f, 8, Back - 2), new(-1.1f, 14, Back - 2), new(1.1f, 14, Back - 2),
                new(-1.1f, 14, 8), new(1.1f, 14, 8), new(-1.1f, 13, 8), new(1.1f, 13, 8)), isUpright: true)
            .Paint(Paints.Lamp, 1.5f).Box(new(0, 0, Back - 2.56f), new(0.3f, 11, 0.1f)))
        .Build();

    public static readonly Mesh Ring = new MeshBuilder("BoostRing").At(default, m => m
        .Paint(Paints.FleetLight).Ring(24, 2.3f, 0.24f, 0.5f)
        .Paint(Paints.Hazard).Around(8, b => b.Box(new(2.38f, 0, 0), new(0.3f, 0.5f, 0.66f), 0.06f))
        .Paint(Paints.Lamp, 1.8f).Ring(24, 2.14f, 0.07f, 0.3f), turn: new(0, 62, 0)).Build();

    public static readonly Mesh Arrow = new MeshBuilder("BoostArrow").Paint(Paints.Lamp, 1.6f)
        .Row(3, new(0.7f, 0, 0), m => m.Extrude(0.06f,
            new(-1.1f, 0.75f), new(-0.8f, 0.75f), new(-0.2f, 0), new(-0.8f, -0.75f), new(-1.1f, -0.75f), new(-0.5f, 0)))
        .Build();
}
