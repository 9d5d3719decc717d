/*
 * Builds the meshes of the walking mechs once, when the class is first used, in a steel and a
 * violet set. Mech shapes the trunk with its shoulder guns and Limb a single leg, both from a skin
 * and a frame colour. Parts beside the middle are written for positive x and doubled by Mirror.
 * MechParts.Mech joins a body and a leg into an enemy.
 */
namespace Shardwake;

/// <summary>Walking guns as high as a house, in the colours of those who sent them.</summary>
public static class MechModels
{
    /// <summary>
    /// Must stay above the meshes: static fields are set from top to bottom, so Body and Leg would
    /// otherwise be painted with a default colour.
    /// </summary>
    static readonly Color steel = Color.Hex(0x54647c);

    /// <summary>
    /// The barrels end at x 1.2 on either side, y 1.2 and z 1.7. MechParts.Mech sets its muzzles
    /// just ahead of that at z 1.8, so move both together. The leg is symmetric about x = 0, which
    /// lets one mesh serve left and right.
    /// </summary>
    public static readonly Mesh Body = Mech("MechBody", steel, Paints.Iron), Leg = Limb("MechLeg", steel, Paints.Iron);
    /// <summary>
    /// The same shapes as above in other colours, so muzzles, colliders and poses fit both sets.
    /// </summary>
    public static readonly Mesh DarkBody = Mech("DarkMechBody", Paints.Violet, Paints.Iron), DarkLeg = Limb("DarkMechLeg", Paints.Violet, Paints.Iron);

    /// <summary>Hips are at its origin; the two guns reach forward at shoulder height.</summary>
    static Mesh Mech(string name, Color skin, Color frame) => new MeshBuilder(name)
        .Paint(frame).Box(default, new(1.2f, 0.5f, 0.7f), 0.1f).Box(new(0, 0.5f, 0), new(0.5f, 0.6f, 0.5f), 0.06f)
        .Paint(skin)
        .Hull(new(-0.9f, 0.8f, -0.7f), new(0.9f, 0.8f, -0.7f), new(-0.7f, 1.9f, -0.9f), new(0.7f, 1.9f, -0.9f), new(-0.8f, 1.8f, 0.2f),
            new(0.8f, 1.8f, 0.2f), new(-0.4f, 0.9f, 1), new(0.4f, 0.9f, 1), new(0, 1.4f, 1.1f))
        .Greebles(20, 0.14f)
        .Mirror(m => m
            .Paint(frame).Box(new(1.15f, 1.6f, -0.1f), new(0.5f, 0.8f, 0.9f), 0.1f)
            .Paint(skin)
            .Hull(new(0.9f, 1.9f, -0.7f), new(1.5f, 1.9f, -0.6f), new(0.9f, 1.9f, 0.5f), new(1.5f, 1.9f, 0.4f), new(1, 2.3f, -0.4f),
                new(1.4f, 2.2f, 0.1f))
            .Paint(Paints.Iron).Tube(8, 0.17f, new(1.2f, 1.2f, 0), new(1.2f, 1.2f, 1.7f))
            .Box(new(1.2f, 1.2f, 0.3f), new(0.5f, 0.5f, 0.8f), 0.08f)
            .Paint(Paints.Ember, 2).At(new(1.2f, 1.2f, 1.66f), g => g.Lathe(8, new(0, 0.13f), new(0.08f, 0.1f)))
            .Paint(Paints.Magenta, 1.7f)
            .Tube(4, 0.05f, new(1.54f, 1.6f, -0.66f), new(1.52f, 1.9f, -0.66f), new(1.3f, 2.3f, -0.38f), new(1.45f, 2.24f, 0.12f), new(1.54f, 1.9f, 0.44f)))
        .Paint(Paints.Ember, 1.9f).Box(new(0, 1.4f, 1.04f), new(0.5f, 0.1f, 0.16f))
        .Paint(Paints.Magenta, 1.5f).Mirror(m => m.Box(new(0.4f, 1.5f, -0.88f), new(0.3f, 0.4f, 0.1f)))
        .Build();

    /// <summary>From the hip at its origin down to a sole at -2.4.</summary>
    static Mesh Limb(string name, Color skin, Color frame) => new MeshBuilder(name)
        .Paint(frame).Tube(6, 0.15f, new(0, 0, 0), new(0, -0.9f, 0.6f), new(0, -1.7f, -0.2f), new(0, -2.25f, 0))
        .Paint(skin)
        .Hull(new(-0.22f, 0.1f, 0.1f), new(0.22f, 0.1f, 0.1f), new(-0.2f, -0.8f, 0.8f), new(0.2f, -0.8f, 0.8f),
            new(-0.24f, -0.2f, -0.25f), new(0.24f, -0.2f, -0.25f), new(0, -0.8f, 0.4f))
        .Hull(new(-0.16f, -0.9f, 0.7f), new(0.16f, -0.9f, 0.7f), new(-0.2f, -1.8f, 0), new(0.2f, -1.8f, 0), new(0, -1.7f, -0.4f),
            new(0, -0.9f, 0.3f))
        .Hull(new(-0.3f, -2.4f, -0.4f), new(0.3f, -2.4f, -0.4f), new(-0.3f, -2.4f, 0.6f), new(0.3f, -2.4f, 0.6f),
            new(-0.15f, -2.1f, -0.1f), new(0.15f, -2.1f, -0.1f), new(0, -2.15f, 0.3f))
        .Paint(Paints.Magenta, 1.7f).Tube(4, 0.05f, new(0, 0.08f, 0.15f), new(0, -0.84f, 0.88f), new(0, -1.8f, 0.05f), new(0, -2.14f, 0.34f))
        .Build();
}
