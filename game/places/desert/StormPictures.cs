using SkiaSharp;

namespace Shardwake;

/// <summary>Dust and falling sand, painted at start.</summary>
static class StormPictures
{
    const int FrontWidth = 1536, FrontHeight = 400, CloudWidth = 512, CloudHeight = 192, StormSize = 512, StreakSize = 256;

    /// <summary>Low at its left end, after a quarter of its length mountain-high.</summary>
    public static readonly Picture Front = new("StormFront", FrontWidth, FrontHeight, canvas =>
    {
        // its high end stays clear at the border, or a hairline of it would stand in the sky at the low one
        canvas.ClipRect(new(0, 0, FrontWidth - 16, FrontHeight));
        DrawBillows(canvas, FrontBillows().SelectMany(Curls), new(0x6a, 0x4a, 0x3a), new(0xd8, 0xa8, 0x78));
        // dark at its foot, where it drags the sand along
        using var foot = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        foot.Shader = SKShader.CreateLinearGradient(new(0, 110), new(0, FrontHeight), [new(0x4c, 0x30, 0x2c, 0), new(0x4c, 0x30, 0x2c, 0xb0)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 0, FrontWidth, FrontHeight, foot);
    });

    public static readonly Picture Cloud = new("StormCloud", CloudWidth, CloudHeight,
        canvas => DrawBillows(canvas, CloudBillows(), new(0x3c, 0x28, 0x20), new(0x8c, 0x60, 0x40)));

    /// <summary>What leaves these on one side comes in on the other.</summary>
    public static readonly Picture
        Inside = new("StormInside", StormSize, StormSize, DrawInside),
        Sandfall = new("Sandfall", StreakSize, StreakSize, canvas => DrawStreaks(canvas, between: 50)),
        SandVeil = new("SandVeil", StreakSize, StreakSize, canvas => DrawStreaks(canvas, between: 0));

    /// <summary>Far ones first, small ones in front.</summary>
    static IEnumerable<(SKPoint at, float radius)> FrontBillows()
    {
        var dice = new Random(4);
        for (int row = 0; row < 4; row++)
            for (float x = 24 + row * 8; x < FrontWidth;)
            {
                float high = 48 + 250 * MathF.Pow(Math.Clamp(x / 340, 0, 1), 1.3f) * (0.82f + 0.3f * Noise.At(x * 0.0075f, 3));
                float radius = (0.3f - 0.045f * row) * high * (0.8f + 0.4f * dice.NextSingle()), top = high * (1 - row * 0.24f);
                yield return (new(x, FrontHeight - top + radius * 0.8f), radius);
                if (row == 0) yield return (new(x, FrontHeight - top * 0.45f), radius * 1.3f);
                x += radius * 0.95f;
            }
    }

    /// <summary>A billow, and what boils up out of its lit side: or all would be scales of one size.</summary>
    static IEnumerable<(SKPoint at, float radius)> Curls((SKPoint at, float radius) billow)
    {
        yield return billow;
        var dice = new Random((int)(billow.at.X * 7 + billow.at.Y));
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.85f + 0.95f * dice.NextSingle()));
            float far = billow.radius * (0.45f + 0.5f * dice.NextSingle());
            yield return (billow.at + new SKPoint(cos * far, sin * far), billow.radius * (0.3f + 0.3f * dice.NextSingle()));
        }
    }

    static IEnumerable<(SKPoint at, float radius)> CloudBillows()
    {
        var dice = new Random(9);
        for (int i = 0; i < 22; i++)
        {
            float radius = 34 + 26 * dice.NextSingle(), across = i % 11 / 10f;
            yield return (new(radius + across * (CloudWidth - 2 * radius), (i < 11 ? 70 : 124) + 16 * dice.NextSingle()), radius);
        }
    }

    /// <summary>Lit from the upper left, with soft edges.</summary>
    static void DrawBillows(SKCanvas canvas, IEnumerable<(SKPoint at, float radius)> billows, SKColor shade, SKColor lit)
    {
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var (at, radius) in billows)
        {
            var toSun = new SKPoint(radius * 0.55f, radius * 0.8f);
            using var colors = SKShader.CreateLinearGradient(at - toSun, at + toSun, [lit, shade], SKShaderTileMode.Clamp);
            using var edge = SKShader.CreateRadialGradient(at, radius, [SKColors.White, SKColors.White, SKColors.Transparent],
                [0, 0.55f, 1], SKShaderTileMode.Clamp);
            paint.Shader = SKShader.CreateCompose(colors, edge, SKBlendMode.DstIn);
            canvas.DrawCircle(at, radius, paint);
        }
    }

    /// <summary>Dust torn long by the wind: lumps with smaller lumps on them, lit from the upper left.</summary>
    static void DrawInside(SKCanvas canvas)
    {
        const int grain = 64;
        var dice = new Random(8);
        var heights = new float[StormSize, StormSize];
        var points = Enumerable.Range(0, grain * grain).Select(_ => dice.NextSingle()).ToArray();
        var pixels = new SKColor[StormSize * StormSize];
        Parallel.For(0, StormSize, y =>
        {
            for (int x = 0; x < StormSize; x++)
            {
                float u = (float)x / StormSize, v = (float)y / StormSize, share = 0.5f;
                float torn = v + 0.09f * At(u, v, 3) + 0.012f * At(u, v, 16), drawn = u + 0.16f * At(u, v, 4);
                for (int cells = 3; cells <= 24; cells *= 2, share *= 0.42f) heights[x, y] += share * MathF.Abs(2 * At(drawn, torn, cells) - 1);
            }
        });
        for (int y = 0; y < StormSize; y++)
            for (int x = 0; x < StormSize; x++)
            {
                float here = heights[x, y], above = heights[(x + StormSize - 6) % StormSize, (y + StormSize - 16) % StormSize];
                float light = Math.Clamp(1.1f * here * here + 0.9f * (here - above) + 0.1f, 0, 1);
                pixels[y * StormSize + x] = Color.Lerp(Color.Hex(0x2c1a15), Color.Hex(0xb47a50), light).ink;
            }
        using var bitmap = new SKBitmap(StormSize, StormSize) { Pixels = pixels };
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);

        // smooth between random points, so many across and twice as many down; the last leads back to the first
        float At(float u, float v, int cells)
        {
            float x = (u + 1) * cells, y = (v + 1) * cells * 2;
            int column = (int)x, row = (int)y;
            float right = x - column, down = y - row;
            right *= right * (3 - 2 * right);
            down *= down * (3 - 2 * down);
            float Point(int i, int k) => points[(column + i) % cells + (row + k) % (cells * 2) * grain];
            return Mathfx.Lerp(Mathfx.Lerp(Point(0, 0), Point(1, 0), right), Mathfx.Lerp(Point(0, 1), Point(1, 1), right), down);
        }
    }

    static void DrawStreaks(SKCanvas canvas, byte between)
    {
        canvas.Clear(SKColors.White.WithAlpha(between));
        using var paint = new SKPaint { IsAntialias = true };
        var dice = new Random(6);
        for (int i = 0; i < 240; i++)
        {
            float x = dice.Next(StreakSize), y = dice.Next(StreakSize), length = 40 + dice.Next(120), width = 1 + 3 * dice.NextSingle();
            paint.Color = SKColors.White.WithAlpha((byte)dice.Next(50, 200));
            canvas.DrawRoundRect(x, y, width, length, 2, 2, paint);
            canvas.DrawRoundRect(x, y - StreakSize, width, length, 2, 2, paint);
        }
    }
}
