/*
 * Builds the meshes of a turret, two missile carriers and their missile, once each when the class
 * is initialised. Each field is one chain: Paint sets the colour of the shapes after it, Around,
 * Mirror and Row repeat a piece, and Build ends it. No field reads another, so their order is
 * free. Templates share the finished mesh, so scale and lamp colour are set on the object or its
 * renderer.
 */
namespace Shardwake;

public static partial class EnemyModels
{
    /// <summary>Stands on the ground or, turned over, hangs from a ceiling; the head turns above it.</summary>
    public static readonly Mesh TurretBase = new MeshBuilder("TurretBase")
        .AlongY(m => m
            .Paint(Paints.Carapace).Lathe(8, new(-0.3f, 0.75f), new(-0.12f, 0.72f), new(0.05f, 0.45f), new(0.18f, 0.4f))
            .Paint(Paints.Plate).Around(4, b => b.Box(new(0.62f, 0, -0.16f), new(0.34f, 0.3f, 0.28f), 0.05f))
            .Paint(Paints.Ember, 1.6f).Ring(8, 0.44f, 0.05f, 0.06f)
            .Paint(Paints.Magenta, 1.8f).At(new(0, 0, -0.16f), rim => rim.Ring(8, 0.78f, 0.05f, 0.05f)))
        .Build();

    /// <summary>
    /// Only the barrel at x 0.16 is written out; Mirror adds the one at -0.16. Both end at z 0.95,
    /// where the glowing balls mark the muzzles.
    /// </summary>
    public static readonly Mesh TurretHead = new MeshBuilder("TurretHead")
        .Paint(Paints.Plate).Loft(8, new(-0.42f, 0.3f, 0.25f), new(-0.2f, 0.66f, 0.5f), new(0.2f, 0.6f, 0.46f), new(0.42f, 0.3f, 0.2f))
        .Paint(Paints.Carapace)
        .Loft(Outline.Diamond, new(-0.45f, 0.2f, 0.1f, 0.24f), new(-0.1f, 0.4f, 0.2f, 0.24f), new(0.4f, 0.1f, 0, 0.14f))
        .Mirror(m => m.Paint(Paints.Iron).Tube(6, 0.07f, new(0.16f, -0.05f, 0.2f), new(0.16f, -0.05f, 0.95f))
            .Paint(Paints.Ember, 2).Ball(new(0.16f, -0.05f, 0.95f), 0.06f, 0))
        .Paint(Paints.Magenta, 2).Box(new(0, 0.07f, 0.33f), new(0.42f, 0.06f, 0.12f))
        .Tube(4, 0.03f, new(0, 0.3f, -0.46f), new(0, 0.36f, -0.1f), new(0, 0.17f, 0.42f))
        .Build();

    /// <summary>Bobs beside the way with a missile at each corner.</summary>
    public static readonly Mesh MissileFloater = new MeshBuilder("MissileFloater")
        .Paint(Paints.Plate).Lathe(8, new(-0.45f, 0.1f), new(-0.3f, 0.3f), new(0.2f, 0.34f), new(0.42f, 0.15f))
        .Around(4, m => m.At(default, arm => arm
            .Paint(Paints.Iron).Tube(4, 0.05f, new(0, 0.2f, -0.1f), new(0, 0.62f, -0.1f))
            .Paint(Paints.Carapace).Box(new(0, 0.68f, -0.1f), new(0.24f, 0.24f, 0.5f), 0.05f)
            .Paint(Paints.Bone).At(new(0, 0.68f, 0.1f), r => r.Lathe(6, new(-0.1f, 0.08f), new(0.25f, 0.08f), new(0.42f, 0)))
            .Paint(Paints.Ember, 1.8f)
            .At(new(0, 0.68f, -0.38f), r => r.Lathe(6, new(-0.06f, 0.03f), new(0.04f, 0.08f))), turn: new(0, 0, 45)))
        .Paint(Paints.Magenta, 2).Ball(new(0, 0, 0.3f), 0.17f).Ring(8, 0.36f, 0.04f, 0.05f)
        .Build();

    /// <summary>
    /// It runs from z -0.38 at the flame to 0.36 at the nose. EnemyShotLooks.Missile scales it by
    /// 1.5 and BladeShipMissile by 2, and each puts a trail or exhaust just behind the tail, so a
    /// new length here means moving those too.
    /// </summary>
    public static readonly Mesh Missile = new MeshBuilder("EnemyMissile")
        .Paint(Paints.Bone).Lathe(6, new(-0.3f, 0.07f), new(0.15f, 0.08f), new(0.36f, 0))
        .Paint(Paints.Carapace)
        .Around(4, m => m.Hull(new(0, 0.05f, -0.1f), new(0.015f, 0.05f, -0.3f), new(-0.015f, 0.05f, -0.3f), new(0, 0.2f, -0.36f)))
        .Paint(Paints.Ember, 2.5f).Lathe(6, new(-0.38f, 0), new(-0.3f, 0.05f)).Ring(6, 0.09f, 0.03f, 0.04f)
        .Build();

    /// <summary>Two clamps along its way, and between them what makes it worth shooting.</summary>
    public static readonly Mesh ItemContainer = new MeshBuilder("ItemContainer")
        .Paint(Paints.FleetLight)
        .At(new(0, 0, 0.78f), ContainerCap).At(new(0, 0, -0.78f), ContainerCap, turn: new(0, 180, 0))
        .Paint(Paints.White)
        .Around(4, m => m.Row(2, new(0, 0, 1.5f), claw => claw.Box(new(0, 0.42f, -0.75f), new(0.14f, 0.14f, 0.34f), 0.03f)))
        .Build();

    /// <summary>Take the colour of what is between the clamps.</summary>
    public static readonly Mesh ItemContainerLamps = new MeshBuilder("ItemContainerLamps")
        .Paint(Color.White, 1.5f)
        .Row(2, new(0, 0, 1.44f), m => m.At(new(0, 0, -0.72f), r => r.Ring(8, 0.45f, 0.05f, 0.08f)))
        .Build();

    /// <summary>
    /// Each pair is a place along z and a radius. Set at z 0.78, the cap reaches from 0.64 to 1.02;
    /// the other one is turned by 180 degrees, so both narrow ends point outward and 1.28 stays
    /// free between them.
    /// </summary>
    static void ContainerCap(MeshBuilder m) => m.Lathe(8, new(-0.14f, 0.34f), new(0, 0.44f), new(0.1f, 0.36f), new(0.24f, 0.12f));
}
