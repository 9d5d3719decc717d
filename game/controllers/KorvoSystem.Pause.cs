namespace Shardwake;

// a pause lasts while a player is in the menu of a controller, or while the pilot's is lost and nobody wants to go on without it
public sealed partial class KorvoSystem
{
    const float PanelSeconds = 0.7f, LineSeconds = 0.8f;

    double releasedAt;
    bool didEject;

    /// <summary>Held until nobody is in that menu and the pilot is back; then it fades, and play goes on.</summary>
    public bool stayingPaused { get; private set; }

    /// <summary>How much of the panel and of its line is left.</summary>
    public float pauseAlpha { get; private set; } = 1;
    public float pauseLineAlpha { get; private set; } = 1;

    public int numPlayersPaused { get; private set; }

    public void Pause()
    {
        consoleState = ConsoleState.GamePaused;
        releasedAt = Time.unscaledNow;
        pauseAlpha = pauseLineAlpha = 1;
        (didEject, stayingPaused) = (false, true);
        OnSystemPauseChanged?.Invoke(true);
        Recount();
    }

    void Recount()
    {
        numPlayersPaused = players.Count(player => player is { isReady: true, isOnHomeMenu: true });
        stayingPaused &= numPlayersPaused > 0 || players.isPilotLost;
    }

    /// <summary>Whoever opens that menu and leaves it again, while nobody else is in it, goes on without those who are lost.</summary>
    void FollowHomeMenu(KorvoPlayer player)
    {
        bool goesOn = player is { oldHomeMenuAction: HomeMenuAction.OpenMenu, isConnected: true };
        stayingPaused = players.AreAnyReadyPlayersOnHomeMenu() || !goesOn;
    }

    void FadePause()
    {
        Recount();
        if (stayingPaused) releasedAt = Time.unscaledNow;
        else if (!didEject)
        {
            players.EjectAllDisconnectedPlayers();
            didEject = true;
        }
        float seconds = (float)(Time.unscaledNow - releasedAt);
        pauseAlpha = 1 - Math.Clamp(seconds / PanelSeconds, 0, 1);
        pauseLineAlpha = 1 - Math.Clamp(seconds / LineSeconds, 0, 1);
        if (seconds >= LineSeconds) EndPause(ConsoleState.GameInPlay);
    }

    /// <summary>Somebody who has no controller goes on without the others.</summary>
    public void Resume()
    {
        if (isGamePaused) EndPause(ConsoleState.GameInPlay);
    }

    void EndPause(ConsoleState next)
    {
        players.EjectAllDisconnectedPlayers();
        consoleState = next;
        OnSystemPauseChanged?.Invoke(false);
    }
}
