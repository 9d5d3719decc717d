/*
 * Wakes three parts that stay idle in an ordinary run, the return countdown, the demo end card and
 * the title clips, and checks their timing. A test calls Start first, since game, ui and the parts
 * are reached through static instances that belong to a running game. It then sets the part's
 * owner active and lets time pass with Seconds.
 */
namespace Shardwake.Tests;

/// <summary>All that sleeps until there is a fair, switched on.</summary>
public sealed class FairTests : IDisposable
{
    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    static GameManager game => GameManager.instance;
    static UIManager ui => UIGroup.instance.uiManager;

    void Start(int stage) => Assert.True(Game.Start(test.world, stage, new Services { isDeveloper = true }, game => game.cutscenesEnabled = false));
    /// <summary>
    /// Sixty steps make a second and the cast drops any fraction of a step, so 9.5 gives 570 steps.
    /// </summary>
    void Seconds(float seconds) => test.Step((int)(seconds * 60));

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
        // A light push of 0.3 for two steps is enough to take the message away.
        Input.player.Set(Actions.Horizontal, 0.3f);
        test.Step(2);
        Input.player.Set(Actions.Horizontal, 0);
        Assert.False(counter.canvReturnMessage.active);
        // Pausing must not hold the countdown: it reaches 0 within 19 seconds and the menu follows
        // within 5 more.
        ui.pauseManager.Pause();
        Seconds(19);
        Assert.Equal("0", counter.txtCountdown.text);
        Seconds(5);
        Assert.Equal(StageTable.MainMenu, game.currentStage);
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
        // The input stays held from here on: four seconds are too few, eight are enough.
        Input.player.Set(Actions.EndDemo, 1);
        Seconds(4);
        Assert.True(card.isActive);
        Seconds(4);
        Assert.Equal((false, StageTable.MainMenu), (card.isActive, game.currentStage));
    }

    [Fact]
    public void TheTitleShowsOneClipAfterTheOther()
    {
        Start(StageTable.MainMenu);
        var clips = AttractVideoPlayerManager.instance;
        Seconds(12);
        Assert.False(clips.attractVideoActive);
        clips.owner.active = true;
        foreach (int next in new[] { 1, 2, 0, 1 })
        {
            // The extra 0.1 second lets the clip begin before the check. The ids run 1, 2, 0, 1,
            // so clip 1 comes first and the count wraps after 2.
            Seconds(10.1f);
            Assert.Equal((true, true, next), (clips.attractVideoActive, ui.cinemascopeManager.isActive, clips.videoClipId));
            Seconds(10);
            Assert.Equal((false, false, false), (clips.attractVideoActive, ui.cinemascopeManager.isActive, ui.inGameUI.active));
        }
    }
}
