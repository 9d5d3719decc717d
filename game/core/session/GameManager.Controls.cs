namespace Shardwake;

/// <summary>How the ship is steered: a pad goes before the touch styles, for which the mouse is the finger.</summary>
public sealed partial class GameManager
{
    public enum ControlStyle { None, TouchStick, TouchPoint, TouchPad, HardwareController }

    public ControlStyle controlStyle = ControlStyle.TouchPoint;

    /// <summary>Comes back when the pad goes away.</summary>
    public ControlStyle lastNonHardwareControlStyle = ControlStyle.TouchPoint;

    void ChooseControls()
    {
        Input.player.deadZone = deadzone;
        if (controlStyle != ControlStyle.HardwareController) lastNonHardwareControlStyle = controlStyle;
        controlStyle = Input.padCount > 0 ? ControlStyle.HardwareController : lastNonHardwareControlStyle;
        if (uiManager?.touchPointHandler is not { } touch) return;
        touch.enabled = controlStyle == ControlStyle.TouchPoint && menuMode == MenuMode.InGame && !uiManager.pauseManager.isActive;
    }
}
