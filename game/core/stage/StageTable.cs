/*
 * Holds a record for each stage id, found by id, scene name or number, and works out which stage
 * follows another. All makes the records once, when the class is initialised, and byId keeps them.
 * The order of play is not in the records but in missionRun and bossRushRun, which Next walks
 * while IsPlayed drops what the difficulty or the cutscene setting leaves out. A new stage in a
 * run therefore needs both a record and a place in its array.
 */
namespace Shardwake;

/// <summary>All stages by id, and which follows which.</summary>
public static class StageTable
{
    public const int Startup = 0, MainMenu = 1, Continue = 2, Opener = 3, Tutorial = 100;
    public const int FirstBriefing = 105, FirstMission = 110, Outro = 165, BossRush = 310, LastBoss = 361;

    public const string StartupScene = "00_Startup", LoadingScene = "00_Loading";

    /// <summary>
    /// Has to stand above byId: static fields are set in the order they are written, and All reads
    /// this array while byId is being filled.
    /// </summary>
    static readonly string[] stageScenes = ["S01", "S02", "S03", "S04LowSpec", "S05", "S06"];

    static readonly int[] missionRun = [FirstBriefing, FirstMission, 111, 120, 121, 125, 130, 131, 140, 141, 150, 151, 155, 160, 161, Outro];
    static readonly int[] bossRushRun = [BossRush, 311, 321, 330, 331, 340, 341, 350, 351, LastBoss];

    /// <summary>
    /// Two records with the same id make ToDictionary throw, and then the whole class can't be
    /// used.
    /// </summary>
    static readonly IReadOnlyDictionary<int, Stage> byId = All().ToDictionary(stage => stage.id);

    public static IEnumerable<Stage> stages => byId.Values;

    public static Stage? Find(int id) => byId.GetValueOrDefault(id);

    /// <summary>By id or by the name of its scene.</summary>
    public static Stage? Find(string? name) => stages.FirstOrDefault(stage => stage.scene == name || stage.id.ToString() == name);

    /// <summary>The flight of a stage, 1 to 6.</summary>
    public static int Mission(int number) => 100 + 10 * number;
    public static int Arcade(int number) => 200 + 10 * number;

    /// <summary>1 to 6 in the main mission's flights, not at their bosses.</summary>
    public static int? MissionNumber(int id) => Find(id) is { kind: StageKind.Mission } stage ? stage.number : null;

    /// <summary>
    /// 230 gives 3; an id of another kind, or one without a record, gives null.
    /// </summary>
    public static int? ArcadeNumber(int id) => Find(id) is { kind: StageKind.Arcade } stage ? stage.number : null;

    /// <summary>What is loaded after a stage; nothing after the last ones, whose results end the run.</summary>
    public static int? Next(int id, int difficulty, bool cutscenes)
    {
        // An id in neither run, such as arcade stage 210, gets the boss rush here, fails the next
        // check and leads to the main menu.
        int[] run = missionRun.Contains(id) ? missionRun : bossRushRun;
        if (!run.Contains(id)) return MainMenu;
        // From 121 without cutscenes 125 is passed over and 130 returned; from 321 at difficulty 2
        // it is 331, since 330 is only for 1 and below.
        foreach (int next in run.SkipWhile(stage => stage != id).Skip(1))
            if (IsPlayed(next, difficulty, cutscenes)) return next;
        return null;
    }

    /// <summary>Easy boss rushes have two breaks, medium ones have one.</summary>
    static bool IsPlayed(int id, int difficulty, bool cutscenes) => id switch
    {
        125 or 155 => cutscenes,
        330 or 350 => difficulty <= 1,
        340 => difficulty == 2,
        _ => true,
    };

    static IEnumerable<Stage> All()
    {
        yield return new(Startup, StageKind.Menu, StartupScene);
        yield return new(MainMenu, StageKind.Menu, "Main Menu");
        yield return new(Continue, StageKind.Menu, "Continue");
        yield return new(Opener, StageKind.Menu, "CutsceneOpener");
        yield return new(Tutorial, StageKind.Tutorial, "Tutorial");
        yield return new(FirstBriefing, StageKind.Briefing, "CutsceneBriefing") { number = 1 };
        yield return new(125, StageKind.Briefing, "CutsceneBriefing") { number = 2 };
        yield return new(155, StageKind.Briefing, "CutsceneBriefing") { number = 3 };
        yield return new(Outro, StageKind.Outro, "CutsceneOutro");
        yield return new(BossRush, StageKind.BossRushStart, "BossRushInterStage") { number = 1 };
        for (int n = 3; n <= 5; n++) yield return new(300 + 10 * n, StageKind.BossRushBreak, "BossRushInterStage") { number = n };
        for (int n = 1; n <= 6; n++)
        {
            string boss = $"S0{n}b";
            yield return new(Mission(n), StageKind.Mission, stageScenes[n - 1]) { number = n };
            yield return new(Mission(n) + 1, StageKind.MissionBoss, boss) { number = n };
            yield return new(Arcade(n), StageKind.Arcade, stageScenes[n - 1]) { number = n };
            // Gives 311 to 361, so the sixth is LastBoss. It shares its scene with the mission's
            // boss, so only the id tells them apart.
            yield return new(301 + 10 * n, StageKind.BossRushBoss, boss) { number = n };
        }
    }
}
