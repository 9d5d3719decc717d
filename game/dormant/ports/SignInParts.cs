namespace Shardwake;

// Buttons and boxes for a sign-in that has to be asked for. On a desktop it goes by itself, and the options can end it.

/// <summary>One button that signs in or out and says which of both holds.</summary>
public sealed class AndroidGooglePlayButton : Component
{
    [Needed] public LocalizedText gpButtonLocalizedText = null!;
    [Needed] public UIText txtGpButton = null!;

    public void ToggleGp()
    {
        switch (AndroidManager.instance.generalInitializationState)
        {
            case InitializationState.Failed: AndroidManager.instance.SignIn(); break;
            case InitializationState.Initialized: AndroidManager.instance.SignOut(); break;
        }
    }

    protected override void OnFrame()
    {
        var state = AndroidManager.instance.generalInitializationState;
        gpButtonLocalizedText.key = state == InitializationState.Initialized ? "label_mm_b_on" : "label_mm_b_off";
        if (state == InitializationState.None) txtGpButton.text = "...";
        else gpButtonLocalizedText.UpdateText();
    }
}

/// <summary>The same by the player's wish, whatever has become of it.</summary>
public sealed class AndroidSetGpSignInPreference : Component
{
    public void TogglePreference()
    {
        var account = AndroidManager.instance;
        if (account.gpSignInInProgress) return;
        if (account.gpUserPreference == UserPreferenceState.AlwaysSignIn) account.SignOut();
        else if (account.gpUserPreference == UserPreferenceState.NeverSignIn) account.SignIn();
    }
}

public sealed class AndroidVerifyAchStatesOnEnable : Component
{
    protected override void OnEnabled()
    {
        if (AndroidManager.instance.gameServices.isAuthenticated) AndroidManager.instance.gameServices.VerifyAchievementStates();
    }
}

/// <summary>Offline, or with services? 0 is no answer yet.</summary>
public sealed class AndroidAuthDecision : Component
{
    public int reply { get; private set; }

    public void ExecAnswerOffline()
    {
        reply = 1;
        AndroidManager.instance.SignOut();
    }

    public void ExecAnswerGooglePlay()
    {
        reply = 2;
        AndroidManager.instance.SignIn();
    }

    public void Reset() => reply = 0;

    protected override void OnEnabled() => Reset();
}

/// <summary>Try again, or go on without? 0 is no answer yet.</summary>
public sealed class AndroidAuthErrorMessage : Component
{
    public int reply { get; private set; }

    public void ExecAnswerRetry() => reply = 1;
    public void ExecAnswerCancel() => reply = 2;
    public void Reset() => reply = 0;

    protected override void OnEnabled() => Reset();
}

public sealed class AndroidLogInHandler : Component
{
    public void LogInOffline() => AndroidManager.instance.SignOut();
    public void LogInGooglePlay() => AndroidManager.instance.SignIn();
}
