namespace Shardwake;

/// <summary>
/// Tells once what the game does from then on: it saves by itself. When that fails it says so until it works again. It counts
/// real time: a pause doesn't hold it.
/// </summary>
public sealed class SavingMsg : Component
{
    const float FullVisibilityTime = 1, FadeSpeed = 1.5f;

    [Needed] public CanvasGroup canvGrpSavingMsg = null!;
    [Needed] public LocalizedText label = null!;

    float timer;
    bool isKnown;

    public void ShowSavingMsg()
    {
        if (!isKnown) LightUp();
    }

    void LightUp()
    {
        if (!game.DEV_FootageRecordMode) (timer, canvGrpSavingMsg.alpha) = (FullVisibilityTime, 1);
    }

    protected override void OnFrame()
    {
        bool hasFailed = game.saveDataIO.preferences.hasFailed;
        label.Show(hasFailed ? "label_msg_nosave_title" : "label_hud_saving");
        if (hasFailed) LightUp();
        timer -= Time.Step;
        if (timer >= 0 || canvGrpSavingMsg.alpha == 0) return;
        canvGrpSavingMsg.alpha = Math.Max(0, canvGrpSavingMsg.alpha - FadeSpeed * Time.Step);
        isKnown = canvGrpSavingMsg.alpha == 0;
    }
}
