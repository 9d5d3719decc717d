namespace Shardwake;

/// <summary>Each visit to the menu is kept with its day. The first one also tells where the training is.</summary>
public sealed class FirstTimeCheck : Component
{
    protected override void OnStarted()
    {
        var today = DateTime.Now;
        (game.SVG_DD, game.SVG_DM, game.SVG_DY) = (today.Day, today.Month, today.Year);
        if (MMManager.instance.isFirstVisit) ui.mshBoxManager.TriggerMsgBox("label_mm_repeatintro_title", "label_mm_repeatintro_text", 0);
        game.saveDataIO.SavePlayerProgress();
        game.saveDataIO.OptionsWriteAll();
    }
}
