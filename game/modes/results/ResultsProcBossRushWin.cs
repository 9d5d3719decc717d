using System.Collections;

namespace Shardwake;

/// <summary>All bosses are down, and the clock says how fast.</summary>
public sealed class ResultsProcBossRushWin : RevealPanel
{
    float time, timeToBeat;
    bool isRecord;

    protected override string title => "label_arc_mm_subh_compl";

    protected override void Keep()
    {
        time = game.bossRushTimer.brushTimerTotalMs;
        ref float record = ref RecordTable.BossRush(game.difficulty);
        timeToBeat = record;
        isRecord = RecordTable.Beat(ref record, time);
        game.saveDataIO.SavePlayerProgress();
        AndroidManager.instance.UploadRankingBossRush();
    }

    protected override IEnumerator Reveal()
    {
        Line("label_res_besttime", RecordTable.Time(timeToBeat));
        yield return ShortPause();
        Line("label_res_yourtime", RecordTable.Time(time), Large);
        yield return ShortPause();
        yield return Stamp(RecordTable.RateBossRush(time));
        if (isRecord) CelebrateRecord();
        yield return ShortPause();
    }
}
