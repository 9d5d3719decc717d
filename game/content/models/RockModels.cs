/*
 * Builds loose rocks, a mesa and two versions of a rubble belt as static meshes from fixed seeds.
 */
namespace Shardwake;

public static class RockModels
{
    public static readonly Mesh
        Tiny = new MeshBuilder("RockTiny").Paint(Paints.Stone).Rock(default, 0.5f, seed: 2, detail: 1, bumps: 0.6f).Build(),
        Small = new MeshBuilder("RockSmall").Paint(Paints.Stone).Rock(default, 1.1f, seed: 9, bumps: 0.6f, craters: 2).Build(),
        Medium = new MeshBuilder("RockMedium").Paint(Paints.Stone).Rock(default, 2.4f, seed: 21, bumps: 0.7f, craters: 4).Build(),
        Large = new MeshBuilder("RockLarge").Paint(Paints.Stone).Rock(default, 7, seed: 33, detail: 3, bumps: 0.6f, craters: 6)
            .Shaped(p => p * new Vector3(1.15f, 0.75f, 0.82f)).Build();

    /// <summary>Ground to build on: level above its origin, torn below.</summary>
    public static readonly Mesh Mesa = new MeshBuilder("Mesa")
        .Paint(Paints.Stone)
        .Rock(new(0, -6, 0), 30, seed: 40, detail: 4, craters: 9)
        .Shaped(p => new Vector3(p.X * 1.15f, p.Y > 0 ? (p.Y - 22) * 0.12f : p.Y * 0.32f - 2.6f, p.Z * 0.8f))
        .Build();

    /// <summary>A drift of rubble as long as a ship, to be seen from far off only.</summary>
    public static readonly Mesh FarBelt = Rubble("FarBelt", detail: 0);

    /// <summary>
    /// FarBelt must stay declared above, because static fields initialise in textual order and this
    /// one would otherwise hand on null as its coarse mesh.
    /// </summary>
    public static readonly Mesh Belt = Rubble("Belt", detail: 1).With(coarse: FarBelt, leastSize: 180);

    /// <summary>
    /// Both belts draw the same dice in the same order whatever the detail, so each rock keeps its
    /// place and size when one mesh replaces the other.
    /// </summary>
    static Mesh Rubble(string name, int detail)
    {
        var dice = new Random(3);
        var belt = new MeshBuilder(name).Paint(Paints.StoneDark);
        for (int i = 0; i < 46; i++)
        {
            // The square root spreads rocks evenly over the cross-section instead of crowding the
            // axis; the last factor narrows the belt to 40% at its ends.
            float along = dice.NextSingle() * 2 - 1, off = dice.NextSingle() * MathF.Tau,
                far = MathF.Sqrt(dice.NextSingle()) * (1 - along * along * 0.6f);
            // Cubing favours small rocks: a draw of 0.5 gives about 0.39, and the largest stay
            // below 1.35.
            float size = 0.25f + 1.1f * MathF.Pow(dice.NextSingle(), 3);
            belt.Rock(new(MathF.Cos(off) * far * 8.2f, MathF.Sin(off) * far * 2.8f, along * 13), size, seed: i,
                detail: size > 0.9f ? 1 + detail : size > 0.35f ? detail : 0);
        }
        return belt.Build();
    }
}
