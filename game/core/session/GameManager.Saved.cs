namespace Shardwake;

/// <summary>What outlives the program. The names of the fields are the keys under which they are kept.</summary>
public sealed partial class GameManager
{
    [Saved("achievementStatus{0}")] public readonly bool[] achievementStatus = new bool[Achievements.Count];

    [Saved] public bool SVG_PlayedFirstTime;

    /// <summary>By stage, from 0.</summary>
    [Saved("SVG_UnlockArcS0{1}")] public readonly bool[] arcadeUnlocked = new bool[6];
    [Saved] public bool SVG_UnlockBossRush;
    [Saved] public int SVG_CountEnemiesKilled;
    [Saved("SVG_ArcS0{1}Cleared")] public readonly bool[] arcadeCleared = new bool[6];

    /// <summary>Best totals by stage and difficulty, both from 0.</summary>
    [Saved("SVG_ArcS0{1}Record{2}")] public readonly int[,] arcadeRecords = new int[6, 3];

    /// <summary>Best times by difficulty in milliseconds; 0 is none.</summary>
    [Saved("SVG_BossRushRecord{2}", merge = Merge.Shorter)] public readonly float[,] bossRushRecords = new float[1, 3];

    /// <summary>The same for each boss.</summary>
    [Saved("SVG_BossRushB{1}Record{2}", merge = Merge.Shorter)] public readonly float[,] bossRushBossRecords = new float[6, 3];
    [Saved("SVG_MainMissionRecord{2}")] public readonly int[,] mainMissionRecords = new int[1, 3];

    [Saved] public int SVG_CountOrbsCollected, SVG_CountItemsCollected, SVG_BulletsCancelled;
    [Saved(max = 10)] public int SVG_ExtraContinuesEarned;

    /// <summary>Day, month and year of the last visit.</summary>
    [Saved(merge = Merge.Date)] public int SVG_DD, SVG_DM, SVG_DY;

    /// <summary>Time played: milliseconds, seconds, minutes, hours.</summary>
    [Saved(merge = Merge.PlayTime)] public float SVG_TMS, SVG_TS, SVG_TM, SVG_TH;

    // ---- what was played last: menu and leaderboards open on it ----

    public int lbLastPlayedGameMode
    {
        get => Last("LastPlayedMode", Modes.BossRush);
        set => saveDataIO.preferences.Set("LastPlayedMode", value);
    }

    public int lbLastPlayedStage
    {
        get => Last("LastPlayedStage", 6);
        set => saveDataIO.preferences.Set("LastPlayedStage", value);
    }

    public int lbLastDifficulty
    {
        get => Last("LastPlayedDifficulty", 3);
        set => saveDataIO.preferences.Set("LastPlayedDifficulty", value);
    }

    int Last(string key, int most) => saveDataIO.preferences.Get(key, 1) is var number && number >= 1 && number <= most ? number : 1;

    // ---- options ----

    [Option("MasterVolume", max = 1)] public float volMaster = volMasterDefault;
    [Option("SfxVolume", max = 1)] public float volSound = volSoundDefault;
    [Option("MusicVolume", max = 1)] public float volMusic = volMusicDefault;
    [Option("SpeechVolume", max = 1)] public float volSpeech = volSpeechDefault;
    [Option("Difficulty", min = 1, max = 3)] public int difficulty = 1;
    [Option("DialogsAndCutscenes")] public bool cutscenesEnabled = true;
    [Option("LanguageText", min = 1, max = LocalizationManager.LanguageCount)] public int langText = 1;
    [Option("LanguageSpeech", min = 1, max = LocalizationManager.SpokenLanguages)] public int langSpeech = 1;
    [Option("Deadzone", max = 1)] public float deadzone = deadzoneDefault;
    [Option("RumbleStrength", max = 1)] public float rumbleStrength = rumbleStrengthDefault;
    [Option("FullScreen")] public bool isFullScreen;
    public bool autoFireActivated;

    public const float volMasterDefault = 1, volSoundDefault = 0.6f, volMusicDefault = 0.4f, volSpeechDefault = 0.8f;
    public const float deadzoneDefault = 0.25f, rumbleStrengthDefault = 1;
}
