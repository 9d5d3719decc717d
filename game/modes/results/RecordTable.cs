using System.Globalization;

namespace Shardwake;

/// <summary>How good a run was. <see cref="None"/> is no run at all.</summary>
public enum Rating { None, D, C, B, A }

/// <summary>Where each record is kept, by stage and difficulty from 1 on, what earns a rating, and how both are written.</summary>
public static class RecordTable
{
    public static ref int Mission(int difficulty) => ref game.mainMissionRecords[0, difficulty - 1];
    public static ref int Arcade(int stage, int difficulty) => ref game.arcadeRecords[stage - 1, difficulty - 1];
    public static ref float BossRush(int difficulty) => ref game.bossRushRecords[0, difficulty - 1];

    /// <summary>Keeps a score that is higher than the record. True if it is: an equal one is none.</summary>
    public static bool Beat(ref int record, int score)
    {
        bool isBeaten = score > record;
        if (isBeaten) record = score;
        return isBeaten;
    }

    /// <summary>Keeps a time that is shorter than the record, or the first.</summary>
    public static bool Beat(ref float record, float milliseconds)
    {
        bool isBeaten = milliseconds > 0 && (record == 0 || milliseconds < record);
        if (isBeaten) record = milliseconds;
        return isBeaten;
    }

    public static Rating RateArcade(int stage, int points) =>
        points >= GameManager.ArcRatingTier(stage, 1) ? Rating.A
        : points >= GameManager.ArcRatingTier(stage, 2) ? Rating.B
        : points >= GameManager.ArcRatingTier(stage, 3) ? Rating.C : Rating.D;

    public static Rating RateBossRush(float milliseconds) =>
        IsWithin(milliseconds, game.bossRushRatingTier1) ? Rating.A
        : IsWithin(milliseconds, game.bossRushRatingTier2) ? Rating.B
        : IsWithin(milliseconds, game.bossRushRatingTier3) ? Rating.C : Rating.D;

    /// <summary>Only whole milliseconds count, as they are shown.</summary>
    public static bool IsWithin(float milliseconds, float target) => MathF.Floor(milliseconds) <= target;

    /// <summary>The next better rating and what earns it, such as "B ≥ 1,400,000"; of the best, only its letter.</summary>
    public static string ArcadeGoal(int stage, Rating reached) => Goal(reached, '≥', tier => Score(GameManager.ArcRatingTier(stage, tier)));

    public static string BossRushGoal(Rating reached) =>
        Goal(reached, '≤', static tier => Time(tier switch { 1 => game.bossRushRatingTier1, 2 => game.bossRushRatingTier2, _ => game.bossRushRatingTier3 }));

    static string Goal(Rating reached, char sign, Func<int, string> ofTier)
    {
        if (reached == Rating.A) return "A";
        var next = reached < Rating.C ? Rating.C : reached + 1;
        return $"{next} {sign} {ofTier(1 + Rating.A - next)}";
    }

    /// <summary>What the best run in a stage has earned, if there was one.</summary>
    public static Rating ArcadeRating(int stage, int difficulty) =>
        Arcade(stage, difficulty) is > 0 and var points ? RateArcade(stage, points) : Rating.None;

    public static string Score(int points) => points.ToString("0,000,000", CultureInfo.InvariantCulture);

    /// <summary>Like the clock it counts only whole milliseconds. Whole hours are dropped; 0 is no time yet.</summary>
    public static string Time(float milliseconds) => milliseconds == 0 ? "--:--:---"
        : TimeSpan.FromMilliseconds(MathF.Floor(milliseconds)).ToString(@"mm\:ss\:fff", CultureInfo.InvariantCulture);
}
