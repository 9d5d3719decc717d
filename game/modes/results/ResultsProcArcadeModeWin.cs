using System.Collections;
using System.Globalization;

namespace Shardwake;

/// <summary>A finished arcade stage: five feats are worth a bonus on top of its points.</summary>
public sealed class ResultsProcArcadeModeWin : ArcadeResult
{
    protected override int stageNumber => StageTable.ArcadeNumber(game.currentStage) ?? 1;

    protected override IEnumerator Reveal(Booking run)
    {
        foreach (var feat in run.feats)
        {
            Line(feat.key, Number(feat.points), Small, Number(feat.each), $"× {feat.counted}");
            yield return LongPause();
        }
        Line("label_res_bonus", Number(run.bonus), Small);
        yield return LongPause();
        Line("label_res_yourscore", RecordTable.Score(run.points), Small);
        Rule();
        yield return LongPause();
        yield return Total(run);
    }

    static string Number(int value) => value.ToString("n0", CultureInfo.InvariantCulture);
}
