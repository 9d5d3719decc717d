namespace Shardwake;

/// <summary>Every whole hour of play brings one more continue, up to ten.</summary>
public sealed class ExtraContinuesCheck : Component
{
    const int Most = 10;

    protected override void OnStarted()
    {
        int earned = (int)Math.Clamp(game.SVG_TH, 0, Most);
        game.SVG_ExtraContinuesEarned = Math.Clamp(game.SVG_ExtraContinuesEarned, 0, Most);
        if (earned <= game.SVG_ExtraContinuesEarned) return;
        game.SVG_ExtraContinuesEarned = earned;
        ui.mshBoxManager.TriggerMsgBox("label_msg_morecredits_header", "label_msg_morecredits_text", 0);
        game.saveDataIO.SavePlayerProgress();
    }
}
