/*
 * Drives the developer menu over a running game and checks that its pages for stages, cheats and
 * guides change the real game state. Each test opens it with Actions.Developer and then moves by
 * captions through Choose. Time stands still while the menu is open and goes on once it closes,
 * and choosing a stage closes it. The world has to be made with isDeveloper set, and each test
 * gets a new one.
 */
namespace Shardwake.Tests;

public sealed class DeveloperTests : IDisposable
{
    readonly GameWorld play = new(StageTable.MainMenu, isDeveloper: true);

    public void Dispose() => play.Dispose();

    /// <summary>
    /// A caption matches by its beginning, so 121 is enough for a longer line. Confirm is pressed
    /// even if nothing matched within 40 steps, so the caption must exist on the page now open.
    /// </summary>
    void Choose(string caption)
    {
        for (int i = 0; i < 40 && Focus.current?.owner.GetInChildren<UIText>()?.text.StartsWith(caption) != true; i++) play.Press(Actions.Down);
        play.Press(Actions.Confirm);
    }

    [Fact]
    public void EveryStageIsTwoPressesAway()
    {
        play.Press(Actions.Developer);
        Assert.Equal(0, Time.scale);
        // Going back and in again shows that a page can be opened twice.
        Choose("Stages");
        Choose("Back");
        Choose("Stages");
        Choose("121");
        Assert.Equal((false, 1), (Menu.instance.isOpen, Time.scale));
        play.StepUntil(() => play.game.currentStage == 121);
        Assert.Equal(Modes.Mission, play.game.gameMode);
    }

    [Fact]
    public void TheScreenBehindHearsNothing()
    {
        play.Press(Actions.Developer);
        play.Press(Actions.Up);
        // Fire alone would start the game from the title. It is held across the Confirm that
        // closes the menu, so the title must ignore a button that went down while the menu lay
        // over it.
        play.Hold(Actions.Fire);
        play.Press(Actions.Confirm);
        play.Release(Actions.Fire);
        play.Step(90);
        Assert.Equal((false, true), (Menu.instance.isOpen, MMManager.instance.canvTitleScreen.active));
    }

    [Fact]
    public void TimeGoesOnAfterAPauseThatEndedBehindTheMenu()
    {
        play.Press(Actions.Developer);
        Choose("Stages");
        Choose("110");
        play.StepUntil(() => play.ui.pauseManager.isAllowed, seconds: 20);
        // The pause ends at the third press, while the menu still holds time at 0. On closing, the
        // menu must therefore look at whether a pause is left, not bring back the 0 it found when
        // it opened.
        foreach (var (action, scale) in new[] { (Actions.Pause, 0), (Actions.Developer, 0), (Actions.Pause, 0), (Actions.Developer, 1) })
        {
            play.Press(action);
            Assert.Equal(scale, Time.scale);
        }
    }

    [Fact]
    public void CheatsCountAndAreTakenBack()
    {
        play.Press(Actions.Developer);
        Choose("Cheats");
        Choose("Arcade S1");
        Choose("BossRush");
        Choose("99 ships");
        Choose("All shards");
        Assert.Equal((true, true, 99, 4), (play.game.arcadeUnlocked[0], play.game.SVG_UnlockBossRush, play.game.playerLives, play.game.playerForceLevel));
        // BossRush is a switch, so choosing it again locks the mode; the ships go back by a line
        // of their own.
        Choose("BossRush");
        Choose("3 ships");
        Assert.Equal((false, 3), (play.game.SVG_UnlockBossRush, play.game.playerLives));
    }

    [Fact]
    public void ASecondPlayerTakesTheShardsAndSharesTheEnd()
    {
        play.Press(Actions.Developer);
        Choose("Cheats");
        Choose("Second player");
        Choose("Back");
        Choose("Stages");
        Choose("110");
        play.StepUntil(() => play.isFlight && play.ship.controlAbility == 1 && play.rail.p2ForceController!.controlAbility == 1);
        var (ship, sphere) = (play.ship, play.rail.p2ForceController!);
        // The shards raise the shared level to 2, but it is the sphere that gets this level, while
        // the ship stays at 0.
        foreach (int key in new[] { 3, 6, 9, 9 }) play.Press(Actions.Arm + key - 1);
        Assert.Equal((2, 2, 2), (play.game.playerWpnType, play.game.playerWpnTypeSecondary, play.game.playerForceLevel));
        Assert.Equal((0, 2), (ship.shootingScript.localForceLevel, sphere.shootingScript.localForceLevel));

        ship.playerStats.TakeDamage(100);
        // The two share their end: a hit that kills the ship kills the sphere at once, without a
        // frame between.
        Assert.True(sphere.playerStats.isDead);
        // One frame passes first, so that the wait below does not end on the control both had
        // before they died.
        play.Step();
        play.StepUntil(() => ship.controlAbility == 1 && sphere.controlAbility == 1);
        // With one life left, the next death leads to the continue screen and not to a return.
        play.game.playerLives = 1;
        ship.playerStats.TakeDamage(100);
        play.StepUntil(() => play.game.currentStage == StageTable.Continue);
    }

    [Fact]
    public void GuidesShowWhoIsStillToCome()
    {
        play.Press(Actions.Developer);
        Choose("Stages");
        Choose("110");
        play.StepUntil(() => play.isFlight && play.ship.controlAbility == 1);
        play.Press(Actions.Developer);
        Choose("Guides");
        var guides = play.world.Find<Guides>()!.owner;
        // Groups that have already been released are left out; each of the others counts with its
        // whole number of enemies.
        Assert.Equal(play.All<Spawner>().Where(group => !group.executed).Sum(group => group.spawnAmount), guides.children.Count(child => child.name == "Spot"));
        // The focus is still on the same line, so Confirm switches the guides off again.
        play.Press(Actions.Confirm);
        Assert.Null(play.world.Find<Guides>());
    }

    [Fact]
    public void TheLogKeepsTheLatestLines()
    {
        for (int i = 1; i <= 20; i++) Log.Info($"line\n{i}");
        play.Step();
        string[] lines = play.world.roots.Single(root => root.name == "Developers").Get<OnScreenLog>()!.text.text.Split('\n');
        Assert.Equal((16, "line 5", "line 20"), (lines.Length, lines[0], lines[^1]));
    }
}
