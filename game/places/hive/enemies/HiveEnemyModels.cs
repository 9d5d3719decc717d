/*
 * Builds the meshes of the hive's enemies, each in one chain of MeshBuilder calls that ends in
 * Build. The chains run once, as static fields, and none needs the result of another, so their
 * order in the class is free. Within a chain order matters: a Paint holds for the shapes after it
 * until the next Paint, so a shape moved past one changes its colour and glow. Mirror, Around and
 * Row repeat a small chain, so one leg or eye is written and the others follow from it. Where
 * parts move by themselves, as in the turret and the wasp, they are meshes of their own.
 */
namespace Shardwake;

/// <summary>Pale, as all is that never saw the sun: so they stand out from the walls. Their lights are red.</summary>
public static class HiveEnemyModels
{
    /// <summary>Their skin has some light of its own: amber from below would make them as red as the walls.</summary>
    const float Sheen = 0.28f;

    /// <summary>Clings to a wall and looks along +z.</summary>
    public static readonly Mesh Lurker = new MeshBuilder("Lurker")
        .Paint(HivePaints.Pale, Sheen).Loft(8, new(-0.9f, 0.5f, 0.5f), new(-0.4f, 1.2f, 1.1f), new(0.3f, 1, 0.9f), new(0.8f, 0.4f, 0.36f))
        .Paint(HivePaints.PaleShade, Sheen).Around(5, m => m.Horn(5, 0.14f, 0.02f, new(0, 0.4f, -0.5f), new(0, 1, -0.3f), new(0, 1.1f, -1.1f)))
        .Paint(Paints.Ivory).Around(6, m => m.Horn(4, 0.08f, 0, new(0, 0.24f, 0.7f), new(0, 0.36f, 1), new(0, 0.1f, 1.35f)))
        .Paint(Paints.Ember, 1.8f).Ball(new(0, 0, 0.74f), 0.2f).Mirror(m => m.Ball(new(0.42f, 0.2f, 0.36f), 0.12f, 0))
        .Build();

    /// <summary>Unfolds out of the air and throws itself: a seed with blades.</summary>
    public static readonly Mesh HiveAppearer = new MeshBuilder("HiveAppearer")
        .Paint(HivePaints.Pale, Sheen).Lathe(6, new(-0.7f, 0), new(-0.1f, 0.34f), new(0.8f, 0))
        .Around(5, m => m
            .Paint(HivePaints.Wing, Sheen)
            .Hull(new(0, 0.2f, 0.2f), new(0.04f, 0.25f, -0.2f), new(-0.04f, 0.25f, -0.2f), new(0, 0.8f, -0.5f), new(0, 0.5f, 0.1f))
            .Paint(Paints.Ember, 1.6f).Spike(new(0, 0.74f, -0.44f), new(0, 0.95f, -0.9f), 0.05f))
        .Paint(Paints.Ember, 1.4f).Around(5, m => m.At(default, l => l.Ball(new(0, 0.27f, 0.1f), 0.07f, 0), turn: new(0, 0, 36)))
        .Build();

    /// <summary>On the front of an egg that will hatch, unlike those around it.</summary>
    public static readonly Mesh HatchingSeam = new MeshBuilder("HatchingSeam")
        .Paint(Paints.Ember, 1.8f)
        .Horn(4, 0.07f, 0.05f, new(0.1f, 0.7f, 1.02f), new(-0.12f, 1.3f, 1.23f), new(0.14f, 1.9f, 1.25f), new(-0.1f, 2.5f, 1.12f), new(0.05f, 3.1f, 0.74f))
        .Turned(0, -50, 0).Build();

    /// <summary>One of a closing ring: a shield around a mouth.</summary>
    public static readonly Mesh RingAppearer = new MeshBuilder("RingAppearer")
        .Paint(HivePaints.Pale, Sheen).Loft(Outline.Diamond, new(-0.3f, 0.9f, 1.5f), new(0.1f, 1, 1.7f), new(0.3f, 0.5f, 1))
        .Paint(HivePaints.Bone).Mirror(m => m.Horn(5, 0.13f, 0, new(0, 0.6f, 0), new(0, 1.1f, 0.1f), new(0, 1.2f, 0.7f)), isUpright: true)
        .Paint(Paints.Ember, 1.8f).Loft(Outline.Diamond, new(0.25f, 0.2f, 0.7f), new(0.4f, 0.1f, 0.4f))
        .Build();

    /// <summary>Grows out of a wall along +y. Its mouth sits on top and spits along +z.</summary>
    public static readonly Mesh HiveTurretFoot = new MeshBuilder("HiveTurretFoot")
        .Paint(HivePaints.PaleShade, Sheen).AlongY(m => m.Lathe(8, new(-0.4f, 1), new(0, 0.74f), new(0.4f, 0.4f)))
        .Paint(HivePaints.Pale, Sheen).Horn(7, 0.36f, 0.34f, new(0, 0.3f, 0), new(0.1f, 0.8f, -0.12f), new(0, 1.2f, 0))
        .Paint(Paints.Ember, 1.3f).Ball(new(0.56f, 0.1f, 0.3f), 0.13f, 0).Ball(new(-0.56f, 0.15f, -0.2f), 0.16f, 0)
        .Build();

    /// <summary>
    /// Apart from the foot because MovHiveTurret turns its neck to the node while the rest stands
    /// on the wall; it opens along +z, the way LookAt points it. In a Lathe each pair is a place on
    /// the axis and a radius. The last pair steps back from 0.9 to 0.7 while the radius falls from
    /// 0.46 to 0.3, which folds the lip inwards and leaves a hollow. The ember cone sits in that
    /// hollow: it starts at 0.62, behind the inner edge and wider than it (0.34 against 0.3), so no
    /// gap shows, and ends at 0.8, short of the lip.
    /// </summary>
    public static readonly Mesh HiveTurretMouth = new MeshBuilder("HiveTurretMouth")
        .Paint(HivePaints.Pale, Sheen).Lathe(8, new(-0.5f, 0.2f), new(-0.3f, 0.42f), new(0.1f, 0.5f), new(0.5f, 0.4f), new(0.9f, 0.46f), new(0.7f, 0.3f))
        .Paint(Paints.Ember, 1.8f).Lathe(8, new(0.62f, 0.34f), new(0.8f, 0.12f))
        .Build();

    /// <summary>
    /// Chest and head only, looking along +z; MovTojuWasp flaps the wings and lets them sink alone,
    /// so they can't be part of this mesh. The two Lofts overlap between 0.7 and 0.8 to hide the
    /// joint: at 0.7 the chest has narrowed from 0.7 to 0.5, and the head starts there at 0.4,
    /// inside it. Keep that overlap when either is reshaped. Eyes, feelers and legs are written for
    /// +x and mirrored. The Row of legs stands inside the Mirror, so three become six, 0.4 apart,
    /// and the two amber lights become four.
    /// </summary>
    public static readonly Mesh WaspBody = new MeshBuilder("WaspBody")
        .Paint(HivePaints.Pale, Sheen)
        .Loft(8, new(-0.8f, 0.5f, 0.5f), new(-0.2f, 1.1f, 1.2f, 0.1f), new(0.5f, 0.7f, 0.8f, 0.1f), new(0.8f, 0.4f, 0.4f))
        .Loft(6, new(0.7f, 0.4f, 0.4f), new(1.1f, 0.8f, 0.7f), new(1.6f, 0.5f, 0.4f, -0.15f), new(1.9f, 0.1f, 0.1f, -0.35f))
        .Paint(Paints.Ember, 1.7f)
        .Mirror(m => m
            .Hull(new(0.3f, 0.2f, 1.05f), new(0.42f, 0.05f, 1.2f), new(0.28f, -0.05f, 1.5f), new(0.2f, 0.22f, 1.35f),
                new(0.44f, 0.12f, 1.3f)))
        .Paint(HivePaints.PaleShade, Sheen).Mirror(m => m.Horn(4, 0.06f, 0.01f, new(0.1f, 0.25f, 1.3f), new(0.2f, 0.8f, 1.6f), new(0.25f, 0.9f, 2.2f))
            .Row(3, new(0, 0, -0.4f), leg => leg
                .Horn(4, 0.08f, 0.02f, new(0.3f, -0.3f, 0.4f), new(0.7f, -0.8f, 0.6f), new(0.5f, -1.6f, 0.3f))))
        .Paint(Paints.Amber, 1.4f).Mirror(m => m.Row(2, new(0, 0, -0.4f), l => l.Ball(new(0.5f, 0.15f, 0.15f), 0.1f, 0)))
        .Build();

    /// <summary>Rooted at its origin, trailing backwards and up on the side of +x.</summary>
    public static readonly Mesh WaspWing = new MeshBuilder("WaspWing")
        .Paint(HivePaints.Wing, Sheen)
        .Hull(new(0, 0, 0.1f), new(0, 0.02f, -0.2f), new(0.9f, 1.3f, 0), new(1.5f, 2, -0.9f), new(1.1f, 1.3f, -1.4f),
            new(0.4f, 0.4f, -0.9f), new(0.9f, 1.26f, -0.5f))
        .Paint(HivePaints.Pale, Sheen).Horn(4, 0.07f, 0.02f, new(0, 0, 0.1f), new(0.9f, 1.3f, 0.02f), new(1.5f, 2, -0.9f))
        .Build();

    /// <summary>Hangs behind the body; slime is lobbed from its tip.</summary>
    public static readonly Mesh WaspAbdomen = new MeshBuilder("WaspAbdomen")
        .Paint(HivePaints.Pale, Sheen)
        .Loft(8, new(0.1f, 0.4f, 0.4f), new(-0.4f, 1, 1, -0.1f), new(-1.1f, 1.1f, 1.1f, -0.4f), new(-1.8f, 0.6f, 0.6f, -0.8f),
            new(-2.3f, 0, 0, -1.2f))
        .Paint(Paints.Amber, 1.5f).Loft(8, new(-0.62f, 1.07f, 1.07f, -0.19f), new(-0.74f, 1.09f, 1.09f, -0.24f))
        .Loft(8, new(-1.1f, 1.12f, 1.12f, -0.4f), new(-1.22f, 1.06f, 1.06f, -0.47f))
        .Loft(8, new(-1.5f, 0.87f, 0.87f, -0.62f), new(-1.6f, 0.8f, 0.8f, -0.69f))
        .Build();

    /// <summary>Hangs in the air around its own axis, y.</summary>
    public static readonly Mesh Bell = new MeshBuilder("Bell")
        .AlongY(m => m
            .Paint(HivePaints.Pale, Sheen).Lathe(10, new(-0.5f, 0.9f), new(-0.3f, 0.84f), new(0.3f, 0.6f), new(0.7f, 0.24f), new(0.8f, 0))
            .Paint(Paints.Amber, 1.5f).Lathe(10, new(-0.42f, 0.9f), new(-0.34f, 0.88f))
            .Around(5, w => w.Ball(new(0.66f, 0, 0.12f), 0.12f, 0))
            .Paint(HivePaints.PaleShade, Sheen).Around(8, t => t.Horn(4, 0.08f, 0.01f, new(0.6f, 0, -0.4f), new(0.72f, 0.1f, -1), new(0.5f, 0, -1.5f)))
            .Paint(Paints.Ember, 1.6f).Ball(new(0, 0, -0.6f), 0.3f))
        .Build();

    /// <summary>Swims in strokes, arms trailing.</summary>
    public static readonly Mesh Squid = new MeshBuilder("Squid")
        .Paint(HivePaints.Pale, Sheen).Lathe(8, new(-0.2f, 0.34f), new(0.1f, 0.62f), new(0.5f, 0.56f), new(0.9f, 0.26f), new(1, 0))
        .Paint(HivePaints.Wing, Sheen).Lathe(8, new(-0.16f, 0.5f), new(0.06f, 0.8f), new(0.14f, 0.6f))
        .Paint(HivePaints.PaleShade, Sheen)
        .Around(7, m => m.Horn(5, 0.1f, 0.02f, new(0, 0.24f, -0.1f), new(0, 0.5f, -0.6f), new(0, 0.3f, -1.2f), new(0, 0.46f, -1.8f)))
        .Paint(Paints.Ember, 1.7f).Around(4, m => m.At(default, e => e.Ball(new(0, 0.54f, 0.4f), 0.12f, 0), turn: new(0, 0, 45)))
        .Build();

    /// <summary>A shell of ribs over many legs.</summary>
    public static readonly Mesh Trilo = new MeshBuilder("Trilo")
        .Paint(HivePaints.PaleShade, Sheen).Loft(Outline.Wedge, new(-1.1f, 0.2f, 0.1f), new(0.2f, 1, 0.4f), new(0.9f, 0.6f, 0.3f))
        .Paint(HivePaints.Pale, Sheen)
        .Row(5, new(0, 0, -0.34f), m => m.Loft(Outline.Wedge, new(0.2f, 0.9f, 0.44f, 0.14f), new(0.5f, 1.1f, 0.6f, 0.16f)))
        .Paint(Paints.Ivory)
        .Mirror(m => m
            .Row(5, new(0, 0, -0.34f), l => l.Horn(4, 0.05f, 0, new(0.4f, -0.1f, 0.3f), new(0.7f, -0.3f, 0.2f), new(0.66f, -0.6f, 0)))
            .Horn(4, 0.07f, 0, new(0.3f, 0.1f, 0.8f), new(0.5f, 0.3f, 1.2f), new(0.3f, 0.2f, 1.7f)))
        .Paint(Paints.Ember, 1.7f).Mirror(m => m.Ball(new(0.3f, 0.22f, 0.72f), 0.11f, 0))
        .Build();

    /// <summary>Rises over the edge of the picture like a cobra.</summary>
    public static readonly Mesh Emerger = new MeshBuilder("Emerger")
        .Paint(HivePaints.Pale, Sheen).Horn(7, 0.3f, 0.2f, new(0, -1.4f, -0.5f), new(0, -0.7f, -0.7f), new(0, 0, -0.4f), new(0, 0.2f, 0.1f))
        .Paint(HivePaints.Wing, Sheen)
        .Mirror(m => m
            .Hull(new(0.15f, 0.3f, 0), new(0.15f, -0.8f, -0.6f), new(0.8f, 0, -0.3f), new(0.7f, -0.5f, -0.5f), new(0.1f, 0, -0.5f)))
        .Paint(HivePaints.PaleShade, Sheen).Loft(6, new(-0.3f, 0.5f, 0.5f, 0.25f), new(0.2f, 0.7f, 0.5f, 0.25f), new(0.9f, 0.1f, 0.1f, 0.1f))
        .Paint(Paints.Ember, 1.7f).Mirror(m => m.Ball(new(0.28f, 0.32f, 0.3f), 0.11f, 0))
        .Row(3, new(0, -0.32f, -0.13f), m => m.Box(new(0, -0.06f, -0.2f), new(0.2f, 0.1f, 0.1f)))
        .Build();
}
