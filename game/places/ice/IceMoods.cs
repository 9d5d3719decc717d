/*
 * Holds the painted sky and the moods that the rail in Ice fades through, written in the order of
 * the flight. A mood is a copy of an earlier one and names only what differs: Guns, Valley,
 * Station, Cave and Run start from later, Gate from Valley, Deep and Thaw from Cave, Oldest from
 * Deep. A value changed in one of these bases therefore reaches the copies that don't set it
 * themselves. Static fields are filled from top to bottom, so a base has to stand above its
 * copies, or they would be made before it has its values.
 */
namespace Shardwake;

/// <summary>The light of the ice, and what is painted behind it.</summary>
public static class IceMoods
{
    /// <summary>
    /// One sky serves the whole flight; the moods vary it through their skyColor. The painted sun
    /// stands only about one degree above the horizon, since 0.02 is its height over a distance of
    /// about 1.04. The light on the models comes from the sunAngle of each mood instead, so moving
    /// the one leaves the other where it is.
    /// </summary>
    public static readonly Sky Sky = new SkyPainter
    {
        top = Color.Hex(0x1a1c40),
        horizon = Color.Hex(0x5c5480),
        bottom = Color.Hex(0x2c3c58),
        clouds =
        [
            new(Color.Hex(0x5c4c7c, 0.6f), scale: 1.8f) { softness = 0.9f, flatness = 3 },
            new(Color.Hex(0x9c6c80, 0.5f), scale: 2.6f) { softness = 0.9f, flatness = 4 },
        ],
        haze = Color.Hex(0xd09484, 0.8f),
        hazeHeight = 0.12f,
        sunWay = new(0.3f, 0.02f, 1),
        sunColor = Color.Hex(0xffc8a0),
        sunSize = 3,
        sunGlow = 0.3f,
    }.Sky("Ice", stars: 1800);

    /// <summary>The sun has just gone; its warmth hangs over the water.</summary>
    public static readonly AmbientSetupClass Sea = Moods.Basis with
    {
        sunAngle = new(20, 34, 0),
        sunColor = Color.Hex(0xffc4a0),
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x6a78ac),
        gradientEquator = Color.Hex(0x5c6088),
        gradientGround = Color.Hex(0x2c3c58),
        fogColor = Color.Hex(0x6c6480),
        fogStart = 30,
        fogEnd = 420,
        dimming = 0.12f,
    };

    /// <summary>
    /// Sea is there from the start, while the moods after it are reached in flight and have to fade
    /// in. They get that from here, and with it the speed of 0.3, unless they set their own: Valley
    /// takes 0.5, Gate 0.2 and Oldest 0.15. What is set here doesn't touch Sea.
    /// </summary>
    static readonly AmbientSetupClass later = Sea with { setInstantly = false, fadeSpeed = 0.3f };

    /// <summary>Dark, so that the guns light the cave.</summary>
    public static readonly AmbientSetupClass Guns = later with
    {
        sunAngle = new(40, 20, 0),
        sunColor = Color.Hex(0x9cc4ff),
        sunIntensity = 0.8f,
        gradientSky = Color.Hex(0x40609c),
        gradientEquator = Color.Hex(0x304878),
        gradientGround = Color.Hex(0x18284c),
        fogColor = Color.Hex(0x1c4070),
        fogStart = 22,
        fogEnd = 260,
        dimming = 0.3f,
        skyColor = new(0.14f, 0.38f, 0.85f),
    };

    /// <summary>
    /// It sets no fogStart, so the 30 of Sea still holds, for Gate as well, while the fog now
    /// closes at 290 and not at 420.
    /// </summary>
    public static readonly AmbientSetupClass Valley = later with
    {
        fadeSpeed = 0.5f,
        sunAngle = new(24, 30, 0),
        sunColor = Color.Hex(0xffdcc0),
        sunIntensity = 1.6f,
        gradientSky = Color.Hex(0x8ca0c4),
        gradientEquator = Color.Hex(0x7480a4),
        gradientGround = Color.Hex(0x405878),
        fogColor = Color.Hex(0x8c8ca8),
        fogEnd = 290,
        dimming = 0.22f,
        skyColor = new(1.15f, 1.1f, 1.1f),
    };

    /// <summary>Before the gate: the same light, only colder.</summary>
    public static readonly AmbientSetupClass Gate = Valley with
    {
        fadeSpeed = 0.2f,
        sunColor = Color.Hex(0xe8e0f0),
        gradientSky = Color.Hex(0x7c98c8),
        fogColor = Color.Hex(0x6c80a4),
        skyColor = new(0.8f, 0.9f, 1.1f),
    };

    /// <summary>
    /// The strongest sun of these moods, at 1.9, with the nearest end of the fog, at 150: what is
    /// close stands out clearly, and what is far is gone sooner than elsewhere on the way. Scenery
    /// beyond that distance adds little here.
    /// </summary>
    public static readonly AmbientSetupClass Station = later with
    {
        sunAngle = new(48, 14, 0),
        sunColor = Color.Hex(0xdce8ff),
        sunIntensity = 1.9f,
        gradientSky = Color.Hex(0x88a0c8),
        gradientEquator = Color.Hex(0x647ca4),
        gradientGround = Color.Hex(0x3c4c68),
        fogColor = Color.Hex(0x3c5c80),
        fogStart = 22,
        fogEnd = 150,
        dimming = 0.34f,
        skyColor = new(0.22f, 0.36f, 0.6f),
    };

    /// <summary>Light comes through the ice itself.</summary>
    public static readonly AmbientSetupClass Cave = later with
    {
        sunAngle = new(50, 30, 0),
        sunColor = Color.Hex(0xb0e8ff),
        sunIntensity = 1.1f,
        shadowStrength = 0.5f,
        gradientSky = Color.Hex(0x4898b0),
        gradientEquator = Color.Hex(0x2c6480),
        gradientGround = Color.Hex(0x143850),
        fogColor = Color.Hex(0x2c8498),
        fogStart = 22,
        fogEnd = 190,
        dimming = 0.48f,
        skyColor = new(0.2f, 0.8f, 0.9f),
    };

    /// <summary>So dark that the ship and its shots light the way they cut.</summary>
    public static readonly AmbientSetupClass Deep = Cave with
    {
        sunColor = Color.Hex(0x8cb0ff),
        sunIntensity = 0.35f,
        gradientSky = Color.Hex(0x30508c),
        gradientEquator = Color.Hex(0x20386c),
        gradientGround = Color.Hex(0x101c40),
        fogColor = Color.Hex(0x183060),
        dimming = 0.45f,
        skyColor = new(0.1f, 0.24f, 0.6f),
    };

    /// <summary>The oldest ice is violet.</summary>
    public static readonly AmbientSetupClass Oldest = Deep with
    {
        fadeSpeed = 0.15f,
        sunColor = Color.Hex(0xd0a8ff),
        sunIntensity = 0.5f,
        gradientSky = Color.Hex(0x6c5490),
        gradientEquator = Color.Hex(0x4c3c74),
        gradientGround = Color.Hex(0x241844),
        fogColor = Color.Hex(0x382860),
        skyColor = new(0.34f, 0.24f, 0.6f),
    };

    /// <summary>The roof is thin here: the evening comes through.</summary>
    public static readonly AmbientSetupClass Thaw = Cave with
    {
        sunColor = Color.Hex(0xffe4d0),
        sunIntensity = 1.5f,
        gradientSky = Color.Hex(0x90b4cc),
        gradientEquator = Color.Hex(0x6888a8),
        gradientGround = Color.Hex(0x38506c),
        fogColor = Color.Hex(0x8090a8),
        dimming = 0.34f,
        skyColor = new(1.2f, 1.2f, 0.95f),
    };

    /// <summary>
    /// This starts from later and not from Thaw, so the softer shadowStrength of 0.5, which Cave
    /// hands on to Deep, Oldest and Thaw, ends here. Its fog is the only one with more red than
    /// blue.
    /// </summary>
    public static readonly AmbientSetupClass Run = later with
    {
        sunAngle = new(46, 10, 0),
        sunColor = Color.Hex(0xffc888),
        sunIntensity = 1.7f,
        gradientSky = Color.Hex(0x8c94b0),
        gradientEquator = Color.Hex(0x686c88),
        gradientGround = Color.Hex(0x484454),
        fogColor = Color.Hex(0x805c50),
        fogStart = 24,
        fogEnd = 170,
        dimming = 0.3f,
        skyColor = new(1.7f, 1.5f, 0.7f),
    };
}
