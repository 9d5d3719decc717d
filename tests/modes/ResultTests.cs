/*
 * Checks how a result becomes a record and a rating: the arcade bonus, the rule that a record must
 * be beaten, and the limits for points and times. The last test shows the result panels in all
 * languages and checks that their texts fit. Records are indexed from 0 by stage and difficulty,
 * so difficulty 2 is column 1.
 */
namespace Shardwake.Tests;

public class ResultTests
{
    [Fact]
    public void TheBonusOfAnArcadeStageCountsForItsRecord()
    {
        using var play = new GameWorld(210, difficulty: 2);
        play.FlyIn();
        (play.game.arcCountBombs, play.game.arcCountSecrets, play.game.arcCountWaves, play.game.arcCountMultiMax) = (2, 1, 10, 8);
        // The bonus adds 21,250 and reaches exactly 750,000, the lowest score rated C for stage 1.
        // Without the bonus it would be D.
        play.game.playerScore = 728750;
        play.Hold(Actions.Fire);
        play.ui.resultScreenManager.ShowArcadeModeWin();
        // The first value written must already hold the bonus, as the wait ends as soon as there
        // is one.
        play.StepUntil(() => play.game.arcadeRecords[0, 1] > 0, seconds: 6);
        Assert.Equal(750000, play.game.arcadeRecords[0, 1]);
        Assert.Equal(Rating.C, RecordTable.ArcadeRating(1, 2));
    }

    [Theory]
    [InlineData(0, 5, 5)]
    [InlineData(5, 5, null)]
    [InlineData(5, 6, 6)]
    public void ARecordMustBeBeaten(int record, int score, int? kept)
    {
        int points = record;
        Assert.Equal(kept != null, RecordTable.Beat(ref points, score));
        // Times mirror the points, since less is better: 5 and 6 points become 5 and 4. A time of
        // 0 means that there is none yet, so the first one counts.
        float time = record == 0 ? 0 : 10 - record;
        Assert.Equal(kept != null, RecordTable.Beat(ref time, 10 - score));
        Assert.Equal((kept ?? record, 10f - (kept ?? record)), (points, time));
    }

    /// <summary>
    /// The limits belong to the better rating, and they differ from stage to stage.
    /// </summary>
    [Theory]
    [InlineData(2, 6999999, Rating.B)]
    [InlineData(2, 7000000, Rating.A)]
    [InlineData(1, 749999, Rating.D)]
    [InlineData(1, 750000, Rating.C)]
    public void PointsAreRated(int stage, int points, Rating rating) => Assert.Equal(rating, RecordTable.RateArcade(stage, points));

    /// <summary>
    /// Six minutes still earn an A and ten a C. A fraction of a millisecond is dropped, so 360000.5
    /// counts as 360000.
    /// </summary>
    [Theory]
    [InlineData(360000, Rating.A)]
    [InlineData(360000.5f, Rating.A)]
    [InlineData(360001, Rating.B)]
    [InlineData(600000, Rating.C)]
    [InlineData(600001, Rating.D)]
    public void TimesAreRated(float milliseconds, Rating rating)
    {
        using var play = new GameWorld();
        Assert.Equal(rating, RecordTable.RateBossRush(milliseconds));
    }

    [Fact]
    public void EveryWordOfAResultHasRoomInEveryLanguage()
    {
        using var play = new GameWorld(210);
        play.FlyIn();
        (play.game.playerScore, play.game.arcCountMultiMax) = (8765432, 128);
        var results = play.ui.resultScreenManager;
        // Languages are numbered from 1.
        for (int language = 1; language <= LocalizationManager.Languages.Length; language++)
        {
            play.ReadIn(language);
            foreach (var show in new[] { results.ShowMainMissionWin, results.ShowMainMissionFailed, results.ShowArcadeModeWin, results.ShowBossRushWin, results.ShowBossRushFailed })
            {
                (play.game.isRunWon, play.game.booking, play.game.arcadeRecords[0, 0], play.game.mainMissionRecords[0, 0]) = (false, null, 0, 0);
                play.Hold(Actions.Fire);
                show();
                play.StepUntil(() => results.goResultsContainer.All<UnaskedChoice>().Any(choice => choice.owner.activeInWorld));
                play.CheckRoom(results.owner.All<UIText>().Where(text => text.owner.activeInWorld));
            }
        }
    }
}
