namespace Shardwake;

/// <summary>Directs the cutscene of a scene. In a stage it also lets the ship in.</summary>
public class CutSceneGeneric : Component
{
    public bool cutsceneActive;

    /// <summary>The player has held the button to skip.</summary>
    public bool seqSkipped;
}
