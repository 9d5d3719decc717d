/*
 * Draws a lamp, its beam and its name from the time alone: Build makes the images and the letters,
 * and Show gives them all one common strength. Build has to run before Show, which uses the fields
 * it sets.
 */
using static Shardwake.Ui;

namespace Shardwake;

/// <summary>A lamp that lights its name.</summary>
public sealed class LumbraeLogo : Film
{
    static readonly Color warm = Color.Hex(0xffc978);

    static readonly Picture
        lamp = Sketch.Make("Lamp", 256, [new("M50 0V22", 0x6a5a48, 2.4f), new("M30 46C30 30 40 22 50 22C60 22 70 30 70 46Z", 0x8a765c), new("M26 46H74V50H26Z", 0xb39a74)]),
        bulb = Sketch.Make("Bulb", 256, [new("M40 50A10 10 0 0 0 60 50Z", 0xfff4d8)]);

    static readonly Picture beam = new("Beam", 512, 256, canvas =>
    {
        // The light fades to nothing at 250, just short of the picture's height of 256, so the
        // beam has no hard lower edge.
        using var light = SkiaSharp.SKShader.CreateRadialGradient(new(256, 0), 250,
            [warm.WithAlpha(0.55f).ink, warm.WithAlpha(0.12f).ink, warm.WithAlpha(0).ink], [0, 0.5f, 1], SkiaSharp.SKShaderTileMode.Clamp);
        using var paint = new SkiaSharp.SKPaint { Shader = light, IsAntialias = true };
        using var cone = SkiaSharp.SKPath.ParseSvgPathData("M226 0H286L512 256H0Z");
        canvas.DrawPath(cone, paint);
    });

    UIImage glow = null!, filament = null!;
    LogoName name = null!;

    public LumbraeLogo() => sound = Sounds.LogoLamp;

    public override void Build(SceneObject screen)
    {
        glow = screen.Image("Beam", beam, Center, 0, -14, 1100, 420);
        screen.Image("Lamp", lamp, Center, 0, 210, 300, 300);
        filament = screen.Image("Bulb", bulb, Center, 0, 210, 300, 300);
        name = new(screen, "LUMBRAE", -130, warm);
    }

    public override void Show(float time)
    {
        // it flickers twice before it burns
        float strength = time < 0.25f ? 0 : time is < 0.33f or > 0.45f and < 0.52f ? 0.5f : time < 0.62f ? 0.08f : 1;
        // Fades out over the last 0.35 seconds, from 2.15 s on at the usual length of 2.5.
        strength *= Math.Clamp((seconds - time) / 0.35f, 0, 1);
        glow.color = filament.color = Color.White.WithAlpha(strength);
        // A reach of 1 lights just the middle letter. The outermost are 3 away and need 4, reached
        // at about 1.03 s.
        name.Light(1 + Math.Max(time - 0.6f, 0) * 7, strength);
    }
}
