/*
 * Holds the meshes of the works' enemies, each built once when the class is first used and then
 * shared by whoever draws it. A chain reads from top to bottom: Paint sets the colour for the
 * shapes after it until the next Paint, so moving a line can recolour what follows. Mirror and
 * Around repeat the shapes inside them, and only one side or one piece is written out. LavaEnemies
 * pairs these meshes with colliders of its own, so a change of size here needs a look at the
 * collider there.
 */
namespace Shardwake;

/// <summary>The enemies of the works: made of slag and scrap, hot inside.</summary>
public static class FactoryEnemyModels
{
    /// <summary>
    /// The nose points to +z: the skull runs from -0.9 to 1.3, and the spikes lean back towards -z.
    /// The second loft is the jaw, set lower by the last number of each section, and the magenta
    /// one between the two lights up the mouth. One ball under Mirror makes both eyes, at x 0.48
    /// and -0.48. The head is drawn at this size, with a sphere of radius 1 as its collider.
    /// </summary>
    public static readonly Mesh SnakeHead = new MeshBuilder("SnakeHead")
        .Paint(Paints.SteelDark).Loft(6, new(-0.9f, 0.8f, 0.8f), new(-0.2f, 1.3f, 1.1f), new(0.6f, 1, 0.7f, 0.1f), new(1.3f, 0.3f, 0.2f, 0.1f))
        .Loft(6, new(-0.1f, 0.9f, 0.3f, -0.45f), new(0.9f, 0.6f, 0.2f, -0.6f), new(1.2f, 0.2f, 0.1f, -0.6f))
        .Paint(Paints.Magenta, 1.8f).Loft(6, new(-0.1f, 0.8f, 0.3f, -0.25f), new(0.9f, 0.5f, 0.2f, -0.3f))
        .Paint(Paints.RustLight).Around(7, m => m.Spike(new(0, 0.45f, -0.4f), new(0, 1, -1.2f), 0.13f))
        .Paint(Paints.Ember, 1.9f).Mirror(m => m.Ball(new(0.48f, 0.3f, 0.4f), 0.13f, 0))
        .Build();

    /// <summary>
    /// A glowing ball of radius 0.36 with four plates set round it, 90 degrees apart. The plates
    /// begin about 0.3 from the axis, so they sit in the ball without a gap, and their tips reach
    /// 0.6. LavaEnemies gives it a sphere of 0.45, between the two, and scales each segment down
    /// along the tail. The mesh is drawn once for each of the 25 segments, so detail added here
    /// counts many times.
    /// </summary>
    public static readonly Mesh SnakeSegment = new MeshBuilder("SnakeSegment")
        .Paint(Paints.Magenta, 1.7f).Ball(default, 0.36f)
        .Paint(Paints.SteelDark)
        .Around(4, m => m
            .Hull(new(0.26f, 0.32f, -0.3f), new(-0.26f, 0.32f, -0.3f), new(0.28f, 0.36f, 0.2f), new(-0.28f, 0.36f, 0.2f),
                new(0, 0.6f, -0.1f), new(0, 0.3f, 0.4f)))
        .Build();

    /// <summary>Its flame leaves below.</summary>
    public static readonly Mesh PathBlocker = new MeshBuilder("PathBlocker")
        .AlongY(m => m
            .Paint(Paints.SteelDark).Lathe(8, new(-0.3f, 0.5f), new(0, 0.95f), new(0.3f, 0.9f), new(0.6f, 0.4f)).Greebles(16, 0.12f)
            .Paint(Paints.RustLight).Lathe(8, new(-0.7f, 0.34f), new(-0.6f, 0.42f), new(-0.2f, 0.4f))
            .Around(4, f => f.Box(new(0.95f, 0, 0.1f), new(0.5f, 0.3f, 0.7f), 0.06f))
            .Paint(Paints.Magenta, 1.9f).Lathe(8, new(-0.76f, 0.2f), new(-0.66f, 0.3f))
            .Around(8, l => l
                .At(default, w => w.Box(new(0.93f, 0, 0.14f), new(0.04f, 0.3f, 0.08f)), turn: new(0, 0, 22.5f))))
        .Paint(Paints.Ember, 1.9f).Ball(new(0, 0.12f, 0.9f), 0.16f)
        .Build();

    /// <summary>A freight carrier with wings too short for what it weighs.</summary>
    public static readonly Mesh Crasher = new MeshBuilder("Crasher")
        .Paint(Paints.RustLight)
        .Loft(Outline.Wedge, new(-1.5f, 0.8f, 0.7f), new(-0.9f, 1.3f, 1.1f), new(0.7f, 1.2f, 1), new(1.5f, 0.5f, 0.4f, -0.15f))
        .Greebles(34, 0.16f)
        .Mirror(m => m
            .Paint(Paints.Steel)
            .Hull(new(0.4f, 0.1f, 0.6f), new(0.4f, 0.1f, -0.8f), new(0.4f, -0.1f, -0.1f), new(1.6f, 0.5f, -0.5f), new(1.6f, 0.45f, -1))
            .At(new(1.6f, 0.45f, -0.6f), e => e
                .Lathe(8, new(-0.7f, 0.24f), new(0.4f, 0.32f), new(0.6f, 0.2f))
                .Paint(Paints.Amber, 1.8f).Lathe(8, new(-0.78f, 0.1f), new(-0.68f, 0.18f)))
            .Paint(Paints.Steel)
            .Hull(new(0.2f, 0.4f, -0.8f), new(0.3f, 0.4f, -1.4f), new(0.25f, 0.3f, -1.4f), new(0.6f, 1.3f, -1.8f),
                new(0.55f, 1.25f, -1.4f)))
        .Paint(Paints.Ember, 1.8f).Box(new(0, 0, 1.36f), new(0.5f, 0.08f, 0.2f))
        .Build();

    /// <summary>Hangs from ceilings; the legs are parts of their own.</summary>
    public static readonly Mesh SpiderBody = new MeshBuilder("SpiderBody")
        .Paint(Paints.Steel)
        .Loft(8, new(-1.1f, 0.3f, 0.3f, 0.3f), new(-0.6f, 1.1f, 0.9f, 0.3f), new(-0.1f, 0.6f, 0.5f, 0.1f), new(0.4f, 0.8f, 0.5f),
            new(0.8f, 0.3f, 0.2f, -0.1f))
        .Paint(Paints.Magenta, 1.7f).Loft(8, new(-0.8f, 0.8f, 0.7f, 0.32f), new(-0.72f, 0.98f, 0.82f, 0.32f))
        .Paint(Paints.Ember, 1.9f).Mirror(m => m.Ball(new(0.18f, 0.12f, 0.62f), 0.08f, 0).Ball(new(0.3f, 0.16f, 0.46f), 0.06f, 0))
        .Paint(Paints.RustLight).Mirror(m => m.Horn(4, 0.07f, 0, new(0.14f, -0.08f, 0.7f), new(0.2f, -0.2f, 1), new(0.08f, -0.4f, 1.1f)))
        .Build();

    /// <summary>From the body at its origin out to +x and down.</summary>
    public static readonly Mesh SpiderLeg = new MeshBuilder("SpiderLeg")
        .Paint(Paints.RustLight).Horn(5, 0.09f, 0.02f, new(0, 0, 0), new(0.6f, 0.6f, 0), new(1.1f, 0.1f, 0), new(1.3f, -0.8f, 0))
        .Paint(Paints.Steel).Ball(new(0.6f, 0.6f, 0), 0.12f, 0).Ball(new(1.1f, 0.1f, 0), 0.1f, 0)
        .Paint(Paints.Magenta, 1.7f).Tube(4, 0.03f, new(1.14f, 0.1f, 0), new(1.33f, -0.72f, 0))
        .Build();
}
