namespace Shardwake;

/// <summary>Gives something another surface in the fifth stage of the main mission.</summary>
public sealed class GlowMatStageAdjust : Component
{
    [Needed] public Renderer rendTarget = null!;
    [Needed] public Surface matForStage5 = null!;

    protected override void OnStarted()
    {
        if (StageTable.MissionNumber(stage.stageID) == 5) rendTarget.surface = matForStage5;
    }
}
