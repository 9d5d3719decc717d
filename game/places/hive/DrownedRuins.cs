/*
 * Describes three drowned ruins as scenery: a terrace, a stair and a tower with a face. Kinds maps
 * the name of each to a recipe, and Ruin wraps the shapes in a stone surface and a mesh builder.
 * Hive lists Kinds among its models.
 */
namespace Shardwake;

/// <summary>Ruins that the settlers missed: older than the desert's ruins, and under water for an age.</summary>
public static class DrownedRuins
{
    /// <summary>
    /// A name that is entered twice replaces the earlier one without an error. Boxes take their
    /// middle and their size, so the terrace, 14 high around y -7, ends at 0. The stair's nine
    /// steps run from x -16 to 16, with tops that fall from -1 to -10.6. Face stands on its origin
    /// and is lowered by 9.8, which leaves it about as far above the origin as below.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // its top is at the origin
        ["RuinTerrace"] = Ruin(m => m
            .Paint(HivePaints.Drowned).Row(3, new(12.1f, 0, 0), b => b.Box(new(-12.1f, -7, 0), new(11.8f, 14, 22), 0.3f))
            .Paint(HivePaints.DrownedDark).Row(6, new(6.1f, 0, 0), c => c.Box(new(-15.2f, -2.6f, -11.3f), new(2.2f, 3.8f, 1.6f), 0.3f))),
        ["RuinStair"] = Ruin(m => m
            .Paint(HivePaints.Drowned).Each(9, (stair, i) => stair.Box(new(i * 4 - 16, -7 - i * 1.2f, 0), new(4, 12, 22 - i % 3), 0.25f))
            .Paint(HivePaints.DrownedDark).Each(3, (rail, i) => rail.Box(new(i * 12 - 12, -0.2f - i * 3.6f, -10), new(2, 3, 2), 0.3f))),
        ["RuinFace"] = Ruin(m => m.At(new(0, -9.8f, 0), Face)),
    };

    /// <summary>
    /// The mesh is built inside the lambda, so filling Kinds stays cheap and the shapes are made
    /// only when the recipe is run.
    /// </summary>
    static SceneryKind Ruin(Action<MeshBuilder> part) => new(Surfaces.Stone, () => new MeshBuilder("Ruin").At(default, part).Build());

    /// <summary>A tower that looks at the camera from under its crown. It stands on the origin.</summary>
    static void Face(MeshBuilder m) => m
        .Paint(HivePaints.Drowned)
        .Hull(new(-3.6f, 0, -4), new(3.6f, 0, -4), new(-5, 14.5f, -4.6f), new(5, 14.5f, -4.6f), new(-3.6f, 0, 4), new(3.6f, 0, 4), new(-5, 14.5f, 4), new(5, 14.5f, 4))
        .Box(new(0, 15.6f, -0.4f), new(11.4f, 2.6f, 10.4f), 0.4f)
        .Row(5, new(2.4f, 0, 0), c => c.Box(new(-4.8f, 18.2f, -4.2f), new(1.5f, 3, 1.8f), 0.2f))
        .Row(4, new(2.9f, 0, 0), c => c.Box(new(-4.4f, 18, 3.6f), new(1.5f, 2.6f, 1.8f), 0.2f))
        .Hull(new(-0.5f, 12.6f, -4.6f), new(0.5f, 12.6f, -4.6f), new(-1.3f, 6.4f, -4.3f), new(1.3f, 6.4f, -4.3f), new(0, 6.6f, -6.3f), new(0, 12.4f, -5.2f))
        .Mirror(b => b.Hull(new(0.9f, 12.2f, -4.4f), new(4.7f, 13.2f, -4.4f), new(0.9f, 13.8f, -5.5f), new(4.8f, 14.4f, -5.4f), new(0.9f, 14.4f, -4.2f), new(4.8f, 14.5f, -4.2f)))
        .Paint(HivePaints.DrownedDark)
        .Mirror(e => e.Hull(new(1.5f, 10.6f, -4.5f), new(2.9f, 11.8f, -4.6f), new(4.3f, 10.9f, -4.5f), new(2.9f, 9.6f, -4.4f), new(2.9f, 10.8f, -4.8f)))
        .Hull(new(-2.2f, 4, -4.24f), new(2.2f, 4, -4.24f), new(-1.6f, 3, -4.2f), new(1.6f, 3, -4.2f), new(0, 3.6f, -4.6f), new(0, 4.6f, -4.3f));
}
