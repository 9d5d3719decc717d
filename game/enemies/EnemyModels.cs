namespace Shardwake;

/// <summary>The Weave's ships. They look along +z and are seen from the side, so each outline lies across y and z.</summary>
public static partial class EnemyModels
{
    /// <summary>The common one: a seed between three claws.</summary>
    public static readonly Mesh Gradship = new MeshBuilder("Gradship")
        .Paint(Paints.Plate).Loft(6, new(-0.6f, 0.1f, 0.08f), new(-0.42f, 0.36f, 0.28f), new(-0.05f, 0.4f, 0.32f), new(0.7f, 0, 0, -0.03f))
        .Paint(Paints.Carapace)
        .Loft(Outline.Diamond, new(-0.5f, 0.12f, 0.1f, 0.14f), new(-0.15f, 0.2f, 0.14f, 0.16f), new(0.35f, 0, 0, 0.06f))
        .Around(3, m => m
            .Paint(Paints.Carapace)
            .Horn(5, 0.05f, 0.035f, new(0, 0.1f, -0.4f), new(0, 0.34f, -0.3f), new(0, 0.45f, 0), new(0, 0.44f, 0.28f))
            .Paint(Paints.Magenta, 1.8f).Spike(new(0, 0.44f, 0.26f), new(0, 0.38f, 0.66f), 0.035f))
        .Paint(Paints.Ember, 2).Lathe(6, new(-0.66f, 0), new(-0.58f, 0.05f)).Mirror(Eye(0.13f, 0.02f, 0.25f, 0.07f))
        .Sized(1.35f).Build();

    /// <summary>Brakes and fires in bursts: a broad hammer with a cannon under its chin.</summary>
    public static readonly Mesh GradshipBig = new MeshBuilder("GradshipBig")
        .Paint(Paints.Plate)
        .Loft(8, new(-1.1f, 0.3f, 0.25f), new(-0.8f, 0.8f, 0.62f), new(0.1f, 0.9f, 0.7f), new(0.75f, 0.55f, 0.36f), new(1.05f, 0.2f, 0.12f))
        .Greebles(26, 0.11f)
        .Paint(Paints.Carapace).Loft(Outline.Diamond, new(-1, 0.2f, 0.2f, 0.3f), new(-0.3f, 0.45f, 0.35f, 0.36f), new(0.9f, 0, 0, 0.1f))
        .Around(4, m => m.At(default, claw => claw
            .Paint(Paints.Carapace)
            .Horn(6, 0.12f, 0.08f, new(0, 0.25f, -0.8f), new(0, 0.7f, -0.75f), new(0, 0.92f, -0.25f), new(0, 0.88f, 0.35f))
            .Paint(Paints.Bone).Ball(new(0, 0.9f, -0.25f), 0.16f, 0)
            .Paint(Paints.Magenta, 1.8f).Spike(new(0, 0.88f, 0.3f), new(0, 0.7f, 1.1f), 0.07f), turn: new(0, 0, 45)))
        .Paint(Paints.Iron).Tube(6, 0.11f, new(0, -0.32f, -0.2f), new(0, -0.32f, 1.15f))
        .Paint(Paints.Ember, 2.2f).Ball(new(0, -0.32f, 1.15f), 0.09f, 0).Mirror(Eye(0.3f, 0.05f, 0.55f, 0.14f))
        .Lathe(8, new(-1.2f, 0), new(-1.08f, 0.13f))
        .Sized(1.3f).Build();

    /// <summary>Comes to the aid of the great ones: an eye in an open ring.</summary>
    public static readonly Mesh GradshipSupport = new MeshBuilder("GradshipSupport")
        .AlongX(ring => ring
            .Paint(Paints.Carapace).Ring(16, 0.78f, 0.14f, 0.3f)
            .Paint(Paints.Plate).Around(8, m => m.Box(new(0.76f, 0, 0), new(0.2f, 0.2f, 0.36f), 0.04f))
            .Paint(Paints.Magenta, 1.8f)
            .Around(8, m => m
                .At(default, l => l.Box(new(0.64f, 0, 0), new(0.03f, 0.16f, 0.12f)), turn: new(0, 0, 22.5f))))
        .Paint(Paints.Plate).Ball(default, 0.3f)
        .Paint(Paints.Iron).Mirror(m => m.Tube(5, 0.05f, new(0, 0.2f, 0), new(0, 0.7f, 0)), isUpright: true)
        .Tube(6, 0.08f, new(0, 0, 0.2f), new(0, 0, 0.95f))
        .Paint(Paints.Ember, 2.4f).Ball(new(0, 0, 0.27f), 0.13f).Mirror(Eye(0.28f, 0, 0.02f, 0.1f))
        .Sized(1.25f).Build();

    /// <summary>Flies in chains along a curve: a swept crescent.</summary>
    public static readonly Mesh SplineGradship = new MeshBuilder("SplineGradship")
        .Paint(Paints.Plate).Loft(6, new(-0.3f, 0.1f, 0.1f), new(0, 0.32f, 0.28f), new(0.55f, 0, 0))
        .Mirror(m => m
            .Paint(Paints.Carapace)
            .Hull(new(0.06f, 0.05f, 0.3f), new(-0.06f, 0.05f, 0.3f), new(0.05f, 0.05f, -0.1f), new(-0.05f, 0.05f, -0.1f),
                new(0, 0.48f, -0.08f), new(0, 0.42f, -0.36f))
            .Hull(new(0.02f, 0.38f, -0.06f), new(-0.02f, 0.38f, -0.06f), new(0, 0.42f, -0.36f), new(0, 0.5f, -0.06f), new(0, 0.56f, -0.85f))
            .Paint(Paints.Magenta, 1.8f).Tube(4, 0.022f, new(0, 0.12f, 0.26f), new(0, 0.5f, -0.05f), new(0, 0.57f, -0.8f)), isUpright: true)
        .Paint(Paints.Ember, 2.2f).Mirror(Eye(0.1f, 0, 0.18f, 0.07f)).Lathe(6, new(-0.36f, 0), new(-0.28f, 0.05f))
        .Sized(1.35f).Build();

    /// <summary>Sways up and down: a tall kite with a long tail.</summary>
    public static readonly Mesh SineFlyer = new MeshBuilder("SineFlyer")
        .Paint(Paints.Plate)
        .Hull(new(0, 0, 0.5f), new(0.16f, 0, 0.1f), new(-0.16f, 0, 0.1f), new(0, 0.55f, -0.1f), new(0, -0.55f, -0.1f), new(0, 0, -0.3f))
        .Mirror(m => m.Paint(Paints.Carapace).Spike(new(0, 0.45f, -0.08f), new(0, 0.72f, -0.5f), 0.06f)
            .Paint(Paints.Magenta, 1.8f).Tube(4, 0.02f, new(0, 0.05f, 0.48f), new(0, 0.57f, -0.1f)), isUpright: true)
        .Paint(Paints.Carapace).Row(4, new(0, 0, -0.17f), m => m.Box(new(0, 0, -0.34f), new(0.13f, 0.13f, 0.12f), 0.03f))
        .Paint(Paints.Ember, 2.2f).Spike(new(0, 0, -0.92f), new(0, 0, -1.15f), 0.05f).Mirror(m => m.Ball(new(0.12f, 0, 0.14f), 0.09f, 0))
        .Sized(1.25f).Build();

    /// <summary>Out of the depth and gone: a needle with four long fins.</summary>
    public static readonly Mesh StormChaser = new MeshBuilder("StormChaser")
        .Paint(Paints.Plate).Loft(6, new(-0.8f, 0.22f, 0.22f), new(-0.4f, 0.3f, 0.26f), new(0.3f, 0.16f, 0.14f), new(1.2f, 0, 0))
        .Around(4, m => m.At(default, fin => fin
            .Paint(Paints.Carapace)
            .Hull(new(0.03f, 0.08f, 0), new(-0.03f, 0.08f, 0), new(0.03f, 0.08f, -0.6f), new(-0.03f, 0.08f, -0.6f),
                new(0, 0.62f, -0.95f), new(0, 0.58f, -0.7f))
            .Paint(Paints.Magenta, 1.8f).Spike(new(0, 0.58f, -0.74f), new(0, 0.64f, -1.25f), 0.03f), turn: new(0, 0, 45)))
        .Paint(Paints.Ember, 2.5f).Lathe(6, new(-0.95f, 0), new(-0.78f, 0.08f)).Mirror(Eye(0.1f, 0.02f, 0.1f, 0.06f))
        .Sized(1.15f).Build();

    /// <summary>Dives into the ship: all warhead.</summary>
    public static readonly Mesh Kamikaze = new MeshBuilder("Kamikaze")
        .Paint(Paints.Ember, 1.6f).Lathe(6, new(0.1f, 0.26f), new(0.3f, 0.2f), new(0.62f, 0))
        .Paint(Paints.Carapace).Lathe(6, new(-0.6f, 0.08f), new(-0.3f, 0.16f), new(0.1f, 0.3f), new(0.18f, 0.2f))
        .Paint(Paints.Plate)
        .Around(6, m => m
            .Hull(new(0, 0.16f, -0.3f), new(0.05f, 0.24f, 0), new(-0.05f, 0.24f, 0), new(0, 0.4f, 0.05f), new(0, 0.22f, 0.48f)))
        .Around(3, m => m.Hull(new(0, 0.05f, -0.3f), new(0.02f, 0.05f, -0.6f), new(-0.02f, 0.05f, -0.6f), new(0, 0.36f, -0.8f)))
        .Sized(1.3f).Build();

    /// <summary>Wakes, spins and chases: three hooked blades around an eye.</summary>
    public static readonly Mesh Follower = new MeshBuilder("Follower")
        .Around(3, m => m
            .Paint(Paints.Carapace)
            .Extrude(0.12f, new(0.15f, -0.2f), new(0.6f, -0.16f), new(0.82f, 0.16f), new(0.7f, 0.58f), new(0.62f, 0.2f),
                new(0.42f, 0.08f), new(0.15f, 0.2f))
            .Paint(Paints.Magenta, 1.8f)
            .Extrude(0.05f, new(0.62f, -0.16f), new(0.86f, 0.16f), new(0.71f, 0.64f), new(0.8f, 0.16f), new(0.6f, -0.12f)))
        .Paint(Paints.Plate).Lathe(9, new(-0.17f, 0.2f), new(-0.1f, 0.3f), new(0.1f, 0.3f), new(0.17f, 0.2f))
        .Paint(Paints.Ember, 2.4f).Ball(default, 0.22f)
        .Turned(0, 90, 0).Sized(1.15f).Build();

    /// <summary>A lamp on the flank, on the side of x; mirror it.</summary>
    static Action<MeshBuilder> Eye(float x, float y, float z, float size) =>
        m => m
            .Hull(new(x, y, z + size * 1.6f), new(x, y + size / 2, z), new(x, y - size / 2, z), new(x, y, z - size),
                new(x + size / 2, y, z));
}
