/*
 * Builds the first scene: the managers on one object, then account, localization, interface and
 * camera. Window, controllers and developer screens come only with the services that need them, so
 * the same code serves a game without a window.
 */
namespace Shardwake;

/// <summary>Where the program begins: it makes everything that outlives the scenes.</summary>
public static class StartupScene
{
    public static void Build(Scene scene, Services services)
    {
        // BRush_Timer starts disabled, and other code has to enable it.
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
        // Without a provider of its own, the session gets a local one on the same preferences that
        // SaveDataIO uses.
        AddAccount(scene, services.provider ?? new LocalProvider(services.preferences, new("")));
        scene.Add("Localization", o => o.Add(new LocalizationManager())).persistent = true;
        scene.Add(InterfaceObjects.Build());
        if (services.window is { } window) scene.Add("Window", o => o.Add(new FullScreen { window = window })).persistent = true;
        if (services.controllers is { } controllers) scene.Add(ControllerScreen.Build(controllers));
        if (services.isDeveloper && !Menu.exists) DeveloperScreens.Add(scene, services);
        scene.Add("Camera", o => o.Add(new Camera()));
    }

    static void AddAccount(Scene scene, ServiceProvider provider)
    {
        // Both parts share one provider, and AndroidManager holds the very components that are
        // added beside it.
        var (account, progress) = (new Dravo_GameServices { provider = provider }, new Dravo_CloudSaving { provider = provider });
        scene.Add("Account", o => o.Add(new AndroidManager { gameServices = account, cloudSaving = progress }).Add(account).Add(progress)).persistent = true;
    }
}
