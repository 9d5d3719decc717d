namespace Shardwake;

/// <summary>Tells that something is saved, so that nobody switches off meanwhile. It counts real time: a pause doesn't hold it.</summary>
public sealed class SavingMsg : Component
{
    const float FullVisibilityTime = 1, FadeSpeed = 1.5f;

    [Needed] public CanvasGroup canvGrpSavingMsg = null!;

    float timer;

    public void ShowSavingMsg()
    {
        if (!game.DEV_FootageRecordMode) (timer, canvGrpSavingMsg.alpha) = (FullVisibilityTime, 1);
    }

    protected override void OnFrame()
    {
        timer -= Time.Step;
        if (timer < 0) canvGrpSavingMsg.alpha = Math.Max(0, canvGrpSavingMsg.alpha - FadeSpeed * Time.Step);
    }
}
