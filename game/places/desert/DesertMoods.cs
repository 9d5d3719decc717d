/*
 * Defines the painted sky and a family of moods, each a copy of another with some values replaced.
 * Day starts from Moods.Basis; the moods of the flight copy it through later, while Den copies it
 * directly and RedDen copies Den. A change to Day thus reaches every mood that does not set that
 * value itself. Static fields are filled from top to bottom, so a mood must stand below the one it
 * copies.
 */
namespace Shardwake;

/// <summary>The light of the desert, and what is painted behind it.</summary>
public static class DesertMoods
{
    /// <summary>
    /// Painted once, when the class is initialised. The sun in it and the sunAngle of the moods are
    /// separate values: moving one does not move the other.
    /// </summary>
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

    /// <summary>
    /// Its fogEnd equals SeaFar in DesertGround, so the last rows of the dune sea melt into the fog
    /// instead of ending in an edge.
    /// </summary>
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

    /// <summary>
    /// Basis for moods that fade in during the flight, at 0.22 unless they set their own speed.
    /// They copy Day and not the mood before them, so a value left out goes back to that of Day:
    /// City follows Evening, yet its fog starts at 25 and not at 40.
    /// </summary>
    static readonly AmbientSetupClass later = Day with { setInstantly = false, fadeSpeed = 0.22f };

    /// <summary>
    /// Sun and gradients stay those of Day; only the fog draws in, from 220 to 150, and the dimming
    /// changes.
    /// </summary>
    public static readonly AmbientSetupClass Ruins = later with
    {
        fogColor = Color.Hex(0xa07c5c),
        fogEnd = 150,
        dimming = 0.35f,
    };

    /// <summary>Dust on all sides: the sun is only a guess.</summary>
    public static readonly AmbientSetupClass Storm = later with
    {
        sunIntensity = 0.9f,
        fogColor = Color.Hex(0x5c3c28),
        fogStart = 22,
        fogEnd = 110,
        dimming = 0.3f,
        skyColor = new(0.5f, 0.36f, 0.28f),
    };

    /// <summary>It tears open all at once.</summary>
    public static readonly AmbientSetupClass Evening = later with
    {
        fadeSpeed = 0.5f,
        sunColor = Color.Hex(0xffb870),
        sunIntensity = 2.6f,
        gradientSky = Color.Hex(0x8474b0),
        gradientEquator = Color.Hex(0x6c5070),
        gradientGround = Color.Hex(0x60403c),
        fogColor = Color.Hex(0xd09058),
        fogStart = 40,
        fogEnd = 320,
        skyColor = new(1.25f, 1, 0.8f),
    };

    /// <summary>The last sun is warm, and shadows are violet: or all would be one brown.</summary>
    public static readonly AmbientSetupClass City = later with
    {
        sunColor = Color.Hex(0xffa468),
        sunIntensity = 2.4f,
        gradientSky = Color.Hex(0x7468b0),
        gradientEquator = Color.Hex(0x5c4878),
        gradientGround = Color.Hex(0x4c3450),
        fogColor = Color.Hex(0x784858),
        fogEnd = 170,
        dimming = 0.45f,
        skyColor = new(0.85f, 0.6f, 0.62f),
    };

    /// <summary>Daylight stays behind at the rim.</summary>
    public static readonly AmbientSetupClass Pit = later with
    {
        fadeSpeed = 0.12f,
        sunIntensity = 1,
        gradientGround = Color.Hex(0x503024),
        fogColor = Color.Hex(0x2c1820),
        fogStart = 22,
        fogEnd = 90,
        dimming = 0.3f,
        skyColor = new(0.3f, 0.2f, 0.22f),
    };

    /// <summary>
    /// Copies Day and not later, so it keeps Day's own setInstantly and fadeSpeed. RedDen, which
    /// copies this one, therefore has to ask for its fade itself.
    /// </summary>
    public static readonly AmbientSetupClass Den = Day with
    {
        sunAngle = new(48, 30, 0),
        sunColor = Color.Hex(0xffc890),
        sunIntensity = 1.1f,
        gradientSky = Color.Hex(0x54403c),
        gradientEquator = Color.Hex(0x40302c),
        gradientGround = Color.Hex(0x382018),
        fogColor = Color.Hex(0x24140f),
        fogStart = 24,
        fogEnd = 190,
        dimming = 0.4f,
        skyColor = new(0.14f, 0.08f, 0.07f),
    };

    /// <summary>For the last third of its life.</summary>
    public static readonly AmbientSetupClass RedDen = Den with
    {
        setInstantly = false,
        fadeSpeed = 0.6f,
        sunColor = Color.Hex(0xff7858),
        gradientSky = Color.Hex(0x6c3430),
        gradientEquator = Color.Hex(0x58282c),
        gradientGround = Color.Hex(0x481c18),
        fogColor = Color.Hex(0x38100f),
        skyColor = new(0.24f, 0.06f, 0.06f),
    };
}
