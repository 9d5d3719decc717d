namespace Shardwake;

/// <summary>What the Dagger lets go in its last fight, and the pit in which it was cast.</summary>
public static class BladeShipBossModels
{
    /// <summary>A lens with an edge that cuts.</summary>
    public static readonly Mesh Lentoid = new MeshBuilder("Lentoid")
        .AlongY(m => m
            .Paint(Color.Hex(0x463448)).Lathe(12, new(-0.34f, 0.2f), new(-0.1f, 0.85f), new(0.1f, 0.85f), new(0.34f, 0.2f))
            .Paint(Paints.Magenta, 1.7f).Ring(12, 0.95f, 0.1f, 0.08f)
            .Paint(Paints.Ember, 1.8f).Lathe(8, new(-0.38f, 0.1f), new(-0.3f, 0.2f)).Lathe(8, new(0.3f, 0.2f), new(0.38f, 0.1f)))
        .Build();

    /// <summary>The height at which it will ram, from edge to edge of the screen, and which way it will come.</summary>
    public static readonly Mesh RamLane = new MeshBuilder("RamLane")
        .Paint(Paints.Hazard, 1)
        .Mirror(m => m.Box(new(0, 3.2f, 0), new(120, 0.16f, 0.1f)), isUpright: true)
        .At(new(-56, 0, 0), lane => lane.Row(15, new(8, 0, 0), m => m
            .Mirror(arm => arm.At(new(0, 0.9f, 0), a => a.Box(default, new(2.9f, 0.5f, 0.1f)), turn: new(0, 0, 45)), isUpright: true)))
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
