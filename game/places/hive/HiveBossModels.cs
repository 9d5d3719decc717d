/*
 * Builds the parts of the hive's boss, and a maggot, as static meshes that are made together, at
 * the latest when the first is read. HiveArenaScenery reads several of them through functions,
 * which puts that work off until a recipe is run. The models look along z: the eye's pupil, the
 * ends of the arms and the maggot's jaws lie at its positive end. Parts that belong together are
 * separate meshes, so their sizes must be kept in step by hand, as with the eye and its lid.
 */
namespace Shardwake;

/// <summary>The wall that watches: a mouth, eyes on stalks of their own, arms that beat.</summary>
public static class HiveBossModels
{
    /// <summary>Four by six units around the throat; the jaws close over it.</summary>
    public static readonly Mesh Mouth = new MeshBuilder("HiveMouth")
        .Paint(Paints.Flesh).Lathe(14, new(-1.6f, 2.6f), new(0, 2.5f), new(0.9f, 2), new(0.6f, 1.5f), new(-0.8f, 1.1f))
        .Shaped(p => p * new Vector3(0.86f, 1.2f, 1))
        .Paint(Paints.Ember, 1.5f).Lathe(12, new(-0.9f, 1.1f), new(-0.6f, 0.7f), new(-0.5f, 0))
        .Paint(Paints.Ivory).Around(14, m => m.Horn(4, 0.2f, 0, new(0, 1.8f, 0.6f), new(0, 1.7f, 1.3f), new(0, 0.9f, 1.5f)))
        .Paint(Paints.FleshDark).Around(7, m => m.Horn(6, 0.34f, 0.08f, new(0, 2.3f, -0.6f), new(0.6f, 3.3f, 0), new(0, 3.9f, -0.9f)))
        .Build();

    /// <summary>The upper one; the lower is the same upside down.</summary>
    public static readonly Mesh Jaw = new MeshBuilder("HiveJaw")
        .Paint(Paints.Flesh)
        .Hull(new(-1.9f, 0, 0.4f), new(1.9f, 0, 0.4f), new(-1.5f, 2.4f, 0), new(1.5f, 2.4f, 0), new(0, 2.9f, 0.3f), new(-1, 0.1f, 1.7f),
            new(1, 0.1f, 1.7f), new(0, 1.4f, 1.9f))
        .Paint(Paints.Ivory)
        .Mirror(m => m.Row(3, new(0.5f, 0, -0.2f), t => t.Spike(new(0.25f, 0.2f, 1.5f), new(0.25f, -0.6f, 1.7f), 0.17f)))
        .Build();

    /// <summary>
    /// The ball has a radius of 1.45, and the iris and pupil stand out before it, as far as z 1.58.
    /// That must stay below the 1.75 of EyeLid, or the eye would show through its closed armour.
    /// The five horns run backwards as roots.
    /// </summary>
    public static readonly Mesh Eye = new MeshBuilder("HiveEye")
        .Paint(Paints.Ivory).Ball(default, 1.45f, 2)
        .Paint(Paints.Amber, 1.6f).Lathe(12, new(1.2f, 0.9f), new(1.46f, 0.62f), new(1.52f, 0.3f))
        .Paint(Paints.FleshDark).Lathe(8, new(1.48f, 0.34f), new(1.58f, 0.2f))
        .Around(5, m => m.Horn(5, 0.2f, 0.03f, new(0, 0.9f, -1), new(0, 1.3f, -1.7f), new(0.3f, 0.8f, -2.6f)))
        .Build();

    /// <summary>
    /// The socket narrows to 0.32 around a ball of 0.28, so no gap shows. The ball ends at z 0.38
    /// and the pupil at 0.4, just far enough out to be seen.
    /// </summary>
    public static readonly Mesh MicroEye = new MeshBuilder("HiveMicroEye")
        .Paint(Paints.Flesh).Lathe(8, new(-0.3f, 0.46f), new(0, 0.42f), new(0.1f, 0.32f))
        .Paint(Paints.Amber, 1.7f).Ball(new(0, 0, 0.1f), 0.28f, 1)
        .Paint(Paints.FleshDark).Lathe(6, new(0.34f, 0.1f), new(0.4f, 0.06f))
        .Build();

    /// <summary>Upper half of the armour over an eye.</summary>
    public static readonly Mesh EyeLid = new MeshBuilder("HiveEyeLid")
        .Paint(Paints.FleshDark).Ball(default, 1.75f, 2).Shaped(p => p with { Y = MathF.Max(p.Y, 0.03f) })
        .Paint(Paints.Ivory).Mirror(m => m.Horn(5, 0.2f, 0, new(0.7f, 1.3f, 0.6f), new(1.2f, 2.1f, 0.6f), new(1, 2.5f, 1.4f)))
        .Build();

    /// <summary>Nineteen units from the shoulder to a club of bone.</summary>
    public static readonly Mesh Arm = new MeshBuilder("HiveArm")
        .Paint(Paints.Flesh).Horn(9, 1.5f, 0.8f, new(0, 0, 0), new(0, 0.9f, 4), new(0, 1.2f, 8), new(0, 0.4f, 12), new(0, 0, 15))
        .Paint(Paints.FleshDark).Row(6, new(0, 0, 2.3f), m => m.At(new(0, 0.8f, 1.4f), r => r.Lathe(9, new(-0.3f, 1.5f), new(0.3f, 1.42f))))
        .Paint(Paints.Ivory).Rock(new(0, 0, 16.8f), 2, 6, bumps: 0.5f).Around(6, m => m.Spike(new(0, 1.4f, 16.8f), new(0, 3, 17.6f), 0.4f))
        .Paint(Paints.Amber, 1.4f).Mirror(m => m.Row(5, new(0, 0, 2.3f), l => l.Ball(new(1.3f, 0.9f, 2.5f), 0.26f, 0)))
        .Build();

    /// <summary>
    /// The claw begins at z 6.6 with a radius of 0.6, inside the flesh that ends at 7 with 0.4, so
    /// it covers the seam. Move both together. The tip is at 11.
    /// </summary>
    public static readonly Mesh PokeArm = new MeshBuilder("HivePokeArm")
        .Paint(Paints.Flesh).Horn(7, 0.8f, 0.4f, new(0, 0, 0), new(0, 0.8f, 3.4f), new(0, 0, 7))
        .Paint(Paints.Ivory).Horn(5, 0.6f, 0, new(0, 0, 6.6f), new(0, 0.3f, 8.6f), new(0, -0.3f, 11))
        .Paint(Paints.Amber, 1.4f)
        .Row(3, new(0, 0, 1.7f), m => m.At(new(0, 0.4f, 1.6f), r => r.Lathe(7, new(-0.1f, 0.84f), new(0.1f, 0.82f))))
        .Build();

    /// <summary>
    /// Four equal rings make the body. Each is 0.36 long but set only 0.34 behind the last, so they
    /// overlap by 0.02 and leave no gaps.
    /// </summary>
    public static readonly Mesh Maggot = new MeshBuilder("Maggot")
        .Paint(Paints.Membrane).Row(4, new(0, 0, -0.34f), m => m.Lathe(8, new(0.2f, 0.3f), new(0.4f, 0.4f), new(0.56f, 0.26f)))
        .Paint(Paints.Ember, 1.8f).Lathe(8, new(0.5f, 0.22f), new(0.66f, 0.1f))
        .Paint(Paints.Ivory).Mirror(m => m.Horn(4, 0.08f, 0, new(0.2f, 0, 0.5f), new(0.3f, 0, 0.8f), new(0.05f, 0, 1)))
        .Build();
}
