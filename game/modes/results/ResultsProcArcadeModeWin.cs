/*
 * Lists the feats that RunBook counted for a won stage, one line and pause each, then the bonus,
 * the bare points and the total from the base class.
 */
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
            // Feats booked without a total have nothing to divide by: 3 of 5 reads "3/5", but with
            // all at 0 it is just "3".
            string amount = feat.all > 0 ? $"{feat.counted}/{feat.all}" : $"{feat.counted}";
            Line(feat.key, Number(feat.points), Small, amount, $"× {Number(feat.each)}");
            yield return LongPause();
        }
        Rule();
        Line("label_res_bonus", Number(run.bonus), Small);
        yield return LongPause();
        Line("label_res_yourscore", RecordTable.Score(run.points), Small);
        Rule();
        yield return LongPause();
        yield return Total(run);
    }

    static string Number(int value) => value.ToString("n0", CultureInfo.InvariantCulture);
}
