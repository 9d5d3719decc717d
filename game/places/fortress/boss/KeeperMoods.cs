namespace Shardwake;

/// <summary>
/// The light of the last fight. The sun stands in the middle: at first it comes only through joints. Only its glow is seen, as
/// a disc would look like a shot, and outshine the core.
/// </summary>
public static class KeeperMoods
{
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x3c2468),
        horizon = Color.Hex(0x94606c),
        bottom = Color.Hex(0x5c3458),
        clouds =
        [
            new(Color.Hex(0x80407c, 0.7f), scale: 1.5f, cover: 0.5f) { softness = 0.9f },
            new(Color.Hex(0xc08868, 0.6f), scale: 2.6f, cover: 0.45f) { softness = 0.6f, flatness = 2 },
        ],
        sunWay = Vector3.UnitZ,
        sunColor = Color.Hex(0xffe0a8),
        sunSize = 0,
        sunGlow = 0.8f,
    }.Sky("Middle", stars: 900);

    public static readonly AmbientSetupClass Mask = FortressMoods.Clouds with
    {
        sunColor = Color.Hex(0xffdcb0),
        skyColor = new(0.9f, 0.75f, 0.8f),
        fogColor = Color.Hex(0x18101c),
        fogStart = 40,
        fogEnd = 360,
        dimming = 0.5f,
    };

    static readonly AmbientSetupClass later = Mask with { setInstantly = false, fadeSpeed = 0.35f };

    public static readonly AmbientSetupClass Heart = later with
    {
        sunColor = Color.Hex(0xff9890),
        sunIntensity = 1.1f,
        gradientSky = Color.Hex(0x6c3450),
        gradientEquator = Color.Hex(0x542840),
        gradientGround = Color.Hex(0x401c30),
        skyColor = new(0.4f, 0.13f, 0.19f),
        fogColor = Color.Hex(0x200810),
    };

    /// <summary>The more of the mask is gone, the more of the heart's light comes through.</summary>
    public static AmbientSetupClass Wounded(float share) => AmbientSetupClass.Lerp(Mask, Heart, share) with { setInstantly = false, fadeSpeed = 0.6f };

    /// <summary>One held note: all light goes into the depth.</summary>
    public static readonly AmbientSetupClass Hush = later with
    {
        fadeSpeed = 0.3f,
        sunColor = Color.Hex(0xc0b0ff),
        sunIntensity = 0.5f,
        gradientSky = Color.Hex(0x302848),
        gradientEquator = Color.Hex(0x241c38),
        gradientGround = Color.Hex(0x181228),
        skyColor = new(0.25f, 0.18f, 0.3f),
        fogColor = Color.Hex(0x08060c),
    };

    public static readonly AmbientSetupClass Light = later with
    {
        sunColor = Color.Hex(0xffe0c0),
        gradientSky = Color.Hex(0x7c6ca4),
        gradientEquator = Color.Hex(0x685474),
        gradientGround = Color.Hex(0x58405c),
        skyColor = new(0.62f, 0.6f, 0.9f),
        dimming = 0.2f,
    };

    /// <summary>Not brighter than shots of either side.</summary>
    public static readonly AmbientSetupClass Dawn = Light with
    {
        sunColor = Color.Hex(0xffe8b8),
        sunIntensity = 2.1f,
        gradientGround = Color.Hex(0x8c6450),
        skyColor = new(1.12f, 1.2f, 1.05f),
    };

    /// <summary>A clear morning.</summary>
    public static readonly AmbientSetupClass After = Dawn with
    {
        fadeSpeed = 0.25f,
        gradientSky = Color.Hex(0x90b0d0),
        skyColor = new(0.85f, 1.6f, 1.9f),
    };
}
