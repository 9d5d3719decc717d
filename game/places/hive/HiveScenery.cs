namespace Shardwake;

/// <summary>The ruins go down into this: ribs, walls of flesh, and pods that glow like lamps.</summary>
public static class HiveScenery
{
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // from a floor at -9 to a ceiling at 9, bent towards the depth
        ["HiveRib"] = Grown(m => Rib(m, 0, 1)),
        ["HiveRibWide"] = Grown(m => m.At(default, r => Rib(r, -0.8f, 1.2f)).At(default, r => Rib(r, 0.9f, 0.7f))),
        ["HiveFloor"] = Grown(m => m.Ground(120, 70, 46, 28, (x, z) => Lump(x, z, 3)).Tinted(Skin)),
        ["HiveCeiling"] = Grown(m => m
            .At(default, c => c.Ground(120, 70, 46, 28, (x, z) => Lump(x, z, 9)), turn: new(180, 0, 0)).Tinted(Skin)),
        ["HiveWall"] = Grown(m => m
            .AlongY(w => w.Ground(120, 60, 30, 16, (x, z) => Lump(x, z, 5) * 2)).Tinted(Skin)),
        ["HivePillar"] = Grown(m => m
            .Paint(Paints.Flesh).Horn(9, 2.4f, 1.2f, new(0, -10, 0), new(0.6f, -4, 0.4f), new(0, 0, 0))
            .Horn(9, 1.2f, 2.6f, new(0, 0, 0), new(-0.5f, 5, 0.3f), new(0, 10, 0))
            .Paint(Paints.Amber, 1.2f).Ball(new(0.9f, 0.4f, -0.8f), 0.34f, 1).Ball(new(-0.9f, -1.6f, -0.9f), 0.26f, 1)),
        ["HivePod"] = Grown(m => Pod(m, 1)),
        ["HivePods"] = Grown(m => m.Each(6, (pods, i) => pods
            .At(new(i * 1.1f - 2.8f, 0, i * 7 % 5 * 0.5f), p => Pod(p, 0.5f + i * 5 % 4 * 0.2f),
                turn: new(i * 8 - 20, i * 70, i * 9 - 22)))),
        ["HiveTendrils"] = Grown(m => m.Each(8, (t, i) => t
            .Paint(i % 2 == 0 ? Paints.Flesh : Paints.FleshDark)
            .Horn(5, 0.3f, 0.04f, new(i - 3.5f, 0, i * 3 % 4 * 0.4f), new(i - 3.2f, -2 - i % 3, 0.3f),
                new(i - 3.8f, -4.5f - i * 5 % 4, 0)))),
        ["HiveTeeth"] = Grown(m => m.Paint(Paints.Ivory).Each(7, (t, i) => t
            .Spire(new(i * 1.5f - 4.5f, -1, i * 3 % 4 * 0.6f), new(i * 1.5f - 4.2f, 2 + i * 5 % 4, 0.4f), 0.7f, i))),
        ["HiveEgg"] = Grown(m => m
            .Paint(Paints.Membrane).Ball(new(0, 1.2f, 0), 1.2f, 2).Shaped(p => p * new Vector3(1, 1.4f, 1))
            .Paint(Paints.Flesh)
            .AlongY(r => r
                .Around(6, v => v
                    .Horn(4, 0.22f, 0.05f, new(1.3f, 0, -0.3f), new(1.25f, 0.3f, 0.9f), new(0.9f, 0.5f, 2.2f))))),
    };

    static SceneryKind Grown(Action<MeshBuilder> part) => new(Surface.Solid, () => new MeshBuilder("Hive").At(default, part).Build());

    static void Rib(MeshBuilder m, float x, float thick)
    {
        const int links = 11;
        Vector3 At(int i)
        {
            float angle = (i / (float)links - 0.5f) * 2.6f;
            return new(x + 1.6f * MathF.Cos(angle), 9.6f * MathF.Sin(angle) / MathF.Sin(1.3f), 3 * MathF.Cos(angle) - 1);
        }
        for (int i = 0; i < links; i++)
            m.Paint(i % 2 == 0 ? Paints.Flesh : Color.Lerp(Paints.Flesh, Paints.FleshDark, 0.4f))
                .Horn(7, 0.75f * thick, 0.58f * thick, At(i), Vector3.Lerp(At(i), At(i + 1), 1.12f));
    }

    static void Pod(MeshBuilder m, float size) => m
        .Paint(Paints.Amber, 1.3f).Ball(new(0, 0.7f * size, 0), 0.62f * size, 1)
        .Paint(Paints.FleshDark)
        .At(default, r => r
            .Around(5, l => l
                .Hull(new(0.3f * size, 0.2f * size, -0.2f * size), new(0.3f * size, -0.2f * size, -0.2f * size),
                    new(0.8f * size, 0.35f * size, 0.4f * size), new(0.8f * size, -0.35f * size, 0.4f * size),
                    new(0.5f * size, 0, 1.2f * size), new(0.7f * size, 0, 0.2f * size))), turn: new(-90,
                    0, 0));

    static float Lump(float x, float z, float seed) =>
        5 * MathF.Abs(Noise.At(x * 0.06f + seed, z * 0.08f) - 0.5f) * 2 + 2.2f * Noise.At(x * 0.2f, z * 0.2f + seed) - 2;

    static Color Skin(Vector3 at, Vector3 normal) => Color
        .Lerp(Paints.FleshDark, Paints.Flesh * 1.1f, 0.35f + 1.3f * (Noise.At(at.X * 0.12f, at.Z * 0.12f + at.Y * 0.1f) - 0.3f));
}
