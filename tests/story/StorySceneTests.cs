namespace Shardwake.Tests;

/// <summary>Scenes that only tell lead on to the right place, whether they are watched or skipped.</summary>
public class StorySceneTests
{
    static CutSceneGeneric director => CameraManager.instance.cutSceneGeneric!;

    static GameWorld Open(int stage, int difficulty = 1)
    {
        var play = new GameWorld(stage, difficulty, cutscenes: true);
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen, seconds: 2);
        return play;
    }

    static void Arrive(GameWorld play, int next, float seconds)
    {
        play.StepUntil(() => play.game.sceneLoaderAsync.loadingInProgress, seconds);
        Assert.True(play.ui.transitionScreenManager.isClosed);
        play.StepUntil(() => !play.game.sceneLoaderAsync.loadingInProgress);
        Assert.Equal(next, play.game.currentStage);
        play.Step(60);
        Assert.Equal((next, false), (play.game.currentStage, play.game.sceneLoaderAsync.loadingInProgress));
    }

    public static TheoryData<int, int> scenes => new() { { 3, 1 }, { 105, 110 }, { 125, 130 }, { 155, 160 } };

    [Theory, MemberData(nameof(scenes))]
    public void WatchedToItsEnd(int stage, int next)
    {
        using var play = Open(stage);
        Arrive(play, next, seconds: 60);
    }

    [Theory, MemberData(nameof(scenes))]
    public void SkippedInAnyShot(int stage, int next)
    {
        for (int shot = 0, count = 1; shot < count; shot++)
        {
            using var play = new GameWorld(stage, cutscenes: true);
            count = director.shots.Length;
            director.shots = director.shots[shot..];
            play.StepUntil(() => play.ui.transitionScreenManager.isOpen, seconds: 2);
            play.Hold(Actions.Back);
            play.StepUntil(() => director.currentScene < 0, seconds: 2);
            play.Release(Actions.Back);
            Arrive(play, next, seconds: 2);
        }
    }
}
