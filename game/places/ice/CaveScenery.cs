using static Shardwake.SceneryKind;

namespace Shardwake;

/// <summary>The caves in the ice: floor and ceiling of their passages, and what shines behind them.</summary>
public static class CaveScenery
{
    const float Size = 1.699f, Middle = 683.19f;

    static readonly Color nearlyBlack = Color.Hex(0x1a3646);

    /// <summary>Where the ceiling of the icicle cave hangs, as its scenery is written: the icicles have their roots in it.</summary>
    static readonly Vector2[] ceiling =
    [
        new(71600, 940), new(72450, 935), new(73080, 862), new(73900, 832), new(74500, 945), new(76000, 942), new(77070, 948), new(77800, 940),
        new(78200, 940), new(78440, 972), new(78690, 890), new(78930, 880), new(79050, 945), new(79370, 1010), new(79530, 1066), new(79780, 1052),
        new(80100, 1032), new(80450, 1040), new(80900, 1000), new(81300, 950), new(81800, 915), new(82050, 856), new(82340, 828), new(82900, 735),
        new(83010, 664), new(83150, 642), new(83570, 658), new(84000, 672), new(84400, 700),
    ];

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        // the ship flies between them
        ["_04_SEG_B_01_MDL"] = Passage(1531, 861, 1, -248, 224),
        ["_04_SEG_B_02_MDL"] = Passage(1935, 864, 2, -248, 224),
        ["_04_SEG_B_03_MDL"] = Passage(1558, 882, 3, -248, 224),
        ["_04_SEG_E_01_MDL"] = Passage(1398, 861, 4, -207, 208),
        ["_04_SEG_E_02_MDL"] = Passage(1131, 865, 5, -247, 324),
        ["_04_SEG_E_03_MDL"] = Passage(1317, 863, 6, -238, 333),
        ["_04_SEG_E__04_MDL"] = Passage(2434, 864, 7, -238, 333),
        ["_04_SEG_E_05_MDL"] = Passage(3524, 864, 8, -244, 0, at: 74587),
        ["_04_SEG_E_06_MDL"] = Passage(3763, 863, 9, -244, 0, at: 81150),

        ["_04_ICECAVE_BG_01_MDL"] = Pillars(5051, 1952, 691, 1),
        ["_04_ICECAVE_BG_02_MDL"] = Pillars(3864, 1952, 672, 2),
        ["_04_ICECAVE_BG_FILL_MDL"] = Solid(m => m
            .At(default, wall => wall.Ground(15594, 2444, 50, 10, (x, z) => Bumps(x, z, 3) * 429), turn: new(-90, 0, 0))
            .Tinted((at, n) => Color.Lerp(Paints.Ice, Paints.Snow, 0.5f + n.X)), 3),

        ["_04_CAVE_MDL"] = Solid(m => m.Boulder(new(7566, 5815, 6457), 12, detail: 4, bumps: 0.5f).Tinted(Vault).Inside()),
        ["_04_CAVE_SNOW_MDL"] = Solid(m => m
            .Ground(7127, 6223, 26, 20, (x, z) => 1604 * (MathF.Pow(z / 6223 + 0.5f, 2) + 0.1f * Noise.At(x * 0.0016f, z * 0.0016f) - 0.5f))
            .Tinted(Terrain.Snowy)),
        // the near one is flat: the camera flies right beside it
        ["TEST_WALL2_MDL"] = Solid(m => m
            .At(default, pair => pair.At(default, far => Cliff(far, Slopes)).At(default, near => Cliff(near, p => p with { Y = 0 }), turn: new(0, 180, 0)))
            .Tinted(Ledges), 0.5f),
        ["TEST__04_ENTR_MDL"] = Solid(m => m
            .At(default, Mouth)
            .Tinted((at, n) => Color.Lerp(nearlyBlack, Paints.Ice, Math.Clamp(0.1f + 0.5f * n.Y - 0.25f * n.X, 0, 0.7f)))),
    };

    /// <summary>Blocks side by side, with snow on top.</summary>
    /// <param name="at">For the icicle cave: where its middle stands, to follow the ceiling.</param>
    static SceneryKind Passage(float width, float height, int seed, float floor, float roof, float at = 0) => Solid(m =>
    {
        var dice = new Random(seed);
        for (float x = -width / 2; x < width / 2 - 1;)
        {
            float next = MathF.Min(width / 2, x + Vary(dice, 34, 124));
            if (width / 2 - next < 34) next = width / 2;
            float left = at == 0 ? roof : Ceiling(at + x * Size), right = at == 0 ? roof : Ceiling(at + next * Size);
            float under = Vary(dice, 0, 9), over = Vary(dice, 0, 9);
            Block(m, dice, x, next, new(floor - under), -height / 2);
            Block(m, dice, x, next, new(left + over, right + over), height / 2);
            x = next;
        }
    }, Size);

    static float Vary(Random dice, float from, float to) => from + (to - from) * dice.NextSingle();

    /// <summary>Three winters' ice, each with a front and a shade of its own.</summary>
    /// <param name="edge">The height of its side at the way, left and right.</param>
    static void Block(MeshBuilder m, Random dice, float left, float right, Vector2 edge, float end)
    {
        float way = MathF.Sign(end - edge.X), thick = Vary(dice, 16, 44);
        var last = new Vector2(end);
        Vector2 slope = new(Vary(dice, 0, 14), Vary(dice, 0, 14)), first = edge + way * (new Vector2(thick) + slope);
        Vector2[] cuts = [edge, first, first + way * (new Vector2(Vary(dice, 30, 70)) - slope), last];
        for (int i = 0; i < 3 && (last - cuts[i]).X * way > 1; i++)
        {
            Vector2 from = cuts[i], to = (last - cuts[i + 1]).X * way > 1 ? cuts[i + 1] : last;
            float front = Vary(dice, -61, -35), lean = Math.Clamp(front + Vary(dice, -9, 9), -61, -35), shade = Vary(dice, 0.1f, 0.8f);
            m.Hull(new(left, from.X, lean), new(right, from.Y, lean), new(left, to.X, front), new(right, to.Y, front),
                    new(left, from.X, 61), new(right, from.Y, 61), new(left, to.X, 61), new(right, to.Y, 61))
                .Tinted((_, n) => n.Y > 0.6f ? Paints.Snow : Color.Lerp(Paints.IceDeep, Paints.Ice, shade + (n.Y < -0.6f ? -0.2f : 0)));
        }
    }

    /// <summary>In the units of its blocks, seen from their middle.</summary>
    static float Ceiling(float x)
    {
        int next = Array.FindIndex(ceiling, point => point.X > x);
        if (next <= 0) return ((next < 0 ? ceiling[^1] : ceiling[0]).Y - Middle) / Size;
        var (from, to) = (ceiling[next - 1], ceiling[next]);
        return (Mathfx.Lerp(from.Y, to.Y, (x - from.X) / (to.X - from.X)) - Middle) / Size;
    }

    /// <summary>Columns between two masses of ice; each fourth is missing, and light comes through the gaps.</summary>
    static SceneryKind Pillars(float width, float height, float depth, int seed) =>
        Solid(m => m.At(default, p => Pillars(p, width, height, depth, seed)).Tinted(Vault), 2);

    static void Pillars(MeshBuilder m, float width, float height, float depth, int seed)
    {
        const float spacing = 620;
        var dice = new Random(seed);
        float Mass(float x, float z) => depth * (0.55f * Bumps(x, z, seed) + 0.35f - 0.5f * MathF.Pow(z / height / 0.2f, 4));
        m.Mirror(half => half.At(new(0, -height * 0.3f, 0), mass => mass.Ground(width, height * 0.4f, (int)(width / 210), 4, Mass),
            turn: new(-90, 0, 0)), isUpright: true);
        int count = (int)(width / spacing);
        for (int i = 0; i < count; i++)
        {
            float x = (i + 0.5f - count / 2f) * spacing + 80 * (dice.NextSingle() - 0.5f), thick = spacing * (0.15f + 0.25f * dice.NextSingle());
            if (i % 4 == 3) continue;
            float z = depth * 0.3f * (dice.NextSingle() - 0.5f), waist = thick * (0.62f + 0.2f * dice.NextSingle());
            var middle = new Vector3(x + 30, -height * 0.02f, z);
            m.Horn(7, thick * 1.5f, waist, new(x, -height * 0.2f, z), middle).Horn(7, waist, thick * 1.5f, middle, new(x, height * 0.2f, z));
        }
    }

    /// <summary>Hourglasses of ice behind the plane of play, between lumps of rock: the way in, nearly black.</summary>
    static void Mouth(MeshBuilder m)
    {
        for (int i = 0; i < 5; i++)
        {
            float x = -500 + i * 250, z = 260 + i % 2 * 190, thick = 130 + i * 37 % 60;
            m.Horn(7, thick, thick * 0.45f, new(x, -620, z), new(x, -120, z)).Horn(7, thick * 0.45f, thick, new(x, -120, z), new(x, 620, z))
                .Spire(new(x + 125, -560, z - 90), new(x + 140, -230 + i * 60 % 170, z - 90), 46, i)
                .Spire(new(x + 115, 600, z - 60), new(x + 105, 230 - i * 90 % 200, z - 60), 52, i + 9);
        }
        for (int i = 0; i < 4; i++)
            m.Mirror(side => side.Boulder(new(430, 330, 1100), 3 + i, detail: 2, bumps: 0.5f, at: new(-430 + i * 290, -665, 60)), isUpright: true);
    }

    /// <summary>As high as a mountain, and seen only from where the other one stands: none of them can hide the ship.</summary>
    static void Cliff(MeshBuilder m, Func<Vector3, Vector3> shape) => m.At(new(5900, 0, 0), cliff => cliff
        .Ground(10107, 12450, 13, 16, (x, z) => 2300 * Noise.At(x * 0.0006f, z * 0.0005f + 4) + 700 * Noise.At(x * 0.0019f, z * 0.0016f))
        // or its grid would show
        .Shaped(p => p + new Vector3(Noise.At(p.X * 0.01f, p.Z * 0.011f) - 0.5f, 0, Noise.At(p.Z * 0.012f, p.X * 0.009f) - 0.5f) * 900)
        .Shaped(shape), turn: new(0, 0, 90));

    /// <summary>Towards both ends it comes down to its foot, or one would see that it has no back.</summary>
    static Vector3 Slopes(Vector3 at)
    {
        const float foot = -5300, reach = 6900;
        float left = Math.Clamp((1 - MathF.Abs(at.Z) / reach) * 2.6f + 0.5f * (Noise.At(at.Z * 0.0011f, 3) - 0.5f), 0.06f, 1);
        return at with { X = foot + (at.X - foot) * left };
    }

    static float Bumps(float x, float z, int seed) =>
        Noise.At(x * 0.0016f + seed * 9, z * 0.002f) * 0.8f + Noise.At(x * 0.006f, z * 0.006f + seed) * 0.2f - 0.5f;

    /// <summary>The more a cliff leans back, the more snow it holds.</summary>
    static Color Ledges(Vector3 at, Vector3 normal) => Color.Lerp(Vault(at, normal), Paints.Snow, Math.Clamp(normal.Y * 0.9f - 0.1f, 0, 0.5f));

    static Color Vault(Vector3 at, Vector3 normal) => Color.Lerp(Paints.IceDeep, Paints.Ice, 0.35f + 0.5f * normal.Y + 0.2f * normal.X);
}
