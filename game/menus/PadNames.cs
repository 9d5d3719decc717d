namespace Shardwake;

/// <summary>Which pads are connected, or that there is none. Who holds a hand-held controller misses none.</summary>
public sealed class PadNames : Component
{
    [Needed] public UIText text = null!;

    protected override void OnFrame() =>
        text.text = Input.padCount > 0 || game.controllerManager.isHandHeldFlying
            ? Input.padNames : LocalizationManager.instance.GetLocalizedValue("label_opt_nopad");
}
