/*
 * Defines surfaces and paints the pictures for three of them with Skia, using fixed seeds. Each
 * Picture gets its pixel size and a draw method, and that method repeats the size as plain
 * numbers, so the two must change together. DrawPanels and DrawSlabs lay rectangles straight onto
 * the canvas, whereas DrawMelt works out each pixel, colours it through Glowing and copies the
 * finished bitmap over.
 */
using SkiaSharp;

namespace Shardwake;

public static class Surfaces
{
    /// <summary>Plates, seams and rivets over large hulls and buildings.</summary>
    public static readonly Surface Hull = new("hull") { picture = new Picture("Panels", 512, 512, DrawPanels), pictureSize = 5 };

    /// <summary>Great slabs with fine joints.</summary>
    public static readonly Surface Stone = new("stone") { picture = new Picture("Slabs", 512, 512, DrawSlabs), pictureSize = 8 };

    /// <summary>Dark plates that drift on something bright. It shines by itself; move the picture to let it flow.</summary>
    public static readonly Surface Melt = new("melt") { picture = new Picture("Melt", 1024, 1024, DrawMelt), pictureSize = 30, isLit = false };

    /// <summary>A light that reaches through the haze of a hall.</summary>
    public static readonly Surface Blaze = new("blaze") { isLit = false, isFogged = false };

    /// <summary>A plate grows round each of some scattered points; where two are equally far, it cracks.</summary>
    static void DrawMelt(SKCanvas canvas)
    {
        const int size = 1024, cells = 7;
        const float cell = (float)size / cells;
        // The dice are used up before the parallel loop, since Random isn't thread-safe and the
        // draw order fixes the pattern; the loop only reads the plates.
        var dice = new Random(11);
        var plates = new (Vector2 at, float tone)[cells, cells];
        for (int row = 0; row < cells; row++)
            for (int column = 0; column < cells; column++)
                plates[column, row] = (new Vector2(dice.NextSingle(), dice.NextSingle()), dice.NextSingle());

        // Each parallel step writes only its own row of this array, so no lock is needed.
        var pixels = new SKColor[size * size];
        // it may first be needed in the middle of a flight
        Parallel.For(0, size, y =>
        {
            for (int x = 0; x < size; x++)
            {
                // whole waves only, so that the picture can be repeated
                float u = x * MathF.Tau / size, v = y * MathF.Tau / size;
                // The bend moves a point by at most 9 pixels on each axis, so the cell indices
                // below may start at -1.
                var here = new Vector2(x, y) + 9 * new Vector2(MathF.Sin(4 * v + MathF.Sin(3 * u)), MathF.Sin(5 * u + MathF.Sin(2 * v)));
                float nearest = float.MaxValue, next = float.MaxValue, tone = 0;
                int column = (int)MathF.Floor(here.X / cell), row = (int)MathF.Floor(here.Y / cell);
                for (int i = column - 2; i <= column + 2; i++)
                    for (int k = row - 2; k <= row + 2; k++)
                    {
                        // Adding 2 * cells keeps the remainder from going negative: i = -3 becomes
                        // 11 and then 4. Wrapping lets plates continue across the picture's edges.
                        var (at, itsTone) = plates[(i + 2 * cells) % cells, (k + 2 * cells) % cells];
                        // The unwrapped i and k are used here, so a wrapped plate is measured from
                        // beside the pixel and not from across the picture.
                        float far = Vector2.DistanceSquared(here, (new Vector2(i, k) + at) * cell);
                        // The right side is read before anything is assigned, so the old nearest
                        // moves down to next.
                        if (far < nearest) (next, nearest, tone) = (nearest, far, itsTone);
                        else next = MathF.Min(next, far);
                    }
                // Heat is 1 where the two nearest points are equally far and falls to 0 as the gap
                // grows. Wide stays between 2 and 24, so the divisor can't reach zero.
                float wide = 13 + 11 * MathF.Sin(u + 2 * v + 1) * MathF.Sin(2 * u - v), heat = Math.Clamp(1 - (MathF.Sqrt(next) - MathF.Sqrt(nearest)) / (wide * 2.2f), 0, 1);
                pixels[y * size + x] = Glowing(tone, heat * heat);
            }
        });
        using var bitmap = new SKBitmap(size, size) { Pixels = pixels };
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }

    /// <summary>
    /// Both blends meet at the edge colour when heat is 0.25, so no step shows between plate and
    /// crack.
    /// </summary>
    static SKColor Glowing(float tone, float heat)
    {
        Color plate = Color.Lerp(Color.Hex(0x380e0c), Color.Hex(0x680f0c), tone), edge = Color.Hex(0x9b1d0e);
        return (heat < 0.25f ? Color.Lerp(plate, edge, heat * 4) : Color.Lerp(edge, Color.Hex(0xffb348), (heat - 0.25f) / 0.75f)).ink;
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
                // Odd rows shift by half a slab, and column -1 fills the 128 pixels this leaves
                // open on the left.
                var slab = SKRect.Create(column * 256 + row % 2 * 128, row * 128, 256, 128);
                // The upper bound is exclusive, so tones run from 226 to 255 and fit a byte.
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
                // Widths are multiples of 32 up to 160, cut to what is left of the row: at x = 448
                // a draw of 96 becomes 64. Each is at least 32, so the loop ends.
                int width = Math.Min(512 - x, 32 * dice.Next(1, 6));
                var plate = SKRect.Create(x, row * 64, width, 64);
                byte tone = (byte)dice.Next(205, 256);
                fill.Color = new SKColor(tone, tone, tone);
                canvas.DrawRect(plate, fill);
                canvas.DrawRect(plate, seam);
                if (dice.Next(3) == 0)
                {
                    fill.Color = new SKColor(175, 178, 190);
                    // The strip starts 10 to 39 pixels down and is 6 high, so it stays inside its
                    // 64-pixel row.
                    canvas.DrawRect(SKRect.Create(x + 8, row * 64 + 10 + dice.Next(30), width * 0.4f, 6), fill);
                }
                x += width;
            }
    }
}
