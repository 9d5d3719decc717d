/*
 * Slides an arrow to its object's starting place and makes it pulse, but only in frames when the
 * bounds check on the same object reports it inside. Once that check reports it leaving, the
 * object switches itself off.
 */
namespace Shardwake;

/// <summary>An arrow that slides in from the left and pulses, to show the way.</summary>
public sealed class PathMarker : Component
{
    const float Way = 1000 * Lib.vadDistFac, ProgressPerTick = 0.032f, DegreesPerTick = 60;

    [Needed] public Renderer rendArrow = null!;

    ScreenBoundsCheck screenBoundsCheck = null!;
    Vector3 targetPos;
    float prog, progAlpha;

    protected override void OnStarted()
    {
        screenBoundsCheck = owner.Get<ScreenBoundsCheck>()!;
        targetPos = owner.position;
    }

    protected override void OnFrame()
    {
        if (screenBoundsCheck.enmLeaving) owner.active = false;
        if (!screenBoundsCheck.enmInside) return;
        Clock.Advance(ref prog, ProgressPerTick);
        // Steps of 0.032 a tick make the slide last about 31 ticks.
        rendArrow.owner.position = Mathfx.Sinerp(targetPos - new Vector3(Way, 0, 0), targetPos, prog);
        Lib.SetAlpha(rendArrow, 0.7f + 0.3f * Clock.Swing(ref progAlpha, DegreesPerTick));
    }
}
