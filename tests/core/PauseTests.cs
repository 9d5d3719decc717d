namespace Shardwake.Tests;

public class PauseTests
{
    static GameWorld InFlight(int stage = 110)
    {
        var run = new GameWorld(stage);
        run.StepUntil(() => run.ui.transitionScreenManager.isOpen && !run.ui.splashMessageManager.splashMessageRunning);
        return run;
    }

    [Theory]
    [InlineData(110, true)]
    [InlineData(210, false)]
    public void PauseStopsTime(int stage, bool simpleMenu)
    {
        using var run = InFlight(stage);
        run.Press(Actions.Pause);
        Assert.True(run.ui.pauseManager.isActive && run.ui.pauseManager.pauseCanvas.active);
        Assert.Equal((simpleMenu, !simpleMenu), (run.ui.pauseManager.pauseMenuSimple.active, run.ui.pauseManager.pauseMenuExtended.active));
        float x = run.rail.owner.position.X;
        run.Step(60);
        Assert.Equal(x, run.rail.owner.position.X);
        run.Press(Actions.Pause);
        run.Step();
        Assert.True(run.rail.owner.position.X > x);
    }

    [Fact]
    public void NothingPausesWhileItIsBlockedOrLoading()
    {
        using var run = InFlight();
        run.ui.pauseManager.pauseBlocked = true;
        run.Press(Actions.Pause);
        Assert.False(run.ui.pauseManager.isActive);
        run.ui.pauseManager.pauseBlocked = false;
        run.game.sceneLoaderAsync.LoadScene(120);
        run.Press(Actions.Pause);
        Assert.False(run.ui.pauseManager.isActive);
    }

    [Fact]
    public void ALostPadPausesUntilTheButtonResumes()
    {
        using var run = InFlight();
        Input.padLost!.Invoke();
        run.Step();
        Assert.True(run.ui.pauseManager.isActive);
        run.ui.pauseManager.DoUnpause();
        run.Step(5);
        Assert.False(run.ui.pauseManager.isActive);
    }
}
