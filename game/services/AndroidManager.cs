namespace Shardwake;

/// <summary>The player's account at an online game service. Nobody is signed in here.</summary>
public sealed class AndroidManager : Singleton<AndroidManager>
{
    public bool isSignedIn => false;

    /// <summary>The whole game begins again after a change of account.</summary>
    public bool fullRestartInProgress;

    /// <summary>From 0 to 39; does nothing while nobody is signed in.</summary>
    public void ReportAchievement(int index) { }
}
