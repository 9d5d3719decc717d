/*
 * Builds the meshes for the plug once, as shared static fields: the whole piece, its torn end and
 * the scrap that flies off. Both pipe meshes go through Collar, so a torn end matches the piece it
 * replaces.
 */
namespace Shardwake;

/// <summary>Pieces of the pipes that shut the shaft, along x around their middle.</summary>
public static class PlugModels
{
    /// <summary>
    /// Half a piece: twice this must equal the pitch of the row, 170, or the pipes gap or overlap.
    /// </summary>
    const float Half = 85 * Lib.vadDistFac, Radius = 62 * Lib.vadDistFac;

    public static readonly Mesh Pipe = new MeshBuilder("PlugPipe")
        .AlongX(m => Collar(m.Paint(Paints.SteelDark).Lathe(14, new(-Half, Radius), new(Half, Radius))))
        .Build();

    /// <summary>Whole on the left, torn open on the right.</summary>
    public static readonly Mesh TornEnd = new MeshBuilder("PlugTornEnd")
        .AlongX(m => Collar(m.Paint(Paints.SteelDark)
                .Lathe(14, new(-Half, Radius), new(-Half * 0.1f, Radius), new(0, Radius * 0.8f), new(-Half * 0.3f, Radius * 0.7f), new(-Half * 0.5f, 0)))
            .Paint(Paints.SteelDark).Each(9, (t, i) => t.At(default, Petal, turn: new(0, 0, 40 * i + i % 3 * 7)))
            .Paint(Paints.Lava, 1.2f).Lathe(10, new(-Half * 0.45f, Radius * 0.66f), new(-Half * 0.35f, Radius * 0.6f)))
        .Build();

    /// <summary>
    /// Sized in plain units, not by Half and Radius; the smash effect scales them.
    /// </summary>
    public static readonly Mesh[] Scrap =
    [
        new MeshBuilder("PipeScrap").Paint(Paints.SteelDark)
            .Hull(new(-0.3f, 0, -0.2f), new(0.3f, 0.05f, -0.16f), new(0.1f, 0.02f, 0.3f), new(0, 0.14f, 0), new(-0.2f, -0.05f, 0.2f)).Build(),
        new MeshBuilder("PipeScrap").Paint(Paints.Rust).Ring(7, 0.3f, 0.1f, 0.12f).Build(),
        new MeshBuilder("PipeScrap").Paint(Paints.Hazard).Box(default, new(0.34f, 0.08f, 0.2f), 0.03f).Build(),
    ];

    /// <summary>A rust collar where pieces meet, and the yellow that says: don't touch.</summary>
    static MeshBuilder Collar(MeshBuilder m) => m
        .Paint(Paints.Rust).Lathe(14, new(-Half * 0.97f, Radius * 1.08f), new(-Half * 0.78f, Radius * 1.08f))
        .Paint(Paints.Hazard).Lathe(14, new(-Half * 0.42f, Radius * 1.02f), new(-Half * 0.3f, Radius * 1.02f));

    /// <summary>
    /// Here x points outwards and z along the pipe: the base sits at the rim and the tip flares to
    /// 1.25 of the radius. Nine of them stand at 0, 47, 94, 120 degrees and so on, unevenly, so
    /// that the tear looks ragged.
    /// </summary>
    static void Petal(MeshBuilder m) => m
        .Hull(new(Radius * 0.96f, -0.24f, -Half * 0.15f), new(Radius * 0.96f, 0.24f, -Half * 0.15f), new(Radius * 0.86f, 0, -Half * 0.15f), new(Radius * 1.25f, 0.1f, Half * 0.3f));
}
