namespace Shardwake;

/// <summary>What outlives the program. The names of the fields are the keys under which they are kept.</summary>
public sealed partial class GameManager
{
    [Saved("achievementStatus{0}")] public readonly bool[] achievementStatus = new bool[40];

    [Saved] public bool SVG_PlayedFirstTime;

    /// <summary>By stage, from 0.</summary>
    [Saved("SVG_UnlockArcS0{1}")] public readonly bool[] arcadeUnlocked = new bool[6];
    [Saved] public bool SVG_UnlockBossRush;
    [Saved] public int SVG_CountEnemiesKilled;
    [Saved("SVG_ArcS0{1}Cleared")] public readonly bool[] arcadeCleared = new bool[6];

    /// <summary>Best totals by stage and difficulty, both from 0.</summary>
    [Saved("SVG_ArcS0{1}Record{2}")] public readonly int[,] arcadeRecords = new int[6, 3];

    /// <summary>Best times by difficulty in milliseconds; 0 is none.</summary>
    [Saved("SVG_BossRushRecord{2}")] public readonly float[,] bossRushRecords = new float[1, 3];

    /// <summary>The same for each boss.</summary>
    [Saved("SVG_BossRushB{1}Record{2}")] public readonly float[,] bossRushBossRecords = new float[6, 3];
    [Saved("SVG_MainMissionRecord{2}")] public readonly int[,] mainMissionRecords = new int[1, 3];

    [Saved] public int SVG_CountOrbsCollected, SVG_CountItemsCollected, SVG_BulletsCancelled;
    [Saved] public int SVG_ExtraContinuesEarned;

    /// <summary>Day, month and year of the last visit.</summary>
    [Saved] public int SVG_DD, SVG_DM, SVG_DY;

    /// <summary>Time played: milliseconds, seconds, minutes, hours.</summary>
    [Saved] public float SVG_TMS, SVG_TS, SVG_TM, SVG_TH;

    // ---- options ----

    [Option("MasterVolume")] public float volMaster = volMasterDefault;
    [Option("SfxVolume")] public float volSound = volSoundDefault;
    [Option("MusicVolume")] public float volMusic = volMusicDefault;
    [Option("SpeechVolume")] public float volSpeech = volSpeechDefault;
    [Option("Difficulty")] public int difficulty = 1;
    [Option("DialogsAndCutscenes")] public bool cutscenesEnabled = true;
    [Option("LanguageText")] public int langText = 1;
    [Option("LanguageSpeech")] public int langSpeech = 1;
    [Option("Deadzone")] public float deadzone = deadzoneDefault;
    [Option("RumbleStrength")] public float rumbleStrength = rumbleStrengthDefault;
    public bool autoFireActivated;

    public const float volMasterDefault = 1, volSoundDefault = 0.6f, volMusicDefault = 0.4f, volSpeechDefault = 0.8f;
    public const float deadzoneDefault = 0.25f, rumbleStrengthDefault = 1;
}
