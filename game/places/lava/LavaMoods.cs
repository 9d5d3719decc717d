namespace Shardwake;

/// <summary>The light of the lava factory, and what is painted behind it.</summary>
public static class LavaMoods
{
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x1c0c08),
        horizon = Color.Hex(0x70300c),
        bottom = Color.Hex(0xa04c10),
        clouds =
        [
            new(Color.Hex(0x8c4010, 0.6f), scale: 2, cover: 0.5f) { softness = 0.8f },
            new(Color.Hex(0x180a08, 0.85f), scale: 2.6f, cover: 0.5f) { softness = 0.5f },
        ],
        haze = Color.Hex(0xb85c18, 0.8f),
        hazeHeight = 0.2f,
    }.Sky("Factory");

    public static readonly AmbientSetupClass Lake = Moods.Basis with
    {
        sunAngle = new(-35, 15, 0),
        sunColor = Color.Hex(0xffac68),
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x504450),
        gradientEquator = Color.Hex(0x704c3c),
        gradientGround = Color.Hex(0xc06428),
        fogColor = Color.Hex(0x582408),
        fogStart = 20,
        fogEnd = 180,
    };
}
