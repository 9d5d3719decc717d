/*
 * Plays a rumble for each game event: a method hands a rise and a fall for each motor through Low
 * and High to the RumbleController of the same owner. That controller is fetched in OnCreated, so
 * no event can be played before then. A phase is a number, an easing curve and a strength; the
 * curves are Mathfx methods, which the static import lets stand without their class. Many of the
 * numbers are drawn anew on each call, so a repeated event varies, while curves and strengths are
 * fixed.
 */
using static Shardwake.Mathfx;

namespace Shardwake;

/// <summary>Every event that the pad lets you feel, by name. Each motor rises to one strength and falls from another.</summary>
public sealed partial class RumblePresets : Component
{
    RumbleController rumbleController = null!;

    protected override void OnCreated() => rumbleController = owner.Get<RumbleController>()!;

    public void TestRumble()
    {
        Low(new(1000, Lerp, 1), new(1000, Lerp, 1));
        High(new(1000, Lerp, 1), new(1000, Lerp, 1));
    }

    public void RumbleExplosionSmall()
    {
        // Drawn once and given to both motors, so they run alike: 600 to 700 for the rise, 800 to
        // 900 for the fall. The other events that use chance draw for each motor separately.
        RumblePhase rise = new(600 + Rng.Range(0f, 100f), Coserp, 0.6f), fall = new(800 + Rng.Range(0f, 100f), Coserp, 0.1f);
        Low(rise, fall);
        High(rise, fall);
    }

    public void RumbleExploSmall()
    {
        Low(new(182.218f + Jitter(142.844f), Coserp, 0.512f), new(519.987f + Jitter(209.802f), Berp, 0.211f));
        High(new(217.772f + Jitter(156.235f), Experp, 0.57f), new(462.211f + Jitter(218.729f), SmoothStep, 0.23f));
    }

    public void RumbleExploMedium()
    {
        Low(new(226.661f + Jitter(124.988f), Coserp, 0.445f), new(448.878f + Jitter(357.109f), Berp, 0.184f));
        // The rise is drawn straight from its whole range, 168.202 to 480.672, where Jitter would
        // crowd it round 324.437.
        High(new(324.437f + Rng.Range(-156.235f, 156.235f), Experp, 0.379f), new(399.99f + Jitter(236.585f), SmoothStep, 0.324f));
    }

    public void RumbleExploLarge()
    {
        Low(new(342.214f + Jitter(321.398f), Coserp, 0.449f), new(1000 + Jitter(392.82f), Berp, 0.043f));
        High(new(328.881f + Jitter(370.501f), Experp, 0.477f), new(1000 + Jitter(383.893f), Berp, 0.133f));
    }

    public void RumbleExploHugeLong()
    {
        Low(new(599.985f, Experp, 0.625f), new(915.533f + Jitter(62.494f), Berp, 0.02f));
        High(new(422.212f, Experp, 0.422f), new(919.978f + Jitter(62.494f), Berp, 0.027f));
    }

    public void RumbleScorch()
    {
        Low(new(0, Lerp, 0.934f), new(288.882f + Jitter(84.813f), Experp, 0.172f));
        High(new(506.654f + Jitter(249.977f), Experp, 0.23f), new(62.221f, Berp, 0.223f));
    }

    public void RumbleDistanceExplosion()
    {
        Low(new(528.876f, Berp, 0.344f), new(244.438f, Hermite, 0.016f));
        High(new(706.649f, Experp, 0.355f), new(506.654f, Coserp, 0.023f));
    }

    public void RumbleMediumDistanceExplosion()
    {
        Low(new(1000, Berp, 0.344f), new(1000, Hermite, 0.02f));
        High(new(1000, Experp, 0.355f), new(866.646f, Coserp, 0.023f));
    }

    public void RumbleEarthquakeLong()
    {
        Low(new(1000, Hermite, 0.01f), new(1000, Hermite, 0.01f));
        High(new(400, Hermite, 0.01f), new(400, Hermite, 0.01f));
    }

    public void RumblePlayerDamage()
    {
        Low(new(773.314f, Berp, 0.434f), new(1000, Sinerp, 0.129f));
        High(new(431.101f, Berp, 0.305f), new(711.094f, Berp, 0.254f));
    }

    public void RumblePlayerExplo()
    {
        Low(new(168.885f, Experp, 0.23f), new(857.757f + Jitter(62.494f), Berp, 0.027f));
        High(new(146.663f, Coserp, 0.332f), new(853.313f + Jitter(62.494f), Berp, 0.051f));
    }

    public void RumblePlayerChargeshot()
    {
        Low(new(79.998f, Lerp, 0.84f), new(675.539f, Berp, 0.816f));
        High(new(155.552f, Lerp, 0.77f), new(124.441f, Berp, 0.59f));
    }

    public void RumblePlayerCollectOrb()
    {
        Low(new(88.887f + Jitter(49.103f), Coserp, 0.742f), new(88.887f + Jitter(49.103f), Experp, 0.633f));
        High(new(93.331f + Jitter(26.783f), Experp, 0.266f), new(111.108f + Jitter(26.783f), Coserp, 0.609f));
    }

    /// <summary>
    /// The flag picks the motor: false is the low one, true the high one.
    /// </summary>
    void Low(RumblePhase rise, RumblePhase fall) => rumbleController.RumbleCall(false, rise, fall);
    void High(RumblePhase rise, RumblePhase fall) => rumbleController.RumbleCall(true, rise, fall);

    /// <summary>Mostly small, now and then up to the full range.</summary>
    static float Jitter(float range)
    {
        // The first draw sets how far the second may go. With a range of 100 and a width of 40 the
        // result lies between -40 and 40; it comes near 100 only when both draws are extreme.
        float width = Rng.Range(0, range);
        return Rng.Range(-width, width);
    }
}
