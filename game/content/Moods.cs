namespace Shardwake;

/// <summary>Light that several places share. The sun stands on the camera's side, or all that flies would be a shadow.</summary>
public static class Moods
{
    /// <summary>What every mood starts from.</summary>
    public static readonly AmbientSetupClass Basis = new()
    {
        trilight = true,
        skyColor = Color.White,
        bloomThreshold = 1,
        bloomIntensity = 0.8f,
        bloomBlurSize = 1,
        setInstantly = true,
    };

    public static readonly AmbientSetupClass Space = Basis with
    {
        sunAngle = new(36, -42, 0),
        sunColor = Color.Hex(0xffd9a8),
        sunIntensity = 1.9f,
        gradientSky = Color.Hex(0x7f8cc0),
        gradientEquator = Color.Hex(0x5c5488),
        gradientGround = Color.Hex(0x403258),
        fogColor = Color.Hex(0x1c1630),
        fogStart = 30,
        fogEnd = 380,
        dimming = 0.55f,
    };

    /// <summary>For the moment in which a boss bursts, wherever that is.</summary>
    public static readonly AmbientSetupClass BossExplosion = Basis with
    {
        sunAngle = new(10, 60, 0),
        sunColor = Color.Hex(0xfff0dc),
        sunIntensity = 3.2f,
        gradientSky = Color.Hex(0xb8a4a0),
        gradientEquator = Color.Hex(0xb09088),
        gradientGround = Color.Hex(0x806058),
        skyColor = Color.White * 1.5f,
        fogColor = Color.Hex(0xc8b8b0),
        fogStart = 40,
        fogEnd = 400,
        fadeSpeed = 0.4f,
        setInstantly = false,
    };
}
