/*
 * Builds the meshes of the fortress's enemies once, as static fields that FortressEnemies hands to
 * its templates. Each mesh is a chain on a MeshBuilder: Paint sets the colour for the shapes after
 * it, Around and Mirror repeat a part, and Build ends the chain. The models look along z, so noses
 * and barrels lie at positive z, except on the Rotator, whose barrels point outwards from its hub.
 * Guns and colliders are placed by hand in FortressEnemies, so a barrel that is moved here must be
 * moved there too: the Rotator's tubes end at 1.5, and so do its guns.
 */
namespace Shardwake;

/// <summary>The Weave's own guard: dark stone around living light, or they would vanish before white walls.</summary>
public static class FortressEnemyModels
{
    /// <summary>
    /// These must stay above the meshes. Static fields are initialised in the order of the text,
    /// and each mesh reads its colours while its own initialiser runs, so below them both would
    /// still hold the default value of Color when the meshes are painted. The two split the work:
    /// skin covers the outer plates and frame the darker parts beneath or between them, such as the
    /// Barbarian's hull under its plates, and the glowing paints are set against both.
    /// </summary>
    static readonly Color skin = Color.Hex(0x4a4058), frame = Color.Hex(0x2c2440);

    /// <summary>Small and many; spins around z.</summary>
    public static readonly Mesh Bit = new MeshBuilder("Bit")
        .Paint(skin)
        .Around(3, m => m
            .Hull(new(0.06f, 0.1f, 0.4f), new(-0.06f, 0.1f, 0.4f), new(0, 0.2f, 0.1f), new(0, 0.55f, -0.4f), new(0.1f, 0.2f, -0.3f),
                new(-0.1f, 0.2f, -0.3f)))
        .Paint(Paints.Magenta, 1.9f).Lathe(6, new(-0.3f, 0), new(0, 0.16f), new(0.6f, 0))
        .Build();

    /// <summary>Four guns around a hub that spins around z.</summary>
    public static readonly Mesh Rotator = new MeshBuilder("Rotator")
        .Around(4, m => m
            .Paint(frame).Box(new(0.75f, 0, 0), new(0.7f, 0.3f, 0.36f), 0.06f)
            .Paint(skin)
            .Hull(new(0.4f, 0.1f, -0.2f), new(0.4f, 0.1f, 0.2f), new(1, 0.15f, -0.2f), new(1, 0.15f, 0.2f), new(0.9f, 0.42f, 0),
                new(0.5f, 0.5f, 0))
            .Paint(Paints.Iron).Tube(6, 0.08f, new(1, 0, 0), new(1.5f, 0, 0))
            .Paint(Paints.Ember, 2).Ball(new(1.5f, 0, 0), 0.08f, 0))
        .Paint(skin).Lathe(8, new(-0.3f, 0.3f), new(-0.2f, 0.5f), new(0.2f, 0.5f), new(0.3f, 0.3f))
        .Paint(Paints.Magenta, 1.8f).Lathe(8, new(-0.36f, 0.16f), new(-0.28f, 0.24f), new(0.28f, 0.24f), new(0.36f, 0.16f))
        .Build();

    /// <summary>A gunship like a raised shield with two lances.</summary>
    public static readonly Mesh Barbarian = new MeshBuilder("Barbarian")
        .Paint(frame).Loft(8, new(-1.3f, 0.4f, 0.5f), new(-0.6f, 0.9f, 1.1f), new(0.5f, 0.8f, 0.9f), new(1, 0.3f, 0.3f))
        .Greebles(16, 0.12f)
        .Mirror(m => m
            .Paint(skin)
            .Hull(new(0.2f, 0.5f, 0.9f), new(-0.2f, 0.5f, 0.9f), new(0.3f, 0.5f, -0.8f), new(-0.3f, 0.5f, -0.8f), new(0, 1.5f, -0.3f),
                new(0, 1.4f, -1.3f), new(0, 1.1f, 0.6f))
            .Paint(Paints.Iron).Tube(6, 0.1f, new(0, 0.95f, 0.2f), new(0, 0.95f, 1.7f))
            .Paint(Paints.Ember, 2).Spike(new(0, 0.95f, 1.6f), new(0, 0.95f, 2.1f), 0.09f)
            .Paint(Paints.Magenta, 1.7f).Tube(4, 0.03f, new(0, 1.12f, 0.62f), new(0, 1.52f, -0.3f), new(0, 1.42f, -1.3f)), isUpright: true)
        .Paint(Paints.Ember, 2).Ball(new(0, 0, 0.95f), 0.22f)
        .Build();

    /// <summary>Stops, aims, goes: an arrow with arms that fold around its gun.</summary>
    public static readonly Mesh StopShooter = new MeshBuilder("StopShooter")
        .Paint(skin).Loft(6, new(-0.8f, 0.2f, 0.2f), new(-0.3f, 0.7f, 0.6f), new(0.3f, 0.5f, 0.44f), new(0.6f, 0.3f, 0.3f))
        .Around(4, m => m.At(default, a => a
            .Paint(frame).Horn(5, 0.1f, 0.07f, new(0, 0.2f, -0.4f), new(0, 0.75f, -0.2f), new(0, 0.6f, 0.6f))
            .Paint(skin).Spike(new(0, 0.6f, 0.5f), new(0, 0.24f, 1.2f), 0.1f), turn: new(0, 0, 45)))
        .Paint(Paints.Ember, 2).Ball(new(0, 0, 0.66f), 0.18f)
        .Paint(Paints.Magenta, 1.7f).Ring(6, 0.37f, 0.04f, 0.08f)
        .Build();

    /// <summary>Spins up and rams: a drill with a tail.</summary>
    public static readonly Mesh Chaser = new MeshBuilder("Chaser")
        .Paint(skin).Lathe(6, new(-0.2f, 0.42f), new(0.2f, 0.4f), new(1.2f, 0))
        .Paint(Paints.Magenta, 1.8f)
        .Around(3, m => m
            .Horn(4, 0.045f, 0.02f, new(0, 0.43f, 0.1f), new(0.24f, 0.24f, 0.45f), new(0.2f, -0.04f, 0.75f), new(0.02f, -0.1f, 1)))
        .Paint(frame).Lathe(6, new(-0.8f, 0.2f), new(-0.3f, 0.36f), new(-0.2f, 0.5f), new(-0.1f, 0.5f))
        .Around(3, m => m
            .Hull(new(0.03f, 0.2f, -0.2f), new(-0.03f, 0.2f, -0.2f), new(0.03f, 0.2f, -0.7f), new(-0.03f, 0.2f, -0.7f),
                new(0, 0.95f, -1.2f), new(0, 0.9f, -0.8f)))
        .Paint(Paints.Ember, 2.2f).Lathe(6, new(-0.95f, 0), new(-0.8f, 0.14f))
        .Build();
}
