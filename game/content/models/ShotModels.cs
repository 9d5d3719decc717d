/*
 * Builds the shots as static meshes, each passing its own outline and glow to Make, which gives
 * them one common colour.
 */
namespace Shardwake;

/// <summary>The player's fire: light with a bright core, along +z.</summary>
public static class ShotModels
{
    public static readonly Mesh Bolt = Make("Bolt", 2.4f, m => m.Lathe(6, new(-0.95f, 0), new(0.15f, 0.115f), new(0.5f, 0)));
    public static readonly Mesh Beam = Make("Beam", 2.6f, m => m.Lathe(4, new(-1, 0), new(-0.8f, 0.05f), new(0.8f, 0.05f), new(1.05f, 0)));
    public static readonly Mesh Dart = Make("Dart", 2.2f, m => m.Hull(new(0, 0, 0.3f), new(0, 0.13f, -0.16f), new(0, -0.13f, -0.16f), new(0.05f, 0, -0.06f), new(-0.05f, 0, -0.06f)));
    /// <summary>
    /// Two horns mirrored in y start thin at the swept-back ends and meet, at their thickest, in
    /// the nose at z = 0.16.
    /// </summary>
    public static readonly Mesh Crescent = Make("Crescent", 2.4f, m => m.At(default, c => c
        .Horn(5, 0.02f, 0.075f, new(0, 0.34f, -0.16f), new(0, 0.2f, 0.08f), new(0, 0, 0.16f))
        .Horn(5, 0.02f, 0.075f, new(0, -0.34f, -0.16f), new(0, -0.2f, 0.08f), new(0, 0, 0.16f))));

    static Mesh Make(string name, float glow, Action<MeshBuilder> shape)
    {
        var builder = new MeshBuilder(name).Paint(Paints.PlayerFire, glow);
        // The shape changes the builder in place, after the paint is set, so its return value
        // isn't needed.
        shape(builder);
        return builder.Build();
    }
}
