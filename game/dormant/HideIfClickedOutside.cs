namespace Shardwake;

/// <summary>Closes the panel of a toggle when the mouse is pressed beside it.</summary>
public sealed class HideIfClickedOutside : Component
{
    [Needed] public ToggleActiveState toggleActiveStateButton = null!;
    [Needed] public SceneObject goToHide = null!;

    public void CheckAndHide(UIRect panel)
    {
        if (!Input.pointerHeld || !goToHide.active || panel.worldRect.Contains(Canvas.FromScreen(Input.pointer))) return;
        goToHide.active = false;
        toggleActiveStateButton.toggleValue = 0;
    }
}
