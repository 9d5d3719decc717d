/*
 * Remembers each renderer's emission at the start and sets it anew from that each frame, scaled by
 * a swinging factor.
 */
namespace Shardwake;

/// <summary>Makes what glows swell and ebb, except while a hit lights it up.</summary>
public sealed class GlowSine : Component
{
    public Renderer[] rends = [];

    /// <summary>Degrees a tick.</summary>
    public float glowSpeed = 3;
    public float glowMinFactor = 1, glowMaxFactor = 2;

    Color[] baseColors = [];
    HitFlash? hitFlash;
    float glowSineProg;

    protected override void OnStarted()
    {
        baseColors = [.. rends.Select(rend => rend.emission)];
        hitFlash = owner.GetInParents<HitFlash>();
    }

    protected override void OnFrame()
    {
        // The swing moves on even during a hit, so the glow picks up where it would have been.
        float swing = Clock.Swing(ref glowSineProg, glowSpeed);
        if (hitFlash is { isFlashing: true }) return;
        float glow = glowMinFactor + (glowMaxFactor - glowMinFactor) * swing;
        // The root softens the factor: 2 gives about 1.41. A negative one counts as 0, as its root
        // would be NaN.
        for (int i = 0; i < rends.Length; i++) rends[i].emission = baseColors[i] * MathF.Sqrt(MathF.Max(0, glow));
    }
}
