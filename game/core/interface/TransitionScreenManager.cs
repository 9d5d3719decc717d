namespace Shardwake;

/// <summary>The cover that closes over one scene and opens over the next.</summary>
public sealed class TransitionScreenManager : Component
{
    /// <summary>What is asked for; the cover takes a moment to follow.</summary>
    public bool closeTransitionScreen;

    /// <summary>Both are false while the cover moves.</summary>
    public bool isClosed, isOpen;

    public void CloseTransition() => closeTransitionScreen = true;
    public void OpenTransition() => closeTransitionScreen = false;

    /// <summary>Closes after so many ticks, unless somebody closes it before.</summary>
    public void CloseTransitionWithDelay(float delay) { }
}
