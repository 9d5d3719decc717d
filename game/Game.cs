namespace Shardwake;

/// <summary>The two ways into the game.</summary>
public static class Game
{
    /// <summary>As the player begins it: from the start-up scene on.</summary>
    /// <param name="prepare">Changes the session before the first stage is built.</param>
    public static bool Begin(World world, Services services, Action<GameManager>? prepare = null) =>
        Open(world, scene =>
        {
            StartupScene.Build(scene, services);
            StartupManager.Add(scene, services, prepare);
        });

    /// <summary>Straight into a stage, with a window or without: for tests, tools and whoever plays unseen.</summary>
    /// <param name="services">None keeps everything in memory.</param>
    /// <param name="prepare">Changes the session before the stage is built.</param>
    public static bool Start(World world, int stage = StageTable.FirstMission, Services? services = null, Action<GameManager>? prepare = null)
    {
        if (StageTable.Find(stage) is not { } first || !Open(world, scene => StartupScene.Build(scene, services ?? new()))) return false;
        game.saveDataIO.OptionsReadAll();
        game.saveDataIO.LoadPlayerProgress();
        AndroidManager.instance.SignIn();
        game.gameMode = first.mode;
        game.startStage = stage;
        prepare?.Invoke(game);
        game.NewGameInit();
        return game.sceneLoaderAsync.EnterAtOnce(stage);
    }

    static bool Open(World world, Action<Scene> startup)
    {
        world.scenes.known = SceneList.With(startup);
        return world.scenes.Load(StageTable.StartupScene);
    }
}
