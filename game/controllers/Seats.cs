namespace Shardwake;

/// <summary>
/// Where controllers meet the game. The first ready player flies; all of them choose in menus; and a pause of theirs holds
/// the flight.
/// </summary>
sealed class Seats
{
    const int ActionCount = Actions.Back + 1;

    readonly Players players;
    readonly KorvoSystem system;
    readonly MergedInput everyone;
    readonly float[] wanted = new float[ActionCount], written = new float[ActionCount];

    /// <summary>The flight waits because of us.</summary>
    bool isHolding;

    public Seats(Controllers console)
    {
        (players, system, everyone) = (console.players, console.system, new(console.players));
        system.OnSystemEndPlay += LoadSceneAsyncOnClick.ReturnToMainMenu;
    }

    /// <summary>Only a flight can wait; all else counts as a menu.</summary>
    static bool isFlight => game.menuMode == GameManager.MenuMode.InGame && !ui.pauseManager.pauseBlocked;

    /// <summary>Before each frame, when everyone's buttons are known.</summary>
    public void Update()
    {
        system.Update(isInMenus: !isHolding && !isFlight);
        HoldFlight();
        everyone.UpdateConglomeratedInput();
        Array.Clear(wanted);
        if (system.isGameInPlay && !view.cutsceneActive) Fly();
        else if (!isHolding) Choose();
        Write();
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
        if (players.FirstOrDefault(player => player is { isConnected: true, isReady: true }) is not { } pilot) return;
        var way = pilot.isDiscInput ? pilot.discLocus : Vector2.Zero;
        if (way.Length() > 1) way = Vector2.Normalize(way);
        (wanted[Actions.Horizontal], wanted[Actions.Vertical]) = (way.X, way.Y);
        wanted[Actions.Fire] = 1;
        bool isTurned = pilot.orientation == Orientation.LandscapeRight;
        Press(Actions.Attract, pilot.GetActionButton(isTurned ? 1 : 0));
        Press(Actions.Blade, pilot.GetActionButton(isTurned ? 0 : 1));
        Press(Actions.GaugeShot, pilot.GetActionButton(2));
    }

    /// <summary>In menus and in scenes that tell.</summary>
    void Choose()
    {
        Press(Actions.Up, everyone.GetButton(PlayerButton.DpadUp));
        Press(Actions.Right, everyone.GetButton(PlayerButton.DpadRight));
        Press(Actions.Down, everyone.GetButton(PlayerButton.DpadDown));
        Press(Actions.Left, everyone.GetButton(PlayerButton.DpadLeft));
        Press(Actions.Confirm, everyone.GetButton(PlayerButton.BlueButton));
        Press(Actions.Back, everyone.GetButton(PlayerButton.RedButton));
    }

    void Press(int action, ButtonState button) => wanted[action] = button.down ? 1 : 0;

    /// <summary>What rests is left to keys and pads.</summary>
    void Write()
    {
        for (int i = 0; i < ActionCount; i++)
            if (wanted[i] != 0 || written[i] != 0) Input.player.Set(i, written[i] = wanted[i]);
    }
}
