namespace Shardwake;

/// <summary>Shows a hint for whatever steers now: keys and mouse, a pad, or a hand-held controller.</summary>
public sealed class AndroidButtonChooser : Component
{
    [Needed] public SceneObject goCanvTouchInfo = null!;
    [Needed] public UIImage goCanvPadInfo = null!;
    [Needed] public Picture pad = null!;

    /// <summary>None for what hand-held controllers can't do.</summary>
    public Picture? handHeld;

    protected override void OnFrame()
    {
        bool isHandHeld = handHeld != null && game.controllerManager.isHandHeldFlying;
        goCanvPadInfo.picture = isHandHeld ? handHeld : pad;
        goCanvPadInfo.owner.active = isHandHeld || game.controlStyle == GameManager.ControlStyle.HardwareController;
        goCanvTouchInfo.active = !goCanvPadInfo.owner.active;
    }
}
