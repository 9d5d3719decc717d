/*
 * Follows a run from its last ship to the continue question, the result panel and the way out.
 * LoseLastShip flies a stage, takes the only ship left and hands over the world once the continue
 * stage is loaded; the caller has to dispose of it. From there a test answers, waits or keeps
 * pressing keys. Result waits until a panel can be answered and gives its name.
 */
namespace Shardwake.Tests;

public class GameOverTests
{
    static GameWorld LoseLastShip(int stage, int continues = 1, bool cutscenes = false)
    {
        var play = new GameWorld(stage, cutscenes: cutscenes);
        play.Step(2);
        play.StepUntil(() => !view.cutsceneActive, seconds: 40);
        // Lives, score and weapon are set only after the ship has flown in, just before it is
        // lost.
        play.FlyIn();
        (play.game.playerLives, play.game.playerContinues) = (1, continues);
        (play.game.playerScore, play.game.playerForceLevel, play.game.playerWpnType) = (4321, 2, 1);
        play.ship.playerStats.TakeDamage(1000);
        play.StepUntil(() => play.game.currentStage == StageTable.Continue, seconds: 15);
        return play;
    }

    /// <summary>The panel that is shown, once it can be answered.</summary>
    static string Result(GameWorld play)
    {
        play.StepUntil(() => play.ui.resultScreenManager.offersChoice, seconds: 25);
        // Only children with a RevealPanel count, and Single fails if two panels are shown at
        // once.
        return play.ui.resultScreenManager.goResultsContainer.children.Single(panel => panel.active && panel.Get<RevealPanel>() != null).name;
    }

    [Theory]
    [InlineData(130)]
    [InlineData(111)]
    [InlineData(121)]
    [InlineData(131)]
    [InlineData(141)]
    [InlineData(151)]
    [InlineData(161)]
    public void AContinueBringsNewShipsAndLeadsBackWithoutIntro(int stage)
    {
        using var play = LoseLastShip(stage, continues: 2, cutscenes: true);
        (play.game.startStage, play.game.statNoDamageTakenAtAll) = (StageTable.FirstMission, false);
        // The question takes the focus only after a while; a press before that would be lost.
        play.StepUntil(() => Focus.current != null);
        play.Press(Actions.Confirm);
        play.StepUntil(() => play.game.currentStage == stage);
        // One continue of two is spent, the ships are back to three, and score, force and weapon
        // start from nothing.
        Assert.Equal((1, 3, 0, 0, 0), (play.game.playerContinues, play.game.playerLives, play.game.playerScore, play.game.playerForceLevel, play.game.playerWpnType));
        // A continue must not restore the flag for a run without damage.
        Assert.False(play.game.statNoDamageTakenAtAll);
        play.Step(2);
        Assert.False(view.cutsceneActive);
        play.FlyIn();
        play.StepUntil(() => play.Count<MovItem>() == 5, seconds: 20);
        // The bar must be scaled to the boss of the reloaded stage, and there may be only one such
        // boss.
        if (StageManager.instance.isBossStage) Assert.Equal(play.ui.bossHpSlider.max, Assert.Single(play.world.roots.SelectMany(root => root.All<BossBattle>())).totalHP);
    }

    /// <summary>Declined, not answered, and never asked.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(1, false)]
    [InlineData(0, false)]
    public void WithoutAContinueTheMissionIsOver(int continues, bool declines)
    {
        using var play = LoseLastShip(120, continues);
        if (declines)
        {
            play.StepUntil(() => Focus.current != null);
            play.Press(Actions.Right);
            play.Press(Actions.Confirm);
        }
        play.Step(2);
        // With no continue left the question never opens; with one it stays open until it is
        // declined or runs out.
        Assert.Equal(continues > 0 && !declines, ContinueManager.instance.isAsking);
        Assert.Equal(nameof(ResultsProcMainMissionWin), Result(play));
        // Declining or running out costs no continue, so the number is the one the run was lost
        // with.
        Assert.Equal((continues, 4321), (play.game.playerContinues, play.game.mainMissionRecords[0, 0]));
        // the score, and the record that it is now
        Assert.Equal(2, play.ui.resultScreenManager.goMainMissionWin.All<UIText>().Count(text => text.text == "0,004,321"));
        play.Press(Actions.Confirm);
        play.StepUntil(() => play.game.currentStage == 120);
        // Trying again is a new run: three ships, three continues and no score.
        Assert.Equal((3, 3, 0, false), (play.game.playerLives, play.game.playerContinues, play.game.playerScore, play.ui.resultScreenManager.isShown));
        play.FlyIn();
        // the time played counts again
        Assert.False(play.game.pausePlaytimeTimer);
    }

    /// <summary>Also when it is lost between the last ship and the first bell.</summary>
    [Fact]
    public void TheCountWaitsForALostPad()
    {
        using var play = LoseLastShip(120);
        Input.isPadInUse = true;
        play.Step(2);
        Input.padLost!();
        // Twenty seconds are longer than the whole count, which ends within 15 once the pad is
        // back. It must still stand at 10.
        play.Step(20 * 60);
        Assert.True(ContinueManager.instance.isAsking);
        Assert.True(ContinueManager.instance.continueCounter.num[10].enabled);
        Input.padConnected!();
        play.StepUntil(() => !ContinueManager.instance.isAsking, seconds: 15);
    }

    [Theory]
    [InlineData(230, nameof(ResultsProcArcadeModeFailed), 230)]
    [InlineData(321, nameof(ResultsProcBossRushFailed), StageTable.BossRush)]
    public void OtherModesEndAtOnceAndCanBeTriedAgain(int stage, string panel, int retry)
    {
        using var play = LoseLastShip(stage, continues: 3);
        // No key is pressed here: even with three continues these modes go on to their result by
        // themselves.
        Assert.Equal(panel, Result(play));
        // Stage 230 is the third arcade stage, index 2. A boss rush must leave that record at 0.
        Assert.Equal(stage == 230 ? 4321 : 0, play.game.arcadeRecords[2, 0]);
        LoadSceneAsyncOnClick.Retry();
        // An arcade stage starts again at itself, a boss rush at its first stage.
        play.StepUntil(() => play.game.currentStage == retry);
        Assert.Equal(3, play.game.playerLives);
        Assert.False(play.ui.resultScreenManager.isShown);
    }

    [Fact]
    public void WhoIsStillFiringChoosesNothing()
    {
        using var play = LoseLastShip(110);
        // Presses without a pause are taken for firing. Half a second of quiet is needed before
        // one counts as an answer.
        for (int i = 0; i < 60; i++) play.Press(Actions.Confirm);
        Assert.True(ContinueManager.instance.isAsking);
        play.Step(30);
        play.Press(Actions.Confirm);
        Assert.False(ContinueManager.instance.isAsking);
    }

    [Fact]
    public void WhoPressesOnAndOnIsHeardInTheEnd()
    {
        using var play = LoseLastShip(110);
        play.StepUntil(() => ContinueManager.instance.isAsking);
        // The gaps of 18 steps are shorter than that half second, so waiting for quiet alone would
        // lock the player out; within these twelve presses one must get through.
        for (int i = 0; i < 12; i++)
        {
            play.Press(Actions.Confirm);
            play.Step(18);
        }
        Assert.False(ContinueManager.instance.isAsking);
    }

    /// <summary>The question that was never answered must not take the keys from what follows.</summary>
    [Fact]
    public void WhoFiresThroughTheWholeCountCanStillLeave()
    {
        using var play = LoseLastShip(120);
        // The second round runs in the same world, to catch anything the first question left
        // behind.
        foreach (int run in new[] { 1, 2 })
        {
            play.Hold(Actions.Fire);
            play.StepUntil(() => play.ui.resultScreenManager.goMainMissionWin.All<UnaskedChoice>().Any(choice => choice.owner.activeInWorld), seconds: 40);
            play.Step(90);
            play.Release(Actions.Fire);
            Result(play);
            play.Press(Actions.Confirm);
            play.StepUntil(() => play.game.currentStage == 120);
            play.FlyIn();
            // Prepares the next round: the retry gave three ships, so all but one are taken away.
            play.game.playerLives = 1;
            play.ship.playerStats.TakeDamage(1000);
        }
    }

    /// <summary>Who has won tries again first, and next to that are the leaderboards; a lost boss rush leads to the menu.</summary>
    [Theory]
    [InlineData(210, Actions.Right, "label_mm_b_leaderboards")]
    [InlineData(311, Actions.Right, "Title")]
    public void TheMenuIsAWayOutOfEveryResult(int stage, int way, string screen)
    {
        using var play = new GameWorld(stage);
        play.FlyIn();
        // The panel is called up directly, without playing the stage to its end.
        if (stage == 210) play.ui.resultScreenManager.ShowArcadeModeWin();
        else play.ui.resultScreenManager.ShowBossRushFailed();
        play.StepUntil(() => play.ui.resultScreenManager.offersChoice, seconds: 25);
        play.Press(way);
        play.Press(Actions.Confirm);
        play.StepUntil(() => play.game.currentStage == StageTable.MainMenu);
        Assert.False(play.ui.resultScreenManager.isShown || play.ui.arcadeModeUI.active);
        play.Step();
        Assert.Contains(MMManager.instance.owner.children, canvas => canvas.active && canvas.name == screen);
    }
}
