using System.Collections;

namespace Shardwake;

/// <summary>What both ends of an arcade stage have in common: a total is rated, and may be a record.</summary>
public abstract class ArcadeResult : RevealPanel
{
    /// <summary>What records in all stages earn, whatever their difficulty.</summary>
    static readonly (Rating rating, int achievement)[] wholeSets =
        [(Rating.C, Achievements.ArcadeAllC), (Rating.B, Achievements.ArcadeAllB), (Rating.A, Achievements.ArcadeAllA)];

    /// <summary>1 to 6.</summary>
    protected abstract int stageNumber { get; }

    protected override string title => MenuTexts.Stages[stageNumber - 1];

    protected IEnumerator Total(int total)
    {
        Line("label_res_total", RecordTable.Score(total));
        bool isRecord = RecordTable.Beat(ref RecordTable.Arcade(stageNumber, game.difficulty), total);
        yield return LongPause();
        yield return Stamp(RecordTable.RateArcade(stageNumber, total));
        if (isRecord) CelebrateRecord();
        game.playerScore = total;
        foreach (var (rating, achievement) in wholeSets)
            if (Enumerable.Range(1, 6).All(stage => Best(stage) >= rating)) ui.achBoxManager.TriggerAchievement(achievement);
        game.saveDataIO.SavePlayerProgress();
        AndroidManager.instance.UploadRankingArcadeMode(stageNumber);
        yield return ShortPause();
    }

    static Rating Best(int stage) => Enumerable.Range(1, 3).Max(difficulty => RecordTable.ArcadeRating(stage, difficulty));
}
