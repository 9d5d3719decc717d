/*
 * Follows the game from its start-up stage to the first stage a player sees, and checks which
 * stage, language and options come out. Boot begins a game with given preferences, provider and
 * system language, and BootUp then steps it until it leaves the start-up stage. The tests vary
 * what was saved, whether a service answers, and who is signed in. BootUp returns at once unless
 * the current stage is Startup, so a test that boots again must have brought the game back there.
 */
namespace Shardwake.Tests;

public sealed class BootTests : IDisposable
{
    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    void Boot(Preferences preferences, ServiceProvider? provider = null, string system = "de-AT")
    {
        Assert.True(Game.Begin(test.world, new Services { preferences = preferences, provider = provider, languages = [system, "en"] }));
        BootUp();
    }

    /// <summary>What is prepared in the background takes its own time, whatever the frames do.</summary>
    void BootUp()
    {
        // Each round steps one frame and sleeps for a millisecond, since the background work needs
        // real time and not just frames. After 3000 rounds it gives up without an error, and the
        // stage check of the test then fails.
        for (int waits = 0; game.currentStage == StageTable.Startup && waits < 3000; waits++)
        {
            test.Step();
            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// Either sign of earlier play, the menu seen or achievement 15 reached, is enough to skip the
    /// tutorial.
    /// </summary>
    [Theory]
    [InlineData("", StageTable.Tutorial)]
    [InlineData("SVG_PlayedFirstTime", StageTable.Opener)]
    [InlineData("achievementStatus15", StageTable.Opener)]
    public void WhoHasSeenTheMenuOrDoneTheTrainingNeedsNone(string reached, int first)
    {
        var preferences = new Preferences("");
        if (reached != "") preferences.Set(reached, 1);
        Boot(preferences);
        Assert.Equal(first, game.currentStage);
        // The system speaks de-AT, so text and speech are both language 2. Languages are counted
        // from 1.
        Assert.Equal((2, 2, 1), (game.langText, game.langSpeech, game.difficulty));
    }

    [Fact]
    public void AReturnToTheBeginningBootsAgain()
    {
        Boot(new(""));
        game.sceneLoaderAsync.HardReturnToStartup();
        BootUp();
        Assert.Equal(StageTable.Tutorial, game.currentStage);
        Assert.NotEqual(StageTable.StartupScene, test.world.scenes.currentName);
    }

    /// <summary>
    /// The start-up must end while the provider never answers, within the rounds that BootUp
    /// allows.
    /// </summary>
    [Fact]
    public void NobodyWaitsForAServiceThatIsSilent()
    {
        Boot(new(""), new ScriptedProvider { answers = false });
        Assert.Equal(StageTable.Tutorial, game.currentStage);
    }

    /// <summary>
    /// The first stage depends on the player signed in: Ann has seen the menu, Bob hasn't, and of
    /// the third nothing is known until his progress arrives.
    /// </summary>
    [Fact]
    public void AnotherPlayerBeginsAtTheBeginning()
    {
        var service = new ScriptedProvider();
        var preferences = new Preferences("");
        preferences.Set("SVG_PlayedFirstTime", 1);
        Boot(preferences, service);
        service.userChanged!("ann");
        Assert.Equal(StageTable.Opener, game.currentStage);
        service.progress.Set("SVG_PlayedFirstTime", 0);
        service.userChanged!("bob");
        // Set by hand because BootUp only steps while the game is at start-up.
        game.currentStage = StageTable.Startup;
        BootUp();
        Assert.Equal((StageTable.Tutorial, false, InitializationState.Initialized),
            (game.currentStage, AndroidManager.instance.fullRestartInProgress, AndroidManager.instance.generalInitializationState));
        // whose progress is still on its way isn't taken for a beginner
        service.answers = false;
        service.userChanged!("cid");
        // Without an answer the game has to stay here. Going on would send a player with saved
        // progress into the tutorial.
        test.Step(60);
        Assert.Equal(StageTable.Startup, game.currentStage);
        service.progress.Set("SVG_PlayedFirstTime", 1);
        service.synchronized!(true);
        BootUp();
        Assert.Equal(StageTable.Opener, game.currentStage);
    }

    /// <summary>
    /// Region and script count as well as the language: zh-TW doesn't get the Chinese that zh-CN
    /// gets, while pt-PT takes the Brazilian text. The kok of kok-IN must be read whole, as its
    /// first two letters alone are the code for Korean.
    /// </summary>
    [Theory]
    [InlineData("zh-CN", "chi")]
    [InlineData("zh-Hans-CN", "chi")]
    [InlineData("zh-TW", "eng")]
    [InlineData("pt-PT", "bra")]
    [InlineData("kok-IN", "eng")]
    public void TheGameSpeaksLikeTheSystem(string system, string language)
    {
        Boot(new(""), system: system);
        Assert.Equal(language, LocalizationManager.Languages[game.langText - 1]);
    }

    /// <summary>
    /// Each value is judged alone: difficulty 7, language 0 and a volume that is no number fall
    /// back to 1, but the valid 0.3 beside them stays. The limit depends on the key too, as 400
    /// extra continues become 0 while 400 kills are kept.
    /// </summary>
    [Fact]
    public void WhatMakesNoSenseIsAsAtTheFirstStart()
    {
        var preferences = new Preferences("");
        preferences.Set("Difficulty", 7);
        preferences.Set("LanguageText", 0);
        preferences.Set("MasterVolume", float.NaN);
        preferences.Set("MusicVolume", 0.3f);
        preferences.Set("SVG_ExtraContinuesEarned", 400);
        preferences.Set("SVG_CountEnemiesKilled", 400);
        Boot(preferences);
        Assert.Equal((1, 1, 1, 0.3f), (game.difficulty, game.langText, game.volMaster, game.volMusic));
        Assert.Equal((0, 400), (game.SVG_ExtraContinuesEarned, game.SVG_CountEnemiesKilled));
    }

    [Fact]
    public void WithoutAFolderForSavesPlayGoesOnAndSaysItOnce()
    {
        test.expectsErrors = true;
        // This is a file, so no folder can be made at its path and saving progress.json below it
        // must fail.
        string inTheWay = Path.GetTempFileName();
        Assert.True(Game.Start(test.world, services: new() { preferences = new(Path.Combine(inTheWay, "progress.json")) }));
        game.saveDataIO.preferences.Finish();
        test.Step(2);
        var notices = ui.mshBoxManager;
        Assert.True(notices.msgBoxActive);
        // Long enough for the first notice to go away. The next save fails too, but must not bring
        // up another.
        test.Step(600);
        game.saveDataIO.SavePlayerProgress();
        game.saveDataIO.preferences.Finish();
        test.Step(2);
        Assert.False(notices.msgBoxActive);
        File.Delete(inTheWay);
    }
}
