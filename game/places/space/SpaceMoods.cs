namespace Shardwake;

/// <summary>How the light changes on the way through space.</summary>
public static class SpaceMoods
{
    static readonly AmbientSetupClass later = Moods.Space with { setInstantly = false, fadeSpeed = 0.12f };

    /// <summary>Dust between the rocks: what is far grows dark and blue, what is near stands out.</summary>
    public static readonly AmbientSetupClass Rocks = later with
    {
        sunIntensity = 2.4f,
        gradientEquator = Color.Hex(0x4c4884),
        gradientGround = Color.Hex(0x342c58),
        fogColor = Color.Hex(0x221c48),
        fogStart = 26,
        fogEnd = 200,
    };

    /// <summary>The sun stands behind the rings.</summary>
    public static readonly AmbientSetupClass Rings = later with
    {
        sunColor = Color.Hex(0xffc680),
        sunIntensity = 2.2f,
        gradientSky = Color.Hex(0x9c8cb0),
        skyColor = new(1.5f, 1.05f, 0.75f),
        fogColor = Color.Hex(0x3a2030),
    };

    /// <summary>Dust takes the warmth out of the light.</summary>
    public static readonly AmbientSetupClass Belt = later with
    {
        sunColor = Color.Hex(0xdce8ff),
        gradientSky = Color.Hex(0x6c9cb8),
        gradientEquator = Color.Hex(0x40687c),
        gradientGround = Color.Hex(0x203c4c),
        skyColor = new(0.72f, 0.78f, 0.8f),
        fogColor = Color.Hex(0x10303c),
        fogEnd = 260,
    };

    public static readonly AmbientSetupClass Outpost = later with
    {
        sunColor = Color.Hex(0xffe8c8),
        sunIntensity = 2.1f,
        gradientSky = Color.Hex(0x8098e0),
        gradientEquator = Color.Hex(0x5060a0),
        skyColor = new(0.72f, 0.82f, 1.2f),
        fogColor = Color.Hex(0x141c44),
    };

    /// <summary>Cold and clear, so that red stands out: most of it shoots.</summary>
    public static readonly AmbientSetupClass Rush = later with
    {
        sunColor = Color.Hex(0xf4f0dc),
        sunIntensity = 2.1f,
        gradientSky = Color.Hex(0x68a0a8),
        gradientEquator = Color.Hex(0x386878),
        gradientGround = Color.Hex(0x1c3c48),
        skyColor = new(0.5f, 0.8f, 1.1f),
        fogColor = Color.Hex(0x0c2c38),
    };
}
