/*
 * Builds three small meshes of scrap once, to be shared by whoever draws them; each ends with
 * shapes in the ember paint.
 */
namespace Shardwake;

/// <summary>Scrap of ships and machines, still hot at its edges.</summary>
public static class WasteModels
{
    /// <summary>
    /// The ember tube runs through three corner points of the hull, so move both together.
    /// </summary>
    public static readonly Mesh Plate = new MeshBuilder("WastePlate")
        .Paint(Paints.Fleet)
        .Hull(new(-0.7f, 0, -0.5f), new(0.6f, 0.1f, -0.6f), new(0.8f, 0, 0.4f), new(-0.3f, 0.08f, 0.7f), new(0, 0.24f, 0), new(0, -0.1f, 0.1f)).Greebles(8, 0.12f)
        .Paint(Paints.Ember, 1.3f).Tube(4, 0.04f, new(0.6f, 0.1f, -0.6f), new(0.8f, 0, 0.4f), new(-0.3f, 0.08f, 0.7f))
        .Build();

    public static readonly Mesh Cog = new MeshBuilder("WasteCog")
        .Paint(Paints.Rust).Ring(12, 0.52f, 0.24f, 0.26f).Around(7, t => t.Box(new(0.58f, 0, 0), new(0.2f, 0.2f, 0.24f), 0.04f))
        .Paint(Paints.Ember, 1.3f).Ring(10, 0.3f, 0.05f, 0.3f)
        .Build();

    public static readonly Mesh Strut = new MeshBuilder("WasteStrut")
        .Paint(Paints.RustLight).Girder(new(-0.8f, 0, 0), new(0.8f, 0, 0), 0.4f, 3)
        .Paint(Paints.Ember, 1.3f).Mirror(m => m.Ball(new(0.8f, 0, 0), 0.14f, 0))
        .Build();

    /// <summary>
    /// Must stay below the three meshes: static fields are filled from top to bottom, so further up
    /// it would hold nulls.
    /// </summary>
    public static readonly Mesh[] All = [Plate, Cog, Strut];
}
