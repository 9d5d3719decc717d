using System.Globalization;

namespace Shardwake;

/// <summary>How good a run was. <see cref="None"/> is no run at all, <see cref="Unrated"/> one that earned nothing.</summary>
public enum Rating { None, Unrated, C, B, A }

/// <summary>Where each record is kept, by stage and difficulty from 1 on, and how records are written.</summary>
public static class RecordTable
{
    public static ref int Mission(int difficulty) => ref game.mainMissionRecords[0, difficulty - 1];
    public static ref int Arcade(int stage, int difficulty) => ref game.arcadeRecords[stage - 1, difficulty - 1];
    public static ref float BossRush(int difficulty) => ref game.bossRushRecords[0, difficulty - 1];

    public static Rating RateArcade(int stage, int points) =>
        points <= 0 ? Rating.None
        : points >= GameManager.ArcRatingTier(stage, 1) ? Rating.A
        : points >= GameManager.ArcRatingTier(stage, 2) ? Rating.B
        : points >= GameManager.ArcRatingTier(stage, 3) ? Rating.C : Rating.Unrated;

    public static string Score(int points) => points.ToString("0,000,000", CultureInfo.InvariantCulture);

    /// <summary>Whole hours are dropped; 0 is no time yet.</summary>
    public static string Time(float milliseconds) => milliseconds == 0 ? "--:--:---"
        : TimeSpan.FromMilliseconds(MathF.Round(milliseconds, MidpointRounding.AwayFromZero)).ToString(@"mm\:ss\:fff", CultureInfo.InvariantCulture);
}
