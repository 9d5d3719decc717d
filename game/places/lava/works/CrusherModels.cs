/*
 * Builds the two meshes once, when the class is first used, for FactoryTemplates to place. Both
 * have their working end at the origin, the jaw's tips and the burner's mouth, so an object's
 * position is where it bites or burns.
 */
namespace Shardwake;

/// <summary>The press and the burner.</summary>
public static class CrusherModels
{
    /// <summary>
    /// The jaw's collider is measured from these too, so mesh and collider change together.
    /// </summary>
    public const float Length = 16, Width = 5;
    /// <summary>
    /// The parts behind the teeth are placed from -Teeth: the ram reaches from x -2.7 to -9.5, and
    /// the rod begins at -9.3, inside it, so no gap shows.
    /// </summary>
    const float Teeth = 2.7f, Half = Width / 2;

    /// <summary>Nine teeth towards +x, their tips at the origin; behind them a ram on its rod.</summary>
    public static readonly Mesh Jaw = new MeshBuilder("CrusherJaw")
        .Paint(Paints.Steel)
        .Each(9, (m, i) => m.At(new(0, (i % 3 - 1) * Width / 3, (i / 3 - 1) * Width / 3), t => t.Spike(new(-Teeth, 0, 0), new(i % 2 * -0.4f, 0, 0), 0.92f)))
        .Paint(Paints.SteelDark).Box(new(-Teeth - 3.4f, 0, 0), new(6.8f, Width, Width), 0.35f).Greebles(26, 0.3f)
        .Paint(Paints.Hazard)
        .Box(new(-Teeth - 0.35f, 0, 0), new(0.6f, Width + 0.35f, Width + 0.35f), 0.12f)
        .Box(new(-Teeth - 1.75f, 0, 0), new(0.45f, Width + 0.35f, Width + 0.35f), 0.12f)
        .Paint(Paints.Steel).AlongX(m => m.Lathe(12, new(-Length - 6, 1.5f), new(-Teeth - 6.6f, 1.5f)))
        .Paint(Paints.Basalt).AlongX(m => m.Row(3, new(0, 0, -3.4f), r => r.Lathe(12, new(-Teeth - 8, 2), new(-Teeth - 7, 2))))
        .Build();

    /// <summary>Its nozzle looks up.</summary>
    public static readonly Mesh Burner = new MeshBuilder("Burner")
        .AlongY(m => m
            .Paint(Paints.SteelDark).Lathe(10, new(-1.6f, 0.9f), new(-0.6f, 0.9f), new(-0.3f, 0.55f), new(0, 0.5f))
            .Paint(Paints.Hazard).Lathe(10, new(-1, 0.95f), new(-0.8f, 0.95f))
            .Paint(Paints.Magenta, 1.4f).Lathe(8, new(-0.1f, 0.34f), new(0.04f, 0.3f)))
        .Build();
}
