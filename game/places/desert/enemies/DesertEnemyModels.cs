/*
 * Builds the meshes of the desert's enemies, each once, in the static field initialisers, to be
 * shared by every enemy that shows it. Shapes look along +z, and Mirror makes the other side, so
 * most parts are written for positive x only. Simple models are single chains; the worm and the
 * giant need loops and have methods of their own, and Link serves both the loose segment and the
 * standing worm. Colliders, muzzles and eyes in DesertEnemies are placed by these measures, so a
 * changed shape has to be matched there.
 */
namespace Shardwake;

/// <summary>What lives in the sand, and what was sent to drive over it.</summary>
public static class DesertEnemyModels
{
    /// <summary>Nine units of overlapping shell; eyes, claws and tentacles are parts of their own.</summary>
    public static readonly Mesh OhmuBody = Ohmu();

    /// <summary>
    /// Lathe takes pairs of place along z and radius. The glowing dome begins at 0.1, inside the
    /// dark socket that reaches 0.2, so no gap shows between them; a last radius of 0 closes it.
    /// The widest radius, 0.55, is also that of the eye's collider.
    /// </summary>
    public static readonly Mesh OhmuEye = new MeshBuilder("OhmuEye")
        .Paint(Paints.ChitinDark).Lathe(10, new(-0.1f, 0.5f), new(0.12f, 0.55f), new(0.2f, 0.4f))
        .Paint(Paints.Ember, 1.8f).Lathe(10, new(0.1f, 0.4f), new(0.32f, 0.32f), new(0.42f, 0))
        .Build();

    /// <summary>Rooted at its origin, cutting towards +z.</summary>
    public static readonly Mesh OhmuClaw = new MeshBuilder("OhmuClaw")
        .Paint(Paints.Chitin).Horn(6, 0.3f, 0.2f, new(0, 0, 0), new(0, 0.7f, 0.6f), new(0, 0.5f, 1.7f))
        .Paint(Paints.Ivory).Horn(5, 0.26f, 0, new(0, 0.55f, 1.5f), new(0, 0.5f, 2.2f), new(0, -0.1f, 3))
        .Horn(5, 0.16f, 0, new(0, 0.4f, 1.6f), new(0, 0, 2), new(0, -0.2f, 2.6f))
        .Build();

    /// <summary>
    /// It grows from its origin up to 1.4 and bends over towards +z, where a ball marks the tip.
    /// The thin amber tube runs along the back of the same curve: it begins at z = -0.13, just at
    /// the surface of a root that is 0.14 thick, so it shows as a glowing vein.
    /// </summary>
    public static readonly Mesh OhmuTentacle = new MeshBuilder("OhmuTentacle")
        .Paint(Paints.Chitin).Horn(5, 0.14f, 0.04f, new(0, 0, 0), new(0, 0.6f, 0.1f), new(0, 1.1f, 0.4f), new(0, 1.4f, 0.9f))
        .Paint(Paints.Amber, 1.6f).Ball(new(0, 1.42f, 0.95f), 0.12f, 0)
        .Tube(4, 0.05f, new(0, 0.05f, -0.13f), new(0, 0.64f, -0.02f), new(0, 1.18f, 0.32f), new(0, 1.46f, 0.86f))
        .Build();

    /// <summary>A link of any worm of the sand, one unit long.</summary>
    public static readonly Mesh WormSegment = new MeshBuilder("WormSegment").At(default, m => Link(m, 1)).Build();

    /// <summary>
    /// The skull ends at z = 0.4, which is where DesertEnemies hinges the jaws, before scaling. The
    /// ember ring lies just there, so it glows out of the throat when they open. The six spikes
    /// lean back, away from the bite.
    /// </summary>
    public static readonly Mesh ClapwormHead = new MeshBuilder("ClapwormHead")
        .Paint(Paints.ChitinDark).Loft(8, new(-0.8f, 0.9f, 0.9f), new(-0.2f, 1.5f, 1.5f), new(0.4f, 1.3f, 1.3f))
        .Paint(Paints.Ember, 1.6f).Lathe(8, new(0.36f, 0.5f), new(0.44f, 0.3f)).Mirror(m => m.Ball(new(0.68f, 0.25f, 0.05f), 0.14f, 0))
        .Paint(Paints.Ivory).Around(6, m => m.Spike(new(0, 0.65f, -0.3f), new(0, 1.15f, -0.9f), 0.12f))
        .Build();

    /// <summary>The upper one; the lower is the same upside down. Dark, with a burning edge: sand and ruins are brown as well.</summary>
    public static readonly Mesh ClapwormJaw = new MeshBuilder("ClapwormJaw")
        .Paint(Paints.Amber, 1.4f).Mirror(m => m.Horn(4, 0.07f, 0.03f, new(0.52f, 0.34f, 0.05f), new(0.46f, 0.4f, 0.8f), new(0.32f, 0.26f, 1.5f)))
        .Paint(Paints.ChitinDark)
        .Hull(new(-0.6f, 0.1f, 0), new(0.6f, 0.1f, 0), new(-0.4f, 0.55f, 0.1f), new(0.4f, 0.55f, 0.1f), new(-0.3f, 0.2f, 1.5f),
            new(0.3f, 0.2f, 1.5f), new(0, 0.05f, 1.7f), new(0, 0.5f, 0.9f))
        .Paint(Paints.Ivory)
        .Mirror(m => m.Row(4, new(-0.06f, 0, 0.4f), t => t.Spike(new(0.46f, 0.12f, 0.2f), new(0.42f, -0.38f, 0.32f), 0.1f)))
        .Build();

    /// <summary>Stands up out of the sand with its mouth bent towards +z.</summary>
    public static readonly Mesh Sandworm = Worm();

    /// <summary>A tracked carrier; the turret stands on its deck at (0, 1, -0.4).</summary>
    public static readonly Mesh Mccv = new MeshBuilder("Mccv")
        .Paint(Paints.Plate).Hull(new(-0.8f, 0.2f, -1.6f), new(0.8f, 0.2f, -1.6f), new(-0.8f, 0.2f, 1.4f), new(0.8f, 0.2f, 1.4f),
            new(-0.6f, 1, -1.4f), new(0.6f, 1, -1.4f), new(-0.6f, 1, 0.6f), new(0.6f, 1, 0.6f), new(0, 0.5f, 2)).Greebles(14, 0.16f)
        .Mirror(m => m
            .Paint(Paints.Iron).Hull(new(0.8f, -0.4f, -1.3f), new(1.2f, -0.4f, -1.3f), new(0.8f, -0.4f, 1.2f), new(1.2f, -0.4f, 1.2f),
                new(0.8f, 0.25f, -1.8f), new(1.2f, 0.25f, -1.8f), new(0.8f, 0.25f, 1.8f), new(1.2f, 0.25f, 1.8f), new(0.8f, 0.45f, 0),
                    new(1.2f, 0.45f, 0))
            .Paint(Paints.Bone)
            .Row(4, new(0, 0, 0.72f), w => w
                .At(new(1.2f, -0.08f, -1.08f), r => r.Lathe(8, new(-0.05f, 0.3f), new(0.06f, 0.2f)), turn: new(0, 90, 0)))
            .Paint(Paints.Ember, 1.8f).Box(new(0.45f, 0.62f, 1.42f), new(0.3f, 0.08f, 0.2f)))
        .Build();

    /// <summary>
    /// Each barrel ends at z = 1.3 in a ball of the barrel's own radius, 0.07, which rounds off the
    /// muzzle and makes it glow.
    /// </summary>
    public static readonly Mesh MccvTurret = new MeshBuilder("MccvTurret")
        .Paint(Paints.Carapace).Loft(8, new(-0.5f, 0.5f, 0.3f, 0.2f), new(-0.2f, 0.9f, 0.5f, 0.22f), new(0.4f, 0.6f, 0.36f, 0.2f))
        .Paint(Paints.Iron).Mirror(m => m.Tube(6, 0.07f, new(0.14f, 0.24f, 0.3f), new(0.14f, 0.24f, 1.3f)))
        .Paint(Paints.Ember, 2).Mirror(m => m.Ball(new(0.14f, 0.24f, 1.3f), 0.07f, 0))
        .Build();

    /// <summary>Four rotors and a hook.</summary>
    public static readonly Mesh CargoDrone = new MeshBuilder("CargoDrone")
        .Paint(Paints.Plate).Hull(new(-0.5f, -0.2f, -0.9f), new(0.5f, -0.2f, -0.9f), new(-0.5f, 0.3f, -0.7f), new(0.5f, 0.3f, -0.7f),
            new(-0.4f, -0.1f, 0.8f), new(0.4f, -0.1f, 0.8f), new(0, 0.2f, 1.1f)).Greebles(8, 0.12f)
        .Mirror(m => m
            .Paint(Paints.Iron)
            .Tube(5, 0.09f, new(0.4f, 0.1f, 0.6f), new(1.05f, 0.25f, 0.8f)).Tube(5, 0.09f, new(0.4f, 0.1f, -0.6f), new(1.05f, 0.25f, -0.8f))
            .Paint(Paints.Carapace).At(new(1.05f, 0.3f, 0.8f), r => r.AlongY(c => c.Ring(10, 0.52f, 0.1f, 0.16f)))
            .At(new(1.05f, 0.3f, -0.8f), r => r.AlongY(c => c.Ring(10, 0.52f, 0.1f, 0.16f)))
            .Paint(Paints.Iron).Tube(4, 0.07f, new(0.4f, -0.1f, 0), new(0.62f, -0.6f, 0), new(0.45f, -0.9f, 0)))
        .Paint(Paints.Ember, 2).Box(new(0, 0.06f, 1.04f), new(0.5f, 0.1f, 0.1f))
        .Mirror(m => m.Ball(new(1.05f, 0.3f, 0.8f), 0.13f, 0).Ball(new(1.05f, 0.3f, -0.8f), 0.13f, 0))
        .Build();

    /// <summary>
    /// The layers differ in size so that no two faces lie in one plane: the body is 1.25 wide, the
    /// magenta stripe 1.3, and the straps 1.35 deep, so they pass over the stripe at front and
    /// back.
    /// </summary>
    public static readonly Mesh CargoBox = new MeshBuilder("CargoBox")
        .Paint(Paints.Iron).Box(default, new(1.25f, 1, 1.25f), 0.1f)
        .Paint(Paints.Carapace).Mirror(m => m.Box(new(0.5f, 0, 0), new(0.16f, 1.1f, 1.35f), 0.04f))
        .Paint(Paints.Magenta, 1.5f).Box(default, new(1.3f, 0.1f, 1.3f))
        .Build();

    /// <summary>
    /// Draws one link about its middle, with horns above and claws below. Each length is multiplied
    /// by size, so the proportions hold. At size 1 it reaches from -0.52 to 0.46 along z, which is
    /// what lets a chain with steps of about one unit close up.
    /// </summary>
    static void Link(MeshBuilder m, float size) => m
        .Paint(Paints.Chitin).Lathe(10, new(-0.52f * size, 0.62f * size), new(0.3f * size, 0.8f * size), new(0.42f * size, 0.66f * size))
        .Paint(Paints.Amber, 1.4f).Lathe(10, new(0.36f * size, 0.68f * size), new(0.46f * size, 0.68f * size))
        .Paint(Paints.ChitinDark)
        .Mirror(s => s.Spike(new(0.25f * size, 0.7f * size, 0.1f * size), new(0.35f * size, 1.3f * size, -0.3f * size), 0.09f * size))
        .Paint(Paints.Ivory)
        .Mirror(s => s.Spike(new(0.3f * size, -0.66f * size, 0.1f * size), new(0.34f * size, -1.05f * size, 0.2f * size), 0.12f * size));

    /// <summary>
    /// Stacks nine links from deep in the sand up to the neck and sets a mouth on top.
    /// </summary>
    static Mesh Worm()
    {
        var worm = new MeshBuilder("Sandworm");
        for (int i = 0; i < 9; i++)
        {
            // it leans ever more towards its prey
            float t = i / 8f, lean = 70 * t * t;
            // A link lies along z, so -90 stands it upright, and lean tips it forward from there.
            // As lean grows with the square of t and the shift with its cube, the lower links stay
            // nearly straight: halfway up they lean 17.5 and stand 0.33 forward, at the top 70 and
            // 2.6. Meanwhile their size falls from 1.15 to 0.9.
            worm.At(new Vector3(0, -9 + i * 1.05f - 1.2f * t * t * t, 2.6f * t * t * t), m => Link(m, 1.15f - 0.25f * t),
                turn: new(lean - 90, 0, 0));
        }
        // The head goes one step beyond the last link, at y = -1.8 and z = 2.6, and its rear
        // overlaps that link. The turn of -12 lifts the mouth a little above level. Its ten teeth
        // curve inwards, from 0.9 off the axis to 0.5 at their points, over an ember cone that
        // closes the throat.
        return worm.At(new(0, -1.1f, 3.3f), m => m
            .Paint(Paints.Chitin).Lathe(10, new(-0.6f, 0.7f), new(0.2f, 0.95f), new(0.5f, 0.9f))
            .Paint(Paints.FleshDark).Lathe(10, new(0.4f, 0.78f), new(0.56f, 0.7f))
            .Paint(Paints.Ember, 1.6f).Lathe(10, new(0.5f, 0.4f), new(0.66f, 0))
            .Paint(Paints.Ivory).Around(10, t => t.Horn(4, 0.12f, 0, new(0, 0.84f, 0.4f), new(0, 0.9f, 0.9f), new(0, 0.5f, 1.25f)))
            .Paint(Paints.ChitinDark).Around(5, t => t.Spike(new(0, 0.85f, 0), new(0, 1.4f, -0.7f), 0.14f)), turn: new(-12, 0, 0)).Build();
    }

    /// <summary>How high a shell of the giant is; the one at its tail is 0.</summary>
    public static float ShellHeight(int shell) => 1.7f + (shell < 7 ? 0.78f * shell : 4.2f);

    /// <summary>
    /// Lays a dark underbody first, from z = -4.4 to 5, so that nothing shows through between the
    /// shells that the loop puts over it.
    /// </summary>
    static Mesh Ohmu()
    {
        var ohmu = new MeshBuilder("OhmuBody")
            .Paint(Paints.ChitinDark)
            .Loft(8, new(-4.4f, 0.8f, 0.6f, 0.4f), new(-2.5f, 3, 1.8f, 0.8f), new(2.4f, 3.4f, 2, 0.9f), new(4.2f, 2, 1.4f, 0.8f),
                new(5, 0.8f, 0.6f, 0.4f))
            .Paint(Paints.Ember, 1.5f).Mirror(m => m.Row(3, new(0, 0, 0.22f), eye => eye.Ball(new(0.82f, 1.1f, 4.05f), 0.1f, 0)));
        // DesertEnemies seats the eyes on the first five shells by the same -4 + 1.05 * i and by
        // ShellHeight, so step and start must be changed in both places. The sine makes the giant
        // widest in the middle: wide is about 2.55 at shell 0, 4.1 at shell 4 and 3 at shell 7.
        for (int i = 0; i < 8; i++)
        {
            // the shells rise towards the shoulders and overlap like roof tiles
            float z = -4 + i * 1.05f, high = ShellHeight(i), wide = 1.9f + 2.2f * MathF.Sin(0.3f + i * 0.33f);
            // A shell is 1.6 long but the next begins 1.05 further on, so they overlap by 0.55:
            // the first spans -4.5 to -2.9, the second starts at -3.45. The rim at z + 0.85 flares
            // to 1.25 of wide and stands out over its neighbour. Every other shell is darker,
            // which keeps the edges readable.
            ohmu.Paint(i % 2 == 0 ? Paints.Chitin : Color.Lerp(Paints.Chitin, Paints.ChitinDark, 0.35f))
                .Loft(10, new(z - 0.5f, wide * 1.1f, high * 0.8f, 1), new(z + 0.85f, wide * 1.25f, high, 1.05f),
                    new(z + 1.1f, wide * 1.1f, high * 0.85f, 1.05f))
                .Paint(Paints.Ivory)
                .Mirror(m => m.Spike(new(wide * 0.36f, 1 + high * 0.36f, z + 0.5f), new(wide * 0.52f, 1.3f + high * 0.42f, z - 0.3f), 0.15f))
                .Paint(Paints.Amber, 1.2f).Mirror(m => m.Box(new(wide * 0.61f, 1.1f, z + 0.75f), new(0.12f, 0.5f, 0.12f)))
                .Paint(Paints.ChitinDark)
                .Mirror(m => m.Horn(4, 0.2f, 0.06f, new(1.2f, 0.4f, z), new(2.1f, 0.2f, z + 0.2f), new(2.3f, -1, z + 0.1f)));
        }
        return ohmu.Build();
    }
}
