using SkiaSharp;

namespace Shardwake;

/// <summary>Veins under a skin, to creep over what lives. It can be repeated.</summary>
static class ThousandEyeSkin
{
    public static void Draw(SKCanvas canvas)
    {
        const int size = 256;
        canvas.Clear(SKColors.White);
        using var vein = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, Color = new SKColor(150, 110, 140, 90) };
        var dice = new Random(5);
        for (int i = 0; i < 34; i++)
        {
            float x = dice.Next(size), y = dice.Next(size), angle = dice.NextSingle() * MathF.Tau;
            vein.StrokeWidth = 2 + 5 * dice.NextSingle();
            for (int step = 0; step < 9; step++)
            {
                angle += dice.NextSingle() * 1.4f - 0.7f;
                float nextX = x + 16 * MathF.Cos(angle), nextY = y + 16 * MathF.Sin(angle);
                // what leaves the picture on one side comes in on the other
                for (int copy = 0; copy < 9; copy++)
                {
                    float right = (copy % 3 - 1) * size, down = (copy / 3 - 1) * size;
                    canvas.DrawLine(x + right, y + down, nextX + right, nextY + down, vein);
                }
                (x, y) = (nextX, nextY);
            }
        }
    }
}
