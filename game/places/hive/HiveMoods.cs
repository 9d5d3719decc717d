namespace Shardwake;

/// <summary>The light of the hive, and what is painted behind it.</summary>
public static class HiveMoods
{
    /// <summary>No sky at all: the far end of the hive, lit from within.</summary>
    public static readonly Sky Sky = new SkyPainter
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

    public static readonly AmbientSetupClass Walls = Moods.Basis with
    {
        sunAngle = new(50, -20, 0),
        sunColor = Color.Hex(0xffb8ac),
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x8c4868),
        gradientEquator = Color.Hex(0x683050),
        gradientGround = Color.Hex(0x4c4838),
        fogColor = Color.Hex(0x481830),
        fogStart = 20,
        fogEnd = 140,
    };
}
