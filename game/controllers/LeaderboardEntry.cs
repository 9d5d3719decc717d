namespace Shardwake;

/// <summary>One line of a board, with the names of all who have played for it.</summary>
public sealed record LeaderboardEntry(LeaderboardID id, string name, string[] playerNames, DateTime dateTime);
