/*
 * Builds the meshes of the rings and of their yard once, as shared static fields. A ring lies
 * around the z axis and is given by its outer radius, its width inwards and its depth, so the
 * frame of 6.8 and 0.8 leaves a hole of radius 6. The pieces that RingTemplates puts together
 * depend on this: the coil reaches 6.02 and so just touches the frame, and the nodes are placed at
 * RingTemplates.Radius less 0.2, which is 6 again. Change one of these sizes and the others must
 * follow. The parts of the yard are centred on their origin, and the two joints share one method.
 */
namespace Shardwake;

/// <summary>The space rings and the yard that was building more of them.</summary>
public static class RingModels
{
    /// <summary>Stands across the way of the fleet; its hole is seen from the side of z.</summary>
    public static readonly Mesh Ring = new MeshBuilder("Ring")
        .Paint(Paints.Fleet).Ring(24, 6.8f, 0.8f, 1.2f)
        .Paint(Paints.FleetLight).Ring(24, 6.9f, 0.3f, 0.8f)
        .Paint(Paints.FleetDark).Around(12, m => m.Box(new(6.75f, 0, 0), new(1, 1.5f, 1.7f), 0.16f))
        .Paint(Paints.Fleet).Around(12, m => m.Box(new(7.05f, 0, 0), new(0.6f, 0.9f, 1.4f), 0.1f).Greebles(5, 0.18f))
        .Paint(Paints.Lamp, 1.6f).Around(12, m => m
            .At(default, lamps => lamps.Box(new(6.4f, 0, -0.62f), new(0.14f, 1.1f, 0.06f)), turn: new(0, 0, 15)))
        .Build();

    /// <summary>The same from far off.</summary>
    public static readonly Mesh FarRing = new MeshBuilder("FarRing")
        .Paint(Paints.Fleet).Ring(24, 6.8f, 0.8f, 1.2f)
        .Paint(Paints.FleetDark).Around(12, m => m.Box(new(6.9f, 0, 0), new(1.1f, 1.5f, 1.7f)))
        .Paint(Paints.Lamp, 1.6f).Around(12, m => m
            .At(default, lamps => lamps.Box(new(6.4f, 0, -0.62f), new(0.14f, 1.1f, 0.06f)), turn: new(0, 0, 15)))
        .Build();

    /// <summary>Sits on the circle inside a ring.</summary>
    public static readonly Mesh Node = new MeshBuilder("RingNode")
        .Paint(Paints.FleetDark).Box(default, new(1.1f, 0.3f, 1.1f), 0.1f)
        .Paint(Paints.FleetLight).At(new(0, 0.12f, 0), m => m.Lathe(8, new(0, 0.42f), new(0.08f, 0.3f)), turn: new(-90, 0, 0))
        .Paint(Paints.Lamp, 1.8f).At(new(0, 0.18f, 0), m => m.Lathe(8, new(0, 0.2f), new(0.05f, 0.14f)), turn: new(-90, 0, 0))
        .Build();

    /// <summary>Lies inside the frame of a ring and shows how far it is charged.</summary>
    public static readonly Mesh Coil = new MeshBuilder("RingCoil")
        .Paint(Paints.Iron).Ring(48, 6.02f, 0.12f, 0.5f)
        .Build();

    /// <summary>Holds its core between two jaws, towards the middle of the ring.</summary>
    public static readonly Mesh Generator = new MeshBuilder("RingGenerator")
        .Paint(Paints.Iron).Box(new(0, -0.6f, 0), new(2.3f, 1.1f, 1.8f), 0.2f).Greebles(9, 0.3f)
        .Paint(Paints.Plate).Mirror(m => m.Box(new(0.95f, 0.3f, 0), new(0.42f, 1.9f, 1.5f), 0.14f).Box(new(0.72f, 1.2f, 0), new(0.6f, 0.32f, 1), 0.1f))
        .Paint(Paints.Carapace).Row(3, new(0, -0.34f, 0), m => m.Box(new(0, -0.3f, 0), new(2.6f, 0.16f, 1.9f), 0.05f))
        .Build();

    /// <summary>All that shines on a generator.</summary>
    public static readonly Mesh GeneratorCore = new MeshBuilder("RingGeneratorCore")
        .Paint(Paints.Carapace).Around(3, m => m.Box(default, new(0.16f, 1.16f, 1.16f), 0.06f))
        .Paint(Paints.Magenta, 1.7f).Lathe(10, new(-0.42f, 0.2f), new(-0.2f, 0.42f), new(0.2f, 0.42f), new(0.42f, 0.2f))
        .Mirror(m => m.Box(new(0.95f, -0.2f, -0.78f), new(0.12f, 1.3f, 0.06f)))
        .Build();

    /// <summary>A long dock of girders, open towards the camera.</summary>
    public static readonly Mesh Scaffold = new MeshBuilder("Scaffold")
        .Paint(Paints.Fleet)
        .Mirror(m => m.Girder(new(-41, 12.5f, 0), new(41, 12.5f, 0), 2.4f, 16), isUpright: true)
        .Mirror(m => m.Girder(new(-41, 12.5f, 6), new(41, 12.5f, 6), 1.4f, 20), isUpright: true)
        .Row(5, new(20, 0, 0), m => m.Girder(new(-40, -12, 3), new(-40, 12, 3), 1.6f, 8))
        .Paint(Paints.FleetDark)
        .Row(5, new(20, 0, 0), m => m
            .Mirror(b => b.Box(new(-40, 12.5f, 2.5f), new(4, 3.2f, 8.6f), 0.4f).Greebles(12, 0.6f), isUpright: true))
        .Paint(Paints.Hazard)
        .Row(9, new(10, 0, 0), m => m.Mirror(b => b.Box(new(-40, 11.1f, -1.3f), new(2.6f, 0.35f, 0.2f)), isUpright: true))
        .Paint(Paints.Lamp, 1.8f)
        .Row(10, new(8.4f, 0, 0), m => m.Mirror(b => b.Box(new(-38, 11, 0), new(1.2f, 0.16f, 0.3f)), isUpright: true))
        .Build();

    /// <summary>
    /// The outer ring spans 8.25 to 8.75, the inner one 7.65 to 7.9, and pairs of thin tubes bridge
    /// the gap. A pair comes every 15 degrees and spreads by about 7.5 to each side, so its ends
    /// meet those of its neighbours in a closed zigzag. The hazard marks are moved aside by 1.3,
    /// because at 0 every second one would vanish in one of the six blocks. Their z of -0.46 puts
    /// them on the front face at -0.45.
    /// </summary>
    public static readonly Mesh RoundFrame = new MeshBuilder("RoundFrame")
        .Paint(Paints.FleetDark).Ring(24, 8.75f, 0.5f, 0.9f)
        .Paint(Paints.Fleet).Ring(24, 7.9f, 0.25f, 0.5f)
        .Around(24, m => m.Tube(3, 0.09f, new(7.8f, 0, 0), new(8.3f, 1.1f, 0)).Tube(3, 0.09f, new(7.8f, 0, 0), new(8.3f, -1.1f, 0)))
        .Around(6, m => m.Box(new(8.4f, 0, 0), new(0.7f, 1.4f, 1.7f), 0.15f))
        .Paint(Paints.Hazard).Around(12, m => m.Box(new(8.4f, 1.3f, -0.46f), new(0.3f, 0.6f, 0.08f)))
        .Build();

    /// <summary>
    /// The two differ in height alone. Being centred, they reach 2.95 and 4.25 up and down from
    /// their origin.
    /// </summary>
    public static readonly Mesh
        LowJoint = Joint("LowJoint", arms: 4, height: 5.9f),
        HighJoint = Joint("HighJoint", arms: 4, height: 8.5f);

    /// <summary>
    /// Six frames stand every 10 from -25 to 25. The outermost reach to 25.8 and so cover the ends
    /// of the girder and the tube at 25.5. The five lamps start at -20, which puts each midway
    /// between two frames.
    /// </summary>
    public static readonly Mesh Beam = new MeshBuilder("Beam")
        .Paint(Paints.Fleet).Girder(new(-25.5f, 0, 0), new(25.5f, 0, 0), 4.6f, 10)
        .Paint(Paints.FleetDark).Row(6, new(10, 0, 0), m => m.Box(new(-25, 0, 0), new(1.6f, 7.4f, 9), 0.4f).Greebles(8, 0.5f))
        .Paint(Paints.FleetLight).Tube(8, 1.1f, new(-25.5f, 0, 0), new(25.5f, 0, 0))
        .Paint(Paints.Lamp, 1.8f).Row(5, new(10, 0, 0), m => m.Box(new(-20, 1.15f, -1), new(3, 0.14f, 0.14f)))
        .Build();

    /// <summary>
    /// Sizes along y are shares of the height: the caps have their middle at 0.42 and are 0.16
    /// thick, so they end at 0.5 and the joint is exactly as tall as asked. Around spreads the arms
    /// about z, and the turn by 90 degrees lays them flat, about y. An arm starts at 2, just inside
    /// the body's side at 2.1. The lamps at z -2.12 stand out a little from the front face at -2.1.
    /// </summary>
    static Mesh Joint(string name, int arms, float height) => new MeshBuilder(name)
        .Paint(Paints.Fleet).Box(default, new(4.2f, height * 0.62f, 4.2f), 0.5f).Greebles(34, 0.5f)
        .Paint(Paints.FleetLight).Mirror(m => m.Box(new(0, height * 0.42f, 0), new(5.2f, height * 0.16f, 5.2f), 0.3f), isUpright: true)
        .At(default, m => m.Around(arms, arm => arm
            .Paint(Paints.FleetLight).Box(new(2.9f, 0, 0), new(1.8f, 1.8f, 1.8f), 0.25f)
            .Paint(Paints.Hazard).Box(new(3.55f, 0, 0), new(0.35f, 2, 2), 0.1f)), turn: new(90, 0, 0))
        .Paint(Paints.Lamp, 1.8f).Row(3, new(1.1f, 0, 0), m => m.Box(new(-1.1f, height * 0.24f, -2.12f), new(0.7f, 0.13f, 0.08f)))
        .Build();
}
