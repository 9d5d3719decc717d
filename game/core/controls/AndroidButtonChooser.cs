namespace Shardwake;

/// <summary>Shows a hint for whatever steers now: one for keys and mouse, one for a pad.</summary>
public sealed class AndroidButtonChooser : Component
{
    [Needed] public SceneObject goCanvTouchInfo = null!, goCanvPadInfo = null!;

    protected override void OnFrame()
    {
        goCanvPadInfo.active = game.controlStyle == GameManager.ControlStyle.HardwareController;
        goCanvTouchInfo.active = !goCanvPadInfo.active;
    }
}
