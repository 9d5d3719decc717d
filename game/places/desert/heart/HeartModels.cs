namespace Shardwake;

public static class HeartModels
{
    /// <summary>What waits in the storm: its glow takes on its mood.</summary>
    public static readonly Mesh Heart = new MeshBuilder("Heart")
        .Paint(Color.White, 0.75f).Rock(default, 1.5f, seed: 5, detail: 3, bumps: 0.3f)
        .Tinted((at, _) => Color.White * (0.25f + 0.9f * MathF.Abs(Noise.At(at * 1.5f) - 0.5f) * 4))
        .Build();

    /// <summary>A broken cage around it, all claws.</summary>
    public static readonly Mesh HeartCage = new MeshBuilder("HeartCage")
        .Paint(Paints.ChitinDark)
        .Around(5, m => m
            .Mirror(c => c.Horn(5, 0.24f, 0.05f, new(0, 1.4f, 1.4f), new(0.5f, 2, 0.5f), new(0, 1.9f, -0.6f), new(0.3f, 1.2f, -1.5f))))
        .Paint(Paints.Ivory).Around(5, m => m.At(default, s => s.Spike(new(0, 1.8f, 0), new(0, 2.7f, -0.3f), 0.2f), turn: new(0, 0, 36)))
        .Build();
}
