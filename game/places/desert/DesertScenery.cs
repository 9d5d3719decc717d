namespace Shardwake;

/// <summary>Ruins older than the settlers, and the sand that keeps them. Everything stands on its origin.</summary>
public static class DesertScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["RuinPillar"] = Ruin(m => Pillar(m, 2.4f, 15)),
        ["RuinStump"] = Ruin(m => Pillar(m, 2.8f, 5.5f)),
        ["RuinArch"] = Ruin(m => m
            .Mirror(p => p.At(new(4.6f, 0, 0), leg => Pillar(leg, 2.6f, 10)))
            .Paint(Paints.Sandstone).Box(new(0.4f, 10.4f, 0), new(13, 2, 2.8f), 0.25f).Box(new(-0.6f, 11.9f, 0), new(8, 1, 2.2f), 0.2f)),
        ["RuinGate"] = Ruin(m => m
            .Mirror(p => p.At(new(8, 0, 0), leg => Pillar(leg, 4, 20)))
            .Paint(Paints.Sandstone).Box(new(0, 19.6f, 0), new(21, 3, 4), 0.4f)
            .Paint(Paints.Amber, 0.9f).Row(5, new(3, 0, 0), l => l.Box(new(-6, 19.6f, -2.02f), new(1.4f, 0.3f, 0.1f)))),
        ["RuinWall"] = Ruin(m => m
            .Paint(Paints.Sandstone).Row(5, new(4.1f, 0, 0), b => b.Box(new(-8.2f, 2, 0), new(4, 4, 2.4f), 0.2f))
            .Row(3, new(4.1f, 0, 0), b => b.Box(new(-6.2f, 5.6f, 0), new(4, 3, 2.2f), 0.2f))
            .Box(new(-4.2f, 8, 0), new(3.8f, 1.8f, 2), 0.2f)),
        ["RuinBlock"] = Ruin(m => m
            .Paint(Paints.Sandstone).At(new(0, 1, 0), b => b.Box(default, new(4.4f, 3, 3), 0.25f), turn: new(8, 20, 14))),
        ["RuinHead"] = Ruin(m => m.Paint(Paints.Sandstone).At(new(0, 3.4f, 0), h => h
            .Hull(new(-2.6f, -4, -2), new(2.6f, -4, -2), new(-2.6f, 4, -2), new(2.6f, 4, -2), new(-2, -4, 2), new(2, -4, 2),
                new(-2.4f, 4.6f, 1), new(2.4f, 4.6f, 1), new(0, -3, -3.4f), new(0, 1.5f, -3.2f))
            .Mirror(e => e.Box(new(1.1f, 1.4f, -2.6f), new(1.2f, 0.5f, 1), 0.1f)), turn: new(-10, 30, 12))),

        ["Dunes"] = Sand(m => m.Ground(240, 160, 60, 44, Dune).Tinted(Grain)),
        ["DuneRidge"] = Sand(m => m.Massif(new(90, 14, 46), 4, cells: 26, peaks: 2).Tinted(Grain)),
        ["Mesa"] = Sand(m => m
            .At(new(0, 14, 0), r => r.Massif(new(90, 30, 50), 7, cells: 24, peaks: 3, isLevel: true))
            .Tinted((at, n) => n.Y > 0.8f ? Paints.Sand : Color.Lerp(Paints.Sandstone, Paints.SandShade,
                0.5f + 0.5f * MathF.Sin(at.Y * 1.1f)))),
        ["DesertRock"] = Sand(m => m
            .Boulder(new(7, 5, 6), 6, bumps: 0.6f, at: new(0, 1, 0))
            .Tinted((_, n) => Color.Lerp(Paints.SandShade, Paints.Sandstone, 0.5f + n.Y * 0.5f))),

        // the den of the great worm
        ["BOSS02_BG_MDL"] = SceneryKind.Solid(m => m.Boulder(new(3183, 1483, 3182), 17, detail: 4, bumps: 0.5f).Tinted(Cavern).Inside(), 5),
    };

    static SceneryKind Ruin(Action<MeshBuilder> part) => new(Surfaces.Stone, () => new MeshBuilder("Ruin").At(default, part).Build());
    static SceneryKind Sand(Action<MeshBuilder> part) => new(Surface.Solid, () => new MeshBuilder("Sand").At(default, part).Build());

    /// <summary>Square, with grooves, and broken off slantwise.</summary>
    static void Pillar(MeshBuilder m, float width, float height)
    {
        float half = width / 2, groove = width * 0.08f;
        m.Paint(Paints.Sandstone)
            .Hull(new(-half, -2, -half), new(half, -2, -half), new(-half, -2, half), new(half, -2, half), new(-half, height, -half),
                new(half, height * 0.93f, -half), new(-half, height * 0.97f, half), new(half, height * 0.9f, half))
            .Box(new(0, 0.5f, 0), new(width * 1.3f, 1.4f, width * 1.3f), 0.15f)
            .Paint(Paints.SandShade).Mirror(g => g.Box(new(half * 0.45f, height * 0.46f, -half), new(groove, height * 0.78f, groove)));
    }

    static float Dune(float x, float z)
    {
        float wind = MathF.Sin(x * 0.09f + z * 0.16f + 2 * Noise.At(x * 0.02f, z * 0.03f) * 3);
        return 1.6f * MathF.Max(wind, -0.6f) + 3.5f * Noise.At(x * 0.022f, z * 0.03f) - 3;
    }

    static Color Grain(Vector3 at, Vector3 normal) => Color
        .Lerp(Paints.SandShade, Paints.Sand, 0.75f + normal.X * 1.1f + 0.12f * Noise.At(at.X * 0.5f, at.Z * 0.5f));

    static Color Cavern(Vector3 at, Vector3 normal) => Color.Lerp(Paints.SandShade, Paints.ChitinDark, 0.5f - normal.Y * 0.6f);
}
