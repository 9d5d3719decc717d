using System.Collections;

namespace Shardwake;

public enum InitializationState { None, Initialized, Failed }
public enum UserPreferenceState { NotSet, AlwaysSignIn, NeverSignIn }

/// <summary>
/// Signs the player in and out of whatever keeps his rankings and progress, and sends scores there. An answer that comes
/// late still counts; meanwhile the game goes on with what is on this disk.
/// </summary>
public sealed class AndroidManager : Singleton<AndroidManager>
{
    const string PreferenceKey = "GP_SignIn_UserPreference";
    const float LongestSignIn = 15, LongestSync = 10;

    [Needed] public Dravo_GameServices gameServices = null!;
    [Needed] public Dravo_CloudSaving cloudSaving = null!;

    public bool gpSignInInProgress { get; private set; }

    /// <summary>The whole game begins again after a change of account.</summary>
    public bool fullRestartInProgress;

    /// <summary>Ids of the boards that can be asked for.</summary>
    public IReadOnlyCollection<string> iLeaderboardList { get; private set; } = [];

    /// <summary>None before the first sign-in and during each.</summary>
    public InitializationState generalInitializationState =>
        gpSignInInProgress ? InitializationState.None
        : cloudSaving.initializationState == InitializationState.Initialized ? InitializationState.Initialized
        : gameServices.initializationState;

    /// <summary>Nothing more is on its way: all that is known elsewhere is known here.</summary>
    public bool isSettled => generalInitializationState != InitializationState.None && cloudSaving.initializationState != InitializationState.None;

    public UserPreferenceState gpUserPreference
    {
        get => (UserPreferenceState)Math.Clamp(game.saveDataIO.preferences.Get(PreferenceKey, 0), 0, 2);
        set
        {
            game.saveDataIO.preferences.Set(PreferenceKey, (int)value);
            game.saveDataIO.preferences.Save();
        }
    }

    protected override void OnCreated() => World.current.quitting += gameServices.provider.Finish;
    protected override void OnDestroyed() => World.current.quitting -= gameServices.provider.Finish;
    protected override void OnFrame() => gameServices.provider.Update();

    // ---- in and out ----

    /// <summary>At the start. Who has just changed the account is in already.</summary>
    public void SignInAsWished()
    {
        if (gpUserPreference == UserPreferenceState.NeverSignIn) SignOut();
        else if (!fullRestartInProgress) BeginSignIn();
    }

    /// <summary>The player wants it, however late the answer is.</summary>
    public void SignIn()
    {
        gpUserPreference = UserPreferenceState.AlwaysSignIn;
        BeginSignIn();
    }

    void BeginSignIn()
    {
        if (!gpSignInInProgress) StartRoutine(CoStartSignIn());
    }

    public void SignOut()
    {
        StayOut();
        gameServices.SignOut();
    }

    void StayOut()
    {
        gpUserPreference = UserPreferenceState.NeverSignIn;
        cloudSaving.Stop();
    }

    IEnumerator CoStartSignIn()
    {
        gpSignInInProgress = true;
        gameServices.Authenticate();
        for (float left = LongestSignIn; gameServices.initializationState == InitializationState.None && left > 0; left -= Time.Step) yield return null;
        bool isSilent = gameServices.initializationState == InitializationState.None;
        if (isSilent)
        {
            gameServices.initializationState = InitializationState.Failed;
            Log.Warning($"The player couldn't be signed in within {LongestSignIn} s.");
        }
        yield return Settle();
        if (generalInitializationState == InitializationState.Initialized) gpUserPreference = UserPreferenceState.AlwaysSignIn;
        else if (!isSilent) gpUserPreference = UserPreferenceState.NeverSignIn;
    }

    /// <summary>What follows an answer, or the want of one.</summary>
    IEnumerator Settle()
    {
        gpSignInInProgress = true;
        cloudSaving.DoSync();
        for (float left = LongestSync; cloudSaving.initializationState == InitializationState.None && left > 0; left -= Time.Step) yield return null;
        if (cloudSaving.initializationState == InitializationState.None)
        {
            cloudSaving.initializationState = InitializationState.Failed;
            Log.Warning($"Progress couldn't be exchanged within {LongestSync} s.");
        }
        if (gameServices.isAuthenticated)
        {
            gameServices.VerifyAchievementStates();
            LoadLeaderboards();
            gameServices.SendAgain();
        }
        gpSignInInProgress = false;
        Log.Info($"Account: {gameServices.initializationState}, progress: {cloudSaving.initializationState}");
    }

    /// <summary>An answer that nobody waits for any more, or a change on the other side.</summary>
    public void OnLateAnswer(bool isIn)
    {
        if (gpSignInInProgress) return;
        if (!isIn) StayOut();
        else if (gpUserPreference == UserPreferenceState.NeverSignIn) gameServices.SignOut();
        else StartRoutine(Settle());
    }

    void LoadLeaderboards() => gameServices.provider.LoadBoards(boards =>
    {
        if (boards == null) Log.Warning("The list of leaderboards couldn't be loaded.");
        else iLeaderboardList = boards;
    });

    /// <summary>Somebody else is signed in now: everything that is shown belongs to the one before.</summary>
    public void DoFullRestart()
    {
        fullRestartInProgress = true;
        cloudSaving.DoSync();
        game.sceneLoaderAsync.HardReturnToStartup();
    }

    /// <summary>A list of the service's own, for who wants the service.</summary>
    public void Open(Action screen)
    {
        if (gpUserPreference != UserPreferenceState.NeverSignIn) screen();
    }

    // ---- scores ----

    public void UploadRankingMainMission() => SubmitScore(Modes.Mission, 1, game.playerScore);

    /// <param name="stage">1 to 6.</param>
    public void UploadRankingArcadeMode(int stage) => SubmitScore(Modes.Arcade, stage, game.playerScore);
    public void UploadRankingBossRush() => SubmitScore(Modes.BossRush, 1, (int)game.bossRushTimer.brushTimerTotalMs);

    /// <summary>Nothing reached is no run.</summary>
    void SubmitScore(int mode, int stage, int value)
    {
        if (value > 0 && gpUserPreference != UserPreferenceState.NeverSignIn)
            gameServices.ReportLeaderboard(Boards.Find(mode, stage, game.difficulty), value);
    }
}
