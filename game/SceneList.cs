/*
 * Joins the scene builders into one dictionary by name, which Game.Open gives to the world before
 * it loads anything. The start-up scene comes from the caller, the others from the table here and
 * from the places. ToDictionary throws on a repeated key, so no two sources may share a name.
 */
namespace Shardwake;

/// <summary>All places, and all scenes by name.</summary>
public static class SceneList
{
    /// <summary>
    /// A place's scenes can be loaded by name only if it stands here.
    /// </summary>
    public static readonly Place[] Places = [Space.Place, Desert.Place, Hive.Place, Ice.Place, Lava.Place, Fortress.Place];

    static readonly Dictionary<string, Action<Scene>> others = new()
    {
        [StageTable.LoadingScene] = s => s.Add("Camera", o => o.Add(new Camera())),

        ["Main Menu"] = MainMenuScene.Build,
        ["Continue"] = ContinueScene.Build,
        ["CutsceneOpener"] = Opener.Build,
        ["CutsceneBriefing"] = Briefing.Build,
        ["CutsceneOutro"] = Outro.Build,
        ["BossRushInterStage"] = InterStage.Build,
        ["Tutorial"] = Tutorial.Build,
    };

    /// <param name="startup">The scene with which everything begins.</param>
    public static IReadOnlyDictionary<string, Action<Scene>> With(Action<Scene> startup) =>
        new[] { others, new() { [StageTable.StartupScene] = startup } }
            .Concat(Places.Select(place => place.scenes)).SelectMany(scenes => scenes).ToDictionary();
}
