using System.Globalization;

namespace Shardwake;

/// <summary>The clock of the boss rush. It runs while there is somebody to beat, and blinks while it stands.</summary>
public sealed class BRush_Timer : Component
{
    const float BlinkRate = 20, Faintest = 0.3f;

    public enum State
    {
        /// <summary>For the ship to be in control.</summary>
        Waiting,
        Running,
        /// <summary>Until the next scene: a ship that comes back late doesn't start it again.</summary>
        Stopped,
    }

    public bool brushTimerActive;
    public State brushTimerState;

    /// <summary>Minutes, seconds and milliseconds. In one number they would lose some of each frame.</summary>
    public float brushTimerM, brushTimerS, brushTimerMs;

    /// <summary>What it showed when the current boss was met.</summary>
    public float brushIntermediateTime;

    float blink;

    public float brushTimerTotalMs => brushTimerMs + 1000 * brushTimerS + 60000 * brushTimerM;

    public void BrushTimerInit() => brushTimerM = brushTimerS = brushTimerMs = 0;

    public void TakeIntermediateTime() => brushIntermediateTime = brushTimerTotalMs;

    protected override void OnFrame()
    {
        if (!brushTimerActive) return;
        bool isRunning = brushTimerState == State.Running;
        if (isRunning) Run();
        var text = ui.textBossRushTime;
        text.color = text.color.WithAlpha(isRunning ? 1 : Mathfx.Lerp(Faintest, 1, MathF.Abs(Clock.Swing(ref blink, BlinkRate))));
        text.text = string.Create(CultureInfo.InvariantCulture, $"{brushTimerM:00}:{brushTimerS:00}:{MathF.Floor(brushTimerMs):000}");
    }

    void Run()
    {
        brushTimerMs += Time.delta * 1000;
        Clock.Carry(ref brushTimerMs, 1000, ref brushTimerS);
        Clock.Carry(ref brushTimerS, 60, ref brushTimerM);
    }
}
