using System.Collections;

namespace Shardwake;

/// <summary>Takes away what only an intro needs: at its end, or at once when there is none.</summary>
public sealed class DisableSceneObjectOnStart : Component
{
    public SceneObject[] goToDisable = [];

    /// <summary>Frames that they stay at least; an intro needs two to begin.</summary>
    public int ticksToWait = 2;

    /// <summary>Without it they stay no longer than that.</summary>
    public bool waitForIntroCutsceneEnd = true;

    protected override void OnStarted() => StartRoutine(Disable());

    IEnumerator Disable()
    {
        yield return Wait.Frames(ticksToWait);
        if (waitForIntroCutsceneEnd) yield return Wait.Until(() => !view.cutsceneActive);
        foreach (var item in goToDisable) item.active = false;
    }
}
