namespace Shardwake;

// What a version without keys and pads draws on the screen to steer with. On a desktop the mouse is the finger.

public sealed class TouchStickHandler : Component
{
    public SceneObject? goTouchJoystickCanvas;
}

/// <summary>Of its two ways to steer it begins with the stick.</summary>
public sealed class TouchStyleHandler : Component
{
    [Needed] public SceneObject goTouchStick = null!, goTouchPad = null!;

    protected override void OnStarted() => (goTouchStick.active, goTouchPad.active) = (true, false);
}

/// <summary>Menus are steered by a stick and two buttons; a cutscene only has one to skip it.</summary>
public sealed class AndroidControllerMenuHandler : Component
{
    [Needed] public SceneObject goJoystick = null!, goButtonAccept = null!, goButtonCancel = null!, goButtonSkipCutscene = null!;

    protected override void OnFrame()
    {
        bool isFilm = ui.cinemascopeManager.isActive || ui.cinemascopeManager.IsHotfixCinemascopeVisible();
        goJoystick.active = goButtonAccept.active = goButtonCancel.active = !isFilm;
        goButtonSkipCutscene.active = isFilm;
    }
}

/// <summary>The button that skips, for a finger or for a pad.</summary>
public sealed class AndroidSkipSeqButtonChooser : Component
{
    [Needed] public SceneObject goButtonTouchPad = null!, goButtonHardwareController = null!;

    /// <summary>Otherwise it stays what it was when it came.</summary>
    public bool keepUpdatedWhileActive;

    protected override void OnEnabled()
    {
        goButtonTouchPad.active = game.controlStyle == GameManager.ControlStyle.TouchPad;
        goButtonHardwareController.active = game.controlStyle == GameManager.ControlStyle.HardwareController;
    }

    protected override void OnFrame()
    {
        if (keepUpdatedWhileActive) OnEnabled();
    }
}

/// <summary>While the game begins anew nobody presses it.</summary>
public sealed class AndroidDisableButtonOnRestart : Component
{
    [Needed] public UIButton buttonToDisable = null!;

    protected override void OnFrame() => buttonToDisable.isInteractable &= !AndroidManager.instance.fullRestartInProgress;
}

public sealed class AndroidInitSlider : Component
{
    [Needed] public UISlider thisSlider = null!;
    [Needed] public UIImage rectTransformHandle = null!;

    protected override void OnCreated()
    {
        thisSlider.bar = rectTransformHandle;
        rectTransformHandle.owner.active = true;
    }
}

/// <summary>Lets fingers reach what is only looked at elsewhere.</summary>
public sealed class EnableTouchOnAndroid : Component
{
    public bool enableCanvGroupBlocksRaycasts;

    protected override void OnStarted()
    {
        if (enableCanvGroupBlocksRaycasts && owner.Get<CanvasGroup>() is { } group) group.isInteractable = true;
    }
}

public sealed class AndroidRemoteController : Component;
