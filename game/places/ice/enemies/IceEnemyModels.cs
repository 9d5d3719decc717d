/*
 * Builds the meshes of worm, walker and bat once, when the class is first used. A Paint holds for
 * the shapes after it until the next Paint, so moving a shape within a chain can change its
 * colour. The two colours at the top must stay above the meshes, since static fields are filled in
 * the order they are written and the meshes read them while being built. Sizes here are before
 * scaling; the recipes in IceEnemies scale worm, walker and bat.
 */
namespace Shardwake;

/// <summary>What swims under the snow, patrols the station and hangs in the caves.</summary>
public static class IceEnemyModels
{
    /// <summary>Dark before snow.</summary>
    static readonly Color skin = Color.Hex(0x50607a), plates = Color.Hex(0x2e3a50);

    /// <summary>
    /// The snout points along +z and ends at z = 1.6, y = -0.2. At the worm's size of 0.9 that is
    /// about (0, -0.18, 1.44), right where the recipe puts the gun, so a longer snout needs the gun
    /// moved as well. Each step in the row of teeth goes 0.26 forward and 0.09 inward, which keeps
    /// the four of them along the narrowing jaw.
    /// </summary>
    public static readonly Mesh IceWormHead = new MeshBuilder("IceWormHead")
        .Paint(skin).Loft(6, new(-0.9f, 1, 1), new(-0.2f, 1.5f, 1.4f), new(0.7f, 1, 0.8f, -0.1f), new(1.6f, 0.1f, 0.1f, -0.2f))
        .Paint(plates)
        .Mirror(m => m.Hull(new(0.4f, 0.3f, 0.3f), new(0.6f, 0.5f, -0.6f), new(0.3f, 0.7f, -0.5f), new(0.9f, 1.3f, -1.6f)))
        .Spike(new(0, 0.6f, 0.1f), new(0, 1.5f, -0.9f), 0.22f)
        .Paint(Paints.White)
        .Mirror(m => m.Row(4, new(-0.09f, 0.01f, 0.26f), t => t.Spike(new(0.44f, -0.36f, 0.4f), new(0.4f, -0.74f, 0.5f), 0.08f)))
        .Paint(Paints.Ember, 1.8f)
        .Mirror(m => m.Hull(new(0.58f, 0.18f, 0.5f), new(0.72f, 0.2f, 0), new(0.6f, 0.34f, 0), new(0.74f, 0.08f, 0.1f)))
        .Build();

    /// <summary>
    /// The glowing bands must be wider than the body under them or they vanish inside it: at z = 0
    /// the body has a radius of about 0.63 and the band 0.68, and at the back end it is 0.44
    /// against 0.46. The widest radius, 0.66, stays within the collider, which Link makes 0.75
    /// times the size; the spikes stick out of it.
    /// </summary>
    public static readonly Mesh IceWormSegment = new MeshBuilder("IceWormSegment")
        .Paint(skin).Lathe(6, new(-0.6f, 0.4f), new(-0.3f, 0.6f), new(0.4f, 0.66f), new(0.6f, 0.4f))
        .Paint(plates).Mirror(m => m.Spike(new(0.2f, 0.5f, 0.1f), new(0.5f, 1.15f, -0.5f), 0.14f))
        .Spike(new(0, 0.56f, 0), new(0, 1.3f, -0.5f), 0.16f)
        .Paint(Paints.Magenta, 1.5f).Lathe(6, new(-0.62f, 0.3f), new(-0.54f, 0.46f)).Lathe(6, new(0, 0.68f), new(0.12f, 0.7f))
        .Build();

    /// <summary>Patrols a floor on two bent legs.</summary>
    public static readonly Mesh WalkerBot = new MeshBuilder("WalkerBot")
        .Paint(plates)
        .Hull(new(-0.35f, 0.5f, -0.4f), new(0.35f, 0.5f, -0.4f), new(-0.4f, 0.9f, -0.5f), new(0.4f, 0.9f, -0.5f),
            new(-0.35f, 1.05f, 0.1f), new(0.35f, 1.05f, 0.1f), new(-0.25f, 0.55f, 0.6f), new(0.25f, 0.55f, 0.6f))
        .Greebles(8, 0.08f)
        .Mirror(m => m
            .Paint(skin).Tube(5, 0.1f, new(0.42f, 0.62f, 0), new(0.5f, 0.3f, 0.35f), new(0.5f, -0.1f, -0.05f))
            .Box(new(0.5f, -0.14f, 0.1f), new(0.24f, 0.1f, 0.5f), 0.03f)
            .Paint(Paints.Iron).Tube(6, 0.06f, new(0.46f, 0.8f, -0.1f), new(0.46f, 0.78f, 0.75f))
            .Paint(Paints.Magenta, 1.7f).Tube(4, 0.025f, new(0.52f, 0.66f, -0.02f), new(0.61f, 0.31f, 0.37f), new(0.61f, -0.08f, -0.05f)))
        .Paint(Paints.Magenta, 1.7f).Tube(4, 0.03f, new(0, 0.92f, -0.53f), new(0, 1.07f, 0.1f), new(0, 0.57f, 0.64f))
        .Paint(Paints.Ember, 1.9f).Box(new(0, 0.78f, 0.4f), new(0.44f, 0.08f, 0.14f))
        .Build();

    /// <summary>Lives in the roof of the caves.</summary>
    public static readonly Mesh BatBody = new MeshBuilder("BatBody")
        .Paint(Paints.Iron).Loft(6, new(-0.8f, 0.1f, 0.1f), new(-0.2f, 0.5f, 0.6f), new(0.4f, 0.4f, 0.44f, 0.05f), new(0.8f, 0.1f, 0.1f))
        .Mirror(m => m.Spike(new(0.12f, 0.2f, 0.35f), new(0.24f, 0.8f, 0.1f), 0.1f, 3))
        .Paint(Paints.Ember, 1.9f).Mirror(m => m.Ball(new(0.15f, 0.1f, 0.52f), 0.08f, 0)).Lathe(6, new(0.6f, 0.16f), new(0.78f, 0.08f))
        .Build();

    /// <summary>Rooted at its origin, spread towards +x.</summary>
    public static readonly Mesh BatWing = new MeshBuilder("BatWing")
        .Paint(Paints.Carapace)
        .Plate(0.04f, new(0, 0.3f), new(0.9f, 0.6f), new(1.9f, 0.1f), new(1.5f, -0.2f), new(1.3f, -0.7f), new(0.9f, -0.4f),
            new(0.6f, -0.8f), new(0, -0.4f))
        .Paint(Paints.Iron).Horn(4, 0.07f, 0.02f, new(0, 0, 0.3f), new(0.9f, 0, 0.6f), new(1.9f, 0, 0.1f))
        .Horn(4, 0.04f, 0.01f, new(0.9f, 0, 0.6f), new(1.3f, 0, -0.7f)).Horn(4, 0.04f, 0.01f, new(0.85f, 0, 0.58f), new(0.6f, 0, -0.8f))
        .Build();
}
