/*
 * Holds the lighting presets that scenes start with or that triggers load in flight. Each is a
 * copy of another preset that names only its differences, so a change to basis or Space spreads to
 * what is copied from it. Static fields are set from top to bottom, so a preset has to stand below
 * the one it copies. Those taken straight from basis switch at once, apart from BossExplosion;
 * those taken from spaceLater fade in.
 */
namespace Shardwake;

/// <summary>The light of each place. The sun stands on the camera's side, or all that flies would be a shadow.</summary>
public static class Moods
{
    /// <summary>
    /// What a preset doesn't name comes from here. Bloom is set nowhere else, so these three values
    /// hold for all places.
    /// </summary>
    static readonly AmbientSetupClass basis = new()
    {
        trilight = true,
        skyColor = Color.White,
        bloomThreshold = 1,
        bloomIntensity = 0.8f,
        bloomBlurSize = 1,
        setInstantly = true,
    };

    /// <summary>
    /// Also the stem of the four moods of the first stage, through spaceLater. They keep its sun
    /// angle, its dimming and its fog start of 30, so changing one of these changes that whole
    /// flight.
    /// </summary>
    public static readonly AmbientSetupClass Space = basis with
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

    /// <summary>
    /// These moods come in while the player is flying, where a sudden switch would show. None of
    /// them names a sun angle, so the sun keeps its place while the colours fade.
    /// </summary>
    static readonly AmbientSetupClass spaceLater = Space with { setInstantly = false, fadeSpeed = 0.12f };

    /// <summary>The sun stands behind the rings.</summary>
    public static readonly AmbientSetupClass SpaceRings = spaceLater with
    {
        sunColor = Color.Hex(0xffc680),
        sunIntensity = 2.2f,
        gradientSky = Color.Hex(0x9c8cb0),
        skyColor = new(1.5f, 1.05f, 0.75f),
        fogColor = Color.Hex(0x3a2030),
    };

    /// <summary>Dust takes the warmth out of the light.</summary>
    public static readonly AmbientSetupClass SpaceBelt = spaceLater with
    {
        sunColor = Color.Hex(0xdce8ff),
        gradientSky = Color.Hex(0x6c9cb8),
        gradientEquator = Color.Hex(0x40687c),
        gradientGround = Color.Hex(0x203c4c),
        skyColor = new(0.72f, 0.78f, 0.8f),
        fogColor = Color.Hex(0x10303c),
        fogEnd = 260,
    };

    /// <summary>
    /// Copies spaceLater and not the belt that comes before it in the stage. So the fog end goes
    /// back from 260 to 380, and the ground colour is that of Space again.
    /// </summary>
    public static readonly AmbientSetupClass SpaceOutpost = spaceLater with
    {
        sunColor = Color.Hex(0xffe8c8),
        sunIntensity = 2.1f,
        gradientSky = Color.Hex(0x8098e0),
        gradientEquator = Color.Hex(0x5060a0),
        skyColor = new(0.7f, 0.85f, 1.5f),
        fogColor = Color.Hex(0x141c44),
    };

    /// <summary>Cold and clear, so that red stands out: most of it shoots.</summary>
    public static readonly AmbientSetupClass SpaceRush = spaceLater with
    {
        sunColor = Color.Hex(0xf4f0dc),
        sunIntensity = 2.1f,
        gradientSky = Color.Hex(0x68a0a8),
        gradientEquator = Color.Hex(0x386878),
        gradientGround = Color.Hex(0x1c3c48),
        skyColor = new(0.5f, 0.8f, 1.1f),
        fogColor = Color.Hex(0x0c2c38),
    };

    /// <summary>
    /// The fog colour is close to the haze in Skies.Desert, 0xa88464 beside 0xb88c60. If they drift
    /// apart, distant things will stand out against the horizon.
    /// </summary>
    public static readonly AmbientSetupClass Desert = basis with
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
    /// The closest fog of all: it begins at 20 and ends at 140, which makes the place feel
    /// enclosed.
    /// </summary>
    public static readonly AmbientSetupClass Hive = basis with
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

    /// <summary>
    /// The weakest sun of all, at 1.4, and a low one, at 18 degrees.
    /// </summary>
    public static readonly AmbientSetupClass Ice = basis with
    {
        sunAngle = new(18, 20, 0),
        sunColor = Color.Hex(0xfff0e4),
        sunIntensity = 1.4f,
        gradientSky = Color.Hex(0x6c88ac),
        gradientEquator = Color.Hex(0x587088),
        gradientGround = Color.Hex(0x284050),
        fogColor = Color.Hex(0x48687c),
        fogStart = 25,
        fogEnd = 260,
    };

    /// <summary>
    /// Lit from below: the sun angle is negative, and the ground colour is brighter than the sky,
    /// the reverse of the other moods. Skies.Factory matches it, with its brightest colour at the
    /// bottom.
    /// </summary>
    public static readonly AmbientSetupClass Factory = basis with
    {
        sunAngle = new(-35, 15, 0),
        sunColor = Color.Hex(0xffac68),
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x504450),
        gradientEquator = Color.Hex(0x704c3c),
        gradientGround = Color.Hex(0xc06428),
        fogColor = Color.Hex(0x582408),
        fogStart = 20,
        fogEnd = 180,
    };

    /// <summary>
    /// Serves the last stage, its boss and the outro, so a change here shows in all three.
    /// </summary>
    public static readonly AmbientSetupClass Monument = basis with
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
    };

    /// <summary>For the moment in which a boss bursts, wherever that is.</summary>
    public static readonly AmbientSetupClass BossExplosion = basis with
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
