namespace Shardwake;

/// <summary>The clock of the boss rush.</summary>
public sealed class BRush_Timer : Component
{
    public bool brushTimerActive;

    /// <summary>1 while it runs.</summary>
    public int brushTimerState;

    /// <summary>Milliseconds, and what they were at the last boss.</summary>
    public float brushTimeTotal, brushIntermediateTime;

    public void BrushTimerInit()
    {
        brushTimerState = 1;
        brushTimeTotal = 0;
    }

    public void TakeIntermediateTime() => brushIntermediateTime = brushTimeTotal;

    protected override void OnFrame()
    {
        if (!brushTimerActive || brushTimerState != 1) return;
        brushTimeTotal += Time.delta * 1000;
        UIGroup.instance.uiManager.textBossRushTime.text = TimeSpan.FromMilliseconds(brushTimeTotal).ToString(@"mm\:ss\.fff");
    }
}
