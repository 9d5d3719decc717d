namespace Shardwake;

/// <summary>Rock, ice and ground that several places are made of, in any unit.</summary>
static class Terrain
{
    /// <summary>A spire or icicle from its root to its tip, never quite straight.</summary>
    public static MeshBuilder Spire(this MeshBuilder m, Vector3 root, Vector3 tip, float radius, int seed)
    {
        var dice = new Random(seed);
        Vector3 Bend(float share, float reach) =>
            Vector3.Lerp(root, tip, share) + new Vector3(dice.NextSingle() - 0.5f, 0, dice.NextSingle() - 0.5f) * radius * reach;
        return m.Horn(6, radius, 0, root, Bend(0.3f, 0.5f), Bend(0.6f, 0.4f), tip);
    }

    /// <summary>One tall spire with smaller ones at its foot; its box stands around the origin.</summary>
    public static MeshBuilder Spires(this MeshBuilder m, float width, float height, int seed)
    {
        var dice = new Random(seed);
        float foot = -height / 2;
        m.Spire(new(0, foot, 0), new(0, -foot, 0), width * 0.3f, seed);
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.26f + dice.NextSingle());
            var at = new Vector3(cos, 0, sin) * width * 0.33f;
            m.Spire(at + new Vector3(0, foot, 0), at * 1.25f + new Vector3(0, foot + height * (0.2f + 0.4f * dice.NextSingle()), 0),
                width * (0.1f + 0.08f * dice.NextSingle()), seed + i);
        }
        return m;
    }

    /// <summary>Icicles on a common root, hanging.</summary>
    public static MeshBuilder Fringe(this MeshBuilder m, float width, float height, float depth, int count, int seed)
    {
        var dice = new Random(seed);
        float top = height / 2;
        m.Boulder(new(width, height * 0.24f, depth), seed, detail: 1, at: new(0, top - height * 0.12f, 0));
        for (int i = 0; i < count; i++)
        {
            float x = ((i + 0.5f) / count - 0.5f) * width * 0.9f, z = (dice.NextSingle() - 0.5f) * depth * 0.5f;
            float drop = height * (i == count / 2 ? 1 : 0.45f + 0.5f * dice.NextSingle());
            m.Spire(new(x, top - height * 0.08f, z), new(x, top - drop, z), width / count * 0.55f, seed + i);
        }
        return m;
    }

    /// <summary>A rock that fills a box.</summary>
    public static MeshBuilder Boulder(this MeshBuilder m, Vector3 size, int seed, int detail = 2, float bumps = 0.4f,
        Vector3 at = default) =>
        m.Rock(default, 0.52f, seed, detail, bumps).Shaped(p => at + p * size);

    /// <summary>A floating or standing slab with a level top at y = 0 and a torn underside.</summary>
    public static MeshBuilder Slab(this MeshBuilder m, Vector3 size, int seed, int detail = 3) => m
        .Rock(default, 0.6f, seed, detail, bumps: 0.35f)
        .Shaped(p => new Vector3(Square(p.X) * size.X, Math.Min(0, p.Y - 0.1f) * 1.6f * size.Y, Square(p.Z) * size.Z));

    /// <summary>Land that rises from its edges; half of its height lies below the origin.</summary>
    public static MeshBuilder Massif(this MeshBuilder m, Vector3 size, int seed, int cells = 22, float peaks = 4, bool isLevel = false) => m
        .Ground(size.X, size.Z, cells, (int)(cells * Math.Clamp(size.Z / size.X, 0.4f, 2.5f)), (x, z) =>
        {
            float across = x / size.X * 2, deep = z / size.Z * 2,
                edge = Math.Clamp((1 - MathF.Max(across * across, deep * deep)) * 2.2f, 0, 1);
            float ridge = 1 - MathF.Abs(2 * Noise.At(x / size.X * peaks + seed * 7.3f, z / size.X * peaks + seed) - 1) * 1.6f;
            float rough = Noise.At(x / size.X * peaks * 4, z / size.X * peaks * 4 + seed) * 0.25f;
            float high = isLevel ? MathF.Min(1, 0.75f + ridge * 0.4f) - rough * 0.2f : ridge * 0.75f + rough;
            return (edge * Math.Clamp(high, 0, 1) - 0.5f) * size.Y;
        });

    /// <summary>An irregular plate that lies at y = 0.</summary>
    public static Vector2[] Floe(float width, float depth, int seed)
    {
        var dice = new Random(seed);
        var points = new Vector2[9];
        for (int i = 0; i < points.Length; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f * dice.NextSingle()) * MathF.Tau / points.Length);
            points[i] = new Vector2(cos * width, sin * depth) * (0.38f + 0.12f * dice.NextSingle());
        }
        return points;
    }

    /// <summary>Snow on what is level, ice where it is steep.</summary>
    public static Color Snowy(Vector3 _, Vector3 normal) =>
        normal.Y > 0.72f ? Paints.Snow : Color.Lerp(Paints.IceDeep, Paints.Ice, 0.5f + normal.Y * 0.6f);

    // a ball bulges; this fills the corners of its box
    static float Square(float x) => MathF.Sign(x) * MathF.Sqrt(MathF.Abs(x) * 0.5f);
}
