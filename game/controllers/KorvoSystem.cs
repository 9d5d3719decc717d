namespace Shardwake;

/// <summary>What the game is doing as its controllers see it: in menus, in play, paused because of one of them, or ending.</summary>
public sealed partial class KorvoSystem
{
    const float PanelSeconds = 0.7f, LineSeconds = 0.8f;

    readonly Players players;
    readonly ControllerLink link;
    double heldAt;

    public OptionalInputs optionalControllerInputs { get; private set; } = OptionalInputs.Disc | OptionalInputs.Touchscreen;

    /// <summary>True when a pause begins, false when it ends.</summary>
    public event Action<bool>? OnSystemPauseChanged;

    /// <summary>A player wants to leave the flight.</summary>
    public event Action? OnSystemEndPlay;

    // for developers
    public event Action<PerfCommand>? OnPerfStatsCommand;
    public event Action<DebugCommand>? OnDebugStatsCommand;

    public KorvoSystem(Players players, ControllerLink link) => (this.players, this.link) = (players, link);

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
    /// <param name="ofGame">In menus, in play or paused.</param>
    public void Update(ConsoleState ofGame)
    {
        if (consoleState == ConsoleState.LaunchingApp) return;
        bool wasPaused = isGamePaused;
        consoleState = isKorvoUxRunning ? ConsoleState.SystemApp : ofGame;
        if (isGamePaused == wasPaused) return;
        if (wasPaused) players.EjectAllDisconnectedPlayers();
        OnSystemPauseChanged?.Invoke(isGamePaused);
    }

    public void SetOptionalControllerInputs(OptionalInputs inputs)
    {
        optionalControllerInputs = inputs;
        players.To(Players.PlayerAll, player => player.SetOptionalControlsUsed(inputs));
    }

    // ---- the panel of a pause ----

    /// <summary>While this is called in each frame it stays; then it fades, and play goes on.</summary>
    public void HoldPause() => heldAt = Time.unscaledNow;

    public bool stayingPaused => pauseLineAlpha == 1;
    public int numPlayersPaused => players.GetNumberOfPlayersOnHomeMenu();

    /// <summary>How much of the panel and of its line is left.</summary>
    public float pauseAlpha => Left(PanelSeconds);
    public float pauseLineAlpha => Left(LineSeconds);

    float Left(float seconds) => 1 - Math.Clamp((float)(Time.unscaledNow - heldAt) / seconds, 0, 1);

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
