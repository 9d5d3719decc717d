namespace Shardwake;

/// <summary>The light of the last place, and what is painted behind it.</summary>
public static class FortressMoods
{
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x281048),
        horizon = Color.Hex(0x8c5850),
        bottom = Color.Hex(0x9c6840),
        clouds =
        [
            new(Color.Hex(0x743478, 0.7f), scale: 1.6f, cover: 0.5f) { softness = 0.9f },
            new(Color.Hex(0xb07858, 0.5f), scale: 2.8f, cover: 0.4f) { softness = 0.7f },
        ],
        sunWay = new(0.3f, 0.02f, 1),
        sunColor = Color.Hex(0xffdc98),
        sunSize = 4,
        sunGlow = 0.5f,
    }.Sky("Monument", stars: 1200);

    public static readonly AmbientSetupClass Clouds = Moods.Basis with
    {
        sunAngle = new(40, 30, 0),
        sunColor = Color.Hex(0xffe0a0),
        sunIntensity = 1.6f,
        gradientSky = Color.Hex(0x605090),
        gradientEquator = Color.Hex(0x483868),
        gradientGround = Color.Hex(0x382848),
        fogColor = Color.Hex(0x282040),
        fogStart = 30,
        fogEnd = 320,
    };
}
