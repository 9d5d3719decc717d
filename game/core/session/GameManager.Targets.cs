namespace Shardwake;

/// <summary>What has to be reached for achievements, bonuses and ratings.</summary>
public sealed partial class GameManager
{
    public readonly float SVG_Ach07_target = 800, SVG_Ach10_target = 17000, SVG_Ach15_target = 300, SVG_Ach18_target = 4000,
        SVG_Ach19_target = 10000, SVG_Ach21_target = 360000, SVG_Ach29_target = 3, SVG_Ach30_target = 10000,
        SVG_Ach36_target = 500000, SVG_Ach39_target = 20000, SVG_Ach40_target = 300;

    /// <summary>Milliseconds; tier 1 is the best.</summary>
    public readonly float bossRushRatingTier1 = 360000, bossRushRatingTier2 = 480000, bossRushRatingTier3 = 600000;

    /// <summary>Points for each thing counted on the arcade result screen.</summary>
    public readonly int arcAccBonusBombsDestroyed = 2500, arcAccBonusAstronautsPickedUp = 1250, arcAccBonusWaveDestroyed = 200,
        arcAccBonusMultiplierMax = 500, arcAccBonusLivesLeft = 3000;

    // a row for each place in the order of the mission, A to C: space, desert, hive, ice, lava, fortress
    static readonly int[,] arcadeRatingTiers =
    {
        { 2000000, 1400000, 750000 },
        { 7000000, 4200000, 3300000 },
        { 1800000, 1200000, 650000 },
        { 9000000, 4000000, 1400000 },
        { 4000000, 1800000, 850000 },
        { 8500000, 4500000, 2300000 },
    };

    /// <summary>The total that earns a rating in an arcade stage (1 to 6); tier 1 is the best.</summary>
    public static int ArcRatingTier(int stage, int tier) => arcadeRatingTiers[stage - 1, tier - 1];
}
