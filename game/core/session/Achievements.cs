namespace Shardwake;

/// <summary>
/// The numbers of all achievements. Each also has a badge in <see cref="AchievementIcons"/> and two texts in loc_ach_*.json, and
/// is granted by <c>ui.achBoxManager.TriggerAchievement</c>, or counted by <see cref="AchievementProgress"/>.
/// </summary>
public static class Achievements
{
    public const int Count = 40;

    public const int
        Boss1 = 1, Boss2 = 2, Boss3 = 3, Boss4 = 4, Boss5 = 5, Boss6 = 6,
        SomeKills = 7, ManyKills = 18, MostKills = 19, NoShotFired = 8, FewEscaped = 29, RightEdge = 30,
        AllTransports = 9, AllShriekbats = 12, AllCrashers = 13, AllDarkMechs = 14, FastHeart = 10, GreatWorm = 11,
        BulletsCut = 15, OrbsTaken = 39, ItemsTaken = 40,
        TrainingDone = 16, MissionUnharmed = 25, MissionOnHard = 28, MissionScore = 36,
        BossUnharmed = 17, BossUnarmed = 31, BossWithFullEnergy = 35, LastBossWithoutEnergy = 34,
        BossRushDone = 38, BossRushUnharmed = 20, BossRushInTime = 21,
        ArcadeDone = 37, ArcadeAllA = 22, ArcadeAllB = 23, ArcadeAllC = 24, AllAstronauts = 26, AllBombs = 27, HighMultiplier = 32,
        AllOthers = 33;

    /// <summary>What services call them, in the same order.</summary>
    public static readonly string[] Ids = [.. Enumerable.Range(1, Count).Select(number => $"ach_{number:00}")];
}
