using static Shardwake.Mathfx;

namespace Shardwake;

/// <summary>Every event that the pad lets you feel, by name. Each motor rises to one strength and falls from another.</summary>
public sealed class RumblePresets : Component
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

    public void RumbleOhmuDigout()
    {
        Low(new(1000, Berp, 0.102f), new(902.2f, Berp, 0.016f));
        High(new(1000, Berp, 0.113f), new(1000, Hermite, 0.059f));
    }

    public void RumbleOhmuDigin()
    {
        Low(new(404.435f, Berp, 0.059f), new(893.312f, Berp, 0.023f));
        High(new(755.537f, Experp, 0.059f), new(755.537f, Sinerp, 0.195f));
    }

    public void RumbleOhmuCrawl()
    {
        Low(new(377.769f + Jitter(75.886f), SmootherStep, 0.078f), new(333.325f + Jitter(75.886f), Experp, 0.035f));
        High(new(88.887f + Jitter(35.711f), Experp, 0.082f), new(66.665f + Jitter(35.711f), Berp, 0.07f));
    }

    public void RumbleOhmuDie()
    {
        Low(new(93.331f, Lerp, 0.086f), new(1000, Coserp, 0.027f));
        High(new(834.655f, Coserp, 0.086f), new(968.865f, Lerp, 0.246f));
    }

    public void RumbleThudGeneric()
    {
        Low(new(594.238f, SmootherStep, 0.686f), new(714.324f + Jitter(124.988f), Berp, 0.29f));
        High(new(435.241f, Lerp, 0.872f), new(653.351f + Jitter(111.597f), Lerp, 0.55f));
    }

    public void RumbleInSandfall()
    {
        Low(new(150.554f + Jitter(31.247f), Coserp, 0.418f), new(150 + Jitter(31.247f), Sinerp, 0.219f));
    }

    public void RumbleFlashbarrier()
    {
        Low(new(0, Berp, 0.535f), new(373.324f, Hermite, 0.809f));
        High(new(488.877f, Lerp, 0.875f), new(253.327f, Berp, 0.066f));
    }

    public void RumbleLargeGateOpen()
    {
        Low(new(93.331f, Experp, 0.324f), new(743.255f, Experp, 0.023f));
        High(new(1000, Coserp, 0.131f), new(568.875f, Berp, 0.086f));
    }

    public void RumbleShriekbatScreech()
    {
        Low(new(0, Lerp, 0.305f), new(239.994f + Jitter(58.03f), Coserp, 0.129f));
        High(new(755.537f + Jitter(169.627f), Experp, 0.191f), new(0, Coserp, 0.184f));
    }

    public void RumbleGigalaser()
    {
        Low(new(91.399f, Experp, 0.918f), new(857.757f, Hermite, 0.035f));
        High(new(737.76f, Berp, 0.906f), new(817.758f, Coserp, 0.027f));
    }

    public void RumbleCrusher()
    {
        Low(new(783.294f, SmootherStep, 0.52f), new(844.424f, SmoothStep, 0.082f));
        High(new(955.871f, Hermite, 0.789f), new(925.689f, Sinerp, 0.484f));
    }

    public void RumblePipecrash()
    {
        Low(new(257.771f + Jitter(200.874f), Experp, 0.781f), new(546.653f + Jitter(200.874f), Berp, 0.566f));
        High(new(262.216f + Jitter(142.844f), Coserp, 0.719f), new(693.316f + Jitter(142.844f), Berp, 0.746f));
    }

    public void RumblePlayerDamage(int playerId = 0)
    {
        Low(new(773.314f, Berp, 0.434f), new(1000, Sinerp, 0.129f));
        High(new(431.101f, Berp, 0.305f), new(711.094f, Berp, 0.254f));
    }

    public void RumblePlayerExplo(int playerId = 0)
    {
        Low(new(168.885f, Experp, 0.23f), new(857.757f + Jitter(62.494f), Berp, 0.027f));
        High(new(146.663f, Coserp, 0.332f), new(853.313f + Jitter(62.494f), Berp, 0.051f));
    }

    public void RumblePlayerChargeshot(int playerId = 0)
    {
        Low(new(79.998f, Lerp, 0.84f), new(675.539f, Berp, 0.816f));
        High(new(155.552f, Lerp, 0.77f), new(124.441f, Berp, 0.59f));
    }

    public void RumblePlayerCollectOrb()
    {
        Low(new(88.887f + Jitter(49.103f), Coserp, 0.742f), new(88.887f + Jitter(49.103f), Experp, 0.633f));
        High(new(93.331f + Jitter(26.783f), Experp, 0.266f), new(111.108f + Jitter(26.783f), Coserp, 0.609f));
    }

    public void RumbleWpnLaser()
    {
        High(new(969.177f, Sinerp, 0.903f), new(551.098f, Sinerp, 0.266f));
    }

    public void RumbleWpnGenericshot()
    {
        Low(new(617.763f + Jitter(116.061f), Berp, 0.775f), new(644.429f + Jitter(116.061f), Experp, 0.642f));
        High(new(404.435f + Jitter(124.988f), Hermite, 0.566f), new(191.106f + Jitter(107.133f), SmoothStep, 0.496f));
    }

    public void RumbleWpnStrongshot()
    {
        Low(new(648.315f, Hermite, 0.293f), new(851.989f, Hermite, 0.647f));
        High(new(335.205f, Lerp, 0.4f), new(319.183f, Coserp, 0.519f));
    }

    public void RumbleWpnDeepshot()
    {
        Low(new(733.429f, SmootherStep, 0.487f), new(977.447f, Berp, 0.215f));
        High(new(348.511f, Experp, 0.998f), new(482.604f, Lerp, 0.373f));
    }

    public void RumbleB01Open()
    {
        Low(new(8.889f, Berp, 0.184f), new(826.646f, Hermite, 0.441f));
        High(new(350.28f, Lerp, 0.822f), new(895.935f, SmootherStep, 0.055f));
    }

    public void RumbleB03Greeting()
    {
        Low(new(964.386f, Berp, 0.341f), new(739.349f, Berp, 0.723f));
        High(new(894.195f, Hermite, 0.235f), new(682.464f, SmoothStep, 0.027f));
    }

    public void RumbleB03TentacleSmash()
    {
        Low(new(897.857f, Sinerp, 0.269f), new(919.978f + Jitter(116.061f), SmootherStep, 0.208f));
        High(new(874.816f, null, 0.845f), new(887.664f, Lerp, 0.608f));
    }

    public void RumbleB03Blow()
    {
        Low(new(626.651f, Experp, 0.156f), new(528.876f, Sinerp, 0.035f));
        High(new(648.873f, Experp, 0.055f), new(928.866f, Sinerp, 0.055f));
    }

    public void RumbleB03Pain()
    {
        Low(new(982.024f, Coserp, 0.615f), new(804.425f, Experp, 0.047f));
        High(new(860.046f, null, 0.241f), new(337.463f, Experp, 0.289f));
    }

    public void RumbleB04Flashbarrier()
    {
        Low(new(151.107f + Jitter(40.175f), Experp, 0.559f), new(137.774f + Jitter(84.813f), Experp, 0.523f));
        High(new(746.648f + Jitter(49.103f), Coserp, 0.316f), new(146.663f + Jitter(84.813f), Experp, 0.234f));
    }

    public void RumbleB04Rebound()
    {
        Low(new(515.543f + Jitter(40.175f), Experp, 0.858f), new(351.103f + Jitter(84.813f), Berp, 0.448f));
        High(new(457.767f + Jitter(49.103f), Experp, 0.815f), new(58.228f + Jitter(84.813f), SmootherStep, 0.746f));
    }

    public void RumbleB04Fireball()
    {
        Low(new(456.665f + Jitter(40.175f), Berp, 0.611f), new(784.606f + Jitter(84.813f), SmootherStep, 0.774f));
        High(new(288.757f + Jitter(49.103f), Lerp, 0.857f), new(998.016f + Jitter(84.813f), null, 0.337f));
    }

    public void RumbleB04Open()
    {
        Low(new(367.554f, Hermite, 0.802f), new(660.979f, Berp, 0.807f));
        High(new(798.156f, Coserp, 0.145f), new(900.573f, Sinerp, 0.63f));
    }

    public void RumbleB04Close()
    {
        Low(new(0, Hermite, 0.141f), new(1000, Berp, 0.391f));
        High(new(798.156f, Coserp, 0.406f), new(900.573f, Berp, 0.199f));
    }

    public void RumbleB08Greeting()
    {
        Low(new(1000, Experp, 0.5f), new(1000, Experp, 0.492f));
        High(new(519.987f, Experp, 0.086f), new(839.979f, Experp, 0.027f));
    }

    public void RumbleB08Longshot()
    {
        Low(new(218.841f, Coserp, 0.693f), new(628.052f + Jitter(124.988f), SmoothStep, 0.688f));
        High(new(787.048f, Berp, 0.335f), new(408.233f + Jitter(111.597f), Lerp, 0.316f));
    }

    public void RumbleB08Introscene()
    {
        Low(new(471.1f, Experp, 0.023f), new(1000, Sinerp, 0.031f));
        High(new(115.553f, Coserp, 0.031f), new(1000, SmootherStep, 0.027f));
    }

    void Low(RumblePhase rise, RumblePhase fall) => rumbleController.RumbleCall(false, rise, fall);
    void High(RumblePhase rise, RumblePhase fall) => rumbleController.RumbleCall(true, rise, fall);

    /// <summary>Mostly small, now and then up to the full range.</summary>
    static float Jitter(float range)
    {
        float width = Rng.Range(0, range);
        return Rng.Range(-width, width);
    }
}
