using System.Collections;

namespace Shardwake;

/// <summary>All bosses are down, and the clock says how fast.</summary>
public sealed class ResultsProcBossRushWin : RevealPanel
{
    protected override string title => "label_arc_mm_subh_compl";

    protected override IEnumerator Reveal()
    {
        float time = game.bossRushTimer.brushTimerTotalMs;
        Line("label_res_besttime", RecordTable.Time(RecordTable.BossRush(game.difficulty)));
        yield return ShortPause();
        Line("label_res_yourtime", RecordTable.Time(time));
        yield return ShortPause();
        yield return Stamp(RecordTable.RateBossRush(time));
        if (RecordTable.Beat(ref RecordTable.BossRush(game.difficulty), time)) CelebrateRecord();
        game.saveDataIO.SavePlayerProgress();
        AndroidManager.instance.UploadRankingBossRush();
        yield return ShortPause();
    }
}
