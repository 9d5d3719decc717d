/*
 * Maps each scene name to the function that fills an empty scene of that name. Menus and cutscenes
 * go through PlainScene, the first stage has a builder of its own, and the other flights share
 * ShortFlight, which sets only a goal at x 40. Most entries differ just in playlist, mood and sky,
 * so a new place needs one line here.
 */
namespace Shardwake;

/// <summary>All scenes by name. The first one is where the game begins.</summary>
public static class SceneList
{
    /// <summary>
    /// The lambdas read moods and skies when a scene is built, not when this table is. Keys are
    /// compared with case, so "s01" wouldn't find "S01". Writing a key twice raises no error: the
    /// later entry replaces the earlier one.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action<Scene>> All = new Dictionary<string, Action<Scene>>
    {
        [StageTable.StartupScene] = StartupScene.Build,
        [StageTable.LoadingScene] = s => s.Add("Camera", o => o.Add(new Camera())),

        ["Main Menu"] = s => PlainScene.Build(s, Playlists.Title, Moods.Space, Skies.Space),
        ["Continue"] = s => PlainScene.Build(s, Playlists.Continue, Moods.Space, Skies.Space),
        ["CutsceneOpener"] = s => PlainScene.Build(s, Playlists.Opener, Moods.Space, Skies.Space),
        ["CutsceneBriefing"] = s => PlainScene.Build(s, Playlists.Briefing, Moods.Space, Skies.Space),
        ["CutsceneOutro"] = s => PlainScene.Build(s, Playlists.Outro, Moods.Monument, Skies.Monument),
        ["BossRushInterStage"] = s => PlainScene.Build(s, Playlists.Interval, Moods.Space, Skies.Space),

        ["Tutorial"] = s => ShortFlight(s, Playlists.Tutorial, Moods.Space, Skies.Space),
        ["S01"] = Stage1Scene.Build,
        ["S02"] = s => ShortFlight(s, Playlists.Stage2, Moods.Desert, Skies.Desert),
        ["S03"] = s => ShortFlight(s, Playlists.Stage3, Moods.Hive, Skies.Hive),
        ["S04LowSpec"] = s => ShortFlight(s, Playlists.Stage4, Moods.Ice, Skies.Ice),
        ["S05"] = s => ShortFlight(s, Playlists.Stage5, Moods.Factory, Skies.Factory),
        ["S06"] = s => ShortFlight(s, Playlists.Stage6, Moods.Monument, Skies.Monument),

        ["S01b"] = s => ShortFlight(s, Playlists.Boss1, Moods.Space, Skies.Space),
        ["S02b"] = s => ShortFlight(s, Playlists.Boss2, Moods.Desert, Skies.Desert),
        ["S03b"] = s => ShortFlight(s, Playlists.Boss3, Moods.Hive, Skies.Hive),
        ["S04b"] = s => ShortFlight(s, Playlists.Boss4, Moods.Ice, Skies.Ice),
        ["S05b"] = s => ShortFlight(s, Playlists.Boss5, Moods.Factory, Skies.Factory),
        ["S06b"] = s => ShortFlight(s, Playlists.Boss6, Moods.Monument, Skies.Monument),
    };

    /// <summary>A stage without content of its own yet: a few seconds of open space and the goal.</summary>
    static void ShortFlight(Scene scene, string playlist, AmbientSetupClass light, Sky sky) =>
        new StageScene(scene, playlist, light, sky).Goal(40);
}
