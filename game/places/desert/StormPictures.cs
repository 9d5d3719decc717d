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
        DrawBillows(canvas, FrontBillows(), new(0x6a, 0x4a, 0x3a), new(0xd8, 0xa8, 0x78));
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
                [0, 0.8f, 1], SKShaderTileMode.Clamp);
            paint.Shader = SKShader.CreateCompose(colors, edge, SKBlendMode.DstIn);
            canvas.DrawCircle(at, radius, paint);
        }
    }

    /// <summary>Clouds torn long by the wind, each a large billow with small ones on its back, lit from the upper left.</summary>
    static void DrawInside(SKCanvas canvas)
    {
        canvas.Clear(new SKColor(0x30, 0x1c, 0x16));
        using var paint = new SKPaint { IsAntialias = true };
        using var edge = SKShader.CreateRadialGradient(default, 1, [SKColors.White, SKColors.White, SKColors.Transparent], [0, 0.7f, 1],
            SKShaderTileMode.Clamp);
        var dice = new Random(8);
        for (int i = 0; i < 34; i++)
        {
            float near = i / 34f, radius = StormSize * (0.17f - 0.08f * near) * (0.8f + 0.4f * dice.NextSingle());
            var at = new SKPoint(dice.Next(StormSize), dice.Next(StormSize));
            Billow(at, radius, 0x48 + 0x28 * near);
            for (int child = 0; child < 7; child++)
            {
                var (sin, cos) = MathF.SinCos(-0.3f - 2.5f * dice.NextSingle());
                float far = radius * (0.35f + 0.45f * dice.NextSingle());
                Billow(at + new SKPoint(cos * far * 1.7f, sin * far * 0.75f), radius * (0.22f + 0.26f * dice.NextSingle()), 0x50 + 0x30 * near);
            }
        }

        void Billow(SKPoint at, float radius, float light)
        {
            SKColor lit = new((byte)(light * 1.45f), (byte)light, (byte)(light * 0.66f)), shade = new(0x34, 0x1e, 0x18);
            using var colors = SKShader.CreateLinearGradient(new(-0.3f, -0.95f), new(0.2f, 0.5f), [lit, shade], SKShaderTileMode.Clamp);
            paint.Shader = SKShader.CreateCompose(colors, edge, SKBlendMode.DstIn);
            for (int copy = 0; copy < 9; copy++)
            {
                canvas.Save();
                canvas.Translate(at.X + (copy % 3 - 1) * StormSize, at.Y + (copy / 3 - 1) * StormSize);
                canvas.Scale(radius * 1.7f, radius * 0.85f);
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
            float x = dice.Next(StreakSize), y = dice.Next(StreakSize), length = 40 + dice.Next(120), width = 1 + 3 * dice.NextSingle();
            paint.Color = SKColors.White.WithAlpha((byte)dice.Next(50, 200));
            canvas.DrawRoundRect(x, y, width, length, 2, 2, paint);
            canvas.DrawRoundRect(x, y - StreakSize, width, length, 2, 2, paint);
        }
    }
}
