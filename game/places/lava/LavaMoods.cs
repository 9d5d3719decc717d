namespace Shardwake;

/// <summary>The light of the lava factory, and what is painted behind it. All of it comes from below.</summary>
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

    /// <summary>Ember red, under a dark sky.</summary>
    public static readonly AmbientSetupClass Lake = Moods.Basis with
    {
        sunAngle = new(-28, 24, 0),
        sunColor = Color.Hex(0xff9450),
        sunIntensity = 1.3f,
        gradientSky = Color.Hex(0x404a68),
        gradientEquator = Color.Hex(0x543c40),
        gradientGround = Color.Hex(0xb05020),
        skyColor = new(0.5f, 0.42f, 0.46f),
        fogColor = Color.Hex(0x36120c),
        fogStart = 30,
        fogEnd = 380,
        fadeSpeed = 0.125f,
    };

    static readonly AmbientSetupClass later = Lake with { setInstantly = false, fogStart = 22 };

    /// <summary>Violet-dark, and all at once.</summary>
    public static readonly AmbientSetupClass Hall = later with
    {
        fadeSpeed = 0.5f,
        sunColor = Color.Hex(0xffb070),
        sunIntensity = 0.7f,
        gradientSky = Color.Hex(0x46506c),
        gradientEquator = Color.Hex(0x64504c),
        gradientGround = Color.Hex(0x6c4428),
        skyColor = new(0.4f, 0.3f, 0.34f),
        fogColor = Color.Hex(0x26121a),
        fogEnd = 170,
    };

    public static readonly AmbientSetupClass Furnace = later with
    {
        sunIntensity = 1.5f,
        gradientGround = Color.Hex(0xd06020),
        skyColor = new(0.8f, 0.72f, 0.6f),
        fogColor = Color.Hex(0x5c2608),
        fogEnd = 200,
    };

    /// <summary>Gold from the bottom.</summary>
    public static readonly AmbientSetupClass Shaft = later with
    {
        sunAngle = new(-55, 10, 0),
        sunColor = Color.Hex(0xffb45c),
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x201c28),
        gradientEquator = Color.Hex(0x58382c),
        gradientGround = Color.Hex(0xe08830),
        skyColor = new(0.34f, 0.28f, 0.28f),
        fogColor = Color.Hex(0x381408),
        fogStart = 25,
        fogEnd = 400,
    };

    public static readonly AmbientSetupClass Deep = later with
    {
        sunAngle = new(-40, 20, 0),
        sunColor = Color.Hex(0xffa050),
        sunIntensity = 1.4f,
        gradientSky = Color.Hex(0x3c4264),
        gradientEquator = Color.Hex(0x683c48),
        gradientGround = Color.Hex(0xd86c24),
        skyColor = new(0.62f, 0.26f, 0.34f),
        fogColor = Color.Hex(0x360c18),
        fogEnd = 220,
    };

    /// <summary>The hunter bleeds.</summary>
    public static readonly AmbientSetupClass Wounded = Deep with
    {
        fadeSpeed = 0.4f,
        sunColor = Color.Hex(0xff6848),
        gradientGround = Color.Hex(0xe04420),
        skyColor = new(0.8f, 0.2f, 0.26f),
        fogColor = Color.Hex(0x4c0c14),
    };
}
