namespace Shardwake;

/// <summary>Stops time and shows the pause menu, when the player asks for it, a pad is lost or the window isn't in front any more.</summary>
public sealed class PauseManager : Component
{
    [Needed] public SceneObject pauseCanvas = null!;

    /// <summary>For main mission and tutorial, and for arcade and boss rush.</summary>
    [Needed] public SceneObject pauseMenuSimple = null!, pauseMenuExtended = null!;

    public bool isActive;

    /// <summary>Only a ship in flight can be paused: its spawn clears this.</summary>
    public bool pauseBlocked = true;

    public string sndGrpPause = "", sndGrpUnpause = "";

    public bool isAllowed => !pauseBlocked && !game.sceneLoaderAsync.loadingInProgress
        && ui is { transitionScreenManager.isOpen: true, splashMessageManager.splashMessageRunning: false };

    protected override void OnStarted()
    {
        pauseCanvas.active = false;
        isActive = false;
        SetPauseMenuType();
    }

    protected override void OnFrame()
    {
        var controls = game.controllerManager;
        if (controls.inputPlayer.Pressed(Actions.Pause) || isActive && controls.inputPlayer.Pressed(Actions.Back))
        {
            if (isActive) Unpause();
            else if (isAllowed) Pause();
        }
        if (!controls.pauseForcedDueToDisconnect) return;
        if (isActive || controls.inputPlayer.anyPressed || Input.pointerHeld) controls.pauseForcedDueToDisconnect = false;
        else if (isAllowed) Pause();
    }

    public void Pause()
    {
        SetPauseMenuType();
        if (pauseBlocked)
        {
            Unpause();
            return;
        }
        Switch(true, sndGrpPause, GameManager.MenuMode.InMenu);
    }

    public void Unpause()
    {
        if (isActive) Switch(false, sndGrpUnpause, GameManager.MenuMode.InGame);
    }

    void Switch(bool paused, string sound, GameManager.MenuMode mode)
    {
        Audio.Play(sound, Camera.main?.owner.position ?? default);
        pauseCanvas.active = isActive = paused;
        Time.scale = paused ? 0 : 1;
        game.menuMode = mode;
        if (paused) Focus.Select((pauseMenuSimple.active ? pauseMenuSimple : pauseMenuExtended).GetInChildren<UIButton>());
    }

    public void SetPauseMenuType()
    {
        pauseMenuSimple.active = game.gameMode is Modes.Mission or Modes.Tutorial;
        pauseMenuExtended.active = !pauseMenuSimple.active;
    }

    /// <summary>For the resume button: also forgets a lost pad, which would pause again.</summary>
    public void DoUnpause()
    {
        game.controllerManager.pauseForcedDueToDisconnect = false;
        Unpause();
    }
}
