namespace Shardwake.Engine;

/// <summary>What fills a scene beside its lamps. The picture is drawn with it; play may change it in every frame.</summary>
public sealed class Atmosphere
{
    public Color skyLight = Color.Hex(0x8090b0), sideLight = Color.Hex(0x505060), groundLight = Color.Hex(0x302830);
    public Color fog = Color.Hex(0x101828);
    public float fogStart = 30, fogEnd = 400;
    /// <summary>How much of its light a thing loses on its way from the one distance to the other, so that what is near stands out.</summary>
    public float dimming, dimStart = 22, dimEnd = 50;
    /// <summary>Multiplies the sky's picture.</summary>
    public Color skyTint = Color.White;
    public Sky? sky;
    /// <summary>Skies that will be seen in the middle of a flight: whoever draws it paints them meanwhile.</summary>
    public Sky[] later = [];
    /// <summary>Turns the sky like an object's rotation: what hangs on an object that turns alike stays before its clouds.</summary>
    public Quaternion skyRotation = Quaternion.Identity;
    /// <summary>Changes the picture from what it was to what it is, when a new one is set.</summary>
    public Sweep? sweep;
    public float bloomThreshold = 1, bloomIntensity = 1, bloomSize = 1;
}
