using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures for boxes of any size: dark glass with a thin bright border and two cut corners.</summary>
public static class Panels
{
    /// <param name="cut">How much of a corner is missing, in units of the canvas.</param>
    public static Picture Make(string name, Color fill, Color border, float cut = 18, float line = 2)
    {
        int edge = (int)MathF.Ceiling(cut + line + 2), side = edge * 2 + 8;
        return new Picture(name, side, side, canvas => Draw(canvas, side, fill, border, cut, line)) { edge = edge };
    }

    static void Draw(SKCanvas canvas, float side, Color fill, Color border, float cut, float line)
    {
        using var shape = Outline(line / 2, side - line / 2, cut);
        using var paint = new SKPaint { IsAntialias = true, Color = fill.ink };
        canvas.DrawPath(shape, paint);
        if (line <= 0 || border.a <= 0) return;
        paint.Color = border.ink;
        paint.IsStroke = true;
        paint.StrokeWidth = line;
        paint.StrokeJoin = SKStrokeJoin.Miter;
        canvas.DrawPath(shape, paint);
    }

    static SKPath Outline(float from, float to, float cut)
    {
        var path = new SKPathBuilder();
        path.MoveTo(from, from);
        path.LineTo(to - cut, from);
        path.LineTo(to, from + cut);
        path.LineTo(to, to);
        path.LineTo(from + cut, to);
        path.LineTo(from, to - cut);
        path.Close();
        return path.Detach();
    }
}
