namespace Shardwake;

/// <summary>The light of the ice, and what is painted behind it.</summary>
public static class IceMoods
{
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x1c2440),
        horizon = Color.Hex(0x586c88),
        bottom = Color.Hex(0x2c4c60),
        clouds = [new(Color.Hex(0x4c5c80, 0.6f), scale: 1.8f) { softness = 0.9f, flatness = 2 }],
        haze = Color.Hex(0x88889c, 0.8f),
        hazeHeight = 0.14f,
        sunWay = new(0.3f, 0.02f, 1),
        sunColor = Color.Hex(0xffd8c0, 0.8f),
        sunSize = 3,
        sunGlow = 0.3f,
    }.Sky("Ice", stars: 1800);

    public static readonly AmbientSetupClass Dusk = Moods.Basis with
    {
        sunAngle = new(18, 20, 0),
        sunColor = Color.Hex(0xfff0e4),
        sunIntensity = 1.4f,
        gradientSky = Color.Hex(0x6c88ac),
        gradientEquator = Color.Hex(0x587088),
        gradientGround = Color.Hex(0x284050),
        fogColor = Color.Hex(0x48687c),
        fogStart = 25,
        fogEnd = 260,
    };
}
