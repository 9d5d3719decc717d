/*
 * Builds small meshes for the remains of enemies, players and rocks, once, when the class is first
 * used. Enemy and player pieces share their shapes and differ in colours; the rocks differ by
 * seed, 1 to 3.
 */
namespace Shardwake;

/// <summary>What is left of things that blew up.</summary>
public static class DebrisModels
{
    public static readonly Mesh[]
        Enemy = Pieces("EnemyDebris", Paints.Plate, Paints.Ember),
        Player = Pieces("PlayerDebris", Paints.White, Paints.Orange),
        Rock = [.. Enumerable.Range(1, 3)
            .Select(seed => new MeshBuilder("RockDebris").Paint(Paints.Stone).Rock(default, 0.2f, seed, detail: 1).Build())];

    /// <summary>
    /// Returns three shapes, each with a skin and a brighter edge colour. The first one's tube runs
    /// between two corners of its hull, so those points must change together.
    /// </summary>
    static Mesh[] Pieces(string name, Color skin, Color edge) =>
    [
        new MeshBuilder(name)
            .Paint(skin)
            .Hull(new(-0.2f, 0, -0.1f), new(0.22f, 0.03f, -0.06f), new(0.05f, 0.02f, 0.24f), new(0, 0.07f, 0), new(-0.1f, -0.03f, 0.1f))
            .Paint(edge, 1.5f).Tube(3, 0.014f, new(-0.2f, 0, -0.1f), new(0.05f, 0.02f, 0.24f)).Build(),
        new MeshBuilder(name).Paint(skin).Horn(5, 0.05f, 0.03f, new(-0.2f, 0, 0), new(0, 0.05f, 0), new(0.15f, 0, 0.08f))
            .Paint(edge, 1.5f).Ball(new(0.16f, 0, 0.08f), 0.035f, 0).Build(),
        new MeshBuilder(name).Paint(skin).Box(default, new(0.2f, 0.12f, 0.1f), 0.03f).Box(new(0.08f, 0.06f, 0.03f), new(0.12f, 0.1f, 0.14f))
            .Paint(edge, 1.5f).Box(new(-0.1f, 0, 0), new(0.02f, 0.06f, 0.07f)).Build(),
    ];
}
