namespace Shardwake;

/// <summary>The light of the lava factory, and what is painted behind it. All of it comes from below.</summary>
public static class LavaMoods
{
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x12080e),
        horizon = Color.Hex(0xb0602a),
        bottom = Color.Hex(0xd87c30),
        clouds =
        [
            new(Color.Hex(0x8c4010, 0.6f), scale: 2, cover: 0.5f) { softness = 0.8f },
            new(Color.Hex(0x180a08, 0.85f), scale: 2.6f, cover: 0.5f) { softness = 0.5f },
        ],
        haze = Color.Hex(0xf08a34, 0.85f),
        hazeHeight = 0.16f,
    }.Sky("Factory");

    /// <summary>Amber, under a dark sky. Pure red is left to what shoots.</summary>
    public static readonly AmbientSetupClass Lake = Moods.Basis with
    {
        sunAngle = new(-28, 24, 0),
        sunColor = Color.Hex(0xff9450),
        sunIntensity = 2f,
        gradientSky = Color.Hex(0x505c82),
        gradientEquator = Color.Hex(0x694b50),
        gradientGround = Color.Hex(0xdc6428),
        skyColor = new(0.86f, 0.76f, 0.72f),
        fogColor = Color.Hex(0x6c381c),
        fogStart = 30,
        fogEnd = 300,
        fadeSpeed = 0.125f,
        dimming = 0.38f,
    };

    static readonly AmbientSetupClass later = Lake with { setInstantly = false, fogStart = 22 };

    /// <summary>Violet-dark, and all at once.</summary>
    public static readonly AmbientSetupClass Hall = later with
    {
        fadeSpeed = 0.5f,
        sunColor = Color.Hex(0xffb070),
        sunIntensity = 1f,
        gradientSky = Color.Hex(0x5c5ca0),
        gradientEquator = Color.Hex(0x735878),
        gradientGround = Color.Hex(0xaf5528),
        skyColor = new(0.42f, 0.26f, 0.5f),
        fogColor = Color.Hex(0x24122c),
        fogEnd = 150,
        dimming = 0.62f,
    };

    /// <summary>Gold, from where the metal runs.</summary>
    public static readonly AmbientSetupClass Casting = Hall with
    {
        fadeSpeed = 0.3f,
        sunColor = Color.Hex(0xffb860),
        sunIntensity = 1.7f,
        gradientEquator = Color.Hex(0x9b6950),
        gradientGround = Color.Hex(0xfa963c),
        fogColor = Color.Hex(0x6c3c14),
        dimming = 0.45f,
    };

    /// <summary>Grey daylight, for once from above.</summary>
    public static readonly AmbientSetupClass Dock = Hall with
    {
        fadeSpeed = 0.3f,
        sunAngle = new(48, 20, 0),
        sunColor = Color.Hex(0xf0e0cc),
        sunIntensity = 1.7f,
        gradientSky = Color.Hex(0xafa59b),
        gradientEquator = Color.Hex(0x7d7373),
        gradientGround = Color.Hex(0x5f4b41),
        fogColor = Color.Hex(0x5c544e),
        dimming = 0.38f,
    };

    /// <summary>Brass and oil.</summary>
    public static readonly AmbientSetupClass Engines = Hall with
    {
        fadeSpeed = 0.3f,
        sunColor = Color.Hex(0xf0d080),
        gradientSky = Color.Hex(0x696946),
        gradientEquator = Color.Hex(0x736946),
        gradientGround = Color.Hex(0xaf913c),
        fogColor = Color.Hex(0x4a3c20),
        dimming = 0.45f,
    };

    public static readonly AmbientSetupClass Furnace = later with
    {
        sunIntensity = 2.2f,
        gradientGround = Color.Hex(0xff7828),
        skyColor = new(0.8f, 0.72f, 0.6f),
        fogColor = Color.Hex(0x5c2608),
        fogEnd = 200,
    };

    /// <summary>Behind the presses the smoke of the yards drifts in, before which the falls shine.</summary>
    public static readonly AmbientSetupClass Smoke = Furnace with
    {
        gradientSky = Color.Hex(0x5f5f96),
        gradientEquator = Color.Hex(0x69555f),
        skyColor = new(0.52f, 0.46f, 0.86f),
        fogColor = Color.Hex(0x4c4058),
    };

    /// <summary>Gold from the bottom.</summary>
    public static readonly AmbientSetupClass Shaft = later with
    {
        sunAngle = new(-55, 10, 0),
        sunColor = Color.Hex(0xffb45c),
        sunIntensity = 2.2f,
        gradientSky = Color.Hex(0x282332),
        gradientEquator = Color.Hex(0x6e4637),
        gradientGround = Color.Hex(0xffaa3c),
        skyColor = new(0.56f, 0.62f, 0.6f),
        fogColor = Color.Hex(0x74481c),
        fogStart = 25,
        fogEnd = 400,
    };

    /// <summary>Smoke as blue as dusk over the melt: red ships and shots stand out from it.</summary>
    public static readonly AmbientSetupClass Deep = later with
    {
        sunAngle = new(-40, 20, 0),
        sunColor = Color.Hex(0xffa050),
        sunIntensity = 2.1f,
        gradientSky = Color.Hex(0x4b5c96),
        gradientEquator = Color.Hex(0x5f5582),
        gradientGround = Color.Hex(0xff9b41),
        skyColor = new(0.5f, 0.38f, 0.9f),
        fogColor = Color.Hex(0x302c58),
        fogEnd = 140,
        dimming = 0.5f,
    };

    /// <summary>Clearer, so that the falls shine; the glow of the works stands behind the towers.</summary>
    public static readonly AmbientSetupClass Pit = Deep with
    {
        setInstantly = true,
        skyColor = new(0.9f, 0.72f, 1),
        fogColor = Color.Hex(0x302c58),
        fogEnd = 240,
    };

    /// <summary>The Dagger bleeds: the works go dark round what still glows.</summary>
    public static readonly AmbientSetupClass Wounded = Deep with
    {
        fadeSpeed = 0.4f,
        sunColor = Color.Hex(0xff7858),
        gradientGround = Color.Hex(0xf05f46),
        skyColor = new(0.42f, 0.22f, 0.8f),
        fogColor = Color.Hex(0x28143c),
        fogEnd = 170,
    };
}
