/*
 * Turns saved progress into a current count and a target for the achievements that are counted. Of
 * runs the function kept for a number at that moment; nothing is stored or granted here.
 */
using static Shardwake.Achievements;

namespace Shardwake;

/// <summary>How far the player is with achievements that take many steps. The last step earns them.</summary>
public static class AchievementProgress
{
    /// <summary>
    /// Functions, not values: the table is built once, but the counts go on rising. The three for
    /// kills share one counter, with targets of 800, 4000 and 10000.
    /// </summary>
    static readonly Dictionary<int, Func<(float now, float target)>> counts = new()
    {
        [SomeKills] = static () => (game.SVG_CountEnemiesKilled, game.SVG_Ach07_target),
        [BulletsCut] = static () => (game.SVG_BulletsCancelled, game.SVG_Ach15_target),
        [ManyKills] = static () => (game.SVG_CountEnemiesKilled, game.SVG_Ach18_target),
        [MostKills] = static () => (game.SVG_CountEnemiesKilled, game.SVG_Ach19_target),
        [ArcadeAllA] = static () => (StagesOfTier(1), 6),
        [ArcadeAllB] = static () => (StagesOfTier(2), 6),
        [ArcadeAllC] = static () => (StagesOfTier(3), 6),
        [AllOthers] = static () => (game.achievementStatus.Count(granted => granted), Count),
        [ArcadeDone] = static () => (game.arcadeCleared.Count(cleared => cleared), 6),
        [OrbsTaken] = static () => (game.SVG_CountOrbsCollected, game.SVG_Ach39_target),
        [ItemsTaken] = static () => (game.SVG_CountItemsCollected, game.SVG_Ach40_target),
    };

    public static IEnumerable<int> counted => counts.Keys;

    /// <summary>Nothing when it is earned in one go.</summary>
    public static (float now, float target)? Of(int id) => counts.TryGetValue(id, out var count) ? count() : null;

    /// <summary>
    /// A stage counts once, however many difficulties reach the tier, and better tiers include the
    /// lower: 1500000 in stage 1 counts for tiers 2 and 3, not for 1, which needs 2000000.
    /// </summary>
    static int StagesOfTier(int tier) => Enumerable.Range(1, 6).Count(stage =>
        Enumerable.Range(1, 3).Any(difficulty => RecordTable.Arcade(stage, difficulty) >= GameManager.ArcRatingTier(stage, tier)));
}
