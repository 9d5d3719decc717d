/*
 * Holds a sky made once, when the class is initialised, so that the places which refer to it share
 * one object.
 */
namespace Shardwake;

/// <summary>What is painted behind more than one place.</summary>
public static class Skies
{
    /// <summary>
    /// Down the list the clouds' scale grows from 1.6 to 3.4, while their cover falls from 0.55 to
    /// 0.35.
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

}
