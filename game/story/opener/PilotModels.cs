/*
 * Builds the meshes of the jointed pilot once, as shared static data. OpnPilotRun hangs them from
 * its joints and turns those, so a mesh must keep its joint at the origin and its limb pointing
 * down -y. Shin and forearm start from the same Limb shape as the others and add a foot or a hand
 * at the far end.
 */
namespace Shardwake;

/// <summary>The pilot in parts, each hanging from its joint at the origin. Units are metres; he looks along +x.</summary>
public static class PilotModels
{
    public static readonly Mesh
        Trunk = new MeshBuilder("Trunk")
            .Paint(Paints.White).Horn(8, 0.15f, 0.2f, new(0, 0, 0), new(0.02f, 0.28f, 0), new(0.03f, 0.5f, 0))
            .Mirror(m => m.Ball(new(0, 0.5f, 0), 0.09f, 1))
            .Paint(Paints.Orange).Box(new(0, 0.02f, 0), new(0.3f, 0.07f, 0.32f), 0.03f).Box(new(0.17f, 0.36f, 0), new(0.05f, 0.12f, 0.2f), 0.02f)
            .Paint(Paints.Slate).Box(new(-0.2f, 0.32f, 0), new(0.16f, 0.4f, 0.28f), 0.04f)
            .Paint(Paints.PlayerFire, 1.4f).Box(new(-0.285f, 0.4f, 0), new(0.01f, 0.04f, 0.16f))
            .Build(),
        Head = new MeshBuilder("Helmet")
            .Paint(Paints.White).Ball(new(0, 0.16f, 0), 0.17f, 2)
            .Paint(Paints.Glass).Ball(new(0.05f, 0.16f, 0), 0.145f, 2)
            .Paint(Paints.Orange).Box(new(0, 0.32f, 0), new(0.2f, 0.03f, 0.05f), 0.01f)
            .Build(),
        Thigh = Limb("Thigh", 0.11f, 0.085f, 0.44f),
        Shin = new MeshBuilder("Shin").Model(Limb("Shin", 0.085f, 0.06f, 0.42f))
            .Paint(Paints.Slate).Box(new(0.06f, -0.46f, 0), new(0.28f, 0.1f, 0.12f), 0.03f).Build(),
        UpperArm = Limb("UpperArm", 0.075f, 0.06f, 0.3f),
        Forearm = new MeshBuilder("Forearm").Model(Limb("Forearm", 0.06f, 0.05f, 0.27f))
            .Paint(Paints.Slate).Ball(new(0, -0.32f, 0), 0.07f, 1).Build();

    /// <summary>
    /// The ball at the lower end is 15 percent wider than the tapered end it sits on, 0.069 against
    /// 0.06 for the shin, so it covers the joint when the limb bends.
    /// </summary>
    static Mesh Limb(string name, float from, float to, float length) => new MeshBuilder(name)
        .Paint(Paints.White).Horn(7, from, to, default, new(0, -length, 0))
        .Paint(Paints.Orange).Ball(new(0, -length, 0), to * 1.15f, 1)
        .Build();
}
