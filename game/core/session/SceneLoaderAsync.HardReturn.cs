using System.Collections;

namespace Shardwake;

/// <summary>Back to the very beginning, without cover and loading scene.</summary>
public sealed partial class SceneLoaderAsync
{
    /// <summary>Also out of a load that is under way; it counts as one itself.</summary>
    public void HardReturnToStartup()
    {
        StopRoutines();
        loadingInProgress = true;
        arriving = null;
        StartRoutine(CoHardReturnToStartup());
    }

    IEnumerator CoHardReturnToStartup()
    {
        Log.Warning(" >>>> CoHardReturnToStartup: Started...");
        Log.Warning(" >>>> CoHardReturnToStartup: Initializing stuff...");
        game.ForgetRun();
        // the scene lives on for a moment, and wins nothing
        game.playerLives = 0;
        game.BossRush_DeInit();
        game.ArcadeMode_DeInit();
        Time.scale = 1;
        Quieten();
        game.ambientFader.ReInit();
        yield return null;
        FinishLoading();
        yield return null;
        Log.Warning(" >>>> CoHardReturnToStartup: Now loading Startup scene...");
        World.current.scenes.Load(StageTable.StartupScene);
        game.menuMode = GameManager.MenuMode.InMenu;
        loadingInProgress = false;
        Log.Warning(" >>>> CoHardReturnToStartup: Done.");
    }
}
