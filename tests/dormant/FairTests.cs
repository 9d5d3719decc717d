/*
 * Wakes the return counter, the end card and the title's clips, which do nothing until their owner
 * is made active. Each test calls Start first, because play is empty before that, and lets time
 * pass with Seconds. The test runner makes a new object for each test and disposes it afterwards,
 * so no world is shared.
 */
namespace Shardwake.Tests;

/// <summary>All that sleeps until there is a fair, switched on.</summary>
public sealed class FairTests : IDisposable
{
    GameWorld play = null!;

    public void Dispose() => play.Dispose();

    void Start(int stage) => play = new(stage, isDeveloper: true);
    /// <summary>
    /// Time goes by in whole frames, 60 to the second: 9.5 gives 570 steps.
    /// </summary>
    void Seconds(float seconds) => play.Step((int)(seconds * 60));

    [Fact]
    public void WhoLeavesAFlightAloneFindsTheTitleAgain()
    {
        Start(StageTable.FirstMission);
        var counter = ReturnCounter.instance;
        Seconds(12);
        Assert.False(counter.canvReturnMessage.active);
        counter.owner.active = true;
        Seconds(9.5f);
        Assert.Equal((true, "10"), (counter.canvReturnMessage.active, counter.txtCountdown.text));
        // A light push of 0.3 counts as a sign of life and takes the message away.
        play.Hold(Actions.Horizontal, 0.3f);
        play.Step(2);
        play.Release(Actions.Horizontal);
        Assert.False(counter.canvReturnMessage.active);
        play.ui.pauseManager.Pause();
        // The count has to go on in pause, or a flight left paused would never get back to the
        // title.
        Seconds(19);
        Assert.Equal("0", counter.txtCountdown.text);
        Seconds(5);
        Assert.Equal(StageTable.MainMenu, play.game.currentStage);
        // Longer than the message needed to show up in the flight: on the title there is nothing
        // to return to.
        Seconds(20);
        Assert.False(counter.canvReturnMessage.active);
    }

    [Fact]
    public void TheEndCardIsHeldAway()
    {
        Start(StageTable.FirstMission);
        var card = DemoEndCard.instance;
        card.owner.active = true;
        card.Show();
        play.Hold(Actions.EndDemo);
        Seconds(4);
        Assert.True(card.isActive);
        // The key stays down all along. Four seconds must not be enough and eight must be.
        Seconds(4);
        Assert.Equal((false, StageTable.MainMenu), (card.isActive, play.game.currentStage));
    }

    [Fact]
    public void TheTitleShowsOneClipAfterTheOther()
    {
        Start(StageTable.MainMenu);
        var clips = AttractVideoPlayerManager.instance;
        Seconds(12);
        Assert.False(clips.attractVideoActive);
        clips.owner.active = true;
        // The number moves on before a clip plays, so the first is 1, and it wraps from 2 to 0.
        foreach (int next in new[] { 1, 2, 0, 1 })
        {
            // Just past the ten seconds of waiting, so the clip has begun; ten seconds later it
            // must be over.
            Seconds(10.1f);
            Assert.Equal((true, true, next), (clips.attractVideoActive, play.ui.cinemascopeManager.isActive, clips.videoClipId));
            Seconds(10);
            Assert.Equal((false, false, false), (clips.attractVideoActive, play.ui.cinemascopeManager.isActive, play.ui.inGameUI.active));
        }
    }
}
