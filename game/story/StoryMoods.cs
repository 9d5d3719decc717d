namespace Shardwake;

/// <summary>Light for the story. Indoors lamps do most of it.</summary>
public static class StoryMoods
{
    public static readonly AmbientSetupClass Dark = new()
    {
        trilight = true,
        sunIntensity = 0,
        gradientSky = Color.Hex(0x30406a),
        gradientEquator = Color.Hex(0x20294a),
        gradientGround = Color.Hex(0x141a30),
        skyColor = Color.Black,
        fogColor = Color.Hex(0x05070f),
        fogStart = 10,
        fogEnd = 90,
        bloomThreshold = 1,
        bloomIntensity = 0.8f,
        bloomBlurSize = 1,
        setInstantly = true,
    };

    /// <summary>A dark room with the sky behind its windows.</summary>
    public static readonly AmbientSetupClass Watch = Dark with { skyColor = Color.White * 1.3f, fogStart = 30, fogEnd = 200 };

    /// <summary>Shaft, cockpit and launch corridor.</summary>
    public static readonly AmbientSetupClass Deck = Dark with
    {
        gradientSky = Color.Hex(0x506490),
        gradientEquator = Color.Hex(0x36456a),
        gradientGround = Color.Hex(0x1c2438),
    };

    public static readonly AmbientSetupClass Launch = Deck with { fogColor = Color.Hex(0x141226), fogEnd = 260 };

    /// <summary>Far views: nothing is lost on the way.</summary>
    public static readonly AmbientSetupClass Space = Moods.Space with { dimming = 0, fogStart = 60, fogEnd = 1600 };

    /// <summary>The blast lights all that is around, for a moment.</summary>
    public static readonly AmbientSetupClass StarBorn = Space with { skyColor = new(1.8f, 1.55f, 1.25f), sunColor = Color.Hex(0xfff0dc), sunIntensity = 3.2f };

    /// <summary>What is left of it warms the dark.</summary>
    public static readonly AmbientSetupClass NewStar = Space with { skyColor = new(1.2f, 1.03f, 0.9f) };

    /// <summary>Before the lit decks of the Lantern.</summary>
    public static readonly AmbientSetupClass Lantern = Space with { gradientSky = Color.Hex(0x9088b0), gradientEquator = Color.Hex(0x6c5c80) };

    /// <summary>Around the last core everything is lit by it.</summary>
    public static readonly AmbientSetupClass Core = Space with
    {
        sunIntensity = 0.9f,
        gradientSky = Color.Hex(0x8c6890),
        gradientEquator = Color.Hex(0x785078),
        gradientGround = Color.Hex(0x503058),
        fogColor = Color.Hex(0x6c3c64),
        fogStart = 20,
        fogEnd = 120,
        skyColor = new(1.3f, 0.7f, 1),
    };

    /// <summary>What burns behind the ship lights it.</summary>
    public static readonly AmbientSetupClass Tunnel = Dark with
    {
        gradientSky = Color.Hex(0x705040),
        gradientEquator = Color.Hex(0x604434),
        gradientGround = Color.Hex(0x402c24),
        fogColor = Color.Hex(0x30180c),
        fogEnd = 240,
    };

    public static readonly AmbientSetupClass Map = Dark with
    {
        sunAngle = new(30, -40, 0),
        sunColor = Color.Hex(0xffd9b8),
        sunIntensity = 1.3f,
        gradientSky = Color.Hex(0x8498c8),
        gradientEquator = Color.Hex(0x5c6c98),
        gradientGround = Color.Hex(0x1c2438),
        skyColor = Color.White,
        fogColor = Color.Hex(0x0a1626),
        fogStart = 30,
        fogEnd = 400,
    };

    public static readonly AmbientSetupClass MapRed = Map with { skyColor = new(2.4f, 0.7f, 0.7f), setInstantly = false, fadeSpeed = 0.4f };

    /// <summary>The near wall would keep the sun out: no shadows.</summary>
    public static readonly AmbientSetupClass Lesson = Dark with
    {
        shadowStrength = 0,
        sunAngle = new(14, -12, 0),
        sunColor = Color.Hex(0xe8f0ff),
        sunIntensity = 1.3f,
        gradientSky = Color.Hex(0x8098c0),
        gradientEquator = Color.Hex(0x4c6088),
        gradientGround = Color.Hex(0x1c2438),
        skyColor = Color.White * 0.7f,
        fogColor = Color.Hex(0x24345c),
        fogStart = 30,
        fogEnd = 180,
        dimming = 0.4f,
    };

    /// <summary>Before anything has been imagined.</summary>
    public static readonly AmbientSetupClass Lines = Dark with
    {
        sunAngle = new(20, -20, 0),
        sunColor = Color.Hex(0xc8e8ff),
        sunIntensity = 1.1f,
        gradientSky = Color.Hex(0x506c9c),
        gradientEquator = Color.Hex(0x386898),
        gradientGround = Color.Hex(0x1c5078),
        fogColor = Color.Black,
        fogStart = 20,
        fogEnd = 125,
    };

    /// <summary>All of it comes from the fire behind the ship.</summary>
    public static readonly AmbientSetupClass Reactor = Dark with
    {
        sunAngle = new(10, 150, 0),
        sunColor = Color.Hex(0xffb870),
        sunIntensity = 1.4f,
        gradientSky = Color.Hex(0x6c5c80),
        gradientEquator = Color.Hex(0x604c60),
        gradientGround = Color.Hex(0x583c30),
        skyColor = Color.Black,
        fogColor = Color.Hex(0x3c1c0c),
        fogStart = 20,
        fogEnd = 120,
    };

    /// <summary>Around the map: nothing but a glow from below.</summary>
    public static readonly Sky Table = new SkyPainter
    {
        top = Color.Hex(0x04070f),
        horizon = Color.Hex(0x0f2036),
        bottom = Color.Hex(0x050a14),
        sunWay = new(0, -0.5f, 1),
        sunColor = Color.Hex(0x3c78b0, 0.4f),
        sunSize = 0,
        sunGlow = 0.5f,
    }.Sky("Table");
}
