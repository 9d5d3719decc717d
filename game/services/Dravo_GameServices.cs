namespace Shardwake;

/// <summary>The player's account, his achievements and his scores, as far as the provider answers.</summary>
public sealed class Dravo_GameServices : Component
{
    [Needed] public ServiceProvider provider = null!;

    /// <summary>None before the first answer.</summary>
    public InitializationState initializationState;

    /// <summary>Scores that nobody has taken yet.</summary>
    readonly List<(string board, long value)> unsent = [];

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

    public void ReportLeaderboard(string board, long value)
    {
        unsent.Add((board, value));
        Send((board, value));
    }

    public bool IsUnsent(string board) => unsent.Any(score => score.board == board);

    /// <summary>After a sign-in, those that didn't arrive are tried again.</summary>
    public void SendAgain()
    {
        foreach (var score in unsent.ToArray()) Send(score);
    }

    /// <summary>They would count for whoever is signed in now.</summary>
    public void ForgetUnsent() => unsent.Clear();

    /// <summary>It waits here until it has been taken: an answer may never come.</summary>
    void Send((string board, long value) score)
    {
        if (!isAuthenticated) return;
        provider.ReportScore(score.board, score.value, isTaken =>
        {
            if (isTaken) unsent.Remove(score);
        });
    }
}
