namespace Shardwake;

/// <summary>Shows something only to who plays with the mouse: others have a key for it.</summary>
public sealed class ForMouse : Component
{
    [Needed] public SceneObject shown = null!;

    protected override void OnFrame() => shown.active = Input.isMouseInUse && !game.controllerManager.isHandHeldFlying;
}
