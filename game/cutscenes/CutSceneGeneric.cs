namespace Shardwake;

/// <summary>Directs the cutscene of a scene, and lets the ship into a stage when it is over.</summary>
public class CutSceneGeneric : Component
{
    public bool cutsceneActive;

    /// <summary>The player has held the button to skip.</summary>
    public bool seqSkipped;

    protected override void OnStarted() => EndCutscene();

    protected void EndCutscene()
    {
        cutsceneActive = false;
        CameraManager.instance.playerShip?.SpawnPlayer();
        GameManager.instance.suppressStageIntro = false;
    }
}
