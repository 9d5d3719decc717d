/*
 * Paints the planet from back to front: a glow of air, the far half of the rings, the globe, then
 * the near half of the rings. The callback first moves the origin to the planet's middle and tilts
 * the canvas, so the helpers work in coordinates around (0, 0) with level rings and bands. Helpers
 * that clip or scale save the canvas and restore it, which the next layer relies on.
 */
using SkiaSharp;

namespace Shardwake;

/// <summary>The ringed planet, lit from the right by the sun that stands behind it.</summary>
public static class OrselPicture
{
    /// <summary>
    /// Middle is half of the picture's 1024. The outermost ring ends at 474 + 6 = 480, so it still
    /// fits.
    /// </summary>
    const float Middle = 512, Radius = 250, RingTilt = -17, RingFlatness = 0.17f;

    static readonly uint[] bands = [0x2f3f74, 0x49508c, 0x6f5f9a, 0x8f6c96, 0xc08f92, 0xdab08f, 0xb98590, 0x7d6598, 0x545894, 0x37477e, 0x2a3768];

    /// <summary>Radius, width, colour, how much it covers.</summary>
    static readonly (float radius, float width, uint color, float alpha)[] rings =
    [
        (345, 10, 0x8f86b4, 0.35f), (366, 22, 0xc9b0b4, 0.62f), (396, 28, 0xe2c4ac, 0.74f), (421, 8, 0x8f86b4, 0.3f), (446, 26, 0xb49cb4, 0.5f),
        (474, 12, 0x8478a8, 0.28f),
    ];

    public static readonly Picture Picture = new("Orsel", 1024, 1024, canvas =>
    {
        canvas.Translate(Middle, Middle);
        canvas.RotateDegrees(RingTilt);
        DrawAir(canvas);
        DrawRing(canvas, isNear: false);
        DrawGlobe(canvas);
        // This has to follow the globe: the near half crosses in front of it, while the far half
        // drawn earlier is hidden behind it.
        DrawRing(canvas, isNear: true);
    });

    static void DrawAir(SKCanvas canvas)
    {
        // The radius is 300, so the colours sit at 240, 258 and 300: the glow is strongest about
        // the globe's edge and gone at 300.
        using var air = SKShader.CreateRadialGradient(new(14, -6), Radius * 1.2f,
            [Ink(0xffb890, 0.55f), Ink(0xff9a80, 0.3f), Ink(0x8060c0, 0)], [0.8f, 0.86f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = air, IsAntialias = true };
        canvas.DrawCircle(14, -6, Radius * 1.2f, paint);
    }

    static void DrawGlobe(SKCanvas canvas)
    {
        canvas.Save();
        using var globe = new SKRoundRect(new SKRect(-Radius, -Radius, Radius, Radius), Radius);
        // Bands and shading are drawn as rectangles and ovals that overrun the disc; this clip
        // makes them round.
        canvas.ClipRoundRect(globe, antialias: true);
        DrawBands(canvas);
        Shade(canvas, new(Radius * 0.75f, -Radius * 0.3f), Radius * 1.8f,
            [Ink(0x14102c, 0), Ink(0x14102c, 0.15f), Ink(0x100e2a, 0.8f), Ink(0x0c0a22, 0.96f)], [0, 0.4f, 0.72f, 1]);
        Shade(canvas, default, Radius, [Ink(0xffc8a0, 0), Ink(0xffc8a0, 0.5f)], [0.88f, 1]);
        canvas.Restore();
    }

    /// <summary>Clouds run along the rings; each is torn a little by the next.</summary>
    static void DrawBands(SKCanvas canvas)
    {
        // The fixed seed gives the same clouds at each drawing. An extra call to dice would change
        // those after it.
        var dice = new Random(5);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        // Eleven bands give a step of 50. Each is 65 high, so neighbours overlap by 15 and the
        // blur leaves no gaps.
        float step = Radius * 2 / (bands.Length - 1);
        for (int i = 0; i < bands.Length; i++)
        {
            paint.Color = Ink(bands[i], 1);
            canvas.DrawRect(-Radius, -Radius + (i - 0.6f) * step, Radius * 2, step * 1.3f, paint);
        }
        for (int i = 0; i < 90; i++)
        {
            paint.Color = Ink(bands[dice.Next(bands.Length)], 0.35f);
            float wide = 60 + dice.NextSingle() * 260, high = 3 + dice.NextSingle() * 9;
            canvas.DrawOval((dice.NextSingle() * 2 - 1) * Radius, (dice.NextSingle() * 2 - 1) * Radius, wide / 2, high / 2, paint);
        }
    }

    static void Shade(SKCanvas canvas, SKPoint at, float radius, SKColor[] colors, float[] places)
    {
        using var shader = SKShader.CreateRadialGradient(at, radius, colors, places, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(-Radius, -Radius, Radius * 2, Radius * 2, paint);
    }

    /// <summary>Circles, seen nearly from their edge.</summary>
    static void DrawRing(SKCanvas canvas, bool isNear)
    {
        canvas.Save();
        canvas.Scale(1, RingFlatness);
        // The clip is set after flattening and cuts the circles along their long axis: the lower
        // half is near, the upper far.
        canvas.ClipRect(isNear ? new SKRect(-Middle, 0, Middle, Middle) : new SKRect(-Middle, -Middle, Middle, 0));
        foreach (var (radius, width, color, alpha) in rings)
        {
            // Made anew for each ring, as it spans that ring's width: a quarter of its alpha at
            // the left, all of it from 0.8 on, towards the sun.
            using var light = SKShader.CreateLinearGradient(new(-radius, 0), new(radius, 0),
                [Ink(color, alpha * 0.25f), Ink(color, alpha * 0.6f), Ink(color, alpha)], [0, 0.45f, 0.8f], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = light, IsStroke = true, StrokeWidth = width, IsAntialias = true };
            canvas.DrawCircle(0, 0, radius, paint);
        }
        canvas.Restore();
    }

    /// <summary>
    /// Alpha runs from 0 to 1 and is cut down to a whole byte: 0.5 becomes 127.
    /// </summary>
    static SKColor Ink(uint rgb, float alpha) => new SKColor(0xff000000 | rgb).WithAlpha((byte)(alpha * 255));
}
