namespace Shardwake.Tests;

public sealed class DeveloperTests : IDisposable
{
    readonly TestWorld test = new();

    public DeveloperTests() => Assert.True(Game.Start(test.world, StageTable.MainMenu, new Services { isDeveloper = true }));

    public void Dispose() => test.Dispose();

    static GameManager game => GameManager.instance;

    void Press(int action)
    {
        Input.player.Set(action, 1);
        test.Step();
        Input.player.Set(action, 0);
        test.Step(2);
    }

    void Choose(string caption)
    {
        for (int i = 0; i < 40 && Focus.current?.owner.GetInChildren<UIText>()?.text.StartsWith(caption) != true; i++) Press(Actions.Down);
        Press(Actions.Confirm);
    }

    [Fact]
    public void EveryStageIsTwoPressesAway()
    {
        Press(Actions.Developer);
        Assert.Equal(0, Time.scale);
        Choose("Stages");
        Choose("Back");
        Choose("Stages");
        Choose("121");
        Assert.Equal((false, 1), (Menu.instance.isOpen, Time.scale));
        for (int i = 0; i < 600 && game.currentStage != 121; i++) test.Step();
        Assert.Equal((121, Modes.Mission), (game.currentStage, game.gameMode));
    }

    [Fact]
    public void CheatsCountAndAreTakenBack()
    {
        Press(Actions.Developer);
        Choose("Cheats");
        Choose("Arcade S1");
        Choose("BossRush");
        Choose("99 ships");
        Choose("All shards");
        Assert.Equal((true, true, 99, 4), (game.arcadeUnlocked[0], game.SVG_UnlockBossRush, game.playerLives, game.playerForceLevel));
        Choose("BossRush");
        Choose("3 ships");
        Assert.Equal((false, 3), (game.SVG_UnlockBossRush, game.playerLives));
    }

    [Fact]
    public void TheLogKeepsTheLatestLines()
    {
        for (int i = 1; i <= 20; i++) Log.Info($"line\n{i}");
        test.Step();
        string[] lines = test.world.roots.Single(root => root.name == "Developers").Get<OnScreenLog>()!.text.text.Split('\n');
        Assert.Equal((16, "line 5", "line 20"), (lines.Length, lines[0], lines[^1]));
    }
}
