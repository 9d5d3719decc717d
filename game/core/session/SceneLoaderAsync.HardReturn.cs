using System.Collections;

namespace Shardwake;

/// <summary>Back to the very beginning, without cover and loading scene.</summary>
public sealed partial class SceneLoaderAsync
{
    public void HardReturnToStartup() => StartRoutine(CoHardReturnToStartup());

    IEnumerator CoHardReturnToStartup()
    {
        Log.Warning(" >>>> CoHardReturnToStartup: Started...");
        Log.Warning(" >>>> CoHardReturnToStartup: Initializing stuff...");
        game.ForgetRun();
        game.BossRush_DeInit();
        game.ArcadeMode_DeInit();
        Time.scale = 1;
        Quieten();
        game.ambientFader.ReInit();
        yield return null;
        FinishLoading();
        yield return null;
        Log.Warning(" >>>> CoHardReturnToStartup: Now loading Startup scene...");
        World.current.scenes.Load("00_Startup");
        game.menuMode = GameManager.MenuMode.InMenu;
        Log.Warning(" >>>> CoHardReturnToStartup: Done.");
    }
}
