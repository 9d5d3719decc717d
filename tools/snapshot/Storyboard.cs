/*
 * Plays a started cutscene through and lays its pictures out in a grid. Take steps the world at 60
 * frames a second, reads the current shot's number after each step and collects pictures in one
 * row per shot; Sheet then draws the rows below each other.
 */
using SkiaSharp;

namespace Shardwake.Tools;

/// <summary>A cutscene on one sheet: a row for each shot, with pictures from its first to its last moment.</summary>
static class Storyboard
{
    const int Width = 640, Height = 360, MostSeconds = 200, MostColumns = 6;

    public static SKBitmap Take(World world, float every)
    {
        using var snapshot = new Snapshot(Width, Height);
        var rows = new List<(int shot, List<SKBitmap> pictures, double begun)>();
        double next = 0;
        for (int frame = 0; frame < MostSeconds * 60; frame++)
        {
            world.Step();
            int shot = view.cutSceneGeneric?.currentScene ?? -1;
            // No cutscene, or a negative number, ends the recording; 0 is only stepped over.
            if (shot < 0) break;
            if (shot == 0) continue;
            // Compares with the last row only, so a shot that comes back later gets a new row.
            if (rows.Count == 0 || rows[^1].shot != shot)
            {
                rows.Add((shot, [], Time.now));
                next = Time.now + 0.05;
            }
            if (Time.now < next || rows[^1].pictures.Count == MostColumns) continue;
            // Counts on from the planned time, not from now, so delays don't add up: with 1.5 the
            // pictures fall due 0.05, 1.55 and 3.05 s into the shot.
            next += every;
            rows[^1].pictures.Add(snapshot.Take(world));
        }
        return Sheet(rows);
    }

    static SKBitmap Sheet(List<(int shot, List<SKBitmap> pictures, double begun)> rows)
    {
        // The longest row sets the width; shorter ones stay black at the right.
        var sheet = new SKBitmap(Width * rows.Max(row => row.pictures.Count), Height * rows.Count);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Black);
        using var font = new SKFont(SKTypeface.Default, 18);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (int y = 0; y < rows.Count; y++)
        {
            for (int x = 0; x < rows[y].pictures.Count; x++) canvas.DrawBitmap(rows[y].pictures[x], x * Width, y * Height, SKSamplingOptions.Default);
            // Drawn after the row's pictures, or they would cover it.
            canvas.DrawText($"{rows[y].shot}  {rows[y].begun:0.0} s", 8, y * Height + 22, SKTextAlign.Left, font, ink);
        }
        return sheet;
    }
}
