namespace Shardwake.Tests;

public class BootTests
{
    [Fact]
    public void AReturnToTheBeginningBootsAgain()
    {
        using var test = new TestWorld();
        Assert.True(Game.Begin(test.world, new Services()));
        test.Step(2);
        int first = GameManager.instance.currentStage;
        Assert.NotEqual(StageTable.Startup, first);

        GameManager.instance.sceneLoaderAsync.HardReturnToStartup();
        test.Step(10);
        Assert.Equal(first, GameManager.instance.currentStage);
        Assert.NotEqual(StageTable.StartupScene, test.world.scenes.currentName);
    }
}
