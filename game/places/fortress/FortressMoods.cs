/*
 * Holds the ambient settings that the stage passes through, and one painted sky behind them. Each
 * mood is a copy with some values replaced: Clouds from Moods.Basis, later from Clouds, and the
 * rest from later. Static fields are set from top to bottom, so Clouds and later have to stand
 * above what copies them. Fortress.Flight starts with Clouds and names further moods at marks on
 * the way.
 */
namespace Shardwake;

/// <summary>The light of the last place, and what is painted behind it.</summary>
public static class FortressMoods
{
    /// <summary>
    /// sunWay fixes the painted sun once, almost level with the horizon; sunAngle in the moods
    /// turns the light and doesn't move it.
    /// </summary>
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

    /// <summary>
    /// What a later mood leaves out comes from here: Gate sets only fogEnd, so its fog runs from 30
    /// to 260.
    /// </summary>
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
        dimming = 0.3f,
    };

    /// <summary>
    /// The common base of the moods that fade in. fadeSpeed 0.2 holds unless a mood sets its own,
    /// as Fall, Dark and Light do.
    /// </summary>
    static readonly AmbientSetupClass later = Clouds with { setInstantly = false, fadeSpeed = 0.2f };

    /// <summary>
    /// Moods don't build on the one before them in flight: Beams names no gradientEquator, so it
    /// goes back to the 0x483868 of Clouds and doesn't keep the 0x6c5c74 of Gate.
    /// </summary>
    public static readonly AmbientSetupClass Towers = later with
    {
        sunColor = Color.Hex(0xffd080),
        sunIntensity = 1.9f,
        gradientGround = Color.Hex(0x583c48),
        skyColor = new(1.05f, 1.05f, 1),
    };

    /// <summary>Warm white, before the first hall.</summary>
    public static readonly AmbientSetupClass Gate = later with
    {
        sunColor = Color.Hex(0xffecd0),
        sunIntensity = 2,
        gradientSky = Color.Hex(0x8c80a0),
        gradientEquator = Color.Hex(0x6c5c74),
        gradientGround = Color.Hex(0x6c5448),
        skyColor = new(1.15f, 1.35f, 1.45f),
        fogEnd = 260,
    };

    /// <summary>Darker stone, so that red beams stand out.</summary>
    public static readonly AmbientSetupClass Beams = later with
    {
        sunAngle = new(48, 40, 0),
        sunColor = Color.Hex(0xffdcc0),
        sunIntensity = 1.3f,
        gradientSky = Color.Hex(0x584c80),
        skyColor = new(0.85f, 0.85f, 1),
        fogColor = Color.Hex(0x34203c),
        fogEnd = 240,
    };

    /// <summary>The sun is low, and shadows are long.</summary>
    public static readonly AmbientSetupClass Halls = later with
    {
        sunAngle = new(24, 58, 0),
        sunColor = Color.Hex(0xffd8a8),
        sunIntensity = 2.1f,
        gradientSky = Color.Hex(0x584c90),
        skyColor = new(1, 1.05f, 1.1f),
        fogEnd = 220,
    };

    /// <summary>The walls of the shaft are pale; what can't be touched sinks into haze.</summary>
    public static readonly AmbientSetupClass Fall = later with
    {
        fadeSpeed = 0.35f,
        sunColor = Color.Hex(0xffe0d0),
        sunIntensity = 2,
        gradientSky = Color.Hex(0x5c4c88),
        gradientEquator = Color.Hex(0x44346c),
        gradientGround = Color.Hex(0xa07480),
        skyColor = new(0.5f, 0.45f, 0.85f),
        fogColor = Color.Hex(0x6c3c68),
        fogStart = 24,
        fogEnd = 90,
        dimming = 0.8f,
    };

    /// <summary>What shines here shines because it was shot.</summary>
    public static readonly AmbientSetupClass Dark = later with
    {
        fadeSpeed = 0.3f,
        sunColor = Color.Hex(0xc0b0ff),
        sunIntensity = 0.1f,
        gradientSky = Color.Hex(0x181424),
        gradientEquator = Color.Hex(0x140f20),
        gradientGround = Color.Hex(0x100c18),
        skyColor = Color.Black,
        fogColor = Color.Black,
        fogEnd = 120,
    };

    /// <summary>
    /// Has the strongest sun of the moods here, 2.4. Fog distances and dimming aren't named, so
    /// they are those of Clouds: 30, 320 and 0.3.
    /// </summary>
    public static readonly AmbientSetupClass Light = later with
    {
        fadeSpeed = 0.4f,
        sunColor = Color.Hex(0xffe4a8),
        sunIntensity = 2.4f,
        gradientSky = Color.Hex(0xa08c88),
        gradientEquator = Color.Hex(0x907458),
        gradientGround = Color.Hex(0xa07c48),
        skyColor = new(1.9f, 2.2f, 1.8f),
        fogColor = Color.Hex(0x584030),
    };
}
