/*
 * Describes each backdrop as a SkyPainter filled with colours, cloud layers and a sun, which its
 * Sky method turns into the finished Sky. These are static fields of one class, so they are made
 * together and once, and scenes that name the same sky share one object. Settings a sky leaves out
 * keep the painter's defaults. Each sky has a mood of the same name in Moods; the two are set
 * separately, so change them as a pair.
 */
namespace Shardwake;

/// <summary>What is painted behind each place.</summary>
public static class Skies
{
    /// <summary>
    /// The cloud layers go from broad to fine: scale rises from 1.6 to 3.4 while cover falls from
    /// 0.55 to 0.35. The painted sun doesn't light anything by itself; the light comes from the sun
    /// angle in Moods.Space.
    /// </summary>
    public static readonly Sky Space = new SkyPainter
    {
        top = Color.Hex(0x060916),
        horizon = Color.Hex(0x141a3e),
        bottom = Color.Hex(0x0a0818),
        clouds =
        [
            new(Color.Hex(0x4a2c80, 0.8f), scale: 1.6f, cover: 0.55f) { softness = 0.9f },
            new(Color.Hex(0x1c4a86, 0.6f), scale: 2.6f, cover: 0.4f) { softness = 0.8f },
            new(Color.Hex(0x8a4a78, 0.5f), scale: 3.4f, cover: 0.35f) { softness = 0.5f },
        ],
        sunWay = new(0.55f, 0.18f, 1),
        sunColor = Color.Hex(0xffc890),
        sunSize = 4,
        sunGlow = 0.45f,
    }.Sky("Space", stars: 2500);

    /// <summary>
    /// One flattened layer of cloud, and haze in nearly the colour of the fog in Moods.Desert, so
    /// that ground and sky meet softly.
    /// </summary>
    public static readonly Sky Desert = new SkyPainter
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

    /// <summary>No sky at all: the far end of the hive, lit from within.</summary>
    public static readonly Sky Hive = new SkyPainter
    {
        top = Color.Hex(0x380c28),
        horizon = Color.Hex(0x701c48),
        bottom = Color.Hex(0x400c20),
        clouds =
        [
            new(Color.Hex(0x9c3060, 0.7f), scale: 2.2f, cover: 0.5f) { softness = 0.8f },
            new(Color.Hex(0x30081c, 0.8f), scale: 4, cover: 0.4f) { softness = 0.4f },
        ],
        sunWay = new(0.35f, 0.06f, 1),
        sunColor = Color.Hex(0xff90a0, 0.7f),
        sunSize = 0,
        sunGlow = 0.5f,
    }.Sky("Hive");

    /// <summary>
    /// With a height of 0.02 against 1 ahead, the sun sits almost on the horizon, inside the haze.
    /// </summary>
    public static readonly Sky Ice = new SkyPainter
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

    /// <summary>
    /// Names no sun. The glow comes from below, from a bottom far brighter than the top, and the
    /// dark second layer of cloud breaks it up like smoke.
    /// </summary>
    public static readonly Sky Factory = new SkyPainter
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

    /// <summary>
    /// The sun stands in the same direction as over the ice, but with no haze named and a stronger
    /// glow, 0.5 against 0.3.
    /// </summary>
    public static readonly Sky Monument = new SkyPainter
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
}
