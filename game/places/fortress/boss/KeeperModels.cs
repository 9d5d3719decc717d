/*
 * Holds the meshes of the last boss and its arena, each put together once by a MeshBuilder chain
 * and kept in a static field. The chains read in order: a Paint colours the shapes after it until
 * the next Paint, so moving a line can recolour others. Head and its two covers are modelled
 * around the same origin and look along +z, which is why Keeper.Face can stack them without
 * offsets. Since the meshes are shared, the intro's face, the boss and a falling cover show the
 * same ones, and a change to a mesh would be seen on them all.
 */
namespace Shardwake;

/// <summary>What called the lost pieces home: a stone face, the core behind it, and what it wears.</summary>
public static class KeeperModels
{
    /// <summary>Bare, with its guns; two covers hide it.</summary>
    public static readonly Mesh Head = new MeshBuilder("FinalHead")
        .Paint(Paints.Violet).Loft(10, new(-2.2f, 1.4f, 1.8f), new(-1, 3, 3.8f), new(0.8f, 2.6f, 3.4f), new(1.7f, 1.2f, 1.6f))
        .Greebles(50, 0.18f)
        // what is behind shines through its seams
        .Paint(Paints.Magenta, 1.5f).Loft(10, new(-0.2f, 2.92f, 3.74f), new(-0.06f, 2.9f, 3.7f)).Loft(10, new(1.1f, 2.2f, 2.9f), new(1.22f, 2.02f, 2.68f))
        .Paint(Paints.Iron).Tube(10, 0.5f, new(0, 0, 1.2f), new(0, 0, 2))
        .Mirror(m => m
            .Tube(8, 0.2f, new(0.7f, 0.7f, 0.6f), new(0.7f, 0.7f, 1.6f)).Tube(8, 0.2f, new(0.7f, -0.7f, 0.6f), new(0.7f, -0.7f, 1.6f)))
        // jaws, an eye to each side, and what held the crown
        .Paint(Paints.Plate).Mirror(m => m
            .Mirror(j => j.Horn(5, 0.34f, 0.03f, new(0.7f, 1.2f, 0.4f), new(1, 1.25f, 1.6f), new(0.6f, 0.5f, 2.6f)), isUpright: true)
            .Row(3, new(-0.28f, 0, -0.5f), horn => horn.Horn(5, 0.22f, 0.02f, new(0.7f, 1.5f, 0.5f), new(0.9f, 2.2f, -0.4f), new(0.7f, 2.6f, -1.5f))))
        .Paint(Paints.Iron).Mirror(m => m.Ball(new(1.1f, 0.35f, 0.55f), 0.44f))
        .Paint(Paints.Ember, 1.9f).Mirror(m => m.Ball(new(1.36f, 0.35f, 0.66f), 0.26f))
        .Paint(Paints.Ember, 1.9f).Lathe(10, new(1.9f, 0.38f), new(2.04f, 0.3f))
        .Mirror(m => m.Ball(new(0.7f, 0.7f, 1.6f), 0.18f, 0).Ball(new(0.7f, -0.7f, 1.6f), 0.18f, 0))
        .Paint(Paints.Gold, 1.4f).Mirror(m => m.Box(new(1.34f, 0, 0.2f), new(0.14f, 2.2f, 0.1f)))
        .Build();

    /// <summary>Brow, eyes and nose; it goes last.</summary>
    public static readonly Mesh TopCover = new MeshBuilder("FinalTopCover")
        .Paint(Paints.Marble)
        .Hull(new(-1.7f, 0.1f, -1.2f), new(1.7f, 0.1f, -1.2f), new(-1.7f, 0.1f, 0.9f), new(1.7f, 0.1f, 0.9f), new(-1.2f, 2.9f, -1.6f),
            new(1.2f, 2.9f, -1.6f), new(-0.7f, 3, 0), new(0.7f, 3, 0), new(-1.4f, 1.6f, 1.2f), new(1.4f, 1.6f, 1.2f))
        .Hull(new(-1.7f, 1.5f, 0.8f), new(1.7f, 1.5f, 0.8f), new(-1.5f, 1.2f, 1.7f), new(1.5f, 1.2f, 1.7f), new(0, 1.35f, 2.7f),
            new(0, 1.9f, 2.4f), new(-1, 2, 1.5f), new(1, 2, 1.5f))
        .Hull(new(0, 1.5f, 2.4f), new(-0.3f, 0.1f, 1.9f), new(0.3f, 0.1f, 1.9f), new(0, 0.3f, 3.1f), new(0, 0.05f, 2.9f),
            new(0, 0.8f, 1.6f))
        .Mirror(m => m
            .Hull(new(0.4f, 0.1f, 2.1f), new(1.7f, 0.1f, 1), new(0.5f, 0.7f, 1.9f), new(1.7f, 0.8f, 0.9f), new(1, 0.1f, 2),
                new(0.8f, 0.1f, 0.8f))
            .Paint(Paints.Ember, 1.9f)
            .Hull(new(0.4f, 0.9f, 1.75f), new(1.56f, 1, 1.2f), new(0.5f, 1.06f, 1.75f), new(1.5f, 1.14f, 1.2f), new(0.9f, 1, 1))
            .Paint(Paints.Marble)
            .Row(3, new(-0.3f, 0.1f, 0.5f), horn => horn
                .Horn(5, 0.24f, 0, new(1.1f, 2.4f, -1.2f), new(1.5f, 3.6f, -1.9f), new(1.3f, 4.8f, -3.2f)))
            .Paint(Paints.Gold, 1.4f).Tube(4, 0.045f, new(1.74f, 1.5f, 0.9f), new(1.6f, 1.9f, 0.2f), new(1.56f, 1.6f, -1.1f)))
        .Paint(Paints.Gold, 1.6f)
        .Hull(new(0, 2, 2.42f), new(0.2f, 2.3f, 1.5f), new(-0.2f, 2.3f, 1.5f), new(0, 3.3f, 0.4f), new(0, 2.2f, 1.3f))
        .Build();

    /// <summary>Cheeks, mouth and chin.</summary>
    public static readonly Mesh BottomCover = new MeshBuilder("FinalBottomCover")
        .Paint(Paints.Marble)
        .Hull(new(-1.7f, -0.1f, -1.2f), new(1.7f, -0.1f, -1.2f), new(-1.7f, -0.1f, 0.9f), new(1.7f, -0.1f, 0.9f), new(-0.9f, -2, -0.8f),
            new(0.9f, -2, -0.8f), new(-0.8f, -2.3f, 1), new(0.8f, -2.3f, 1), new(-0.9f, -0.1f, 1.9f), new(0.9f, -0.1f, 1.9f))
        .Hull(new(-0.8f, -0.15f, 2), new(0.8f, -0.15f, 2), new(0, -0.15f, 2.5f), new(-0.7f, -0.7f, 1.8f), new(0.7f, -0.7f, 1.8f),
            new(0, -0.7f, 2.4f), new(0, -0.4f, 1))
        .Hull(new(-0.7f, -1.05f, 1.7f), new(0.7f, -1.05f, 1.7f), new(0, -1.05f, 2.3f), new(-0.5f, -2.5f, 1.3f), new(0.5f, -2.5f, 1.3f),
            new(0, -2.9f, 2.2f), new(0, -2, 0.6f))
        .Paint(Paints.Ember, 1.7f)
        .Hull(new(-0.6f, -0.75f, 1.7f), new(0.6f, -0.75f, 1.7f), new(0, -0.75f, 2.2f), new(-0.6f, -1, 1.6f), new(0.6f, -1, 1.6f),
            new(0, -1, 2.1f))
        .Paint(Paints.Gold, 1.4f).Mirror(m => m.Tube(4, 0.045f, new(1.74f, -0.3f, 0.9f), new(1.2f, -1.4f, 1), new(0.84f, -2.2f, 1)))
        .Build();

    /// <summary>The arm that carries the head, from its joint at the origin 7 units forward.</summary>
    public static readonly Mesh Armature = new MeshBuilder("FinalArmature")
        .Paint(Paints.Marble).Ball(default, 1.2f).Horn(8, 0.8f, 0.6f, new(0, 0, 0), new(0, 1.4f, 3), new(0, 0, 6.6f))
        .Paint(Paints.Violet).Row(5, new(0, 0, 1.1f), m => m.At(new(0, 0.7f, 1), r => r.Lathe(8, new(-0.2f, 1), new(0.2f, 1))))
        .Paint(Paints.Gold, 1.5f).Mirror(m => m.Ball(new(1.05f, 0.2f, 0), 0.3f, 0))
        .Build();

    /// <summary>
    /// The outlet's body, looking along +z and widest at z -0.2. Its glowing ball reaches z 0.8 +
    /// 0.26 = 1.06, just short of the gun that Keeper.Outlets puts at 1.2, so shots seem to leave
    /// the light; move one with the other. The spike stands at x 0, where a mirror from side to
    /// side would lay the copy over itself, so it is mirrored upright to get one above and one
    /// below. Both reach y 1.7, beyond the collider of radius 0.95.
    /// </summary>
    public static readonly Mesh MiniTurret = new MeshBuilder("FinalMiniTurret")
        .Paint(Paints.Marble)
        .Loft(Outline.Diamond, new(-0.9f, 0.4f, 0.5f), new(-0.2f, 1.3f, 1.7f), new(0.5f, 0.9f, 1.2f), new(0.8f, 0.5f, 0.6f))
        .Paint(Paints.Violet).Mirror(m => m.Spike(new(0, 0.7f, -0.2f), new(0, 1.7f, -0.9f), 0.2f), isUpright: true)
        .Paint(Paints.Ember, 1.9f).Ball(new(0, 0, 0.8f), 0.26f)
        .Build();

    /// <summary>The living light itself.</summary>
    public static readonly Mesh Core = new MeshBuilder("FinalCore")
        .Paint(Color.White, 1.25f).Rock(default, 1.5f, 9, detail: 2, bumps: 0.3f)
        .Tinted((at, _) => Color.Lerp(Color.Hex(0xf0509c), Color.Hex(0xffd4e8), 2.2f * Noise.At(at.X * 1.1f + 3, at.Y * 1.1f + at.Z) - 0.6f))
        .Paint(Color.Hex(0xff78b8), 1.2f)
        .Each(3, (m, i) => m.At(default, r => r.Around(5, s => s.Spike(new(1.25f, 0, 0), new(2.15f, 0.25f, 0), 0.16f)), turn: new(60 * i, 36 * i, 20 * i)))
        .Build();

    /// <summary>A quarter of the armour around the core, on the side of +x and +y: three plates like scales, with light at their edges.</summary>
    public static readonly Mesh FractureShell = new MeshBuilder("FinalFractureShell")
        .Each(3, (m, i) => Plate(m, 9 + 25 * i, isOuter: i == 1))
        .Paint(Paints.Iron).Spike(new(1.9f, 1.9f, 0), new(2.9f, 2.9f, 0), 0.34f)
        .Build();

    /// <summary>
    /// Adds one plate of FractureShell to the builder it is given. The three calls start at 9, 34
    /// and 59 degrees, and each plate is 22 wide, so they end at 31, 56 and 81. That leaves 3
    /// degrees between plates and 9 at either end of the quarter, or 18 where two quarters meet. A
    /// wider block in Scale would close these gaps unless the step of 25 grows too. The middle
    /// plate is centred on 45 degrees, where the shell's iron spike rises through it from radius
    /// 2.69 to 4.1.
    /// </summary>
    static void Plate(MeshBuilder m, float degrees, bool isOuter)
    {
        // Stretches the radii but not the depth. The outer plate runs from 2.2 to 3.08 and the
        // others from 2 to 2.8, so it stands 0.28 proud of them and they look overlapped like
        // scales.
        float size = isOuter ? 1.1f : 1;
        // Scale returns 12 points: three angles, two radii, two depths. The outer points keep 0.7
        // of the depth, so a plate narrows from 1.2 to 0.84 to each side. The hull spans straight
        // between the end angles on the inside, so the inner face is flat while the outer one
        // bends at 11 degrees. The gold strip runs from 2.76 to 2.88 across the plate's outer
        // radius of 2.8: it is sunk by 0.04 so that no gap shows, and stands out by 0.08 so that
        // it is not buried. Gold stays the builder's colour afterwards, so the next shape needs
        // its own Paint.
        m.Paint(isOuter ? Paints.Iron : Paints.Violet).Hull(Scale(degrees, 2 * size, 2.8f * size, 1.2f))
            .Paint(Paints.Gold, 1.5f).Hull(Scale(degrees, 2.76f * size, 2.88f * size, 0.12f));
    }

    /// <summary>A curved block over 22 degrees.</summary>
    static Vector3[] Scale(float degrees, float inner, float outer, float depth) =>
        [.. from angle in (float[])[0, 11, 22] from radius in (float[])[inner, outer] from z in (float[])[-depth, depth]
            select Turn.Way(0, float.DegreesToRadians(degrees + angle)) * radius + new Vector3(0, 0, z * (radius == outer ? 0.7f : 1))];

    /// <summary>One cell of the wall that closes the arena. Light only comes between two.</summary>
    public static readonly Mesh HexCell = new MeshBuilder("FinalHexCell")
        .Paint(0x4a4060).Lathe(6, new(-0.24f, 0.7f), new(-0.14f, 0.93f), new(0.2f, 0.95f))
        .Paint(0x3a3050).Lathe(6, new(-0.3f, 0.3f), new(-0.22f, 0.56f))
        .Build();

    /// <summary>
    /// Made with radius 1, so the scale KeeperArena gives a hoop is its radius in the scene, and
    /// its thickness grows along with it. The 14 blocks match every second of the 28 segments; keep
    /// that ratio if either count changes, or they will sit unevenly on the corners. They are
    /// centred at 0.98, a little inside the ring's own radius.
    /// </summary>
    public static readonly Mesh Hoop = new MeshBuilder("FinalHoop").Paint(0x5c5270).Ring(28, 1, 0.16f, 0.14f)
        .Around(14, m => m.Box(new(0.98f, 0, 0), new(0.1f, 0.12f, 0.2f), 0.02f)).Build();

    /// <summary>
    /// Also of radius 1; KeeperArena scales it to 20. At that size the 64 segments are about 1.96
    /// units long, short enough to look round, and the band of 0.03 becomes 0.6 wide.
    /// </summary>
    public static readonly Mesh GoldRing = new MeshBuilder("FinalGoldRing").Paint(Paints.Gold, 1.1f).Ring(64, 1, 0.03f, 0.02f).Build();

    /// <summary>
    /// Has the radius and segment count of GoldRing, so at the same scale the two would lie corner
    /// on corner. Its band is much thinner, 0.012 against 0.03: at a scale of 20 that is 0.24 and
    /// not 0.6. The line thickens with the scale, so a larger circle is also a bolder one.
    /// </summary>
    public static readonly Mesh Path = new MeshBuilder("FinalPath").Paint(Color.White).Ring(64, 1, 0.012f, 0.01f).Build();

    /// <summary>A wall of light, bent forward.</summary>
    public static readonly Mesh Wave = new MeshBuilder("FinalWave")
        .Paint(Paints.Ember, 1.2f)
        .Mirror(m => m.Horn(6, 0.03f, 0.2f, new(0, 1, -0.7f), new(0, 0.75f, -0.25f), new(0, 0.4f, 0.05f), new(0, 0, 0.16f)), isUpright: true)
        .Paint(Color.White, 1.3f)
        .Mirror(m => m.Horn(5, 0.01f, 0.09f, new(0, 0.94f, -0.6f), new(0, 0.7f, -0.2f), new(0, 0.38f, 0.08f), new(0, 0, 0.2f)), isUpright: true)
        .Build();
}
