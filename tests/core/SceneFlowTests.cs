/*
 * Checks how the game moves from scene to scene: the order of stages, loading behind the cover,
 * refused or failed requests, and what survives a return to the start. The order is tested twice,
 * as a plain walk through the stage table and by playing the mission with GoOn. Loading takes many
 * frames, so tests request a scene and then step until the stage, the cover or the loading flag
 * changes. Some swap a scene builder in the list of known scenes to watch a start or make it fail.
 */
namespace Shardwake.Tests;

public class SceneFlowTests
{
    /// <summary>
    /// Difficulty and cutscenes change the way: the second case, without cutscenes, leaves out 125
    /// and 155. From 310 on, 330 and 350 come only at difficulty 1 and 340 only at 2.
    /// </summary>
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
        // Ends when no stage follows or when one comes up a second time, so a loop in the table
        // gives a wrong string instead of a test that never ends.
        for (int? at = first; at is { } id && !way.Contains(id); at = StageTable.Next(id, difficulty, cutscenes))
        {
            way.Add(id);
            // Breaks after adding, so that a way that leads to the menu shows it as its last
            // entry.
            if (id == StageTable.MainMenu) break;
        }
        Assert.Equal(expected, string.Join(" ", way));
    }

    [Fact]
    public void EveryStageStartsAndLacksNothing()
    {
        foreach (var stage in StageTable.stages.Where(s => s.id != StageTable.Startup))
        {
            // Each stage gets a fresh world, disposed before the next is built, so nothing carries
            // over between them.
            using var play = new GameWorld(stage.id);
            play.Step(30);
            Assert.Equal(stage.id, play.game.currentStage);
            Assert.Empty(play.world.roots.SelectMany(Needs.Missing));
        }
    }

    /// <summary>Fires through everything from a scene's start to the next one's; flights are over as soon as they have begun.</summary>
    static int GoOn(GameWorld play)
    {
        int from = play.game.currentStage;
        play.Hold(Actions.Fire);
        // Fire alone doesn't get through this scene; it also needs the back button held.
        if (from == StageTable.Outro) play.Hold(Actions.Back);
        play.StepUntil(seconds: 60, condition: () =>
        {
            // Waits until the ship can be fully steered, then ends the flight from outside, so no
            // stage has to be played.
            if (play.isFlight && play.ship.controlAbility == 1) play.rail.CallStageEndExternal();
            return play.game.currentStage != from || play.ui.resultScreenManager.isShown;
        });
        // Buttons still held would act on the next scene as soon as it starts.
        play.Release(Actions.Fire);
        play.Release(Actions.Back);
        play.Step(2);
        // Returns the stage arrived at, or 0 when the result screen has come up instead.
        return play.ui.resultScreenManager.isShown ? 0 : play.game.currentStage;
    }

    [Fact]
    public void TheMissionLeadsFromTheMenuToItsResult()
    {
        using var play = new GameWorld(StageTable.MainMenu, cutscenes: true);
        LoadSceneAsyncOnClick.StartMainMission(1);
        var way = new List<int>();
        var briefings = new HashSet<int>();
        // The default of -1 lets the loop begin on an empty list, since 0 already means the
        // result. The limit of 30 stops a way that goes round in circles.
        while (way.Count < 30 && way.LastOrDefault(-1) != 0)
        {
            way.Add(GoOn(play));
            // Read right after arriving, while the view still belongs to this briefing. The set
            // drops repeats, so the count of three below also proves that each briefing opens with
            // a different line.
            if (StageTable.Find(way[^1])!.kind == StageKind.Briefing) briefings.Add(view.cutSceneGeneric!.shots[0].line);
        }
        Assert.Equal([105, 110, 111, 120, 121, 125, 130, 131, 140, 141, 150, 151, 155, 160, 161, 165, 0], way);
        Assert.True(play.ui.resultScreenManager.goMainMissionWin.active);
        Assert.Equal(3, briefings.Count);
    }

    [Theory]
    [InlineData(361, 3)]
    [InlineData(260, 2)]
    public void TheLastStageOfAModeShowsItsResult(int stage, int mode)
    {
        using var play = new GameWorld(stage);
        Assert.Equal(0, GoOn(play));
        Assert.Equal((mode == 2, mode == 3), (play.ui.resultScreenManager.goArcadeModeWin.active, play.ui.resultScreenManager.goBossRushWin.active));
        // The last arcade stage marks index 5 as cleared, and the end of the boss rush must leave
        // it alone.
        Assert.Equal(mode == 2, play.game.arcadeCleared[5]);
    }

    [Fact]
    public void LeavingAStageByMenuBlowsUpTheShipForNothing()
    {
        using var play = new GameWorld(220);
        play.FlyIn();
        LoadSceneAsyncOnClick.Retry();
        play.Step();
        Assert.True(play.ship.playerStats.isDead);
        play.StepUntil(() => !play.game.sceneLoaderAsync.loadingInProgress);
        // The ship is blown up by the retry, yet the same stage comes back with all three lives.
        Assert.Equal((220, 3), (play.game.currentStage, play.game.playerLives));
    }

    /// <summary>
    /// Notes what a component finds at its very start: the scene's stage, the session's stage and
    /// whether loading still runs.
    /// </summary>
    sealed class Witness(List<string> seen) : Component
    {
        protected override void OnStarted() =>
            seen.Add($"{stage.stageID} {game.currentStage} {game.sceneLoaderAsync.loadingInProgress}");
    }

    [Fact]
    public void TheSessionIsReadyBeforeTheStageStarts()
    {
        using var play = new GameWorld(StageTable.MainMenu);
        var seen = new List<string>();
        play.world.scenes.known = new Dictionary<string, Action<Scene>>(play.world.scenes.known)
        {
            ["S03"] = scene =>
            {
                scene.Add("witness", o => o.Add(new Witness(seen)));
                new StageScene(scene, "", Moods.Space).Way(new(0), new(40) { isGoal = true });
            },
        };
        int saves = play.game.saveDataIO.playerProgressSaveOperationsExecuted;
        play.game.gameMode = 2;
        play.game.sceneLoaderAsync.LoadScene(230);
        play.StepUntil(() => seen.Count > 0);
        // Session and scene already agree on 230 and loading is over before the first component
        // starts, so components may rely on both in their start.
        Assert.Equal("230 230 False", seen[0]);
        // Entering the stage saves exactly once.
        Assert.Equal(saves + 1, play.game.saveDataIO.playerProgressSaveOperationsExecuted);
        Assert.False(play.ui.transitionScreenManager.closeTransitionScreen);
    }

    [Fact]
    public void AHardReturnKeepsTheSessionAndForgetsTheRun()
    {
        using var play = new GameWorld(311);
        var (game, ui) = (play.game, play.ui);
        (game.playerScore, game.SVG_CountOrbsCollected) = (500, 7);
        game.sceneLoaderAsync.LoadScene(321);
        play.Step(5);
        // Called in the middle of a load, to show that it also breaks off a running one.
        game.sceneLoaderAsync.HardReturnToStartup();
        play.Step(10);
        Assert.Equal("00_Startup", play.world.scenes.currentName);
        // The same objects live on; they are not rebuilt. The orbs collected are kept too, while
        // score and game mode fall back to 0 and 1.
        Assert.True(play.game == game && play.ui == ui);
        Assert.Equal((0, 7, 1), (game.playerScore, game.SVG_CountOrbsCollected, game.gameMode));
        // The start scene is entered again, but it must not put a second interface beside the
        // surviving one.
        Assert.Single(play.world.roots, root => root.name == "Interface");
        // The broken-off load must not leave the loader busy, or this request would be refused
        // like any second one.
        game.sceneLoaderAsync.LoadScene(110);
        play.StepUntil(() => game.currentStage == 110);
    }

    [Fact]
    public void ASceneOpensByItsPlaceInTheListBehindTheCover()
    {
        using var play = new GameWorld();
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen);
        var button = new LoadSceneOnClick();
        play.Add("button", default, button);
        button.LoadByIndex(play.world.scenes.known.Keys.ToList().IndexOf("CutsceneOpener"));
        play.StepUntil(() => play.world.scenes.currentName == "CutsceneOpener");
        // This kind of loading doesn't open the cover by itself; it stays closed until EndLoading
        // is called.
        Assert.True(play.ui.transitionScreenManager.isClosed);
        LoadSceneOnClick.EndLoading();
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen);
    }

    [Fact]
    public void TheMenuIsDeafFromAStartToTheNextScene()
    {
        using var play = new GameWorld(StageTable.MainMenu);
        LoadSceneAsyncOnClick.StartArcadeMode(2);
        Assert.True(Focus.isBlocked);
        // The focus block is static, so it has to be lifted on every arrival, in a flight as well
        // as in the menu.
        play.StepUntil(() => play.game.currentStage == 220);
        Assert.False(Focus.isBlocked);
        LoadSceneAsyncOnClick.ReturnToMainMenu();
        play.StepUntil(() => play.game.currentStage == StageTable.MainMenu);
        Assert.False(Focus.isBlocked);
    }

    [Fact]
    public void NoButtonCountsOnceSomethingLoads()
    {
        using var play = new GameWorld(130);
        play.FlyIn();
        play.game.playerLives = 1;
        play.ship.playerStats.TakeDamage(1000);
        play.StepUntil(() => play.game.sceneLoaderAsync.loadingInProgress);
        // Losing the last ship has already begun loading the continue scene. The menu request
        // comes too late and is ignored, and the stage to return to stays 130.
        LoadSceneAsyncOnClick.ReturnToMainMenu();
        play.StepUntil(() => play.game.currentStage == StageTable.Continue);
        Assert.Equal(130, play.game.returnStage);
    }

    [Fact]
    public void ASecondRequestIsRefused()
    {
        using var play = new GameWorld();
        play.game.sceneLoaderAsync.LoadScene(120);
        play.Step(10);
        play.game.sceneLoaderAsync.LoadScene(130);
        play.StepUntil(() => !play.game.sceneLoaderAsync.loadingInProgress);
        Assert.Equal(120, play.game.currentStage);
    }

    [Fact]
    public void AnUnknownStageIsRefusedBeforeAnythingCloses()
    {
        using var play = new GameWorld { expectsErrors = true };
        play.game.sceneLoaderAsync.LoadScene(777);
        play.Step(10);
        Assert.False(play.game.sceneLoaderAsync.loadingInProgress);
        // The id is checked before the cover is asked to close, so the player stays in stage 110
        // without seeing a thing.
        Assert.False(play.ui.transitionScreenManager.closeTransitionScreen);
        Assert.Equal(110, play.game.currentStage);
    }

    [Fact]
    public void AStageThatCannotBeBuiltLeadsToTheMenu()
    {
        using var play = new GameWorld { expectsErrors = true };
        play.world.scenes.known = new Dictionary<string, Action<Scene>>(play.world.scenes.known)
        {
            ["S02"] = _ => throw new InvalidOperationException("broken"),
        };
        play.game.sceneLoaderAsync.LoadScene(120);
        // The builder throws while the cover is closed. The loader falls back to the menu, and the
        // last wait makes sure the cover opens again.
        play.StepUntil(() => play.game.currentStage == StageTable.MainMenu);
        Assert.Equal("Main Menu", play.world.scenes.currentName);
        play.StepUntil(() => play.ui.transitionScreenManager.isOpen);
    }
}
