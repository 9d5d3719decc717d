namespace Shardwake;

/// <summary>A mood of light: sun, ambient light, sky, fog and bloom, and how fast a scene changes to it.</summary>
public sealed record AmbientSetupClass
{
    static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>Degrees.</summary>
    public Vector3 sunAngle { get; init; } = new(50, -30, 0);
    public Color sunColor { get; init; } = grey;
    public float sunIntensity { get; init; } = 1;

    /// <summary>Below 1 light also comes from elsewhere: through clouds, fog or ice.</summary>
    public float shadowStrength { get; init; } = 1;

    /// <summary>The same from everywhere, unless the three gradient colours count.</summary>
    public Color ambientColor { get; init; } = grey;
    public bool trilight { get; init; }
    public Color gradientSky { get; init; } = grey;
    public Color gradientEquator { get; init; } = grey;
    public Color gradientGround { get; init; } = grey;

    /// <summary>Tints the sky and what is painted on it.</summary>
    public Color skyColor { get; init; } = grey;
    public Color fogColor { get; init; } = grey;
    public float fogStart { get; init; }
    public float fogEnd { get; init; } = 50;

    /// <summary>Light that is lost behind the plane of play: 0 none, 1 all.</summary>
    public float dimming { get; init; }

    public float bloomThreshold { get; init; }
    public float bloomIntensity { get; init; }
    public float bloomBlurSize { get; init; }

    /// <summary>Progress a second.</summary>
    public float fadeSpeed { get; init; } = 0.2f;
    public bool setInstantly { get; init; }

    /// <summary>Angles go the straight way, from 350 to 10 through 180. The kind of ambient light changes at once.</summary>
    public static AmbientSetupClass Lerp(AmbientSetupClass a, AmbientSetupClass b, float t) => b with
    {
        sunAngle = Mathfx.Lerp(a.sunAngle, b.sunAngle, t),
        sunColor = Mathfx.Lerp(a.sunColor, b.sunColor, t),
        sunIntensity = Mathfx.Lerp(a.sunIntensity, b.sunIntensity, t),
        shadowStrength = Mathfx.Lerp(a.shadowStrength, b.shadowStrength, t),
        ambientColor = Mathfx.Lerp(a.ambientColor, b.ambientColor, t),
        gradientSky = Mathfx.Lerp(a.above, b.above, t),
        gradientEquator = Mathfx.Lerp(a.around, b.around, t),
        gradientGround = Mathfx.Lerp(a.below, b.below, t),
        skyColor = Mathfx.Lerp(a.skyColor, b.skyColor, t),
        fogColor = Mathfx.Lerp(a.fogColor, b.fogColor, t),
        fogStart = Mathfx.Lerp(a.fogStart, b.fogStart, t),
        fogEnd = Mathfx.Lerp(a.fogEnd, b.fogEnd, t),
        dimming = Mathfx.Lerp(a.dimming, b.dimming, t),
        bloomThreshold = Mathfx.Lerp(a.bloomThreshold, b.bloomThreshold, t),
        bloomIntensity = Mathfx.Lerp(a.bloomIntensity, b.bloomIntensity, t),
        bloomBlurSize = Mathfx.Lerp(a.bloomBlurSize, b.bloomBlurSize, t),
    };

    internal Color above => trilight ? gradientSky : ambientColor;
    internal Color around => trilight ? gradientEquator : ambientColor;
    internal Color below => trilight ? gradientGround : ambientColor;
}
