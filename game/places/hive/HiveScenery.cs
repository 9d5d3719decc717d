/*
 * Recipes for the hive's growth and for the lights behind it, found by the name of their kind.
 * Grown wraps a modelling method in a delegate, and Glow does the same for a flat cloud of haze.
 * Short shapes are written out in the table, larger ones have methods of their own. Nothing here
 * throws dice: variety comes from remainders of a counter and from noise at fixed places.
 */
namespace Shardwake;

/// <summary>What has grown over the ruins, and around whoever flies in: harmless, and darker than all that isn't.</summary>
public static class HiveScenery
{
    /// <summary>Light behind shapes.</summary>
    const float GlowSize = 20;

    /// <summary>
    /// The remainders scatter without dice: i * 7 % 5 puts the six pods at depths 0, 2, 4, 1, 3, 0
    /// times 0.5. The ceiling is a floor turned over, with another seed so that the two don't
    /// mirror each other. The vessel's 13 points span 44 units and two whole waves, so both its
    /// ends lie at height 0.
    /// </summary>
    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["HiveRib"] = Grown(Rib),
        ["HiveFloor"] = Grown(m => m.Ground(120, 70, 46, 28, (x, z) => Lump(x, z, 3)).Tinted(HivePaints.Wall)),
        ["HiveCeiling"] = Grown(m => m
            .At(default, c => c.Ground(120, 70, 46, 28, (x, z) => Lump(x, z, 9)), turn: new(180, 0, 0)).Tinted(HivePaints.Wall)),
        ["HivePillar"] = Grown(m => m
            .Horn(9, 2.4f, 1.2f, new(0, -10, 0), new(0.6f, -4, 0.4f), new(0, 0, 0)).Tinted(HivePaints.Wall)
            .Horn(9, 1.2f, 2.6f, new(0, 0, 0), new(-0.5f, 5, 0.3f), new(0, 10, 0)).Tinted(HivePaints.Wall)),
        ["HivePods"] = Grown(m => m.Each(6, (pods, i) => pods
            .At(new(i * 1.1f - 2.8f, 0, i * 7 % 5 * 0.5f), p => Pod(p, 0.5f + i * 5 % 4 * 0.2f), turn: new(i * 8 - 20, i * 70, i * 9 - 22)))),
        ["HiveTendrils"] = Grown(m => m.Each(8, (t, i) => t
            .Paint(i % 2 == 0 ? HivePaints.Plum : HivePaints.PlumDark)
            .Horn(5, 0.3f, 0.04f, new(i - 3.5f, 0, i * 3 % 4 * 0.4f), new(i - 3.2f, -2 - i % 3, 0.3f), new(i - 3.8f, -4.5f - i * 5 % 4, 0)))),
        ["HiveRoots"] = Grown(Roots),

        // brood on a stem that hangs; its top is where the stem begins
        ["HiveSac"] = Grown(m => m
            .Ball(default, 1, 3).Shaped(p => new(p.X * (2.9f - 0.7f * p.Y), p.Y * 4.8f - 4.4f, p.Z * (2.9f - 0.7f * p.Y)))
            .Tinted((at, n) => HivePaints.Mottled(at * 3, n, Color.Hex(0x7c3860), Color.Hex(0xb46480)))
            .Paint(HivePaints.PlumDark).Horn(6, 0.5f, 0.7f, new(0, -0.4f, 0), new(0.4f, 6, 0.2f), new(0, 13, 0))
            .AlongY(r => r.Around(5, v => v
                .Horn(4, 0.4f, 0.04f, new(0.6f, 0, 0.2f), new(1.9f, 0.1f, -1.4f), new(2.7f, -0.1f, -3.6f), new(2.95f, 0.2f, -5.4f), new(2.6f, 0, -7.4f))))),

        // nerves: they lead to the heart, and to what looks
        ["HiveVessel"] = Grown(m => m
            .Horn(7, 1.5f, 1.1f, [.. Enumerable.Range(0, 13).Select(i => new Vector3(i * 44 / 12f, 0.9f * MathF.Sin(i * MathF.Tau / 6), 0.4f * MathF.Sin(i * 1.4f)))])
            .Tinted((at, n) => Color.Lerp(HivePaints.PlumDark, HivePaints.Plum, 0.4f + 0.6f * n.Y))),

        ["HiveGlowRose"] = Glow(0xa850a4, 0.62f),
        ["HiveGlowFaint"] = Glow(0x74385c, 0.5f),
        ["HiveGlowAmber"] = Glow(0xff8c40, 0.75f),
        ["HiveGlowPale"] = Glow(0xb4c4f0, 0.65f),

        // lost in the fog until the light falls
        ["HiveGlowHeart"] = new(Surface.Light,
            () => HazeModels.Cloud("HiveGlow", Vector3.UnitX, Color.Hex(0xff8438) * 1.5f, 0.7f, new(GlowSize, GlowSize, 0))),
    };

    static SceneryKind Grown(Action<MeshBuilder> part) => new(Surface.Solid, () => new MeshBuilder("Hive").At(default, part).Build());

    /// <summary>
    /// The heart's glow doesn't come from here, as it needs another surface and a colour beyond
    /// what the hex value can hold.
    /// </summary>
    static SceneryKind Glow(uint color, float strength) =>
        new(HazeModels.Far, () => HazeModels.Cloud("HiveGlow", Vector3.UnitX, Color.Hex(color), strength, new(GlowSize, GlowSize, 0)));

    /// <summary>A chain of flared links, bent like a drawn bow, thick at both ends.</summary>
    static void Rib(MeshBuilder m)
    {
        const int links = 12;
        Vector3 At(float i)
        {
            // i has to be a float, or the division would drop to 0 for nearly all links. way runs
            // from -1 to 1, so the ends lie at (-3, -13, -2) and (-3, 13, -2) and the middle at
            // (2, 0, 2).
            float way = i / links * 2 - 1, bend = 1 - way * way;
            return new(5 * bend - 3, 13 * way, 4 * bend - 2);
        }
        float Thick(float i) => 0.72f + 0.75f * MathF.Pow(MathF.Abs(i / links * 2 - 1), 2);
        // Each link runs 14 percent past the next joint, so its narrow end hides in the wide mouth
        // of the next and the bend shows no gaps. The first ends 0.84 thick where the second
        // begins with 1.30.
        for (int i = 0; i < links; i++)
            m.Paint(i % 2 == 0 ? HivePaints.Plum : Color.Lerp(HivePaints.Plum, HivePaints.PlumDark, 0.55f))
                .Horn(7, 1.05f * Thick(i), 0.68f * Thick(i + 1), At(i), Vector3.Lerp(At(i), At(i + 1), 1.14f));
    }

    /// <summary>
    /// The leaves are modelled along z, and the turn by -90 stands them up around the glowing ball.
    /// Every measure is multiplied by size, so the gaps that let the light out keep their
    /// proportion.
    /// </summary>
    static void Pod(MeshBuilder m, float size) => m
        .Paint(Paints.Amber, 1.3f).Ball(new(0, 0.7f * size, 0), 0.62f * size, 1)
        .Paint(HivePaints.PlumDark)
        .At(default, r => r
            .Around(5, l => l
                .Hull(new(0.3f * size, 0.2f * size, -0.2f * size), new(0.3f * size, -0.2f * size, -0.2f * size),
                    new(0.8f * size, 0.35f * size, 0.4f * size), new(0.8f * size, -0.35f * size, 0.4f * size),
                    new(0.5f * size, 0, 1.2f * size), new(0.7f * size, 0, 0.2f * size))), turn: new(-90, 0, 0));

    /// <summary>They climb to the edge at the origin, feel their way over it and fork.</summary>
    static void Roots(MeshBuilder m)
    {
        foreach (var (x, lean, color) in new[] { (-7.5f, -2.5f, HivePaints.Plum), (0.5f, 1.5f, HivePaints.Crust), (8, 3.5f, HivePaints.Plum) })
        {
            // lean shifts the fork by 0.4 of itself and the edge by all of it: with x = -7.5 and
            // lean = -2.5 they lie at -8.5 and -10. The trunk's middle is pushed the other way,
            // which bows it. It arrives at the fork 1 thick, just as the root over the edge sets
            // out.
            Vector3 foot = new(x, -10.5f, -1.4f), fork = new(x + lean * 0.4f, -3.4f, -1.6f), edge = new(x + lean, 0.5f, -0.6f);
            m.Paint(color).Horn(7, 1.5f, 1, foot, Vector3.Lerp(foot, fork, 0.5f) - new Vector3(lean * 0.5f, 0, 0), fork)
                .Horn(6, 1, 0.1f, fork, edge, edge + new Vector3(lean * 1.4f, 0.2f, 3), edge + new Vector3(lean * 2.6f, -0.1f, 7.5f))
                .Horn(5, 0.75f, 0.08f, fork, fork + new Vector3(-2.2f, 1.6f, -0.3f), fork + new Vector3(-5, 2.2f, 0), fork + new Vector3(-7.4f, 3.4f, 0.6f))
                .Horn(5, 0.5f, 0.05f, fork - new Vector3(0, 2, 0), fork + new Vector3(3, -1.4f, -0.4f), fork + new Vector3(6.4f, -2.2f, 0));
        }
    }

    /// <summary>
    /// The distance from 0.5 folds the broad noise, so creases run where it crosses the middle; the
    /// finer noise roughens them. With 0.8 and 0.5 the height is 3 + 1.1 - 2 = 2.1, in a crease
    /// with 0.5 it is -0.9.
    /// </summary>
    static float Lump(float x, float z, float seed) =>
        5 * MathF.Abs(Noise.At(x * 0.06f + seed, z * 0.08f) - 0.5f) * 2 + 2.2f * Noise.At(x * 0.2f, z * 0.2f + seed) - 2;
}
