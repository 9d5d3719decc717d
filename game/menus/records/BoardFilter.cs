namespace Shardwake;

/// <summary>Which of the 24 boards is looked at, and whose places on it. All numbers start at 1.</summary>
public record struct BoardFilter(int gameMode, int stage, int who, int difficulty)
{
    public const string AllStages = "label_gen_nodata";

    public static readonly string[]
        GameModes = ["label_mm_b_mainmission", "label_mm_b_arcademode", "label_mm_b_bossrush"],
        Who = ["label_lb_filter_global", "label_lb_filter_myrank", "label_lb_filter_friends"];

    public readonly bool hasStages => gameMode == Modes.Arcade;
    public readonly string board => Boards.Find(gameMode, stage, difficulty);

    /// <summary>In words, as keys of the texts.</summary>
    public readonly string[] words =>
        [Who[who - 1], GameModes[gameMode - 1], hasStages ? MenuTexts.StagesShort[stage - 1] : AllStages, MenuTexts.Difficulties[difficulty - 1]];
}
