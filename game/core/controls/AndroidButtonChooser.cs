namespace Shardwake;

/// <summary>Shows a hint for whatever steers now: keys, the mouse, a pad, or a hand-held controller.</summary>
public sealed class AndroidButtonChooser : Component
{
    [Needed] public SceneObject goCanvTouchInfo = null!;
    [Needed] public UIImage goCanvPadInfo = null!;
    [Needed] public Picture pad = null!;

    /// <summary>Without one the keys stay.</summary>
    public Picture? mouse;

    /// <summary>None for what hand-held controllers can't do.</summary>
    public Picture? handHeld;

    protected override void OnFrame()
    {
        bool isHandHeld = handHeld != null && game.controllerManager.isHandHeldFlying;
        bool isPad = game.controlStyle == GameManager.ControlStyle.HardwareController, isMouse = mouse != null && Input.isMouseInUse;
        goCanvPadInfo.picture = isHandHeld ? handHeld : isMouse ? mouse : pad;
        goCanvPadInfo.owner.active = isHandHeld || isPad || isMouse;
        goCanvTouchInfo.active = !goCanvPadInfo.owner.active;
    }
}
