using System.Collections;

namespace Shardwake;

/// <summary>A boss was stronger. Only the time to beat is shown.</summary>
public sealed class ResultsProcBossRushFailed : RevealPanel
{
    const int Worst = 0;

    protected override string title => "label_arc_mm_subh_failed";

    protected override IEnumerator Reveal(Booking run)
    {
        Line("label_res_besttime", RecordTable.Time(RecordTable.BossRush(game.difficulty)));
        yield return ShortPause();
        yield return ShortPause();
        ui.tppManager.ResultComment(Worst);
    }
}
