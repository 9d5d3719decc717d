using System.Collections;

namespace Shardwake;

/// <summary>The end of the main mission, won or lost.</summary>
public sealed class ResultsProcMainMissionWin : RevealPanel
{
    /// <summary>Set before it is shown.</summary>
    public bool isWinScreen;

    int scoreToBeat;
    bool isRecord;

    static string farewell => Difficulty.Pick("label_msgbox_finished_easy", "label_msgbox_finished_medium", "label_msgbox_finished_hard");

    protected override float idle => 8;
    protected override string title => isWinScreen ? farewell + "_title" : "label_arc_mm_subh_failed";

    /// <summary>What the credits have begun plays on.</summary>
    protected override string music => isWinScreen ? Playlists.Tutorial : base.music;

    /// <summary>The end of the whole story is larger, and below what is seen of it.</summary>
    protected override void OnEnabled()
    {
        var panel = owner.Get<UIRect>()!;
        (panel.position.Y, panel.size.Y) = isWinScreen ? (76, 470) : (ResultPanels.LowerEdge, 380);
        (heading.size, heading.color) = isWinScreen ? (60, UIColors.Accent) : (46, UIColors.Text);
        base.OnEnabled();
    }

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
        if (isWinScreen) Words(farewell + "_text");
        yield return ShortPause();
        Line("label_res_yourscore", RecordTable.Score(game.playerScore), Large);
        if (isRecord) CelebrateRecord();
        yield return ShortPause();
        Line("label_gen_record", RecordTable.Score(scoreToBeat));
        yield return ShortPause();
        yield return LongPause();
    }
}
