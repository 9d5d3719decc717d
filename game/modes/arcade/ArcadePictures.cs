using SkiaSharp;

namespace Shardwake;

/// <summary>What glows around the instruments of arcade mode; they tint it.</summary>
public static class ArcadePictures
{
    /// <summary>Broken, so that one sees it turn.</summary>
    public static readonly Picture Circle = Sketch.Make("Arcade circle", 128,
        [new("M50 4A46 46 0 0 1 92 31 M96 50A46 46 0 0 1 62 94.5 M42 95A46 46 0 0 1 8 69 M4 50A46 46 0 0 1 31 8", line: 4)]);

    public static readonly Picture Flare = new("Arcade flare", 256, 64, canvas =>
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateRadialGradient(new(0, 0), 1, [SKColors.White, SKColors.White.WithAlpha(60), SKColors.Transparent], [0, 0.3f, 1], SKShaderTileMode.Clamp);
        canvas.Translate(128, 32);
        canvas.Scale(127, 31);
        canvas.DrawRect(-1, -1, 2, 2, paint);
    });

    /// <summary>Only at the very edges: enemies come in from there.</summary>
    public static readonly Picture Vignette = new("Arcade vignette", 480, 270, canvas =>
    {
        const float depth = 0.08f;
        using var paint = new SKPaint { BlendMode = SKBlendMode.Lighten };
        foreach (var (x1, y1, x2, y2) in new[] { (0f, 0f, 480 * depth, 0f), (480f, 0f, 480 * (1 - depth), 0f), (0f, 0f, 0f, 270 * depth), (0f, 270f, 0f, 270 * (1 - depth)) })
        {
            paint.Shader = SKShader.CreateLinearGradient(new(x1, y1), new(x2, y2), [SKColors.White, SKColors.White.WithAlpha(70), SKColors.Transparent], [0, 0.35f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(0, 0, 480, 270, paint);
        }
    });
}
