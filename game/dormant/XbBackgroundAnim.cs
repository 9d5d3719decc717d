/*
 * OnFrame moves the phases on by the time that has passed; Wave makes a sine of each, which shifts
 * the background or, through Pulse, becomes an alpha. The phases live in the private fields
 * between frames.
 */
namespace Shardwake;

/// <summary>A flat background whose layers drift, spin and pulse. Phases go by degrees a second.</summary>
public sealed class XbBackgroundAnim : Component
{
    [Needed] public UIRect rectTransBackground = null!;
    [Needed] public UIImage imgDarkenOverlay = null!, imgForceGlareA = null!, imgForceGlareB = null!;
    public UIImage[] imgBlobGlowGroupA = [];

    public Vector2 maxBgMove = new(35, 20), sineSpeedBgMove = new(10, 20);
    public float darkenSineSpeed = 10, forceGlareSineSpeed = 24, forceGlareRotationSpeed = 40, blobGlowASineSpeed = 80;

    /// <summary>Alpha at rest, and how much its wave adds.</summary>
    public Vector2 darken, forceGlare, blobGlowA;

    float moveX, moveY, dark, glare, glow;

    protected override void OnFrame()
    {
        rectTransBackground.position = maxBgMove * new Vector2(Wave(ref moveX, sineSpeedBgMove.X), Wave(ref moveY, sineSpeedBgMove.Y));
        Pulse(imgDarkenOverlay, darken, Wave(ref dark, darkenSineSpeed));
        Pulse(imgForceGlareA, forceGlare, Wave(ref glare, forceGlareSineSpeed));
        imgForceGlareB.color = imgForceGlareA.color;
        imgForceGlareA.owner.Rotate(new(0, 0, forceGlareRotationSpeed * Time.delta));
        imgForceGlareB.owner.Rotate(new(0, 0, -forceGlareRotationSpeed * Time.delta));
        // The blobs share one phase, which moves on once for each, so neighbours are a step apart
        // and three of them at 80 make 240 degrees a second.
        foreach (var blob in imgBlobGlowGroupA) Pulse(blob, blobGlowA, Wave(ref glow, blobGlowASineSpeed));
    }

    static float Wave(ref float phase, float speed)
    {
        phase = (phase + speed * Time.delta) % 360;
        return MathF.Sin(phase * MathF.PI / 180);
    }

    /// <summary>
    /// The wave goes below 0 too: 0.5 at rest with 0.2 added swings between 0.3 and 0.7.
    /// </summary>
    static void Pulse(UIImage image, Vector2 alpha, float wave) => image.color = image.color.WithAlpha(alpha.X + alpha.Y * wave);
}
