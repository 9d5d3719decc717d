namespace Shardwake;

public enum StageKind { Menu, Tutorial, Briefing, Outro, Mission, MissionBoss, Arcade, BossRushStart, BossRushBreak, BossRushBoss }

/// <summary>A stage as the player knows it. Several can share a scene.</summary>
public sealed record Stage(int id, StageKind kind, string scene)
{
    /// <summary>1 to 6 in a stage and before one, 1 to 3 for a briefing.</summary>
    public int number { get; init; }

    /// <summary>The game mode in which it is played.</summary>
    public int mode => id >= 300 ? Modes.BossRush : id >= 200 ? Modes.Arcade : kind == StageKind.Tutorial ? Modes.Tutorial : Modes.Mission;
}
