namespace Shardwake;

/// <summary>The player's account, his achievements and his scores, as far as the provider answers.</summary>
public sealed class Dravo_GameServices : Component
{
    [Needed] public ServiceProvider provider = null!;

    /// <summary>None before the first answer.</summary>
    public InitializationState initializationState;

    public bool isAuthenticated => initializationState == InitializationState.Initialized;

    /// <summary>The player hears of an achievement from the service.</summary>
    public bool tellsItself => isAuthenticated && provider.hasScreens;

    protected override void OnCreated() => provider.authStatusChanged += OnAuthStatusChange;
    protected override void OnDestroyed() => provider.authStatusChanged -= OnAuthStatusChange;

    public void Authenticate()
    {
        initializationState = provider.isAvailable ? InitializationState.None : InitializationState.Failed;
        if (provider.isAvailable) provider.Authenticate();
    }

    public void SignOut()
    {
        initializationState = InitializationState.Failed;
        provider.SignOut();
    }

    void OnAuthStatusChange(AuthStatus status, string? error)
    {
        if (error != null) Log.Warning($"The player couldn't be signed in: {error}");
        else if (status == AuthStatus.Authenticating) return;
        bool isIn = status == AuthStatus.Authenticated && error == null;
        initializationState = isIn ? InitializationState.Initialized : InitializationState.Failed;
        AndroidManager.instance.OnLateAnswer(isIn);
    }

    /// <summary>What was earned elsewhere counts here, and the other way round.</summary>
    public void VerifyAchievementStates() => provider.LoadAchievements(reached =>
    {
        if (reached == null)
        {
            Log.Warning("The achievements of the account couldn't be loaded.");
            return;
        }
        bool saveRequired = false;
        for (int i = 0; i < Achievements.Ids.Length; i++)
        {
            bool isThere = reached.Contains(Achievements.Ids[i]);
            if (!isThere && game.achievementStatus[i]) provider.ReportAchievement(Achievements.Ids[i]);
            saveRequired |= isThere && !game.achievementStatus[i];
            game.achievementStatus[i] |= isThere;
        }
        if (saveRequired) game.saveDataIO.SavePlayerProgress();
    });

    /// <param name="index">From 0 to 39.</param>
    public void ReportAchievement(int index)
    {
        if (isAuthenticated) provider.ReportAchievement(Achievements.Ids[index]);
    }

    /// <summary>The best run of each board waits in the saves until it has been taken: an answer may never come.</summary>
    public void ReportLeaderboard(string board, int value)
    {
        int waiting = game.saveDataIO.GetUnsubmittedScore(board);
        if (waiting == 0 || Boards.IsTimed(board) == value < waiting) game.saveDataIO.SetUnsubmittedScore(board, value);
        Send(board, value);
    }

    public bool IsUnsent(string board) => game.saveDataIO.GetUnsubmittedScore(board) > 0;

    /// <summary>After a sign-in, those that didn't arrive are tried again.</summary>
    public void SendAgain()
    {
        foreach (string board in Boards.Ids)
            if (IsUnsent(board)) Send(board, game.saveDataIO.GetUnsubmittedScore(board));
    }

    void Send(string board, int value)
    {
        if (isAuthenticated) provider.ReportScore(board, value, Answer);
        else Answer(false);

        void Answer(bool isTaken)
        {
            if (!isTaken) Log.Info($"{board}: {value} waits for the next sign-in.");
            // a better one may have been flown since
            else if (value == game.saveDataIO.GetUnsubmittedScore(board)) game.saveDataIO.SetUnsubmittedScore(board, 0);
        }
    }
}
