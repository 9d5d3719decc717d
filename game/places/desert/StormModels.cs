using SkiaSharp;

namespace Shardwake;

/// <summary>What is not solid in the desert: dust as high as mountains, falling sand, shafts of light, and an eye in the deep.</summary>
public static class StormModels
{
    static readonly Color dark = Color.Hex(0x6a4a3a), light = Color.Hex(0xd8a878), fallLight = Color.Hex(0xd8a468), fallDark = Color.Hex(0xb88450);

    static readonly Picture stormPicture = new("Storm", 512, 512, DrawStorm);

    static readonly Surface dust = new("dust") { blend = Blend.Transparent, isLit = false },
        farDust = dust with { isFogged = false },
        fall = new("sandfall")
        {
            blend = Blend.Transparent,
            isTwoSided = true,
            picture = new Picture("Sandfall", 256, 256, canvas => DrawStreaks(canvas, between: 50)),
            pictureSize = 7,
        },
        veil = fall with { isLit = false, picture = new Picture("SandVeil", 256, 256, canvas => DrawStreaks(canvas, between: 0)) };

    /// <summary>Half the horizon: low at its left end, then mountain-high. Its left foot is the origin.</summary>
    public static readonly SceneryKind Front = new(farDust, () => Puffs("StormFront", FrontPuffs(), dark, light));

    /// <summary>A flat lens with an upright slit, so large that one thinks of a lamp first.</summary>
    public static readonly Mesh DeepEye = new MeshBuilder("DeepEye")
        .Paint(Paints.Amber, 1.6f).Ball(default, 1, 2).Shaped(p => new Vector3(p.X * 3, p.Y * 1.3f * (1 - 0.3f * p.X * p.X), p.Z))
        .Paint(Color.Hex(0x30201c)).Hull(new(0, 1.1f, -0.9f), new(0.32f, 0, -1.25f), new(-0.32f, 0, -1.25f), new(0, -1.1f, -0.9f), new(0, 0, -0.6f))
        .Build();

    public static readonly Dictionary<string, SceneryKind> Kinds = new()
    {
        ["StormCloud"] = new(dust, () => Puffs("StormCloud", CloudPuffs(), Color.Hex(0x3c2820), Color.Hex(0x8c6040))),
        ["SandFall"] = new(fall, () => Sheets("SandFall", 6, 14, fallLight, fallDark, 0.95f)),
        ["SandVeil"] = new(veil, () => Sheets("SandVeil", 3, 24, Color.Hex(0xc08850), Color.Hex(0x804020), 0.4f)),
        ["LightShaft"] = new(HazeModels.Far, () => Sheets("LightShaft", 1, 1, Color.Hex(0xffc890), Color.Hex(0xffc890).WithAlpha(0), 0.2f)),
        ["DeepEye"] = new(Surface.Solid with { isFogged = false }, () => DeepEye),
        ["WyrmLink"] = new(Surface.Solid, () => new MeshBuilder("WyrmLink").AlongX(m => m.Model(WyrmBossModels.Segment)).Build()),
    };

    /// <summary>What is seen in the middle of it: a wall, and in front of it dust that hides the ground.</summary>
    public static readonly SceneryKind
        Inside = new(farDust with { picture = stormPicture, pictureSize = 70 }, () => Curtain("StormInside", top: 1)),
        Below = new(farDust with { picture = stormPicture, pictureSize = 46 }, () => Curtain("StormBelow", top: 0));

    /// <summary>Far ones first, small ones in front.</summary>
    static IEnumerable<(Vector3 at, float radius)> FrontPuffs()
    {
        var dice = new Random(4);
        for (int row = 0; row < 4; row++)
            for (float x = row * 9; x < 1640;)
            {
                float high = 60 + 330 * MathF.Pow(Math.Clamp(x / 420, 0, 1), 1.3f) * (0.82f + 0.3f * Noise.At(x * 0.006f, 3));
                float radius = (0.3f - 0.045f * row) * high * (0.8f + 0.4f * dice.NextSingle()), top = high * (1 - row * 0.24f);
                yield return (new(x, top - radius * 0.8f, -row * 14), radius);
                if (row == 0) yield return (new(x, top * 0.45f, 4), radius * 1.3f);
                x += radius * 0.95f;
            }
    }

    static IEnumerable<(Vector3 at, float radius)> CloudPuffs()
    {
        var dice = new Random(9);
        for (int i = 0; i < 16; i++)
        {
            float share = i % 8 / 7f, radius = 7 + 5 * dice.NextSingle();
            yield return (new(-34 + 68 * share, (i < 8 ? 5 : -4) + 6 * dice.NextSingle(), i < 8 ? 3 : 0), radius);
        }
    }

    /// <summary>Round billows that face the camera, lit from the upper left, with soft edges.</summary>
    static Mesh Puffs(string name, IEnumerable<(Vector3 at, float radius)> puffs, Color shade, Color lit)
    {
        const int sides = 14;
        float[] rings = [0.45f, 0.8f, 1];
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (var (at, radius) in puffs)
        {
            int first = vertices.Count;
            Add(0, 0);
            foreach (float ring in rings)
                for (int i = 0; i < sides; i++) Add(ring, i * MathF.Tau / sides);
            for (int i = 0; i < sides; i++)
            {
                int next = (i + 1) % sides;
                indices.AddRange([first, first + 1 + next, first + 1 + i]);
                for (int ring = 0; ring < rings.Length - 1; ring++)
                {
                    int a = first + 1 + ring * sides + i, b = first + 1 + ring * sides + next;
                    indices.AddRange([a, b, b + sides, a, b + sides, a + sides]);
                }
            }

            void Add(float far, float angle)
            {
                var (sin, cos) = MathF.SinCos(angle);
                float bump = 1 + 0.07f * MathF.Sin(angle * 5 + at.X);
                float light = 0.42f + far * (0.42f * sin - 0.3f * cos) + 0.14f * Noise.At(at.X * 0.1f + far, angle);
                vertices.Add(new Vertex(at + new Vector3(cos, sin, 0) * radius * far * bump, -Vector3.UnitZ,
                    Color.Lerp(shade, lit, light).WithAlpha(far == 1 ? 0 : 1), 0));
            }
        }
        return new Mesh(name, [.. vertices], [.. indices]);
    }

    /// <summary>Two that hang from the origin: dense in the middle, frayed at the sides, half as wide again below.</summary>
    static Mesh Sheets(string name, float width, float height, Color top, Color foot, float thickness)
    {
        (float at, float alpha)[] columns = [(-0.5f, 0), (-0.28f, 0.6f), (0, 1), (0.28f, 0.6f), (0.5f, 0)];
        float[] rows = [0, 0.1f, 0.6f, 1];
        var vertices = new List<Vertex>();
        var indices = new List<int>();
        foreach (float z in (ReadOnlySpan<float>)[0.45f, -0.45f])
            for (int row = 0; row < rows.Length; row++)
                for (int column = 0; column < columns.Length; column++)
                {
                    var (at, alpha) = columns[column];
                    float low = rows[row], wide = width * (1 + 0.5f * low) / 1.5f;
                    var color = Color.Lerp(top, foot, low);
                    int here = vertices.Count, left = here - 1, above = here - columns.Length;
                    vertices.Add(new Vertex(new(at * wide, -height * low, z), -Vector3.UnitZ, color.WithAlpha(color.a * alpha * thickness * (low == 1 ? 0.3f : 1)), 0));
                    if (row > 0 && column > 0) indices.AddRange([left, above - 1, above, left, above, here]);
                }
        return new Mesh(name, [.. vertices], [.. indices]);
    }

    /// <summary>Fills the screen; the upper half can be clear.</summary>
    static Mesh Curtain(string name, float top) => new(name,
        [.. from row in new (float y, float alpha)[] { (-24, 1), (-5.5f, 1), (-2, top), (24, top) }
            from x in new[] { -45f, 45 }
            select new Vertex(new(x, row.y, 0), -Vector3.UnitZ, Color.White.WithAlpha(row.alpha), 0)],
        [0, 2, 3, 0, 3, 1, 2, 4, 5, 2, 5, 3, 4, 6, 7, 4, 7, 5]);

    /// <summary>Drifts of dust, each with a light upper edge. What leaves the picture on one side comes in on the other.</summary>
    static void DrawStorm(SKCanvas canvas)
    {
        const int size = 512;
        canvas.Clear(new SKColor(0x4e, 0x32, 0x23));
        using var paint = new SKPaint { IsAntialias = true };
        var dice = new Random(8);
        for (int i = 0; i < 420; i++)
        {
            float x = dice.Next(size), y = dice.Next(size), radius = 14 + 60 * MathF.Pow(dice.NextSingle(), 2);
            foreach (var (shift, color) in new[] { (0.35f, new SKColor(0x2c, 0x1a, 0x14, 80)), (-0.2f, new SKColor(0x96, 0x6a, 0x48, 70)) })
                for (int copy = 0; copy < 9; copy++)
                {
                    canvas.Save();
                    canvas.Translate(x + (copy % 3 - 1) * size, y + (copy / 3 - 1) * size + shift * radius);
                    canvas.Scale(radius * 2.6f, radius * 0.8f);
                    paint.Shader = SKShader.CreateRadialGradient(default, 1, [color, color.WithAlpha(0)], [0, 1], SKShaderTileMode.Clamp);
                    canvas.DrawRect(-1, -1, 2, 2, paint);
                    canvas.Restore();
                }
        }
    }

    static void DrawStreaks(SKCanvas canvas, byte between)
    {
        canvas.Clear(SKColors.White.WithAlpha(between));
        using var paint = new SKPaint { IsAntialias = true };
        var dice = new Random(6);
        for (int i = 0; i < 240; i++)
        {
            float x = dice.Next(256), y = dice.Next(256), length = 40 + dice.Next(120), width = 1 + 3 * dice.NextSingle();
            paint.Color = SKColors.White.WithAlpha((byte)dice.Next(50, 200));
            // it goes on at the top where it leaves below
            canvas.DrawRoundRect(x, y, width, length, 2, 2, paint);
            canvas.DrawRoundRect(x, y - 256, width, length, 2, 2, paint);
        }
    }
}
