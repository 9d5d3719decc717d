using SkiaSharp;

namespace Shardwake.Engine;

/// <summary>Pictures for boxes of any size: dark glass with a thin bright border and cut corners.</summary>
public static class Panels
{
    [Flags]
    public enum Corners { None = 0, TopLeft = 1, TopRight = 2, BottomRight = 4, BottomLeft = 8, Slanted = TopRight | BottomLeft, All = 15 }

    /// <param name="cut">How much of a corner is missing, in units of the canvas.</param>
    public static Picture Make(string name, Color fill, Color border, float cut = 18, Corners corners = Corners.Slanted, float line = 2)
    {
        int edge = (int)MathF.Ceiling(cut + line + 2), side = edge * 2 + 8;
        return new Picture(name, side, side, canvas => Draw(canvas, side, fill, border, cut, corners, line)) { edge = edge };
    }

    static void Draw(SKCanvas canvas, float side, Color fill, Color border, float cut, Corners corners, float line)
    {
        using var shape = Outline(line / 2, side - line / 2, cut, corners);
        using var paint = new SKPaint { IsAntialias = true, Color = fill.ink };
        canvas.DrawPath(shape, paint);
        if (line <= 0 || border.a <= 0) return;
        paint.Color = border.ink;
        paint.IsStroke = true;
        paint.StrokeWidth = line;
        paint.StrokeJoin = SKStrokeJoin.Miter;
        canvas.DrawPath(shape, paint);
    }

    static SKPath Outline(float from, float to, float cut, Corners corners)
    {
        float Cut(Corners corner) => corners.HasFlag(corner) ? cut : 0;
        var path = new SKPathBuilder();
        path.MoveTo(from + Cut(Corners.TopLeft), from);
        path.LineTo(to - Cut(Corners.TopRight), from);
        path.LineTo(to, from + Cut(Corners.TopRight));
        path.LineTo(to, to - Cut(Corners.BottomRight));
        path.LineTo(to - Cut(Corners.BottomRight), to);
        path.LineTo(from + Cut(Corners.BottomLeft), to);
        path.LineTo(from, to - Cut(Corners.BottomLeft));
        path.LineTo(from, from + Cut(Corners.TopLeft));
        path.Close();
        return path.Detach();
    }
}
