/*
 * Drives the leaderboard screen against a provider that answers only when a test tells it to. The
 * constructor opens the screen, which at once asks for the board last played; the provider keeps
 * the name in asked and the callback in scoresAsked. A test then calls that callback with scores,
 * with null for a failure, or not at all, and steps the world until the screen has reacted.
 */
namespace Shardwake.Tests;

/// <summary>What the screen of the boards asks for, and what it shows of an answer, a failure and silence.</summary>
public sealed class LeaderboardTests : IDisposable
{
    readonly ScriptedProvider service = new();
    readonly GameWorld play;
    readonly MMLeaderboardsHandler boards;

    public LeaderboardTests()
    {
        // The last played board must be set before the screen is switched on, because opening it
        // sends the first question. Arcade, 3 and 2 become lb_ArcadeS3_medium.
        play = new(StageTable.MainMenu, provider: service);
        (play.game.lbLastPlayedGameMode, play.game.lbLastPlayedStage, play.game.lbLastDifficulty) = (Modes.Arcade, 3, 2);
        boards = MMManager.instance.owner.children.Single(canvas => canvas.name == "label_mm_b_leaderboards").Get<MMLeaderboardsHandler>()!;
        boards.owner.active = true;
        play.Step(3);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// One string per row, its texts joined by spaces. A row without a player keeps its rank and
    /// two empty texts, so it reads as the rank and two spaces.
    /// </summary>
    string[] lines => [.. boards.table.owner.children.Where(row => row.name == "Line").Select(row => string.Join(' ', row.All<UIText>().Select(text => text.text)))];
    bool isFree => boards.owner.Get<CanvasGroup>()!.isInteractable;
    bool saysError => boards.errorPanel.group.alpha == 1;

    [Fact]
    public void AnAnswerFillsTheLines()
    {
        Assert.Equal("lb_ArcadeS3_medium", service.asked);
        Assert.False(isFree);
        // The name carries a text direction mark and a line break, and both must be gone from the
        // line on the screen.
        service.scoresAsked!([new(7, "No\u202eva\n", 1234567, false), new(8, "Ziri", 900, true)]);
        play.Step(120);
        Assert.Equal(["7 Nova 1,234,567", "8 Ziri 900", "9  "], lines[..3]);
        Assert.Equal((true, false, boards.back), (isFree, saysError, Focus.current));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoFailureLooksLikeAnEmptyBoard(bool isAnswered)
    {
        if (isAnswered) service.scoresAsked!(null);
        // A reported failure shows within half a second; silence counts as a failure once 31
        // seconds have passed.
        play.Step(isAnswered ? 30 : 31 * 60);
        Assert.Equal((true, true), (isFree, saysError));
        play.Press(Actions.GaugeShot);
        // An empty list is a valid answer, unlike null, and must clear the error.
        service.scoresAsked!([]);
        play.Step(120);
        Assert.False(saysError);
    }

    [Fact]
    public void WhoHasSwitchedRankingsOffIsToldWhereTheyComeBack()
    {
        service.scoresAsked!(null);
        play.Step(30);
        Assert.Equal("label_lb_state_error", boards.trouble.key);
        AndroidManager.instance.SignOut();
        play.Press(Actions.GaugeShot);
        play.Step(30);
        Assert.Equal((true, "label_lb_state_off"), (saysError, boards.trouble.key));
    }

    [Fact]
    public void OnlyTheNewestQuestionIsAnswered()
    {
        // Keeps the callback of the first question, because the retry below puts a new one in its
        // place.
        var late = service.scoresAsked!;
        play.Step(31 * 60);
        play.Press(Actions.GaugeShot);
        late([new(1, "Late", 1, false)]);
        play.Step(120);
        Assert.Equal("1  ", lines[0]);
        // Still locked, since the second question is open and the late answer must not settle it.
        Assert.False(isFree);
    }

    [Fact]
    public void AFilterIsAppliedOrForgotten()
    {
        service.scoresAsked!([]);
        play.Step(120);
        play.Press(Actions.Attract);
        play.Press(Actions.Right);
        play.Press(Actions.Down);
        play.Press(Actions.Right);
        // Right has changed the mode and, one row down, the third value from 1 to 2. Back must
        // undo both and leave the screen open.
        Assert.Equal(new BoardFilter(Modes.BossRush, 3, 2, 2), boards.filter);
        play.Press(Actions.Back);
        Assert.Equal((new BoardFilter(Modes.Arcade, 3, 1, 2), true), (boards.filter, boards.owner.active));

        play.Press(Actions.Attract);
        // Three rows down is the difficulty; one step right turns medium into hard, and only
        // Confirm sends the question.
        for (int i = 0; i < 3; i++) play.Press(Actions.Down);
        play.Press(Actions.Right);
        play.Press(Actions.Confirm);
        Assert.Equal("lb_ArcadeS3_hard", service.asked);
        service.scoresAsked!([new(1, "Nova", 5, false)]);
        play.Step(120);
        Assert.Contains("Nova", lines[0]);
        // With the filter closed, the same key now leaves the screen.
        play.Press(Actions.Back);
        Assert.False(boards.owner.active);
    }

    [Fact]
    public void TheOtherLayoutLoadsABoardWithEachStep()
    {
        // The screen opened by the constructor is switched off so that the new one alone takes
        // part.
        boards.owner.active = false;
        var screen = MMLeaderboardsHandler.Add(MMManager.instance.owner, usePanelsInsteadOfButtons: false);
        screen.owner.active = true;
        play.Step(3);
        service.scoresAsked!([]);
        play.Step(120);
        var stage = screen.owner.Find("label_gen_stage")!.Get<BrowseLine>()!;
        // Starting from stage 3, the steps pass 6 and wrap to 1. Each question is answered before
        // the next step.
        foreach (int next in new[] { 4, 5, 6, 1 })
        {
            stage.Browse(1);
            play.Step(2);
            Assert.Equal($"lb_ArcadeS{next}_medium", service.asked);
            service.scoresAsked!([]);
            play.Step(120);
        }
    }
}
