/*
 * Draws the light shapes that sprites and particles use, each by a Skia callback on a canvas of
 * fixed size. The pictures are white or grey, so the tint comes from the renderer or particle
 * style that uses them. Most surfaces are copies of Surface.Light with another picture; Soot
 * starts from Surface.Glass and Veil sets its own blending.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>Soft shapes of light for sprites.</summary>
public static class EffectPictures
{
    /// <summary>
    /// Clear out to 0.6 of the radius, then a slow rise to full at 0.93 and a quick fall to 0 at
    /// the rim: soft inside, sharp outside.
    /// </summary>
    public static readonly Surface Ring = Light("Ring", [0, 0.6f, 0.86f, 0.93f, 0.96f, 1], [0, 0, 0.16f, 1, 0.6f, 0]);

    /// <summary>Crossed streaks, as a lens draws them around something too bright.</summary>
    public static readonly Surface Star = Surface.Light with
    {
        picture = new Picture("Star", 256, 256, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus };
            foreach (var (angle, length, width) in new[] { (0f, 126f, 5f), (90f, 90f, 4f), (45f, 50f, 3f), (135f, 50f, 3f) })
            {
                // Each streak starts again from the plain canvas; without Save and Restore the
                // turns and scales would pile up.
                canvas.Save();
                canvas.Translate(128, 128);
                canvas.RotateDegrees(angle);
                canvas.Scale(length, width);
                // A round gradient of radius 1, which the scale stretches to a streak, 126 by 5
                // for the first. It is clear at 1, so the edges of the rectangle don't show.
                paint.Shader = SKShader.CreateRadialGradient(default, 1,
                    [SKColors.White, SKColors.White.WithAlpha(90), SKColors.Transparent], [0, 0.3f, 1], SKShaderTileMode.Clamp);
                canvas.DrawRect(-1, -1, 2, 2, paint);
                canvas.Restore();
            }
        }),
    };

    /// <summary>A small cut stone with a breath of light around it.</summary>
    public static readonly Surface Gem = Surface.Light with
    {
        picture = new Picture("Gem", 64, 64, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus };
            paint.Shader = SKShader.CreateRadialGradient(new SKPoint(32, 32), 31, [SKColors.White.WithAlpha(50), SKColors.Transparent],
                [0, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(0, 0, 64, 64, paint);
            // While a shader is set, its colours stand in for the paint's, so it has to go before
            // the stone is filled.
            paint.Shader = null;
            using var stone = SKPath.ParseSvgPathData("M32 12L41 32L32 52L23 32Z");
            paint.Color = SKColors.White.WithAlpha(110);
            canvas.DrawPath(stone, paint);
            using var facet = SKPath.ParseSvgPathData("M32 12L41 32L32 36L28 32Z");
            paint.Color = SKColors.White;
            canvas.DrawPath(facet, paint);
        }),
    };

    /// <summary>Billows for fire and soot.</summary>
    public static readonly Picture Puff = new("Puff", 128, 128, canvas =>
    {
        // The fixed seed gives the same billows at each drawing; adding or reordering draws from
        // the dice changes them all.
        var dice = new Random(5);
        using var paint = new SKPaint { IsAntialias = true };
        for (int i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(dice.NextSingle() * MathF.Tau);
            // The root spreads the puffs evenly over the disc instead of crowding its middle. At
            // most 34 + 30 = 64 from the centre, they just fit the picture.
            float far = 34 * MathF.Sqrt(dice.NextSingle()), radius = 12 + 18 * dice.NextSingle();
            var at = new SKPoint(64 + cos * far, 64 + sin * far);
            byte tone = (byte)dice.Next(130, 256);
            paint.Shader = SKShader.CreateRadialGradient(at, radius, [new SKColor(tone, tone, tone, 120), SKColors.Transparent], [0, 1],
                SKShaderTileMode.Clamp);
            canvas.DrawCircle(at, radius, paint);
        }
    });

    /// <summary>Covers the whole picture evenly, whatever the distance.</summary>
    public static readonly Surface Veil = new("veil")
    {
        blend = Blend.Transparent,
        isLit = false,
        isFogged = false,
        picture = new Picture("Veil", 4, 4, canvas => canvas.Clear(SKColors.White)),
    };

    /// <summary>
    /// Has to stay below Puff: static fields are set in the order of the text, and above it both
    /// would take a null picture.
    /// </summary>
    public static readonly Surface Fire = Surface.Light with { picture = Puff }, Soot = Surface.Glass with { picture = Puff, isLit = false };

    /// <summary>
    /// Places and alphas go in pairs, so both need the same length. Clamp carries the last colour
    /// into the corners, so a last alpha above 0 would show the square.
    /// </summary>
    static Surface Light(string name, float[] places, float[] alphas) => Surface.Light with
    {
        picture = new Picture(name, 256, 256, canvas =>
        {
            using var paint = new SKPaint { IsAntialias = true };
            var colors = alphas.Select(alpha => SKColors.White.WithAlpha((byte)(alpha * 255))).ToArray();
            paint.Shader = SKShader.CreateRadialGradient(new SKPoint(128, 128), 127, colors, places, SKShaderTileMode.Clamp);
            canvas.DrawRect(0, 0, 256, 256, paint);
        }),
    };
}
