using System.Collections;
using System.Globalization;

namespace Shardwake;

/// <summary>A finished arcade stage: five feats are worth a bonus on top of its points.</summary>
public sealed class ResultsProcArcadeModeWin : ArcadeResult
{
    protected override int stageNumber => StageTable.ArcadeNumber(game.currentStage) ?? 1;

    /// <summary>What was counted, and the points for each.</summary>
    static (string key, int counted, int points)[] feats =>
    [
        ("label_res_bombs", game.arcCountBombs, game.arcAccBonusBombsDestroyed),
        ("label_res_crew", game.arcCountSecrets, game.arcAccBonusAstronautsPickedUp),
        ("label_res_waves", game.arcCountWaves, game.arcAccBonusWaveDestroyed),
        ("label_res_multiplier", game.arcCountMultiMax, game.arcAccBonusMultiplierMax),
        ("label_res_ships", game.playerLives, game.arcAccBonusLivesLeft),
    ];

    protected override IEnumerator Reveal()
    {
        int bonus = 0;
        foreach (var (key, counted, points) in feats)
        {
            bonus += counted * points;
            Line(key, Number(counted * points), Number(points), $"× {counted}");
            yield return LongPause();
        }
        Line("label_res_bonus", Number(bonus));
        yield return LongPause();
        Line("label_res_yourscore", RecordTable.Score(game.playerScore));
        yield return LongPause();
        yield return Total(bonus + game.playerScore);
    }

    static string Number(int value) => value.ToString("n0", CultureInfo.InvariantCulture);
}
