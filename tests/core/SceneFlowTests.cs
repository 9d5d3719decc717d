namespace Shardwake.Tests;

public class SceneFlowTests
{
    [Theory]
    [InlineData(105, 1, true, "105 110 111 120 121 125 130 131 140 141 150 151 155 160 161 165")]
    [InlineData(110, 3, false, "110 111 120 121 130 131 140 141 150 151 160 161 165")]
    [InlineData(310, 1, true, "310 311 321 330 331 341 350 351 361")]
    [InlineData(310, 2, true, "310 311 321 331 340 341 351 361")]
    [InlineData(310, 3, true, "310 311 321 331 341 351 361")]
    [InlineData(230, 1, true, "230 1")]
    public void StagesFollowEachOther(int first, int difficulty, bool cutscenes, string expected)
    {
        var way = new List<int>();
        for (int? at = first; at is { } id && !way.Contains(id); at = StageTable.Next(id, difficulty, cutscenes))
        {
            way.Add(id);
            if (id == StageTable.MainMenu) break;
        }
        Assert.Equal(expected, string.Join(" ", way));
    }

    [Fact]
    public void EveryStageStartsAndLacksNothing()
    {
        foreach (var stage in StageTable.stages.Where(s => s.id != StageTable.Startup))
        {
            using var run = new GameWorld(stage.id);
            run.Step(30);
            Assert.Equal(stage.id, run.game.currentStage);
            Assert.Empty(run.world.roots.SelectMany(Needs.Missing));
        }
    }

    /// <summary>Fires through everything from a scene's start to the next one's; flights are over as soon as they have begun.</summary>
    static int GoOn(GameWorld run)
    {
        int from = run.game.currentStage;
        run.Hold(Actions.Fire);
        run.StepUntil(seconds: 60, condition: () =>
        {
            if (CameraManager.exists && run.ship.controlAbility == 1) run.rail.CallStageEndExternal();
            return run.game.currentStage != from || run.ui.resultScreenManager.isShown;
        });
        run.Release(Actions.Fire);
        run.Step(2);
        return run.ui.resultScreenManager.isShown ? 0 : run.game.currentStage;
    }

    [Fact]
    public void TheMissionLeadsFromTheMenuToItsResult()
    {
        using var run = new GameWorld(StageTable.MainMenu, cutscenes: true);
        var way = new List<int>();
        while (way.Count < 30 && way.LastOrDefault(-1) != 0) way.Add(GoOn(run));
        Assert.Equal([105, 110, 111, 120, 121, 125, 130, 131, 140, 141, 150, 151, 155, 160, 161, 165, 0], way);
        Assert.True(run.ui.resultScreenManager.goMainMissionWin.active);
    }

    [Theory]
    [InlineData(361, 3)]
    [InlineData(260, 2)]
    public void TheLastStageOfAModeShowsItsResult(int stage, int mode)
    {
        using var run = new GameWorld(stage);
        Assert.Equal(0, GoOn(run));
        Assert.Equal((mode == 2, mode == 3), (run.ui.resultScreenManager.goArcadeModeWin.active, run.ui.resultScreenManager.goBossRushWin.active));
        Assert.Equal(mode == 2, run.game.arcadeCleared[5]);
    }

    [Fact]
    public void AResultIsNotLeftByWhoIsStillFiring()
    {
        using var run = new GameWorld(210);
        run.ui.resultScreenManager.ShowArcadeModeWin();
        for (int i = 0; i < 12; i++) run.Press(Actions.Confirm);
        Assert.False(run.game.sceneLoaderAsync.loadingInProgress);
        run.Step(60);
        run.Press(Actions.Confirm);
        Assert.True(run.game.sceneLoaderAsync.loadingInProgress);
    }

    [Fact]
    public void TheLastShipLeadsToTheContinueScreenAndBack()
    {
        using var run = new GameWorld(130);
        run.StepUntil(() => run.ship.controlAbility == 1);
        run.game.playerLives = 1;
        run.ship.playerStats.TakeDamage(1000);
        run.StepUntil(() => run.game.currentStage == StageTable.Continue, 30);
        Assert.Equal((130, 3), (run.game.returnStage, run.game.playerContinues));
        Assert.Equal(130, GoOn(run));
        Assert.Equal((3, 2), (run.game.playerLives, run.game.playerContinues));
        run.StepUntil(() => run.ship.controlAbility == 1);
    }

    [Fact]
    public void LeavingAStageByMenuBlowsUpTheShipForNothing()
    {
        using var run = new GameWorld(220);
        run.StepUntil(() => run.ship.controlAbility == 1);
        LoadSceneAsyncOnClick.Retry();
        run.Step();
        Assert.True(run.ship.playerStats.isDead);
        run.StepUntil(() => !run.game.sceneLoaderAsync.loadingInProgress);
        Assert.Equal((220, 3), (run.game.currentStage, run.game.playerLives));
    }

    sealed class Witness(List<string> seen) : Component
    {
        protected override void OnStarted() =>
            seen.Add($"{StageManager.instance.stageID} {GameManager.instance.currentStage} {GameManager.instance.sceneLoaderAsync.loadingInProgress}");
    }

    [Fact]
    public void TheSessionIsReadyBeforeTheStageStarts()
    {
        using var run = new GameWorld(StageTable.MainMenu);
        var seen = new List<string>();
        run.world.scenes.known = new Dictionary<string, Action<Scene>>(SceneList.All)
        {
            ["S03"] = scene =>
            {
                scene.Add("witness", o => o.Add(new Witness(seen)));
                new StageScene(scene, "", Moods.Hive).Goal(40);
            },
        };
        int saves = run.game.saveDataIO.playerProgressSaveOperationsExecuted;
        run.game.gameMode = 2;
        run.game.sceneLoaderAsync.LoadScene(230);
        run.StepUntil(() => seen.Count > 0);
        Assert.Equal("230 230 False", seen[0]);
        Assert.Equal(saves + 1, run.game.saveDataIO.playerProgressSaveOperationsExecuted);
        Assert.False(run.ui.transitionScreenManager.closeTransitionScreen);
    }

    [Fact]
    public void AHardReturnKeepsTheSessionAndForgetsTheRun()
    {
        using var run = new GameWorld(311);
        var (game, ui) = (run.game, run.ui);
        (game.playerScore, game.SVG_CountOrbsCollected) = (500, 7);
        game.sceneLoaderAsync.LoadScene(321);
        run.Step(5);
        game.sceneLoaderAsync.HardReturnToStartup();
        run.Step(10);
        Assert.Equal("00_Startup", run.world.scenes.currentName);
        Assert.True(run.game == game && run.ui == ui);
        Assert.Equal((0, 7, 1), (game.playerScore, game.SVG_CountOrbsCollected, game.gameMode));
        Assert.Single(run.world.roots, root => root.name == "Interface");
        game.sceneLoaderAsync.LoadScene(110);
        run.StepUntil(() => game.currentStage == 110);
    }

    [Fact]
    public void ASceneOpensByItsPlaceInTheListBehindTheCover()
    {
        using var run = new GameWorld();
        run.StepUntil(() => run.ui.transitionScreenManager.isOpen);
        var button = new LoadSceneOnClick();
        run.Add("button", default, button);
        button.LoadByIndex(SceneList.All.Keys.ToList().IndexOf("CutsceneOpener"));
        run.StepUntil(() => run.world.scenes.currentName == "CutsceneOpener");
        Assert.True(run.ui.transitionScreenManager.isClosed);
        LoadSceneOnClick.EndLoading();
        run.StepUntil(() => run.ui.transitionScreenManager.isOpen);
    }

    [Fact]
    public void TheMenuIsDeafFromAStartToTheNextScene()
    {
        using var run = new GameWorld(StageTable.MainMenu);
        LoadSceneAsyncOnClick.StartArcadeMode(2);
        Assert.True(Focus.isBlocked);
        run.StepUntil(() => run.game.currentStage == 220);
        Assert.False(Focus.isBlocked);
        LoadSceneAsyncOnClick.ReturnToMainMenu();
        run.StepUntil(() => run.game.currentStage == StageTable.MainMenu);
        Assert.False(Focus.isBlocked);
    }

    [Fact]
    public void ASecondRequestIsRefused()
    {
        using var run = new GameWorld();
        run.game.sceneLoaderAsync.LoadScene(120);
        run.Step(10);
        run.game.sceneLoaderAsync.LoadScene(130);
        run.StepUntil(() => !run.game.sceneLoaderAsync.loadingInProgress);
        Assert.Equal(120, run.game.currentStage);
    }

    [Fact]
    public void AnUnknownStageIsRefusedBeforeAnythingCloses()
    {
        using var run = new GameWorld { expectsErrors = true };
        run.game.sceneLoaderAsync.LoadScene(777);
        run.Step(10);
        Assert.False(run.game.sceneLoaderAsync.loadingInProgress);
        Assert.False(run.ui.transitionScreenManager.closeTransitionScreen);
        Assert.Equal(110, run.game.currentStage);
    }

    [Fact]
    public void AStageThatCannotBeBuiltLeadsToTheMenu()
    {
        using var run = new GameWorld { expectsErrors = true };
        run.world.scenes.known = new Dictionary<string, Action<Scene>>(SceneList.All)
        {
            ["S02"] = _ => throw new InvalidOperationException("broken"),
        };
        run.game.sceneLoaderAsync.LoadScene(120);
        run.StepUntil(() => run.game.currentStage == StageTable.MainMenu);
        Assert.Equal("Main Menu", run.world.scenes.currentName);
        run.StepUntil(() => run.ui.transitionScreenManager.isOpen);
    }
}
