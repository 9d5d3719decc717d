namespace Shardwake;

/// <summary>Which pads are connected, or that there is none.</summary>
public sealed class PadNames : Component
{
    [Needed] public UIText text = null!;

    protected override void OnFrame() =>
        text.text = Input.padCount > 0 ? Input.padNames : LocalizationManager.instance.GetLocalizedValue("label_opt_nopad");
}
