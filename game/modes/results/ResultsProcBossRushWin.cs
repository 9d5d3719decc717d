/*
 * Shows the old best time, then the new one, and stamps a rating that RecordTable derives from the
 * new time alone.
 */
using System.Collections;

namespace Shardwake;

/// <summary>All bosses are down, and the clock says how fast.</summary>
public sealed class ResultsProcBossRushWin : RevealPanel
{
    protected override string title => "label_arc_mm_subh_compl";

    protected override IEnumerator Reveal(Booking run)
    {
        float time = game.bossRushTimer.brushTimerTotalMs;
        Line("label_res_besttime", RecordTable.Time(run.toBeat));
        yield return ShortPause();
        Line("label_res_yourtime", RecordTable.Time(time), Large);
        yield return ShortPause();
        var rating = RecordTable.RateBossRush(time);
        yield return Stamp(rating, RecordTable.BossRushGoal(rating));
        // Stamp adds no Line, so lastValue is still this run's time and the record label lands
        // beside it.
        if (run.isRecord) CelebrateRecord();
        yield return ShortPause();
    }
}
