/*
 * Builds the meshes of mines, rocks, a gate and other hazards, once each, when the static fields
 * are filled. Each is a chain on a MeshBuilder: Paint sets the look of the shapes that follow it,
 * calls such as Around, Mirror and At place what their lambda draws, and Build ends the chain.
 * Mine, Boulder and Shell hold the shapes used more than once. No field here reads another, so
 * their order is free.
 */
namespace Shardwake;

public static partial class EnemyModels
{
    /// <summary>
    /// Both have the same shape and differ only in glow, so changing one for the other leaves the
    /// outline as it is.
    /// </summary>
    public static readonly Mesh SpaceMine = Mine("SpaceMine", glow: 0.6f), SpaceMineArmed = Mine("SpaceMineArmed", glow: 2.4f);

    /// <summary>Rolls along floors and ceilings; a burning seam shows how it turns.</summary>
    public static readonly Mesh RollMine = new MeshBuilder("RollMine")
        .At(default, m => m
            .Mirror(half => half
                .Paint(Paints.Plate)
                .At(new(0.08f, 0, 0), h => h
                    .Lathe(10, new(0, 0.5f), new(0.12f, 0.5f), new(0.36f, 0.32f), new(0.44f, 0.1f)), turn: new(0, 90, 0)))
            .Paint(Paints.Ember, 1.8f).AlongX(seam => seam.Lathe(10, new(-0.1f, 0.44f), new(0.1f, 0.44f))))
        .Mirror(side => side.At(new(0.56f, 0, 0), hub => hub
            .Paint(Paints.Carapace).Around(5, m => m.Spike(new(0, 0.44f, -0.4f), new(0, 0.64f, -0.46f), 0.08f))
            .Paint(Paints.Ember, 1.8f)
            .Around(5, m => m
                .Hull(new(0, 0.08f, 0), new(0.05f, 0.34f, -0.12f), new(-0.05f, 0.34f, -0.12f), new(0, 0.3f, -0.02f))), turn: new(0, 90, 0)))
        .Build();

    /// <summary>Slow and untouchable: raw light held by torn plates.</summary>
    public static readonly Mesh PlasmaSphere = new MeshBuilder("PlasmaSphere")
        .Paint(Paints.Magenta, 2.4f).Ball(default, 0.46f)
        .Paint(Paints.Carapace).Around(4, Shell).At(default, back => back.Around(4, Shell), turn: new(0, 180, 45))
        .Build();

    /// <summary>
    /// The rings, at 0.49, lie just outside the ball of 0.46; made smaller than the ball, they
    /// would sink into it.
    /// </summary>
    public static readonly Mesh HoverBall = new MeshBuilder("HoverBall")
        .Paint(Paints.ChitinDark).Ball(default, 0.46f)
        .Paint(Paints.Ivory)
        .Around(3, m => m
            .Mirror(p => p.Hull(new(0, 0.4f, -0.25f), new(0.2f, 0.46f, 0), new(-0.2f, 0.46f, 0), new(0, 0.4f, 0.25f), new(0, 0.64f, 0))))
        .Paint(Paints.Ember, 1.8f).Ring(12, 0.49f, 0.05f, 0.06f).AlongX(m => m.Ring(12, 0.49f, 0.05f, 0.06f))
        .Build();

    /// <summary>Thrown by what lives underground.</summary>
    public static readonly Mesh Slimeball = new MeshBuilder("Slimeball")
        .Paint(Paints.Ember, 1.2f).Rock(default, 0.42f, seed: 3, detail: 2, bumps: 0.3f)
        .Paint(Paints.Flesh).Around(3, m => m.Horn(5, 0.09f, 0.05f, new(0, 0.4f, -0.25f), new(0.24f, 0.36f, 0), new(0.1f, 0.4f, 0.3f)))
        .Build();

    /// <summary>
    /// The small one has half the radius but another seed, so it is a rock of its own and not a
    /// scaled copy.
    /// </summary>
    public static readonly Mesh Asteroid = Boulder("Asteroid", 1.1f, seed: 11), AsteroidSmall = Boulder("AsteroidSmall", 0.55f, seed: 5);

    /// <summary>Closes the way from top to bottom until it lifts.</summary>
    public static readonly Mesh Gate = new MeshBuilder("Gate")
        .Paint(Paints.FleetDark).Box(default, new(1.4f, 12.4f, 5), 0.2f)
        .Paint(Paints.Fleet).Row(5, new(0, 2.4f, 0), m => m.Box(new(0, -4.8f, 0), new(1.9f, 1.7f, 4.4f), 0.25f)).Greebles(60, 0.3f)
        .Paint(Paints.Iron).Mirror(m => m.Box(new(0, 6.1f, 0), new(2.4f, 0.7f, 5.4f), 0.15f), isUpright: true)
        .Paint(Paints.Hazard)
        .Mirror(m => m
            .Row(7, new(0, 0, 0.75f), s => s
                .Hull(new(1.21f, -6.4f, -2.4f), new(1.21f, -5.8f, -2.1f), new(1.21f, -6.4f, -2.1f), new(1.21f, -5.8f, -1.8f),
                    new(1.1f, -6.1f, -2.1f))))
        .Paint(Paints.Ember, 1.8f).Row(4, new(0, 2.4f, 0), m => m.Box(new(0, -3.6f, -2.5f), new(1.1f, 0.16f, 0.12f)))
        .Build();

    /// <summary>
    /// One torn plate, its points about 0.46 to 0.61 from the middle, around a ball of 0.46. They
    /// all have z above 0, so four plates cover one half; PlasmaSphere draws them again turned by
    /// 180 degrees for the other. The extra 45 is half the step between four plates, which staggers
    /// the two sets.
    /// </summary>
    static void Shell(MeshBuilder m) => m
        .Hull(new(0.12f, 0.44f, 0.02f), new(-0.22f, 0.42f, 0.06f), new(0, 0.6f, 0.12f), new(0.18f, 0.3f, 0.4f),
            new(-0.1f, 0.34f, 0.38f), new(0.02f, 0.46f, 0.34f));

    /// <summary>
    /// The bone spikes start at 0.36, inside the ball of 0.42, so no gap shows at their foot. The
    /// glowing ones start inside the bone at 0.6 and end at 0.8, beyond its tip at 0.72. The group
    /// turned by 90 degrees adds spikes at the poles, which the six around the middle leave bare;
    /// these have no glowing tip.
    /// </summary>
    static Mesh Mine(string name, float glow) => new MeshBuilder(name)
        .Paint(Paints.Carapace).Ball(default, 0.42f)
        .Around(6, m => m.Paint(Paints.Bone).Spike(new(0, 0.36f, 0), new(0, 0.72f, 0), 0.08f)
            .Paint(Paints.Magenta, glow).Spike(new(0, 0.6f, 0), new(0, 0.8f, 0), 0.045f))
        .At(default, poles => poles
            .Around(2, m => m.Paint(Paints.Bone).Spike(new(0, 0.36f, 0), new(0, 0.72f, 0), 0.08f)), turn: new(90, 0, 0))
        .Paint(Paints.Magenta, glow).Ring(12, 0.44f, 0.06f, 0.09f).AlongX(r => r.Ring(12, 0.44f, 0.06f, 0.09f))
        .Build();

    /// <summary>Dark, with crystals that shine: nobody should take it for one of the rocks that only pass by.</summary>
    static Mesh Boulder(string name, float radius, int seed)
    {
        var rock = new MeshBuilder(name).Paint(Paints.Iron).Rock(default, radius, seed, bumps: 0.6f, craters: 3);
        // Seeded like the rock, so a name keeps the same crystals in each run.
        var dice = new Random(seed);
        for (int i = 0; i < 9; i++)
        {
            // 2.4 radians are about 137.5 degrees, close to the golden angle, so successive
            // crystals don't line up.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // z runs from -4 / 4.6 = -0.87 to 0.87, and flat is 0.49 at both ends and 1 in the
            // middle. The 4 and 4.6 belong to the nine turns of the loop: a tenth would give z =
            // 1.09, and the root of a negative number is NaN.
            float z = (i - 4) / 4.6f, flat = MathF.Sqrt(1 - z * z);
            var way = new Vector3(cos * flat, sin * flat, z) * radius;
            // From 1.2 up to just under 1.45 times the radius: for a rock of 1.1, a tip between
            // 1.32 and about 1.6 from the middle.
            float reach = 1.2f + 0.25f * dice.NextSingle();
            // Starts at 0.7 of the radius, below the surface, so that a dent in the rock doesn't
            // leave the crystal hanging. The white spike is thinner and ends 0.08 of a radius
            // further out, so it shows at the tip.
            rock.Paint(Paints.Magenta, 1.7f).Spike(way * 0.7f, way * reach, radius * 0.2f)
                .Paint(Color.White, 1.5f).Spike(way * 0.9f, way * (reach + 0.08f), radius * 0.09f);
        }
        return rock.Build();
    }
}
