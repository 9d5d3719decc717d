using SkiaSharp;

namespace Shardwake;

public static class Surfaces
{
    /// <summary>Plates, seams and rivets over large hulls and buildings.</summary>
    public static readonly Surface Hull = new("hull") { picture = new Picture("Panels", 512, 512, DrawPanels), pictureSize = 5 };

    /// <summary>Great slabs with fine joints.</summary>
    public static readonly Surface Stone = new("stone") { picture = new Picture("Slabs", 512, 512, DrawSlabs), pictureSize = 8 };

    /// <summary>Bright veins between islands of crust. It shines by itself; move the picture to let it flow.</summary>
    public static readonly Surface Melt = new("melt") { picture = new Picture("Melt", 512, 512, DrawMelt), pictureSize = 26, isLit = false };

    static void DrawMelt(SKCanvas canvas)
    {
        using var bitmap = new SKBitmap(512, 512);
        for (int y = 0; y < 512; y++)
            for (int x = 0; x < 512; x++)
            {
                // whole waves only, so that the picture can be repeated
                float u = x * MathF.Tau / 512, v = y * MathF.Tau / 512;
                float bend = MathF.Sin(u + 2 * v + 1) + 0.5f * MathF.Sin(3 * u - v), swirl = MathF.Cos(2 * u - v) + 0.5f * MathF.Sin(u + 4 * v + 2);
                float wave = MathF.Sin(3 * u + 1.7f * bend) + MathF.Sin(5 * v + 1.9f * swirl) + 0.6f * MathF.Sin(7 * u + 6 * v + 2 * bend);
                float heat = Math.Clamp(1.1f - MathF.Abs(wave) * 0.62f, 0, 1);
                bitmap.SetPixel(x, y,
                    new SKColor((byte)(70 + 185 * heat), (byte)(24 + 150 * heat * heat), (byte)(18 + 50 * heat * heat * heat)));
            }
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }

    static void DrawSlabs(SKCanvas canvas)
    {
        canvas.Clear(SKColors.White);
        using var fill = new SKPaint();
        using var joint = new SKPaint { Color = new SKColor(186, 180, 190), StrokeWidth = 3, Style = SKPaintStyle.Stroke };
        var dice = new Random(3);
        for (int row = 0; row < 4; row++)
            for (int column = -1; column < 3; column++)
            {
                var slab = SKRect.Create(column * 256 + row % 2 * 128, row * 128, 256, 128);
                byte tone = (byte)dice.Next(226, 256);
                fill.Color = new SKColor(tone, tone, tone);
                canvas.DrawRect(slab, fill);
                canvas.DrawRect(slab, joint);
            }
    }

    static void DrawPanels(SKCanvas canvas)
    {
        canvas.Clear(SKColors.White);
        using var fill = new SKPaint();
        using var seam = new SKPaint { Color = new SKColor(150, 152, 165), StrokeWidth = 2, Style = SKPaintStyle.Stroke };
        var dice = new Random(7);
        for (int row = 0; row < 8; row++)
            for (int x = 0; x < 512;)
            {
                int width = Math.Min(512 - x, 32 * dice.Next(1, 6));
                var plate = SKRect.Create(x, row * 64, width, 64);
                byte tone = (byte)dice.Next(205, 256);
                fill.Color = new SKColor(tone, tone, tone);
                canvas.DrawRect(plate, fill);
                canvas.DrawRect(plate, seam);
                if (dice.Next(3) == 0)
                {
                    fill.Color = new SKColor(175, 178, 190);
                    canvas.DrawRect(SKRect.Create(x + 8, row * 64 + 10 + dice.Next(30), width * 0.4f, 6), fill);
                }
                x += width;
            }
    }
}
