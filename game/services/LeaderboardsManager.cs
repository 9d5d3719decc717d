namespace Shardwake;

/// <summary>The online leaderboards. There is no service behind them yet.</summary>
public sealed class LeaderboardsManager : Component;
