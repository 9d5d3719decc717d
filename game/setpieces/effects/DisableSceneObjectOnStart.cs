using System.Collections;

namespace Shardwake;

/// <summary>Takes away what only an intro needs: at its end, or at once when there is none.</summary>
public sealed class DisableSceneObjectOnStart : Component
{
    public SceneObject[] goToDisable = [];

    const int FramesToBegin = 2;

    protected override void OnStarted() => StartRoutine(WaitForIntroCutsceneEnd());

    IEnumerator WaitForIntroCutsceneEnd()
    {
        yield return Wait.Frames(FramesToBegin);
        yield return Wait.Until(() => !CameraManager.instance.cutsceneActive);
        foreach (var item in goToDisable) item.active = false;
    }
}
