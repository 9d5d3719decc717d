namespace Shardwake;

/// <summary>How the ship is steered: by what was used last, a pad or keys and mouse; for the touch styles the mouse is the finger.</summary>
public sealed partial class GameManager
{
    public enum ControlStyle { None, TouchStick, TouchPoint, TouchPad, HardwareController }

    public ControlStyle controlStyle = ControlStyle.TouchPoint;

    /// <summary>Comes back when the pad rests or goes away.</summary>
    public ControlStyle lastNonHardwareControlStyle = ControlStyle.TouchPoint;

    void ChooseControls()
    {
        Input.player.deadZone = deadzone;
        if (controlStyle != ControlStyle.HardwareController) lastNonHardwareControlStyle = controlStyle;
        controlStyle = Input.isPadInUse ? ControlStyle.HardwareController : lastNonHardwareControlStyle;
        if (uiManager?.touchPointHandler is not { } touch) return;
        touch.enabled = controlStyle == ControlStyle.TouchPoint && menuMode == MenuMode.InGame && !uiManager.pauseManager.isActive;
    }
}
