/*
 * Builds the meshes of shots once, when the type is initialised, so that all shots of a kind share
 * one. In a Lathe the pairs run from back to front, each a place along z and the radius there, and
 * a radius of 0 closes the end to a point. The player's four put a thinner white core into a
 * coloured hull.
 */
namespace Shardwake;

/// <summary>Light around a white core, along +z.</summary>
public static class ShotModels
{
    /// <summary>
    /// Thickest at z = 0.1, with a long tail behind: at size 1.8 it reaches 1.98 back from its
    /// origin but only 1.08 ahead.
    /// </summary>
    public static readonly Mesh Bolt = new MeshBuilder("Bolt")
        .Paint(Paints.PlayerFire, 0.75f).Lathe(8, new(-1.1f, 0), new(0.1f, 0.13f), new(0.45f, 0.08f), new(0.6f, 0))
        .Paint(Color.White, 1.3f).Lathe(6, new(-0.35f, 0), new(0.2f, 0.042f), new(0.5f, 0))
        .Build();

    public static readonly Mesh Beam = new MeshBuilder("Beam")
        .Paint(Paints.PlayerFire, 0.7f).Lathe(6, new(-1.05f, 0), new(-0.8f, 0.075f), new(0.8f, 0.075f), new(1.05f, 0))
        .Paint(Color.White, 1.1f).Lathe(4, new(-0.8f, 0), new(0.5f, 0.024f), new(0.9f, 0))
        .Build();

    public static readonly Mesh Dart = new MeshBuilder("Dart")
        .Paint(Paints.PlayerFire, 0.8f)
        .Hull(new(0, 0, 0.36f), new(0, 0.17f, -0.22f), new(0, -0.17f, -0.22f), new(0.06f, 0, -0.08f), new(-0.06f, 0, -0.08f))
        .Paint(Color.White, 1.1f).Lathe(4, new(-0.05f, 0), new(0.1f, 0.035f), new(0.32f, 0))
        .Build();

    /// <summary>
    /// Only one half is drawn, and Mirror adds the other. Hull and core both end at y = 0, z =
    /// 0.17, where the halves meet; moving that point off y = 0 would part them.
    /// </summary>
    public static readonly Mesh Crescent = new MeshBuilder("Crescent")
        .Paint(Paints.PlayerFire, 0.9f)
        .Mirror(m => m.Horn(6, 0.03f, 0.1f, new(0, 0.38f, -0.2f), new(0, 0.22f, 0.08f), new(0, 0, 0.17f)), isUpright: true)
        .Paint(Color.White, 1)
        .Mirror(m => m.Horn(4, 0.008f, 0.035f, new(0, 0.32f, -0.1f), new(0, 0.2f, 0.08f), new(0, 0, 0.17f)), isUpright: true)
        .Build();

    /// <summary>The enemy's long one.</summary>
    public static readonly Mesh Needle = new MeshBuilder("Needle")
        .Paint(Paints.Ember, 1.4f).Lathe(8, new(-0.8f, 0), new(-0.1f, 0.1f), new(0, 0.1f))
        .Paint(Color.White, 1.6f).Lathe(8, new(0, 0.1f), new(0.1f, 0.13f), new(0.3f, 0.1f), new(0.45f, 0))
        .Build();

    /// <summary>Of length 1 along x, to be stretched.</summary>
    public static readonly Mesh EnemyBeam = new MeshBuilder("EnemyBeam")
        .Paint(Paints.Ember, 1.2f).Tube(8, 0.24f, new(-0.5f, 0, 0), new(0.5f, 0, 0))
        .Paint(Color.White, 1.4f).Tube(6, 0.1f, new(-0.5f, 0, 0), new(0.5f, 0, 0))
        .Build();
}
