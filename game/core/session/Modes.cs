namespace Shardwake;

/// <summary>The ways to play the game.</summary>
public static class Modes
{
    public const int Mission = 1, Arcade = 2, BossRush = 3, Tutorial = 6;
}
