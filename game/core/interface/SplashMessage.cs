namespace Shardwake;

/// <summary>Large words that slide in, stay and slide out: stage names, victory, defeat.</summary>
public sealed class SplashMessage : Component
{
    public bool splashMessageRunning { get; private set; }

    /// <summary>1 to 6 for a stage's name, 90 stage clear, 91 mission failed, 93 game over.</summary>
    public void ShowSplashMessage(int number) { }
}
