/*
 * Plays the rumble for moves of bosses: each method starts one rise and fall on the low motor and
 * one on the high. A phase is its strength (1000 is full), its curve and the share of it that
 * passes in a tick, so a speed of 0.184 lasts about 1 / 0.184 = 5.4 ticks. The fall runs its curve
 * backwards from its own strength, wherever the rise ended. The two motors don't wait for each
 * other.
 */
using static Shardwake.Mathfx;

namespace Shardwake;

/// <summary>What bosses do.</summary>
public sealed partial class RumblePresets
{
    public void RumbleB01Open()
    {
        // The fall starts from 826.646 though the rise only reached 8.889, so the low motor kicks
        // in suddenly.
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
        // Without a curve the rise is silent: it only delays the fall by about 1.2 ticks.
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
        // The fall has no curve, so its strength is never felt and the motor goes quiet right
        // after the peak.
        High(new(288.757f + Jitter(49.103f), Lerp, 0.857f), new(998.016f + Jitter(84.813f), null, 0.337f));
    }

    public void RumbleB04Open()
    {
        Low(new(367.554f, Hermite, 0.802f), new(660.979f, Berp, 0.807f));
        High(new(798.156f, Coserp, 0.145f), new(900.573f, Sinerp, 0.63f));
    }

    public void RumbleB04Close()
    {
        // Strength 0 makes the rise a silent wait of about 7 ticks; then the full blow comes, just
        // as the high motor dies away.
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
}
