namespace Shardwake;

/// <summary>Tells once what the game does from then on: it saves by itself. It counts real time: a pause doesn't hold it.</summary>
public sealed class SavingMsg : Component
{
    const float FullVisibilityTime = 1, FadeSpeed = 1.5f;

    [Needed] public CanvasGroup canvGrpSavingMsg = null!;

    float timer;
    bool isKnown;

    public void ShowSavingMsg()
    {
        if (!game.DEV_FootageRecordMode && !isKnown) (timer, canvGrpSavingMsg.alpha) = (FullVisibilityTime, 1);
    }

    protected override void OnFrame()
    {
        timer -= Time.Step;
        if (timer >= 0 || canvGrpSavingMsg.alpha == 0) return;
        canvGrpSavingMsg.alpha = Math.Max(0, canvGrpSavingMsg.alpha - FadeSpeed * Time.Step);
        isKnown = canvGrpSavingMsg.alpha == 0;
    }
}
