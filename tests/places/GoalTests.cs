using Shardwake.Tools;

namespace Shardwake.Tests;

/// <summary>Every place can be flown from its start to its goal, with as many pauses as one likes.</summary>
public class GoalTests
{
    const int FramesBetweenPauses = 41;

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
            if (Time.frame % FramesBetweenPauses == 0) NobodyActsInAPause(play);
            pilot.Act();
            return StageManager.exists && StageManager.instance != stage;
        });
        Assert.Equal(id + 1, play.game.currentStage);
        Assert.True(stage.enemiesKilled > 50, $"Only {stage.enemiesKilled} enemies fell.");
        // nobody strays for ever where the ship can't go, and nobody is counted twice; who comes last may still be there
        Assert.InRange(stage.enemiesTotal - stage.enemiesKilled - stage.enemiesMissed, 0, 2);
    }

    [Theory]
    [InlineData(110)]
    [InlineData(120)]
    [InlineData(130)]
    [InlineData(140)]
    [InlineData(150)]
    [InlineData(160)]
    public void NobodyGetsThereWithTwoKeysHeld(int id)
    {
        using var play = new GameWorld(id);
        play.Hold(Actions.Fire);
        play.Hold(Actions.Horizontal, -1);
        play.StepUntil(() => play.game.playerLives == 0 || CameraManager.isStageOver, seconds: 360);
        Assert.Equal(0, play.game.playerLives);
    }

    /// <summary>Its first frame may still move what the last one has begun; after that nothing stirs. Nobody fires in any.</summary>
    static void NobodyActsInAPause(GameWorld play)
    {
        if (!play.ui.pauseManager.isAllowed) return;
        int shots = Shots();
        play.ui.pauseManager.Pause();
        play.Step();
        string places = Places();
        play.Step(2);
        Assert.True(Shots() <= shots, $"Somebody fires in a pause at {play.middle.X:0}.");
        Assert.Equal(places, Places());
        play.ui.pauseManager.Unpause();

        int Shots() => play.world.roots.Count(item => item.tag == Tags.EnemyShot);
        string Places() => string.Join(", ", play.world.roots
            .Where(item => item.activeInWorld && item.Get<Enm_HP_Manager>() != null).Select(item => $"{item} {item.position:0.0}"));
    }
}
