using System.Collections;

namespace Shardwake;

/// <summary>Switched on, it brings the rolling melt to another pace, and goes off.</summary>
public sealed class LavaWaveAnimSpeedController : Component
{
    const float Rate = 0.3f;

    [Needed] public LavaWave lavaWave = null!;
    public float targetSpeed = 1;

    protected override void OnEnabled() => StartRoutine(Blend(lavaWave.animSpeed));

    IEnumerator Blend(float originalSpeed)
    {
        for (float prog = 0; prog < 1;)
        {
            Clock.Advance(ref prog, Rate);
            lavaWave.animSpeed = Mathfx.Lerp(originalSpeed, targetSpeed, prog);
            yield return null;
        }
        owner.active = false;
    }
}
