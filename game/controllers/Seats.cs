namespace Shardwake;

/// <summary>
/// Where controllers meet the game: who has the ship, and when play waits. Both are decided here and nowhere else, and anew in
/// each frame.
/// </summary>
sealed partial class Seats
{
    readonly Players players;
    readonly KorvoSystem system;
    readonly MergedInput everyone;
    readonly InHand inHand;

    /// <summary>The game's pause is ours.</summary>
    bool isHolding;

    /// <summary>Somebody wants to go on without the lost pilot.</summary>
    bool isGivenUp;

    /// <summary>The pilot is lost, and the run is still his.</summary>
    bool isAwaited;

    public Seats(Controllers console)
    {
        (players, system, everyone, inHand) = (console.players, console.system, new(console.players), new(console.players));
        system.OnSystemEndPlay += LoadSceneAsyncOnClick.ReturnToMainMenu;
        players.OnAnyPlayerHomeMenuAction += FollowHomeMenu;
    }

    /// <summary>Only a flight can wait; all else counts as a menu.</summary>
    static bool isFlight => game.menuMode == GameManager.MenuMode.InGame && !ui.pauseManager.pauseBlocked;
    static bool isFlying => isFlight && !view.cutsceneActive;

    /// <summary>Before each frame, when everyone's buttons are known.</summary>
    public void Update()
    {
        inHand.Update(isFlying);
        SeeWhoResumes();
        ChoosePilot();
        HoldFlight();
        system.Update(isHolding ? ConsoleState.GamePaused : isFlight ? ConsoleState.GameInPlay : ConsoleState.GameInMenu);
        game.controllerManager.isHandHeldFlying = players.pilot != null && (isFlying ? inHand.isPilots : inHand.isController);
        game.controllerManager.isHandHeldLost = players.isPilotLost && inHand.isController;
        Act();
    }

    // ---- who goes on without the lost pilot: only they give him up ----

    /// <summary>Two presses of home, the second when nobody else is in that menu.</summary>
    void FollowHomeMenu(KorvoPlayer player) => isGivenUp |= isHolding && !players.AreAnyReadyPlayersOnHomeMenu()
        && player is { playerState: not PlayerState.Disconnected, oldHomeMenuAction: HomeMenuAction.OpenMenu, homeMenuAction: HomeMenuAction.None };

    /// <summary>Whoever resumes at the keyboard waits for nobody, and flies if nobody else can.</summary>
    void SeeWhoResumes()
    {
        if (!isHolding || ui.pauseManager.isActive) return;
        isHolding = false;
        // a scene that is left ends the pause as well
        if (!isFlight) return;
        foreach (var player in players) player.LeaveHomeMenu();
        isGivenUp = true;
        inHand.areKeysFlying |= players.firstReady == null;
    }

    // ---- the rule ----

    /// <summary>
    /// Who has the ship keeps it while there and ready. One who withdraws hands it on; one who is lost has it until somebody
    /// wants to go on, flies with keys, or is back in the main menu.
    /// </summary>
    void ChoosePilot()
    {
        var before = players.pilot;
        // an app that was closed comes back in another slot
        if (players.isPilotLost && players.pilotIdentity is { playerId: not "" } lost)
            players.pilot = players.FirstOrDefault(player => player.isReady && player.playerID == lost.playerId) ?? before;
        bool wasAwaited = isAwaited;
        isAwaited = players.isPilotLost && !isGivenUp && !inHand.areKeysFlying && game.currentStage != StageTable.MainMenu;
        isGivenUp = false;
        if (isAwaited) return;
        if (players.pilot is not { isReady: true })
        {
            players.pilot = players.firstReady;
            if (before != null && players.pilot == null && !inHand.areKeysFlying) LeaveShip();
        }
        // somebody else with the pilot's controller begins anew, and the pilot's run is over
        else if (wasAwaited && players.isPilotReplaced)
        {
            RunBook.Close();
            AndroidManager.instance.DoFullRestart();
        }
        players.pilotIdentity = players.pilot?.identity;
        if (players.pilot == null || players.pilot == before) return;
        players.pilot.Vibrate(VibrateStyle.YourTurn);
        game.controllerManager.pauseForcedDueToDisconnect = false;
    }

    /// <summary>Nobody is at the stick any more: the game's own pause takes the place of ours, or comes with the next flight.</summary>
    void LeaveShip()
    {
        if (isHolding) ui.pauseManager.Pause();
        else game.controllerManager.pauseForcedDueToDisconnect = true;
        isHolding = false;
    }

    /// <summary>
    /// Play is held exactly while somebody ready is in the home menu of a controller, or the pilot is lost. Under the banner
    /// of a stage it can't be yet, and flies on.
    /// </summary>
    void HoldFlight()
    {
        var pause = ui.pauseManager;
        bool isWanted = players.isPilotLost || players.AreAnyReadyPlayersOnHomeMenu();
        if (isWanted) system.HoldPause();
        if (isHolding && system.pauseLineAlpha == 0) pause.Unpause();
        else if (!isHolding && isWanted && isFlight && pause.isAllowed)
        {
            pause.Pause();
            // our own panel tells what is going on
            pause.pauseCanvas.active = false;
        }
        else return;
        isHolding = pause.isActive;
    }
}
