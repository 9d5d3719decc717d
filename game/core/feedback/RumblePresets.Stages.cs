/*
 * Plays the rumble for enemies, shots and machinery, on the low motor, the high one or both. A
 * method only starts it and returns; RumbleController then moves it on in each frame. On one motor
 * the strongest rumble is felt, so overlapping calls don't add up. How long one lasts depends on
 * the speeds alone: about 1 / rise + 1 / fall ticks.
 */
using static Shardwake.Mathfx;

namespace Shardwake;

/// <summary>What enemies, their weapons and the machines of a stage do.</summary>
public sealed partial class RumblePresets
{
    public void RumbleOhmuDigout()
    {
        // The fall at 0.016 takes some 62 ticks, against 17 on the high motor, so a deep rumble
        // stays behind.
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

    /// <summary>
    /// It is over after about 7 ticks (2.4 up, 4.6 down), so it has to be called again for as long
    /// as it should be felt.
    /// </summary>
    public void RumbleInSandfall()
    {
        Low(new(150.554f + Jitter(31.247f), Coserp, 0.418f), new(150 + Jitter(31.247f), Sinerp, 0.219f));
    }

    public void RumbleFlashbarrier()
    {
        // The low motor waits silently for about 2 ticks, since its rise has strength 0, while the
        // high one starts at once.
        Low(new(0, Berp, 0.535f), new(373.324f, Hermite, 0.809f));
        High(new(488.877f, Lerp, 0.875f), new(253.327f, Berp, 0.066f));
    }

    public void RumbleLargeGateOpen()
    {
        Low(new(93.331f, Experp, 0.324f), new(743.255f, Experp, 0.023f));
        High(new(1000, Coserp, 0.131f), new(568.875f, Berp, 0.086f));
    }

    /// <summary>
    /// The motors take turns: high rises for about 5 ticks and stops, as its fall has strength 0;
    /// low is silent for 3 ticks and then fades over 8.
    /// </summary>
    public void RumbleShriekbatScreech()
    {
        Low(new(0, Lerp, 0.305f), new(239.994f + Jitter(58.03f), Coserp, 0.129f));
        High(new(755.537f + Jitter(169.627f), Experp, 0.191f), new(0, Coserp, 0.184f));
    }

    public void RumbleGigalaser()
    {
        // Both rises take little more than a tick; the long fade, about 29 ticks here and 37 on
        // the high motor, makes up nearly all of it.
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

    /// <summary>
    /// Leaves the low motor to whatever else is running.
    /// </summary>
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
}
