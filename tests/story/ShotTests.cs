/*
 * Checks how the director plays a list of shots: when it moves on, what stays in view and what a
 * pause does. Start builds a world, swaps the director's shots for its own and steps three frames,
 * so each test begins just inside the first shot. Time is counted in steps, 60 to the second.
 */
namespace Shardwake.Tests;

public class ShotTests
{
    static readonly CameraPose pose = new(new(0, 5, -30), default);

    static CutSceneGeneric director => view.cutSceneGeneric!;

    static GameWorld Start(params Shot[] shots)
    {
        var play = new GameWorld(cutscenes: true);
        director.shots = shots;
        play.Step(3);
        return play;
    }

    [Fact]
    public void AShotWaitsForAllThatBelongsToIt()
    {
        bool isReady = false;
        int cues = 0;
        using var play = Start(
            new(50, 0.5f)
            {
                from = pose,
                line = Ziri.TheOutpostIsSilent,
                lineAfter = 1,
                until = () => isReady,
                hold = 0.5f,
                cues = [new(0.25f, () => cues++), new(() => cues == 1, () => cues++)],
            },
            new(100, 0.5f));
        // With the 3 steps of Start that is 0.8 seconds: past the shot's own 0.5, but short of its
        // line at 1. The second cue waits for the first, so 2 means that each fired once.
        play.Step(45);
        Assert.Equal(2, cues);
        play.StepUntil(() => play.ui.tppManager.messageWindowActive, seconds: 1);
        play.StepUntil(() => !play.ui.tppManager.messageWindowActive);
        play.Step(60);
        Assert.Equal(50, director.currentScene);
        isReady = true;
        // The hold of 0.5 seconds is 30 steps and counts from when the last condition is met: 28
        // are too few, 33 enough.
        play.Step(28);
        Assert.Equal(50, director.currentScene);
        play.Step(5);
        Assert.Equal(100, director.currentScene);
    }

    [Fact]
    public void ThingsComeAndGoWithTheShotsThatShowThem()
    {
        SceneObject first = new("First"), second = new("Second");
        using var play = Start(
            new(1, 1) { from = pose, shows = [first] },
            new(2, 1) { difficulty = 3, shows = [first, second] },
            new(3, 1),
            new(4, 1) { shows = [second] });
        // Shot 3 names nothing and keeps what 1 showed. The second thing is absent there, so shot
        // 2, meant for difficulty 3, has left no trace.
        foreach (var (scene, shown) in new[] { (1, (true, false)), (3, (true, false)), (4, (false, true)), (-1, (false, false)) })
        {
            play.StepUntil(() => director.currentScene == scene, seconds: 2);
            Assert.Equal(shown, (first.active, second.active));
        }
    }

    [Fact]
    public void AStandstillLeavesAShotAsItIs()
    {
        using var play = Start(new(1, 1) { from = pose, to = pose with { fov = 20 } }, new(2, 5));
        play.Step(30);
        float fov = Camera.main!.fieldOfView;
        play.world.TellFocus(false);
        Time.scale = 0;
        // Longer than the whole shot. 33 of its 60 steps were played before, so the remaining 27
        // fit into the 0.6 seconds below.
        play.Step(200);
        Assert.Equal((1, fov), (director.currentScene, Camera.main.fieldOfView));
        Time.scale = 1;
        play.StepUntil(() => director.currentScene == 2, seconds: 0.6f);
    }
}
