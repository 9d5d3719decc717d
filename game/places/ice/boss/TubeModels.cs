namespace Shardwake;

/// <summary>The tube that the wheel was built for. It lies along x around the way, and can be repeated.</summary>
public static class TubeModels
{
    /// <summary>Ribs stand so far apart that none seems to run backwards at full speed.</summary>
    public const float Length = 70, RibStep = 14;

    const float Radius = 23;
    const int Panels = 18, Ribs = 5;

    /// <summary>Three of its six sides are open: the sky stands still behind all that flies past.</summary>
    public static readonly Mesh Tube = new MeshBuilder("WheelTube")
        .AlongX(t => t
            .Paint(Paints.FleetDark).Around(3, side => side.Each(4, (p, i) => p
                .At(default, panel => panel.Box(new(Radius + 0.6f, 0, 0), new(1.2f, Radius * 0.362f, Length)), turn: new(0, 0, 20 * i))))
            .Paint(Paints.SteelDark).Row(Ribs, new(0, 0, RibStep), r => r.At(new(0, 0, -2 * RibStep), rib => rib.Ring(Panels, Radius + 0.2f, 1.6f, 2.2f)))
            .Paint(Paints.Steel).Around(6, p => p.Box(new(Radius - 0.7f, 0, 0), new(1.4f, 1.7f, Length)))
            .Paint(Paints.SteelDark).Around(3, p => p.Row(2, new(0, 0, 35), w => w.Box(new(Radius, 3.4f, -22), new(0.6f, 3.6f, 9), 0.2f))))
        .Build();

    /// <summary>Long, as one sees a lamp that flies past; and three bands of wall in their light.</summary>
    public static readonly Mesh Lamps = new MeshBuilder("WheelTubeLamps")
        .AlongX(t => t
            .Each(8, (band, i) => band.Paint(Color.White * 0.42f)
                .Around(3, p => p.At(default, b => b.Box(new(Radius - 0.06f * i, 0, 0), new(0.05f, 9.4f * MathF.Pow(0.66f, i), Length)), turn: new(0, 0, 30))))
            .Paint(Color.White, 1.4f)
            .Around(6, p => p.Row(Ribs, new(0, 0, RibStep), l => l.Box(new(Radius - 1.42f, 0, -2 * RibStep + 4), new(0.1f, 0.26f, 7))))
            .Around(3, p => p.Row(2, new(0, 0, 35), l => l.Box(new(Radius - 0.32f, 3.4f, -22), new(0.1f, 0.5f, 6)))))
        .Build();
}
