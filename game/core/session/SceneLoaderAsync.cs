using System.Collections;

namespace Shardwake;

/// <summary>
/// Every change of scene: the cover closes, the loading scene bridges the gap, the session is set for the new stage
/// before its objects start, and the cover opens.
/// </summary>
public sealed partial class SceneLoaderAsync : Component
{
    /// <summary>From the request until the new scene is live. A second request is refused meanwhile.</summary>
    public bool loadingInProgress;

    /// <summary>0 to 100.</summary>
    public float LoadingProgress;

    Stage? arriving;

    protected override void OnEnabled()
    {
        World.current.scenes.unloading += Quieten;
        World.current.scenes.loaded += OnSceneLoaded;
    }

    protected override void OnDisabled()
    {
        World.current.scenes.unloading -= Quieten;
        World.current.scenes.loaded -= OnSceneLoaded;
    }

    /// <param name="beginsRun">Once the old scene is gone: it lives on until the cover is closed, and nothing of that is to reach the new run.</param>
    public void LoadScene(int stageId, bool beginsRun = false)
    {
        Time.scale = 1;
        LoadingProgress = 0;
        if (loadingInProgress) Log.Warning("!SceneLoaderAsync Error: Loading operation already in progress, aborting...");
        else if (StageTable.Find(stageId) is { } stage) StartRoutine(LoadScenesInOrder(stage, beginsRun));
        else Log.Error($"There is no stage {stageId} to load.");
    }

    /// <summary>Goes on to what follows the current stage.</summary>
    public void LoadNextMap()
    {
        if (StageTable.Next(game.currentStage, game.difficulty, game.cutscenesEnabled) is { } next) LoadScene(next);
        else if (game.currentStage == StageTable.Outro) ui.resultScreenManager.ShowMainMissionWin();
    }

    public void RestartCurrentStage()
    {
        if (!loadingInProgress) LoadScene(game.currentStage);
    }

    public void RestartLastStage()
    {
        if (!loadingInProgress) LoadScene(game.returnStage);
    }

    /// <summary>Without cover and loading scene: for the first stage of the program, and to look at any other.</summary>
    public bool EnterAtOnce(int stageId)
    {
        if (StageTable.Find(stageId) is not { } stage) return false;
        (game.gameMode, game.startStage) = (stage.mode, stageId);
        StageRules.Leave();
        StageRules.Prepare(stage);
        arriving = stage;
        return World.current.scenes.Load(stage.scene);
    }

    // ---- a load ----

    IEnumerator LoadScenesInOrder(Stage stage, bool beginsRun)
    {
        Log.Info($"SceneLoaderAsync: Loading started with stageID {stage.id}");
        loadingInProgress = true;
        PrepareForLoading();
        yield return null;

        // the cover works its flag out anew in each frame: wait for a fresh one
        ui.transitionScreenManager.isClosed = false;
        do yield return null;
        while (!ui.transitionScreenManager.isClosed);
        while (ui.splashMessageManager.splashMessageRunning) yield return null;

        var bridge = World.current.scenes.LoadSoon(StageTable.LoadingScene);
        while (!bridge.done) yield return null;
        if (beginsRun) game.NewGameInit();
        StageRules.Leave();
        yield return null;

        arriving = stage;
        StageRules.Prepare(stage);
        var load = World.current.scenes.LoadSoon(stage.scene, allowActivation: false);
        while (!load.done)
        {
            LoadingProgress = Math.Clamp(load.progress / 0.9f, 0, 1) * 100;
            if (load.progress >= 0.9f) load.allowActivation = true;
            yield return null;
        }
        if (!load.failed) yield break;

        arriving = null;
        loadingInProgress = false;
        if (stage.id == StageTable.MainMenu) FinishLoading();
        else LoadScene(StageTable.MainMenu);
    }

    /// <summary>The new objects are there and none has started: whatever they look at must be right from here on.</summary>
    void OnSceneLoaded(string scene)
    {
        game.ApplyVolumeValues();
        ui.pauseManager.pauseBlocked = true;
        if (arriving is not { } stage || scene != stage.scene) return;

        StageRules.Enter(stage);
        Focus.isBlocked = false;
        if (stage.id != StageTable.Startup) game.saveDataIO.SavePlayerProgress();
        FinishLoading();
        Time.scale = 1;
        arriving = null;
        loadingInProgress = false;
        Log.Info($"SceneLoaderAsync: Loading finished with stageID {stage.id}");
    }

    public void PrepareForLoading()
    {
        Quieten();
        ui.transitionScreenManager.CloseTransition();
    }

    /// <summary>Ends whatever belongs to the scene that is left: as the cover begins to close, and once more when it is gone.</summary>
    static void Quieten()
    {
        game.ApplyVolumeValues();
        ui.pauseManager.Unpause();
        ui.pauseManager.pauseBlocked = true;
        if (CameraManager.exists && view.cutSceneGeneric is { } director) director.cutsceneActive = false;
        ui.tppManager.AbortAllTppMessages();
        UIGroup.instance.throbberCanvas.active = true;
        if (game.owner.Get<RumbleController>() is { } rumble) rumble.joyRumbleStop = true;
        game.perlinHandler.StopPerlinShake();
        ui.HidePanels();
        ui.resultScreenManager.HideAll();
    }

    public void FinishLoading()
    {
        if (ui.cinemascopeManager.isActive) ui.cinemascopeManager.DeactivateCinemascope();
        if (ui.cinemascopeManager.IsHotfixCinemascopeVisible()) ui.cinemascopeManager.DeactivateHotfixCinemascope();
        ui.tppManager.AbortAllTppMessages();
        ui.transitionScreenManager.OpenTransition();
        UIGroup.instance.throbberCanvas.active = false;
        ui.cinemascopeManager.seqSkipBlocked = false;
    }
}
