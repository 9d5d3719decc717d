using SkiaSharp;

namespace Shardwake;

/// <summary>A shape of a drawing: an outline as in SVG, filled, or drawn as a line of some width.</summary>
public readonly record struct Stroke(string path, uint color = 0xffffff, float line = 0, float alpha = 1);

/// <summary>Pictures drawn from a few shapes on a sheet of 100 x 100.</summary>
public static class Sketch
{
    const float Sheet = 100;

    public static Picture Make(string name, int size, Stroke[] strokes) => new(name, size, size, canvas =>
    {
        canvas.Scale(size / Sheet);
        foreach (var stroke in strokes) Draw(canvas, stroke);
    });

    public static void Draw(SKCanvas canvas, Stroke stroke)
    {
        using var shape = SKPath.ParseSvgPathData(stroke.path);
        shape.FillType = SKPathFillType.EvenOdd;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Color.Hex(stroke.color, stroke.alpha).ink,
            IsStroke = stroke.line > 0,
            StrokeWidth = stroke.line,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    /// <summary>Full in the middle, fading out to the left and the right. Both are shares of the width.</summary>
    public static void Band(SKCanvas canvas, SKRect place, Color color, float clearTo, float fullFrom)
    {
        var (clear, full) = (color.WithAlpha(0).ink, color.ink);
        using var fade = SKShader.CreateLinearGradient(new(place.Left, 0), new(place.Right, 0),
            [clear, full, full, clear], [clearTo, fullFrom, 1 - fullFrom, 1 - clearTo], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade };
        canvas.DrawRect(place, paint);
    }
}
