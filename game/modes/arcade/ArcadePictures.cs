/*
 * Holds the pictures that ArcUiFx shows around the multiplier. Flare and Vignette are drawn in
 * white, so that a tint gives them their colour, and both take their gradient from Fading.
 */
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
        paint.Shader = SKShader.CreateRadialGradient(new(0, 0), 1, Fading(60), [0, 0.3f, 1], SKShaderTileMode.Clamp);
        // The gradient is a circle of radius 1 around 0. Moved to the middle and stretched to 127
        // by 31, it becomes an ellipse that leaves one pixel free on each side of the 256 by 64
        // picture.
        canvas.Translate(128, 32);
        canvas.Scale(127, 31);
        canvas.DrawRect(-1, -1, 2, 2, paint);
    });

    /// <summary>Only at the very edges: enemies come in from there.</summary>
    public static readonly Picture Vignette = new("Arcade vignette", 480, 270, canvas =>
    {
        const float width = 480, height = 270, depth = 0.08f;
        using var paint = new SKPaint { BlendMode = SKBlendMode.Lighten };
        (SKPoint edge, SKPoint end)[] sides =
        [
            (new(0, 0), new(width * depth, 0)), (new(width, 0), new(width * (1 - depth), 0)),
            (new(0, 0), new(0, height * depth)), (new(0, height), new(0, height * (1 - depth))),
        ];
        foreach (var (edge, end) in sides)
        {
            // Each side fades out over 8 percent of the picture, 38.4 pixels across or 21.6 down.
            // Clamp keeps the rest transparent, so filling the whole rectangle leaves the middle
            // clear.
            paint.Shader = SKShader.CreateLinearGradient(edge, end, Fading(70), [0, 0.35f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(0, 0, width, height, paint);
        }
    });

    /// <summary>
    /// Three colours, to match the three positions that both callers pass; halfway is the alpha of
    /// the middle one, out of 255.
    /// </summary>
    static SKColor[] Fading(byte halfway) => [SKColors.White, SKColors.White.WithAlpha(halfway), SKColors.Transparent];
}
