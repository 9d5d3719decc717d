/*
 * Plays the tutorial from its opening film and question to its last lesson. Learn is the engine of
 * the longer tests: it lets a PilotStudent act and steps the world frame by frame until the given
 * condition holds. Other tests set the ship's place by hand, to answer at once, to miss, or to
 * stay away. What is asked is read from the current lesson, what is said from the text on the
 * radio.
 */
using Shardwake.Tools;

namespace Shardwake.Tests;

public class TutorialTests
{
    /// <summary>
    /// Null while no lesson is on, so a test that waits for another lesson has to be in the first
    /// one before it compares.
    /// </summary>
    static int? asked => stage.tutLogic!.lesson?.line;
    static CutSceneGeneric director => view.cutSceneGeneric!;

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void WhoDoesWhatIsAskedFinishesIt(int difficulty)
    {
        using var play = new GameWorld(StageTable.Tutorial, difficulty);
        Learn(play, () => play.game.sceneLoaderAsync.loadingInProgress);
        play.StepUntil(() => play.game.currentStage == StageTable.Opener);
        Assert.True(play.game.GetAchievementStatus(Achievements.TrainingDone));
    }

    [Fact]
    public void EachSubjectHasItsSightWhichChangesBehindClosedWalls()
    {
        const float halfView = 25;
        using var play = new GameWorld(StageTable.Tutorial);
        SceneObject tunnel = play.All<TutHall>().Single().owner, sights = tunnel.Find("Sights")!;
        var seen = new List<SceneObject>();
        // The condition runs before each step of the student, so it serves here as an observer of
        // the sights as well.
        Learn(play, () =>
        {
            // Single also demands that exactly one sight is active at any check, without a gap or
            // an overlap during the change.
            var sight = sights.children.Single(place => place.active);
            if (seen.LastOrDefault() != sight)
            {
                // The first sight replaces nothing and needs no cover. At each later change no
                // open gallery tile may stand between -53 and 25: one at -40 would show the swap,
                // one at 30 is out of view.
                if (seen.Count > 0)
                    Assert.All(tunnel.All<MeshRenderer>().Where(tile => tile.mesh == HallModels.Gallery), tile =>
                        Assert.False(tile.owner.localPosition.X is > -halfView - 28 and < halfView));
                seen.Add(sight);
            }
            return play.game.sceneLoaderAsync.loadingInProgress;
        });
        // Equal in order and number: every sight was shown, none was left out and none came back.
        Assert.Equal(sights.children, seen);
    }

    /// <summary>She doesn't go on asking for it.</summary>
    [Fact]
    public void WhoDoesItAtOnceIsAnsweredAtOnce()
    {
        using var play = new GameWorld(StageTable.Tutorial);
        var radio = play.ui.tppManager;
        play.FlyIn();
        play.StepUntil(() => radio.line.text == Line(Ziri.FlyToMarker));
        // The ship is put in place as soon as the request is on the radio, and the answer has to
        // replace it within 1.2 seconds, or 72 steps.
        play.ship.owner.position = play.middle - new Vector3(2.2f, 0, 0);
        play.StepUntil(() => radio.line.text == Line(Ziri.MarkerReached), seconds: 1.2f);
        play.StepUntil(() => radio.line.text == Line(stage.tutLogic!.lessons[1].line));
    }

    [Fact]
    public void ARockThatWasMissedHangsThereAndCanStillBeBroken()
    {
        using var play = new GameWorld(StageTable.Tutorial);
        Learn(play, () => asked == Ziri.BreakRock);
        play.StepUntil(() => play.Count<MovTutAsteroid>() == 1);
        play.Hold(Actions.GaugeShot);
        // To the other side of the middle: a ship 1 above it is sent to 7 below.
        float away = play.ship.owner.position.Y > play.middle.Y ? -7 : 7;
        for (int i = 0; i < 1200; i++)
        {
            // Set anew before each step, so that nothing else can carry the ship back during these
            // 20 seconds.
            play.ship.owner.position = play.middle + new Vector3(0, away, 0);
            play.Step();
        }
        Assert.Equal(Ziri.BreakRock, asked);
        // The same lesson must still be solvable, so the student takes over from here.
        Learn(play, () => asked != Ziri.BreakRock);
    }

    [Fact]
    public void WhoKeepsMissingTheMarkerGetsALargerOne()
    {
        using var play = new GameWorld(StageTable.Tutorial);
        play.FlyIn();
        // The ship is put back to the same spot at every check and never comes nearer, so the
        // lesson can only end if the marker grows to reach it. FlyIn comes first, because the
        // condition would be met at once if no lesson were on.
        play.StepUntil(seconds: 40, condition: () =>
        {
            play.ship.owner.position = play.middle + new Vector3(2.5f, 0, 0);
            return asked != Ziri.FlyToMarker;
        });
    }

    [Fact]
    public void NothingWorksBeforeItIsTaught()
    {
        using var play = new GameWorld(StageTable.Tutorial);
        play.FlyIn();
        // Full force and energy, so that nothing fails merely for want of them.
        play.game.playerForceLevel = 4;
        play.game.playerCurrentEnergy = 100;
        // Relies on the actions from Fire to ForceRight being numbered in one run.
        for (int action = Actions.Fire; action <= Actions.ForceRight; action++) play.Hold(action);
        play.Step(30);
        // The energy must be exactly 100: a charge that had only begun would already have taken
        // some.
        Assert.Equal((0, 100f, false), (play.Count<Projectile>(), play.game.playerCurrentEnergy, play.ship.attractModeActive));
    }

    /// <summary>Also who skips the opening is asked, and who declines gets no ship.</summary>
    [Theory]
    [InlineData(true, false, StageTable.Tutorial)]
    [InlineData(false, false, StageTable.Opener)]
    [InlineData(false, true, StageTable.MainMenu)]
    public void TheQuestionDecides(bool learns, bool comesFromMenu, int stage)
    {
        using var play = new GameWorld(StageTable.Tutorial, cutscenes: true);
        play.game.tutReturnToMenuWithoutOpener = comesFromMenu;
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen);
        play.Hold(Actions.Back);
        play.StepUntil(() => director.currentScene < 0, seconds: 1);
        play.Release(Actions.Back);
        play.StepUntil(() => Focus.current != null, seconds: 3);
        Assert.False(play.ship.owner.active);
        // The answer that accepts has the focus at first, and Right moves on to the one that
        // declines.
        if (!learns) play.Press(Actions.Right);
        play.Press(Actions.Confirm);
        play.StepUntil(() =>
        {
            // Checked all along the way and not just at the end, as a ship that appeared briefly
            // would be gone again by then.
            Assert.False(!learns && play.isFlight && play.ship.owner.active);
            // Whoever declines is done when the stage changes, whoever learns when the ship can be
            // steered in the tutorial.
            return play.game.currentStage != StageTable.Tutorial || play.isFlight && play.ship.controlAbility == 1;
        });
        Assert.Equal(stage, play.game.currentStage);
    }

    /// <summary>Whoever comes from the menu has seen the film and gets its last shot. Japanese takes longest.</summary>
    [Theory]
    [InlineData(false, 31)]
    [InlineData(true, 7)]
    public void TheQuestionComesSoon(bool comesFromMenu, int seconds)
    {
        // Starts in the menu because speech and origin have to be set before the tutorial is
        // entered.
        using var play = new GameWorld(StageTable.MainMenu, cutscenes: true);
        (play.game.langSpeech, play.game.tutReturnToMenuWithoutOpener) = (3, comesFromMenu);
        Assert.True(play.game.sceneLoaderAsync.EnterAtOnce(StageTable.Tutorial));
        play.StepUntil(() => Focus.current != null, seconds);
    }

    [Fact]
    public void NobodyAnswersToWhatWasSkipped()
    {
        using var play = new GameWorld(StageTable.Tutorial, cutscenes: true);
        var radio = play.ui.tppManager;
        play.StepUntil(() => radio.messageWindowActive, seconds: 20);
        // A second line is given to the radio while the first is still on. Neither may outlive the
        // skip, so the first text after the question has to be the reply to it.
        radio.Say(Ziri.NoneOfThisIsReal);
        play.Hold(Actions.Back);
        play.StepUntil(() => director.currentScene < 0, seconds: 1);
        play.Release(Actions.Back);
        play.StepUntil(() => Focus.current != null, seconds: 3);
        play.Press(Actions.Confirm);
        play.StepUntil(() => radio.line.text.Length > 0, seconds: 2);
        Assert.Equal(Line(Ziri.LessonsAccepted), radio.line.text);
    }

    /// <summary>As somebody does who follows every word.</summary>
    static void Learn(GameWorld play, Func<bool> isEnough)
    {
        const float longest = 60;
        var student = new PilotStudent();
        int? last = null;
        float since = 0;
        while (!isEnough())
        {
            // Counts the time spent on one request and starts again at 0 when another is asked. A
            // student who is stuck thus fails after 60 seconds, while the whole tutorial may take
            // far longer.
            since = asked == last ? since + Time.Step : 0;
            last = asked;
            Assert.True(since < longest, $"{nameof(PilotStudent)} doesn't manage this, with {play.game.playerCurrentEnergy} energy: {Line(asked ?? Ziri.LessonsOver)}");
            student.Act();
            play.Step();
        }
    }

    /// <summary>
    /// The number of a line is its key in the table of radio texts, so the tests compare with what
    /// is shown and hold no wording themselves.
    /// </summary>
    static string Line(int number) => LocalizationManager.instance.GetLocalizedValue(number.ToString(), LocalizationManager.Tpp);
}
