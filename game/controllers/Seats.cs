namespace Shardwake;

/// <summary>
/// Where controllers meet the game. The first who is ready flies; all of them choose in menus; and a pause of theirs holds
/// the flight.
/// </summary>
sealed class Seats
{
    const int ActionCount = Actions.Back + 1;
    static readonly int[] ways = [Actions.Horizontal, Actions.Vertical, Actions.Up, Actions.Right, Actions.Down, Actions.Left];

    readonly Players players;
    readonly KorvoSystem system;
    readonly MergedInput everyone;
    readonly KorvoSwipeDetector swipes = new();
    readonly float[] wanted = new float[ActionCount], written = new float[ActionCount];

    /// <summary>The pilot is lost, and the run is still his.</summary>
    bool isAwaited;

    /// <summary>The flight waits because of us.</summary>
    bool isHolding;

    /// <summary>How often keys, mouse and pads had been used when a controller was used last.</summary>
    int usesBefore;

    public Seats(Controllers console)
    {
        (players, system, everyone) = (console.players, console.system, new(console.players));
        system.OnSystemEndPlay += LoadSceneAsyncOnClick.ReturnToMainMenu;
    }

    /// <summary>Only a flight can wait; all else counts as a menu.</summary>
    static bool isFlight => game.menuMode == GameManager.MenuMode.InGame && !ui.pauseManager.pauseBlocked;

    /// <summary>What was used last is the way to steer.</summary>
    bool isInUse => usesBefore == Input.uses;

    /// <summary>Somebody flies with keys, mouse or a pad, and needs nobody else.</summary>
    bool isFlownOtherwise => !isInUse && system.isGameInPlay && !view.cutsceneActive;

    /// <summary>Somebody is steering with keys, mouse or a pad: to pause with them isn't enough.</summary>
    bool isSteeredOtherwise => ui.touchPointHandler.isBeingTouched || ways.Any(way => Input.player.Axis(way) != written[way]);

    /// <summary>Before each frame, when everyone's buttons are known.</summary>
    public void Update()
    {
        ChoosePilot();
        game.controllerManager.isHandHeldFlying = players.pilot != null && isInUse;
        game.controllerManager.isHandHeldLost = isAwaited && isInUse;
        system.Update(isInMenus: !isHolding && !isFlight);
        if (system.isGameInPlay && players.isPilotLost) system.Pause();
        HoldFlight();
        everyone.UpdateConglomeratedInput();
        Array.Clear(wanted);
        if (system.isGameInPlay && !view.cutsceneActive) Fly();
        else if (!isHolding) Choose();
        Write();
    }

    /// <summary>
    /// Who has the ship keeps it while there and ready. Once the main menu is left, it waits for one who is lost, wherever
    /// that was; one who withdraws hands it on.
    /// </summary>
    void ChoosePilot()
    {
        bool wasAwaited = isAwaited;
        var before = players.pilot;
        // an app that was closed comes back in another slot
        if (players.isPilotLost && players.pilotIdentity is { playerId: not "" } lost)
            players.pilot = players.FirstOrDefault(player => player.isReady && player.playerID == lost.playerId) ?? players.pilot;
        isAwaited = players.isPilotLost && game.currentStage != StageTable.MainMenu && (wasAwaited || !isFlownOtherwise);
        if (isAwaited) return;
        if (players.pilot is not { isReady: true })
        {
            bool isLeft = players.pilot != null;
            players.pilot = players.firstReady;
            if (isLeft && players.pilot == null && !isFlownOtherwise) LeaveShip();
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
        usesBefore = Input.uses;
        game.controllerManager.pauseForcedDueToDisconnect = false;
    }

    /// <summary>Nobody is at the stick any more: the game's own pause takes the place of ours, or comes with the next flight.</summary>
    void LeaveShip()
    {
        if (isHolding) ui.pauseManager.Pause();
        else game.controllerManager.pauseForcedDueToDisconnect = true;
        isHolding = false;
    }

    /// <summary>Whoever resumes at the keyboard goes on without the others.</summary>
    void HoldFlight()
    {
        var pause = ui.pauseManager;
        if (isHolding && !pause.isActive) system.Resume();
        if (isHolding == system.isGamePaused) return;
        if (isHolding) pause.Unpause();
        else if (pause.isAllowed) pause.Pause();
        else return;
        isHolding = pause.isActive;
        // our own panel tells what is going on
        pause.pauseCanvas.active = false;
    }

    void Fly()
    {
        swipes.Update(players.pilot);
        var way = players.pilot is { isDiscInput: true } ? players.pilot.discLocus : Vector2.Zero;
        if (way != default) players.flownBy = players.pilot!.identity;
        else if (isSteeredOtherwise) players.flownBy = null;
        if (players.pilot is not { } pilot) return;
        if (way.Length() > 1) way = Vector2.Normalize(way);
        (wanted[Actions.Horizontal], wanted[Actions.Vertical]) = (way.X, way.Y);
        wanted[Actions.Fire] = 1;
        Press(Actions.Attract, pilot.GetLitButton(0));
        Press(Actions.Blade, pilot.GetLitButton(1));
        Press(Actions.GaugeShot, pilot.GetLitButton(2));
        wanted[Actions.ForceLeft] = swipes.swipeLeft ? 1 : 0;
        wanted[Actions.ForceRight] = swipes.swipeRight ? 1 : 0;
    }

    /// <summary>In menus and in scenes that tell, where blue and red are what a pad's two main buttons are.</summary>
    void Choose()
    {
        Press(Actions.Up, everyone.GetButton(PlayerButton.DpadUp));
        Press(Actions.Right, everyone.GetButton(PlayerButton.DpadRight));
        Press(Actions.Down, everyone.GetButton(PlayerButton.DpadDown));
        Press(Actions.Left, everyone.GetButton(PlayerButton.DpadLeft));
        Press(Actions.Fire, everyone.GetButton(PlayerButton.BlueButton));
        Press(Actions.Confirm, everyone.GetButton(PlayerButton.BlueButton));
        Press(Actions.Blade, everyone.GetButton(PlayerButton.RedButton));
        Press(Actions.Back, everyone.GetButton(PlayerButton.RedButton));
    }

    void Press(int action, ButtonState button) => wanted[action] = button.down ? 1 : 0;

    /// <summary>What rests is left to keys and pads.</summary>
    void Write()
    {
        for (int i = 0; i < ActionCount; i++)
        {
            if (wanted[i] != written[i]) usesBefore = Input.uses;
            if (wanted[i] != 0 || written[i] != 0) Input.player.Set(i, written[i] = wanted[i]);
        }
    }
}
