/*
 * Builds the meshes of the blade ship once, when the class is first used, as chains of painted
 * solids in ship units with the nose towards +z. Shell and MidPart are upper halves, and
 * BladeShipTemplates rolls a second copy by 180 degrees for the lower ones. The bright Tube lines
 * retrace hull corners by their own numbers, a little outside them: the shell's nose corner at y
 * 0.6 has its line at 0.66. Moving a corner therefore means moving its line as well. The two
 * colours are read by the meshes below them and have to stay first.
 */
namespace Shardwake;

/// <summary>The Dagger that the factory built: two halves of a blade around a core.</summary>
public static class BladeShipModels
{
    /// <summary>Nearly black: before the glow it is a shape, with magenta edges.</summary>
    static readonly Color hull = Color.Hex(0x463448), shade = Color.Hex(0x2c2234);

    /// <summary>The upper one; the lower is the same upside down.</summary>
    public static readonly Mesh Shell = new MeshBuilder("BladeShell")
        .Paint(hull)
        .Hull(new(-1.1f, 0.3f, -4), new(1.1f, 0.3f, -4), new(-1.5f, 0.3f, 0), new(1.5f, 0.3f, 0), new(-0.8f, 1.9f, -3.6f),
            new(0.8f, 1.9f, -3.6f), new(-0.6f, 1.7f, 0.6f), new(0.6f, 1.7f, 0.6f), new(0, 0.25f, 6.5f), new(0, 0.6f, 5.6f))
        .Greebles(50, 0.16f)
        .Paint(shade)
        .Hull(new(0.2f, 1.5f, 1), new(-0.2f, 1.5f, 1), new(0.25f, 1.7f, -3.4f), new(-0.25f, 1.7f, -3.4f), new(0, 3.6f, -4.8f),
            new(0, 3.3f, -3.4f))
        .Mirror(m => m
            .Hull(new(1, 0.4f, 1.8f), new(1.4f, 0.4f, -3.6f), new(1.2f, 0.9f, -3.4f), new(2.9f, 0.3f, -5), new(2.6f, 0.35f, -3.4f)))
        .Paint(Paints.Magenta, 1.7f).Tube(4, 0.05f, new(0, 0.66f, 5.5f), new(0, 1.76f, 0.7f))
        .Tube(4, 0.05f, new(0, 1.8f, 0.4f), new(0, 3.66f, -4.7f))
        .Paint(Paints.Ember, 1.7f).Mirror(m => m.Row(4, new(-0.09f, 0.03f, -0.9f), l => l.Box(new(1.14f, 1, 0.2f), new(0.1f, 0.12f, 0.5f))))
        .Build();

    /// <summary>The upper one, with the root of its wing at (0, 1.6, -1.5): ribs around what it feeds, and two engines.</summary>
    public static readonly Mesh MidPart = new MeshBuilder("BladeMidPart")
        .Paint(shade)
        .Loft(8, new(-3.8f, 0.9f, 0.7f, 0.8f), new(-3, 1.5f, 1.2f, 0.8f), new(1, 1.4f, 1.1f, 0.8f), new(2.6f, 0.6f, 0.4f, 0.6f))
        .Greebles(16, 0.14f)
        .Paint(hull)
        .Each(5, (m, i) => m.At(new(0, 0.8f, 0.6f - i * 0.8f), r => r.Ring(8, 0.86f + 0.04f * (i % 2), 0.16f, 0.22f)))
        .Mirror(m => m
            .Hull(new(0.5f, 0.9f, 1.6f), new(0.9f, 0.5f, 0.4f), new(0.7f, 1.3f, 0.4f), new(2, 0.8f, -1.6f), new(1.7f, 0.9f, -2.4f), new(0.8f, 0.6f, -2.6f))
            .Horn(5, 0.14f, 0.03f, new(0.4f, 0.6f, 1.9f), new(0.7f, 0.4f, 3), new(0.35f, 0.3f, 4.1f)))
        .Paint(Paints.Magenta, 1.7f)
        .Mirror(m => m.Tube(4, 0.045f, new(0.52f, 0.95f, 1.6f), new(1.1f, 0.95f, 0), new(2.02f, 0.84f, -1.6f), new(1.72f, 0.94f, -2.4f)))
        .Paint(Paints.Ember, 1.6f).Row(4, new(0, 0, -0.8f), m => m.Box(new(0, 1.42f, 0.2f), new(0.5f, 0.08f, 0.2f)))
        .Paint(shade)
        .Mirror(m => m
            .At(new(0.45f, 0.8f, -3.8f), e => e
                .Lathe(8, new(-0.5f, 0.3f), new(0.3f, 0.4f))
                .Paint(Paints.Amber, 1.9f).Lathe(8, new(-0.56f, 0.16f), new(-0.46f, 0.24f))))
        .Build();

    /// <summary>Swings out of the mid part towards +y.</summary>
    public static readonly Mesh Wing = new MeshBuilder("BladeWing")
        .Paint(hull)
        .Hull(new(0.14f, 0, 1), new(-0.14f, 0, 1), new(0.14f, 0, -1.2f), new(-0.14f, 0, -1.2f), new(0, 3.8f, -2.6f),
            new(0, 3.4f, -0.9f), new(0, 1.8f, 0.7f))
        .Paint(Paints.Magenta, 1.7f).Tube(4, 0.05f, new(0, 0.2f, 1), new(0, 1.82f, 0.72f), new(0, 3.44f, -0.88f), new(0, 3.86f, -2.6f))
        .Build();

    /// <summary>
    /// The glowing ball of radius 0.8 sits free inside the rings, whose inner edge is at about 1.1
    /// - 0.14 = 0.96. Around by itself would only turn a ring about its own axis and lay all three
    /// on one another; the turn of 60 degrees about y tips each out of that plane first, so that
    /// they cross like a cage. The mesh is centred on its origin, and the ship's template moves it
    /// forward to z = 2.2, between the two shells.
    /// </summary>
    public static readonly Mesh Core = new MeshBuilder("BladeCore")
        .Paint(Paints.Ember, 1.8f).Ball(default, 0.8f, 2)
        .Paint(shade).Around(3, m => m.At(default, r => r.Ring(16, 1.1f, 0.14f, 0.3f), turn: new(0, 60, 0)))
        .Build();

    /// <summary>Unfolds along +z and carries a gun at its end, 4 units out.</summary>
    public static readonly Mesh Arm = new MeshBuilder("BladeArm")
        .Paint(shade).Horn(6, 0.34f, 0.22f, new(0, 0, 0), new(0, 0.9f, 1.6f), new(0, 0, 3.6f))
        .Paint(Paints.Bone).Ball(new(0, 0.9f, 1.6f), 0.42f, 0)
        .Paint(hull)
        .Around(3, m => m
            .At(new(0, 0, 3.6f), c => c
                .Hull(new(0.08f, 0.2f, 0), new(-0.08f, 0.2f, 0), new(0, 0.8f, 0.3f), new(0, 0.5f, 1.6f), new(0, 0.3f, 0.3f))))
        .Paint(Paints.Magenta, 1.9f).Ball(new(0, 0, 4), 0.28f)
        .Build();
}
