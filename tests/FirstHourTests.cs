using Shardwake.Tools;

namespace Shardwake.Tests;

/// <summary>Through the same door as every player: from what is saved, and with nothing but keys.</summary>
public sealed class FirstHourTests : IDisposable
{
    readonly TestWorld test = new();
    readonly PilotGuest guest = new();
    readonly Preferences progress = new("");

    public void Dispose() => test.Dispose();

    void Begin()
    {
        Assert.True(Game.Begin(test.world, new() { preferences = progress, provider = new LocalProvider(progress, new("")) }));
        // what is prepared in the background takes its own time, whatever the frames do
        for (int waits = 0; game.currentStage == StageTable.Startup && waits < 5000; waits++)
        {
            test.Step();
            Thread.Sleep(1);
        }
    }

    void PlayUntil(Func<bool> condition, int minutes = 5)
    {
        for (int left = minutes * 3600; !condition(); left--)
        {
            if (left == 0) Assert.Fail($"Not within {minutes} minutes, in stage {game.currentStage}");
            guest.Act();
            test.Step();
        }
    }

    [Fact]
    public void ANewPlayerLearnsFindsTheMenuAndFlies()
    {
        guest.wishes = ["label_gen_yes", "label_mm_b_mainmission", "label_gen_start"];
        Begin();
        foreach (int stage in new[] { StageTable.Tutorial, StageTable.Opener, StageTable.MainMenu, StageTable.FirstBriefing, StageTable.FirstMission })
            PlayUntil(() => game.currentStage == stage);
        Assert.Equal((3, 0, 0), (game.playerLives, game.playerScore, game.playerForceLevel));
        PlayUntil(() => view.playerShip is { controlAbility: 1 }, minutes: 1);
    }

    /// <summary>To the result in its last stage, which only a winner sees there, and back to the menu.</summary>
    [Theory]
    [InlineData("label_mm_b_mainmission", 6, StageTable.Outro)]
    [InlineData("label_mm_b_arcademode", 1, 210)]
    [InlineData("label_mm_b_bossrush", 1, StageTable.LastBoss)]
    public void EveryModeCanBeWonAndLeft(string mode, int stage, int last)
    {
        foreach (var value in SavedValue.All<SavedAttribute>().Where(value => value.key.Contains("Unlock"))) progress.Set(value.key, 1);
        progress.Set(nameof(GameManager.SVG_PlayedFirstTime), 1);
        (guest.wishes, guest.stage) = ([mode, "label_gen_start", "label_gen_yes"], stage);
        Begin();
        PlayUntil(() => ui.resultScreenManager.isShown, minutes: 30);
        Assert.Equal(last, game.currentStage);
        guest.wishes = ["label_pause_leave"];
        PlayUntil(() => game.currentStage == StageTable.MainMenu);
    }
}
