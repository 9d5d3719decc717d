namespace Shardwake;

/// <summary>Breathing haze before the camera; cutscenes go without.</summary>
public sealed class HazeOverlay : Component
{
    [Needed] public Renderer rendHaze = null!;

    const float MinAlpha = 0.2784f, MaxAlpha = 0.5137f, DegreesPerTick = 5;

    float alphaProg;

    protected override void OnStarted() => owner.SetParent(CameraManager.instance.linkedEntCenter);

    protected override void OnFrame()
    {
        rendHaze.enabled = !CameraManager.instance.cutsceneActive;
        alphaProg = (alphaProg + DegreesPerTick * Clock.ticks) % 360;
        Lib.SetAlpha(rendHaze, MinAlpha + (MaxAlpha - MinAlpha) * MathF.Sin(alphaProg * MathF.PI / 180));
    }
}
