namespace Shardwake;

/// <summary>The way into the game.</summary>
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
        services ??= new();
        if (StageTable.Find(stage) == null || !Open(world, scene => StartupScene.Build(scene, services))) return false;
        MakeReady(services, prepare);
        return game.sceneLoaderAsync.EnterAtOnce(stage);
    }

    /// <summary>All that a session needs before its first stage. Whatever isn't done here, nobody may count on.</summary>
    internal static void MakeReady(Services services, Action<GameManager>? prepare)
    {
        game.saveDataIO.ReadAll(services.languages);
        AndroidManager.instance.SignInAsWished();
        prepare?.Invoke(game);
        game.NewGameInit();
    }

    static bool Open(World world, Action<Scene> startup)
    {
        world.scenes.known = SceneList.With(startup);
        return world.scenes.Load(StageTable.StartupScene);
    }
}
