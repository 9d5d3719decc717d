using Shardwake.Tools;

namespace Shardwake.Tests;

/// <summary>Every place can be flown from its start to its goal.</summary>
public class GoalTests
{
    [Theory]
    [InlineData(110, 1)]
    [InlineData(110, 2)]
    [InlineData(110, 3)]
    [InlineData(120, 1)]
    [InlineData(120, 2)]
    [InlineData(120, 3)]
    [InlineData(130, 1)]
    [InlineData(130, 2)]
    [InlineData(130, 3)]
    [InlineData(140, 1)]
    [InlineData(140, 2)]
    [InlineData(140, 3)]
    [InlineData(150, 1)]
    [InlineData(150, 2)]
    [InlineData(150, 3)]
    [InlineData(160, 1)]
    [InlineData(160, 2)]
    [InlineData(160, 3)]
    public void ThePilotFliesFromStartToGoal(int id, int difficulty)
    {
        using var play = new GameWorld(id, difficulty);
        var (pilot, stage) = (new Pilot(), StageManager.instance);
        play.game.playerLives = 9;
        play.StepUntil(seconds: 360, condition: () =>
        {
            pilot.Act();
            return StageManager.exists && StageManager.instance != stage;
        });
        Assert.Equal(id + 1, play.game.currentStage);
        Assert.True(stage.enemiesKilled > 50, $"Only {stage.enemiesKilled} enemies fell.");
        // nobody strays for ever where the ship can't go, and nobody is counted twice
        Assert.Equal(stage.enemiesTotal, stage.enemiesKilled + stage.enemiesMissed);
    }
}
