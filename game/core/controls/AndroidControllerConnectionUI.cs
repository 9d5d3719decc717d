namespace Shardwake;

/// <summary>Says what steers now when a pad comes or goes.</summary>
public sealed class AndroidControllerConnectionUI : Component
{
    [Needed] public SlidingNote note = null!;
    [Needed] public UIText status = null!, controller = null!;

    int padCount;

    protected override void OnFrame()
    {
        if (Input.padCount == padCount) return;
        padCount = Input.padCount;
        note.Show();
        status.text = LocalizationManager.instance.GetLocalizedValue(padCount > 0 ? "label_pad_found" : "label_pad_none");
        controller.text = Input.padNames;
    }
}
