/*
 * Checks the intro of a stage: when it plays, what it holds back, and how it hands over to the
 * flight when it ends or is skipped. Start gives the director three shots and a line through
 * Intro, and most tests go on from there; the one about music uses the stage's own intro. The
 * director is reached through the static view, so a GameWorld has to exist before it is used.
 */
namespace Shardwake.Tests;

public class StageIntroTests
{
    static CutSceneGeneric director => view.cutSceneGeneric!;

    /// <summary>Two shots of a second each, then a long one.</summary>
    static GameWorld Start(int stage = 110, bool cutscenes = true, Action<GameManager>? prepare = null)
    {
        var play = new GameWorld(stage, cutscenes: cutscenes);
        // Has to run before Intro, as the flags that it sets decide whether the shots play.
        prepare?.Invoke(play.game);
        var pose = new CameraPose(new(0, 5, -30), default, fov: 60);
        director.Intro(Ziri.BringTheShipBack, new(1, 1) { from = pose }, new(2, 1) { from = pose, to = pose with { fov = 30 } }, new(3, 8) { from = pose });
        play.Step(3);
        return play;
    }

    [Fact]
    public void TheShipComesInWhenTheShotsAreOver()
    {
        using var play = Start();
        var rail = play.rail.owner.position;
        Assert.Equal((true, false, false), (play.ui.cinemascopeManager.isActive, play.ship.owner.active, play.ui.inGameUI.active));
        // 93 steps in all are 1.55 seconds, about half way through the second shot, so the view is
        // near 45 on its way from 60 to 30.
        play.Step(90);
        Assert.Equal(2, director.currentScene);
        Assert.InRange(Camera.main!.fieldOfView, 40, 50);
        play.StepUntil(() => play.ui.tppManager.messageWindowActive, seconds: 1);
        // The rail must not have moved while the shots run, or the stage would begin without the
        // ship.
        Assert.Equal(rail, play.rail.owner.position);

        play.StepUntil(() => !director.cutsceneActive, seconds: 9);
        Assert.Equal((false, true, play.game.cameraFovIngame), (play.ui.cinemascopeManager.isActive, play.ship.owner.active, Camera.main.fieldOfView));
        play.FlyIn();
        Assert.True(play.rail.owner.position.X > rail.X);
    }

    [Fact]
    public void ASkippedIntroTakesItsLineWithIt()
    {
        using var play = Start();
        play.StepUntil(() => play.ui.tppManager.messageWindowActive, seconds: 3);
        play.Hold(Actions.Back);
        play.StepUntil(() => !director.cutsceneActive, seconds: 1);
        play.Release(Actions.Back);
        play.FlyIn();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheMusicOfTheIntroGoesWithIt(bool cutscenes)
    {
        using var play = new GameWorld(cutscenes: cutscenes);
        // silent for the eight seconds of the intro
        var music = Score.Parse("tempo 60\nplay Intro Flight\nloop Flight\n[Intro 1]\nsub .\n[Flight 2]\nsub . | d2", Instruments.All);
        using var recorder = Audio.Record([], _ => music);
        play.Step(60);
        Assert.Equal(cutscenes, recorder.moments[^1].music == 0);
        play.Hold(Actions.Back);
        play.StepUntil(() => !director.cutsceneActive, seconds: 2);
        play.Release(Actions.Back);
        // At most 4 seconds have gone by since recording began, less than the silent intro lasts.
        // Sound now means that the music leapt on to the flight instead of playing the intro out.
        play.Step(60);
        Assert.True(recorder.moments[^1].music > 0);
    }

    /// <summary>
    /// Being enforced outweighs cutscenes that are switched off, and being suppressed outweighs
    /// both. Stage 210 plays none even when enforced.
    /// </summary>
    [Theory]
    [InlineData(110, true, false, false, true)]
    [InlineData(110, false, false, false, false)]
    [InlineData(110, false, true, false, true)]
    [InlineData(110, true, true, true, false)]
    [InlineData(210, true, true, false, false)]
    public void ItPlaysForWhoWantsIt(int stage, bool isOn, bool isEnforced, bool isSuppressed, bool plays)
    {
        using var play = Start(stage, isOn, game =>
        {
            director.enforceCutScene = isEnforced;
            game.suppressStageIntro = game.returningFromContinueScreen = isSuppressed;
        });
        Assert.Equal((true, plays), (director.init, director.cutsceneActive));
        // The two flags end at different times: the first is spent within the 3 steps of Start,
        // the second still stands then and is gone 5 steps later.
        Assert.False(play.game.suppressStageIntro);
        Assert.Equal(isSuppressed, play.game.returningFromContinueScreen);
        play.Step(5);
        Assert.False(play.game.returningFromContinueScreen);
    }
}
