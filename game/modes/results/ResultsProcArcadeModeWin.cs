using System.Collections;
using System.Globalization;

namespace Shardwake;

/// <summary>A finished arcade stage: five feats are worth a bonus on top of its points.</summary>
public sealed class ResultsProcArcadeModeWin : ArcadeResult
{
    protected override int stageNumber => StageTable.ArcadeNumber(game.currentStage) ?? 1;

    /// <summary>What was counted, and the points for each.</summary>
    (string key, int counted, int each)[] feats = [];

    protected override void Keep()
    {
        feats =
        [
            ("label_res_bombs", game.arcCountBombs, game.arcAccBonusBombsDestroyed),
            ("label_res_crew", game.arcCountSecrets, game.arcAccBonusAstronautsPickedUp),
            ("label_res_waves", game.arcCountWaves, game.arcAccBonusWaveDestroyed),
            ("label_res_multiplier", game.arcCountMultiMax, game.arcAccBonusMultiplierMax),
            ("label_res_ships", game.playerLives, game.arcAccBonusLivesLeft),
        ];
        bonus = feats.Sum(feat => feat.counted * feat.each);
        base.Keep();
    }

    protected override IEnumerator Reveal()
    {
        foreach (var (key, counted, each) in feats)
        {
            Line(key, Number(counted * each), Small, Number(each), $"× {counted}");
            yield return LongPause();
        }
        Line("label_res_bonus", Number(bonus), Small);
        yield return LongPause();
        Line("label_res_yourscore", RecordTable.Score(points), Small);
        Rule();
        yield return LongPause();
        yield return Total();
    }

    static string Number(int value) => value.ToString("n0", CultureInfo.InvariantCulture);
}
