namespace Shardwake;

/// <summary>The light of the hive, and what is painted behind it.</summary>
public static class HiveMoods
{
    /// <summary>No sky at all: the far end of the hive, lit from within.</summary>
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x2c1038),
        horizon = Color.Hex(0x843c74),
        bottom = Color.Hex(0x2c1034),
        clouds =
        [
            new(Color.Hex(0x8c4880, 0.6f), scale: 2.2f) { softness = 0.9f },
            new(Color.Hex(0x1c0828, 0.8f), scale: 3.4f, cover: 0.45f) { softness = 0.8f },
        ],
        sunColor = Color.Hex(0xe09cb8, 0.7f),
        sunSize = 0,
        sunGlow = 0.5f,
    }.Sky("Hive");

    /// <summary>The last grey of the day.</summary>
    public static readonly AmbientSetupClass Stair = Moods.Basis with
    {
        sunAngle = new(40, 40, 0),
        sunColor = Color.Hex(0xe4e0f0),
        sunIntensity = 2.7f,
        gradientSky = Color.Hex(0x7c7ca8),
        gradientEquator = Color.Hex(0x545078),
        gradientGround = Color.Hex(0x483c5c),
        fogColor = Color.Hex(0x3c3458),
        fogStart = 22,
        fogEnd = 130,
        dimming = 0.25f,
        skyColor = new(0.72f, 0.86f, 1.15f),
    };

    public static readonly AmbientSetupClass Walls = Moods.Basis with
    {
        setInstantly = false,
        fadeSpeed = 0.22f,
        sunAngle = new(40, -30, 0),
        sunColor = Color.Hex(0xffe4d4),
        sunIntensity = 1.8f,
        gradientSky = Color.Hex(0xa0749c),
        gradientEquator = Color.Hex(0x744a80),
        gradientGround = Color.Hex(0x5c3444),
        fogColor = Color.Hex(0x4a1c50),
        fogStart = 22,
        fogEnd = 110,
        dimming = 0.2f,
        skyColor = new(1, 0.9f, 1),
    };

    /// <summary>Nearly black, or the heart wouldn't be the only light.</summary>
    public static readonly AmbientSetupClass Heart = Walls with
    {
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x503858),
        gradientEquator = Color.Hex(0x38243c),
        gradientGround = Color.Hex(0x6c3420),
        fogColor = Color.Hex(0x1c0c24),
        fogEnd = 280,
        dimming = 0.66f,
        skyColor = new(0.2f, 0.15f, 0.24f),
    };

    /// <summary>Amber from below: something down there is awake.</summary>
    public static readonly AmbientSetupClass Watch = Walls with
    {
        gradientSky = Color.Hex(0x6c5084),
        gradientEquator = Color.Hex(0x60406c),
        gradientGround = Color.Hex(0xa86430),
        fogColor = Color.Hex(0x4a1c38),
        fogEnd = 140,
        skyColor = new(0.95f, 0.62f, 0.58f),
    };

    public static readonly AmbientSetupClass Eye = Watch with
    {
        fogColor = Color.Hex(0x40182e),
        fogEnd = 280,
        dimming = 0.3f,
        skyColor = new(0.5f, 0.34f, 0.4f),
    };

    /// <summary>Darker behind the fight: red shots cross red walls here.</summary>
    public static readonly AmbientSetupClass Arena = Watch with { setInstantly = true, fogEnd = 170, dimming = 0.42f, skyColor = new(0.6f, 0.4f, 0.42f) };
}
