namespace Shardwake;

/// <summary>The light of the desert, and what is painted behind it.</summary>
public static class DesertMoods
{
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x504c6c),
        horizon = Color.Hex(0x9c7c68),
        bottom = Color.Hex(0xa87c48),
        clouds = [new(Color.Hex(0x8c7064, 0.6f), scale: 1.5f) { softness = 0.9f, flatness = 3 }],
        haze = Color.Hex(0xb88c60, 0.9f),
        hazeHeight = 0.13f,
        sunWay = new(-0.25f, 0.12f, 1),
        sunColor = Color.Hex(0xffd090),
        sunSize = 5,
        sunGlow = 0.3f,
    }.Sky("Desert");

    public static readonly AmbientSetupClass Day = Moods.Basis with
    {
        sunAngle = new(22, 40, 0),
        sunColor = Color.Hex(0xffdcac),
        sunIntensity = 1.7f,
        gradientSky = Color.Hex(0x8c80a0),
        gradientEquator = Color.Hex(0x786058),
        gradientGround = Color.Hex(0x70502c),
        fogColor = Color.Hex(0xa88464),
        fogStart = 25,
        fogEnd = 220,
    };
}
