namespace Shardwake;

/// <summary>The 24 leaderboards: eight for each difficulty, one for every arcade stage, one for the boss rush and one for the main mission.</summary>
public static class Boards
{
    const int EachDifficulty = 8, BossRush = 6, Mission = 7;

    public static readonly string[] Ids =
    [
        .. from difficulty in new[] { "easy", "medium", "hard" }
           from board in new[] { "ArcadeS1", "ArcadeS2", "ArcadeS3", "ArcadeS4", "ArcadeS5", "ArcadeS6", "BossRush", "MainMission" }
           select $"lb_{board}_{difficulty}",
    ];

    /// <summary>All but the arcade have one board for all stages.</summary>
    public static string Find(int mode, int stage, int difficulty) => Ids[(difficulty - 1) * EachDifficulty + mode switch
    {
        Modes.Arcade => stage - 1,
        Modes.BossRush => BossRush,
        _ => Mission,
    }];

    /// <summary>It ranks times, and the shortest is the best.</summary>
    public static bool IsTimed(string board) => Array.IndexOf(Ids, board) % EachDifficulty == BossRush;
}
