/*
 * Adds half of the swing to 0.5, so a swing from -1 to 1 gives an alpha from 0 to 1.
 */
namespace Shardwake;

/// <summary>The arrow in a ring pulses.</summary>
public sealed class BRush_BoostRingArrow : Component
{
    const float DegreesPerTick = 28;

    [Needed] public Renderer rendArrow = null!;

    float prog;

    protected override void OnFrame() => Lib.SetAlpha(rendArrow, 0.5f + 0.5f * Clock.Swing(ref prog, DegreesPerTick));
}
