/*
 * Names the playlists in one place, so that callers don't spell them by hand; Music.Find turns
 * such a name into a score.
 */
namespace Shardwake;

/// <summary>The names of all playlists.</summary>
public static class Playlists
{
    /// <summary>
    /// The value, not the identifier, picks the resource: "Boss1" leads to content/music/Boss1.txt.
    /// Case counts, and a wrong value gives silence instead of an error.
    /// </summary>
    public const string
        Silence = "Silence",
        Title = "Title",
        Opener = "Opener",
        Imagination = "Imagination",
        Tutorial = "Tutorial",
        Briefing = "Briefing",
        Continue = "Continue",
        OutroFinale = "OutroFinale",
        OutroEscape = "OutroEscape",
        Outro = "Outro",
        Stage1 = "Stage1", Stage2 = "Stage2", Stage3 = "Stage3", Stage4 = "Stage4", Stage5 = "Stage5", Stage6 = "Stage6",
        Haste = "Haste", Pursuit = "Pursuit", Thaw = "Thaw", Omen = "Omen",
        Boss1 = "Boss1", Boss2 = "Boss2", Boss3 = "Boss3", Boss4 = "Boss4", Boss5 = "Boss5", Boss6 = "Boss6",
        Boss6Light = "Boss6Light",
        Interval = "Interval",
        StageDoneJingle = "StageDoneJingle",
        BossDoneJingle = "BossDoneJingle",
        DefeatJingle = "DefeatJingle",
        GameOverJingle = "GameOverJingle",
        RecordJingle = "RecordJingle";

    /// <summary>
    /// Kept by hand: a new constant is missing here until it is added, and nothing warns of it.
    /// </summary>
    public static readonly IReadOnlyList<string> All =
    [
        Silence, Title, Opener, Imagination, Tutorial, Briefing, Continue, OutroFinale, OutroEscape, Outro,
        Stage1, Stage2, Stage3, Stage4, Stage5, Stage6, Haste, Pursuit, Thaw, Omen, Boss1, Boss2, Boss3, Boss4, Boss5, Boss6, Boss6Light, Interval,
        StageDoneJingle, BossDoneJingle, DefeatJingle, GameOverJingle, RecordJingle,
    ];
}
