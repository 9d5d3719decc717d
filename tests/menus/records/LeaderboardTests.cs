namespace Shardwake.Tests;

/// <summary>What the screen of the boards asks for, and what it shows of an answer, a failure and silence.</summary>
public sealed class LeaderboardTests : IDisposable
{
    readonly TestWorld test = new();
    readonly ScriptedProvider service = new();
    readonly MMLeaderboardsHandler boards;

    public LeaderboardTests()
    {
        Assert.True(Game.Start(test.world, StageTable.MainMenu, new Services { provider = service }, game =>
            (game.lbLastPlayedGameMode, game.lbLastPlayedStage, game.lbLastDifficulty) = (Modes.Arcade, 3, 2)));
        boards = Screen("label_mm_b_leaderboards").Get<MMLeaderboardsHandler>()!;
        boards.owner.active = true;
        test.Step(3);
    }

    public void Dispose() => test.Dispose();

    static SceneObject Screen(string name) => MMManager.instance.owner.children.Single(canvas => canvas.name == name);
    string[] lines => [.. boards.table.owner.children.Where(row => row.name == "Line").Select(row => string.Join(' ', row.All<UIText>().Select(text => text.text)))];
    bool isFree => boards.owner.Get<CanvasGroup>()!.isInteractable;
    bool saysError => boards.errorPanel.group.alpha == 1;

    void Press(int action)
    {
        Input.player.Set(action, 1);
        test.Step();
        Input.player.Set(action, 0);
        test.Step(2);
    }

    [Fact]
    public void AnAnswerFillsTheLines()
    {
        Assert.Equal("lb_ArcadeS3_medium", service.asked);
        Assert.False(isFree);
        service.scoresAsked!([new(7, "No\u202eva\n", 1234567, false), new(8, "Ziri", 900, true)]);
        test.Step(120);
        Assert.Equal(["7 Nova 1,234,567", "8 Ziri 900", "– – –"], lines[..3]);
        Assert.Equal((true, false, boards.back), (isFree, saysError, Focus.current));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NoFailureLooksLikeAnEmptyBoard(bool isAnswered)
    {
        if (isAnswered) service.scoresAsked!(null);
        test.Step(isAnswered ? 30 : 31 * 60);
        Assert.Equal((true, true), (isFree, saysError));
        Press(Actions.GaugeShot);
        service.scoresAsked!([]);
        test.Step(120);
        Assert.False(saysError);
    }

    [Fact]
    public void OnlyTheNewestQuestionIsAnswered()
    {
        var late = service.scoresAsked!;
        test.Step(31 * 60);
        Press(Actions.GaugeShot);
        late([new(1, "Late", 1, false)]);
        test.Step(120);
        Assert.Equal("– – –", lines[0]);
        Assert.False(isFree);
    }

    [Fact]
    public void AFilterIsAppliedOrForgotten()
    {
        service.scoresAsked!([]);
        test.Step(120);
        Press(Actions.Attract);
        Press(Actions.Right);
        Press(Actions.Up);
        Press(Actions.Up);
        Press(Actions.Right);
        Assert.Equal(new BoardFilter(Modes.BossRush, 3, 2, 2), boards.filter);
        Press(Actions.Back);
        Assert.Equal((new BoardFilter(Modes.Arcade, 3, 1, 2), true), (boards.filter, boards.owner.active));

        Press(Actions.Attract);
        Press(Actions.Down);
        Press(Actions.Right);
        Press(Actions.Down);
        Press(Actions.Confirm);
        Assert.Equal("lb_ArcadeS3_hard", service.asked);
        service.scoresAsked!([new(1, "Nova", 5, false)]);
        test.Step(120);
        Assert.Contains("Nova", lines[0]);
        Press(Actions.Back);
        Assert.False(boards.owner.active);
    }

    [Fact]
    public void TheOtherLayoutLoadsABoardWithEachStep()
    {
        boards.owner.active = false;
        var screen = MMLeaderboardsHandler.Add(MMManager.instance.owner, usePanelsInsteadOfButtons: false);
        screen.owner.active = true;
        test.Step(3);
        service.scoresAsked!([]);
        test.Step(120);
        var stage = screen.owner.Find("label_gen_stage")!.Get<BrowseLine>()!;
        foreach (int next in new[] { 4, 5, 6, 1 })
        {
            stage.Browse(1);
            test.Step(2);
            Assert.Equal($"lb_ArcadeS{next}_medium", service.asked);
            service.scoresAsked!([]);
            test.Step(120);
        }
    }
}
