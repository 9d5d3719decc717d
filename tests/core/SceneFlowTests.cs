namespace Shardwake.Tests;

public class SceneFlowTests
{
    [Fact]
    public void EveryStageStarts()
    {
        foreach (var stage in StageTable.stages.Where(s => s.id != StageTable.Startup))
        {
            using var run = new GameWorld(stage.id);
            run.Step(30);
            Assert.Equal(stage.id, run.game.currentStage);
        }
    }
}
