using System.Collections;

namespace Shardwake;

/// <summary>The end of the main mission, won or lost.</summary>
public sealed class ResultsProcMainMissionWin : RevealPanel
{
    static readonly string[] farewells = ["label_msgbox_finished_easy", "label_msgbox_finished_medium", "label_msgbox_finished_hard"];

    /// <summary>Set before it is shown.</summary>
    public bool isWinScreen;

    int scoreToBeat;
    bool isRecord;

    protected override float idle => 8;
    protected override string title => isWinScreen ? "label_arc_mm_subh_compl" : "label_arc_mm_subh_failed";

    protected override void Keep()
    {
        ref int record = ref RecordTable.Mission(game.difficulty);
        scoreToBeat = record;
        isRecord = RecordTable.Beat(ref record, game.playerScore);
        game.saveDataIO.SavePlayerProgress();
        AndroidManager.instance.UploadRankingMainMission();
    }

    protected override IEnumerator Reveal()
    {
        string farewell = farewells[game.difficulty - 1];
        if (isWinScreen) ui.mshBoxManager.TriggerMsgBox(farewell + "_title", farewell + "_text", 10);
        Line("label_gen_record", RecordTable.Score(scoreToBeat));
        yield return ShortPause();
        Line("label_res_yourscore", RecordTable.Score(game.playerScore));
        if (isRecord) CelebrateRecord();
        yield return ShortPause();
        yield return LongPause();
    }
}
