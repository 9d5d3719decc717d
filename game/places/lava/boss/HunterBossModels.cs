namespace Shardwake;

/// <summary>What it lets go, and the pit in which it was cast.</summary>
public static class HunterBossModels
{
    /// <summary>A lens with an edge that cuts.</summary>
    public static readonly Mesh Lentoid = new MeshBuilder("Lentoid")
        .AlongY(m => m
            .Paint(Color.Hex(0x463448)).Lathe(12, new(-0.34f, 0.2f), new(-0.1f, 0.85f), new(0.1f, 0.85f), new(0.34f, 0.2f))
            .Paint(Paints.Magenta, 1.7f).Ring(12, 0.95f, 0.1f, 0.08f)
            .Paint(Paints.Ember, 1.8f).Lathe(8, new(-0.38f, 0.1f), new(-0.3f, 0.2f)).Lathe(8, new(0.3f, 0.2f), new(0.38f, 0.1f)))
        .Build();

    /// <summary>The round wall of the casting pit, seen from inside.</summary>
    public static readonly Mesh Pit = new MeshBuilder("CastingPit")
        .AlongY(m => m
            .Paint(Paints.Soot).Ring(36, 58, 5, 5)
            .Paint(Paints.Umber).Around(18, b => b.Box(new(54, 0, 1), new(7, 4, 9), 0.6f))
            .Paint(Paints.Lava, 0.7f).Around(18, b => b.At(default, l => l.Box(new(52.6f, 0, 0.2f), new(0.4f, 6, 2.4f)), turn: new(0, 0, 10))))
        .Build();

    public static readonly Mesh Lake = new MeshBuilder("PitLava").Paint(Color.White, 0.5f).Ground(420, 420, 14, 14, (_, _) => 0).Build();
}
