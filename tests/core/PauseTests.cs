/*
 * Checks what opens and closes the game's own pause, and that the world stands still in it. Keys,
 * a lost pad and a window that loses focus can all pause, but only while pausing is allowed and
 * nothing is loading. Most tests start from InFlight and then step at least a frame before they
 * look at pauseManager.
 */
namespace Shardwake.Tests;

public class PauseTests
{
    /// <summary>
    /// Waits for the transition to open and the splash message to end, so that a press of Pause
    /// isn't lost to either.
    /// </summary>
    static GameWorld InFlight(int stage = 110)
    {
        var play = new GameWorld(stage);
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen && !play.ui.splashMessageManager.splashMessageRunning);
        return play;
    }

    /// <summary>
    /// Stage 110 has the simple menu and stage 210 the extended one, and just one of the two may be
    /// shown.
    /// </summary>
    [Theory]
    [InlineData(110, true)]
    [InlineData(210, false)]
    public void PauseStopsTime(int stage, bool simpleMenu)
    {
        using var play = InFlight(stage);
        play.Press(Actions.Pause);
        Assert.True(play.ui.pauseManager.isActive && play.ui.pauseManager.pauseCanvas.active);
        Assert.Equal((simpleMenu, !simpleMenu), (play.ui.pauseManager.pauseMenuSimple.active, play.ui.pauseManager.pauseMenuExtended.active));
        float x = play.rail.owner.position.X;
        play.Step(60);
        Assert.Equal(x, play.rail.owner.position.X);
        // as in every menu
        play.Press(Actions.Back);
        play.Step();
        Assert.True(play.rail.owner.position.X > x);
    }

    [Fact]
    public void EveryPressInAPauseIsHeardOnce()
    {
        using var play = InFlight();
        var heard = new List<string>();
        Audio.listener = heard.Add;
        foreach (int action in new[] { Actions.Pause, Actions.Down, Actions.Up, Actions.Confirm }) play.Press(action);
        // The listener is static and would go on filling this list from other tests.
        Audio.listener = null;
        Assert.Equal([Sounds.Pause, Sounds.MenuMove, Sounds.MenuMove, Sounds.Resume], heard);
    }

    [Fact]
    public void LightStandsStillInAPause()
    {
        using var play = InFlight(141);
        // A bolt in mid-strike is chosen because its light would change from frame to frame if
        // time went on.
        play.StepUntil(() => play.world.Find<LightningBolt>() is { isStriking: true });
        play.Press(Actions.Pause);
        Color[] Lights() => [.. play.world.activeObjects.SelectMany(item => item.components.OfType<Renderer>()).Select(look => look.color)];
        var before = Lights();
        play.Step(5);
        Assert.Equal(before, Lights());
    }

    [Fact]
    public void NothingPausesWhileItIsBlockedOrLoading()
    {
        using var play = InFlight();
        play.ui.pauseManager.pauseBlocked = true;
        play.Press(Actions.Pause);
        Assert.False(play.ui.pauseManager.isActive);
        play.ui.pauseManager.pauseBlocked = false;
        // The block is lifted, so now it's the loading alone that refuses the pause.
        play.game.sceneLoaderAsync.LoadScene(120);
        play.Press(Actions.Pause);
        Assert.False(play.ui.pauseManager.isActive);
    }

    [Fact]
    public void ALostPadPausesUntilTheButtonResumes()
    {
        using var play = InFlight();
        Input.padLost!.Invoke();
        play.Step();
        Assert.False(play.ui.pauseManager.isActive, "Nobody used it");
        // The same event pauses only once the pad has been in use, so a player at the keys isn't
        // disturbed.
        Input.isPadInUse = true;
        play.Step();
        Input.padLost.Invoke();
        play.Step();
        Assert.True(play.ui.pauseManager.isActive);
        play.ui.pauseManager.DoUnpause();
        play.Step(5);
        Assert.False(play.ui.pauseManager.isActive);
    }

    [Fact]
    public void PlayWaitsWhileTheWindowIsNotInFront()
    {
        using var play = InFlight();
        play.world.TellFocus(false);
        play.Step(5);
        // The return of the focus doesn't resume: the pause stays until a press ends it.
        play.world.TellFocus(true);
        play.Step(5);
        Assert.True(play.ui.pauseManager.isActive);
        play.Press(Actions.Pause);
        Assert.False(play.ui.pauseManager.isActive);
    }

    [Fact]
    public void WhoIsBackBeforeTheFlightBeginsIsNotHeldUp()
    {
        using var play = new GameWorld(cutscenes: true);
        play.world.TellFocus(false);
        play.Step(60);
        // The focus is back before a pause is allowed, so the earlier loss must not lead to one
        // later.
        play.world.TellFocus(true);
        play.StepUntil(() => play.ui.pauseManager.isAllowed, seconds: 60);
        play.Step(2);
        Assert.False(play.ui.pauseManager.isActive);
    }
}
