using System.Collections;

namespace Shardwake;

/// <summary>Opens a scene by its place in the list of all scenes; the session stays as it is.</summary>
public sealed class LoadSceneOnClick : Component
{
    public bool loadingOperationIsActive { get; private set; }

    public void LoadByIndex(int index)
    {
        if (loadingOperationIsActive) return;
        PrepareForLoading();
        StartRoutine(Load(World.current.scenes.known.Keys.ElementAt(index)));
    }

    /// <summary>Waits until somebody else closes the cover.</summary>
    public void RestartCurrentState()
    {
        if (!loadingOperationIsActive) StartRoutine(Load(World.current.scenes.currentName));
    }

    public static void PrepareForLoading()
    {
        ui.pauseManager.Unpause();
        ui.tppManager.AbortAllTppMessages();
        UIGroup.instance.throbberCanvas.active = true;
        ui.transitionScreenManager.CloseTransition();
    }

    /// <summary>For the new scene, once it is ready to be seen.</summary>
    public static void EndLoading()
    {
        ui.transitionScreenManager.OpenTransition();
        UIGroup.instance.throbberCanvas.active = false;
    }

    IEnumerator Load(string scene)
    {
        Time.scale = 1;
        while (!ui.transitionScreenManager.isClosed) yield return null;
        loadingOperationIsActive = true;
        var load = World.current.scenes.LoadSoon(scene);
        while (load.progress < 0.9f) yield return null;
        loadingOperationIsActive = false;
    }
}
