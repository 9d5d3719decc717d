namespace Shardwake;

/// <summary>What the game is doing as its controllers see it: in menus, in play, paused because of one of them, or ending.</summary>
public sealed partial class KorvoSystem
{
    readonly Players players;
    readonly ControllerLink link;

    public OptionalInputs optionalControllerInputs { get; private set; } = OptionalInputs.Disc | OptionalInputs.Touchscreen;

    /// <summary>True when a pause begins, false when it ends.</summary>
    public event Action<bool>? OnSystemPauseChanged;

    /// <summary>A player wants to leave the flight.</summary>
    public event Action? OnSystemEndPlay;

    // for developers
    public event Action<PerfCommand>? OnPerfStatsCommand;
    public event Action<DebugCommand>? OnDebugStatsCommand;

    public KorvoSystem(Players players, ControllerLink link)
    {
        (this.players, this.link) = (players, link);
        players.OnAnyPlayerHomeMenuAction += OnAnyPlayerHomeMenuAction;
    }

    public ConsoleState consoleState
    {
        get;
        private set
        {
            if (value == field || field == ConsoleState.GameExiting) return;
            field = value;
            // who launches a game says which
            if (value != ConsoleState.LaunchingApp) players.To(Players.PlayerAll, player => player.networkEventXfer.Send_StateOfConsole(value));
        }
    }

    public bool isGameInMenu => consoleState == ConsoleState.GameInMenu;
    public bool isGameInPlay => consoleState == ConsoleState.GameInPlay;
    public bool isGamePaused => consoleState == ConsoleState.GamePaused;

    /// <summary>Once a frame.</summary>
    /// <param name="isInMenus">Of the game itself, not of a pause that began here.</param>
    public void Update(bool isInMenus)
    {
        switch (consoleState)
        {
            case ConsoleState.LaunchingApp:
                break;
            case var _ when isKorvoUxRunning:
                consoleState = ConsoleState.SystemApp;
                break;
            case ConsoleState.GamePaused when isInMenus:
                EndPause(ConsoleState.GameInMenu);
                break;
            case ConsoleState.GamePaused:
                FadePause();
                break;
            case ConsoleState.GameInMenu when !isInMenus && players.AreAnyReadyPlayersOnHomeMenu():
                Pause();
                break;
            default:
                consoleState = isInMenus ? ConsoleState.GameInMenu : ConsoleState.GameInPlay;
                break;
        }
    }

    void OnAnyPlayerHomeMenuAction(KorvoPlayer player)
    {
        if (isGamePaused) FollowHomeMenu(player);
        else if (isGameInPlay && player is { isReady: true, isOnHomeMenu: true }) Pause();
    }

    public void SetOptionalControllerInputs(OptionalInputs inputs)
    {
        optionalControllerInputs = inputs;
        players.To(Players.PlayerAll, player => player.SetOptionalControlsUsed(inputs));
    }

    // ---- what players ask for ----

    /// <summary>Ends the game as its window does.</summary>
    public void ReturnToKorvoMenu()
    {
        Exit();
        World.current.Leave();
    }

    public void Exit() => consoleState = ConsoleState.GameExiting;

    public void EndPlayReceived()
    {
        if (isGameInPlay || isGamePaused) OnSystemEndPlay?.Invoke();
    }

    public void ChangePerfStats(PerfCommand command) => OnPerfStatsCommand?.Invoke(command);

    public void ChangeDebugMenu(DebugCommand command)
    {
        if (command is DebugCommand.ServerTimeoutOff or DebugCommand.ServerTimeoutOn)
            link.silence.isAllowed = command == DebugCommand.ServerTimeoutOff;
        OnDebugStatsCommand?.Invoke(command);
    }
}
