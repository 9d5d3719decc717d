using SkiaSharp;

namespace Shardwake;

public static class Surfaces
{
    /// <summary>Plates, seams and rivets over large hulls and buildings.</summary>
    public static readonly Surface Hull = new("hull") { picture = new Picture("Panels", 512, 512, DrawPanels), pictureSize = 5 };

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
