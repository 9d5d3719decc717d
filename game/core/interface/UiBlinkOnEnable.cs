using System.Collections;

namespace Shardwake;

/// <summary>Draws the eye to a picture that has just appeared: it blinks a few times and stays.</summary>
public sealed class UiBlinkOnEnable : Component
{
    [Needed] public UIImage imgToBlink = null!;
    public float blinkDuration = 0.25f;
    public int blinkTimes = 3;

    protected override void OnEnabled() => StartRoutine(Blink());

    IEnumerator Blink()
    {
        for (int i = 0; i < blinkTimes; i++)
        {
            yield return Wait.Seconds(blinkDuration);
            imgToBlink.enabled = false;
            yield return Wait.Seconds(blinkDuration);
            imgToBlink.enabled = true;
        }
    }
}
