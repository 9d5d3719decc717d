/*
 * Hangs its object on the view's centre at the start, then swings the haze's alpha each frame.
 */
namespace Shardwake;

/// <summary>Breathing haze before the camera; cutscenes go without.</summary>
public sealed class HazeOverlay : Component
{
    const float MinAlpha = 0.2784f, MaxAlpha = 0.5137f, DegreesPerTick = 5;

    [Needed] public Renderer rendHaze = null!;

    float alphaProg;

    protected override void OnStarted() => owner.SetParent(view.linkedEntCenter);

    protected override void OnFrame()
    {
        // This hides the renderer alone, so the swing goes on through a cutscene.
        rendHaze.enabled = !view.cutsceneActive;
        Lib.SetAlpha(rendHaze, MinAlpha + (MaxAlpha - MinAlpha) * Clock.Swing(ref alphaProg, DegreesPerTick));
    }
}
