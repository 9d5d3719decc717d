/*
 * Checks how the account manager, the saved progress and the score uploads behave when the service
 * answers, refuses, stays silent or answers late. A test fills kept (this device) and
 * service.progress (the cloud), sets the flags of the ScriptedProvider, and only then calls Start,
 * since starting the game already asks for a sign-in. After that it steps the world, or raises the
 * provider's events by hand, and compares the game's values with what either store and
 * service.scores hold. Events such as authStatusChanged have listeners only once the game has
 * started, so raising them earlier would throw.
 */
namespace Shardwake.Tests;

/// <summary>Whatever a service answers, and whenever: what the player has reached stays, and no failure looks like a success.</summary>
public sealed class AccountTests : IDisposable
{
    /// <summary>
    /// 1560 steps, 26 seconds at 60 steps a second. It has to outlast the time the game gives a
    /// silent service: the tests that expect Failed after silence rely on it.
    /// </summary>
    const int Wait = 26 * 60;

    /// <summary>
    /// Not readonly, because one test puts a second world in its place to play a restart, while
    /// service and kept live on as the things a restart doesn't erase.
    /// </summary>
    TestWorld test = new();
    readonly ScriptedProvider service = new();
    readonly Preferences kept = new("");

    static AndroidManager account => AndroidManager.instance;

    public void Dispose() => test.Dispose();

    void Start() => Assert.True(Game.Start(test.world, StageTable.MainMenu, new Services { preferences = kept, provider = service }));

    /// <summary>
    /// The account state and the note for the player are checked separately, as they can differ: in
    /// the third case the service isn't there, yet the state ends as Initialized while the note
    /// shows the failure label.
    /// </summary>
    [Theory]
    [InlineData(true, true, InitializationState.Initialized, UserPreferenceState.AlwaysSignIn)]
    [InlineData(true, false, InitializationState.Failed, UserPreferenceState.NotSet)]
    [InlineData(false, true, InitializationState.Initialized, UserPreferenceState.AlwaysSignIn)]
    public void ASignInEndsAsItWent(bool isThere, bool answers, InitializationState state, UserPreferenceState preference)
    {
        (service.isThere, service.answers) = (isThere, answers);
        // The flags must be set before this, as the sign-in begins with the start.
        Start();
        test.Step(Wait);
        Assert.Equal((state, preference), (account.generalInitializationState, account.gpUserPreference));
        // Single also fails when the sign-in leaves no note or more than one.
        var note = test.world.roots.SelectMany(root => root.All<AccountNote>()).Single();
        Assert.Equal(isThere && answers ? "label_gp_status_signin_success" : "label_gp_status_signin_failure", note.signIn.key);
    }

    /// <summary>
    /// Silence leaves the preference at NotSet, as the second case of the test above shows. A plain
    /// NotAvailable must turn it into NeverSignIn, and the failed synchronization that follows
    /// mustn't turn the state into Initialized.
    /// </summary>
    [Fact]
    public void ARefusalIsNotASuccessAndNotAskedForAgain()
    {
        // Keeps the provider from answering by itself, so that the two events raised below are the
        // only answers the game gets.
        service.answers = false;
        Start();
        service.authStatusChanged!(AuthStatus.NotAvailable, "no");
        service.synchronized!(false);
        test.Step(Wait);
        Assert.Equal((InitializationState.Failed, UserPreferenceState.NeverSignIn), (account.generalInitializationState, account.gpUserPreference));
    }

    /// <summary>
    /// The game gives up waiting and goes on with its own 30 kills. When the service answers after
    /// all, the 50 from the cloud, its achievement and the score held back meanwhile must all
    /// arrive.
    /// </summary>
    [Fact]
    public void ALateAnswerStillCounts()
    {
        kept.Set("SVG_CountEnemiesKilled", 30);
        service.progress.Set("SVG_CountEnemiesKilled", 50);
        service.progress.Set("achievementStatus4", 1);
        service.answers = false;
        Start();
        game.playerScore = 700;
        // The provider would note a score even while answers is false, so the single entry
        // expected at the end also proves that nothing was sent before the sign-in and nothing
        // twice.
        account.UploadRankingMainMission();
        test.Step(Wait);
        // Before the answer neither side has touched the other: the game has its 30, the cloud
        // still its 50.
        Assert.Equal((30, 50), (game.SVG_CountEnemiesKilled, service.progress.Get("SVG_CountEnemiesKilled", 0)));
        // Must come before Authenticate, which otherwise raises nothing, and it also lets the
        // synchronization after it succeed.
        service.answers = true;
        service.Authenticate();
        test.Step(2);
        Assert.Equal((50, true, InitializationState.Initialized), (game.SVG_CountEnemiesKilled, game.achievementStatus[4], account.generalInitializationState));
        Assert.Equal([("lb_MainMission_easy", 700L)], service.scores);
    }

    /// <summary>
    /// Which value is better depends on the key: the arcade record is a score, so 500 beats 420,
    /// while the boss rush record is a time, so 580 beats 600. Achievements are joined from three
    /// places: 7 from this device, 8 from the cloud's progress and 9 from the service's own list.
    /// </summary>
    [Fact]
    public void WhatEitherSideKnowsBetterStays()
    {
        kept.Set("SVG_ArcS02RecordHard", 500);
        kept.Set("SVG_BossRushRecordEasy", 600f);
        kept.Set("achievementStatus7", 1);
        kept.Set("MusicVolume", 0.3f);
        service.progress.Set("SVG_ArcS02RecordHard", 420);
        service.progress.Set("SVG_BossRushRecordEasy", 580f);
        service.progress.Set("achievementStatus8", 1);
        service.progress.Set("SVG_CountItemsCollected", -7);
        service.achievements.Add(Achievements.Ids[9]);
        Start();
        test.Step(2);
        Assert.Equal((500, 580f, 0.3f), (game.arcadeRecords[1, 2], game.bossRushRecords[0, 0], game.volMusic));
        Assert.Equal([7, 8, 9], Enumerable.Range(0, 40).Where(i => game.achievementStatus[i]));
        // The better value must also be written back to the side that had the worse one: 500 to
        // the cloud, 580 to this device.
        Assert.Equal((500, 580f), (service.progress.Get("SVG_ArcS02RecordHard", 0), kept.Get("SVG_BossRushRecordEasy", 0f)));
        // Number 9 was there already, so 7 and 8 are reported once each. The provider's list keeps
        // duplicates, so a repeated report would raise the count.
        Assert.Equal(3, service.achievements.Count);
    }

    /// <summary>
    /// A difficulty that changed in the middle of a mission would alter the running flight, so the
    /// cloud's 3 is held back until the main menu.
    /// </summary>
    [Fact]
    public void OptionsFromElsewhereWaitForTheEndOfAFlight()
    {
        service.answers = false;
        Assert.True(Game.Start(test.world, StageTable.FirstMission, new Services { preferences = kept, provider = service }));
        test.Step(Wait);
        service.progress.Set("Difficulty", 3);
        service.answers = true;
        service.Authenticate();
        // Writes the options while the game still plays with difficulty 1. The 3 that waits in the
        // cloud must not be overwritten by it.
        game.saveDataIO.OptionsWriteAll();
        Assert.Equal((1, 3), (game.difficulty, service.progress.Get("Difficulty", 0)));
        LoadSceneAsyncOnClick.ReturnToMainMenu();
        test.Step(120);
        Assert.Equal((StageTable.MainMenu, 3), (game.currentStage, game.difficulty));
    }

    /// <summary>
    /// The first named player takes over the progress that is already here, without a restart. A
    /// different one forces a restart and gets only his own. The provider has one store for whoever
    /// is signed in, so the test sets its value by hand before each change of player.
    /// </summary>
    [Fact]
    public void AnotherPlayerFindsHisOwnProgress()
    {
        kept.Set("SVG_CountEnemiesKilled", 90);
        Start();
        service.userChanged!("ann");
        Assert.Equal((90, false), (game.SVG_CountEnemiesKilled, account.fullRestartInProgress));
        // not saved yet
        game.SVG_CountEnemiesKilled++;
        service.progress.Set("SVG_CountEnemiesKilled", 5);
        // The kill counted just above hasn't been saved, so the change of player itself must put
        // Ann's 91 aside before Bob's 5 is loaded.
        service.userChanged!("bob");
        Assert.True(account.fullRestartInProgress);
        Assert.Equal(5, game.SVG_CountEnemiesKilled);
        service.progress.Set("SVG_CountEnemiesKilled", 0);
        service.userChanged!("ann");
        // Ann's 91 beats the 0 in the cloud and is written there too.
        Assert.Equal((91, 91), (game.SVG_CountEnemiesKilled, service.progress.Get("SVG_CountEnemiesKilled", 0)));
    }

    /// <summary>
    /// Two ways to lose a score: with true the service answers that it refuses, with false it never
    /// answers. Either way the score has to be kept for later.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AScoreThatDidNotArriveIsSentAfterTheNextSignIn(bool isRefused)
    {
        service.takesScores = false;
        Start();
        // Changed only after Start, so that the sign-in itself succeeds in both cases.
        service.answers = isRefused;
        (game.playerScore, game.difficulty) = (900, 3);
        account.UploadRankingArcadeMode(4);
        service.takesScores = service.answers = true;
        Assert.Empty(service.scores);
        // The kept score goes out during this call, as no step follows before the check.
        account.SignIn();
        Assert.Equal([("lb_ArcadeS4_hard", 900L)], service.scores);
    }

    /// <summary>
    /// A score that is held back belongs to the player who flew it. Bob's sign-in must not send
    /// Ann's 900, and it must still be there when she returns.
    /// </summary>
    [Fact]
    public void NobodyIsRankedWithTheRunsOfAnother()
    {
        service.takesScores = false;
        Start();
        service.userChanged!("ann");
        game.playerScore = 900;
        account.UploadRankingMainMission();
        service.userChanged!("bob");
        service.takesScores = true;
        account.SignIn();
        test.Step(2);
        Assert.Empty(service.scores);
        service.userChanged!("ann");
        account.SignIn();
        Assert.Equal([("lb_MainMission_easy", 900L)], service.scores);
    }

    /// <summary>
    /// Only the best unsent score of a board is kept, and best differs by board: of 400, 350 and
    /// 380 the boss rush keeps the shortest time, 350 seconds, sent as 350000 milliseconds, and the
    /// mission the highest score, 400.
    /// </summary>
    [Fact]
    public void TheBestOfTheScoresThatDidNotArriveIsSentAtTheNextStart()
    {
        service.takesScores = false;
        Start();
        foreach (int seconds in new[] { 400, 350, 380 })
        {
            (game.bossRushTimer.brushTimerS, game.playerScore) = (seconds, seconds);
            account.UploadRankingBossRush();
            account.UploadRankingMainMission();
        }
        // The old world goes before the new one comes. What was unsent can now reach the second
        // start only through kept.
        test.Dispose();
        test = new();
        service.takesScores = true;
        Start();
        Assert.Equal([("lb_BossRush_easy", 350000L), ("lb_MainMission_easy", 400L)], service.scores);
        // Scores that have arrived are no longer held, so another sign-in adds nothing.
        account.SignIn();
        Assert.Equal(2, service.scores.Count);
    }

    /// <summary>
    /// NotAvailable after a good sign-in means that the player has left the account outside the
    /// game. Saving goes on here, with 70 kills in kept, but the cloud stays at 0.
    /// </summary>
    [Fact]
    public void NothingIsWrittenToAnAccountThatWasLeftElsewhere()
    {
        Start();
        service.authStatusChanged!(AuthStatus.NotAvailable, null);
        game.SVG_CountEnemiesKilled = 70;
        game.saveDataIO.SavePlayerProgress();
        Assert.Equal((70, 0), (kept.Get("SVG_CountEnemiesKilled", 0), service.progress.Get("SVG_CountEnemiesKilled", 0)));
        Assert.Equal((InitializationState.Failed, UserPreferenceState.NeverSignIn), (account.generalInitializationState, account.gpUserPreference));
    }

    [Fact]
    public void WhoHasSwitchedItOffStaysSignedOut()
    {
        service.answers = false;
        Start();
        test.Step(Wait);
        account.SignOut();
        service.answers = true;
        // Plays a service that reports a sign-in although the player has signed out. The game must
        // stay Failed and send no score; by then the service has been told twice to sign out,
        // though the test asked for it once.
        service.Authenticate();
        test.Step();
        game.playerScore = 5;
        account.UploadRankingMainMission();
        Assert.Equal((InitializationState.Failed, 2, 0), (account.generalInitializationState, service.signOuts, service.scores.Count));
        // until the next wish, which counts however late the answer is
        service.answers = false;
        account.SignIn();
        test.Step(Wait);
        service.answers = true;
        service.Authenticate();
        test.Step();
        Assert.Equal(InitializationState.Initialized, account.generalInitializationState);
    }
}
