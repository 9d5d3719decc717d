/*
 * Fills the given scene with the session object, the online and language objects, the interface
 * and the camera, drawing preferences and controllers from the services passed in.
 */
namespace Shardwake;

/// <summary>Where the program begins: it makes everything that outlives the scenes.</summary>
public static class StartupScene
{
    public static void Build(Scene scene, Services services)
    {
        // These components share one owner: SceneLoaderAsync finds RumbleController through
        // game.owner, and if it sat elsewhere, a change of scene would silently leave the rumble
        // running.
        scene.Add("GameManager", o => o
            .Add(new GameManager())
            .Add(new ControllerManager())
            .Add(new SceneLoaderAsync())
            .Add(new SaveDataIO { preferences = services.preferences })
            .Add(new PerlinHandler())
            .Add(new RumbleController())
            .Add(new RumblePresets())
            .Add(new AmbientFader())
            .Add(new BRush_Timer { enabled = false })
            .Add(new LeaderboardsManager()));
        scene.Add("Online", o => o.Add(new AndroidManager())).persistent = true;
        scene.Add("Localization", o => o.Add(new LocalizationManager())).persistent = true;
        scene.Add(InterfaceObjects.Build());
        if (services.controllers is { } controllers) scene.Add(ControllerScreen.Build(controllers));
        scene.Add("Camera", o => o.Add(new Camera()));
    }
}
