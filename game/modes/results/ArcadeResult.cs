using System.Collections;

namespace Shardwake;

/// <summary>What both ends of an arcade stage have in common: a total is rated, and may be a record.</summary>
public abstract class ArcadeResult : RevealPanel
{
    /// <summary>1 to 6.</summary>
    protected abstract int stageNumber { get; }

    protected override string title => MenuTexts.Stages[stageNumber - 1];

    protected IEnumerator Total(Booking run)
    {
        Line("label_res_total", RecordTable.Score(run.total), Large);
        yield return LongPause();
        var rating = RecordTable.RateArcade(stageNumber, run.total);
        yield return Stamp(rating, RecordTable.ArcadeGoal(stageNumber, rating));
        if (run.isRecord) CelebrateRecord();
        yield return ShortPause();
    }
}
