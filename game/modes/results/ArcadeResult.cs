using System.Collections;

namespace Shardwake;

/// <summary>What both ends of an arcade stage have in common: a total is rated, and may be a record.</summary>
public abstract class ArcadeResult : RevealPanel
{
    protected int points, bonus;

    int total;
    bool isRecord;

    /// <summary>1 to 6.</summary>
    protected abstract int stageNumber { get; }

    protected override string title => MenuTexts.Stages[stageNumber - 1];

    protected override void Keep()
    {
        points = game.playerScore;
        game.playerScore = total = points + bonus;
        isRecord = RecordTable.Beat(ref RecordTable.Arcade(stageNumber, game.difficulty), total);
        game.saveDataIO.SavePlayerProgress();
        AndroidManager.instance.UploadRankingArcadeMode(stageNumber);
    }

    protected IEnumerator Total()
    {
        Line("label_res_total", RecordTable.Score(total), Large);
        yield return LongPause();
        yield return Stamp(RecordTable.RateArcade(stageNumber, total));
        if (isRecord) CelebrateRecord();
        yield return ShortPause();
    }
}
