using SkiaSharp;

namespace Shardwake;

/// <summary>The stone of the last place. Nobody has laid it: threads run up through it, turn aside together and come back.</summary>
public static class GrownStone
{
    const int Size = 512, Strands = 7;

    public static readonly Surface Surface = new("grown stone") { picture = new Picture("Grown stone", Size, Size, Draw), pictureSize = 13 };

    static void Draw(SKCanvas canvas)
    {
        canvas.Clear(SKColors.White);
        var dice = new Random(6);
        using var band = new SKPaint { Color = new SKColor(206, 202, 216, 110), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14) };
        using var thread = new SKPaint { Color = new SKColor(158, 150, 176), StrokeWidth = 2.6f, Style = SKPaintStyle.Stroke, IsAntialias = true };
        for (int strand = 0; strand < Strands; strand++)
        {
            float x = (strand + 0.6f * dice.NextSingle()) * Size / Strands, aside = dice.Next(20, 60) * (strand % 2 == 0 ? 1 : -1);
            float turn = dice.Next(40, 190), back = dice.Next(270, 420);
            int threads = dice.Next(1, 4);
            // whatever leaves on one side comes in on the other: the picture is repeated
            foreach (int side in (ReadOnlySpan<int>)[-Size, 0, Size])
            {
                canvas.DrawRect(x + side, -40, 34, Size + 80, band);
                for (int i = 0; i < threads; i++)
                    canvas.DrawPoints(SKPointMode.Polygon, Way(x + side + i * 9, aside, turn - i * 4 * MathF.Sign(aside), back + i * 4 * MathF.Sign(aside)), thread);
            }
        }
    }

    static SKPoint[] Way(float x, float aside, float turn, float back)
    {
        float slant = MathF.Abs(aside);
        return [new(x, 0), new(x, turn), new(x + aside, turn + slant), new(x + aside, back), new(x, back + slant), new(x, Size)];
    }
}
