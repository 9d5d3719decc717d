/*
 * Builds the meshes of the ice enemies in code, once, when the class is first used. Each is one
 * chain of MeshBuilder calls: a shape takes the last Paint before it, so moving a call can
 * recolour what follows. Mirror is given the parts at positive X and adds their counterparts on
 * the other side. Faces and guns look along +Z, so whatever places these models has to turn them
 * with that in mind. A mech comes in two meshes, body and leg, which Mech and Leg build in the
 * colours handed to them.
 */
namespace Shardwake;

/// <summary>Old machines of the buried station, and what swims above it.</summary>
public static class IceEnemyModels
{
    /// <summary>
    /// The body runs along Z from -0.9 at the neck to a thin snout at 1.6. Each of the four teeth
    /// on a side stands 0.26 further forward and 0.09 further in than the last, to follow the
    /// narrowing jaw: the first has its root at X 0.44, Z 0.4, the fourth at X 0.17, Z 1.18.
    /// </summary>
    public static readonly Mesh IceWormHead = new MeshBuilder("IceWormHead")
        .Paint(Paints.Frost).Loft(6, new(-0.9f, 1, 1), new(-0.2f, 1.5f, 1.4f), new(0.7f, 1, 0.8f, -0.1f), new(1.6f, 0.1f, 0.1f, -0.2f))
        .Paint(Paints.FrostDark)
        .Mirror(m => m.Hull(new(0.4f, 0.3f, 0.3f), new(0.6f, 0.5f, -0.6f), new(0.3f, 0.7f, -0.5f), new(0.9f, 1.3f, -1.6f)))
        .Spike(new(0, 0.6f, 0.1f), new(0, 1.5f, -0.9f), 0.22f)
        .Paint(Paints.White)
        .Mirror(m => m.Row(4, new(-0.09f, 0.01f, 0.26f), t => t.Spike(new(0.44f, -0.36f, 0.4f), new(0.4f, -0.74f, 0.5f), 0.08f)))
        .Paint(Paints.Ember, 1.8f)
        .Mirror(m => m.Hull(new(0.58f, 0.18f, 0.5f), new(0.72f, 0.2f, 0), new(0.6f, 0.34f, 0), new(0.74f, 0.08f, 0.1f)))
        .Build();

    /// <summary>
    /// Both ends have the radius 0.4, so that segments follow each other evenly. The magenta ring
    /// has to stand out a little or the body would swallow it: it begins at -0.62, behind the
    /// body's end at -0.6, and at -0.54 it is 0.46 wide where the body has 0.44.
    /// </summary>
    public static readonly Mesh IceWormSegment = new MeshBuilder("IceWormSegment")
        .Paint(Paints.Frost).Lathe(6, new(-0.6f, 0.4f), new(-0.3f, 0.6f), new(0.4f, 0.66f), new(0.6f, 0.4f))
        .Paint(Paints.FrostDark).Mirror(m => m.Spike(new(0.2f, 0.5f, 0.1f), new(0.5f, 1.15f, -0.5f), 0.14f))
        .Spike(new(0, 0.56f, 0), new(0, 1.3f, -0.5f), 0.16f)
        .Paint(Paints.Magenta, 1.5f).Lathe(6, new(-0.62f, 0.3f), new(-0.54f, 0.46f))
        .Build();

    /// <summary>Patrols a floor on two bent legs.</summary>
    public static readonly Mesh WalkerBot = new MeshBuilder("WalkerBot")
        .Paint(Paints.FrostDark)
        .Hull(new(-0.35f, 0.5f, -0.4f), new(0.35f, 0.5f, -0.4f), new(-0.4f, 0.9f, -0.5f), new(0.4f, 0.9f, -0.5f),
            new(-0.35f, 1.05f, 0.1f), new(0.35f, 1.05f, 0.1f), new(-0.25f, 0.55f, 0.6f), new(0.25f, 0.55f, 0.6f))
        .Greebles(8, 0.08f)
        .Mirror(m => m
            .Paint(Paints.Frost).Tube(5, 0.1f, new(0.42f, 0.62f, 0), new(0.5f, 0.3f, 0.35f), new(0.5f, -0.1f, -0.05f))
            .Box(new(0.5f, -0.14f, 0.1f), new(0.24f, 0.1f, 0.5f), 0.03f)
            .Paint(Paints.Iron).Tube(6, 0.06f, new(0.46f, 0.8f, -0.1f), new(0.46f, 0.78f, 0.75f)))
        .Paint(Paints.Ember, 1.9f).Box(new(0, 0.78f, 0.4f), new(0.44f, 0.08f, 0.14f))
        .Build();

    /// <summary>
    /// Both meshes have the hip at their origin, so a leg can swing about it without the body. The
    /// leg is the same left and right of X 0 and serves for either side, but must be shifted out by
    /// whoever places it. With the sole at -2.4, the hips stand 2.4 above the floor at size 1. The
    /// barrels end at X 1.2 and -1.2, Y 1.2, Z 1.7.
    /// </summary>
    public static readonly Mesh MechBody = Mech("MechBody", Paints.Frost, Paints.FrostDark), MechLeg = Leg("MechLeg", Paints.Frost,
        Paints.FrostDark);
    /// <summary>
    /// The colours are part of the mesh, so another colouring needs its own pair. The shapes come
    /// from the same two methods, and a change there alters both mechs. Iron is also the paint of
    /// the guns, so here frame and barrels match.
    /// </summary>
    public static readonly Mesh DarkMechBody = Mech("DarkMechBody", Paints.Violet, Paints.Iron), DarkMechLeg = Leg("DarkMechLeg",
        Paints.Violet, Paints.Iron);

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
            .Paint(Paints.Ember, 2).At(new(1.2f, 1.2f, 1.66f), g => g.Lathe(8, new(0, 0.13f), new(0.08f, 0.1f))))
        .Paint(Paints.Ember, 1.9f).Box(new(0, 1.4f, 1.04f), new(0.5f, 0.1f, 0.16f))
        .Paint(Paints.Magenta, 1.5f).Mirror(m => m.Box(new(0.4f, 1.5f, -0.88f), new(0.3f, 0.4f, 0.1f)))
        .Build();

    /// <summary>From the hip at its origin down to a sole at -2.4.</summary>
    static Mesh Leg(string name, Color skin, Color frame) => new MeshBuilder(name)
        .Paint(frame).Tube(6, 0.15f, new(0, 0, 0), new(0, -0.9f, 0.6f), new(0, -1.7f, -0.2f), new(0, -2.25f, 0))
        .Paint(skin)
        .Hull(new(-0.22f, 0.1f, 0.1f), new(0.22f, 0.1f, 0.1f), new(-0.2f, -0.8f, 0.8f), new(0.2f, -0.8f, 0.8f),
            new(-0.24f, -0.2f, -0.25f), new(0.24f, -0.2f, -0.25f), new(0, -0.8f, 0.4f))
        .Hull(new(-0.16f, -0.9f, 0.7f), new(0.16f, -0.9f, 0.7f), new(-0.2f, -1.8f, 0), new(0.2f, -1.8f, 0), new(0, -1.7f, -0.4f),
            new(0, -0.9f, 0.3f))
        .Hull(new(-0.3f, -2.4f, -0.4f), new(0.3f, -2.4f, -0.4f), new(-0.3f, -2.4f, 0.6f), new(0.3f, -2.4f, 0.6f),
            new(-0.15f, -2.1f, -0.1f), new(0.15f, -2.1f, -0.1f), new(0, -2.15f, 0.3f))
        .Build();
}
